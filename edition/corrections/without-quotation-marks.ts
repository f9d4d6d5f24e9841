/**
 * Verses whose speech is clear without marks: whole parables and dialogues, where marks in every
 * verse would only be noise.
 */
export const withoutQuotationMarks: readonly string[] = [
  ...verses('mat-13', 27, 30),
  ...verses('luk-11', 5, 7),
  'luk-12-20',
  ...verses('luk-13', 7, 9),
  ...verses('luk-14', 17, 24),
  'luk-15-6',
  'luk-15-9',
  'luk-15-12',
  'luk-15-21',
  'luk-15-22',
  'luk-15-24',
  'luk-15-27',
  ...verses('luk-15', 29, 32),
  'luk-16-2',
  ...verses('luk-16', 5, 7),
  ...verses('luk-16', 24, 31),
  'luk-18-3',
  'luk-19-13',
  'luk-19-14',
  ...verses('luk-19', 16, 27),
  'luk-20-13',
  'luk-20-14',
  'john-20-2',
  'john-20-13',
  'john-20-15',
  'john-20-16',
  'john-20-18',
  'john-20-19',
  ...verses('john-20', 21, 23),
  ...verses('john-20', 25, 29),
  'rev-4-1',
  'rev-5-5',
  'rev-17-1',
  'rev-17-2',
  ...verses('rev-17', 7, 18),
  'rev-19-10',
];

function verses(chapter: string, first: number, last: number): string[] {
  return Array.from({ length: last - first + 1 }, (_, index) => `${chapter}-${first + index}`);
}
