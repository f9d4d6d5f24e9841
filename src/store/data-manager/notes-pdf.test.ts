import { expect, test } from 'vitest';
import { dataWithNotes, testNote } from '../test-data.ts';
import { notesPdfEntries } from './notes-pdf.ts';

test('each note and each marked word is an entry, sorted by reference as text', () => {
  const word = { start: 0, end: 11, text: 'Wort', color: 'blue', updated: '2026' } as const;
  const data = dataWithNotes(
    testNote({ verseId: 'a', reference: 'Johannes 1,9', text: ' ', wordNotes: [word] }),
    testNote({ verseId: 'b', reference: 'Johannes 1,10', text: '' }),
    testNote({ verseId: 'c', reference: 'Apostelgeschichte 1,1', wordNotes: [word] }),
  );
  const summary = notesPdfEntries(data).map((entry) => Object.values(entry).join('|'));
  expect(summary).toEqual([
    'Apostelgeschichte 1,1|Platzhalter für Vers 3.|Ein Gedanke|gold|Ganzer Vers',
    'Apostelgeschichte 1,1|Platzhalter|Wort|blue|Wortmarkierung',
    'Johannes 1,10|Platzhalter für Vers 3.||gold|Ganzer Vers',
    'Johannes 1,9|Platzhalter|Wort|blue|Wortmarkierung',
  ]);
});
