import { expect, type Locator, type Page, test } from '@playwright/test';
import { openReader } from './reader-page.ts';

test.use({ viewport: { width: 1280, height: 800 } });

const text = (page: Page) => page.locator('.reader-card .scripture');
const sidebar = (page: Page) => page.locator('.sidebar');

async function edges(element: Locator): Promise<{ left: number; right: number }> {
  const { x, width } = (await element.boundingBox()) ?? { x: 0, width: 0 };
  return { left: x, right: x + width };
}

test('the navigation at the side folds to its icons, and stays so', async ({ page }) => {
  await openReader(page);
  const word = page.locator('#mat-1-12 .reading-verse-text').first();
  await word.evaluate((element) => element.scrollIntoView({ block: 'start' }));
  const before = await word.boundingBox();
  await page.getByRole('button', { name: 'Navigation einklappen' }).click();
  const unfold = page.getByRole('button', { name: 'Navigation ausklappen' });
  await expect(unfold).toHaveAttribute('aria-expanded', 'false');
  expect((await sidebar(page).boundingBox())?.width).toBeLessThan(80);
  expect(Math.abs(((await word.boundingBox())?.y ?? 0) - (before?.y ?? 0))).toBeLessThan(2);

  await page.reload();
  await expect(unfold).toBeVisible();
  await page.getByRole('button', { name: 'Suche', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Suche', exact: true })).toBeVisible();

  await page.setViewportSize({ width: 1150, height: 800 });
  await expect(sidebar(page)).toHaveCount(0);
  await expect(page.locator('.bottom-nav [aria-current]')).toHaveText('Suche');
});

test('a text that stands alone has the middle; in Studium its notes stand beside it', async ({
  page,
}) => {
  await openReader(page);
  const { left, right } = await edges(text(page));
  const free = (await edges(sidebar(page))).right;
  expect(left - free).toBeCloseTo(1280 - right, -1);

  await page.locator('.reader-tabs').getByText('Studium').click();
  const notes = page.getByRole('complementary', { name: 'Studiennotizen zu Matthäus 1' });
  const list = await edges(notes);
  expect(list.left).toBeGreaterThan((await edges(text(page))).right);

  // A note takes the place of the list.
  await notes.locator('.study-verse', { hasText: /^3/ }).getByText('SN2').click();
  const note = page.getByRole('dialog', { name: 'SN2 · Studiennotiz' });
  await expect(note).toContainText('Matthäus 1,3');
  await expect(notes).toBeHidden();
  expect(Math.abs((await edges(note)).left - list.left)).toBeLessThan(2);
  // It stays when the text only gets another width, and when a tablet is turned.
  await page.getByRole('button', { name: 'Navigation einklappen' }).click();
  await page.setViewportSize({ width: 800, height: 1280 });
  await expect(note).toHaveAttribute('data-study-sheet', 'true');
  await page.setViewportSize({ width: 1280, height: 800 });
  await note.getByRole('button', { name: /schließen/ }).click();

  await notes.getByRole('button', { name: 'Matthäus 1,25' }).click();
  await expect(page.locator('#mat-1-25')).toBeInViewport();
});

test('study signs hang in the margin, clear of each other, and all verses begin on one edge', async ({
  page,
}) => {
  // Three signs, and the longest one beside another at a single line.
  await openReader(page, '/?verse=1jn.5.7');
  await page.locator('.reader-tabs').getByText('Studium').click();
  await expect(page.locator('#\\31 jn-5-6 .study-marker')).toHaveCount(3);
  const column = (await edges(text(page))).left;
  const free = (await edges(sidebar(page))).right;
  const [words, signs] = await page.evaluate(() =>
    ['.verse-words', '.study-marker'].map((selector) =>
      [...document.querySelectorAll(selector)].map((element) => {
        const { left, top, right, bottom } = element.getClientRects()[0] as DOMRect;
        return { left, top, right, bottom };
      }),
    ),
  );
  expect(new Set(words?.map(({ left }) => Math.round(left)))).toEqual(
    new Set([Math.round(column)]),
  );
  for (const [index, sign] of signs?.entries() ?? []) {
    expect(sign.left).toBeGreaterThanOrEqual(free);
    expect(sign.right).toBeLessThanOrEqual(column + 1);
    const below = signs?.slice(index + 1).filter(({ top }) => top < sign.bottom - 2) ?? [];
    expect(
      below.filter(({ right, left }) => right > sign.left + 2 && left < sign.right - 2),
    ).toEqual([]);
  }
});

test('the number of joined verses is whole, and clear of the sign beside it', async ({ page }) => {
  await openReader(page, '/?verse=mat.17.20');
  await page.locator('.reader-tabs').getByText('Studium').click();
  for (const width of [360, 1280]) {
    await page.setViewportSize({ width, height: 800 });
    const [number, sign] = await page.locator('#mat-17-20 .verse-lead').evaluate((lead) =>
      ['.verse-number', '.study-marker'].map((selector) => {
        const words = document.createRange();
        words.selectNodeContents(lead.querySelector(selector) as Element);
        return words.getBoundingClientRect().toJSON() as DOMRect;
      }),
    );
    if (!number || !sign) throw new Error('the verse has no sign');
    expect(number.left).toBeGreaterThan(0);
    expect(number.right < sign.left || sign.right < number.left).toBe(true);
  }
});

test('the mark at the end of a full line is clear of the border beside it', async ({ page }) => {
  await openReader(page, '/studium.html?verse=luk.22.42');
  await page.locator('.verse-unit:has(.verse-active) .omitted-verse-marker').click();
  await expect(page.locator('.omitted-verse-popup')).toBeVisible();
});

test('a window with just too little room for two columns keeps to one', async ({ page }) => {
  await page.setViewportSize({ width: 780, height: 600 });
  await openReader(page);
  const layouts = () =>
    page.locator('.reader-card').evaluate(async (card) => {
      const widths = new Set<number>();
      for (let frame = 0; frame < 10; frame += 1) {
        await new Promise(requestAnimationFrame);
        widths.add(card.getBoundingClientRect().width);
      }
      return widths.size;
    });
  await expect.poll(layouts).toBe(1);
});
