import type { Browser, Page } from '@playwright/test';
import { skipFirstSteps } from '../e2e/first-steps.ts';
import { openStorePage, serveStorePage } from '../e2e/store/store-page.ts';
import { withBuiltApp } from './built-app.ts';
import type { BenchRow } from './measure.ts';

/**
 * What readers wait for: the second start of the built app, and saving one note among thousands.
 * Each is compared with the least that any app would have to do, and the fastest turns count,
 * because they are disturbed least.
 */
export default function measureStore(): Promise<BenchRow[]> {
  return withBuiltApp(async (browser, address) => [
    await measureSecondStart(browser, address),
    await measureCommit(browser),
  ]);
}

async function measureSecondStart(browser: Browser, baseURL: string): Promise<BenchRow> {
  const context = await browser.newContext({ baseURL });
  await skipFirstSteps(context);
  const app = await context.newPage();
  const barePage = await context.newPage();
  await barePage.addInitScript(readRecordsAtOnce);

  const start = () =>
    timeOf(app, '/', () => document.querySelector('.chapter-button:enabled') && performance.now());
  const bareStart = () => timeOf(barePage, '/outdated.html', () => window.recordsReadAt);
  await start();
  const [value, bare] = await fastest(start, bareStart);
  return {
    name: 'Zweiter Start bis zum lesbaren Kapitel',
    value,
    unit: 'ms',
    ratio: value / bare,
    aim: 'höchstens 2-mal eine Seite, die nur die Datensätze liest',
  };
}

/** Opens a page and gives the moment that `moment` finds, in milliseconds since the page began. */
async function timeOf(page: Page, path: string, moment: () => number | null | undefined) {
  await page.goto(path);
  const found = await page.waitForFunction(moment);
  return (await found.jsonValue()) ?? Number.NaN;
}

/** Runs in a page of its own, before anything else there. */
function readRecordsAtOnce(): void {
  const opening = indexedDB.open('vessil-nt-reader');
  opening.onsuccess = () => {
    const transaction = opening.result.transaction('records');
    const records = transaction.objectStore('records');
    const requests = ['revision', 'state', 'library', 'bundled-seen'].map((name) =>
      records.get(name),
    );
    transaction.oncomplete = () => {
      // A browser may leave the unpacking of a value to whoever asks for it.
      if (requests.every((request) => request.result)) window.recordsReadAt = performance.now();
    };
  };
}

async function measureCommit(browser: Browser): Promise<BenchRow> {
  const context = await browser.newContext();
  await serveStorePage(context);
  const page = await openStorePage(context);
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable');
  const threadTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? Number.NaN) * 1000;
  };

  const turns = 10;
  const workOf = (task: 'changeNotes' | 'writeBareNotes') => async () => {
    await page.evaluate(() => window.store.prepareNotes(5000));
    const start = await threadTime();
    await page.evaluate(([task, turns]) => window.store[task](turns), [task, turns] as const);
    return ((await threadTime()) - start) / turns;
  };
  await page.evaluate(() => window.store.fill());
  const [value, bare] = await fastest(workOf('changeNotes'), workOf('writeBareNotes'));
  return {
    name: 'Eine von 5000 Notizen speichern (Arbeit des Hauptthreads)',
    value,
    unit: 'ms',
    ratio: value / bare,
    aim: 'unter 16 ms',
  };
}

/** The shortest times of two tasks that take turns. */
async function fastest(
  task: () => Promise<number>,
  comparison: () => Promise<number>,
): Promise<[number, number]> {
  const times: [number, number][] = [];
  for (let turn = 0; turn < 20; turn += 1) times.push([await task(), await comparison()]);
  return [Math.min(...times.map(([time]) => time)), Math.min(...times.map(([, time]) => time))];
}

declare global {
  interface Window {
    recordsReadAt?: number;
  }
}
