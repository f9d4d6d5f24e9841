import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import { skipFirstSteps } from '../e2e/first-steps.ts';
import { withBuiltApp } from './built-app.ts';
import type { BenchRow } from './measure.ts';

const turns = 7;

/**
 * The built app in a phone-sized Chromium: opening the longest chapter with its study markers, and
 * selecting one of its verses.
 */
export default function measureReader(): Promise<BenchRow[]> {
  return withBuiltApp(measure);
}

async function measure(browser: Browser, address: string): Promise<BenchRow[]> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    bypassCSP: true,
  });
  await skipFirstSteps(context);
  const page = await context.newPage();
  const processor = await context.newCDPSession(page);
  const slowDown = (rate: number) => processor.send('Emulation.setCPUThrottlingRate', { rate });
  const plainParagraphs = await bundle('plain-paragraphs.ts');

  const times: Record<'opening' | 'whole' | 'selecting' | 'plain', number[]> = {
    opening: [],
    whole: [],
    selecting: [],
    plain: [],
  };
  for (let turn = 0; turn < turns; turn++) {
    // A new page each time: readers open most chapters once.
    await page.goto(`${address}?verse=mrk.16.1`);
    await page.locator('.bible-screen[aria-busy="false"] .verse-active').waitFor();
    await page.getByRole('button', { name: 'Studium' }).first().click();
    await page.waitForTimeout(1000);

    await slowDown(4);
    const next = '[aria-label^="Nächstes Kapitel"]';
    const [opening = 0, whole = 0] = await untilPainted(page, next, ['#luk-1-1', '#luk-1-80']);
    await slowDown(1);
    await page.waitForTimeout(500);

    const words = '#luk-1-2 .reading-verse-text';
    const [selecting = 0] = await untilPainted(page, words, ['#luk-1-2.verse-active']);

    const texts = await page.locator('.verse').allTextContents();
    await page.addScriptTag({ content: plainParagraphs });
    await slowDown(4);
    const [plain = 0] = await untilPainted(page, texts, ['.plain']);
    await slowDown(1);

    times.opening.push(opening);
    times.whole.push(whole);
    times.selecting.push(selecting);
    times.plain.push(plain);
  }
  // The turn that other programs disturbed least.
  const shortest = (name: keyof typeof times) => Math.min(...times[name]);
  const chapterRow = (name: string, value: number, aim: string): BenchRow => ({
    name: `Lukas 1 im Studium, Prozessor 4-fach gebremst: ${name}`,
    value,
    unit: 'ms',
    ratio: value / shortest('plain'),
    aim,
  });
  return [
    chapterRow('vom Tipp bis zum Bild', shortest('opening'), 'höchstens 3-mal bloße Absätze'),
    chapterRow('bis zum letzten Vers', shortest('whole'), 'ohne dass jemand darauf wartet'),
    {
      name: 'Vers auswählen, vom Tipp bis zum Bild',
      value: shortest('selecting'),
      unit: 'ms',
      aim: 'ein Bild von 16 ms',
    },
  ];
}

/** Times from a click, or from the order to draw texts, to the frames that show each of the results. */
function untilPainted(page: Page, start: string | string[], results: string[]): Promise<number[]> {
  return page.evaluate(
    ([start, results]) => {
      const begun = performance.now();
      const painted = results.map(
        (result) =>
          new Promise<number>((resolve) => {
            const observer = new MutationObserver(() => {
              if (!document.querySelector(result)) return;
              observer.disconnect();
              // The message is handled after the frame has been painted.
              requestAnimationFrame(() => {
                const { port1, port2 } = new MessageChannel();
                port1.onmessage = () => resolve(performance.now() - begun);
                port2.postMessage(null);
              });
            });
            observer.observe(document, { subtree: true, childList: true, attributes: true });
          }),
      );
      if (typeof start === 'string') document.querySelector<HTMLElement>(start)?.click();
      else (window as unknown as PlainPage).drawPlainParagraphs(start);
      return Promise.all(painted);
    },
    [start, results] as const,
  );
}

interface PlainPage {
  drawPlainParagraphs(texts: string[]): void;
}

async function bundle(file: string): Promise<string> {
  const output = await build({
    configFile: false,
    logLevel: 'silent',
    define: { 'process.env.NODE_ENV': '"production"' },
    build: {
      write: false,
      lib: { entry: join(import.meta.dirname, file), formats: ['iife'], name: 'plain' },
    },
  });
  return (output as Rolldown.RolldownOutput[])[0]?.output[0].code ?? '';
}
