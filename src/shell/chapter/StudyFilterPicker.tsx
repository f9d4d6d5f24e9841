import { Check, ListFilter } from 'lucide-react';
import { useState } from 'react';
import { config } from '../../core/config.ts';
import { studyKindRows } from '../../core/study-kinds.ts';
import { overviewStudyTab } from '../../study/study-tab.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import { hasStudyTab } from '../../ui/workspace/tab.ts';
import { useStudyWorkspace } from '../../ui/workspace/workspace.ts';
import { useReader } from '../reader-context.ts';
import type { StudyFilter } from '../reader-view.ts';

const filters: { filter: StudyFilter; label: string }[] = [
  { filter: 'all', label: 'Alle Hinweise' },
  { filter: 'none', label: 'Keine Hinweise' },
  ...studyKindRows
    .filter(([kind]) => kind !== 'H1' || config.backgroundCards)
    .map(([kind, { filter }]) => ({ filter: kind, label: `Nur ${filter}` })),
];

/** A kind that is chosen already can be chosen again: that brings its closed overview back. */
export function StudyFilterPicker() {
  const { view, place, crossReferences } = useReader();
  const workspace = useStudyWorkspace();
  const [open, setOpen] = useState(false);

  function choose(filter: StudyFilter) {
    setOpen(false);
    crossReferences.openStudyFilter(filter);
    if (workspace.available && filter !== 'all' && filter !== 'none' && hasStudyTab(filter)) {
      workspace.open(overviewStudyTab(place.pack, filter, place.chapter));
    }
  }

  return (
    <MarkerPopup
      className={view.studyFilter === 'all' ? 'icon-button' : 'icon-button study-filtered'}
      marker={<ListFilter aria-hidden size={22} />}
      label="Studienhinweise auswählen"
      open={open}
      onOpenChange={setOpen}
      popup={{ className: 'verse-actions-popup', side: 'bottom', align: 'end' }}
    >
      {filters.map(({ filter, label }) => (
        <button
          key={filter}
          type="button"
          className="verse-action"
          aria-pressed={filter === view.studyFilter}
          onClick={() => choose(filter)}
        >
          {label}
          {filter === view.studyFilter && <Check aria-hidden size={18} />}
        </button>
      ))}
    </MarkerPopup>
  );
}
