import { useReader } from '../reader-context.ts';
import { HomeButton, SidebarToggle } from '../screens/header-buttons.tsx';
import { Destinations } from './Destinations.tsx';
import { useSidebar } from './sidebar-state.ts';
import './sidebar.css';

/** The navigation of wide windows. It comes before the screen, so that the Tab key finds it first. */
export function Sidebar() {
  const { navigation } = useReader();
  const { open } = useSidebar();
  return (
    <nav className="sidebar" aria-label="Hauptbereiche" data-folded={!open || undefined}>
      <HomeButton compact={!open} onNavigate={() => navigation.goToScreen('Start')} />
      <Destinations onlyIcons={!open} />
      <SidebarToggle />
    </nav>
  );
}
