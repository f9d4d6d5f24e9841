import compilation from 'virtual:edition/compilation';
import { expect, it } from 'vitest';
import { makeVerse } from '../../core/fixtures.ts';
import { allVerses } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { validateTextPack } from '../../core/validate.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { splitLxxCitations } from '../../lxx/citations.ts';
import { noteOnVerse } from '../../store/note-on-verse.ts';
import { createNote, type PersonalNote } from '../../store/personal-data.ts';
import { quotedWords } from './quoted-words.ts';

const pack = validateTextPack(compilation.pack);

const noteOn = (verse: Verse) => noteOnVerse(createNote(pack, verse, '', 'gold'), verse);
const offered = (note: PersonalNote, verse?: Verse) =>
  quotedWords(note, verse).map((piece) => piece.map(({ shown }) => shown).join(''));

it('offers the words that stand on the page, in every verse', () => {
  const others = allVerses(pack).filter((verse) => {
    const onPage = splitLxxCitations(displayVerseText(verse))
      .map(({ kind, text }) => (kind === 'text' ? text.trimEnd() : ''))
      .join('');
    return offered(noteOn(verse), verse).join(' ') !== onPage.split(/\s+/).join(' ');
  });
  expect(others.map((verse) => [verse.id, offered(noteOn(verse), verse).join(' ')])).toEqual([]);
});

it('offers whole words', () => {
  const cut = allVerses(pack).filter((verse) =>
    quotedWords(noteOn(verse), verse).some((piece) =>
      piece.some(({ word }, index) => word && piece[index + 1]?.word),
    ),
  );
  expect(cut.map(({ id }) => id)).toEqual([]);
});

it('offers the quoted words where the verse is unknown', () => {
  const note = createNote(pack, makeVerse({ parts: ['„Neu“, sagt er.'] }), '', 'gold');
  expect(offered(note)).toEqual(['»Neu«,', 'sagt', 'er.']);
});
