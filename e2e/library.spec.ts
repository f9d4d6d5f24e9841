import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { goToScreen, openReader, showHotelPage, swipe } from './reader-page.ts';
import { storedUnder } from './stored-records.ts';
import { putFingersOn } from './surfaces/fingers.ts';

test.use({ hasTouch: true });

const pageLabel = (page: Page) => page.getByLabel('PDF-Seite auswählen');

async function openBarnabas(page: Page): Promise<void> {
  await goToScreen(page, 'Studium');
  await page.getByRole('button', { name: 'Bibliothek öffnen' }).click();
  await page.locator('summary', { hasText: 'Barnabasbrief' }).click();
  await page.getByRole('button', { name: /^Der Barnabasbrief/ }).click();
}

test('a book opens where it was closed, and can be searched', async ({ page }) => {
  const fetched: string[] = [];
  page.on('request', (request) => fetched.push(request.url()));
  await openReader(page);
  await goToScreen(page, 'Studium');
  expect(fetched.filter((url) => /pdf|\/library\//i.test(url))).toEqual([]);

  await openBarnabas(page);
  await pageLabel(page).selectOption('2');
  await page.getByRole('button', { name: 'Zu Seite 7', exact: true }).click();
  // Pages are turned faster than they are saved.
  await page.getByRole('button', { name: 'Nächste PDF-Seite' }).evaluate(async (next) => {
    for (let turn = 0; turn < 3; turn += 1) {
      (next as HTMLElement).click();
      await new Promise(requestAnimationFrame);
    }
  });
  await expect.poll(() => storedUnder(page, 'state')).toContain('"page":10');
  await openReader(page);
  await openBarnabas(page);
  await expect(pageLabel(page)).toHaveValue('10');

  await page.getByLabel('Suchbegriff im gesamten PDF').fill('ACHTEN tag');
  await page.getByRole('button', { name: 'Suchen', exact: true }).click();
  await expect(page.getByText(/^\d+ Treffer auf \d+ Seiten · alle \d+ Seiten/)).toBeVisible();
  await expect(page.locator('.pdf-search-results mark').first()).toHaveText('achten Tag');
  await page.setViewportSize({ width: 844, height: 390 });
  await page.getByRole('button', { name: 'Nächste Trefferseite' }).click();
  await page.setViewportSize({ width: 390, height: 844 });
  const hit = await pageLabel(page).inputValue();
  await page.getByRole('tab', { name: 'Textansicht' }).click();
  await expect(page.getByLabel(`PDF-Seite ${hit}`, { exact: true })).toContainText('achten Tag');

  const field = page.getByLabel('Suchbegriff im gesamten PDF');
  const clear = page.getByRole('button', { name: 'PDF-Suche leeren' });
  await clear.press('Enter');
  await expect(field).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(field).toBeFocused();
  // There a tap would open the phone's keyboard over the book.
  await field.fill('Tag');
  await clear.tap();
  await expect(page.getByRole('heading', { name: 'Der Barnabasbrief' })).toBeFocused();
});

test('on a phone held sideways a page is no smaller, and has the middle', async ({ page }) => {
  await openReader(page);
  await openBarnabas(page);
  const drawn = page.locator('.document-page-pane canvas[style]');
  const upright = (await drawn.boundingBox())?.width;
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(async () => {
    const { x, width } = (await drawn.boundingBox()) ?? { x: 0, width: 0 };
    expect(x + width / 2).toBeCloseTo(844 / 2, -1);
    expect(width).toBeGreaterThan(upright ?? Number.POSITIVE_INFINITY);
  }).toPass();
});

test('a missing or changed file is refused, in a box that Back closes', async ({ page }) => {
  const changed = readFileSync('public/library/barnabas/document.pdf');
  changed[1000] = (changed[1000] ?? 0) ^ 1;
  const refusals = [
    ['document.pdf', { status: 404 }, 'Das Buch konnte nicht geladen werden.'],
    ['document.pdf', { body: changed }, 'Die Prüfsumme des Buches stimmt nicht.'],
    [
      'document.search.json',
      { status: 500 },
      'Der Suchindex des Buches konnte nicht geladen werden.',
    ],
  ] as const;
  const box = page.getByRole('dialog', { name: 'Der Barnabasbrief' });
  for (const [file, answer, message] of refusals) {
    await page.route(`**/library/barnabas/${file}`, (route) => route.fulfill(answer));
    await openReader(page);
    await openBarnabas(page);
    await expect(box.getByRole('alert')).toHaveText(message);
    await page.unrouteAll();
  }
  await page.keyboard.press('Escape');
  await expect(box).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'Weitere Schriften' })).toBeVisible();
});

