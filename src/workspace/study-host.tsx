import type { ReactNode } from 'react';
import { formatVerseReference } from '../core/references.ts';
import type { Chapter, TextPack, Verse } from '../core/text-pack.ts';
import { displayStudyNotes, isTextQuestion } from '../display/notes.ts';
import { ImageStudyDocument } from '../images/ImageStudyDocument.tsx';
import ComparisonDocument from '../library/ComparisonDocument.tsx';
import { type LxxEntry, lxxEntriesForVerse, lxxEntriesNamed } from '../lxx/entries.ts';
import { groupLxxEntries } from '../lxx/grouping.ts';
import { LxxWorkspaceTab } from '../lxx/LxxWorkspaceTab.tsx';
import { comparisonRow } from '../review/edition-rows.ts';
import { QuickSearchTab } from '../search/QuickSearchTab.tsx';
import { collectOverviewEntries } from '../study/overview/entries.ts';
import { OverviewEntryDocument } from '../study/overview/OverviewEntryDocument.tsx';
import { StudyOverviewDocument } from '../study/overview/StudyOverviewDocument.tsx';
import { StudyNoteDocument } from '../study/StudyNoteDocument.tsx';
import type { SeptuagintTab, StudyTabDescriptor } from '../ui/workspace/tab.ts';
import type { StudyPosition, StudyWorkspaceHost } from '../ui/workspace/workspace.ts';
import { Q1WorkspaceDocument } from '../xref/Q1WorkspaceDocument.tsx';

/** The reader as the contents of the workspace know it. */
export interface ReaderOfWorkspace {
  pack: TextPack;
  /** The pack holds only a piece of the text so far. */
  isLoading: boolean;
  getPosition(): StudyPosition;
  /** Opens a verse in the chapter, from where the reader can go back. */
  goTo(verse: Verse): void;
  /** False when that was refused. */
  returnTo(verse: Verse, mode: StudyPosition['mode']): Promise<boolean>;
}

/** Finds in the text pack what a tab names, and shows it. `showText` brings the chapter into sight. */
export function createStudyHost(
  reader: ReaderOfWorkspace,
  showText: () => void,
): StudyWorkspaceHost {
  const { pack, isLoading } = reader;
  const { chapters } = pack;
  const places = new Map(
    chapters.flatMap((chapter) => chapter.verses.map((verse) => [verse.id, { verse, chapter }])),
  );
  const at = (verseId: string) => places.get(verseId) ?? unavailable();
  function onGo(verse: Verse) {
    showText();
    reader.goTo(verse);
  }

  function render(descriptor: StudyTabDescriptor, tabId: string): ReactNode {
    switch (descriptor.type) {
      case 'search':
        return <QuickSearchTab id={tabId} initial={descriptor} {...{ pack, isLoading, onGo }} />;
      case 'text-question': {
        const { verse } = at(descriptor.verseId);
        const note = displayStudyNotes(verse).find(({ id }) => id === descriptor.noteId);
        if (!note || !isTextQuestion(note)) return unavailable();
        return <StudyNoteDocument {...{ verse, note }} demo={pack.status === 'demo'} />;
      }
      case 'entry': {
        const { kind, verseId } = descriptor;
        const { verse, chapter } = at(verseId);
        const entries = collectOverviewEntries(chapter, kind);
        const entry = entries.find((entry) => entry.verse === verse) ?? unavailable();
        return <OverviewEntryDocument {...{ kind, entry, pack, onGo }} />;
      }
      case 'overview': {
        const { kind, chapterId } = descriptor;
        const chapter = chapters.find(({ id }) => id === chapterId) ?? unavailable();
        return <StudyOverviewDocument {...{ kind, pack, isLoading, chapter }} />;
      }
      case 'b1': {
        const { type, ...place } = descriptor;
        return <ImageStudyDocument {...place} />;
      }
      case 'q1': {
        const origin = at(descriptor.originId).verse;
        const initialRange = descriptor.range;
        return <Q1WorkspaceDocument {...{ origin, initialRange, pack, onGo }} />;
      }
      case 'lxx': {
        const { refs, index, scope } = descriptor;
        // On paper nobody sees the chapter beside it.
        const entries = refs.map((saved) => {
          const verse = places.get(saved.verseId ?? '')?.verse;
          return {
            ...(verse && { scope: formatVerseReference(verse) }),
            ...septuagintEntry(saved, places),
          };
        });
        return <LxxWorkspaceTab {...{ entries, index }} referenceScope={scope} />;
      }
      case 'barnabas': {
        const row = comparisonRow(at(descriptor.verseId).verse);
        return row ? <ComparisonDocument marker={row.marker} /> : unavailable();
      }
    }
  }

  return {
    packId: pack.id,
    revision: pack.revision,
    getPosition: reader.getPosition,
    async restorePosition({ verseId, mode }) {
      if (!(await reader.returnTo(at(verseId).verse, mode))) {
        throw new Error('Die Lesestelle konnte nicht geöffnet werden.');
      }
    },
    render,
  };
}

function unavailable(): never {
  throw new Error(
    'Eine gespeicherte Stelle ist in dieser Ausgabe nicht verfügbar. Der aktuelle Studienplatz bleibt erhalten.',
  );
}

/** As the verse shows the passage now, or as a note beside the verse cites it. */
function septuagintEntry(
  { reference, verseId = '' }: SeptuagintTab['refs'][number],
  places: ReadonlyMap<string, { verse: Verse; chapter: Chapter }>,
): LxxEntry {
  const place = places.get(verseId);
  if (!place) return { reference, verseId };
  const { verse, chapter } = place;
  const shown = groupLxxEntries(lxxEntriesForVerse(verse, chapter));
  const [named, ...others] = lxxEntriesNamed(reference, verse);
  return (
    shown.find((entry) => entry.reference === reference) ??
    (named && others.length === 0 ? named : { reference, verseId })
  );
}
