import type { ReferenceCaption } from '../../src/xref/captions.ts';

/** What a verse and a passage it refers to have in common. */
export const captions: readonly ReferenceCaption[] = [
  {
    at: 'john-1-1',
    range: '1jn.1.1-2',
    text: 'Anfang, Wort und die Nähe zu Gott stehen auch dort beisammen.',
  },
  { at: 'john-1-3', range: 'col.1.16-16', text: 'Auch dort ist alles durch ihn geschaffen.' },
  {
    at: 'john-1-23',
    range: 'mat.3.3-3',
    text: 'Dort führt der Evangelist das Wort aus Jesaja an, hier Johannes selbst.',
  },
];
