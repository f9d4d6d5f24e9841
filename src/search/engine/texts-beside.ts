import { allVerses } from '../../core/references.ts';
import { rememberFor } from '../../core/remember.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { splitLiteralMarkers } from '../../display/literal-hints.ts';
import { displayStudyNotes, isTextCritical, studyNoteKindLabel } from '../../display/notes.ts';
import { isWithoutText } from '../../display/omitted-verses.ts';
import { buildDisplayParts } from '../../display/parts.ts';
import { verseTextWithHints } from '../../display/reading-text.ts';
import type { SearchScope } from './options.ts';

/** What the page shows beside a verse and a search may have looked into. */
export interface TextBeside {
  /** What it is: "Studiennotiz". */
  label: string;
  text: string;
}

/** What a verse could say as well: its alternatives, and what other manuscripts read. */
export function otherWordings(verse: Verse): TextBeside[] {
  const label = studyNoteKindLabel('SN1');
  const readings = verse.studies.flatMap(({ kind, text }) =>
    kind === 'SN1'
      ? Array.from(text.matchAll(/„([^„“]+)“/g), ([, reading = '']) => ({ label, text: reading }))
      : [],
  );
  return [...alternatives(verse), ...readings];
}

/**
 * The same for the verses of a pack, one function for each. A position without text of its own may
 * have its note further up: that on John 7:53 quotes the whole passage to 8:11.
 */
export const otherWordingsIn = rememberFor((pack: TextPack) => (verse: Verse): TextBeside[] => {
  if (!isWithoutText(verse) || verse.studies.length > 0) return otherWordings(verse);
  const verses = allVerses(pack);
  const above = verses.slice(0, verses.indexOf(verse));
  const noted = above.findLast(({ studies }) => studies.some(isTextCritical));
  return noted ? otherWordings(noted) : [];
});

/** What other translations have for words of the verse, as its word help says. */
export function traditionalWords(verse: Verse): string[] {
  return verse.parts.flatMap((part) =>
    typeof part === 'string'
      ? []
      : [part.keyTerm, ...(part.keyTerms ?? [])].flatMap((term) => term?.traditional ?? []),
  );
}

/** What a search in a scope has looked into beside the verse's text. */
export function textsOfScope(scope: SearchScope, verse: Verse): TextBeside[] {
  if (scope === 'text') return [];
  if (scope === 'alternatives') return alternatives(verse);
  return displayStudyNotes(verse)
    .filter(({ kind }) => scope === 'text-studies' || kind === scope)
    .map(({ kind, text }) => ({ label: studyNoteKindLabel(kind), text }));
}

/** What a verse says word for word: a search of its text has looked into that, too. */
export function literalRenderings(verse: Verse): TextBeside[] {
  return splitLiteralMarkers(verseTextWithHints(verse)).flatMap((piece) =>
    piece.kind === 'literal' ? { label: 'Wörtlich', text: piece.literal } : [],
  );
}

function alternatives(verse: Verse): TextBeside[] {
  return buildDisplayParts(verse).flatMap((part) =>
    typeof part !== 'string' && part.alternative
      ? { label: 'Übersetzungsalternative', text: part.alternative }
      : [],
  );
}
