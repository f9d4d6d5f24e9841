import type { Page } from '@playwright/test';
import { skipFirstSteps } from '../e2e/first-steps.ts';
import { withBuiltApp } from './built-app.ts';
import type { BenchRow } from './measure.ts';

const queries = ['Gnade', 'Gott', 'Licht der Welt', 'Jesus', 'Angst', 'der Herr', 'Liebe', 'Vater'];

/** How long readers wait for their hits on an old phone. */
export default function measureTyping(): Promise<BenchRow[]> {
  return withBuiltApp(async (browser, address) => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    await skipFirstSteps(context);
    const page = await context.newPage();
    await page.goto(address);
    await page.locator('.bible-screen[aria-busy="false"]').waitFor();
    await page.locator('.bottom-nav').getByRole('button', { name: 'Suche' }).click();
    await timeToHits(page, 'Wort');

    const processor = await page.context().newCDPSession(page);
    await processor.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const times: number[] = [];
    for (const query of queries) times.push(await timeToHits(page, query));
    return [
      {
        name: 'Suche, Prozessor 4-fach gebremst: von der letzten Taste bis zu den Treffern',
        value: times.sort((a, b) => a - b)[times.length >> 1] ?? 0,
        unit: 'ms',
        aim: 'unter 300 ms, davon 100 ms Tipppause',
      },
    ];
  });
}

/** Milliseconds from the query's last letter to the frame that shows its first hits. */
async function timeToHits(page: Page, query: string): Promise<number> {
  const field = page.getByRole('combobox');
  await field.fill(query.slice(0, -1));
  await page.locator('.web-indexed-results[aria-busy="false"]').waitFor();
  await page.waitForTimeout(500);
  const hitsPainted = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let start = 0;
        document.addEventListener(
          'input',
          () => {
            start = performance.now();
          },
          { capture: true, once: true },
        );
        new MutationObserver((_, observer) => {
          const results = '.web-indexed-results[aria-busy="false"] .search-result-card';
          if (!start || !document.querySelector(results)) return;
          observer.disconnect();
          // The task after the next frame's callbacks runs once that frame is painted.
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        }).observe(document.body, { childList: true, subtree: true, attributes: true });
      }),
  );
  await field.press('End');
  await field.press(query.slice(-1));
  return hitsPainted;
}
