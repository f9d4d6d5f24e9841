import { describe, expect, it } from 'vitest';
import { defaultSearchFilters } from '../engine/options.ts';
import { type HighlightOptions, highlightSegments } from './matches.ts';

const mark = (text: string, query: string, options?: HighlightOptions) =>
  highlightSegments(text, query, options)
    .map((segment) => (segment.match ? `[${segment.text}]` : segment.text))
    .join('');

const classicFilters = { webFilters: { ...defaultSearchFilters(), mode: 'classic' } } as const;

describe('marks what the search found', () => {
  it.each<[string, string, HighlightOptions, string]>([
    ['Ich bin das Brot des Lebens', 'Lebens brot', {}, 'Ich bin das [Brot] des [Lebens]'],
    [
      'Das Brot des Lebens, Brot',
      'brot des lebens',
      { allTerms: false },
      'Das [Brot des Lebens], Brot',
    ],
    ['Du lieferst', 'lief', {}, 'Du lieferst'],
    ['Du lieferst', 'lief', { prefixTerms: true }, 'Du [lieferst]'],
    ['Gestalt angenommen', 'Gestalt angenom', { lastWordPreview: true }, '[Gestalt] [angenommen]'],
    ['Fu\u0308r alle', 'für', {}, '[Fu\u0308r] alle'],
    ['Die Söhne', 'Sohn Söhne', { mode: 'intelligent' }, 'Die [Söhne]'],
    ['Die Angst', 'Angst', { mode: 'meaning' }, 'Die Angst'],
    ['Der Glaube an Gott', 'glaub* gott', classicFilters, 'Der [Glaube] an [Gott]'],
    [
      'Der Glaube an Gott',
      'gott glau',
      { ...classicFilters, lastWordPreview: true },
      'Der [Glaube] an [Gott]',
    ],
    ['fünf Brote', '5 -brote', classicFilters, '[fünf] Brote'],
    [
      'Der gute Hirte',
      'guter Hirte',
      { webFilters: defaultSearchFilters(), words: new Set(['gute', 'hirte']) },
      'Der [gute] [Hirte]',
    ],
    ['Sohn Gottes', '"Sohn Gottes"', classicFilters, '[Sohn Gottes]'],
  ])('%s · %s', (text, query, options, marked) => {
    expect(mark(text, query, options)).toBe(marked);
  });
});
