/*
 * Tests a text pack against a list whose lines name a verse or section and the conditions it must
 * meet. Each line's id is looked up, its conditions are cut apart and tested one by one, so a line
 * can cause several reports. At a verse the condition's name picks the test; at a section only
 * `title` can hold. Results leave through `report` alone.
 */
import {
  type MarkedPart,
  plainVerseText,
  type TextPack,
  type Verse,
} from '../../src/core/text-pack.ts';
import type { Report } from './faults.ts';

/** One condition, such as `alt-2 "words" | "alternative"`, cut into its words. */
interface Condition {
  /** The condition as written, for the message. */
  source: string;
  name: string;
  /**
   * The order counts: first the words, then the alternative.
   */
  texts: string[];
  /**
   * What the name and the quoted texts leave over, joined without blanks: a number or a lemma.
   */
  rest: string;
}

/** Checks the list of what the text must hold at certain verses. Verses of other packs are passed over. */
export function checkFixedPoints(source: string, pack: TextPack, report: Report) {
  const chapters = new Set(pack.chapters.map((chapter) => chapter.id));
  const verses = new Map(pack.chapters.flatMap((chapter) => chapter.verses.map((v) => [v.id, v])));
  const sections = new Map(
    pack.chapters.flatMap((chapter) => chapter.sections.map((s) => [s.id, s])),
  );
  const sectionOf = (verse: Verse) => Number(verse.section.split('-').at(-1));

  for (const [index, line] of source.split('\n').entries()) {
    const [, id = '', list = ''] = /^([\w-]+): (.+)$/.exec(line) ?? [];
    if (!id) {
      if (line && !line.startsWith('#'))
        report(index + 1, 'Erwartet: „Vers: Bedingung; Bedingung“.');
      continue;
    }
    const verse = verses.get(id);
    const section = sections.get(id);
    // `x-3-16` belongs to chapter `x-3`. Checked before existence, or verses of other packs would
    // be reported as absent.
    if (!chapters.has(id.split('-').slice(0, 2).join('-'))) continue;
    if (!verse && !section) report(index + 1, `${id} gibt es nicht.`);
    for (const condition of parseConditions(list)) {
      const holds = verse
        ? holdsInVerse(condition, verse, sectionOf(verse))
        : condition.name === 'title' && condition.texts[0] === section?.title;
      // Null comes first, since `!holds` is true for it as well.
      if (holds === null) report(index + 1, `Unbekannte Bedingung „${condition.source}“.`);
      else if (!holds) report(index + 1, `${id} erfüllt nicht: ${condition.source}`);
    }
  }
}

/**
 * A semicolon inside quotation marks doesn't separate: `help "a; b" logos` gives the name `help`,
 * the text `a; b` and the rest `logos`.
 */
function parseConditions(list: string): Condition[] {
  return (list.match(/(?:"[^"]*"|[^;"])+/g) ?? []).map((text) => {
    const source = text.trim();
    const texts = [...source.matchAll(/"([^"]*)"/g)].map((match) => match[1] ?? '');
    const [name = '', ...rest] = source
      .replace(/"[^"]*"/g, '')
      .replace('|', '')
      .split(/\s+/);
    return { source, name, texts, rest: rest.join('') };
  });
}

/** Null for a condition that nobody knows. */
function holdsInVerse({ name, texts, rest }: Condition, verse: Verse, section: number) {
  const [text = '', alternative] = texts;
  // Zero without a number, so a bare `alternatives` demands that there are none.
  const count = Number(rest);
  const marked = verse.parts.filter((part) => typeof part !== 'string');
  const joined = plainVerseText(verse);
  // `text`, `begins` and `ends` ignore the `[w. …]` hints; `has`, `lacks` and `once` see them.
  const plain = joined.replace(/\s*\[w\.[^\]]*\]/g, '');
  const alternatives = marked.filter((part) => part.alternative);

  if (/^(alt|term)-/.test(name)) {
    // An empty first text leaves the words unchecked, as in `alt-2 "" | "x"`; an empty second one
    // demands an empty alternative.
    const part = marked.find(({ id }) => id === `${verse.id}-${name}`);
    return (
      part !== undefined &&
      (!text || part.text === text) &&
      (alternative === undefined || part.alternative === alternative)
    );
  }
  switch (name) {
    case 'alternative':
      return alternatives.some((part) => part.alternative.includes(text));
    case 'alternatives':
      return count === 0 ? alternatives.length === 0 : alternatives.length >= count;
    case 'help':
      return marked.flatMap(wordHelps).some((help) => {
        // The quoted words may also begin before the part: "in the world" fits a help on `world`.
        const onWord = !text || help.words.includes(text) || text.endsWith(help.words);
        return onWord && (!rest || help.lemma.toLowerCase() === rest.toLowerCase());
      });
    case 'helps':
      return marked.flatMap(wordHelps).length >= count;
    case 'literal':
      return joined.includes(`[w. ${text}`);
    case 'plain':
      return marked.length === 0;
    case 'text':
      return plain === text;
    case 'begins':
      return plain.startsWith(text);
    case 'ends':
      return plain.endsWith(text);
    case 'has':
      return joined.includes(text);
    case 'lacks':
      return !joined.includes(text);
    case 'once':
      return joined.split(text).length === 2;
    case 'unquoted':
      return !/[„“‚‘]/.test(joined);
    case 'inner':
      return /[‚‘]/.test(joined);
    case 'supplied':
      return (joined.match(/⟨/g) ?? []).length >= count;
    case 'lines':
      return joined.split('\n').length >= count;
    case 'section':
      return section === count;
    default:
      return null;
  }
}

/** Each word help of a part with the words before its marker. */
function wordHelps(part: MarkedPart): { words: string; lemma: string }[] {
  // `offset` is where the marker stands, so the words run from the start of the part up to it.
  const inside = (part.keyTerms ?? []).map(({ offset, lemma = '' }) => ({
    words: part.text.slice(0, offset),
    lemma,
  }));
  return part.keyTerm ? [...inside, { words: part.text, lemma: part.keyTerm.lemma ?? '' }] : inside;
}
