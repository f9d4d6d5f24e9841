import { ListFilter } from 'lucide-react';
import { useReader } from '../reader-context.ts';
import { type StudyFilter, studyKinds } from '../reader-view.ts';

const labels: Record<StudyFilter, string> = {
  all: 'Alle Hinweise',
  none: 'Keine Hinweise',
  SN1: 'Nur SN1 · Textkritik',
  SN2: 'Nur SN2 · Studiennotizen',
  Q1: 'Nur Q1 · Querverweise',
  B1: 'Nur B1 · Bilder',
  LXX: 'Nur LXX',
  Textfrage: 'Nur Textfragen',
};

/** A native list behind an icon: it stands beside the chapter's title without taking room from it. */
export function StudyFilterPicker() {
  const { view, crossReferences } = useReader();
  return (
    <span className="study-filter" data-filtered={view.studyFilter !== 'all' || undefined}>
      <ListFilter aria-hidden size={22} />
      <select
        aria-label="Studienhinweise auswählen"
        title="Studienhinweise auswählen"
        value={view.studyFilter}
        onChange={(event) => crossReferences.openStudyFilter(event.target.value as StudyFilter)}
      >
        {(['all', 'none', ...studyKinds] as const).map((filter) => (
          <option key={filter} value={filter}>
            {labels[filter]}
          </option>
        ))}
      </select>
    </span>
  );
}
