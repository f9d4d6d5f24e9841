import { normalizeSearchWord } from '../words/folds.ts';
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

/** Whether words begin as a question does. */
export function asksFor([first = '']: readonly string[]): boolean {
  return asking.test(first);
}

const addressing =
  /^(?:erzahle?|kommt her|zeige?) |\b(?:sei|seid|ihr|euch|euer|eure[nmrs]?|du|dir|dich|dein(?:e[nmrs]?)?|einander)\b/;

/** Whether words speak to others, as verses do: "Lasst euch versöhnen mit Gott". */
export function speaksToOthers(words: readonly string[]): boolean {
  return addressing.test(words.join(' '));
}

const requesting =
  /^(?:erzahle?|ich suche die (?:geschichte|stelle)|zeige? mir (?:den vers|die (?:geschichte|stelle)|verse|wo)) /;

/** Whether somebody who says "mir" or "ich" asks for a passage. "Zeig mir den Weg" may be a prayer. */
export function requestsPassage(words: readonly string[]): boolean {
  return requesting.test(words.join(' '));
}

const own = /^(?:ich|mich|mir|mein(?:e[mnrs]?)?|mama|papa|oma|opa|unse?re?[mnrs]?)$/;

/** Whether somebody tells of himself. "Meine Mutter" tells nothing yet. */
export function tellsOfOneself(words: readonly string[]): boolean {
  return words.length > 2 && (words[0] === 'wir' || words.some((word) => own.test(word)));
}

/** "Ich freue mich auf nichts" is no joy, nor what would make somebody glad: "Froh, wenn es vorbei ist". */
const glad =
  /^(?:danke\b|(?:(?:ich )?bin|wir sind) (?:so |sehr |richtig )?(?:dankbar|froh|glucklich)\b(?!.*\bwenn\b)|(?:ich )?freue? mich\b(?!.*\b(?:ende|kaum|kein|nicht|nie|nimmer|nix|nur|sterbe|tod|tot\b|wenn)))/;

/** The word for what moves somebody whose trouble or joy no topic names. */
export function moodOf(words: readonly string[]): string {
  const text = words.join(' ');
  if (!glad.test(text)) return 'kummer';
  return text.includes('dank') ? 'dankbarkeit' : 'freude';
}

/**
 * Words that don't tell what is asked for, in their compared form: "Was tun, wenn …", "solche
 * Angst", "gestern Nacht".
 */
const framing = new Set(
  `tun mach mache machen macht gemacht getan umgang richtig richtiger richtige tu gehe geht gehen umgehen sagt sagen passiert passieren geschieht bedeutet
  heisst bibelvers bibelverse bibelstelle bibelstellen vers verse spruch spruche stelle stellen thema
  hilfe suche brauche denke fuhle gibt gab gott gottes jesus christ christen christlich leben heute mensch
  gross grosse solch solche solchen gestern nacht`.split(/\s+/),
);

/** What a question is about: its words without those that only ask; all, if there are no others. */
export function subjectOf(words: readonly string[]): readonly string[] {
  const telling = words.filter((word) => !isSmallWord(word));
  const subject = telling.filter((word) => !framing.has(word));
  return [subject, telling].find(({ length }) => length > 0) ?? words;
}

const bibleVerse = '(?:bibel)?(?:verse?|stellen?|spr[uü]che?|texte?|worte|zitate?)';
const about = '(?:zum thema|zu[mr]?|über|ueber|für|bei|gegen|von|vom)';
const article =
  '(?:(?:der|die|das|den|dem|ein|eine|einen|einer|einem|mein|meine|meinem|meiner|unser|unsere) )?';
/** Beginnings that ask what is said about something, … */
const aboutFrame = new RegExp(
  `^(?:(?:ich )?(?:suche|brauche) |gibt es |welche )?(?:(?:einen|eine|ein|die|schöne|gute) )?(?:${bibleVerse}|was (?:sagt|sagen|lehrt|schreibt|steht|meint)(?: .{2,30}?)?|wo (?:steht|finde ich|findet man)(?: .{2,20})? (?:etwas|was|verse?)) ${about} ${article}`,
  'i',
);
/** … where it stands or what it means. */
const wordingFrame =
  /^wo steht(?: geschrieben| in der bibel| im neuen testament| eigentlich)*,? (?:dass?|daß) |^was (?:bedeutet|heißt|heisst)(?: eigentlich| das wort| der name)* /i;

/** Where it is asked for says nothing about it. */
const inBible = /(?<=\p{L}{3}) (?:in der bibel|im neuen testament|im nt)\??$/iu;

interface Question {
  /** What is typed, without where it is asked for. */
  text: string;
  /** The same without what it only asks with: "Was sagt die Bibel über Geld?" is about "Geld". */
  subject: string;
  isAbout: boolean;
}

export function readQuestion(query: string): Question {
  const text = query.trim().replace(inBible, '');
  for (const frame of [aboutFrame, wordingFrame]) {
    const subject = text.replace(frame, '');
    if (subject !== text && /\p{L}{3}/u.test(subject)) {
      return { text, subject, isAbout: frame === aboutFrame };
    }
  }
  // The first verse that has a name tells who it is.
  const [, name] = /^wer (?:ist|war) (\p{L}{3,})\??$/iu.exec(text) ?? [];
  const isName = name !== undefined && !isSmallWord(normalizeSearchWord(name));
  return { text, subject: isName ? name : text, isAbout: false };
}
