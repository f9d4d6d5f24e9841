import { Copy, Highlighter, Languages, Share2, X } from 'lucide-react';
import './verse-action-bar.css';

interface VerseActionBarProps {
  reference: string;
  onNote: () => void;
  onCopy: () => void;
  onShare: () => void;
  /** Without it there is no word study. */
  onWords?: () => void;
  onClose: () => void;
  disabled?: boolean;
}

export function VerseActionBar(props: VerseActionBarProps) {
  const { reference, disabled = false, onWords } = props;
  const actions = [
    { name: 'Markieren / Notiz', Icon: Highlighter, run: props.onNote },
    { name: 'Kopieren', Icon: Copy, run: props.onCopy },
    { name: 'Teilen', Icon: Share2, run: props.onShare },
    ...(onWords ? [{ name: 'Wortstudie', Icon: Languages, run: onWords }] : []),
  ];
  return (
    // Stands inside a paragraph, where only running text is allowed.
    // biome-ignore lint/a11y/useSemanticElements: see above
    <span className="study-verse-actions" role="group" aria-label={`Versaktionen · ${reference}`}>
      <span className="study-verse-reference">{reference}</span>
      <span className="verse-tasks">
        {actions.map(({ name, Icon, run }) => (
          <button key={name} type="button" disabled={disabled} onClick={run}>
            <Icon aria-hidden size={18} />
            {name}
          </button>
        ))}
      </span>
      <button
        type="button"
        className="icon-button"
        aria-label="Versauswahl schließen"
        onClick={props.onClose}
      >
        <X aria-hidden size={20} />
      </button>
    </span>
  );
}
