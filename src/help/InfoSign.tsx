import { Info } from 'lucide-react';
import './info-card.css';

/** The sign on the button that opens the help, drawn as there: not every font has the letter. */
export function InfoSign() {
  return (
    <span className="info-sign">
      <Info aria-hidden size="1.1em" />
      <span className="sr-only">ⓘ</span>
    </span>
  );
}
