import { expect, type Locator, type Page, type Route } from '@playwright/test';
import { parseVerseAddress } from '../src/core/references.ts';

/**
 * Opens the app and waits until the stored data are here; a first start installs the edition. Then the
 * page goes to the verse that the address names.
 */
export async function openReader(page: Page, path = '/'): Promise<void> {
  await page.goto(path);
  const reader = page.locator('.bible-screen');
  await expect(reader).toHaveAttribute('aria-busy', 'false', { timeout: 60_000 });
  const verse = new URL(path, page.url()).searchParams.get('verse');
  if (parseVerseAddress(verse)) await expect(page.locator('.verse-active')).toBeInViewport();
}

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
export const chapterButton = (page: Page) => button(page, /^Kapitel auswählen/);
export const nextChapter = (page: Page) => button(page, /^Nächstes Kapitel/);

export async function goToScreen(page: Page, name: string): Promise<void> {
  await page.locator('.destination', { hasText: name }).click();
}

/** Opens the note of a verse from the verse's menu. */
export async function editNote(page: Page, verse: number): Promise<void> {
  await page.getByRole('button', { name: `Aktionen für Vers ${verse} öffnen` }).click();
  await page.getByRole('button', { name: 'Notiz / Markierung', exact: true }).click();
}

export const noteText = (page: Page) => page.getByRole('textbox', { name: 'Notiz' });

export async function saveNote(page: Page): Promise<void> {
  await button(page, 'Auf diesem Gerät speichern').click();
  await expect(noteText(page)).toBeHidden();
}

/** The list of the reader's notes and bookmarks. */
export async function openCollection(page: Page): Promise<void> {
  await goToScreen(page, 'Studium');
  await button(page, /^Notizen und Lesezeichen/).click();
}

/** Waits until nothing moves any more, and the page no longer holds the reader's place. */
export async function comeToRest(page: Page): Promise<void> {
  await page.evaluate(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    await nextFrame();
    await nextFrame();
    const moving = document
      .getAnimations()
      .filter(({ effect }) => Number.isFinite(effect?.getComputedTiming().endTime));
    await Promise.allSettled(moving.map(({ finished }) => finished));
  });
  await expect(page.locator('html')).not.toHaveClass(/reader-position-lock/);
}

/** Waits for the copy of the page read last: it is written after all that is stored. */
export async function pageIsKept(page: Page, words: RegExp): Promise<void> {
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('brevanto-nt:first-page:v1')))
    .toMatch(words);
}

/** What the screen "Mehr" has for the text packs. */
export async function openTextTools(page: Page): Promise<void> {
  await goToScreen(page, 'Mehr');
  await page.getByText('Textpakete verwalten').click();
}

/** The reader as it is without any text pack of its own. */
export async function openDemo(page: Page, path = '/'): Promise<void> {
  await openReader(page);
  await openTextTools(page);
  await page.getByRole('button', { name: 'Eigene Textpakete von diesem Gerät entfernen' }).click();
  await page.getByRole('button', { name: 'Textpakete entfernen' }).click();
  await expect(page.getByText('Die Demo ist wieder aktiv.')).toBeVisible();
  await openReader(page, path);
}

export const demoVerse = (page: Page, number: number) => page.locator(`#demo-jhn-1-${number}`);

/**
 * One finger, from the middle of a phone's page. The events say how long it took, however busy the machine
 * is.
 */
export async function swipe(
  page: Page,
  stroke: { across: number; down: number; milliseconds: number },
): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const begun = Date.now() - stroke.milliseconds;
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', share: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : [{ x: 250 + stroke.across * share, y: 500 + stroke.down * share }],
      timestamp: (begun + stroke.milliseconds * share) / 1000,
    });
  await send('touchStart', 0);
  for (const share of [0.25, 0.5, 0.75, 1]) await send('touchMove', share);
  await send('touchEnd', 1);
}

/** Two taps at one place; the second is there before anybody could read what the first has done. */
export async function tapTwice(control: Locator): Promise<void> {
  await control.scrollIntoViewIfNeeded();
  const box = await control.boundingBox();
  if (!box) throw new Error('nothing to tap on');
  const { touchscreen } = control.page();
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await touchscreen.tap(x, y);
  await control.page().waitForTimeout(120);
  await touchscreen.tap(x + 4, y + 3);
}

/** As a hand does it: the first click has its effect before the second comes. */
export async function doubleClick(control: Locator): Promise<void> {
  await control.hover();
  const page = control.page();
  for (const clickCount of [1, 2]) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    await page.waitForTimeout(120);
  }
}

/** Whoever wants to read or write waits until the function that it gives is called. */
export async function holdDatabase(page: Page): Promise<() => Promise<void>> {
  const held = await page.evaluateHandle(async () => {
    const opening = indexedDB.open('vessil-nt-reader');
    await new Promise((resolve) => {
      opening.onsuccess = resolve;
    });
    const records = opening.result.transaction('records', 'readwrite').objectStore('records');
    const hold = { isOver: false };
    const goOn = () => {
      if (!hold.isOver) records.count().onsuccess = goOn;
    };
    goOn();
    opening.result.close();
    return hold;
  });
  return () =>
    held.evaluate((hold) => {
      hold.isOver = true;
    });
}

/** What some networks answer to every request until somebody has signed in. */
export const showHotelPage = (route: Route) =>
  route.fulfill({ contentType: 'text/html', body: '<h1>Willkommen im Hotel</h1>' });
