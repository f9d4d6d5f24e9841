import { mkdirSync, writeFileSync } from 'node:fs';
import { preview } from 'vite';
import { chapterWidths } from './chapter-widths.ts';
import { type EnginePage, Unmet } from './engine-page.ts';

interface Engine {
  name: string;
  new (): EnginePage;
  isInstalled(): boolean;
  /** Debian's packages with all that it needs. */
  packages: string;
}

/** Goes a short way through the built app, where the engine is installed. */
export async function testShortWay(Page: Engine): Promise<void> {
  if (!Page.isInstalled()) {
    console.log(`${Page.name} is not installed here (${Page.packages}); nothing was tested.`);
    return;
  }
  const server = await preview({ preview: { host: '127.0.0.1', port: 0 } });
  console.log(await testIn(Page, server.resolvedUrls?.local[0] ?? ''));
  await server.close();
}

/**
 * What the page shows wrongly counts at once. When the browser itself breaks off, the way begins anew, up
 * to three times; a machine on which it never starts can't say anything about the app.
 */
async function testIn(Page: Engine, address: string): Promise<string> {
  let reason = `${Page.name} does not start on this machine; nothing was tested.`;
  for (let turn = 1; turn <= 3; turn += 1) {
    const page = new Page();
    try {
      await page
        .start()
        .catch((error) => console.error(`${Page.name} didn't start: ${error.message}`));
      if (!page.isOpen) continue;
      await walk(page, address);
      return `The app works in ${Page.name}.`;
    } catch (error) {
      process.exitCode = 1;
      reason = String(error);
      await page.picture().then(
        (picture) => keepPicture(Page, picture),
        () => null,
      );
      if (error instanceof Unmet) break;
    } finally {
      await page.stop();
    }
  }
  return reason;
}

async function walk(page: EnginePage, address: string): Promise<void> {
  for (const [name, take] of steps) {
    const begun = Date.now();
    await take(page, address).catch((error) => {
      console.error(`✗ ${name}`);
      throw error;
    });
    console.log(`✓ ${name} (${((Date.now() - begun) / 1000).toFixed(1)} s)`);
  }
}

function keepPicture({ name }: Engine, picture: Buffer): void {
  mkdirSync('test-results', { recursive: true });
  writeFileSync(`test-results/${name.toLowerCase()}.png`, picture);
}

/** A short way through the built app, past what has failed in one engine and in no other. */
const steps: [name: string, take: (page: EnginePage, address: string) => Promise<void>][] = [
  [
    'a first start installs the edition and welcomes the reader',
    async (page, address) => {
      await page.open(address);
      await isReady(page);
      await page.expect('the welcome is no wider than its dialog', () => {
        const text = document.querySelector('.tour .dialog-scroll');
        return text !== null && text.scrollWidth <= text.clientWidth;
      });
      await page.click('Direkt lesen');
    },
  ],
  [
    'the opening mark of a quotation stands beside its verse number',
    async (page, address) => {
      await page.open(`${address}?verse=mat.2.6`);
      await isReady(page);
      await page.expect('the number ends before the words begin', () => {
        const range = document.createRange();
        range.selectNodeContents(document.querySelector('#mat-2-6 .verse-number') as Element);
        const { right } = range.getBoundingClientRect();
        range.selectNodeContents(document.querySelector('#mat-2-6 .verse-words') as Element);
        return [...range.getClientRects()].every(({ left }) => left >= right);
      });
    },
  ],
  [
    'the note editor shows its verse within its box',
    async (page) => {
      await page.click('Markieren / Notiz');
      await page.expect('all words of the verse can be reached', () => {
        const quote = document.querySelector('.note-quote');
        const words = quote ? [...quote.querySelectorAll('button')] : [];
        const edge = quote?.getBoundingClientRect().right ?? 0;
        return (
          words.length > 9 && words.every((word) => word.getBoundingClientRect().right <= edge)
        );
      });
    },
  ],
  [
    'a note survives a reload',
    async (page, address) => {
      await page.type('.note-editor textarea', 'Aus Bethlehem');
      await page.click('Auf diesem Gerät speichern');
      await page.expect('the editor closes', () => !document.querySelector('.note-editor'));
      await page.expect('the message that it is saved can be closed', () => {
        const cross = document.querySelector('.status-toast > .icon-button');
        return cross !== null && getComputedStyle(cross).display !== 'none';
      });
      await page.open(`${address}?verse=mat.2.6`);
      await isReady(page);
      await page.click('Markieren / Notiz');
      await page.expect('the note is there', () => {
        const field = document.querySelector<HTMLTextAreaElement>('.note-editor textarea');
        return field?.value === 'Aus Bethlehem';
      });
    },
  ],
  [
    'the search finds verses',
    async (page, address) => {
      await page.open(address);
      await isReady(page);
      await page.click('Suche');
      await page.type('.web-search-field input', 'Bethlehem\uE007');
      await page.expect('verses with the word', () =>
        [...document.querySelectorAll('.web-indexed-results')].some((results) =>
          results.textContent?.includes('Bethlehem'),
        ),
      );
    },
  ],
  [
    'a book of the library is drawn, and its text can be read',
    async (page, address) => {
      await page.open(address);
      await isReady(page);
      await page.evaluate(() =>
        document.querySelector<HTMLElement>('.bottom-nav button:nth-child(3)')?.click(),
      );
      await page.click('Dokumente & Ausarbeitungen');
      await page.click('.study-library-dialog .entry');
      await page.expect('the page has ink', () => {
        const canvas = document.querySelector<HTMLCanvasElement>('canvas[style]');
        const ink = canvas?.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height);
        return ink?.data.some((value, index) => index % 4 === 3 && value > 0);
      });
      await page.click('Textansicht');
      await page.expect('its words', () =>
        document.querySelector('.document-page-text')?.textContent?.includes('Heilsplan'),
      );
    },
  ],
  [
    'every chapter fits the page of a small phone',
    async (page, address) => {
      // No window of WebKit is that narrow, but a frame on a page that is not the app itself.
      await page.open(`${address}outdated.html`);
      await page.evaluate(() => {
        document.body.innerHTML =
          '<iframe src="/?verse=mat.1.1" style="position: fixed; inset: 0; width: 360px; height: 740px; border: 0">';
      });
      await page.expect(
        'a chapter to read',
        () => frames[0]?.document.querySelector('.bible-screen[aria-busy="false"] .verse') !== null,
      );
      const widths = [...(await chapterWidths(page))];
      const wide = widths.filter(([, width]) => width > 360);
      if (widths.length !== 260 || wide.length > 0) throw new Unmet(`${widths.length} ${wide}`);
    },
  ],
];

async function isReady(page: EnginePage): Promise<void> {
  await page.expect(
    'a chapter to read',
    () => document.querySelector('.bible-screen[aria-busy="false"] .verse') !== null,
  );
}
