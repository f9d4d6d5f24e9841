const ones =
  'null ein zwei drei vier fünf sechs sieben acht neun zehn elf zwölf dreizehn vierzehn fünfzehn sechzehn siebzehn achtzehn neunzehn'.split(
    ' ',
  );
const tens = 'zwanzig dreißig vierzig fünfzig sechzig siebzig achtzig neunzig'.split(' ');

/** A number from 1 to 999,999 as our edition writes it: 666 is "sechshundertsechsundsechzig". */
export function spelledNumber(number: number): string {
  if (number >= 1000) return spelledPart(Math.floor(number / 1000), 'tausend', number % 1000);
  if (number >= 100) return spelledPart(Math.floor(number / 100), 'hundert', number % 100);
  if (number < 20) return ones[number] ?? '';
  const [ten, one] = [tens[Math.floor(number / 10) - 2] ?? '', number % 10];
  return one === 0 ? ten : `${ones[one]}und${ten}`;
}

function spelledPart(count: number, unit: string, rest: number): string {
  return (count === 1 ? '' : spelledNumber(count)) + unit + (rest === 0 ? '' : spelledNumber(rest));
}
