import { expect, test } from 'vitest';
import { Corrections, missingCorrections, recordBindings } from './corrections.ts';

const titles = new Map([
  ['chapter-1', 'Neuer Titel'],
  ['chapter-2', 'Ohne Wirkung'],
]);

function show(corrections: Corrections<string>, title: string): string {
  const { id, text } = { id: 'chapter-1', text: { title } };
  return corrections.apply(id, text, (change) => change) ?? title;
}

test('a correction applies to what it was reviewed against, and to nothing else', () => {
  const unbound = new Corrections('titles', titles, {});
  expect(show(unbound, 'Titel')).toBe('Titel');

  const bindings = recordBindings(() => {
    expect(show(unbound, 'Titel')).toBe('Neuer Titel');
    unbound.apply('chapter-2', 'anything', () => null);
  });
  expect(missingCorrections(bindings)).toContain('titles chapter-2');
  expect(missingCorrections(bindings)).not.toContain('titles chapter-1');

  const bound = new Corrections('titles', titles, bindings);
  expect(show(bound, 'Titel')).toBe('Neuer Titel');
  expect(show(bound, 'Titel.')).toBe('Titel.');
  expect(bound.apply('toString', 'Titel', (change) => change)).toBeNull();
});
