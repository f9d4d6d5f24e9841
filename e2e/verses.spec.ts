import { expect, type Page, test } from '@playwright/test';
import { button, demoVerse, editNote, openDemo, openReader } from './reader-page.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

test.describe('verses', () => {
  test.beforeEach(({ page }) => openDemo(page));

  test('markers explain single words and stay out of copied text', async ({ page }) => {
    await expect(demoVerse(page, 5)).toContainText(
      'Platzhalter mit einem Beispielwort[1]. Dein endgültiger Wortlaut wird hier eingefügt.',
    );
    await button(page, 'Übersetzungsalternative 1 zu Beispielwort').click();
    await expect(page.getByRole('dialog')).toHaveText('od. alternative Formulierung folgt');
    await demoVerse(page, 2).locator('.reading-verse-text').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.locator('.verse-active')).toHaveCount(0);

    await demoVerse(page, 5).locator('.reading-verse-text').first().click();
    await button(page, 'Kopieren').click();
    await expect(page.getByText('Johannes 1,5 wurde kopiert.')).toBeVisible();
    expect(await clipboard(page)).toBe(
      'Johannes 1,5\nPlatzhalter mit einem Beispielwort. Dein endgültiger Wortlaut wird hier eingefügt.',
    );

    await page.evaluate(() => {
      const at = (number: number) => document.getElementById(`demo-jhn-1-${number}`) as Element;
      getSelection()?.setBaseAndExtent(at(4), 0, at(6), at(6).childNodes.length);
    });
    await page.keyboard.press('ControlOrMeta+c');
    expect(await clipboard(page)).toMatch(
      /^4 Platzhalter für Vers 4\. .*\n5 Platzhalter mit einem Beispielwort\. .*\n\nWeiterer Sinnabschnitt · Platzhalter\n\n6 Platzhalter für Vers 6\./,
    );
  });

  test('a note colours its verse, stays and can be shared', async ({ page }) => {
    const runs = demoVerse(page, 3).locator('.reading-verse-text');
    await expect(runs.first()).toHaveAccessibleDescription(
      'Vers auswählen; Kopieren, Markieren und Notiz anzeigen',
    );
    await runs.first().press('Enter');
    await button(page, 'Markieren / Notiz').click();
    await button(page, 'Auf diesem Gerät speichern').click();
    await expect(
      page.getByText('Markierung und Notiz auf diesem Gerät gespeichert.'),
    ).toBeVisible();
    await openReader(page);
    await expect(demoVerse(page, 3)).toHaveAttribute('data-note-color', 'gold');

    await button(page, 'Eigene Notiz zu Vers 3 bearbeiten').click();
    await page.getByRole('textbox', { name: 'Notiz' }).fill('Nachschlagen');
    await button(page, 'Auf diesem Gerät speichern').click();
    await button(page, 'Aktionen für Vers 3 öffnen').click();
    await button(page, 'Vers teilen').click();
    await page.getByLabel('Meine persönliche Notiz mit teilen').check();
    await expect(page.getByRole('textbox', { name: 'Text zum Teilen' })).toHaveValue(
      /\n\nMeine persönliche Notiz:\nNachschlagen$/,
    );
  });

  test('a word can have a note of its own', async ({ page }) => {
    await editNote(page, 3);
    await page.getByRole('group', { name: 'Wort auswählen' }).getByText('Vers').click();
    await page.getByText('Blau').click();
    await button(page, 'Auf diesem Gerät speichern').click();
    await expect(demoVerse(page, 3).locator('mark')).toHaveText('Vers');
    await expect(demoVerse(page, 3)).not.toHaveAttribute('data-note-color');
  });
});

test('a selected verse keeps its lines', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await openReader(page, '/?verse=jhn.14.3');
  const verse = page.locator('#john-14-1');
  // Where its last line has got to.
  const end = async () => (await verse.locator('.alternative').last().boundingBox())?.x;
  const before = await end();
  await verse.locator('.reading-verse-text').first().click();
  await expect(page.locator('.verse-active')).toHaveId('john-14-1');
  expect(await end()).toBeCloseTo(before ?? 0);

  // It stays selected when the menu of its number closes.
  await verse.locator('.verse-number').press('Enter');
  await page.keyboard.press('Escape');
  await expect(page.locator('.study-verse-actions')).toBeVisible();
});

test('passages stand beside the verse that names them, one after the other', async ({ page }) => {
  await openReader(page, '/?verse=gal.1.15');
  await button(page, 'Studium').first().click();
  await button(page, 'Q1: Querverweise zu Vers 15').click();
  await button(page, /^1. Korinther 15,10/).click();
  const panel = page.locator('.q1-preview');
  await expect(panel.getByRole('status')).toHaveText('2 von 3 · 1. Korinther 15,10');
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Q1: Fensterhöhe ändern')).toBeFocused();

  const next = button(page, 'Nächster Querverweis');
  await next.click();
  await expect(next).toBeDisabled();
  await expect(next).toHaveAttribute('title', 'Letzter Querverweis');
  await panel.getByText('Hinweis zum Vergleich').click();
  await expect(panel).toContainText(
    'Vom Mutterleib an, bei Paulus Aussonderung und Berufung, bei Johannes Geistfüllung.',
  );

  // The verse moves up to stay above the panel, which the hint has made higher.
  const scrollTop = await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
    return window.scrollY;
  });
  await button(page, 'Querverweis maximieren').click();
  await expect(panel).toHaveRole('dialog');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await expect(panel).toBeVisible();
  await expect(button(page, 'Querverweis maximieren')).toBeFocused();
  expect(await page.evaluate(() => window.scrollY)).toBe(scrollTop);

  const verse = panel.getByRole('link', { name: /^15 / });
  await verse.dblclick();
  await expect(panel).toBeVisible();
  await page.evaluate(() => getSelection()?.removeAllRanges());
  await verse.click();
  await expect(panel).toHaveCount(0);
  await expect(page.locator('#luk-1-15')).toBeInViewport();
  await button(page, 'Zurück zu Galater 1,15').click();
  await expect(page.locator('#gal-1-15')).toBeInViewport();
});