test('a book waits for a broken connection and opens by itself', async ({ page }) => {
  await openReader(page);
  const isOurs = ({ pathname }: URL) => pathname === '/' || pathname.endsWith('.pdf');
  await page.route(isOurs, showHotelPage);
  await openBarnabas(page);
  await expect(page.getByRole('dialog', { name: 'Der Barnabasbrief' })).toContainText(
    'Das Buch öffnet sich, sobald sie wieder da ist.',
  );
  await page.unroute(isOurs);
  await expect(page.locator('.document-page-pane canvas[style]')).toBeVisible();
});

test('a book is not called damaged when the app itself is incomplete', async ({ page }) => {
  await openReader(page);
  await page.route('**/pdf-engine/*/worker.js', (route) => route.abort());
  await openBarnabas(page);
  const missing = page.getByRole('dialog', { name: 'Der Barnabasbrief' }).getByRole('alert');
  await expect(missing).toContainText('Dieser Teil der App konnte nicht geladen werden.');
  await page.unroute('**/pdf-engine/*/worker.js');
  await missing.getByRole('button', { name: 'Noch einmal versuchen' }).click();
  await expect(page.locator('.document-page-pane canvas[style]')).toBeVisible();
});

test('a page that fails to be drawn says so, and is not tried again and again', async ({
  page,
}) => {
  await openReader(page);
  await openBarnabas(page);
  const pane = page.locator('.document-page-pane');
  await expect(pane.locator('canvas[style]')).toBeVisible();
  const height = await pane.evaluate((pane) => {
    CanvasRenderingContext2D.prototype.fillText = () => {
      throw new Error('Kein Speicher.');
    };
    return pane.clientHeight;
  });
  await page.getByRole('button', { name: 'Nächste PDF-Seite' }).click();
  await expect(page.getByRole('alert')).toHaveText('Kein Speicher.');
  expect(await heightsOf(pane)).toEqual([height]);
});

test('a page is not drawn again and again where it almost fits', async ({ browser }) => {
  // On computers scroll bars take room.
  const withBars = await browser.browserType().launch({ ignoreDefaultArgs: ['--hide-scrollbars'] });
  const page = await withBars.newPage({ viewport: { width: 460, height: 700 } });
  await openReader(page);
  await openBarnabas(page);
  const pane = page.locator('.document-page-pane');
  const drawn = pane.locator('canvas[style]');
  await expect(drawn).toBeVisible();
  // With much room the whole page fits, and nothing is left to scroll.
  for (const height of [768, 1024, 1080]) {
    await page.setViewportSize({ width: 1280, height });
    await heightsOf(pane);
    expect(await pane.evaluate((pane) => pane.scrollHeight - pane.clientHeight)).toBe(0);
  }

  for (const size of ['100 %', '125 %']) {
    await expect(page.locator('.document-size')).toHaveText(size);
    await page.setViewportSize({ width: 460, height: 700 });
    // By then its size is the last one.
    await heightsOf(pane);
    const missing = await pane.evaluate((pane) => pane.scrollHeight - pane.clientHeight);
    await page.setViewportSize({ width: 460, height: 700 + missing + 10 });
    expect(await heightsOf(pane)).toHaveLength(1);
    await page.getByRole('button', { name: 'PDF-Ansicht vergrößern' }).click();
  }

  // An enlarged page may be just too wide, and the bar below it takes some of its height.
  await page.setViewportSize({ width: 1000, height: 1000 });
  await heightsOf(pane);
  const { width = 0 } = (await drawn.boundingBox()) ?? {};
  const spare = (await pane.evaluate((pane) => pane.clientWidth)) - width;
  await page.setViewportSize({ width: 1000 - spare - 5, height: 1000 });
  expect(await heightsOf(pane)).toHaveLength(1);
  await withBars.close();
});

/** Those that the place of a page has in half a second. With each new size, the page is drawn anew. */
function heightsOf(pane: Locator): Promise<number[]> {
  return pane.evaluate(async (pane) => {
    const heights: number[] = [];
    new ResizeObserver(() => heights.push(pane.clientHeight)).observe(pane);
    await new Promise((resolve) => setTimeout(resolve, 500));
    return heights;
  });
}

