import { X } from 'lucide-react';
import { useState } from 'react';
import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { compressLxxAddressList } from '../../lxx/references.ts';
import { StudyResizeHandle, StudySheetContent } from '../../ui/StudySheet.tsx';
import { Q1PassageBlock } from '../../xref/Q1PassageBlock.tsx';
import { referenceRangesOf } from '../../xref/range-list.ts';
import { formatReferenceRange, type ReferenceRange } from '../../xref/ranges.ts';
import { chapterView, type VerseView } from '../chapter/chapter-view.ts';
import { useReader } from '../reader-context.ts';
import type { StudyKind } from '../reader-view.ts';
import './study-overview.css';

/** All study material of one kind in the chapter, as a list beside the text. */
export function StudyOverview({ kind }: { kind: StudyKind }) {
  const { store, place, navigation, crossReferences } = useReader();
  const { chapter, pack } = place;
  const entries = chapterView(chapter, pack.chapters)
    .sections.flatMap(({ verses }) => verses)
    .map((view) => ({ verse: view.verse, text: summary(view, kind) }))
    .filter(({ text }) => text !== '');
  const title = `Nur ${kind} · ${formatChapterReference(chapter)}`;
  return (
    <aside className="study-overview" data-study-resizable="overview" aria-label={title}>
      <StudyResizeHandle label={kind} onDismiss={crossReferences.closeOverview} />
      <StudySheetContent>
        <header className="overview-header">
          <h2>{title}</h2>
          <button
            type="button"
            className="icon-button"
            aria-label="Übersicht schließen"
            onClick={crossReferences.closeOverview}
          >
            <X aria-hidden size={20} />
          </button>
        </header>
        {entries.length === 0 && <p>In diesem Kapitel gibt es dazu keine Einträge.</p>}
        <ul className="overview-list">
          {entries.map(({ verse, text }) => (
            <li key={verse.id}>
              <button
                type="button"
                disabled={!store.ready}
                onClick={() => navigation.goToVerse(verse)}
              >
                <strong>{formatVerseReference(verse)}</strong>
                {kind !== 'Q1' && <span>{text}</span>}
              </button>
              {kind === 'Q1' && <ReferencedPassages verse={verse} />}
            </li>
          ))}
        </ul>
      </StudySheetContent>
    </aside>
  );
}

/** The passages that a verse refers to, to be read without leaving the list. */
function ReferencedPassages({ verse }: { verse: Verse }) {
  const { place, crossReferences } = useReader();
  const [opened, setOpened] = useState<ReferenceRange | null>(null);
  const { verses, pack } = place;
  return (
    <>
      <div className="overview-links">
        {referenceRangesOf(verse).map((range) => (
          <button
            key={referenceRangesOf(verse).indexOf(range)}
            type="button"
            className="button button-quiet"
            aria-expanded={range === opened}
            onClick={() => setOpened(range === opened ? null : range)}
          >
            {formatReferenceRange(range)}
          </button>
        ))}
      </div>
      {opened && (
        <Q1PassageBlock
          {...{ origin: verse, range: opened, verses, chapters: pack.chapters }}
          onGo={(target) => crossReferences.follow(verse, target)}
          showHeading={false}
        />
      )}
    </>
  );
}

/** What the list says of a verse; empty when the verse has nothing of the kind. */
function summary(view: VerseView, kind: StudyKind): string {
  switch (kind) {
    case 'Q1':
      return view.referenceRanges.map(formatReferenceRange).join(' · ');
    case 'B1':
      return view.images.map(({ title }) => title).join(' · ');
    case 'LXX':
      return view.lxxEntries.map(({ reference }) => compressLxxAddressList(reference)).join(' · ');
    default: {
      const key = kind === 'Textfrage' ? 'major-text-question' : kind;
      const notes = view.noteGroups.find((group) => group.key === key)?.notes ?? [];
      return notes.map(({ text }) => text.replace(/[*\s]+/g, ' ').trim()).join(' · ');
    }
  }
}
