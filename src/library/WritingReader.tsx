import type { ReaderStore } from '../store/reader-store.ts';
import { BundledDocumentLoader } from './BundledDocumentLoader.tsx';
import { findVerseInLibrary } from './catalogue.ts';
import type { WritingPlace } from './open-writing.ts';

/** An early writing, opened from beside a verse at the page that holds the place. */
export default function WritingReader(props: {
  at: WritingPlace;
  reader: ReaderStore;
  onClose: () => void;
}) {
  const { at, ...rest } = props;
  const found = findVerseInLibrary(at.writing, at.place);
  return (
    found && <BundledDocumentLoader document={found.document} initialPage={found.page} {...rest} />
  );
}
