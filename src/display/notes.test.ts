import { expect, test, vi } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { StudyNote } from '../core/text-pack.ts';
import { recordBindings } from '../review/corrections.ts';
import type { NotePatch } from '../review/note-patches.ts';
import { displayStudyNotes } from './notes.ts';

const patches = vi.hoisted((): NotePatch[] => [
  { at: 'asia', text: [['Asien', 'Asia']] },
  { at: 'first', continuedBy: 'second' },
  { at: 'moved', movedTo: 'jhn-1-2' },
  { at: 'idea', hidden: true },
  { at: 'source', members: { kind: 'SN1', text: 'Neu gefasst', sources: undefined } },
  {
    at: 'jhn-1-1',
    additions: [
      { id: 'added', kind: 'SN1', text: 'Neu' },
      { id: 'name', kind: 'SN2', text: 'Kephas' },
    ],
  },
]);
vi.mock('../../edition/corrections/notes.ts', () => ({ notePatches: patches }));

function note(id: string, members: Partial<StudyNote> = {}): StudyNote {
  return { id, kind: 'SN2', text: id, ...members };
}

test('notes stand in the order of their groups and in the house wording', () => {
  const question = note('question', { kind: 'SN1', emphasis: 'major-text-question' });
  const wording = note('wording', { kind: 'SN1', text: 'Ein theologischer Vergleich.' });
  const verse = makeVerse({ studies: [question, note('study'), wording] });
  expect(displayStudyNotes(verse).map(({ text }) => text)).toEqual([
    'Ein inhaltlicher Vergleich.',
    'study',
    'question',
  ]);
});

test('reviewed notes: reworded, rewritten, joined, moved, hidden, added', () => {
  const studies = ['first', 'moved', 'idea', 'source', 'second'].map((id) => note(id));
  const verse = makeVerse({ studies });
  const next = makeVerse({ number: 2, studies: [note('asia', { text: 'In Asien' })] });
  const chapter = makeChapter([verse, next]);
  recordBindings(() => {
    expect(displayStudyNotes(verse, chapter).map(({ text }) => text)).toEqual([
      'Neu gefasst',
      'Neu',
      'first\n\nsecond',
      'Kephas',
    ]);
    expect(displayStudyNotes(next, chapter)).toEqual([
      note('asia', { text: 'In Asia' }),
      note('moved', { reference: 'Johannes 1,2' }),
    ]);
    // Nobody knows where to move a note without its chapter.
    expect(displayStudyNotes(verse).map(({ id }) => id)).toContain('moved');
  });
});

test('only plain study notes are joined', () => {
  const verse = makeVerse({ studies: [note('first'), note('second', { format: 'essay' })] });
  recordBindings(() => expect(displayStudyNotes(verse)).toHaveLength(4));
});
