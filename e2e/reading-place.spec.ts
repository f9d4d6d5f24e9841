import { expect, test } from '@playwright/test';
import {
  button,
  comeToRest,
  goToScreen,
  holdDatabase,
  openReader,
  pageIsKept,
} from './reader-page.ts';
import { storedUnder } from './stored-records.ts';
import { topWord } from './top-word.ts';

test('a link leads to its verse once, not back to it when the page is loaded anew', async ({
  page,
}) => {
  await openReader(page, '/?verse=jhn.3.16&from=friend');
  await expect(page).toHaveURL(/\/\?from=friend$/);
  await button(page, /^Nächstes Kapitel/).click();
  await expect(page.getByRole('heading', { name: 'Johannes 4' })).toBeVisible();
  await page.reload();
  await expect(page.locator('.bible-screen')).toHaveAttribute('aria-busy', 'false');
  await expect(page.getByRole('heading', { name: 'Johannes 4' })).toBeVisible();
});

test('a link leads to another verse of the chapter read last, too', async ({ page }) => {
  await openReader(page, '/?verse=luk.1.60');
  await expect
    .poll(() => page.evaluate(() => sessionStorage.getItem('brevanto-nt:page-read:v1')))
    .toContain('luk-1-');
  // The start holds the line read before for a quarter of a second; here for five.
  await page.addInitScript(() => {
    const now = performance.now.bind(performance);
    performance.now = () => now() / 20;
  });
  await openReader(page, '/?verse=luk.1.5');
  await comeToRest(page);
  await expect(page.locator('#luk-1-5')).toBeInViewport();
});

test('a verse too long for the middle of the window begins below the bars', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 480 });
  await openReader(page, '/?verse=rev.20.4');
  await comeToRest(page);
  const beginning = await topWord(page, { verse: 'rev-20-4', letter: 0, below: 0 });
  expect(beginning?.below).toBeGreaterThanOrEqual(0);
});

for (const [path, width] of [
  ['/', 390],
  ['/studium.html', 1280],
] as const) {
  test(`a verse that a slow disk opens is there on the way back from another screen on ${path}`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 800 });
    await openReader(page, path);
    await goToScreen(page, 'Suche');
    await page.getByRole('combobox').fill('Matthäus 26,74');
    const release = await holdDatabase(page);
    await page.getByRole('combobox').press('Enter');
    await goToScreen(page, 'Mehr');
    await release();
    await expect.poll(() => storedUnder(page, 'state')).toContain('"verseId":"mat-26-74"');
    await goToScreen(page, 'Bibel');
    await expect(page.locator('#mat-26-74')).toBeInViewport();
  });
}

test('whoever only scrolls comes back to the place, too', async ({ page }) => {
  await openReader(page, '/?verse=luk.1.1');
  await page.locator('#luk-1-40').scrollIntoViewIfNeeded();
  const before = await topWord(page);
  await pageIsKept(page, /"verseId":"luk-1-1"/);
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await pageIsKept(page, /"verseId":"luk-1-[34]\d"/);
  await openReader(page);
  const after = await topWord(page);
  expect(after?.verse).toBe(before?.verse);
});

for (const way of ['reloaded at once', 'closed after a rest']) {
  test(`reading goes on at the line where the page was ${way}`, async ({ context }) => {
    let page = await context.newPage();
    const verseTop = () =>
      page.locator('#john-3-13').evaluate((verse) => verse.getBoundingClientRect().top);
    await openReader(page, '/?verse=jhn.3.1');
    await openReader(page);
    await page.locator('#john-3-13').scrollIntoViewIfNeeded();
    await expect.poll(() => storedUnder(page, 'state')).toMatch(/"verseId":"john-3-1\d"/);
    // The saved verse stays in sight, but no longer where it was.
    await page.evaluate(() => scrollBy(0, 180));
    const before = await verseTop();
    if (way === 'reloaded at once') await page.reload();
    else {
      const line = await page.evaluate(() => `"scrollTop":${Math.floor(scrollY)}`);
      await expect
        .poll(() => page.evaluate(() => localStorage.getItem('brevanto-nt:page-read:v1')))
        .toContain(line);
      await page.close({ runBeforeUnload: true });
      page = await context.newPage();
      await openReader(page);
    }
    await expect(page.locator('.bible-screen')).toHaveAttribute('aria-busy', 'false');
    // The tabs are back, and the line may have moved below them.
    expect(Math.abs((await verseTop()) - before)).toBeLessThan(50);
  });
}

