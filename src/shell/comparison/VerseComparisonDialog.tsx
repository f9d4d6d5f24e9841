import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { buildPassage } from '../../display/passages.ts';
import { listedVerseText } from '../../display/reading-text.ts';
import { renderCitationsAsParentheses } from '../../lxx/citations.ts';
import { PassageVerses } from '../../search/screen/PassageVerses.tsx';
import { buildShareText } from '../../search/share-text.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { copyToClipboard } from '../../ui/native-bridge.ts';
import { useLastValue } from '../../ui/use-last-value.ts';
import { useTransientValue } from '../../ui/use-transient-value.ts';
import type { VerseComparison } from '../reader-view.ts';
import './verse-comparison.css';

interface VerseComparisonDialogProps {
  comparison: VerseComparison | null;
  onClose: () => void;
  openTarget: (verse: Verse) => void;
}

export function VerseComparisonDialog(props: VerseComparisonDialogProps) {
  const { comparison, onClose } = props;
  const shown = useLastValue(comparison);
  return (
    <Dialog open={comparison !== null} onOpenChange={(open) => !open && onClose()}>
      <DialogContent resizableStudy className="verse-comparison">
        <DialogTitle>Versvergleich</DialogTitle>
        <DialogDescription>
          Die aktuelle Lesestelle und die gefundene Stelle stehen sich direkt gegenüber. Auf
          schmalen Bildschirmen erscheinen sie untereinander.
        </DialogDescription>
        {shown && (
          <>
            <div className="verse-comparison-scroll">
              <VerseComparisonCard label="Ausgangsstelle" verse={shown.origin} />
              <VerseComparisonCard
                label="Vergleichsstelle"
                verse={shown.target}
                verses={shown.targetVerses}
              />
            </div>
            <p className="verse-comparison-note">
              Derzeit vergleichst du Stellen innerhalb von Brevanto NT. Weitere rechtlich
              freigegebene Vergleichsausgaben können später ergänzt werden.
            </p>
            <div className="dialog-actions">
              <button type="button" className="button" onClick={onClose}>
                Vergleich schließen
              </button>
              <button
                type="button"
                className="button button-primary"
                onClick={() => props.openTarget(shown.target)}
              >
                Vergleichsstelle öffnen
              </button>
            </div>
          </>
        )}
      </DialogContent>
    </Dialog>
  );
}

interface VerseComparisonCardProps {
  label: string;
  verse: Verse;
  /** The whole passage that the verse begins. */
  verses?: readonly Verse[];
}

function VerseComparisonCard({ label, verse, verses = [] }: VerseComparisonCardProps) {
  const [copied, setCopied] = useTransientValue<boolean>(false, Boolean);
  const passage = verses.length > 1 ? buildPassage(verses) : null;
  const reference = passage?.reference ?? formatVerseReference(verse);
  const text = passage?.text ?? listedVerseText(verse);

  async function copy() {
    try {
      await copyToClipboard(buildShareText(reference, text));
      setCopied(true);
    } catch {
      // The label stays as it is; the text can still be selected.
    }
  }

  return (
    <article className="verse-comparison-card" data-study-text>
      <small>Brevanto NT · {label}</small>
      <h3>{reference}</h3>
      <p>{passage ? <PassageVerses rows={passage.rows} /> : renderCitationsAsParentheses(text)}</p>
      <button type="button" className="button" onClick={copy}>
        {copied ? 'Kopiert' : passage ? 'Abschnitt kopieren' : 'Vers kopieren'}
      </button>
    </article>
  );
}
