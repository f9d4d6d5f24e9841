import { X } from 'lucide-react';
import { useEffect, useState } from 'react';
import './status-toast.css';

/** One sentence that confirms what was done. Goes by itself, softly. */
export function StatusToast({ message, onClose }: { message: string; onClose: () => void }) {
  const [shown, setShown] = useState(message);
  if (message && message !== shown) setShown(message);
  const leaving = !message && shown !== '';

  useEffect(() => {
    if (!leaving) return;
    const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const timer = setTimeout(() => setShown(''), still ? 0 : 250);
    return () => clearTimeout(timer);
  }, [leaving]);

  return (
    // The region is there before its text, or screen readers would miss the first message.
    <div className="status-region" aria-live="polite">
      {shown && (
        <div className="status-toast" data-leaving={leaving || undefined}>
          <span>{shown}</span>
          <button
            type="button"
            className="icon-button"
            aria-label="Hinweis schließen"
            onClick={onClose}
          >
            <X aria-hidden size={18} />
          </button>
        </div>
      )}
    </div>
  );
}
