import { expect, test } from '@playwright/test';
import { type FakePhone, installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { chapterWidths } from './chapter-widths.ts';
import { leaveTour } from './first-steps.ts';
import { button, goToScreen, openDemo, openReader, swipe } from './reader-page.ts';

test.describe('chapters', () => {
  test('the picker knows which books have a text', async ({ page }) => {
    await openReader(page);
    await button(page, /^Kapitel auswählen; aktuell/).click();
    await expect(page.locator('.book-list button')).toHaveCount(27);
    await page.getByRole('searchbox', { name: 'Buch suchen' }).fill('johannes');
    await page.locator('.book-list button').first().click();
    await button(page, 'Johannes 3').click();
    await expect(button(page, 'Nächstes Kapitel: Johannes 4')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Johannes 3' })).toBeVisible();
  });

  test('the list of books knows their short forms, and Enter takes the match', async ({ page }) => {
    await openReader(page);
    const search = page.getByRole('searchbox', { name: 'Buch suchen' });
    const books = page.locator('.book-list span');
    await button(page, /^Kapitel auswählen; aktuell/).click();
    await expect(page.getByRole('heading', { name: 'Buch auswählen' })).toBeFocused();
    await page.keyboard.type('Lk 15');
    await expect(search).toHaveValue('Lk 15');
    await expect(books).toHaveText('Lukas');
    await search.press('Enter');
    await expect(page.getByRole('heading', { name: 'Lukas 15' })).toBeVisible();
    await button(page, /^Kapitel auswählen; aktuell/).click();
    await search.fill('Gal');
    await search.press('Enter');
    await expect(button(page, 'Galater 6')).toBeVisible();
  });

  test('none is wider than a small phone, in the largest and widest print', async ({ page }) => {
    test.setTimeout(300_000);
    await page.setViewportSize({ width: 360, height: 740 });
    await openReader(page);
    await page.locator('.reader-tabs').getByText('Studium').click();
    await button(page, /^Lesehilfe/).click();
    await button(page, 'Extra groß').click();
    await button(page, 'Mono').click();
    await page.keyboard.press('Escape');
    const linesOfMarked = await page
      .locator('.marked-words')
      .evaluateAll((words) => words.map((element) => element.getClientRects().length));
    expect(new Set(linesOfMarked)).toEqual(new Set([1]));
    const widths = await chapterWidths(page);
    expect(widths.size).toBe(260);
    expect([...widths].filter(([, width]) => width > 360)).toEqual([]);
  });

  test('a swipe turns the page, a slow one does not', async ({ browser }) => {
    const page = await (await browser.newContext({ hasTouch: true, isMobile: true })).newPage();
    await openReader(page, '/?verse=luk.2.1');
    await swipe(page, { across: -60, down: 20, milliseconds: 950 });
    // From the third chapter it would only lead back to the second.
    await swipe(page, { across: 60, down: 20, milliseconds: 300 });
    await expect(button(page, 'Kapitel auswählen; aktuell Lukas 1')).toBeVisible();
  });
});

test.describe('around the text', () => {
  test('quick taps make the text larger step by step, never smaller in between', async ({
    page,
  }) => {
    await openReader(page);
    await button(page, 'Lesehilfe: Schrift vergrößern').click();
    const sizes = await button(page, 'Schrift vergrößern').evaluate(async (larger: HTMLElement) => {
      const root = document.documentElement;
      const seen: number[] = [];
      const note = () => seen.push(Number.parseFloat(root.style.getPropertyValue('--reader-size')));
      new MutationObserver(note).observe(root, { attributeFilter: ['style'] });
      for (const pause of [5, 5, 500]) {
        larger.click();
        await new Promise((done) => setTimeout(done, pause));
      }
      return seen;
    });
    expect(new Set(sizes).size).toBe(3);
    expect(sizes).toEqual(sizes.toSorted((a, b) => a - b));
    // The chapter's heading stays in sight.
    expect(await page.evaluate(() => window.scrollY)).toBe(0);
  });

  test('back and Escape close one thing at a time', async ({ page }) => {
    await page.addInitScript(installFakePhone);
    await openReader(page, '/?verse=jhn.1.1');
    await leaveTour(page);
    const back = () =>
      page.evaluate(() => (globalThis as unknown as WithPhone).fakePhone.pressBack());
    await page.locator('.native-reader-mode-tabs button').nth(1).click();
    await page.locator('.note-q1').first().click();
    await page.locator('.q1-reference-list button:enabled').first().click();
    await button(page, /^Kapitel auswählen/).click();
    await back();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.locator('.q1-preview')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.locator('.q1-preview')).toHaveCount(0);

    await goToScreen(page, 'Mehr');
    await back();
    await expect(page.getByRole('heading', { name: 'Weiterlesen' })).toBeVisible();
    await back();
    const calls = await page.evaluate(() => (globalThis as unknown as WithPhone).fakePhone.calls);
    expect(calls.map(({ method }) => method)).toContain('minimizeApp');
  });

  test('an assistant can search the text and shows what it does', async ({ page }) => {
    await page.addInitScript(() => {
      Object.assign(navigator, {
        modelContext: { registerTool: (tool: object) => Object.assign(window, { tool }) },
      });
    });
    await openDemo(page);
    const search = (query: string) =>
      page.evaluate(
        (query) =>
          (window as unknown as WithTool).tool
            .execute({ query })
            .catch((error: Error) => error.message),
        query,
      );
    const refusal = 'Eine Suchanfrage mit 1 bis 200 Zeichen ist erforderlich.';
    expect(await search('a'.repeat(201))).toBe(refusal);
    expect(await search('  ')).toBe(refusal);
    expect(await search('Beispielwort')).toMatchObject({ scope: 'demo', count: 3 });
    await expect(page.getByRole('heading', { name: 'Suche' })).toBeVisible();
    await expect(page.getByRole('combobox')).toHaveValue('Beispielwort');
  });
});

test('neither bars nor messages cover the next step', async ({ page }) => {
  await openReader(page, '/?verse=2jn.1.13');
  await button(page, 'Markieren / Notiz').click();
  const message = await page.locator('.status-region').boundingBox();
  const save = await button(page, 'Auf diesem Gerät speichern').boundingBox();
  expect(message?.y).toBeLessThan(save?.y ?? 0);
  await page.keyboard.press('Escape');

  await page.evaluate(() => window.scrollTo(0, document.documentElement.scrollHeight));
  await button(page, /^Weiterlesen/).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(/3\. Johannes/);
});

interface WithPhone {
  fakePhone: FakePhone;
}

interface WithTool {
  tool: { execute(input: { query: string }): Promise<unknown> };
}
