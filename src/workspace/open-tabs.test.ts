import { describe, expect, test } from 'vitest';
import {
  closeTab,
  fitTo,
  nothingOpen,
  type OpenTabs,
  type ReaderLayout,
  restoreTabs,
  showOnly,
} from './open-tabs.ts';

const desk: ReaderLayout = { wide: true, tablet: null };
const narrow: ReaderLayout = { wide: false, tablet: null };
const upright: ReaderLayout = { wide: false, tablet: 'portrait' };
const across: ReaderLayout = { wide: true, tablet: 'landscape' };

const note = (id: string) => ({
  id,
  title: id,
  descriptor: { type: 'entry', kind: 'SN1', verseId: id } as const,
});
const titles = ({ tabs }: OpenTabs) => tabs.map(({ title }) => title);

describe('the first quick search', () => {
  test('is offered once for each text, where there is room', () => {
    const begun = fitTo(fitTo(nothingOpen, 'a 1', narrow), 'a 1', desk);
    expect(titles(begun)).toEqual(['Schnellvergleich']);
    const emptied = closeTab(begun, begun.active ?? '');
    expect(titles(fitTo(emptied, 'a 1', desk))).toEqual([]);
    expect(titles(fitTo(emptied, 'a 2', desk))).toEqual(['Schnellvergleich']);
  });

  test('replaces nothing that is open already', () => {
    const opened = showOnly(fitTo(nothingOpen, 'a 1', upright), note('n'));
    expect(titles(fitTo(opened, 'a 1', across))).toEqual(['n']);
  });
});

test('a new content replaces the tabs of a reopened place; without it the last one follows', () => {
  const place = restoreTabs(
    fitTo(nothingOpen, 'a 1', desk),
    ['1', '2', '3'].map((id) => ({ ...note(id), scroll: 0 })),
    '2',
  );
  expect(closeTab(place, '2')).toMatchObject({ active: '3', tabs: [{ id: '1' }, { id: '3' }] });
  expect(closeTab(place, '1').active).toBe('2');
  expect(titles(showOnly(place, note('new')))).toEqual(['new']);
});

test('a tablet shows what is open above the text when held upright, beside it when turned', () => {
  const opened = showOnly(fitTo(nothingOpen, 'a 1', across), note('n'));
  const turned = fitTo(opened, 'a 1', upright);
  expect(turned.raised).toBe(true);
  expect(fitTo(turned, 'a 1', across).raised).toBe(false);
  expect(fitTo({ ...opened, layout: desk }, 'a 1', narrow).raised).toBe(false);
});