test('two fingers zoom a page; then one finger moves it instead of turning it', async ({
  page,
}) => {
  await openReader(page);
  await openBarnabas(page);
  await pageLabel(page).selectOption('2');
  await page.getByRole('button', { name: 'Zu Seite 7', exact: true }).click();
  await expect(pageLabel(page)).toHaveValue('7');
  await expect(page.locator('.document-page-pane canvas[style]')).toBeVisible();
  const toNext = () => swipe(page, { across: -180, down: 5, milliseconds: 200 });
  await toNext();
  await expect(pageLabel(page)).toHaveValue('8');

  const fingers = await putFingersOn(page);
  await fingers.press({ x: 145, y: 450 }, { x: 245, y: 450 });
  await fingers.move({ x: 95, y: 450 }, { x: 295, y: 450 });
  await fingers.lift();
  await expect(page.locator('.document-size')).toHaveText('200 %');
  await toNext();
  await expect(pageLabel(page)).toHaveValue('8');
});

test('an early writing beside a verse leads to its page', async ({ page }) => {
  await openReader(page, '/?verse=act.20.7');
  await page.getByRole('button', { name: 'Studium', exact: true }).first().click();
  await page.getByRole('button', { name: /^Barnabasbrief 15,8–9 zu/ }).click();
  await page.getByRole('button', { name: 'Barnabasbrief vollständig lesen' }).click();
  await expect(
    page.getByRole('dialog', { name: 'Barnabasbrief · ca. 70–132 n. Chr.' }),
  ).toBeVisible();
  await page.getByRole('tab', { name: 'Textansicht' }).click();
  await expect(page.locator('.document-page-text')).toContainText('Anfang eines achten Tages');
});

test('a document from outside runs nothing and opens no address', async ({ page }) => {
  const pdf = makePdf();
  const meta = {
    id: 'pdf-outside',
    title: 'Von außen',
    category: 'general',
    source: '',
    rights: '',
    status: 'ready',
    revision: createHash('sha256').update(pdf).digest('hex'),
    pages: 1,
    bytes: pdf.length,
  };
  await openReader(page);
  await goToScreen(page, 'Studium');
  const library = page.getByRole('button', { name: 'Dokumente & Ausarbeitungen' });
  await library.click();
  await page.getByRole('button', { name: 'Schließen' }).first().click();
  await page.evaluate(
    ([meta, text]) =>
      new Promise((resolve) => {
        const opening = indexedDB.open('zaf-document-vault', 1);
        opening.onsuccess = () => {
          const vault = opening.result.transaction(['entries', 'pdfs'], 'readwrite');
          const entry = { current: meta, previous: null, hidden: false, generation: 1 };
          vault.objectStore('entries').put(entry, meta.id);
          const file = new TextEncoder().encode(text).buffer;
          vault.objectStore('pdfs').put(file, `${meta.id}::${meta.revision}`);
          vault.oncomplete = resolve;
        };
      }),
    [meta, pdf] as const,
  );
  const outside: string[] = [];
  page.on('dialog', (dialog) => outside.push(dialog.message()));
  page.on('popup', (popup) => outside.push(popup.url()));
  page.on('request', (request) => {
    if (request.url().includes('example')) outside.push(request.url());
  });
  await library.click();
  await page.getByRole('button', { name: /Von außen/ }).click();
  const drawn = page.locator('.document-page-pane canvas[style]');
  await drawn.click();
  // The page is wider than high.
  await expect(page.getByText('Für breite Seiten kannst du das Gerät drehen.')).toBeVisible();
  await page.getByRole('tab', { name: 'Textansicht' }).click();
  await expect(page.locator('.document-page-text')).toContainText('Hallo');
  expect(outside).toEqual([]);
});

/** One page with a word, a script that runs at opening, and a link all over it. */
function makePdf(): string {
  const text = 'BT /F1 24 Tf 20 100 Td (Hallo) Tj ET';
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R /OpenAction << /S /JavaScript /JS (app.alert("Skript")) >> >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 300 200] /Contents 4 0 R /Annots [6 0 R] /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    '<< /Type /Annot /Subtype /Link /Rect [0 0 300 200] /A << /S /URI /URI (https://example.org/) >> >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  return `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}
