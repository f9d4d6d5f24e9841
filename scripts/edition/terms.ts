import { allVerses, verseKey } from '../../src/core/references.ts';
import type { KeyTerm, TextPack } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';
import { parsePassageList } from './references-source.ts';

type WordHelp = Omit<KeyTerm, 'greek'>;

interface Term {
  help: WordHelp;
  /** The explanation's first line, which stands before a verse's own sentence. */
  opening: string;
  /** The help with a sentence for one verse at its end, by `verseKey`. */
  inVerses: Map<string, { line: number; help: WordHelp }>;
}

export type Terms = ReadonlyMap<string, Term>;

/**
 * Reads blocks of "id · lemma · traditional rendering", the explanation, and below it sentences for
 * single verses: "Apg 8,3: Hier …".
 */
export function parseTerms(source: string, report: Report): Terms {
  const terms = new Map<string, Term>();
  let term: Term | null = null;
  for (const [index, text] of source.split('\n').entries()) {
    const fault = (message: string) => report(index + 1, message);
    if (!text || text.startsWith('#')) {
      term = null;
    } else if (term) {
      addExplanation(term, text, index + 1, fault);
    } else {
      const [id = '', lemma = '', traditional = '', ...rest] = text.split(' · ');
      if (!/^[a-z]+$/.test(id) || !lemma || !traditional || rest.length > 0)
        fault('Erwartet: „id · Lemma · Wiedergabe“, darunter die Erklärung.');
      if (terms.has(id)) fault(`Begriff „${id}“ steht zweimal da.`);
      term = { help: { lemma, traditional, explanation: '' }, opening: '', inVerses: new Map() };
      terms.set(id, term);
    }
  }
  const unexplained = [...terms].filter(([, { opening }]) => !opening).map(([id]) => id);
  if (unexplained.length > 0) report(1, `Ohne Erklärung: ${unexplained.join(', ')}.`);
  return terms;
}

function addExplanation(term: Term, text: string, line: number, fault: (message: string) => void) {
  const [, places, sentence = ''] = /^((?:[123] )?\p{L}+ \d+,[^:]+): (.+)$/u.exec(text) ?? [];
  if (!places) {
    term.opening ||= text;
    term.help.explanation = [term.help.explanation, text].filter(Boolean).join(' ');
    return;
  }
  const help = { ...term.help, explanation: goOn(term.opening, sentence) };
  for (const place of parsePassageList(places, fault).flatMap(({ references }) => references))
    term.inVerses.set(verseKey(place), { line, help });
}

/** A sentence that begins small goes on with the one before it. */
function goOn(explanation: string, sentence: string): string {
  return /^\p{Ll}/u.test(sentence)
    ? `${explanation.replace(/\.$/, ';')} ${sentence}`
    : `${explanation} ${sentence}`;
}

/** What the word help says in a verse, named by `verseKey`. */
export function findWordHelp(terms: Terms, id: string, verse: string): WordHelp | null {
  const term = terms.get(id);
  return term?.inVerses.get(verse)?.help ?? term?.help ?? null;
}

/** Names sentences for verses that don't mark the term: nobody would read them. */
export function checkVerseSentences(terms: Terms, pack: TextPack, report: Report): void {
  const verses = new Map(allVerses(pack).map((verse) => [verseKey(verse), verse]));
  for (const [id, { inVerses }] of terms) {
    for (const [key, { line, help }] of inVerses) {
      const shown = verses.get(key)?.parts.flatMap((part) => {
        return typeof part === 'string' ? [] : [part.keyTerm, ...(part.keyTerms ?? [])];
      });
      if (shown && !shown.some((term) => term?.explanation === help.explanation))
        report(line, `In ${key} steht keine Worthilfe „${id}“.`);
    }
  }
}
