import type { RecoveryAction } from './SearchRecovery.tsx';
import type { SearchPanelState } from './use-search-panel.ts';

/** The changes that could make the search find something, the mildest first. */
export function recoveryActions(panel: SearchPanelState): RecoveryAction[] {
  const { settings, allBooks, isMeaning, isReference, change, root } = panel;
  const isClassicWords = !isReference && settings.searchMode === 'classic';
  const actions: [applies: boolean, label: string, part: Parameters<typeof change>[0]][] = [
    [!allBooks, 'In allen Büchern suchen', { excludedBooks: [] }],
    [
      !isMeaning && settings.contentScope !== 'text',
      'Im Bibeltext suchen',
      { contentScope: 'text' },
    ],
    [isMeaning, 'Zur klassischen Wortsuche', { searchMode: 'classic' }],
    [
      isClassicWords && settings.exactPhrase,
      'Wörter in beliebiger Reihenfolge suchen',
      { exactPhrase: false },
    ],
    [isClassicWords, 'Intelligente Suche versuchen', { searchMode: 'intelligent' }],
  ];
  return actions
    .filter(([applies]) => applies)
    .map(([, label, part]) => ({
      label,
      run() {
        change(part);
        root.current?.querySelector('input')?.focus({ preventScroll: true });
      },
    }));
}
