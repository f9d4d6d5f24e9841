import { expect, test } from '@playwright/test';
import { button, goToScreen, openReader } from './reader-page.ts';

test.use({ viewport: { width: 1280, height: 800 } });

test('the quick search keeps what was read, and leads to it in the chapter', async ({ page }) => {
  await openReader(page, '/studium.html');
  const field = page.getByLabel('Schnellvergleich: Stelle oder Wörter');
  const hits = page.getByRole('list', { name: 'Suchtreffer' });
  const preview = page.getByRole('article', { name: 'Treffervorschau' });
  const history = page.getByText(/^Suchverlauf/);

  await field.fill('Brot Leben');
  await expect(preview).toContainText('Matthäus 4,4');
  await field.press('Enter');
  await expect(history).toHaveCount(0);
  await hits.getByRole('button', { name: /^Johannes 6,33/ }).click();
  await expect(preview).toBeFocused();
  await expect(preview).toContainText('Johannes 6,33');
  await expect(history).toHaveText('Suchverlauf (1)');
  await expect(page.getByText('Suche im Verlauf gespeichert.')).toBeVisible();

  await page.getByText(/^Suchoptionen/).click();
  await page.getByLabel('Suche auf Buch begrenzen').selectOption('Römer');
  await expect(page.getByText('Keine Treffer in diesem Buch.')).toBeVisible();
  await button(page, 'Suche merken').click();
  await page.reload();
  await page.getByText('Suchverlauf (2)').click();
  await button(page, 'Brot Leben · Alle Bücher · Klassisch').click();
  await expect(field).toHaveValue('Brot Leben');

  await field.fill('Gal 4,19');
  await button(page, 'Galater 4,19 im Kapitel öffnen').click();
  await expect(page.getByRole('heading', { name: 'Galater 4', exact: true })).toBeVisible();
  await expect(field).toHaveValue('Gal 4,19');
});

test('a place opens from its list, which is found again as it was', async ({ page }) => {
  await openReader(page, '/studium.html');
  await page.locator('.reader-tabs').getByText('Studium').click();
  await button(page, 'Studienhinweise auswählen').click();
  await button(page, /^Nur SN1/).click();
  await button(page, 'Nächste Listenseite').click();
  const place = button(page, /^Matthäus 23,14 /);
  await place.press('Enter');
  await expect(page.getByRole('tab')).toHaveText('SN1 · Matthäus 23,14');
  await button(page, 'Zur Stellenliste').click();
  await expect(place).toBeFocused();
  await expect(place).toBeInViewport();
});

for (const [app, close] of [
  ['/', 'Stellenübersicht schließen'],
  ['/studium.html', 'Nur SN2 · Lukas schließen'],
] as const) {
  test(`a list of places opens at the chapter that is being read on ${app}`, async ({ page }) => {
    await openReader(page, `${app}?verse=luk.15.8`);
    await page.locator('.reader-tabs').getByText('Studium').click();
    await button(page, 'Studienhinweise auswählen').click();
    await button(page, /^Nur SN2/).click();
    await expect(page.getByRole('heading', { name: 'Lukas 15', level: 3 })).toBeInViewport();
    await expect(page.getByRole('heading', { name: 'Lukas 14', level: 3 })).not.toBeInViewport();
    await expect(button(page, close)).toBeInViewport();
  });
}

test('the hint of one passage does not stay open for the next', async ({ page }) => {
  await openReader(page, '/studium.html?verse=jhn.2.14');
  await page.locator('.reader-tabs').getByText('Studium').click();
  await button(page, 'Q1: Querverweise zu Vers 14').click();
  const hint = page.getByText(/^Vergleich: abweichende zeitliche Einordnung/);
  await page.getByText('Hinweis zum Vergleich').click();
  await expect(hint).toBeVisible();
  await button(page, 'Nächster Querverweis').click();
  await expect(page.getByRole('status').getByText('2 von')).toBeVisible();
  await expect(hint).toBeHidden();
});

test('a note can be moved off the text, but not out of the window', async ({ page }) => {
  await openReader(page, '/studium.html');
  await goToScreen(page, 'Studium');
  await button(page, /^SN2 /).first().click();
  const note = page.getByRole('dialog', { name: 'SN2 · Studiennotiz' });
  const handle = button(page, 'Notiz verschieben');
  await expect(note).not.toHaveAttribute('data-starting-style');
  await handle.focus();
  const left = async () => Math.round((await note.boundingBox())?.x ?? 0);
  const start = await left();

  await handle.hover({ position: { x: 5, y: 5 } });
  await page.mouse.down();
  await page.mouse.move(1279, 400, { steps: 4 });
  await page.mouse.up();
  const width = Math.round((await note.boundingBox())?.width ?? 0);
  expect(await left()).toBe(1280 - 8 - width);
  await handle.press('ArrowLeft');
  expect(await left()).toBe(1280 - 8 - width - 16);
  await handle.press('Home');
  expect(await left()).toBe(start);
});
