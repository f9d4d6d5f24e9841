// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { studyExportBlocks } from './blocks.ts';
import { exportFileName } from './export-document.ts';
import { breakLines } from './pdf-file.ts';

function blocksOf(html: string): string[] {
  const tab = document.createElement('div');
  tab.innerHTML = html;
  return studyExportBlocks(tab).map((block) =>
    block.kind === 'image'
      ? `[${block.alt}]`
      : `${block.kind === 'heading' ? '# ' : ''}${block.text}`,
  );
}

test.each([
  [
    'a note is whole, however many pages it has',
    '<div data-study-export-note="**Warum?**&#10;&#10;Weil *er* es sagt."><p>Warum?</p></div>',
    ['Warum?', 'Weil er es sagt.'],
  ],
  [
    'rows of a list say what they lead to',
    '<ul class="overview-list"><li><button><strong>Johannes 3,16</strong><span class="overview-excerpt">Liebe</span></button></li></ul>',
    ['# Johannes 3,16', 'Liebe'],
  ],
  [
    'a row with its passage names the place once',
    '<ul class="overview-list"><li><button><strong>Apostelgeschichte 23,5</strong><span class="overview-excerpt">Ex 22,27</span></button><div hidden data-export-keep><h3>Ex 22,27</h3><p>AT-Zitat</p><h4>Ex 22,27</h4><blockquote>Götter</blockquote></div></li></ul>',
    ['# Apostelgeschichte 23,5', '# Ex 22,27', 'AT-Zitat', 'Götter'],
  ],
  [
    'controls stay on the screen',
    '<nav>1 2 3</nav><button>Weiter</button><p hidden>x</p><p data-export-omit>y</p><p>Text</p>',
    ['Text'],
  ],
  [
    'a citation stays in its sentence, an address is written out',
    '<p>Vgl. <button class="lxx-citation">Jes 40,3</button>,<br><a href="https://example.org">Quelle</a></p>',
    ['Vgl. Jes 40,3, Quelle (https://example.org)'],
  ],
  [
    'words of their own line stay apart',
    '<div><strong>Wer wird verwandelt?</strong><blockquote>Seht</blockquote></div>',
    ['Wer wird verwandelt?', 'Seht'],
  ],
  [
    'what the screen says by other means is written out',
    '<label>Stelle <select><option>1. Petrus 2,6</option></select></label><h3 hidden data-export-keep>1. Petrus 2,6</h3><ol><li value="2">Grabeingang</li></ol>',
    ['# 1. Petrus 2,6', '2. Grabeingang'],
  ],
  [
    'signs that would spoil a Word file are left out',
    '<p>Ein Ver\ufffesuch\uffff\u0002</p>',
    ['Ein Versuch'],
  ],
  [
    'pictures keep their place',
    '<figure><p>Vorher</p><img src="/a.svg" alt="Ein Schiff"><figcaption>Ein Schiff</figcaption></figure>',
    ['Vorher', '[Ein Schiff]', 'Ein Schiff'],
  ],
])('%s', (_, html, blocks) => {
  expect(blocksOf(html)).toEqual(blocks);
});

test('too much for one document is refused', () => {
  expect(() => blocksOf(`<p>${'x'.repeat(500_001)}</p>`)).toThrow('in mehreren Teilen exportieren');
});

test.each([
  ['Licht / Leben?', 'Licht - Leben-'],
  ['  ', 'Studienplatz'],
  ['x'.repeat(120), 'x'.repeat(90)],
])('the file of %j', (title, name) => {
  expect(exportFileName(title)).toBe(name);
});

test('lines end between words, and inside one only where it is wider than the page', () => {
  const widthOf = (text: string) => text.length * 10;
  const long = 'x'.repeat(50);
  expect(breakLines(`${'a'.repeat(30)} ${'b'.repeat(17)} c ${long} d`, widthOf)).toEqual([
    `${'a'.repeat(30)} ${'b'.repeat(17)}`,
    'c',
    'x'.repeat(48),
    'xx d',
  ]);
});
