/** The passage a report is about; each part may be empty. */
export interface FeedbackPassageFields {
  book: string;
  chapter: string;
  verse: string;
}

export const feedbackKinds = [
  'Allgemeines Feedback',
  'Verbesserungsvorschlag',
  'Text oder Schreibfehler',
  'Studiennotiz',
  'Textkritische Notiz',
  'Darstellung oder Bedienung',
] as const;

export type FeedbackKind = (typeof feedbackKinds)[number];

export interface FeedbackReport {
  /** Where the reader was when the form was opened. */
  reference: string;
  /** The words shown there; may be empty. */
  quote: string;
  /** Screen, mode and revision of the text; may be empty. */
  context: string;
  passage: FeedbackPassageFields;
  kind: string;
  note: string;
  /** Version and platform of the app. */
  app: string;
}

/** "1. Korinther 13,4–7" in its three parts; empty parts where there is no chapter. */
export function parseFeedbackReference(reference: string): FeedbackPassageFields {
  const words = reference.trim();
  const place = /\s(\d+)(?:\s*[:,]\s*(\d+(?:\s*[-–]\s*\d+)?))?$/.exec(words);
  const book = words.slice(0, place?.index).trim();
  if (!place || !book) return { book: '', chapter: '', verse: '' };
  return { book, chapter: place[1] ?? '', verse: place[2] ?? '' };
}

/** How the report names the passage, also when only a part of it is given. */
export function feedbackPassageLabel(passage: FeedbackPassageFields, reference: string): string {
  const book = passage.book.trim();
  const chapter = passage.chapter.trim();
  const verse = passage.verse.trim();
  if (book && chapter) return `${book} ${chapter}${verse && `,${verse}`}`;
  const parts = [book, chapter && `Kapitel ${chapter}`, verse && `Vers ${verse}`];
  return parts.filter(Boolean).join(' · ') || reference;
}

/** The whole report, as it is copied, shared or handed to the mail program. */
export function writeFeedbackReport(report: FeedbackReport): string {
  const { reference, quote, context, passage, kind, note, app } = report;
  const label = feedbackPassageLabel(passage, reference);
  return [
    'Brevanto-NT-Korrekturhinweis',
    `App-Version: ${app}`,
    `Stelle: ${label}`,
    ...(label === reference ? [] : [`Geöffnet bei: ${reference}`]),
    ...(context ? [`Kontext: ${context}`] : []),
    `Kategorie: ${kind}`,
    '',
    'Hinweis:',
    note.trim() || '(noch nicht ausgefüllt)',
    ...(quote ? ['', `Angezeigter Text bei ${reference}:`, quote] : []),
  ].join('\n');
}

/** A link that opens the reader's mail program with the report in it. */
export function feedbackMailLink(address: string, label: string, report: string): string {
  const subject = encodeURIComponent(`Brevanto-NT-Rückmeldung: ${label}`);
  return `mailto:${address}?subject=${subject}&body=${encodeURIComponent(report)}`;
}
