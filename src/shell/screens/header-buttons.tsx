import { PanelLeftClose, PanelLeftOpen, Search } from 'lucide-react';
import type { ComponentProps } from 'react';
import { resolveAssetPath } from '../../core/asset-path.ts';
import { classes } from '../../ui/classes.ts';
import { useSidebar } from '../navigation/sidebar-state.ts';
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

/** Folds the navigation at the side to its icons, and back. */
export function SidebarToggle({ className, onClick, ...button }: ComponentProps<'button'>) {
  const { open, toggle } = useSidebar();
  const name = open ? 'Navigation einklappen' : 'Navigation ausklappen';
  const Icon = open ? PanelLeftClose : PanelLeftOpen;
  return (
    <button
      type="button"
      aria-label={name}
      aria-expanded={open}
      title={name}
      data-changes-width
      {...button}
      className={classes('icon-button sidebar-toggle', className)}
      onClick={(event) => {
        onClick?.(event);
        toggle();
      }}
    >
      <Icon aria-hidden size={20} />
      <span className="sr-only">Navigation umschalten</span>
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
