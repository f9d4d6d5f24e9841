/** Letters that are easily taken for one another. */
const soundAlikes: Readonly<Record<string, string>> = {
  ph: 'f',
  v: 'f',
  th: 't',
  tth: 't',
  dt: 't',
  c: 'k',
  y: 'i',
  j: 'i',
  ie: 'i',
  tz: 'z',
  b: 'p',
  d: 't',
  g: 'k',
};
const confusable = /ph|v|tt?h|dt|c(?!h)|y|j|ie|tz|(?<=[aeiou])h(?=[^aeiou]|$)|[bdg]$|(.)\1+/g;

/** How a word sounds, roughly: "emaus" is as good as "emmaus". */
export function soundOf(word: string): string {
  return word.replace(
    confusable,
    (letters, double?: string) => double ?? soundAlikes[letters] ?? '',
  );
}
