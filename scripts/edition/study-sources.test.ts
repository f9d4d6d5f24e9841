import { expect, test } from 'vitest';
import { makeChapter, makePack, makeVerse } from '../../src/core/fixtures.ts';
import { verseKey } from '../../src/core/references.ts';
import type { StudyNote } from '../../src/core/text-pack.ts';
import { findLostReadings } from './additional-readings.ts';
import { checkFixedReferences, parseFixedReferences } from './fixed-references.ts';
import { findStrayQuotations } from './note-checks.ts';
import { parseNotes } from './notes-source.ts';
import { buildParallel } from './parallels.ts';
import { parsePassages } from './passages-source.ts';
import { parseReferences } from './references-source.ts';
import { parseSeptuagintBook } from './septuagint-source.ts';
import { checkVerseSentences, findWordHelp, parseTerms } from './terms.ts';
import { readVerseRows } from './verse-rows.ts';
import { findStyleFaults } from './wording.ts';

/** What a source says, and its faults as "line: message". */
function read<T>(parse: (report: (line: number, message: string) => void) => T) {
  const faults: string[] = [];
  const result = parse((line, message) => faults.push(`${line}: ${message}`));
  return { result, faults: faults.join('\n') };
}

test('a caption belongs to the passage before it', () => {
  const { result, faults } = read((report) =>
    parseReferences(
      'gal',
      '1:15 Apg 13,2; 1 Kor 15,10; 16,1; Lk 1,15 „Beide; vor der Geburt“',
      report,
    ),
  );
  expect(faults).toBe('');
  const links = result.get('1:15');
  expect(links?.references.map(verseKey)).toEqual([
    'act.13.2',
    '1co.15.10',
    '1co.16.1',
    'luk.1.15',
  ]);
  expect([...(links?.captions ?? [])]).toEqual([['luk.1.15-15', 'Beide; vor der Geburt']]);
});

test.each([
  ['rev 2:23 Gott tötet Kinder\nrev 2:30 Gott tötet Kinder', '2: Erwartet'],
  ['rev 2:23 Gott tötet Kinder\nrev 2:23 Kinder', '2: Der Vers rev 2:23 steht schon weiter oben.'],
])('rows about verses %j', (source, fault) => {
  const pack = makePack([makeChapter([makeVerse()])]);
  expect(read((report) => readVerseRows(source, pack, report)).faults).toContain(fault);
});

test.each([
  ['1:26 Mt 3,3', 'Erwartet'],
  ['1:2 Mt 3,3\n1:2 Mt 3,4', '2: Vers 1:2 steht zweimal da.'],
  ['1:2 Mt 3,18', 'Keine Stelle im Neuen Testament'],
  ['1:2 Phlm 1,1–3', 'verweist auf sich selbst'],
  ['1:2 Mt 3,3; Mt 3,1–4', 'Mt 3,3 steht zweimal da.'],
  ['1:2 Mt 3,3–5.8 „Dort auch“', 'keine Stelle für sich'],
  ['1:2 Mt 3,3 „Dort auch“; Mt 3,4', 'keine Stelle für sich'],
  ['1:2 Mt 3,3 „…“', 'Der Hinweis zu Mt 3:3 fehlt noch.'],
  ['1:2 Mt 3,3 „Dort auch.“', 'kein Punkt'],
])('references %j', (source, fault) => {
  expect(read((report) => parseReferences('phm', source, report)).faults).toContain(fault);
});

test.each([
  ['1:1 Mt 3,3; Mk 1,3 „Dort kürzer“', ''],
  ['1:1 Mk 1,3 „Dort kürzer“; Mt 3,3', '1:1 muss zeigen: Mt 3,3; Mk 1,3 „…“'],
  ['1:1 Mt 3,3; Mk 1,3', 'muss zeigen'],
  ['1:1 Mt 3,3; Mk 1,3 „Dort kürzer“; Lk 3,4', 'muss zeigen'],
  ['1:2 Lk 3,1; Mt 3,3; Lk 3,4', ''],
  ['1:2 Lk 3,1', '1:2 muss zeigen: Mt 3,3; …'],
  ['1:3 Lk 3,1', '1:3 muss zeigen: keine'],
])('fixed references and %j', (source, fault) => {
  const list = 'Phlm 1,1: Mt 3,3; Mk 1,3 „…“\nPhlm 1,2: Mt 3,3; …\nPhlm 1,3: keine';
  const { faults } = read((report) => {
    const fixed = parseFixedReferences(list, report).get('phm');
    const written = parseReferences('phm', source, report);
    if (fixed)
      checkFixedReferences(fixed, written, (line, text, open) => open || report(line, text));
  });
  expect(faults).toContain(fault);
  if (!fault) expect(faults).toBe('');
});

