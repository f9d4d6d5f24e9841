import type { Point } from '../../geometry.ts';

/** A letter as a scribe's pen made it, its strokes on a grid; it stands between 2 and 10. */
export interface Letter {
  width: number;
  lines: Point[][];
}

/**
 * Places on the grid as two hexadecimal digits, the second counted downwards; a bar lifts the pen.
 * Greek is written in the round capitals of books, Hebrew in the square letters of scrolls.
 */
const alphabet: Record<string, string> = {
  Α: '0a 32 6a|18 58',
  Β: '0a 02 32 54 36 06|36 58 3a 0a',
  Γ: '0a 02 52',
  Δ: '0a 32 6a 0a',
  Ε: '63 42 22 04 08 2a 4a 69|06 46',
  Ζ: '02 62 0a 6a',
  Η: '02 0a|62 6a|06 66',
  Θ: '22 04 08 2a 4a 68 64 42 22|06 66',
  Ι: '02 0a',
  Κ: '02 0a|52 06 5a',
  Λ: '0a 32 6a',
  Μ: '0a 12 47 72 8a',
  Ν: '0a 02 6a 62',
  Ξ: '02 62|16 56|0a 6a',
  Ο: '22 04 08 2a 4a 68 64 42 22',
  Π: '0a 02 62 6a',
  Ρ: '0c 02 32 54 55 37 07',
  Σ: '63 42 22 04 08 2a 4a 69',
  Τ: '02 62|32 3a',
  Υ: '02 36 62|36 3b',
  Φ: '40 4c|23 05 07 29 69 87 85 63 23',
  Χ: '02 6a|62 0a',
  Ψ: '02 05 37 65 62|31 3b',
  Ω: '12 05 08 1a 3a 48 46|48 5a 7a 88 85 72',
  א: '02 6a|62 64 47|25 07 0a',
  ב: '02 52 5a|0a 7a',
  ג: '12 42 47 5a|47 0a',
  ד: '02 72|52 5a',
  ה: '02 62 6a|06 0a',
  ו: '03 12 1a',
  ז: '02 42|22 2a',
  ח: '0a 02 62 6a',
  ט: '02 0a 6a 62 42 45',
  י: '02 22 25',
  כ: '02 42 54 58 4a 0a',
  ך: '02 52 5c',
  ל: '10 13 53 56 2a',
  מ: '02 14 0a|14 42 64 6a 3a',
  ם: '02 62 6a 0a 02',
  נ: '22 42 4a 0a',
  ן: '03 12 1c',
  ס: '02 62 68 3a 08 02',
  ע: '62 66 1b|02 48',
  פ: '36 16 12 62 6a 0a',
  ף: '36 06 02 52 5c',
  צ: '02 5a 0a|62 65 36',
  ץ: '02 36 3c|62 36',
  ק: '02 62 66 4a|05 0c',
  ר: '02 42 54 5a',
  ש: '02 1a 6a 82|42 46 18',
  ת: '02 62 6a|12 18 0a',
};

export function letterOf(character: string): Letter {
  const lines = (alphabet[character] ?? '')
    .split('|')
    .map((line) =>
      [...line.matchAll(/(\w)(\w)/g)].map(
        ([, x = '', y = '']): Point => [Number.parseInt(x, 16), Number.parseInt(y, 16)],
      ),
    );
  return { width: Math.max(2, ...lines.flat().map(([x]) => x)), lines };
}
