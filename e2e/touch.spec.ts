import { expect, type Locator, type Page, test } from '@playwright/test';
import { button, comeToRest, goToScreen, openReader, swipe, tapTwice } from './reader-page.ts';
import { putFingersOn } from './surfaces/fingers.ts';

/* What fingers do on a phone, also those that tremble. */

test.use({ hasTouch: true, isMobile: true });

/** Whoever taps on purpose has seen the page first. */
const look = (page: Page) => page.waitForTimeout(800);

test('a trembling second tap deletes, closes and chooses nothing', async ({ page }) => {
  await openReader(page, '/?verse=luk.2.7');
  const popup = page.locator('[data-slot="popover-content"][data-open]');
  for (const verse of [7, 8]) {
    await tapTwice(button(page, `Aktionen für Vers ${verse} öffnen`));
    await expect(popup).toContainText(`Vers ${verse} ausgewählt`);
    await look(page);
    await tapTwice(button(page, 'Lesezeichen setzen'));
    await expect(button(page, 'Lesezeichen entfernen')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(popup).toHaveCount(0);
  }

  await tapTwice(button(page, /^Kapitel auswählen/));
  await look(page);
  await tapTwice(button(page, /^Lukas/).last());
  await expect(page.getByRole('dialog')).toContainText('Wähle ein Kapitel aus Lukas.');
  await look(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await goToScreen(page, 'Studium');
  await button(page, /^Notizen und Lesezeichen/).click();
  await page.getByRole('tab', { name: 'Lesezeichen (2)' }).click();
  await button(page, 'Schlagwörter für Lukas 2,8 bearbeiten').click();
  const tags = page.getByRole('textbox', { name: 'Schlagwörter' }).last();
  await tags.fill('für Anna');
  await page.touchscreen.tap(195, 30);
  await page.keyboard.press('Escape');
  await button(page, 'Weiterschreiben').tap();
  await expect(tags).toHaveValue('für Anna');
  await button(page, 'Schlagwörter speichern').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tapTwice(button(page, 'Lesezeichen Lukas 2,7 entfernen'));
  await expect(page.getByRole('tab', { name: 'Lesezeichen (1)' })).toBeVisible();
  await look(page);
  await tapTwice(button(page, 'Lesezeichen Lukas 2,8 entfernen'));
  await expect(page.getByRole('alertdialog')).toContainText('#für Anna');
  await look(page);
  await button(page, 'Löschen').tap();
  await expect(page.getByRole('tab', { name: 'Lesezeichen (0)' })).toBeVisible();
});

test('two taps save one backup', async ({ page }) => {
  await openReader(page);
  await goToScreen(page, 'Mehr');
  const files: string[] = [];
  page.on('download', (file) => files.push(file.suggestedFilename()));
  await tapTwice(button(page, 'Sicherung herunterladen'));
  await look(page);
  expect(files).toHaveLength(1);
});

test('two taps on an arrow or on "A+" are two steps', async ({ page }) => {
  await openReader(page, '/?verse=luk.2.7');
  // A busy machine turns a page more slowly than a finger taps.
  for (const chapter of ['Lukas 3', 'Lukas 4']) {
    await button(page, /^Nächstes Kapitel/).tap();
    await expect(page.getByRole('heading', { level: 1 })).toHaveText(chapter);
  }
  await look(page);
  await button(page, 'Lesehilfe: Schrift vergrößern').tap();
  await look(page);
  await tapTwice(button(page, 'Schrift vergrößern'));
  await expect(page.getByRole('dialog').locator('output')).toContainText('27');
});

test('beside a finger at rest another one scrolls; only both together change the size', async ({
  page,
}) => {
  await openReader(page, '/?verse=luk.1.40');
  const text = page.locator('.scripture');
  const size = () => text.evaluate((element) => getComputedStyle(element).fontSize);
  const scrollTop = () => page.evaluate(() => window.scrollY);
  const [before, top] = [await size(), await scrollTop()];
  const fingers = await putFingersOn(page);
  const edge = { x: 380, y: 420 };
  await fingers.press(edge, { x: 180, y: 600 });
  for (const y of [560, 500, 400, 300]) await fingers.move({ x: 383, y: 424 }, { x: 180, y });
  expect(await size()).toBe(before);
  await expect.poll(scrollTop).toBeGreaterThan(top + 150);
  await fingers.lift();

  await fingers.press(edge, { x: 180, y: 600 });
  await fingers.move({ x: 350, y: 450 }, { x: 230, y: 550 });
  await fingers.lift();
  await expect.poll(size).not.toBe(before);
});

test('only a level stroke turns the page, and the way back leads to the line that was read', async ({
  page,
}) => {
  await openReader(page, '/?verse=luk.1.40');
  const chapter = page.getByRole('heading', { level: 1 });
  const placeOfVerse = () =>
    page.locator('#luk-1-40').evaluate((verse) => verse.getBoundingClientRect().top);
  await swipe(page, { across: -60, down: -35, milliseconds: 200 });
  const before = await placeOfVerse();
  await swipe(page, { across: -60, down: 0, milliseconds: 200 });
  // Had the slanted stroke counted, the way back would end here.
  await expect(chapter).toHaveText('Lukas 2');
  await swipe(page, { across: 60, down: 0, milliseconds: 200 });
  await expect(chapter).toHaveText('Lukas 1');
  await comeToRest(page);
  const back = await placeOfVerse();
  expect(Math.abs(back - before)).toBeLessThan(60);

  // However often one looks ahead, the line stays.
  await swipe(page, { across: -60, down: 0, milliseconds: 200 });
  await expect(chapter).toHaveText('Lukas 2');
  await swipe(page, { across: 60, down: 0, milliseconds: 200 });
  await expect(chapter).toHaveText('Lukas 1');
  await comeToRest(page);
  expect(Math.abs((await placeOfVerse()) - back)).toBeLessThan(2);
});

async function openStudy(page: Page): Promise<void> {
  await openReader(page, '/?verse=luk.2.3');
  await button(page, 'Versauswahl schließen').tap();
  // The modes slide into sight, and a tap on the way would miss them.
  await button(page, 'Studium').first().focus();
  await comeToRest(page);
  await button(page, 'Studium').first().tap();
}

test('a note dragged shut leaves no frame behind, and the next tap counts at once', async ({
  page,
}) => {
  await openStudy(page);
  const marker = button(page, 'SN2: Studiennotiz zu Vers 2');
  await marker.tap();
  const popup = page.locator('[data-slot="popover-content"]');
  await expect(popup).toBeVisible();
  await comeToRest(page);
  const grip = await button(page, 'Studienfenster: Fensterhöhe ändern').boundingBox();
  const top = (grip?.y ?? 0) + 20;
  const finger = await putFingersOn(page);
  await finger.press({ x: 195, y: top });
  for (const y of [top + 60, top + 130, 780]) await finger.move({ x: 195, y });
  await finger.lift();
  await expect(marker).toBeFocused();
  await expect(marker).toHaveCSS('outline-style', 'none');
  await page
    .locator('#luk-2-3 .reading-verse-text')
    .first()
    .tap({ position: { x: 60, y: 10 } });
  await expect(page.locator('.verse-active')).toHaveId('luk-2-3');
});

test('what a tap opens doesn’t cover its verse, and closed, it leaves the page where it was', async ({
  page,
}) => {
  await openStudy(page);
  await comeToRest(page);
  const verse = page.locator('#luk-2-7');
  const scrollTop = () => page.evaluate(() => Math.round(window.scrollY));
  const roomAbove = async (cover: Locator) => {
    const [above, below] = [await verse.boundingBox(), await cover.boundingBox()];
    return (below?.y ?? 0) - ((above?.y ?? 0) + (above?.height ?? 0));
  };
  const words = verse.locator('.reading-verse-text').first();
  const bar = page.locator('.study-verse-actions');
  const marker = button(page, 'Q1: Querverweise zu Vers 7');
  const sheet = page.locator('[data-study-sheet="true"]');
  for (const { tapped, cover, close } of [
    { tapped: words, cover: bar, close: 'Versauswahl schließen' },
    { tapped: marker, cover: sheet, close: 'Querverweise schließen' },
  ]) {
    // Just above the navigation.
    await verse.evaluate((element) => {
      element.scrollIntoView({ block: 'end' });
      window.scrollBy(0, document.querySelector('.bottom-nav')?.clientHeight ?? 0);
    });
    await comeToRest(page);
    const before = await scrollTop();
    await tapped.tap();
    await expect.poll(() => roomAbove(cover)).toBeGreaterThan(0);
    await look(page);
    await button(page, close).tap();
    await expect.poll(scrollTop).toBe(before);
  }

  await words.tap();
  await expect.poll(() => roomAbove(bar)).toBeGreaterThan(0);
  await look(page);
  await swipe(page, { across: 0, down: -90, milliseconds: 400 });
  await look(page);
  const read = await scrollTop();
  await button(page, 'Versauswahl schließen').tap();
  await look(page);
  expect(await scrollTop()).toBe(read);
});

test('what opens leaves out the strip with the clock of a phone', async ({ page }) => {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
  await openReader(page, '/?verse=mat.5.1');
  const surface = page.locator('[data-slot="popover-content"], [data-slot="dialog-content"]');
  const opensBelowClock = async () => {
    await expect(surface).toBeVisible();
    await comeToRest(page);
    expect((await surface.boundingBox())?.y).toBeGreaterThanOrEqual(59);
    await page.keyboard.press('Escape');
    await expect(surface).toHaveCount(0);
  };
  await button(page, 'Studium').first().tap();
  await button(page, 'Begriffshinweis zu Jünger öffnen').tap();
  await opensBelowClock();
  await button(page, /^B1: /).first().tap();
  await opensBelowClock();
  await goToScreen(page, 'Mehr');
  await button(page, 'Zeichen & Hinweise').tap();
  await opensBelowClock();
});

test.describe('on a tablet', () => {
  test.use({ viewport: { width: 820, height: 1180 } });

  test('turned with an open menu, both the menu and its verse stay in sight', async ({ page }) => {
    await openReader(page, '/?verse=luk.2.20');
    await page.locator('#luk-2-22').evaluate((verse) => {
      scrollBy({ top: verse.getBoundingClientRect().top - 1000, behavior: 'instant' });
    });
    await button(page, 'Aktionen für Vers 22 öffnen').tap();
    const menu = page.locator('[data-slot="popover-content"]');
    await expect(menu).toBeVisible();
    await page.setViewportSize({ width: 1180, height: 820 });
    await comeToRest(page);
    await expect(button(page, 'Aktionen für Vers 22 öffnen')).toBeInViewport({ ratio: 1 });
    await expect(menu).toBeInViewport({ ratio: 1 });
  });

  test('the bar of a verse leaves with it', async ({ page }) => {
    await openReader(page, '/?verse=luk.2.20');
    const bar = page.getByRole('group', { name: 'Versaktionen · Lukas 2,20' });
    await expect(bar).toBeVisible();
    await page.evaluate(() => scrollBy(0, 1500));
    await expect(bar).toHaveCount(0);
    await page.evaluate(() => scrollBy(0, -1500));
    await expect(bar).toBeVisible();
  });
});
