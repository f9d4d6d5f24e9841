import { PanelLeftClose, PanelLeftOpen } from 'lucide-react';
import { useReader } from '../reader-context.ts';
import { HomeButton } from '../screens/header-buttons.tsx';
import { Destinations } from './Destinations.tsx';
import { useFolded } from './sidebar-state.ts';
import './sidebar.css';

/** The navigation of wide windows. It comes before the screen, so that the Tab key finds it first. */
export function Sidebar() {
  const { navigation } = useReader();
  const [folded, toggle] = useFolded();
  const Icon = folded ? PanelLeftOpen : PanelLeftClose;
  const name = folded ? 'Navigation ausklappen' : 'Navigation einklappen';
  return (
    <nav className="sidebar" aria-label="Hauptbereiche" data-folded={folded || undefined}>
      <HomeButton compact={folded} onNavigate={() => navigation.goToScreen('Start')} />
      <Destinations onlyIcons={folded} />
      <button
        type="button"
        className="icon-button sidebar-toggle"
        aria-label={name}
        aria-expanded={!folded}
        title={name}
        onClick={toggle}
      >
        <Icon aria-hidden size={20} />
        <span className="sr-only">Navigation umschalten</span>
      </button>
    </nav>
  );
}
