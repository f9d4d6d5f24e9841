import { bookPosition } from '../core/books.ts';
import { isPlainObject } from '../core/checks.ts';
import { type StudyTabDescriptor, studyTabKinds } from '../ui/workspace/tab.ts';
import {
  type Check,
  hasMembers,
  type Members,
  oneOf,
  optional,
  ownMember,
  shortText,
  wholeNumber,
} from './records.ts';

/** Whether a saved tab can be what it says; whether the text pack has its content is asked later. */
export function isStudyTabDescriptor(value: unknown): value is StudyTabDescriptor {
  return isPlainObject(value) && (checks.get(ownMember(value, 'type'))?.(value) ?? false);
}

const id = shortText();
const number = wholeNumber(1, 1000);
const kind = oneOf(studyTabKinds);
const bookId = (value: unknown): value is string =>
  typeof value === 'string' && bookPosition(value) >= 0;

type Descriptor<Type> = Extract<StudyTabDescriptor, { type: Type }>;

/** Each check names every member of its descriptor, so that a new one can't be forgotten. */
function form<Type extends StudyTabDescriptor['type']>(
  type: Type,
  members: { [Name in keyof Omit<Descriptor<Type>, 'type'>]-?: Check<unknown> },
  fits: (tab: Descriptor<Type>) => boolean = () => true,
) {
  return [
    type,
    (value: unknown) => hasMembers(value, members as Members) && fits(value as Descriptor<Type>),
  ] as const;
}

const checks = new Map<unknown, (value: unknown) => boolean>([
  form('text-question', { verseId: id, noteId: id }),
  // Verses beside which the letter stands or once stood: a tab that is refused refuses its whole file.
  form('barnabas', { verseId: oneOf(['1co-16-2', 'acts-20-7']) }),
  form('entry', { kind, verseId: id }),
  form('overview', { kind, chapterId: id }),
  form('b1', { bookId, chapter: number, verse: number, imageId: optional(id) }),
  form('search', {
    query: shortText(200),
    mode: oneOf(['classic', 'intelligent', 'meaning']),
    book: (value): value is string => value === '' || bookId(value),
    selectedId: optional(id),
  }),
  form(
    'lxx',
    {
      refs: listOf(100, { reference: shortText(200), verseId: optional(id) }),
      index: wholeNumber(0),
      scope: optional(id),
    },
    ({ refs, index }) => index < refs.length,
  ),
  form('q1', { originId: id, range: isReferenceRange }),
]);

function isReferenceRange(value: unknown): value is Descriptor<'q1'>['range'] {
  if (!hasMembers(value, { bookId, chapter: number, startVerse: number, endVerse: number })) {
    return false;
  }
  const range = value as Descriptor<'q1'>['range'];
  const verse = wholeNumber(range.startVerse, range.endVerse);
  const here = { bookId: oneOf([range.bookId]), chapter: oneOf([range.chapter]), verse };
  return range.startVerse <= range.endVerse && listOf(500, here)(range.references);
}

function listOf(maximum: number, members: Members): Check<unknown[]> {
  return (value): value is unknown[] =>
    Array.isArray(value) &&
    value.length >= 1 &&
    value.length <= maximum &&
    value.every((entry) => hasMembers(entry, members));
}
