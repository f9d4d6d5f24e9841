import { setTimeout } from 'node:timers/promises';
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
    ...(await measureSecondStart(browser, address)),
    await measureCommit(browser),
  ]);
}

async function measureSecondStart(browser: Browser, baseURL: string): Promise<BenchRow[]> {
  const context = await browser.newContext({ baseURL });
  await skipFirstSteps(context);
  const app = await context.newPage();
  const barePage = await context.newPage();
  await app.addInitScript(noteStart);
  await barePage.addInitScript(readRecordsAtOnce);

  const start = () => timesOf(app, '/', ['textShownAt', 'startedAt']);
  const bareStart = () => timesOf(barePage, '/outdated.html', ['recordsReadAt']);
  await start();
  const [text = 0, whole = 0, bare = 0] = await fastest(start, bareStart);
  const row = (until: string, value: number, aim: string): BenchRow => ({
    name: `Zweiter Start bis ${until}`,
    value,
    unit: 'ms',
    ratio: value / bare,
    aim,
  });
  return [
    row('zum ersten lesbaren Text', text, 'darauf warten Leser: so kurz wie möglich'),
    row(
      'alles bedient werden kann',
      whole,
      'höchstens 2-mal eine Seite, die nur die Datensätze liest',
    ),
  ];
}

type Moment = 'textShownAt' | 'startedAt' | 'recordsReadAt';

/**
 * Opens a page that notes some moments, in milliseconds since it began. It is left alone meanwhile: whoever
 * asks for them brings code of his own into the page, which would count as its work.
 */
async function timesOf(page: Page, path: string, moments: Moment[]): Promise<number[]> {
  await page.goto(path, { waitUntil: 'commit' });
  await setTimeout(500);
  const found = await page.waitForFunction(
    (moments) =>
      moments.every((moment) => window[moment]) && moments.map((moment) => window[moment]),
    moments,
  );
  return (await found.jsonValue()) as number[];
}

/** Runs before anything else in the app's page. What a change has brought is seen with the next frame. */
function noteStart(): void {
  new MutationObserver((_, observer) => {
    const hasText = document.querySelector('.verse') !== null;
    const hasStarted = document.querySelector('.chapter-button:enabled') !== null;
    if (hasStarted) observer.disconnect();
    requestAnimationFrame(() => {
      if (hasText) window.textShownAt ??= performance.now();
      if (hasStarted) window.startedAt ??= performance.now();
    });
  }).observe(document, { subtree: true, childList: true, attributes: true });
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
    return [((await threadTime()) - start) / turns];
  };
  await page.evaluate(() => window.store.fill());
  const [value = 0, bare = 0] = await fastest(workOf('changeNotes'), workOf('writeBareNotes'));
  return {
    name: 'Eine von 5000 Notizen speichern (Arbeit des Hauptthreads)',
    value,
    unit: 'ms',
    ratio: value / bare,
    aim: 'unter 16 ms',
  };
}

/** The shortest of each of the times that the tasks give; they take turns. */
async function fastest(...tasks: (() => Promise<number[]>)[]): Promise<number[]> {
  const shortest: number[] = [];
  for (let turn = 0; turn < 20; turn += 1) {
    const times: number[] = [];
    for (const task of tasks) times.push(...(await task()));
    for (const [index, time] of times.entries()) {
      shortest[index] = Math.min(time, shortest[index] ?? time);
    }
  }
  return shortest;
}

declare global {
  interface Window {
    textShownAt?: number;
    startedAt?: number;
    recordsReadAt?: number;
  }
}
