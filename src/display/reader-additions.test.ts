import { describe, expect, test } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { Chapter, StudyNote, Verse } from '../core/text-pack.ts';
import { buildReaderAdditions, findJohnPericope, longerMarkEnding } from './reader-additions.ts';

const inJohn =
  '— Dieser Vers fehlt in den frühesten erhaltenen Handschriften des Johannesevangeliums. —';

function verse(id: string, text: string, note?: string, members: Partial<Verse> = {}): Verse {
  const [slug = '', chapter, number] = id.split('-');
  const bookId = { john: 'jhn', acts: 'act' }[slug] ?? slug;
  const sn1: StudyNote = { id: `${id}-sn1-1`, kind: 'SN1', text: note ?? '' };
  return makeVerse({
    id,
    bookId,
    chapter: Number(chapter),
    number: Number(number),
    parts: [text],
    studies: note ? [sn1] : [],
    ...members,
  });
}

function show(...verses: Verse[]) {
  const { labels, omissions, attached } = buildReaderAdditions(makeChapter(verses));
  return {
    labels: [...labels],
    folded: [...omissions.keys()],
    added: [...attached.values()].map(({ addition }) => addition),
  };
}

const nothing = { labels: [], folded: [], added: [] };
const weather =
  'Später steht „Wenn es Abend wird, sagt ihr: Schönes Wetter, denn der Himmel rötet sich.“';

describe('positions without main text', () => {
  test.each<[string, Verse[], ReturnType<typeof show>]>([
    [
      'a position is folded into the verse before',
      [
        verse('mat-17-20', 'Text'),
        verse('mat-17-21', '—', 'Nach „Art“ steht: „Diese Art fährt aus.“'),
      ],
      { labels: [['mat-17-20', '20–21']], folded: ['mat-17-21'], added: ['Diese Art fährt aus.'] },
    ],
    [
      'it stays a line of its own at the start of a section',
      [verse('mat-17-20', 'Text'), verse('mat-17-21', '—', '„Diese Art“', { section: 'next' })],
      nothing,
    ],
    [
      'it stays without a note that quotes it',
      [verse('mat-17-20', 'Text'), verse('mat-17-21', '—')],
      nothing,
    ],
    [
      'Matthew 16:2 carries its own missing half',
      [
        verse('mat-16-2', 'Er aber antwortete und sagte zu ihnen:', weather),
        verse('mat-16-3', '—', 'Später steht „Und am Morgen“'),
      ],
      {
        labels: [['mat-16-2', '2–3']],
        folded: ['mat-16-3'],
        added: [
          'Wenn es Abend wird, sagt ihr: Schönes Wetter, denn der Himmel rötet sich. Und am Morgen',
        ],
      },
    ],
    [
      'Luke 22:43 and 44 are one addition',
      [verse('luk-22-42', 'Text'), verse('luk-22-43', '—', '„Ein Engel“'), verse('luk-22-44', '—')],
      {
        labels: [['luk-22-42', '42–44']],
        folded: ['luk-22-43', 'luk-22-44'],
        added: ['Ein Engel'],
      },
    ],
    [
      'Luke 22:43 stays when 44 has something of its own',
      [
        verse('luk-22-42', 'Text'),
        verse('luk-22-43', '—', '„Engel“'),
        verse('luk-22-44', '—', 'Notiz'),
      ],
      nothing,
    ],
    [
      'the note on John 5:3 explains 5:4',
      [
        verse(
          'john-5-3',
          'Text',
          '„Warteten“ und folgende Engelerklärung: „Ein Engel stieg herab.“',
        ),
        verse('john-5-4', inJohn),
      ],
      { labels: [['john-5-3', '3–4']], folded: ['john-5-4'], added: ['Ein Engel stieg herab.'] },
    ],
    [
      'notes on Acts quote several readings',
      [
        verse('acts-8-36', 'Text'),
        verse(
          'acts-8-37',
          '— Siehe textkritische Notiz.',
          'Eine lange „Lesart, die nicht gemeint ist.“ Laudianus (08) bietet dagegen: „Ich glaube.“',
        ),
      ],
      { labels: [['acts-8-36', '36–37']], folded: ['acts-8-37'], added: ['Ich glaube.'] },
    ],
  ])('%s', (_, verses, expected) => {
    expect(show(...verses)).toEqual(expected);
  });
});

test('the longer ending of Mark is marked only when it is complete', () => {
  const verses = Array.from({ length: 13 }, (_, index) =>
    verse(`mrk-16-${index + 8}`, 'Text', index === 0 ? 'Der längere Schluss' : undefined),
  );
  expect(longerMarkEnding(makeChapter(verses))?.note.id).toBe('mrk-16-8-sn1-1');
  expect(longerMarkEnding(makeChapter(verses.slice(0, -1)))).toBeNull();
});

test('John 7:53–8:11 is one marker after chapter 7 and before chapter 8', () => {
  const witnesses: StudyNote = {
    id: 'john-7-53-sn1-2',
    kind: 'SN1',
    text: 'Die Fassung von 05 lautet: …',
  };
  const seven = makeChapter([verse('john-7-53', inJohn, undefined, { studies: [witnesses] })]);
  const positions = Array.from({ length: 11 }, (_, index) => verse(`john-8-${index + 1}`, inJohn));
  const eight = makeChapter([...positions, verse('john-8-12', 'Text')]);
  const find = (chapter: Chapter, chapters = [seven, eight]) => findJohnPericope(chapter, chapters);

  expect(find(seven)).toMatchObject({ position: 'after', localVerses: seven.verses });
  expect(find(eight)).toMatchObject({ position: 'before', localVerses: positions });
  const incomplete = makeChapter(eight.verses.slice(1));
  expect(find(incomplete, [seven, incomplete])).toBeNull();
});
