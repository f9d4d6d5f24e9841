import { isSmallWord } from '../words/function-words.ts';

const asking = /^(?:wann|warum|was|welche[mnrs]?|wer|weshalb|wie|wieso|wo)$/;
const verb = /^(?:darf|gibt|haben|hat|ist|kann|muss|sind|soll|war|waren|wird|wurde|wurden)$/;

/**
 * Whether words, in their compared form, ask for something. A question has its verb in the second
 * place, "wer Ohren hat" and "was ihr wollt" don't.
 */
export function isQuestion([first = '', second = '']: readonly string[]): boolean {
  return first === 'wieviel' || verb.test(first) || (asking.test(first) && verb.test(second));
}

/** Words with which one asks, in their compared form: "Bibelverse über …", "Was tun, wenn …". */
const framing = new Set(
  `tun mach mache machen tu gehe geht gehen umgehen sagt sagen passiert passieren geschieht bedeutet
  heisst bibelvers bibelverse bibelstelle bibelstellen vers verse spruch spruche stelle stellen thema
  hilfe suche brauche gibt uber lebe`.split(/\s+/),
);

/** What a question is about: its words without those that only ask; all, if there are no others. */
export function subjectOf(words: readonly string[]): readonly string[] {
  const telling = words.filter((word) => !isSmallWord(word));
  const subject = telling.filter((word) => !framing.has(word));
  return [subject, telling].find(({ length }) => length > 0) ?? words;
}
