import type { PassageKind } from '../review/edition-rows.ts';
import { isPsalmsOfSolomonReference, normalizeLxxReference } from './references.ts';

/** How a verse may take up a Septuagint passage, with the explanation of the legend. */
export const lxxRelationshipKinds: readonly (readonly [label: string, explanation: string])[] = [
  [
    'AT-Zitat',
    'Der NT-Text greift ein alttestamentliches Schriftwort als Zitat auf. Der daneben gezeigte LXX-Wortlaut kann davon abweichen; „Zitat“ bedeutet nicht automatisch eine wortgleiche Übernahme aus Rahlfs 1935.',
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

const passageKindLabels: Readonly<Record<PassageKind, string>> = {
  citation: 'AT-Zitat',
  allusion: 'Anspielung',
  parallel: 'Parallele',
  'possible-parallel': 'Mögliche Parallele',
  context: 'Psalmkontext zum Zitat',
};

/** How a verse takes the passage up. The Psalms of Solomon are compared as history, not as Scripture. */
export function passageKindLabel(kind: PassageKind, reference: string): string {
  const isHistorical = kind === 'parallel' && isPsalmsOfSolomonReference(reference);
  return isHistorical ? 'Historischer Vergleich' : passageKindLabels[kind];
}

export const lxxNumberingNote =
  'Die Buchzuordnungen sind eine Orientierung, keine automatische Umrechnung von Versen. Besonders bei Psalmen und Jeremia unterscheiden sich Kapitel- und Verszählungen. Beispiel: Jeremia 38,15 in der LXX entspricht Jeremia 31,15 in der masoretischen Zählung, der viele deutsche Bibeln im Alten Testament folgen.';

export const theodotionNote =
  'Theodotion ist der überlieferte Name eines antiken Übersetzers oder Bearbeiters griechischer Texte des Alten Testaments. Bei Daniel bezeichnet TH eine Textfassung, die ihm traditionell zugeschrieben wird. Sie wurde in der christlichen Überlieferung häufig anstelle der älteren griechischen Daniel-Fassung (OG) verwendet. Die Entstehung und genaue Zuschreibung der erhaltenen Daniel-Fassung sind Gegenstand der Forschung. OG und TH kennzeichnen unterschiedliche griechische Textfassungen.';

/** The word "Halleluja" in the spelling of the Greek Psalter. */
export function normalizeHallelujah(text: string): string {
  return text.replace(/\bHalleluja\b/g, 'Alleluia');
}

/** One spelling for names that the German renderings write in several ways. */
export function normalizeLxxNameForms(text: string): string {
  const named = text
    .replace(/Elisäus|Elisäs|Elisä/g, (name) => (name === 'Elisäs' ? 'Elisas' : 'Elisa'))
    .replace(/\bElija\b/g, 'Elia')
    .replace(/\bSina\b/g, 'Sinai');
  return normalizeHallelujah(named);
}

const acrosticMark = 'ιδ# νουν ';

/** The verse as its source has it: the mark of the psalm's fourteenth section stands in front. */
export const psalm118v105AcrosticLine = `${acrosticMark}λύχνος τοῖς ποσίν μου ὁ λόγος σου καὶ φῶς ταῖς τρίβοις μου`;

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

export function mentionsTheodotion(text: string): boolean {
  return /Theodotion|\bTH\b/i.test(text);
}
