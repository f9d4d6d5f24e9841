import { expect, type Locator, type Page, test } from '@playwright/test';
import { comeToRest } from './reader-page.ts';
import { putFingersOn } from './surfaces/fingers.ts';
import { serveSurfaces } from './surfaces/server.ts';

let server: Awaited<ReturnType<typeof serveSurfaces>>;
test.beforeAll(async () => {
  server = await serveSurfaces();
});
test.afterAll(() => server.close());
test.beforeEach(({ page }) => page.goto(server.url));

// One server for all of them.
test.describe.configure({ mode: 'default' });

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };
const wide = { viewport: { width: 1280, height: 800 }, hasTouch: false };

const noteMarker = (page: Page, verse: number) =>
  page.getByRole('button', { name: `SN1: Studiennotiz zu Vers ${verse}`, exact: true });

async function openNote(page: Page, verse: number): Promise<Locator> {
  await page.getByRole('button', { name: 'studium' }).click();
  await noteMarker(page, verse).click();
  const note = page.getByRole('dialog', { name: 'Studiennotiz' });
  await expect(note).toBeVisible();
  return note;
}

/** The box once its opening movement is over. */
async function boxAtRest(locator: Locator) {
  await locator.evaluate((element) =>
    Promise.all(element.getAnimations().map((animation) => animation.finished)),
  );
  const box = await locator.boundingBox();
  if (!box) throw new Error('nothing to see');
  return box;
}

const topOfVerse = (page: Page, verse: number) =>
  page
    .locator(`#v${verse} .reading-verse-text`)
    .evaluate((element) => element.getBoundingClientRect().top);

