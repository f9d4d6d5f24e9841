import { Copy, Flag, Mail, Share2 } from 'lucide-react';
import { useEffect, useId, useRef, useState } from 'react';
import { ntBooks } from '../../core/books.ts';
import { config } from '../../core/config.ts';
import { useCloseQuestion } from '../../ui/close-question.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { canShare, copyToClipboard, shareText } from '../../ui/native-bridge.ts';
import { useKeptState } from '../../ui/restart.ts';
import { appVersion, platformName } from '../app-version.ts';
import {
  type FeedbackKind,
  type FeedbackPassageFields,
  feedbackKinds,
  feedbackMailLink,
  feedbackPassageLabel,
  parseFeedbackReference,
  writeFeedbackReport,
} from './feedback-report.ts';
import './feedback.css';

interface FeedbackDialogProps {
  /** The passage it was opened for. */
  reference: string;
  /** The words shown there. */
  quote?: string;
  /** One line for those who read the report. */
  context?: string;
  title?: string;
  initialKind?: FeedbackKind;
  /** With `open` the dialog follows its caller, otherwise it brings a button of its own. */
  open?: boolean;
  onOpenChange?: (open: boolean) => void;
}

/** What was written, by title: whoever leaves the screen to look something up finds it again. */
const written = new Map<string, string>();

/** Composes a report that the reader copies, mails or shares. The app itself sends nothing. */
export function FeedbackDialog(props: FeedbackDialogProps) {
  const { reference, quote = '', context = '', title = `Hinweis zu ${reference}` } = props;
  const [ownOpen, setOwnOpen] = useState(false);
  const open = props.open ?? ownOpen;
  const [kind, setKind] = useState<string>(props.initialKind ?? 'Text oder Schreibfehler');
  const [note, setNote] = useKeptState(`feedback ${title}`, written.get(title) ?? '');
  const [passage, setPassage] = useState(() => parseFeedbackReference(reference));
  const [status, setStatus] = useState('');
  /** What has been copied, mailed or shared needn't stay here. */
  const [handedOn, setHandedOn] = useState('');
  useEffect(() => {
    written.set(title, note === handedOn ? '' : note);
  }, [title, note, handedOn]);
  useCloseQuestion(open && note.trim() !== '' && note !== handedOn);
  const heading = useRef<HTMLHeadingElement>(null);

  // What was written stays until the app is closed; the passage is always the one opened.
  const opened = open ? reference : null;
  const [shownFor, setShownFor] = useState(opened);
  if (opened !== shownFor) {
    setShownFor(opened);
    setPassage(parseFeedbackReference(reference));
    setStatus('');
  }

  function changeOpen(next: boolean) {
    setOwnOpen(next);
    props.onOpenChange?.(next);
  }

  const app = `${appVersion} · ${platformName()}`;
  const label = feedbackPassageLabel(passage, reference);
  const report = writeFeedbackReport({ reference, quote, context, passage, kind, note, app });

  function handOn(message: string) {
    setHandedOn(note);
    setStatus(message);
  }

  function copy() {
    copyToClipboard(report).then(
      () => handOn('Hinweis kopiert. Du kannst ihn in eine Nachricht einfügen.'),
      () => setStatus('Kopieren nicht möglich. Bitte den Text in der Vorschau auswählen.'),
    );
  }

  function share() {
    shareText(`Brevanto-NT-Korrekturhinweis ${label}`, report).then(
      () => handOn('An das Teilen-Menü übergeben.'),
      () => setStatus('Teilen wurde abgebrochen oder ist nicht verfügbar.'),
    );
  }

  return (
    <>
      {props.open === undefined && (
        <button type="button" className="button" onClick={() => changeOpen(true)}>
          <Flag aria-hidden size={18} /> Fehler melden
        </button>
      )}
      <Dialog open={open} onOpenChange={changeOpen}>
        <DialogContent className="feedback-dialog" initialFocus={heading}>
          <DialogTitle ref={heading} tabIndex={-1}>
            {title}
          </DialogTitle>
          <div className="dialog-scroll">
            <DialogDescription>
              Die App sendet nichts automatisch.{' '}
              {config.feedbackAddress
                ? '„E-Mail öffnen“ übergibt deine Meldung an dein E-Mail-Programm; dort sendest du sie ab. Alternativ kannst du den Text kopieren oder teilen.'
                : 'Du kannst den Text kopieren oder teilen.'}
            </DialogDescription>
            <PassageFields passage={passage} onChange={setPassage} />
            <label>
              Kategorie
              <select
                className="field"
                value={kind}
                onChange={(event) => setKind(event.target.value)}
              >
                {feedbackKinds.map((name) => (
                  <option key={name}>{name}</option>
                ))}
              </select>
            </label>
            <label>
              Was möchtest du uns mitteilen?
              <textarea
                className="field"
                rows={5}
                maxLength={3000}
                value={note}
                onChange={(event) => setNote(event.target.value)}
              />
            </label>
            <label>
              Vorschau
              <textarea className="field feedback-preview" rows={8} readOnly value={report} />
            </label>
            {/* Always there, so that assistive technology hears what comes into it. */}
            <p className="feedback-status" role="status">
              {status}
            </p>
          </div>
          <div className="dialog-actions feedback-actions">
            <button type="button" className="button" onClick={copy}>
              <Copy aria-hidden size={18} /> Kopieren
            </button>
            {config.feedbackAddress && (
              <a
                className="button button-primary"
                href={feedbackMailLink(config.feedbackAddress, label, report)}
                onClick={() => setHandedOn(note)}
              >
                <Mail aria-hidden size={18} /> E-Mail öffnen
              </a>
            )}
            {canShare() && (
              <button type="button" className="button" onClick={share}>
                <Share2 aria-hidden size={18} /> Teilen
              </button>
            )}
          </div>
        </DialogContent>
      </Dialog>
    </>
  );
}

interface PassageFieldsProps {
  passage: FeedbackPassageFields;
  onChange: (passage: FeedbackPassageFields) => void;
}

function PassageFields({ passage, onChange }: PassageFieldsProps) {
  const books = useId();
  return (
    <fieldset>
      <legend>Bibelstelle (optional)</legend>
      <label>
        Buch
        <input
          className="field"
          list={books}
          placeholder="z. B. Matthäus"
          maxLength={80}
          value={passage.book}
          onChange={(event) => onChange({ ...passage, book: event.target.value })}
        />
      </label>
      <datalist id={books}>
        {ntBooks.map(([id, name]) => (
          <option key={id} value={name} />
        ))}
      </datalist>
      <div className="feedback-place">
        <label>
          Kapitel
          <input
            className="field"
            inputMode="numeric"
            placeholder="z. B. 3"
            value={passage.chapter}
            onChange={({ target }) =>
              onChange({ ...passage, chapter: target.value.replace(/\D/g, '').slice(0, 3) })
            }
          />
        </label>
        <label>
          Vers / Verse
          <input
            className="field"
            placeholder="z. B. 2 oder 2–5"
            value={passage.verse}
            onChange={({ target }) =>
              onChange({ ...passage, verse: target.value.replace(/[^\d,;\s–-]/g, '').slice(0, 30) })
            }
          />
        </label>
      </div>
      <small>
        Bei allgemeinen App-Problemen oder Verbesserungsvorschlägen kannst du diese Felder leer
        lassen.
      </small>
    </fieldset>
  );
}
