import type { ComponentType } from 'react';
import type { StudyKind } from '../../core/study-kinds.ts';
import type { Chapter, StudyNote, Verse } from '../../core/text-pack.ts';
import { type StudyNoteGroup, verseNoteGroups } from '../../display/notes.ts';
import { type StudyImage, studyImagesForVerse } from '../../images/study-images.ts';
import { type LxxEntry, lxxEntriesForVerse } from '../../lxx/entries.ts';
import { groupLxxEntries } from '../../lxx/grouping.ts';
import { LxxPassages, LxxReading } from '../../lxx/LxxReading.tsx';
import { compressLxxAddressList } from '../../lxx/lxx-references.ts';
import { entryLxxRelationship, type LxxRelationship } from '../../lxx/relationships.ts';
import { referenceRangesOf } from '../../xref/range-list.ts';
import { formatReferenceRange, type ReferenceRange } from '../../xref/ranges.ts';
import { type BackgroundCard, backgroundCardsForVerse } from '../background-cards.ts';
import { type NoteSummary, summarizeNotes } from '../summaries.ts';
import {
  CardDetail,
  type DetailProps,
  ImageDetail,
  NoteDetail,
  ReferenceDetail,
} from './details.tsx';

/** What a verse can have of each kind of study material. */
export interface Material {
  Textfrage: StudyNote;
  SN1: StudyNote;
  SN2: StudyNote;
  Q1: ReferenceRange;
  LXX: LxxEntry;
  B1: StudyImage;
  H1: BackgroundCard;
}

interface KindRow<Item> {
  title: string;
  /** The title after "keine", where it reads otherwise. */
  titleOfNone?: string;
  itemsOf(verse: Verse, chapter: Chapter): readonly Item[];
  /** What the list says of them. */
  summarize(items: readonly Item[]): NoteSummary & { picture?: string };
  /** All there is to read about them. */
  Detail: ComponentType<DetailProps<Item>>;
  /** What a document adds to the row, because nobody can open it there. */
  OnPaper?: ComponentType<{ items: readonly Item[] }>;
  /** On phones an opened place takes the whole window, until the reader looks it up in the chapter. */
  isLarge?: true;
  /** Narrows the list down to a part of the items; the first choice keeps all. */
  filter?: {
    label: string;
    choices: readonly { name: string; keep(items: readonly Item[]): readonly Item[] }[];
  };
}

export const studyMaterial: { readonly [Kind in StudyKind]: KindRow<Material[Kind]> } = {
  Textfrage: {
    ...notesOf('Textfrage', 'Besondere Textfragen'),
    titleOfNone: 'besonderen Textfragen',
    isLarge: true,
  },
  SN1: { ...notesOf('SN1', 'Textkritische Notizen'), titleOfNone: 'textkritischen Notizen' },
  SN2: notesOf('SN2', 'Erklärungen'),
  Q1: {
    title: 'Querverweise',
    itemsOf: referenceRangesOf,
    summarize: (ranges) => ({ title: ranges.map(formatReferenceRange).join(' · ') }),
    Detail: ReferenceDetail,
  },
  LXX: {
    title: 'AT-/LXX-Bezüge',
    itemsOf: (verse, chapter) => groupLxxEntries(lxxEntriesForVerse(verse, chapter)),
    summarize: (entries) => ({
      title: entries.map(({ reference }) => compressLxxAddressList(reference)).join(' · '),
    }),
    Detail: ({ items, places }) =>
      places ? <LxxReading entries={items} /> : <LxxPassages entries={items} />,
    OnPaper: ({ items }) => <LxxPassages entries={items} />,
    isLarge: true,
    filter: {
      label: 'LXX-Bezüge filtern',
      choices: [
        { name: 'Alle', keep: (entries) => entries },
        { name: 'AT-Zitat', keep: lxxEntriesOfKind('citation') },
        { name: 'Anspielung', keep: lxxEntriesOfKind('allusion') },
        { name: 'Parallele', keep: lxxEntriesOfKind('parallel', 'possible-parallel') },
      ],
    },
  },
  B1: {
    title: 'Studienbilder',
    itemsOf: ({ bookId, chapter, number }) => studyImagesForVerse(bookId, chapter, number),
    summarize: (images) => ({
      title: images.map(({ title }) => title).join(' · '),
      picture: images[0]?.file,
    }),
    Detail: ImageDetail,
    isLarge: true,
  },
  H1: {
    title: 'Hintergründe',
    itemsOf: backgroundCardsForVerse,
    summarize: (cards) => ({ title: cards.map(({ title }) => title).join(' · ') }),
    Detail: CardDetail,
  },
};

function notesOf(group: StudyNoteGroup, title: string): KindRow<StudyNote> {
  return {
    title,
    itemsOf: (verse) => verseNoteGroups(verse).find(({ key }) => key === group)?.notes ?? [],
    summarize: summarizeNotes,
    Detail: NoteDetail,
  };
}

/** Of passages shown as one, those that fit stay. */
function lxxEntriesOfKind(...kinds: LxxRelationship['kind'][]) {
  return (entries: readonly LxxEntry[]) =>
    groupLxxEntries(
      entries
        .flatMap((entry) => entry.members ?? [entry])
        .filter((entry) => kinds.includes(entryLxxRelationship(entry).kind)),
    );
}
