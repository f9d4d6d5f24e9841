import { formatVerseReference } from '../core/references.ts';
import type { Verse } from '../core/text-pack.ts';
import type { ComparisonRow } from '../review/edition-rows.ts';
import { laterView } from '../ui/later-view.tsx';
import { MarkerPopup } from '../ui/MarkerPopup.tsx';
import type { StudyTab } from '../ui/workspace/tab.ts';
import '../lxx/lxx-reference-picker.css';

const ComparisonDocument = laterView(() => import('./ComparisonDocument.tsx'));

/** Saved study places know this writing only; the others open in their popups. */
function barnabasTab({ id }: Verse, title: string): StudyTab {
  return { id: `barnabas:${id}`, title, descriptor: { type: 'barnabas', verseId: id } };
}

/** After a verse: an early writing that has something in common with it. */
export function ComparisonMarker({ verse, row }: { verse: Verse; row: ComparisonRow }) {
  const { marker, name, scope } = row;
  const [writing = ''] = marker.split(' ');
  return (
    <span className="lxx-study-references">
      {/* Parts it from the verse and is gone where a line begins. */}{' '}
      <MarkerPopup
        className="lxx-reference-box lxx-study-reference"
        marker={<span className="lxx-kind">{marker}</span>}
        label={`${name} zu ${scope ?? formatVerseReference(verse)} öffnen`}
        title={scope ? `${name} · ${scope}` : 'Historischer Vergleich'}
        closeLabel={`${writing}-Vergleich schließen`}
        study
        tab={writing === 'Barnabasbrief' ? () => barnabasTab(verse, marker) : undefined}
        popup={{ className: 'study-popup' }}
      >
        <ComparisonDocument marker={marker} />
      </MarkerPopup>
    </span>
  );
}
