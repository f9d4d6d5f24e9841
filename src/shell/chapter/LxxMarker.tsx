import { bookName } from '../../core/books.ts';
import type { LxxTextVariant, Verse } from '../../core/text-pack.ts';
import type { LxxEntry } from '../../lxx/entries.ts';
import { compressLxxAddressList } from '../../lxx/references.ts';
import { pairLxxVerses } from '../../lxx/verse-pairs.ts';
import { passageKindLabel } from '../../lxx/vocabulary.ts';
import { passageRow } from '../../review/edition-rows.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';
import './lxx-marker.css';

/** After a verse: the Septuagint passages it goes back to. */
export function LxxMarker({ verse, entries }: { verse: Verse; entries: readonly LxxEntry[] }) {
  return (
    <MarkerPopup
      className="study-marker lxx-marker"
      marker="AT · LXX"
      label={`AT · LXX: Bezüge zu Vers ${verse.number}`}
      title="AT · LXX"
      study
      popup={{ className: 'study-popup lxx-study-picker-popup', 'data-study-kind': 'LXX' }}
    >
      {entries.map((entry) => (
        <Passage key={entry.reference} verse={verse} entry={entry} />
      ))}
    </MarkerPopup>
  );
}

function Passage({ verse, entry }: { verse: Verse; entry: LxxEntry }) {
  const { reference, parallel } = entry;
  const row = passageRow(verse.id, reference);
  return (
    <section className="lxx-passage">
      <h3>{compressLxxAddressList(reference)}</h3>
      <p className="note-reference">
        {[row && passageKindLabel(row.kind, reference), `zu ${scopeOf(verse, row?.shared?.verses)}`]
          .filter(Boolean)
          .join(' ')}
      </p>
      {parallel?.textVariants?.map((version) => (
        <section key={version.label}>
          <h4>{version.label}</h4>
          <VersePairs reference={reference} text={version} />
        </section>
      )) ?? <VersePairs reference={reference} text={parallel} />}
      {parallel?.annotation?.split('\n\n').map((paragraph) => (
        <p key={paragraph}>{paragraph}</p>
      ))}
      {row?.hint && (
        <>
          <h4>Hinweis zur Zuordnung</h4>
          <p>{row.hint}</p>
        </>
      )}
      {parallel?.source && <p className="lxx-source">{parallel.source}</p>}
    </section>
  );
}

/** "Matthäus 12,17–21", where verses share the passage. */
function scopeOf({ bookId, chapter, number }: Verse, verses: readonly number[] = [number]) {
  const last = verses.at(-1);
  return `${bookName(bookId)} ${chapter},${verses[0]}${last === verses[0] ? '' : `–${last}`}`;
}

function VersePairs(props: {
  reference: string;
  text: Pick<Partial<LxxTextVariant>, 'greek' | 'german'> | undefined;
}) {
  const { reference, text } = props;
  const whole = { reference, greek: text?.greek, german: text?.german };
  const pairs = pairLxxVerses(reference, text?.greek, text?.german) ?? [whole];
  return pairs.map((pair) => (
    <div key={pair.reference} className="lxx-verse-pair">
      {pairs.length > 1 && <small>{compressLxxAddressList(pair.reference)}</small>}
      {pair.greek && <blockquote lang="grc">{pair.greek}</blockquote>}
      {pair.german && <blockquote>{pair.german}</blockquote>}
    </div>
  ));
}
