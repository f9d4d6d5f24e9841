/** Slips that no German text of the edition may have, each with what an editor is told. */
const slips: readonly [RegExp, string][] = [
  [/ {2}|\t|^ | $/, 'Doppelter oder überzähliger Leerraum.'],
  [/["«»‹›'`´]/, 'Nur die Zeichen „ “ ‚ ‘ ’ sind erlaubt.'],
  [/ [,.;:!?]/, 'Leerraum vor einem Satzzeichen.'],
  [/\.\.\.|--| - /, 'Erwartet wird „…“ oder „–“.'],
];

export function findTypingSlips(text: string): string[] {
  const found = slips.filter(([pattern]) => pattern.test(text)).map(([, message]) => message);
  return text === text.normalize('NFC')
    ? found
    : [...found, 'Zeichen sind nicht zusammengesetzt (NFC).'];
}
