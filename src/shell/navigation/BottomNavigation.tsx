import { BookOpen, Ellipsis, House, NotebookPen, Search } from 'lucide-react';
import { useLayoutEffect, useRef } from 'react';
import { trackBottomNavHeight } from '../../ui/reader/bottom-nav.ts';
import { useReader } from '../reader-context.ts';
import { readerScreens } from '../reader-view.ts';
import './bottom-navigation.css';

const icons = {
  Start: House,
  Bibel: BookOpen,
  Studium: NotebookPen,
  Suche: Search,
  Mehr: Ellipsis,
};

export function BottomNavigation() {
  const { view, store, navigation } = useReader();
  const element = useRef<HTMLElement>(null);
  useLayoutEffect(() => trackBottomNavHeight(element.current), []);
  const noteCount = Object.keys(store.state.notes).length;
  const shown = view.screen === 'Notizen' ? 'Studium' : view.screen;
  return (
    <nav ref={element} className="bottom-nav" aria-label="Hauptbereiche">
      {readerScreens.map((screen) => {
        const Icon = icons[screen];
        return (
          <button
            key={screen}
            type="button"
            aria-current={screen === shown ? 'page' : undefined}
            onClick={() => navigation.goToScreen(screen)}
          >
            <Icon aria-hidden size={22} />
            {screen}
            {screen === 'Studium' && noteCount > 0 && (
              <span className="note-count">
                <span className="sr-only">, eigene Notizen: </span>
                {noteCount}
              </span>
            )}
          </button>
        );
      })}
    </nav>
  );
}
