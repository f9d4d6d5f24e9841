import { allVerses, verseKey } from '../../src/core/references.ts';
import type { KeyTerm, TextPack } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';
import { parsePassageList } from './references-source.ts';

type WordHelp = Omit<KeyTerm, 'greek'>;

interface Term {
  help: WordHelp;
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
  const lines = source.split('\n');
  for (let at = 0; at < lines.length; at += 1) {
    const head = lines[at] ?? '';
    if (!head || head.startsWith('#')) continue;
    const [id = '', lemma = '', traditional = '', ...rest] = head.split(' · ');
    const line = at + 1;
    const explanation: string[] = [];
    const inVerses: Term['inVerses'] = new Map();
    while (lines[at + 1]?.trim()) {
      at += 1;
      const text = lines[at] ?? '';
      const [, places, sentence = ''] = /^((?:[123] )?\p{L}+ \d+,[^:]+): (.+)$/u.exec(text) ?? [];
      if (!places) explanation.push(text);
      else {
        const own = { lemma, traditional, explanation: goOn(explanation[0] ?? '', sentence) };
        const fault = (message: string) => report(at + 1, message);
        for (const place of parsePassageList(places, fault).flatMap(({ references }) => references))
          inVerses.set(verseKey(place), { line: at + 1, help: own });
      }
    }
    if (!/^[a-z]+$/.test(id) || !lemma || !traditional || rest.length > 0 || !explanation.length)
      report(line, 'Erwartet: „id · Lemma · Wiedergabe“, darunter die Erklärung.');
    if (terms.has(id)) report(line, `Begriff „${id}“ steht zweimal da.`);
    const help = { lemma, traditional, explanation: explanation.join(' ') };
    terms.set(id, { help, inVerses });
  }
  return terms;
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
