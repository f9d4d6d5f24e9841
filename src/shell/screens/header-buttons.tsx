import { Search } from 'lucide-react';
import { resolveAssetPath } from '../../core/asset-path.ts';
import './header-buttons.css';

export function HomeButton(props: { compact?: boolean; onNavigate: () => void }) {
  const { compact = false } = props;
  const size = compact ? 36 : 52;
  return (
    <button
      type="button"
      className="home-button"
      aria-label="Brevanto NT – Startseite öffnen"
      onClick={props.onNavigate}
    >
      <img src={resolveAssetPath('/zaf-logo.png')} alt="" width={size} height={size} />
      <span>
        <b>BNT</b> {!compact && <small>STUDIENPLATTFORM</small>}
      </span>
    </button>
  );
}

interface ReaderSearchButtonProps {
  open: boolean;
  onToggle: () => void;
  disabled: boolean;
  web?: boolean;
  /** The search opens in a window of its own instead of beside the chapter. */
  docked?: boolean;
}

export function ReaderSearchButton(props: ReaderSearchButtonProps) {
  const { web = false, docked = false } = props;
  const [name, text, short] = web
    ? ['Schnellvergleich öffnen', 'Schnellvergleich', 'Vergleich']
    : ['Stelle beim Lesen suchen', 'Stelle suchen', 'Suche'];
  return (
    <button
      type="button"
      className="reader-search-button bar-button"
      aria-label={name}
      aria-expanded={docked ? undefined : props.open}
      aria-controls={docked ? undefined : 'reader-quick-search'}
      disabled={props.disabled}
      onClick={props.onToggle}
    >
      <Search aria-hidden size={20} />
      <span className="long">{text}</span>
      <span className="short">{short}</span>
    </button>
  );
}
