/*
 * Runs the pack validation on whole packs and compares both the copies and the German messages.
 * Small helpers start from the fixtures and change what a case is about, so the rest of the pack
 * doesn't get in the way. Two tables hold the accepted and the refused packs; the refused ones
 * also pin the order of the checks, because the first fault decides the message. Tests of the size
 * limit, of broken JSON and of stable ids follow.
 */
import { describe, expect, test, vi } from 'vitest';
import { isStableId } from './checks.ts';
import { config } from './config.ts';
import { demoTextPack } from './demo-pack.ts';
import { makeChapter, makePack, makeVerse } from './fixtures.ts';
import type { Chapter, StudyNote, TextPack, Verse } from './text-pack.ts';
import {
  maxTextPackBytes,
  parseTextPack,
  validateTextPack,
  validateTextPackObject,
} from './validate.ts';

// Vitest lifts this call above the imports, so validate.ts already loads with this config. The
// object stays changeable, which the test without a key relies on.
vi.mock('./config.ts', () => ({ config: { publisher: { keyId: 'key-1', publicKey: '' } } }));

const term = { traditional: 'Wort', explanation: 'Erklärung' };
/**
 * The text has four characters, which the marker offsets 4 and 5 further down depend on. Its
 * alternative lets the part pass without word help.
 */
const part = { id: 'part-1', text: 'Wort', alternative: 'Rede' };
const parallel = { id: 'lxx-1', reference: 'Jes 40:3', kind: 'citation' as const };
const note: StudyNote = { id: 'note-1', kind: 'SN1', text: 'Notiz' };

/** A pack of one chapter with one verse, changed where the case says so. */
function packWith(verse: object, chapter: object = {}, pack: object = {}): unknown {
  // The changed verse is put in after makeChapter has run on an untouched one, so a broken member
  // can't affect how the chapter is built. The spread also applies undefined, which is how a case
  // takes a member away.
  const verses = [{ ...makeVerse(), ...verse } as Verse];
  return {
    ...makePack([{ ...makeChapter([makeVerse()]), verses, ...chapter } as Chapter]),
    ...pack,
  };
}

/**
 * Here makeChapter sees the verses themselves, for cases about the order of several verses.
 */
function packOfVerses(...verses: object[]): unknown {
  return makePack([makeChapter(verses as Verse[])]);
}

