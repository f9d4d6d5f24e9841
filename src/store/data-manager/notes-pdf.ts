import { bookPosition } from '../../core/books.ts';
import { parseVerseReference } from '../../core/references.ts';
import { rememberFor } from '../../core/remember.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { isNativeApp, saveNotesPdf } from '../../ui/native-bridge.ts';
import { notedVerse, notedWord } from '../noted-words.ts';
import type { NoteColorId, PersonalData } from '../personal-data.ts';
import { versesByEntryKey } from '../personal-entries.ts';
import { notesFileName } from './save-file.ts';

/** One paragraph group of the PDF; the phone app receives these records as they are. */
export interface NotesPdfEntry {
  reference: string;
  quote: string;
  note: string;
  color: NoteColorId;
  scope: 'Ganzer Vers' | 'Wortmarkierung';
}

const title = 'Brevanto NT - Persönliche Notizen';

/** A note speaks for its verse when it has a text, or when no marked word speaks for it. */
export function notesPdfEntries(data: PersonalData, pack: TextPack): NotesPdfEntry[] {
  const verses = versesByEntryKey(pack);
  const entries = Object.entries(data.notes).flatMap(([key, note]): NotesPdfEntry[] => {
    const { reference, text, color, wordNotes = [] } = note;
    const verse = verses.get(key);
    const words = wordNotes.map((word) => ({
      reference,
      quote: notedWord(note, word, verse),
      note: word.text,
      color: word.color,
      scope: 'Wortmarkierung' as const,
    }));
    if (!text.trim() && words.length > 0) return words;
    const quote = notedVerse(note, verse);
    return [{ reference, quote, note: text, color, scope: 'Ganzer Vers' }, ...words];
  });
  return entries.sort((a, b) => placeInBible(a) - placeInBible(b));
}

const placeInBible = rememberFor(({ reference }: NotesPdfEntry): number => {
  const place = parseVerseReference(reference);
  if (!place) return Number.MAX_SAFE_INTEGER;
  return (bookPosition(place.bookId) * 1000 + place.chapter) * 1000 + place.verse;
});

/** Saves the notes as PDF; in a browser the print dialog does it. Returns what to tell the reader. */
export async function exportNotesPdf(data: PersonalData, pack: TextPack): Promise<string> {
  try {
    const entries = notesPdfEntries(data, pack);
    if (isNativeApp()) {
      const { cancelled } = await saveNotesPdf(entries, notesFileName('pdf'));
      return cancelled ? 'PDF-Export abgebrochen.' : 'Notizen als PDF gespeichert.';
    }
    printEntries(entries);
    return 'Druckdialog geöffnet. Dort „Als PDF speichern“ auswählen.';
  } catch {
    return 'PDF-Export nicht möglich. Bitte erneut versuchen.';
  }
}

function printEntries(entries: NotesPdfEntry[]): void {
  const page = window.open('', '_blank');
  if (!page) throw new Error('Das Druckfenster wurde blockiert.');
  page.opener = null;
  fillPrintPage(page.document, entries);
  page.focus();
  page.print();
}

/** Everything a reader wrote goes in as text, never as markup. */
function fillPrintPage(page: Document, entries: NotesPdfEntry[]): void {
  const element = (name: string, text: string, className = '') => {
    const created = page.createElement(name);
    created.textContent = text;
    if (className) created.className = className;
    return created;
  };
  page.documentElement.lang = 'de';
  page.title = title;
  // Phones would show the page as small as one made for a desk.
  const viewport = page.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width';
  page.head.append(viewport, element('style', printStyle));
  page.body.replaceChildren(element('h1', title));
  if (entries.length === 0) {
    page.body.append(element('p', 'Noch keine persönlichen Notizen oder Markierungen.'));
  }
  for (const { reference, scope, color, quote, note } of entries) {
    const section = page.createElement('section');
    section.append(
      element('p', `${reference} - ${scope} - ${color}`, 'place'),
      element('p', quote, 'quote'),
      element('p', note || 'Markierung ohne Notiz'),
    );
    page.body.append(section);
  }
}

const printStyle = `
  @page { margin: 18mm; }
  body { font: 12pt/1.5 Georgia, "Times New Roman", serif; }
  h1 { break-after: avoid; }
  section { break-inside: avoid; padding: 4mm 0; border-top: 1px solid #999; }
  p { margin: 0 0 2mm; white-space: pre-wrap; overflow-wrap: anywhere; }
  .place { font: 9pt/1.4 Arial, sans-serif; }
  .quote { margin-left: 4mm; padding-left: 3mm; border-left: 2px solid #999; }
`;
