import type { MarkedPart, StudyNote, TextPack, Verse } from './text-pack.ts';

/** A verse of placeholders; `study` shows where a note will stand. */
interface DemoVerse {
  id: string;
  chapter: number;
  number: number;
  section: string;
  parts: (string | MarkedPart)[];
  study?: Pick<StudyNote, 'kind' | 'text'>;
}

const withAlternative = new Set(['1:5', '1:9', '2:3']);
const withNote = new Set(['1:1', '1:5', '2:4']);

function makeDemoVerse(chapter: number, number: number, section: string): DemoVerse {
  const place = `${chapter}:${number}`;
  return {
    id: `demo-jhn-${chapter}-${number}`,
    chapter,
    number,
    section,
    parts: withAlternative.has(place)
      ? [
          'Platzhalter mit einem ',
          {
            id: `demo-alt-jhn-${chapter}-${number}-a`,
            text: 'Beispielwort',
            alternative: 'alternative Formulierung folgt',
          },
          '. Dein endgültiger Wortlaut wird hier eingefügt.',
        ]
      : [`Platzhalter für Vers ${number}. Der Bibeltext folgt von Ebrin.`],
    ...(withNote.has(place) && {
      study: {
        kind: number === 5 ? 'SN2' : 'SN1',
        text: 'Platzhalter: Die Studiennotiz wird von Ebrin bereitgestellt.',
      },
    }),
  };
}

const demoChapters = [
  {
    id: 'demo-jhn-1',
    number: 1,
    sections: [
      { id: 'word', title: 'Deine Abschnittsüberschrift folgt' },
      { id: 'witness', title: 'Weiterer Sinnabschnitt · Platzhalter' },
      { id: 'arrival', title: 'Abschnittsüberschrift · Platzhalter' },
    ],
    verses: [
      ...demoVerses(1, 1, 5, 'word'),
      ...demoVerses(1, 6, 8, 'witness'),
      ...demoVerses(1, 9, 12, 'arrival'),
    ],
  },
  {
    id: 'demo-jhn-2',
    number: 2,
    sections: [{ id: 'wedding', title: 'Deine Abschnittsüberschrift folgt' }],
    verses: demoVerses(2, 1, 5, 'wedding'),
  },
];

/** Stands in until the database has loaded, and shows what a pack file looks like. */
export const demoTextPack: TextPack = {
  schemaVersion: 1,
  id: 'nt-demo',
  revision: 2,
  title: 'Johannes · Neutrale Platzhalter',
  language: 'de',
  status: 'demo',
  source: {
    name: 'Neutrale Platzhalter für die Bedienung',
    attribution: 'Keine Bibelübersetzung. Sämtliche tatsächlichen Inhalte folgen von Ebrin.',
    license: 'Nur Platzhalter. Keine fremde Bibelausgabe eingebunden.',
  },
  chapters: demoChapters.map((chapter) => ({
    ...chapter,
    verses: chapter.verses.map(completeVerse),
    bookId: 'jhn',
  })),
};

function demoVerses(chapter: number, first: number, last: number, section: string): DemoVerse[] {
  const count = last - first + 1;
  return Array.from({ length: count }, (_, index) =>
    makeDemoVerse(chapter, first + index, section),
  );
}

function completeVerse(verse: DemoVerse): Verse {
  return {
    ...verse,
    bookId: 'jhn',
    studies: verse.study ? [{ id: `study-${verse.id}`, ...verse.study }] : [],
    references: verse.id === 'demo-jhn-1-5' ? [{ bookId: 'jhn', chapter: 1, verse: 9 }] : [],
  };
}