test.describe('on a phone', () => {
  test.use(phone);

  test('a study note is a sheet that can be pulled up and off', async ({ page }) => {
    const note = await openNote(page, 3);
    const grip = note.getByRole('button', { name: 'Studienfenster: Fensterhöhe ändern' });
    const before = await boxAtRest(note);
    expect(before.y + before.height).toBeCloseTo(844 - 64, 0);

    const finger = await putFingersOn(page);
    const start = { x: 195, y: before.y + 20 };
    await finger.press(start);
    await finger.move({ x: 195, y: start.y - 200 });
    await finger.lift();
    await expect
      .poll(async () => (await boxAtRest(note)).height)
      .toBeCloseTo(before.height + 200, 0);

    await grip.focus();
    await page.keyboard.press('Home');
    await expect.poll(async () => (await boxAtRest(note)).height).toBeCloseTo(before.height, 0);

    await finger.press(start);
    await finger.move({ x: 195, y: start.y + 120 });
    await expect(grip).toContainText('Für mehr Platz nach oben ziehen');
    await finger.move({ x: 195, y: 760 });
    await expect(grip).toContainText('Zum Schließen loslassen');
    await finger.lift();
    await expect(note).toBeHidden();
  });

  test('an edge sheet opens up to the end of the first paragraph', async ({ page }) => {
    await page.evaluate(() => {
      document.documentElement.dataset.androidStudySheets = 'edge';
    });
    const note = await openNote(page, 12);
    const sheet = await boxAtRest(note);
    const first = await boxAtRest(note.locator('p').first());
    const rest = sheet.y + sheet.height - (first.y + first.height);
    expect(rest).toBeGreaterThanOrEqual(12);
    expect(rest).toBeLessThan(40);
  });

  test('two fingers scale the Bible text and end on an allowed size', async ({ page }) => {
    const text = page.locator('.scripture');
    const fontSize = () => text.evaluate((element) => getComputedStyle(element).fontSize);
    // Both on words of one verse: a finger on a marker would be meant for that.
    await page.locator('#v25 .reading-verse-text').evaluate((verse) => {
      const { top, height } = verse.getBoundingClientRect();
      scrollBy(0, top + height / 2 - 400);
    });
    const fingers = await putFingersOn(page);
    const pinch = async (from: number, to: number) => {
      await fingers.press({ x: 195 - from / 2, y: 400 }, { x: 195 + from / 2, y: 400 });
      await fingers.move({ x: 195 - to / 2, y: 400 }, { x: 195 + to / 2, y: 400 });
    };
    await pinch(300, 321);
    await expect.poll(fontSize).toBe('22.47px');
    await fingers.lift();
    await expect.poll(fontSize).toBe('21px');

    const before = await topOfVerse(page, 30);
    await pinch(100, 130);
    await fingers.lift();
    await expect(text).not.toHaveAttribute('data-reader-pinching');
    await pinch(130, 100);
    await fingers.lift();
    await expect(text).not.toHaveAttribute('data-reader-pinching');
    expect(Math.abs((await topOfVerse(page, 30)) - before)).toBeLessThan(2);

    await pinch(100, 200);
    await fingers.lift();
    await expect(text).not.toHaveAttribute('data-reader-pinching');
    expect(await fontSize()).toBe('30px');
  });

  test('two fingers in a note scale its text only', async ({ page }) => {
    const note = await openNote(page, 3);
    const { y } = await boxAtRest(note.locator('.note-page-body'));
    const fingers = await putFingersOn(page);
    await fingers.press({ x: 100, y: y + 20 }, { x: 200, y: y + 20 });
    await fingers.move({ x: 75, y: y + 20 }, { x: 225, y: y + 20 });
    await fingers.lift();
    await expect(note).toHaveAttribute('style', /--comparison-text-scale: 1\.5/);
    await expect(page.locator('.scripture')).not.toHaveAttribute('data-reader-pinching');
  });

  test('the finger lens shows the text and selects nothing', async ({ page }) => {
    await page.getByRole('button', { name: /^Lesehilfe/ }).click();
    await page.getByRole('switch', { name: 'Fingerlupe' }).click();
    await page.getByRole('button', { name: 'Lesehilfe schließen' }).click();
    const finger = await putFingersOn(page);
    await finger.press({ x: 195, y: 500 });
    const lens = page.locator('.finger-magnifier-lens');
    await expect(lens).toBeVisible();
    expect(await lens.boundingBox()).toMatchObject({ x: 45, y: 302, width: 300, height: 150 });
    await expect(lens).toContainText('Im Anfang war das Wort');
    await finger.lift();
    await expect(lens).toBeHidden();
    expect(await page.evaluate(() => String(getSelection()))).toBe('');
  });

  test('the word at the top stays through modes, panels and rotations', async ({ page }) => {
    // Before they are drawn, the tabs don't know of any scrolling.
    await comeToRest(page);
    await page.evaluate(() => scrollTo(0, 3000));
    const tabs = page.locator('.native-reader-mode-tabs');
    await expect(tabs).toHaveAttribute('data-hidden', 'true');
    await page.evaluate(() => scrollBy(0, -20));
    await expect(tabs).toHaveAttribute('data-hidden', 'false');
    await boxAtRest(tabs);
    const topVerse = await page.evaluate(() => {
      const verses = [...document.querySelectorAll('.verse')];
      return Number(verses.find((verse) => verse.getBoundingClientRect().top > 200)?.id.slice(1));
    });
    const before = await topOfVerse(page, topVerse);
    const expectSamePlace = () =>
      expect
        .poll(async () => Math.abs((await topOfVerse(page, topVerse)) - before))
        .toBeLessThan(2);

    for (const name of ['studium', 'lesen', 'interlinear', 'lesen', 'Übersicht', 'Übersicht']) {
      await page.getByRole('button', { name }).click();
      await comeToRest(page);
    }
    await expectSamePlace();

    for (let turn = 0; turn < 4; turn++) {
      await page.setViewportSize({ width: 844, height: 390 });
      await comeToRest(page);
      await page.setViewportSize(phone.viewport);
      await comeToRest(page);
    }
    await expectSamePlace();
  });
});

