export interface StudyKindRow {
  /** What the filter offers: "Nur SN1 · Textkritik". */
  filter: string;
  /** How the help explains the marker. */
  legend?: readonly [sign: string, meaning: string];
  /** The same in a few words, for those who meet the markers for the first time. */
  introduction?: readonly [sign: string, meaning: string];
  /** Gives the marker the colour of its kind; without it, it has the colour of the text. */
  className?: string;
}

/**
 * The kinds of study material, in the order in which readers meet them. For a new one the compiler
 * asks in `study-material.tsx` what a verse has of it, and in `study-markers.tsx` where that stands.
 */
export const studyKinds = {
  SN1: {
    filter: 'SN1 · Textkritik',
    legend: [
      'SN1 · rot',
      'Textkritische Notiz: Welche Handschriften einen anderen Wortlaut haben und warum der gewählte Text so entschieden ist.',
    ],
    introduction: [
      'SN1',
      'Textkritische Notiz: was in den Handschriften steht und warum der Text so entschieden ist.',
    ],
    className: 'note-sn1',
  },
  SN2: {
    filter: 'SN2 · Studiennotizen',
    legend: [
      'SN2 · blau',
      'Studiennotiz: Wortbedeutung, Grammatik, geschichtlicher Hintergrund und Bezüge zur Septuaginta.',
    ],
    introduction: ['SN2', 'Studiennotiz: Sprache, Hintergrund und Zusammenhang.'],
    className: 'note-sn2',
  },
  Q1: {
    filter: 'Q1 · Querverweise',
    legend: [
      'Q1 · violett',
      'Querverweis auf eine verwandte Stelle. Sie muss kein Zitat sein; oft geht es um dasselbe Thema oder denselben Ausdruck.',
    ],
    introduction: ['Q1', 'Querverweis: verwandte Stellen im Neuen Testament.'],
    className: 'note-q1',
  },
  B1: {
    filter: 'B1 · Bilder',
    legend: [
      'B1 · grün',
      'Bild, Karte oder Schaubild zum angegebenen Vers oder Versbereich. Rekonstruktionen sind als solche gekennzeichnet.',
    ],
    introduction: ['B1', 'Bilder, Karten und Schaubilder zu den genannten Versen.'],
    className: 'note-b1',
  },
  LXX: {
    filter: 'LXX',
    legend: [
      'AT · LXX',
      'Bezug zur Septuaginta, der griechischen Übersetzung des Alten Testaments, mit griechischem Text und deutscher Übersetzung, soweit vorhanden. Zitat, Anspielung und Parallele werden unterschieden; ist der Bezug unklar, bleibt die Angabe neutral.',
    ],
    introduction: [
      'AT · LXX',
      'Stellen aus der Septuaginta, dem griechischen Alten Testament, mit deutscher Übersetzung, soweit vorhanden. Dabei steht, ob es ein Zitat, eine Anspielung oder eine Parallele ist.',
    ],
  },
  Textfrage: {
    filter: 'Textfrage',
    legend: [
      '◆ Textfrage',
      'Eine besonders wichtige und umstrittene Stelle. Die ausführliche Besprechung öffnet sich in der Ansicht „Studium“.',
    ],
    introduction: [
      '◆ Textfrage',
      'Eine besonders wichtige, umstrittene Stelle. Ihre ausführliche Besprechung öffnet sich in „Studium“.',
    ],
    className: 'major-text-marker',
  },
  /** Background cards, which `config.backgroundCards` offers. They have lists, but no markers. */
  H1: { filter: 'H1 · Hintergründe' },
} as const satisfies Record<string, StudyKindRow>;

export type StudyKind = keyof typeof studyKinds;

export const studyKindRows = Object.entries(studyKinds) as [StudyKind, StudyKindRow][];
