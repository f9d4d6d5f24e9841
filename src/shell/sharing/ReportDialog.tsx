import { useState } from 'react';
import { config } from '../../core/config.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { copyToClipboard } from '../../ui/native-bridge.ts';
import { useLastValue } from '../../ui/use-last-value.ts';
import type { ReportRequest } from '../reader-view.ts';

interface ReportDialogProps {
  request: ReportRequest | null;
  onClose: () => void;
}

/** A fault in the text, ready to be sent to the editors. Nothing leaves the device by itself. */
export function ReportDialog({ request, onClose }: ReportDialogProps) {
  const shown = useLastValue(request);
  return (
    <Dialog open={request !== null} onOpenChange={(open) => !open && onClose()}>
      <DialogContent className="share-dialog">
        <DialogTitle>Fehler melden</DialogTitle>
        <DialogDescription>
          {config.feedbackAddress
            ? 'Dein Mailprogramm öffnet sich mit diesem Text. Gesendet wird erst, wenn du es dort tust.'
            : 'Kopiere den Text und schicke ihn an die Herausgeber deiner App.'}
        </DialogDescription>
        {shown && <ReportForm request={shown} />}
      </DialogContent>
    </Dialog>
  );
}

function ReportForm({ request }: { request: ReportRequest }) {
  const { reference, quote, context } = request;
  const [description, setDescription] = useState('');
  const [status, setStatus] = useState('');
  const report = `${reference}\n„${quote}“\n\n${description.trim()}\n\n${context}`;
  const subject = `Brevanto NT · ${reference}`;

  async function copy() {
    try {
      await copyToClipboard(report);
      setStatus('Text kopiert.');
    } catch {
      setStatus('Kopieren nicht möglich. Bitte den Text auswählen und manuell kopieren.');
    }
  }

  return (
    <>
      <blockquote className="note-quote">{quote}</blockquote>
      <textarea
        className="field"
        aria-label="Was stimmt nicht?"
        placeholder="Was stimmt nicht?"
        rows={4}
        maxLength={2000}
        value={description}
        onChange={(event) => setDescription(event.target.value)}
      />
      <div className="dialog-actions">
        <button type="button" className="button" onClick={copy}>
          Text kopieren
        </button>
        {config.feedbackAddress && (
          <a
            className="button button-primary"
            href={`mailto:${config.feedbackAddress}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(report)}`}
          >
            E-Mail schreiben
          </a>
        )}
      </div>
      <p className="dialog-status" role="status">
        {status}
      </p>
    </>
  );
}
