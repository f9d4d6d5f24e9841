import { onceNeeded } from '../core/remember.ts';
import { expandLxxReference, normalizeLxxReference } from './lxx-references.ts';

/** How a verse may take up a Septuagint passage, with the explanation of the legend. */
export const lxxRelationshipKinds: readonly (readonly [label: string, explanation: string])[] = [
  [
    'AT-Zitat',
    'Der NT-Text greift ein alttestamentliches Schriftwort als Zitat auf. Der daneben gezeigte LXX-Wortlaut kann davon abweichen; „Zitat“ bedeutet nicht automatisch eine wortgleiche Übernahme aus der gezeigten Ausgabe.',
  ],
  [
    'Parallele',
    'Eine nachvollziehbare sprachliche, inhaltliche oder geschichtliche Verbindung. Die NT-Stelle zitiert diesen Text nicht ausdrücklich.',
  ],
  [
    'Mögliche Parallele',
    'Ein möglicher Zusammenhang, dessen beabsichtigte Aufnahme nicht sicher feststeht. Keine gesicherte Zitatvorlage.',
  ],
  [
    'Anspielung',
    'Eine indirekte Aufnahme von Sprache oder Motiven ohne ausdrückliche Zitateinleitung.',
  ],
  [
    'LXX-Bezug',
    'Der Hinweis bleibt ohne eindeutigen Zusatz, wenn die Einordnung als Zitat, Anspielung oder Parallele ungeprüft oder ungeklärt ist oder mehrere unterschiedlich eingeordnete Bezüge zusammengefasst werden. Die Einzelbezüge werden im Vergleichsfenster getrennt erklärt.',
  ],
];

export const lxxPreferenceIntro =
  'Brevanto NT vergleicht das Neue Testament zuerst mit der Septuaginta, weil seine Schreiber die Schrift meist in dieser griechischen Fassung anführen. Wo der hebräische Text, den der MT überliefert, anders lautet, wird so sichtbar, auf welchen Wortlaut sie sich stützen.';

export const lxxNumberingNote =
  'Die Buchzuordnungen sind eine Orientierung, keine automatische Umrechnung von Versen. Besonders bei Psalmen und Jeremia unterscheiden sich Kapitel- und Verszählungen. Beispiel: Jeremia 38,15 in der LXX entspricht Jeremia 31,15 in der masoretischen Zählung, der viele deutsche Bibeln im Alten Testament folgen.';

export const theodotionNote =
  'Theodotion ist der überlieferte Name eines antiken Übersetzers oder Bearbeiters griechischer Texte des Alten Testaments. Bei Daniel bezeichnet TH eine Textfassung, die ihm traditionell zugeschrieben wird. Sie wurde in der christlichen Überlieferung häufig anstelle der älteren griechischen Daniel-Fassung (OG) verwendet. Die Entstehung und genaue Zuschreibung der erhaltenen Daniel-Fassung sind Gegenstand der Forschung. OG und TH kennzeichnen unterschiedliche griechische Textfassungen.';

/** One spelling for names that German renderings write in several ways. */
export function normalizeLxxNameForms(text: string): string {
  return text
    .replace(/Elisäus|Elisäs|Elisä/g, (name) => (name === 'Elisäs' ? 'Elisas' : 'Elisa'))
    .replace(/\bElija\b/g, 'Elia')
    .replace(/\bSina\b/g, 'Sinai')
    .replace(/\bHalleluja\b/g, 'Alleluia');
}

/** Greek has one name for several people; here German readers know the man by another one. */
const namesInVerses: readonly (readonly [verses: string, name: string, shown: string])[] = [
  ['Sach 3:1–9', 'Jesus', 'Josua'],
  ['Sach 3:1–9', 'Jesu', 'Josuas'],
  ['Sach 6:11', 'Jesus', 'Josua'],
  ['Sach 6:11', 'Jesu', 'Josuas'],
];

const namesByVerse = onceNeeded(() => {
  const names = new Map<string, [name: string, shown: string][]>();
  for (const [verses, name, shown] of namesInVerses)
    for (const verse of expandLxxReference(verses) ?? [])
      names.set(verse, [...(names.get(verse) ?? []), [name, shown]]);
  return names;
});

/** The German of a Septuagint verse with the names that readers know. */
export function displayLxxGerman(reference: string, german: string): string {
  const names = namesByVerse().get(normalizeLxxReference(reference)) ?? [];
  return names.reduce(
    (text, [name, shown]) => text.replace(new RegExp(`\\b${name}\\b`, 'g'), shown),
    normalizeLxxNameForms(german),
  );
}

const acrosticMark = 'ιδ# νουν ';

/** The verse as its source has it: the mark of the psalm's fourteenth section stands in front. */
const psalm118v105AcrosticLine = `${acrosticMark}λύχνος τοῖς ποσίν μου ὁ λόγος σου καὶ φῶς ταῖς τρίβοις μου`;

/** Lifts that mark out of the verse and makes it a heading. */
export function psalm118v105Heading(
  reference: string,
  greek: string,
): { heading: string; greek: string } {
  const marked =
    normalizeLxxReference(reference) === 'Ps 118:105' && greek === psalm118v105AcrosticLine;
  return marked
    ? { heading: 'Abschnitt 14 · Nun', greek: greek.slice(acrosticMark.length) }
    : { heading: '', greek };
}

/**
 * "H. B. Swete (1909–1930)" from the sentence that says whose text the Greek follows, and whose single
 * words. Further lines name what they are for: "Ex 2,12: …".
 */
export function greekEditionOf(source = ''): string {
  return source
    .split('\n')
    .flatMap((line) => {
      const [, edition] = new RegExp(`nach der Ausgabe von ${editionName}`).exec(line) ?? [];
      const [, other] = new RegExp(`einzelne Wörter nach der von ${editionName}`).exec(line) ?? [];
      const place = /^.{1,80}?: /.exec(line)?.[0] ?? '';
      return edition ? [place + edition + (other ? `, einzelne Wörter nach ${other}` : '')] : [];
    })
    .join('; ');
}

const editionName = String.raw`(.{1,80}?\(\d{4}(?:–\d{4})?\))`;

/** What a Greek text is called beside others: its version or else its edition. */
export function lxxVersionName(text: { version?: string; source: string }): string {
  return text.version ?? greekEditionOf(text.source);
}

/** Where editions count differently, all addresses follow Rahlfs; one verse is known by another number. */
export function lxxNumberingOf(reference: string): string {
  return reference === 'Sir 35:8' ? 'Rahlfs 1935; andere Verszählung: Sir 35,11' : 'Rahlfs 1935';
}

export function mentionsTheodotion(text: string): boolean {
  return /Theodotion|\bTH\b/i.test(text);
}
