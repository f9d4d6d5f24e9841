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

/** Words that explanations do without: names of grammar, judgements, signs of the source form. */
const avoided =
  /Klammer|Partizip|Aorist|Imperfekt|Perfekt|Genitiv|Akkusativ|Dativ|Passiv|Infinitiv|[Tt]heologisch|ältesten Handschr|[Uu]rsprünglich|\[od\.|\[w\./;

/** What is wrong with a text that explains something to the reader: a note, a caption. */
export function findStyleFaults(text: string): string[] {
  const [word] = avoided.exec(text) ?? [];
  const slips = text.split('\n').flatMap(findTypingSlips);
  return word ? [`Hausstil: „${word}“ kommt in keiner Erklärung vor.`, ...slips] : slips;
}
