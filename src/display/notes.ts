import { formatVerseReference } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { Chapter, StudyNote, Verse } from '../core/text-pack.ts';
import {
  hiddenNotes,
  noteAdditions,
  noteContinuations,
  noteMembers,
  noteMoves,
  noteTexts,
} from '../review/note-patches.ts';
import { editText, type TextEdits } from '../review/text-edits.ts';
import { neutralizeWording } from '../review/wording.ts';
import { orderStudyNotes } from './note-groups.ts';

export { groupStudyNotes, orderStudyNotes, type StudyNoteGroup } from './note-groups.ts';

type Notes = readonly StudyNote[];

/** Each step receives the notes as the one before it left them. */
const steps: readonly ((notes: Notes, verse: Verse) => Notes)[] = [
  hideNotes,
  rewordNotes,
  joinContinuedNotes,
  addNotes,
  orderStudyNotes,
  adaptWording,
];

/**
 * The study notes that a verse shows. With its chapter, notes that were written at a neighbouring
 * verse but speak of this one are shown here.
 */
export function displayStudyNotes(verse: Verse, chapter?: Chapter): Notes {
  return (chapter && chapterNotes(chapter).get(verse)) ?? ownNotes(verse);
}

const ownNotes = rememberFor((verse: Verse) => reviewNotes(verse, verse.studies));

const chapterNotes = rememberFor((chapter: Chapter) => {
  const notes = new Map(chapter.verses.map((verse): [Verse, Notes] => [verse, verse.studies]));
  for (const verse of chapter.verses) {
    for (const note of verse.studies) {
      const target = findMoveTarget(note, chapter);
      if (!target) continue;
      const moved = { ...note, reference: formatVerseReference(target) };
      notes.set(verse, notes.get(verse)?.filter((other) => other !== note) ?? []);
      notes.set(target, [...(notes.get(target) ?? []), moved]);
    }
  }
  return new Map([...notes].map(([verse, moved]) => [verse, reviewNotes(verse, moved)]));
});

function findMoveTarget(note: StudyNote, chapter: Chapter): Verse | null {
  return noteMoves.apply(
    note.id,
    note,
    (verseId) => chapter.verses.find(({ id }) => id === verseId) ?? null,
  );
}

function reviewNotes(verse: Verse, notes: Notes): Notes {
  return steps.reduce((current, step) => step(current, verse), notes);
}

function hideNotes(notes: Notes): Notes {
  return notes.filter((note) => !hiddenNotes.apply(note.id, note, (hidden) => hidden));
}

function rewordNotes(notes: Notes): Notes {
  return notes.map((stored) => {
    const change = (members: Partial<StudyNote>) => ({ ...stored, ...members });
    const note = noteMembers.apply(stored.id, stored, change) ?? stored;
    const reword = (edits: TextEdits) => editText(note.text, edits);
    return withText(note, noteTexts.apply(note.id, note.text, reword));
  });
}

function joinContinuedNotes(notes: Notes): Notes {
  return notes.reduce((current, note) => {
    const texts = current.map(({ text }) => text);
    const join = (secondId: string) => joinNotes(current, note, secondId);
    return noteContinuations.apply(note.id, texts, join) ?? current;
  }, notes);
}

function joinNotes(notes: Notes, first: StudyNote, secondId: string): Notes | null {
  const second = notes.find((note) => note.id === secondId);
  const isPlain = (note: StudyNote) => note.kind === 'SN2' && !note.emphasis && !note.format;
  if (!second || !isPlain(first) || !isPlain(second)) return null;
  const joined = { ...first, text: `${first.text}\n\n${second.text}` };
  return notes.filter((note) => note !== second).map((note) => (note === first ? joined : note));
}

function addNotes(notes: Notes, verse: Verse): Notes {
  const add = (additions: Notes) =>
    additions.some(({ id }) => notes.some((note) => note.id === id))
      ? null
      : [...notes, ...additions];
  return noteAdditions.apply(verse.id, verse.parts, add) ?? notes;
}

function adaptWording(notes: Notes): Notes {
  return notes.map((note) => withText(note, neutralizeWording(note.text)));
}

/** The very same note when its text doesn't change. */
function withText(note: StudyNote, text: string | null): StudyNote {
  return text === null || text === note.text ? note : { ...note, text };
}