describe('validateTextPack', () => {
  test('equal word help is one object, and what differs stays apart', () => {
    // Differs in greek alone and so lands in the same bucket of explanations, where the comparison
    // of the other members has to keep it apart.
    const other = { ...term, greek: 'λόγου' };
    // The third word help is a new object with equal members, so if it comes back identical to the
    // first, the validator has joined them.
    const parts = [term, other, { ...term }].map((keyTerm, index) => ({
      id: `part-${index}`,
      text: 'Wort',
      alternative: '',
      keyTerm,
    }));
    const copies = validateTextPack(packWith({ parts })).chapters[0]?.verses[0]?.parts ?? [];
    const terms = copies.map((copy) => typeof copy === 'object' && copy.keyTerm);
    expect(terms).toEqual([term, other, term]);
    // toBe asks for the same object; toEqual above would also pass with two equal copies.
    expect(terms[2]).toBe(terms[0]);
  });

  test('refuses a book id of thousands of lists in each other', () => {
    let bookId: unknown = 'jhn';
    // Turning such a value into text recurses through all 20000 levels and can exhaust the stack,
    // so the message has to do without the value.
    for (let depth = 0; depth < 20_000; depth += 1) bookId = [bookId];
    expect(() => validateTextPack(packWith({}, { bookId }))).toThrow(
      'Unbekanntes NT-Buch: keine Angabe',
    );
  });

  test('returns a normalised copy that stays the same when it is validated again', () => {
    // John comes first and Matthew 2 before Matthew 1, so the expected order proves sorting by
    // book as well as by number.
    const chapters = [
      makeChapter([
        makeVerse({
          parts: ['Im Anfang war das ', { ...part, keyTerms: [{ ...term, offset: 4 }] }],
          studies: [{ ...note, sources: [] }],
          lxxParallels: [],
        }),
      ]),
      makeChapter([makeVerse({ bookId: 'mat', chapter: 2 })]),
      makeChapter([makeVerse({ bookId: 'mat', chapter: 1 })]),
    ];
    const input = makePack(chapters, { frontMatter: [] });
    // A deep copy taken beforehand shows afterwards whether validation wrote to its input.
    const before = structuredClone(input);

    const pack = validateTextPack({ ...input, extra: true });

    expect(input).toEqual(before);
    expect(pack.chapters.map(({ bookId, number }) => `${bookId} ${number}`)).toEqual([
      'mat 1',
      'mat 2',
      'jhn 1',
    ]);
    expect(pack).not.toHaveProperty('extra');
    // The input has no signature, and the copy must lack the member rather than hold it as
    // undefined.
    expect(pack).not.toHaveProperty('signature');
    // An empty frontMatter is kept, while the empty lxxParallels below is dropped.
    expect(pack.frontMatter).toEqual([]);
    const verse = pack.chapters[2]?.verses[0];
    expect(verse).not.toHaveProperty('lxxParallels');
    expect(verse?.studies).toEqual([{ ...note, sources: [] }]);
    // Comparing JSON text also covers the order of the members, which toEqual ignores.
    expect(JSON.stringify(validateTextPack(pack))).toBe(JSON.stringify(pack));
  });

  test('takes the demo pack without the members that only its samples have', () => {
    const pack = validateTextPack(demoTextPack);
    const verses = pack.chapters.flatMap((chapter) => chapter.verses);
    expect(verses).toHaveLength(17);
    expect(verses[0]).not.toHaveProperty('study');
    expect(verses[4]?.studies[0]?.id).toBe('study-demo-jhn-1-5');
  });

  // Cases that sit just inside a rule. The hint has a bracket but no "od.", offset 4 equals the
  // length of "Wort", and 86 characters lie within the 80 to 100 that a signature may have.
  // "toString" and "valueOf" pass because taken ids are kept in a Set; a lookup on a plain object
  // would find its inherited members.
  const accepted: [string, unknown][] = [
    ['a literal hint', packWith({ parts: ['Petrus [w. Fels]'] })],
    [
      'gaps between verses',
      packOfVerses(makeVerse(), makeVerse({ number: 3 }), makeVerse({ number: 7 })),
    ],
    ['empty notes and references', packWith({ studies: null, references: undefined })],
    [
      'word help without an alternative',
      packWith({ parts: [{ ...part, alternative: '', keyTerm: term }] }),
    ],
    [
      'a marker at the end of its words',
      packWith({ parts: [{ ...part, keyTerms: [{ ...term, offset: 4 }] }] }),
    ],
    [
      'an id that every object knows',
      packWith({ id: 'toString', parts: [{ ...part, id: 'valueOf' }] }),
    ],
    [
      'a signature of the configured key',
      packWith(
        {},
        {},
        { signature: { algorithm: 'Ed25519', keyId: 'key-1', value: 'a'.repeat(86) } },
      ),
    ],
  ];
  test.each(accepted)('accepts %s', (_, pack) => {
    expect(() => validateTextPack(pack)).not.toThrow();
  });

  // One marker for each offset, in the order given, all on the same part.
  const markers = (...offsets: number[]) =>
    packWith({ parts: [{ ...part, keyTerms: offsets.map((offset) => ({ ...term, offset })) }] });
  const withNote = (members: object) => packWith({ studies: [{ ...note, ...members }] });
  const withUrl = (url: string) => withNote({ sources: [{ label: 'Quelle', url }] });
  // The tail that registerId puts behind each label, so a case also shows which owner is named.
  const idTaken = 'ungültige oder doppelte stabile ID.';
  const https = 'Quellenlinks müssen HTTPS verwenden.';

  // Each row gives the case, the pack and the whole message. The row with chapter number 0 and no
  // title has two faults and expects the one of the chapter, since the title is read after the
  // chapters. Rows about taken ids cross kinds, such as a note with the id of a part, because all
  // kinds share one set.
  const refused: [string, unknown, string][] = [
    ['a list', [], 'Textpaket: Objekt erwartet.'],
    [
      'a version given as text',
      packWith({}, {}, { schemaVersion: '1' }),
      'Unbekanntes Textformat, Sprache oder Quellenstatus.',
    ],
    ['an id with a line break', packWith({}, {}, { id: 'a\n' }), 'Ungültige Paket-ID.'],
    [
      'a signature of another key',
      packWith(
        {},
        {},
        { signature: { algorithm: 'Ed25519', keyId: 'key-2', value: 'a'.repeat(86) } },
      ),
      'Ungültige Paketsignatur.',
    ],
    [
      'a chapter fault before a missing title',
      packWith({}, { number: 0 }, { title: undefined }),
      'Kapitelnummer: positive ganze Zahl bis 200 erwartet.',
    ],
    [
      'a missing title',
      packWith({}, {}, { title: ' ' }),
      'Titel: Text fehlt oder ist zu lang (max. 200 Zeichen).',
    ],
    ['an unknown book', packWith({}, { bookId: 'gen' }), 'Unbekanntes NT-Buch: gen'],
    [
      'a chapter twice',
      makePack([makeChapter([makeVerse()]), makeChapter([makeVerse()])]),
      'Doppeltes Kapitel jhn.1.',
    ],
    [
      'a chapter id that is a verse id',
      makePack([
        makeChapter([makeVerse()]),
        makeChapter([makeVerse({ bookId: 'act' })], { id: 'jhn-1-1' }),
      ]),
      `act.1: ${idTaken}`,
    ],
    ['no chapters', makePack([]), 'Kapitel: Liste mit 1 bis 2000 Einträgen erwartet.'],
    [
      'verses out of order',
      packOfVerses(makeVerse(), makeVerse({ number: 3 }), makeVerse({ number: 2 })),
      'Verse müssen eindeutig und in aufsteigender Reihenfolge vorliegen.',
    ],
    [
      'a verse of another chapter',
      packWith({ chapter: '1' }),
      'Vers und Kapitel passen nicht zusammen.',
    ],
    [
      'a section that comes back',
      packOfVerses(
        makeVerse({ section: 'a' }),
        makeVerse({ number: 2, section: 'b' }),
        makeVerse({ number: 3, section: 'a' }),
      ),
      'Sinnabschnitte fehlen oder sind nicht in Lesereihenfolge.',
    ],
    [
      'a section without verses',
      packWith(
        {},
        {
          sections: [
            { id: 'section-1', title: '' },
            { id: 'section-2', title: '' },
          ],
        },
      ),
      'Ein Sinnabschnitt enthält keine Verse.',
    ],
    [
      'an alternative nobody marked up',
      packWith({ parts: ['Wort [ OD. Rede]'] }),
      'Rohe [od.]-Alternativen müssen in strukturierte Wortvarianten umgewandelt werden.',
    ],
    [
      'a part without alternative and word help',
      packWith({ parts: [{ ...part, alternative: '' }] }),
      'Textteil ohne Alternative oder Begriffshinweis.',
    ],
    [
      'a blank verse',
      packWith({ parts: ['', ' \u00a0'] }),
      'Ein Vers muss 1 bis 20000 Zeichen enthalten.',
    ],
    [
      'a word without end, in whatever parts',
      packWith({ parts: ['7'.repeat(300), { ...part, text: '7'.repeat(201) }] }),
      'Ein Wort im Verstext ist länger als 500 Zeichen.',
    ],
    ['a marker behind its words', markers(5), 'Markerposition außerhalb des Wortlauts.'],
    [
      'two markers at one place',
      markers(2, 2),
      'Begriffsmarkierungen müssen in Lesereihenfolge stehen.',
    ],
    [
      'a note with the id of a part',
      packWith({ parts: [part], studies: [{ ...note, id: 'part-1' }] }),
      `Studiennotiz: ${idTaken}`,
    ],
    ['an unknown kind of note', withNote({ kind: 'SN3' }), 'Studiennotiz muss SN1 oder SN2 sein.'],
    ['a source without TLS', withUrl('http://example.org'), https],
    ['a source scheme in capitals', withUrl('HTTPS://example.org'), https],
    ['a source address with a blank', withUrl('https://a b'), https],
    [
      'an empty Septuagint text',
      packWith({ lxxParallels: [{ ...parallel, greek: '' }] }),
      'Griechischer LXX-Text: Text fehlt oder ist zu lang (max. 20000 Zeichen).',
    ],
  ];
  test.each(refused)('refuses %s', (_, pack, message) => {
    // With an Error object toThrow compares the whole message; a plain string would only have to
    // occur in it.
    expect(() => validateTextPack(pack)).toThrow(new Error(message));
  });

  test('takes no signature while no key is configured', () => {
    const signature = { algorithm: 'Ed25519', keyId: null, value: 'a'.repeat(86) };
    const { keyId } = config.publisher;
    // This works because the validator reads the key id from the config on each call instead of
    // keeping it from the time of loading.
    config.publisher.keyId = '';
    expect(() => validateTextPack(packWith({}, {}, { signature }))).toThrow(
      'Ungültige Paketsignatur.',
    );
    // The config object is shared with the other tests, whose signature case needs the key again.
    config.publisher.keyId = keyId;
  });

  test('stops at the 30001st verse, whatever it holds', () => {
    // A chapter takes at most 500 verses, so 60 full chapters make exactly the 30000 allowed ones
    // and the 61st brings the next.
    const chapters = Array.from({ length: 61 }, (_, chapter) => {
      const bookId = chapter < 60 ? 'mat' : 'rev';
      const number = chapter + 1;
      const verses = Array.from({ length: 500 }, (_, index) =>
        makeVerse({ bookId, chapter: number, number: index + 1 }),
      );
      return makeChapter(verses);
    });
    // Null is no valid verse, yet the message must be the one about the count. That holds only
    // while a verse is counted before it is looked at.
    (chapters[60] as { verses: unknown[] }).verses = [null];
    const pack = makePack(chapters);
    expect(() => validateTextPack(pack)).toThrow(new Error('Zu viele Verse im Textpaket.'));
  });
});

