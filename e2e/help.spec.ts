import { expect, type Page, test } from '@playwright/test';
import { installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { leaveTour } from './first-steps.ts';
import { button, doubleClick, goToScreen, openReader, swipe, tapTwice } from './reader-page.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test.describe('a new reader', () => {
  test.use({ storageState: { cookies: [], origins: [] }, hasTouch: true });

  test('is shown the gestures once and the signs of the study view once', async ({ page }) => {
    await openReader(page);
    await expect(heading(page, 'Bereit zum ungestörten Lesen?')).toBeFocused();
    await expect(page.getByText('1 von 4')).toBeVisible();
    await page.keyboard.press('ArrowRight');
    await expect(heading(page, 'Wischen zum Blättern')).toBeFocused();
    await swipe(page, { across: -60, down: 5, milliseconds: 200 });
    await expect(heading(page, 'Mit zwei Fingern zoomen')).toBeVisible();
    await swipe(page, { across: 60, down: 5, milliseconds: 200 });
    await swipe(page, { across: -47, down: 0, milliseconds: 200 });
    await expect(heading(page, 'Wischen zum Blättern')).toBeVisible();
    // A second tap by a trembling hand skips nothing.
    await tapTwice(button(page, 'Weiter'));
    await expect(heading(page, 'Mit zwei Fingern zoomen')).toBeVisible();
    await button(page, 'Weiter').click();
    await swipe(page, { across: -60, down: 5, milliseconds: 200 });
    await button(page, 'App öffnen').click();

    await button(page, 'Studium').first().click();
    await expect(heading(page, 'Studium: die Notizen verstehen')).toBeVisible();
    await button(page, 'Vollständige Legende öffnen').click();
    await expect(heading(page, 'Zeichen & Hinweise')).toBeVisible();
    await expect(page.locator('.help-legend[open] > summary')).toHaveText([
      'Notizen & Orientierung',
    ]);

    await openReader(page);
    await button(page, 'Studium').first().click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test("who reads already when a slow start ends isn't interrupted", async ({ page }) => {
    let deliver = () => {};
    const delivered = new Promise<void>((resolve) => {
      deliver = resolve;
    });
    await page.route('**/edition-*.json', async (route) => {
      await delivered;
      await route.continue();
    });
    await page.goto('/');
    await page.locator('.verse').first().click();
    deliver();
    await expect(page.locator('.bible-screen')).toHaveAttribute('aria-busy', 'false');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await openReader(page);
    await expect(heading(page, 'Bereit zum ungestörten Lesen?')).toBeVisible();
  });

  test('who reads at once in a browser is left in peace after a reload', async ({ page }) => {
    await openReader(page);
    await leaveTour(page);
    await openReader(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await goToScreen(page, 'Start');
    await expect(heading(page, 'Lesen beginnen')).toBeVisible();
  });
});

test('the phone app offers the gestures at each start', async ({ page }) => {
  await page.addInitScript(installFakePhone);
  for (let start = 0; start < 2; start += 1) {
    await openReader(page);
    await leaveTour(page);
  }
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the tour turns a page with each click of a mouse, however quick', async ({ page }) => {
  await page.addInitScript(installFakePhone);
  await openReader(page);
  await doubleClick(button(page, 'Bedienung'));
  await expect(page.getByText('3 von 4')).toBeVisible();
});

test('the short guide leads through its six chapters and back to its button', async ({ page }) => {
  await openReader(page);
  await goToScreen(page, 'Start');
  await button(page, 'Kurzanleitung öffnen').click();
  await expect(heading(page, 'In 3 Minuten zu Hause')).toBeFocused();
  for (const step of [1, 2, 3, 4, 5]) {
    await expect(page.getByText(`Schritt ${step} von 6`)).toBeVisible();
    await button(page, 'Weiter').click();
  }
  await button(page, 'Fertig').click();
  await expect(button(page, 'Kurzanleitung öffnen')).toBeFocused();
});

test('the film plays from a chapter on, with captions', async ({ page }) => {
  await openReader(page);
  await goToScreen(page, 'Start');
  await button(page, 'Video öffnen').click();
  await expect(heading(page, 'Die App in 4:07 Minuten')).toBeFocused();
  await page.getByRole('button', { name: 'Studienhilfen 1:32' }).click();
  const film = page.locator('video');
  await expect(film).toHaveJSProperty('currentTime', 92);
  await button(page, 'Video abspielen').click();
  await expect(button(page, 'Video pausieren')).toBeVisible();
  const caption = () =>
    film.evaluate((video: HTMLVideoElement) => video.textTracks[0]?.activeCues?.length);
  await expect.poll(caption).toBe(1);
  await expect(page.getByText('Kapitel 5 von 11')).toBeVisible();
});

test('when the connection is back, the film goes on with its captions', async ({
  page,
  context,
}) => {
  await openReader(page);
  await goToScreen(page, 'Start');
  await button(page, 'Video öffnen').click();
  await context.setOffline(true);
  await button(page, 'Video abspielen').click();
  await expect(page.getByText('Die Untertitel konnten nicht geladen werden.')).toBeVisible();
  await expect(page.getByText('Die Verbindung ist unterbrochen.')).toBeVisible();
  await context.setOffline(false);
  const captions = () =>
    page.locator('video').evaluate((film: HTMLVideoElement) => film.textTracks[0]?.cues?.length);
  await expect.poll(captions).toBeGreaterThan(0);
});

test('the comparisons are a table, and a stack of its rows on phones', async ({ page }) => {
  await page.setViewportSize({ width: 641, height: 800 });
  await openReader(page);
  await goToScreen(page, 'Mehr');
  await button(page, 'Ansatz & Hintergrund öffnen').click();
  await page.getByText('20 Textvergleiche ansehen').click();
  const table = page.getByRole('table', { name: 'Schriftbezüge des NT' });
  const label = table.locator('tbody span').first();
  await expect(table.getByRole('rowheader')).toHaveCount(20);
  await expect(label).toBeHidden();
  await page.setViewportSize({ width: 640, height: 800 });
  await expect(label).toBeVisible();
  await expect(table.getByRole('rowheader').nth(2)).toHaveText(
    '3. Mt 13,14–15; Apg 28,26–27Jes 6,9–10',
  );
  await expect(table.getByRole('columnheader')).toHaveCount(4);
});

test('a report says where it comes from and leaves the app by the hand of its writer', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openReader(page, '/?verse=jhn.3.16');
  const open = async () => {
    await page
      .locator('#john-3-16')
      .getByRole('button', { name: /^Aktionen für Vers 16/ })
      .click();
    await button(page, 'Fehler melden').click();
  };
  await open();
  const preview = page.getByLabel('Vorschau');
  await expect(preview).toHaveValue(
    /^Brevanto-NT-Korrekturhinweis\nApp-Version: 1\.0\.2 · Web\nStelle: Johannes 3,16\nKontext: Ansicht: Bibel · Modus: lesen · Textpaket-Revision: \d+\nKategorie: Text oder Schreibfehler\n\nHinweis:\n\(noch nicht ausgefüllt\)\n\nAngezeigter Text bei Johannes 3,16:\n\S/,
  );
  await page.getByLabel('Vers / Verse').fill('16–18/x');
  await page.getByLabel('Was möchtest du uns mitteilen?').fill(' Ein Komma fehlt. ');
  await expect(preview).toHaveValue(
    /\nStelle: Johannes 3,16–18\nGeöffnet bei: Johannes 3,16\n[\s\S]*\nHinweis:\nEin Komma fehlt\.\n/,
  );
  await button(page, 'Kopieren').click();
  await expect(page.getByRole('status').getByText('Hinweis kopiert.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    await preview.inputValue(),
  );

  await page.keyboard.press('Escape');
  await open();
  await expect(preview).toHaveValue(/\nStelle: Johannes 3,16\nKontext[\s\S]*Ein Komma fehlt/);
});

test('the libraries inside the app are listed with their licences', async ({ page }) => {
  await openReader(page);
  await goToScreen(page, 'Mehr');
  await button(page, 'Rechtliches öffnen').click();
  await page.getByText('Quellen & Lizenzen', { exact: true }).click();
  await page.getByText('Freie Programmbibliotheken').click();
  const react = page.locator('details details').filter({ hasText: /^react \d/ });
  await react.locator('summary').click();
  await expect(react.locator('pre')).toContainText('Permission is hereby granted');
  await expect(react.locator('pre')).toBeVisible();
});
