import { Check, ListFilter } from 'lucide-react';
import { useState } from 'react';
import { config } from '../../core/config.ts';
import { overviewStudyTab } from '../../study/study-tab.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import { useStudyWorkspace } from '../../ui/workspace/workspace.ts';
import { useReader } from '../reader-context.ts';
import type { StudyFilter } from '../reader-view.ts';

const filters: { filter: StudyFilter; label: string }[] = [
  { filter: 'all', label: 'Alle Hinweise' },
  { filter: 'none', label: 'Keine Hinweise' },
  { filter: 'SN1', label: 'Nur SN1 · Textkritik' },
  { filter: 'SN2', label: 'Nur SN2 · Studiennotizen' },
  { filter: 'Q1', label: 'Nur Q1 · Querverweise' },
  { filter: 'B1', label: 'Nur B1 · Bilder' },
  { filter: 'LXX', label: 'Nur LXX' },
  { filter: 'Textfrage', label: 'Nur Textfrage' },
];
if (config.backgroundCards) filters.push({ filter: 'H1', label: 'Nur H1 · Hintergründe' });

/** A kind that is chosen already can be chosen again: that brings its closed overview back. */
export function StudyFilterPicker() {
  const { view, place, crossReferences } = useReader();
  const workspace = useStudyWorkspace();
  const [open, setOpen] = useState(false);

  function choose(filter: StudyFilter) {
    setOpen(false);
    crossReferences.openStudyFilter(filter);
    if (workspace.available && filter !== 'all' && filter !== 'none' && filter !== 'H1') {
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
