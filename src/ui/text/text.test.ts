// @vitest-environment jsdom
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeEach, describe, expect, it } from 'vitest';
import { cleanSelectionText, handleReaderCopy, normalizeCopiedText } from './clean-copy.ts';
import { GreekText } from './GreekText.tsx';
import { leadingPunctuation, tokenizeWords } from './words.ts';

function select(from: string, to: string): Selection {
  const selection = document.getSelection() as Selection;
  const start = document.querySelector(from) as Element;
  const end = document.querySelector(to) as Element;
  selection.setBaseAndExtent(start, 0, end, end.childNodes.length);
  return selection;
}

const verse = (number: number, text: string) =>
  `<span class="verse-unit"><span class="verse" id="v${number}"><button class="verse-number">${number}</button><span class="reading-verse-text">${text}</span><button>[1]</button><span class="sr-only">Vers</span></span></span>`;

describe('copying', () => {
  beforeEach(() => {
    document.body.innerHTML = `
      <div class="scripture"><section><h3>Das Wort</h3><p>${verse(4, 'In ihm war\u00a0Leben,')}${verse(5, 'und das Licht.')}</p></section></div>
      <div data-study-text><p id="n">Kurz</p><details><summary>Mehr</summary><p>Lang</p></details><p id="end">Ende</p></div>
      <textarea id="field"></textarea>`;
  });

  it('keeps verse numbers and leaves markers and hidden labels out', () => {
    expect(cleanSelectionText(select('h3', '#v5'))).toBe(
      'Das Wort\n\n4 In ihm war Leben, 5 und das Licht.',
    );
    document.querySelector('.scripture')?.classList.add('verse-lines');
    expect(cleanSelectionText(select('#v4', '#v5'))).toBe('4 In ihm war Leben,\n5 und das Licht.');
  });

  it('keeps the passages that a note names in its sentences', () => {
    (document.querySelector('#n') as Element).innerHTML =
      'In <button data-study-text>LXX Gen 2,4</button> geht es um den Ursprung.<button>[1]</button>';
    expect(cleanSelectionText(select('#n', '#n'))).toBe('In LXX Gen 2,4 geht es um den Ursprung.');
  });

  it('copies only the heading of closed details', () => {
    expect(cleanSelectionText(select('#n', '#end'))).toBe('Kurz\nMehr\nEnde');
  });

  it('leaves selections that end in a field or hold nothing to the browser', () => {
    expect(cleanSelectionText(select('#v4', '#field'))).toBeNull();
    document.getSelection()?.removeAllRanges();
    const event = new Event('copy', { cancelable: true }) as ClipboardEvent;
    handleReaderCopy(event);
    expect(event.defaultPrevented).toBe(false);
  });

  it('tidies white space', () => {
    expect(normalizeCopiedText('\r\n a\t \u00adb \r\n\n\n\n c\u202fd\ufeff ')).toBe('a b\n\nc d');
  });
});

describe('words', () => {
  it('joins words at single hyphens and apostrophes and counts from the offset', () => {
    expect(
      tokenizeWords('Gottes Wort‐Verkündigung, so’n', 10).map((t) => [
        t.text,
        t.start,
        t.end,
        t.word,
      ]),
    ).toEqual([
      ['Gottes', 10, 16, true],
      [' ', 16, 17, false],
      ['Wort‐Verkündigung', 17, 34, true],
      [', ', 34, 36, false],
      ['so’n', 36, 40, true],
    ]);
  });

  it.each([
    [', und', ','],
    ['.“ Und', '.'],
    [{ text: ', und' }, ''],
  ])('finds the punctuation at the start of %j', (part, punctuation) => {
    expect(leadingPunctuation(part)).toBe(punctuation);
  });
});

it('marks Greek words in a German note, and nothing around them', () => {
  const note = '„Gottesfurcht“ (εὐσέβεια, eusebeia), wie in ἐν ἀρχῇ, am Anfang.';
  expect(renderToStaticMarkup(GreekText({ children: note }))).toBe(
    '„Gottesfurcht“ (<span lang="grc">εὐσέβεια</span>, eusebeia), wie in <span lang="grc">ἐν ἀρχῇ</span>, am Anfang.',
  );
});
