import { MarkerPopup, PopupWords } from '../ui/MarkerPopup.tsx';
import { theodotionNote } from './vocabulary.ts';

export function TheodotionHelp() {
  return (
    <MarkerPopup
      className="lxx-version-help"
      marker="?"
      label="Wer ist Theodotion?"
      popup={{ className: 'lxx-version-help-popup', role: 'note' }}
    >
      <b>Wer ist Theodotion?</b>
      <PopupWords>
        <p>{theodotionNote}</p>
      </PopupWords>
    </MarkerPopup>
  );
}
