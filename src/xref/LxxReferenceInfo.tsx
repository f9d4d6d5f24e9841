import { ChevronDown } from 'lucide-react';
import { LxxBookTitle } from '../lxx/LxxBookTitle.tsx';
import { lxxTradition } from '../lxx/lxx-references.ts';
import { germanLxxReference, summarizeLxxReferences } from '../lxx/reference-summary.ts';

/** The Septuagint passages of a verse, as a line below it. */
export function LxxReferenceInfo(props: { references: readonly string[]; verseNumber: number }) {
  const { references, verseNumber } = props;
  if (references.length === 0) return null;
  const tradition = lxxTradition(references);
  const { first, expandable, more } = summarizeLxxReferences(references);
  const name = {
    className: 'q1-lxx-reference-info',
    'aria-label': `LXX-Verweisinformation zu Vers ${verseNumber}`,
  };
  if (!expandable) {
    return (
      <p {...name} role="note">
        {tradition} · {first}
      </p>
    );
  }
  return (
    <details {...name}>
      <summary>
        {tradition} · {first} <ChevronDown aria-hidden size="1em" /> {more}
      </summary>
      <ul>
        {references.map((reference) => (
          <li key={reference}>
            <LxxBookTitle reference={reference} fallback={germanLxxReference(reference)} />
          </li>
        ))}
      </ul>
    </details>
  );
}