const og = parseSeptuagintBook(
  'Quelle: Swete\nFassung: OG\n7:13 ὡς υἱὸς ἀνθρώπου\nwie ein Menschensohn\n7:14 –',
  () => {},
);
const th = parseSeptuagintBook(
  'Quelle: Swete\nFassung: TH\n\n7:13 ὡς υἱός\nein Sohn\n7:14 καὶ αὐτῷ\nund ihm\nQuelle: Brenton\nVergleich der Fassungen: Anders.',
  () => {},
);

test('a passage has a block for each verse, and one text for each of its versions', () => {
  const source = [
    '1:1 [1:1–2] Dan 7:13–14 [OG|TH] M',
    'Anmerkung: Erster Absatz.',
    'Anmerkung: Zweiter Absatz.',
    'Zuordnung: Nur das Wort verbindet sie.',
    '1:1 Spr 22:8a A',
  ].join('\n');
  const { result, faults } = read((report) => parsePassages('phm', source, report));
  expect(faults).toBe('');
  const [daniel, proverb] = result.get('1:1') ?? [];
  expect(daniel).toMatchObject({ kind: 'possible-parallel', sideBySide: true, sharedBy: [1, 2] });
  expect(proverb).toMatchObject({ verses: '8a', kind: 'allusion', sharedBy: [1] });
  const find = (_: string, version?: string) => (version === 'OG' ? og : th);
  expect(daniel && buildParallel('lxx-1', daniel, find)).toEqual({
    id: 'lxx-1',
    reference: 'Dan 7:13–14',
    kind: 'unclassified',
    annotation: 'Erster Absatz.\n\nZweiter Absatz.',
    source: 'Swete\nTH: Brenton',
    textVariants: [
      // The Greek of 7:14 is missing here, and the screen says so.
      {
        label: 'OG',
        german: 'Dan 7:13 — wie ein Menschensohn',
        greek: 'Dan 7:13 — ὡς υἱὸς ἀνθρώπου',
      },
      {
        label: 'TH',
        german: 'Dan 7:13 — ein Sohn\n\nDan 7:14 — und ihm',
        greek: 'Dan 7:13 — ὡς υἱός\n\nDan 7:14 — καὶ αὐτῷ',
      },
    ],
  });
});

test('a version keeps its name where it is the only one, and may have another at a verse', () => {
  const source = '1:1 Dan 7:13–14 [TH] A\nFassungen: Theodotion';
  const { result, faults } = read((report) => parsePassages('phm', source, report));
  expect(faults).toBe('');
  const [daniel] = result.get('1:1') ?? [];
  expect(daniel && buildParallel('lxx-1', daniel, () => th)).toMatchObject({
    source: 'Swete\nDan 7,14: Brenton',
    textVariants: [{ label: 'Theodotion' }],
  });
});

test.each([
  ['1:1 Matth 3:3 Z', 'Keine Stelle der Septuaginta'],
  ['1:1 Jes 40:3', 'Keine Stelle der Septuaginta'],
  ['1:1 [1:2–3] Jes 40:3 Z', 'auch 1:1 selbst'],
  ['1:1 Jes 40:3–5 Z; Jes 40:4 A', 'Jes 40:4 steht an diesem Vers zweimal.'],
  ['1:1 Jes 40:3 M', 'braucht darunter eine „Zuordnung: …“'],
  ['1:1 Jes 40:3 Z; Jes 40:5 Z\nAnmerkung: Welche?', '2: Die Anmerkung gehört zu einer'],
])('passages %j', (source, fault) => {
  expect(read((report) => parsePassages('phm', source, report)).faults).toContain(fault);
});

test.each([
  ['40:3 φωνή\nStimme', 'beginnt mit „Quelle: …“'],
  ['Quelle: Swete\n40:3 φωνή', 'Noch ohne deutsche Zeile: 40:3.'],
  ['Quelle: Swete\n40:3 φωνή ? unsicher\nStimme', 'der griechische Text allein'],
  ['Quelle: Swete\n40:3 φωνή\nStimme\nNoch eine', 'Nach der deutschen Zeile'],
  ['Quelle: Swete\n40:3 φωνή\nStimme\n40:3 φωνή\nStimme', 'Vers 40:3 steht zweimal da.'],
])('Septuagint verses %j', (source, fault) => {
  expect(read((report) => parseSeptuagintBook(source, report)).faults).toContain(fault);
});

