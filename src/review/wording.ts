/**
 * The house wording of notes and reference lines: they speak of the text's content and leave the
 * judgement to the reader.
 */
const replacements: readonly (readonly [string, string])[] = [
  ['theologischen Vergleich', 'Vergleich der Aussagen'],
  ['theologischer Vergleich', 'inhaltlicher Vergleich'],
  ['theologischer Hintergrund', 'inhaltlicher Hintergrund'],
  ['theologischen Aussage', 'Aussage über den Glauben'],
  ['theologischen Deutungen', 'Deutungen'],
  ['theologische Deutungsfrage', 'Frage zur Auslegung'],
  ['theologische Deutung', 'Deutung'],
  ['theologische Deutungen', 'Deutungen'],
  ['theologische Absicht', 'Absicht zur Änderung einer Glaubensaussage'],
  ['theologischen roten Faden', 'inhaltlichen roten Faden'],
  ['sprachlich-theologischer Bezug', 'Bezug in Wortwahl und Inhalt'],
  ['eine theologische Aussage', 'eine Aussage'],
  ['keine theologische Aussage', 'keine Aussage'],
  [
    'Keine versteckte feste Zuordnung des Öls zu einer theologischen Größe',
    'Das Öl wird nicht ohne Begründung als Sinnbild für eine bestimmte Glaubensaussage festgelegt',
  ],
  ['kein theologisches Wesensdiagramm', 'keine Einteilung von Menschen nach ihrem Wesen'],
  ['eigenen theologischen Symbol', 'eigenen Sinnbild'],
  ['Typologische Sachillustration', 'Beispielhafte Darstellung'],
  ['Typologische Sachillustrationen', 'Beispielhafte Darstellungen'],
];

const replacementOf = new Map(replacements);

/** Whole words only: what fits "Aussage" breaks "Aussagen". */
const phrases = new RegExp(`(?<!\\p{L})(?:${[...replacementOf.keys()].join('|')})(?!\\p{L})`, 'gu');

export function neutralizeWording(text: string): string {
  // Hardly any text holds one of the phrases, and this runs over every note.
  if (!/theologisch|Typologisch/.test(text)) return text;
  return text.replace(phrases, (phrase) => replacementOf.get(phrase) ?? phrase);
}
