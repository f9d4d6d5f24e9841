import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { build, preview } from 'vite';
import { chromiumPath } from '../e2e/chromium.ts';
import { openStorePage, serveStorePage } from '../e2e/store/store-page.ts';
import type { BenchRow } from './measure.ts';

/** What readers wait for: the second start of the built app, and saving a note among thousands. */
export default async function measureStore(): Promise<BenchRow[]> {
  const browser = await chromium.launch({ executablePath: await chromiumPath() });
  try {
    return [await measureSecondStart(browser), await measureCommit(browser)];
  } finally {
    await browser.close();
  }
}

async function measureSecondStart(browser: Browser): Promise<BenchRow> {
  const outDir = join(tmpdir(), `brevanto-bench-${process.pid}`);
  await build({ logLevel: 'error', build: { outDir } });
  const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 0 } });
  try {
    const page = await browser.newPage({ baseURL: server.resolvedUrls?.local[0] });
    await timeToReadableChapter(page);
    const starts: number[] = [];
    const reads: number[] = [];
    for (let turn = 0; turn < 15; turn += 1) {
      starts.push(await timeToReadableChapter(page));
      await page.goto('/outdated.html');
      reads.push(await page.evaluate(readBareRecords));
    }
    const value = median(starts);
    return {
      name: 'Zweiter Start bis zum lesbaren Kapitel',
      value,
      unit: 'ms',
      ratio: value / median(reads),
      aim: 'höchstens 2-mal die Datensätze lesen',
    };
  } finally {
    await server.close();
    rmSync(outDir, { recursive: true, force: true });
  }
}

/** Milliseconds since the page began to load. */
async function timeToReadableChapter(page: Page): Promise<number> {
  await page.goto('/');
  const readable = await page.waitForFunction(
    () => document.querySelector('.chapter-button:enabled') && performance.now(),
  );
  return Number(await readable.jsonValue());
}

async function readBareRecords(): Promise<number> {
  const start = performance.now();
  const database = await new Promise<IDBDatabase>((resolve) => {
    const request = indexedDB.open('vessil-nt-reader');
    request.onsuccess = () => resolve(request.result);
  });
  const transaction = database.transaction('records');
  const requests = ['revision', 'state', 'library', 'bundled-seen'].map((name) =>
    transaction.objectStore('records').get(name),
  );
  await new Promise((resolve) => {
    transaction.oncomplete = resolve;
  });
  // A browser may leave the reading of a value to whoever asks for it.
  const read = requests.every((request) => request.result !== undefined);
  database.close();
  return read ? performance.now() - start : Number.NaN;
}

async function measureCommit(browser: Browser): Promise<BenchRow> {
  const context = await browser.newContext();
  await serveStorePage(context);
  const page = await openStorePage(context);
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable');

  /** Time of the main thread for one turn, after some turns to get warm. */
  async function busyTime(task: 'changeNotes' | 'writeBareNotes'): Promise<number> {
    const run = (turns: number) =>
      page.evaluate(([task, turns]) => window.store[task](5000, turns), [task, turns] as const);
    const threadTime = async () => {
      const { metrics } = await session.send('Performance.getMetrics');
      return metrics.find(({ name }) => name === 'ThreadTime')?.value ?? Number.NaN;
    };
    await run(5);
    const start = await threadTime();
    await run(0);
    const preparation = (await threadTime()) - start;
    await run(40);
    return ((await threadTime()) - start - 2 * preparation) * (1000 / 40);
  }

  await page.evaluate(() => window.store.fill());
  const value = await busyTime('changeNotes');
  return {
    name: 'Eine von 5000 Notizen speichern (Arbeit des Hauptthreads)',
    value,
    unit: 'ms',
    ratio: value / (await busyTime('writeBareNotes')),
    aim: 'unter 16 ms',
  };
}

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}