test('notes: number, place they speak of, sources, question and bold headings', () => {
  const source = `# Galater
## 1:1 SN1
Erste Notiz.

Zweiter Absatz.

## 1:1 SN1 Textfrage
Bezug: 1,1–2
Quelle: Handschrift https://example.org/a
**Warum?**

Darum.

## 7:1 SN1
Kein Vers.`;
  const { result, faults } = read((report) =>
    parseNotes('gal', source, (place) => `gal-${place.replace(':', '-')}`, report),
  );
  expect(faults).toMatch(/^14: Erwartet/);
  expect(result.get('1:1')?.map(({ note }) => note)).toEqual([
    { id: 'gal-1-1-sn1-1', kind: 'SN1', text: 'Erste Notiz.\n\nZweiter Absatz.' },
    {
      id: 'gal-1-1-sn1-2',
      kind: 'SN1',
      text: '**Warum?**\n\nDarum.',
      format: 'markdown',
      emphasis: 'major-text-question',
      sources: [{ label: 'Handschrift', url: 'https://example.org/a' }],
      reference: '1,1–2',
    },
  ]);
});

const verse = makeVerse({
  parts: [
    'Er ist ',
    { id: 'a', text: 'bei', alternative: 'zu; neben' },
    ' Gott [w. dem Gott] in Ewigkeit.',
  ],
});
const other = makeVerse({ number: 2, parts: ['Das Licht scheint.'] });

test.each([
  ['„Er ist … Gott“ und „neben Gott“ und „dem Gott“ sagen es.', false],
  ['„Das Licht scheint“, sagt Vers 2.', false],
  ['„Das Licht scheint“, sagt Johannes 1,2.', false],
  ['Im Codex Bezae (05) steht „das Dunkel“.', false],
  ['„Das Dunkel“ ist ein Bild.', true],
  ['Der Codex Bezae (05) weicht vom Haupttext „bei dem Herrn“ ab.', true],
  ['Die Übersetzungsalternative „unter“ trifft das griechische Wort.', true],
])('quoted words: %s', (text, isStray) => {
  const note: StudyNote = { id: 'note', kind: 'SN2', text };
  const find = (_: string, __: number, number: number) => [verse, other][number - 1] ?? null;
  expect(findStrayQuotations(note, verse, find)).toHaveLength(isStray ? 1 : 0);
});

test('quoted words that a verse no longer has are missed, whatever else excuses them', () => {
  const note: StudyNote = { id: 'note', kind: 'SN2', text: 'Griechisch: „Gott“ und „das Dunkel“.' };
  const recorded = new Map([
    ['Gott', 'jhn.1.1'],
    ['das Dunkel', 'jhn.1.2'],
  ]);
  const find = (_: string, __: number, number: number) => [verse, other][number - 1] ?? null;
  expect(findStrayQuotations(note, verse, find, recorded)).toEqual([
    '„das Dunkel“ stand in Johannes 1,2 und steht dort nicht mehr.',
  ]);
});

test('word help says in single verses what it means there', () => {
  const source = [
    'logos · λόγος · Wort',
    'λόγος heißt „Wort“.',
    'Auch eine Rede heißt so.',
    'Joh 1,1.14: hier ist es ein Name.',
    'Joh 1,2: Hier ist es eine Rede.',
  ].join('\n');
  const { result: terms, faults } = read((report) => parseTerms(source, report));
  expect(faults).toBe('');
  const helpIn = (verse: string) => findWordHelp(terms, 'logos', verse)?.explanation;
  expect(helpIn('jhn.1.3')).toBe('λόγος heißt „Wort“. Auch eine Rede heißt so.');
  expect(helpIn('jhn.1.14')).toBe('λόγος heißt „Wort“; hier ist es ein Name.');
  expect(helpIn('jhn.1.2')).toBe('λόγος heißt „Wort“. Hier ist es eine Rede.');

  const keyTerm = findWordHelp(terms, 'logos', 'jhn.1.1') ?? undefined;
  const marked = makeVerse({ parts: [{ id: 'a', text: 'Wort', alternative: '', keyTerm }] });
  const pack = makePack([makeChapter([marked, makeVerse({ number: 2 })])]);
  expect(read((report) => checkVerseSentences(terms, pack, report)).faults).toBe(
    '5: In jhn.1.2 steht keine Worthilfe „logos“.',
  );
});

test('house style', () => {
  expect(findStyleFaults('Das griechische Partizip')).toHaveLength(1);
  expect(findStyleFaults('In den ältesten Handschriften')).toHaveLength(1);
  expect(findStyleFaults('Ein schlichter Satz.')).toEqual([]);
});

test('a position without main text needs the note that quotes its later wording', () => {
  const lost = (text: string) => {
    const place = { bookId: 'mat', chapter: 17 };
    const position = makeVerse({
      ...place,
      number: 21,
      parts: ['—'],
      studies: [{ id: 'note', kind: 'SN1', text }],
    });
    const chapter = makeChapter([makeVerse({ ...place, number: 20 }), position]);
    return findLostReadings([chapter]).map(({ number }) => number);
  };
  expect(lost('Viele lesen: „Diese Art fährt nur durch Gebet aus.“')).toEqual([]);
  expect(lost('Viele haben hier einen Vers mehr.')).toEqual([21]);
});