describe('size and form', () => {
  test('a text may have the largest size, but not one byte more', () => {
    // The "ü" takes two bytes but one code unit, so counting characters instead of bytes would
    // miss the limit by one.
    const json = JSON.stringify(makePack([makeChapter([makeVerse({ parts: ['Brüder'] })])]));
    const bytes = new TextEncoder().encode(json).length;
    // JSON allows blanks at the end, and each adds one byte, which brings the text to exactly the
    // largest size.
    const largest = json + ' '.repeat(maxTextPackBytes - bytes);
    expect(parseTextPack(largest).id).toBe('test-pack');
    expect(() => parseTextPack(`${largest} `)).toThrow('Das Textpaket ist größer als 20 MB.');
  });

  test('faults of form are told in German', () => {
    // JSON.stringify throws on a cycle but returns undefined for undefined. Both ways must end in
    // the same sentence.
    const cyclic: Partial<TextPack> & { self?: object } = {};
    cyclic.self = cyclic;
    expect(() => parseTextPack('{"id":')).toThrow('Die Datei enthält kein gültiges JSON.');
    expect(() => validateTextPackObject(undefined)).toThrow('Ungültiges Textpaket.');
    expect(() => validateTextPackObject(cyclic)).toThrow('Ungültiges Textpaket.');
  });

  // 120 characters is the longest id. "constructor" is refused although its letters alone would be
  // fine.
  test.each([
    ['1co-13.4_a', true],
    ['a'.repeat(120), true],
    ['a'.repeat(121), false],
    ['-a', false],
    ['a b', false],
    ['constructor', false],
    [7, false],
  ])('%s as a stable id: %s', (id, expected) => {
    expect(isStableId(id)).toBe(expected);
  });
});
