import { BookOpen, Ellipsis, House, NotebookPen, Search } from 'lucide-react';
import { useReader } from '../reader-context.ts';
import { readerScreens } from '../reader-view.ts';

const icons = {
  Start: House,
  Bibel: BookOpen,
  Studium: NotebookPen,
  Suche: Search,
  Mehr: Ellipsis,
};

/** One button for each main screen, for the navigation at the lower edge and for the one at the side. */
export function Destinations({ onlyIcons = false }: { onlyIcons?: boolean }) {
  const { view, store, navigation } = useReader();
  const noteCount = Object.keys(store.state.notes).length;
  const shown = view.screen === 'Notizen' ? 'Studium' : view.screen;
  return readerScreens.map((screen) => {
    const Icon = icons[screen];
    return (
      <button
        key={screen}
        type="button"
        className="destination"
        aria-current={screen === shown ? 'page' : undefined}
        title={onlyIcons ? screen : undefined}
        onClick={() => navigation.goToScreen(screen)}
      >
        <Icon aria-hidden size={22} />
        <span className="destination-name">{screen}</span>
        {screen === 'Studium' && noteCount > 0 && (
          <span className="note-count">
            <span className="sr-only">, eigene Notizen: </span>
            {noteCount}
          </span>
        )}
      </button>
    );
  });
}
