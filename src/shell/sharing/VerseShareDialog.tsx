import { useState } from 'react';
import { buildShareText } from '../../search/share-text.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { canShare, copyToClipboard, shareText } from '../../ui/native-bridge.ts';
import { useLastValue } from '../../ui/use-last-value.ts';
import { useTransientValue } from '../../ui/use-transient-value.ts';
import type { ShareRequest } from '../reader-view.ts';
import { isCopySuccessMessage, shareFailureMessage } from './share-status.ts';
import './share-dialog.css';

interface VerseShareDialogProps {
  /** Opens the dialog. */
  request: ShareRequest | null;
  onClose: () => void;
}

export function VerseShareDialog({ request, onClose }: VerseShareDialogProps) {
  const [sharing, setSharing] = useState(false);
  const shown = useLastValue(request);
  return (
    <Dialog open={request !== null} onOpenChange={(open) => !open && !sharing && onClose()}>
      <DialogContent className="share-dialog">
        <DialogTitle>Vers teilen</DialogTitle>
        <DialogDescription>
          Nur dieser Text wird übergeben. Im Teilen-Menü wählst du zum Beispiel WhatsApp oder
          E-Mail, sofern verfügbar.
        </DialogDescription>
        {shown && <ShareForm request={shown} sharing={sharing} setSharing={setSharing} />}
      </DialogContent>
    </Dialog>
  );
}

function ShareForm(props: {
  request: ShareRequest;
  sharing: boolean;
  setSharing: (sharing: boolean) => void;
}) {
  const { request, sharing, setSharing } = props;
  const { reference, text, personalNote } = request;
  const [withNote, setWithNote] = useState(false);
  const [status, setStatus] = useTransientValue<string>('', isCopySuccessMessage);
  const preview = buildShareText(reference, text, personalNote, withNote);

  async function share() {
    if (!canShare()) {
      setStatus('Dieser Browser bietet kein Teilen-Menü. Bitte nutze „Text kopieren“.');
      return;
    }
    setSharing(true);
    try {
      await shareText(reference, preview);
      setStatus('An das Teilen-Menü übergeben.');
    } catch (error) {
      setStatus(shareFailureMessage(error));
    } finally {
      setSharing(false);
    }
  }

  async function copy() {
    try {
      await copyToClipboard(preview);
      setStatus('Text kopiert. Du kannst ihn jetzt selbst einfügen.');
    } catch {
      setStatus('Kopieren nicht möglich. Bitte den Vorschautext auswählen und manuell kopieren.');
    }
  }

  return (
    <>
      {personalNote.trim() && (
        <label className="share-note-choice">
          <input
            type="checkbox"
            checked={withNote}
            disabled={sharing}
            onChange={(event) => setWithNote(event.target.checked)}
          />
          Meine persönliche Notiz mit teilen
        </label>
      )}
      <label className="share-preview">
        Vorschau
        <textarea
          className="field"
          aria-label="Text zum Teilen"
          rows={8}
          readOnly
          value={preview}
        />
      </label>
      <div className="dialog-actions">
        <button type="button" className="button" disabled={sharing} onClick={copy}>
          Text kopieren
        </button>
        <button type="button" className="button button-primary" disabled={sharing} onClick={share}>
          {sharing ? 'Teilen-Menü geöffnet …' : 'Teilen-Menü öffnen'}
        </button>
      </div>
      <p className="dialog-status" role="status">
        {status}
      </p>
    </>
  );
}