test.describe('on a wide window', () => {
  test.use(wide);

  test('a study note docks beside the text, comes loose and docks again', async ({ page }) => {
    const note = await openNote(page, 3);
    const text = await boxAtRest(page.locator('.reader-card'));
    expect((await boxAtRest(note)).x).toBeGreaterThanOrEqual(text.x + text.width);
    await page.getByRole('button', { name: 'Studienfenster frei verschieben' }).click();
    await expect(note).not.toHaveClass(/study-dock-surface/);

    await page.keyboard.press('Escape');
    await expect(note).toBeHidden();
    await expect(noteMarker(page, 3)).toBeFocused();
    await noteMarker(page, 3).click();
    await expect(note).toHaveClass(/study-dock-surface/);
  });

  test('a docked comparison leaves the text usable until it fills the window', async ({ page }) => {
    const open = page.getByRole('button', { name: 'Vergleich', exact: true });
    const comparison = page.getByRole('dialog', { name: 'Verse vergleichen' });
    const overlay = page.locator('[data-slot="dialog-overlay"]');
    await open.click();
    await expect(comparison).toHaveClass(/study-dock-surface/);
    await page.getByRole('button', { name: 'studium' }).focus();
    await expect(page.getByRole('button', { name: 'studium' })).toBeFocused();
    await expect(overlay).toHaveCount(0);

    await page.getByRole('button', { name: 'Studienfenster maximieren' }).click();
    await expect(overlay).toBeVisible();
    expect((await boxAtRest(comparison)).width).toBeGreaterThan(1200);
    await page.keyboard.press('Escape');
    await open.click();
    await expect(comparison).toHaveClass(/study-dock-surface/);
  });

  test('Escape closes one layer at a time', async ({ page }) => {
    await page.getByRole('button', { name: 'Übersicht' }).click();
    await page.getByRole('button', { name: 'Notiz', exact: true }).click();
    await page.getByRole('button', { name: 'Hilfe zur Notiz' }).click();
    const help = page.getByText('Notizen bleiben auf diesem Gerät.');
    const dialog = page.getByRole('dialog', { name: 'Notiz bearbeiten' });
    const panel = page.getByText('Übersicht des Kapitels');
    await expect(help).toBeVisible();

    // The phone's back button sends the key to the document, where every layer hears it.
    const back = () =>
      page.evaluate(() =>
        document.dispatchEvent(
          new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true }),
        ),
      );
    await back();
    await expect(help).toBeHidden();
    await expect(dialog).toBeVisible();
    await back();
    await expect(dialog).toBeHidden();
    await expect(panel).toBeVisible();
    await back();
    await expect(panel).toBeHidden();
  });

  test('in the web layout only its own controls close a study note', async ({ page }) => {
    await page.evaluate(() => {
      document.documentElement.dataset.readerPlatform = 'web';
    });
    const note = await openNote(page, 3);
    await page.mouse.click(300, 600);
    await page.keyboard.press('Escape');
    await noteMarker(page, 3).click();
    await page.getByRole('button', { name: 'studium' }).focus();
    await expect(note).toBeVisible();
    await note.getByRole('button', { name: 'Studiennotiz schließen' }).click();
    await expect(note).toBeHidden();
  });

  test('the arrow keys read on in a note that has just been opened', async ({ page }) => {
    await page.getByRole('button', { name: 'studium' }).click();
    await noteMarker(page, 30).press('Enter');
    const note = page.getByRole('dialog', { name: 'Studiennotiz' });
    const { height } = await boxAtRest(note);
    await page.keyboard.press('ArrowDown');
    const text = note.locator('.study-sheet-content');
    await expect.poll(() => text.evaluate((element) => element.scrollTop)).toBeGreaterThan(0);
    expect((await boxAtRest(note)).height).toBe(height);
  });

  test('Tab leads from a popup to what follows its marker', async ({ page }) => {
    const note = await openNote(page, 3);
    await note.getByRole('button', { name: 'Studiennotiz schließen' }).focus();
    await page.keyboard.press('Tab');
    const alternative = page.getByRole('button', { name: 'Alternative zu 3', exact: true });
    await expect(alternative).toBeFocused();
    await expect(note).toBeVisible();

    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog', { name: 'Alternative zu 3' })).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(noteMarker(page, 4)).toBeFocused();
    await expect(page.getByText('od. der Logos')).toBeHidden();
  });

  test('the border between text and study moves by mouse and key', async ({ page }) => {
    const separator = page.getByRole('separator', {
      name: 'Breite von Bibeltext und Studienbereich ändern',
    });
    const width = async () => (await boxAtRest(page.locator('.reader-card'))).width;
    const note = await openNote(page, 3);
    const initial = await width();
    await page.mouse.move(16 + initial + 9, 400);
    await page.mouse.down();
    await page.mouse.move(16 + initial - 91, 400, { steps: 4 });
    await expect.poll(width).toBeCloseTo(initial - 100, 0);
    await page.keyboard.press('Escape');
    await expect.poll(width).toBeCloseTo(initial, 0);
    await page.mouse.up();

    await separator.press('Home');
    await expect.poll(width).toBeCloseTo(400, 0);
    await expect(note).toBeVisible();
    await page.reload();
    await expect.poll(width).toBeCloseTo(400, 0);
  });
});
