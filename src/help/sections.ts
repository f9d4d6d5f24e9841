export type HelpSection = 'about' | 'signs' | 'controls';

/** The parts of the help, in the order of their switch. */
export const helpSections: readonly { key: HelpSection; title: string; description: string }[] = [
  {
    key: 'about',
    title: 'Was Brevanto NT ausmacht',
    description: 'Die Besonderheiten dieser Ausgabe und Beispiele ihrer Wortwahl.',
  },
  {
    key: 'signs',
    title: 'Zeichen & Hinweise',
    description: 'Kennzeichnungen, Begriffshinweise und Quellen zum Nachschlagen.',
  },
  {
    key: 'controls',
    title: 'Bedienung',
    description: 'Die wichtigsten Gesten und Bedienelemente. Dein Leseplatz bleibt erhalten.',
  },
];
