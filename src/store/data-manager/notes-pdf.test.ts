import { expect, test } from 'vitest';
import type { Chapter, Verse } from '../../core/text-pack.ts';
import { dataWithNotes, testNote, testPack } from '../test-data.ts';
import { notesPdfEntries } from './notes-pdf.ts';

test('each note and each marked word is an entry, in the order of the Bible', () => {
  const word = { start: 0, end: 11, text: 'Wort', color: 'blue', updated: '2026' } as const;
  const data = dataWithNotes(
    testNote({ verseId: 'a', reference: 'Apostelgeschichte 1,1', wordNotes: [word] }),
    testNote({ verseId: 'b', reference: 'Johannes 1,10', text: '' }),
    testNote({ verseId: 'c', reference: 'Johannes 1,9', text: ' ', wordNotes: [word] }),
  );
  const summary = notesPdfEntries(data, testPack()).map((entry) => Object.values(entry).join('|'));
  expect(summary).toEqual([
    'Johannes 1,9|Platzhalter|Wort|blue|Wortmarkierung',
    'Johannes 1,10|Platzhalter für Vers 3.||gold|Ganzer Vers',
    'Apostelgeschichte 1,1|Platzhalter für Vers 3.|Ein Gedanke|gold|Ganzer Vers',
    'Apostelgeschichte 1,1|Platzhalter|Wort|blue|Wortmarkierung',
  ]);
});

test('a noted verse reads as in the chapter, without its hints', () => {
  const pack = testPack();
  const chapter = pack.chapters[0] as Chapter;
  const stored = 'Er sagt: „Frucht [w. Ertrag] für euch.“';
  const verse: Verse = { ...(chapter.verses[0] as Verse), parts: [stored] };
  const shown = { ...pack, chapters: [{ ...chapter, verses: [verse] }] };
  const note = { text: '', quote: stored, reference: 'Philipper 4,17' };
  const data = dataWithNotes(
    testNote({ ...note, packId: pack.id, verseId: verse.id }),
    testNote({ ...note, packId: 'another', verseId: 'php-4-17' }),
  );
  const quotes = notesPdfEntries(data, shown).map(({ quote }) => quote);
  expect(quotes).toEqual(['Er sagt: »Frucht für euch.«', 'Er sagt: »Frucht für euch.«']);
});
