import { expect, test } from 'vitest';
import { Corrections, Misfit, recordBindings } from './corrections.ts';

const titles = new Map([
  ['chapter-1', 'Neuer Titel'],
  ['chapter-2', 'Ohne Wirkung'],
]);

function show(corrections: Corrections<string>, title: string): string {
  return (
    corrections.apply(
      'chapter-1',
      () => ({ title }),
      (change) => change,
    ) ?? title
  );
}

test('a correction applies to what it was reviewed against, and to nothing else', () => {
  const unbound = new Corrections('titles', titles, {});
  expect(show(unbound, 'Titel')).toBe('Titel');

  const { bindings, misfits } = recordBindings(() => {
    expect(show(unbound, 'Titel')).toBe('Neuer Titel');
    const refuse = () => {
      throw new Misfit('Steht nicht da.');
    };
    expect(unbound.apply('chapter-2', () => 'anything', refuse)).toBeNull();
  });
  expect(misfits).toContain('titles chapter-2: Steht nicht da.');
  expect(misfits.join()).not.toContain('titles chapter-1');

  const bound = new Corrections('titles', titles, bindings);
  expect(show(bound, 'Titel')).toBe('Neuer Titel');
  expect(show(bound, 'Titel.')).toBe('Titel.');
  expect(
    bound.apply(
      'toString',
      () => 'Titel',
      (change) => change,
    ),
  ).toBeNull();
});