test('whoever stopped at a verse without text goes on with the next one that has some', async ({
  page,
}) => {
  for (const [address, verseId, next] of [
    ['jhn.8.3', 'john-8-3', 'Johannes 8,12'],
    ['jhn.7.53', 'john-7-53', 'Johannes 8,12'],
    ['mat.17.21', 'mat-17-21', 'Matthäus 17,22'],
    ['act.8.37', 'acts-8-37', 'Apostelgeschichte 8,38'],
    ['rom.16.24', 'rom-16-24', 'Römer 16,25'],
  ] as const) {
    await page.goto(`/?verse=${address}`);
    await expect.poll(() => storedUnder(page, 'state')).toContain(`"verseId":"${verseId}"`);
    await goToScreen(page, 'Start');
    const goOn = page.locator('.continue-reading');
    await expect(goOn.locator('strong')).toHaveText(next);
    await expect(goOn.locator('q')).not.toContainText('—');
  }
});

test('the page stands still while the library takes the place of the page read last', async ({
  page,
}) => {
  await openReader(page, '/?verse=luk.1.60');
  await pageIsKept(page, /"verseId":"luk-1-60"/);
  await page.addInitScript(() => {
    const places = new Set<number>();
    Object.assign(window, { places });
    requestAnimationFrame(function note() {
      if (document.querySelector('.scripture')) places.add(window.scrollY);
      requestAnimationFrame(note);
    });
  });
  await openReader(page);
  await comeToRest(page);
  const places = await page.evaluate(() => [
    ...(window as unknown as { places: Set<number> }).places,
  ]);
  expect(places).toHaveLength(1);
  expect(places[0]).toBeGreaterThan(1000);
});

test.describe('around the text', () => {
  test('the same word stays at the top, whatever changes around it', async ({ page }) => {
    await openReader(page, '/?verse=luk.1.40');
    const scrollTop = () => page.evaluate(() => window.scrollY);
    const arrival = await scrollTop();
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 125);
    await expect.poll(scrollTop).toBe(arrival + 125);
    const tabs = page.locator('.native-reader-mode-tabs');
    await expect(tabs).toHaveAttribute('data-hidden', 'true');
    // An address bar slides away, and they don't come back over the line.
    await page.setViewportSize({ width: 390, height: 900 });
    await comeToRest(page);
    await expect(tabs).toHaveAttribute('data-hidden', 'true');
    const word = await topWord(page);

    // The tabs are back, and not over the line that was read.
    await goToScreen(page, 'Suche');
    await goToScreen(page, 'Bibel');
    await expect(tabs).toHaveAttribute('data-hidden', 'false');
    await comeToRest(page);
    const below = async () => (await topWord(page, word))?.below ?? Number.NaN;
    const before = await below();
    expect(before).toBeGreaterThanOrEqual(0);
    expect(before).toBeLessThan(50);

    const turn = async (width: number, height: number) => {
      await page.setViewportSize({ width, height });
      await comeToRest(page);
    };
    for (const change of [
      () => tabs.getByText('Studium').click(),
      () => tabs.getByText('Lesen').click(),
      () => button(page, 'Stelle beim Lesen suchen').click(),
      () => button(page, 'Lesesuche schließen').click(),
      ...Array.from({ length: 4 }, () => () => turn(844, 390).then(() => turn(390, 844))),
    ]) {
      await change();
      await comeToRest(page);
      // Pages scroll by whole pixels, letters stand between them.
      expect(Math.abs((await below()) - before)).toBeLessThanOrEqual(1);
    }

    await goToScreen(page, 'Mehr');
    await button(page, 'Weit').click();
    await goToScreen(page, 'Bibel');
    await comeToRest(page);
    expect(await below()).toBeCloseTo(before, -1);
  });

  test('the page is where it was at once after the interlinear view', async ({ page }) => {
    await openReader(page, '/?verse=luk.1.1');
    await page.locator('#luk-1-40').scrollIntoViewIfNeeded();
    const tabs = page.locator('.native-reader-mode-tabs');
    await tabs.getByText('Lesen').focus();
    await expect(tabs).toHaveAttribute('data-hidden', 'false');
    // A tab outside the window would be scrolled to.
    await comeToRest(page);
    const before = await page.evaluate(() => window.scrollY);
    await tabs.getByText('Interlinear').click();
    await expect(page.locator('.verse')).toHaveCount(0);
    const after = await tabs.getByText('Lesen').evaluate(async (tab: HTMLElement) => {
      tab.click();
      await new Promise(requestAnimationFrame);
      return window.scrollY;
    });
    expect(before).toBeGreaterThan(1000);
    expect(after).toBeCloseTo(before, 0);
  });
});
