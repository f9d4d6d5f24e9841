import { studyNoteKindLabel } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { isSmallWord } from '../words/function-words.ts';
import { wordStem } from '../words/stems.ts';
import { tokenizeSearchText } from '../words/tokens.ts';
import { alternativesOf } from './scopes.ts';

/** What a verse could say as well: a translation alternative, or what other manuscripts read. */
interface TextBeside {
  label: string;
  text: string;
}

export function textsBeside(verse: Verse): TextBeside[] {
  const readings = verse.studies.flatMap(({ kind, text }) =>
    kind === 'SN1' ? Array.from(text.matchAll(/„([^„“]+)“/g), ([, reading = '']) => reading) : [],
  );
  return [
    ...alternativesOf(verse).map((text) => ({ label: 'Übersetzungsalternative', text })),
    ...readings.map((text) => ({ label: studyNoteKindLabel('SN1'), text })),
  ];
}

/** Names the text beside the verse that has words of the query which the verse itself lacks. */
export function besideHint(query: string, verse: Verse): string | null {
  const stems = new Set(stemsOf(query));
  for (const stem of stemsOf(displayVerseText(verse))) stems.delete(stem);
  const countIn = (text: string) => stemsOf(text).filter((stem) => stems.has(stem)).length;
  const sentences = textsBeside(verse).flatMap(({ label, text }) =>
    text.split(/(?<=[.!?]) /).map((sentence) => ({ label, sentence, count: countIn(sentence) })),
  );
  const best = sentences.reduce<(typeof sentences)[number] | null>(
    (best, next) => (next.count > (best?.count ?? 0) ? next : best),
    null,
  );
  return best && `${best.label}: ${best.sentence}`;
}

function stemsOf(text: string): string[] {
  return tokenizeSearchText(text)
    .filter(({ word }) => !isSmallWord(word))
    .map(({ word }) => wordStem(word));
}
