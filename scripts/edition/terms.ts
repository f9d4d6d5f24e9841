import type { KeyTerm } from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';

export type Terms = ReadonlyMap<string, Omit<KeyTerm, 'greek'>>;

/** Reads the word help: blocks of "id · lemma · traditional rendering" and an explanation. */
export function parseTerms(source: string, report: Report): Terms {
  const terms = new Map<string, Omit<KeyTerm, 'greek'>>();
  const lines = source.split('\n');
  for (let at = 0; at < lines.length; at += 1) {
    const head = lines[at] ?? '';
    if (!head || head.startsWith('#')) continue;
    const [id = '', lemma = '', traditional = '', ...rest] = head.split(' · ');
    const start = at;
    while (lines[at + 1]?.trim()) at += 1;
    const explanation = lines.slice(start + 1, at + 1).join('\n');
    if (!/^[a-z]+$/.test(id) || !lemma || !traditional || rest.length > 0 || !explanation)
      report(start + 1, 'Erwartet: „id · Lemma · Wiedergabe“, darunter die Erklärung.');
    if (terms.has(id)) report(start + 1, `Begriff „${id}“ steht zweimal da.`);
    terms.set(id, { lemma, traditional, explanation });
  }
  return terms;
}
