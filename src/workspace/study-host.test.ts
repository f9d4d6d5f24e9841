import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { makeChapter, makePack, makeVerse } from '../core/fixtures.ts';
import type { StudyTabDescriptor } from '../ui/workspace/tab.ts';
import { createStudyHost } from './study-host.tsx';

const parallel = {
  id: 'parallel',
  kind: 'citation',
  reference: 'Jes 53:7',
  greek: 'ὡς πρόβατον',
  german: 'wie ein Schaf',
} as const;
const verse = makeVerse({
  lxxParallels: [parallel],
  studies: [{ id: 'note', kind: 'SN1', text: 'Eine Notiz.' }],
});
const pack = makePack([makeChapter([verse])]);
const unavailable = /in dieser Ausgabe nicht verfügbar/;

function hostOf(isRefused = false) {
  const returnTo = vi.fn(async () => !isRefused);
  const reader = { pack, isLoading: false, getPosition: vi.fn(), goTo: vi.fn(), returnTo };
  return { host: createStudyHost(reader, () => {}), returnTo };
}

test.each<StudyTabDescriptor>([
  { type: 'entry', kind: 'SN1', verseId: 'jhn-1-2' },
  { type: 'entry', kind: 'SN2', verseId: verse.id },
  { type: 'text-question', verseId: verse.id, noteId: 'note' },
  { type: 'overview', kind: 'SN1', chapterId: 'jhn-2' },
  { type: 'barnabas', verseId: verse.id },
  { type: 'q1', originId: 'jhn-1-2', range: {} as never },
])('a saved tab that the text has no content for is refused: %j', (descriptor) => {
  expect(() => hostOf().host.render(descriptor, 'tab')).toThrow(unavailable);
});

test('a passage that a note cites comes with its text, one that is gone by its address', () => {
  const refs = ['Jes 53:7', 'Jes 53:8'].map((reference) => ({ reference, verseId: verse.id }));
  const shown = hostOf().host.render({ type: 'lxx', refs, index: 0 }, 'tab') as ReactElement<{
    entries: object[];
  }>;
  expect(shown.props.entries).toMatchObject([{ parallel, scope: 'Johannes 1,1' }, refs[1]]);
});

test('the reader only goes where the text has the verse', async () => {
  const { host, returnTo } = hostOf();
  await expect(host.restorePosition({ verseId: 'gone', mode: 'lesen' })).rejects.toThrow(
    unavailable,
  );
  expect(returnTo).not.toHaveBeenCalled();
  await expect(
    hostOf(true).host.restorePosition({ verseId: verse.id, mode: 'studium' }),
  ).rejects.toThrow('Die Lesestelle konnte nicht geöffnet werden.');
});
