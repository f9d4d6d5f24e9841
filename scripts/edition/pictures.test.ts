import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, it } from 'vitest';
import { compilePictures } from './pictures.ts';

const drawings = `# Szenen
Grenze: Eine freie Szene.

bilder/joch
Zu sehen: Zwei Ochsen.
Ansicht: Das Joch
Unterschrift: Ein Joch für zwei.
Nummer: 33|57 Deichsel

bilder/last
Zu sehen: Ein Sack.`;

const terms = `joch · Joch
Was ist das? Ein Holz.
Wie funktioniert es? Es verteilt die Last.
Warum hilft das bei diesem Vers? Es drückt nicht.
Einordnung: Die Form ist offen.`;

/** Compiles Matthew's pictures; of the drawings, only the one named exists. */
function compile(places: string, drawn = 'bilder/joch') {
  const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
  mkdirSync(dirname(join(folder, drawn)), { recursive: true });
  writeFileSync(
    join(folder, `${drawn}.svg`),
    '<svg width="1536" height="1024" viewBox="0 0 3 2"/>',
  );
  const files: Record<string, string> = {
    'pictures/drawings.txt': drawings,
    'pictures/terms.txt': terms,
    'pictures/mat.txt': places,
  };
  const faults: string[] = [];
  const reportIn = () => (line: number, message: string) => faults.push(`${line}: ${message}`);
  const read = <T>(path: string, parse: (source: string, report: never) => T) =>
    parse(files[path] ?? '', reportIn() as never);
  return { ...compilePictures({ read, reportIn }, ['mat'], folder), faults };
}

const place = `11:28 nt-joch--mat-11-28-30
Bezug: Matthäus 11:28–30
Titel: Ein Joch für zwei Tiere
Grenze: Ein Beispiel.
Bild: bilder/last
Unterschrift: Eine Last.
Bild: bilder/joch
Grenze: Nicht maßstäblich.
Begriff: joch
Einordnung: Hier ist ein Ochsenjoch gemeint.`;

it('shows the pictures that are drawn and names the others', () => {
  const { images, contents, missing, faults } = compile(place);
  expect(faults).toEqual([]);
  expect(missing).toEqual(['bilder/last']);
  expect(images).toMatchObject([
    { bookId: 'mat', chapter: 11, verse: 28, trigger: 'Ein Joch für zwei Tiere ansehen' },
  ]);
  expect(contents[0]?.views).toEqual([
    {
      id: 'nt-joch::joch',
      title: 'Das Joch',
      file: 'bilder/joch',
      width: 1536,
      height: 1024,
      alt: 'Zwei Ochsen.',
      caption: 'Ein Joch für zwei.',
      limit: 'Eine freie Szene. Ein Beispiel. Nicht maßstäblich.',
      annotations: [{ number: 1, label: 'Deichsel', x: 33, y: 57 }],
    },
  ]);
  expect(contents[0]?.terms[0]?.uncertainty).toBe('Hier ist ein Ochsenjoch gemeint.');
});

it('gives no marker to a place without any picture', () => {
  expect(compile(place, 'bilder/andere')).toMatchObject({ images: [], contents: [] });
});

it.each([
  ['11:31 a', 'Kein Vers: 11:31.'],
  ['11:28 a\nBild: bilder/esel', '„bilder/esel“ steht nicht in drawings.txt.'],
  ['11:28 a\nBild: bilder/last', 'Die Unterschrift fehlt.'],
  [
    '11:28 a\nBild: bilder/last\nBild: bilder/joch\nKennung: a',
    'Zwei Bilder haben dieselbe Kennung.',
  ],
  ['11:28 a\nBegriff: esel', 'Der Begriff „esel“ steht nicht in terms.txt.'],
  ['11:28 a\nTitle: x', 'Erwartet wird eine Zeile'],
  ['11:28 a', 'Kein Vers zeigt „bilder/joch“.'],
  [`${place}\n\n${place}`, 'steht zweimal da.'],
])('%j is a fault', (source, message) => {
  expect(compile(source).faults.join('\n')).toContain(message);
});
