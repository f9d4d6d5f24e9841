import comparisons from 'virtual:edition/comparison-texts';
import { useMemo } from 'react';
import type { HistoricalComparison } from '../review/edition-rows.ts';
import type { ReaderStore } from '../store/reader-store.ts';
import { BundledDocumentLoader } from './BundledDocumentLoader.tsx';
import { findVerseInLibrary, historicalWritings } from './catalogue.ts';
import type { BundledDocument } from './document-meta.ts';
import type { WritingPlace } from './open-writing.ts';

/** An early writing, opened from beside a verse at the page that holds the place. */
export default function WritingReader(props: {
  at: WritingPlace;
  reader: ReaderStore;
  onClose: () => void;
}) {
  const { at, ...rest } = props;
  // Another object would be loaded anew.
  const found = useMemo(() => findWriting(at), [at]);
  return (
    found && <BundledDocumentLoader document={found.document} initialPage={found.page} {...rest} />
  );
}

function findWriting(at: WritingPlace) {
  const found = findVerseInLibrary(at.writing, at.place);
  const comparison = comparisons.find(
    ({ writing, quotation }) => writing === at.writing && quotation[0]?.place === at.place,
  );
  return found && comparison
    ? { ...found, document: describeFor(comparison, found.document) }
    : found;
}

/** Whoever comes from a verse sees at once how old the writing is, and below it why it is compared. */
function describeFor(
  { dating, why, about }: HistoricalComparison,
  document: BundledDocument,
): BundledDocument {
  if (!dating) return document;
  const reason = why && `Warum dieser Brief herangezogen wird: ${why}`;
  const [, authorship] = about;
  const { title = document.title } =
    historicalWritings.find(({ id }) => id === document.category) ?? {};
  return {
    ...document,
    title: `${title} · ${dating.split(' · ')[0]}`,
    source: [reason, document.source, `${dating}.`, authorship].filter(Boolean).join(' '),
  };
}
