import { CornerUpLeft, X } from 'lucide-react';
import { formatVerseReference } from '../../core/references.ts';
import { useReader } from '../reader-context.ts';
import './way-back.css';

/** Stays in sight after a jump, until the reader has gone back or doesn't want to. */
export function WayBack() {
  const { place, view, show, navigation } = useReader();
  const { returnTarget } = view;
  if (returnTarget?.packId !== place.pack.id) return null;
  return (
    <div className="way-back">
      <button type="button" onClick={navigation.returnToOrigin}>
        <CornerUpLeft aria-hidden size={18} /> Zurück zu {formatVerseReference(returnTarget.verse)}
      </button>
      <button
        type="button"
        className="icon-button"
        aria-label="Rückweg ausblenden"
        onClick={() => show({ returnTarget: null })}
      >
        <X aria-hidden size={18} />
      </button>
    </div>
  );
}
