import { expect, type Page, test } from '@playwright/test';
import { makeChapter, makePack, makeVerse } from '../src/core/fixtures.ts';
import type { StudyNote } from '../src/core/text-pack.ts';
import { button, goToScreen, openReader, openTextTools, swipe } from './reader-page.ts';

const sentence = 'Auch dieser Satz gehört noch dazu. ';
const explanations: StudyNote[] = [
  `Das Wort [w. Rede] steht auch dort (vgl. LXX: Jes 53,7). ${sentence.repeat(25)}`,
  'Die zweite **Erklärung**.',
  'Die dritte Erklärung.',
].map((text, index) => ({ id: `erklaerung-${index}`, kind: 'SN2', text }));

const chapterWithNotes = (bookId: string, count: number, first: StudyNote[] = []) =>
  makeChapter(
    Array.from({ length: count }, (_, index) => {
      const number = index + 1;
      const note: StudyNote = {
        id: `lesart-${bookId}-${number}`,
        kind: 'SN1',
        text: `Lesart zu Vers ${number}.`,
      };
      return makeVerse({ bookId, number, studies: number === 1 ? [note, ...first] : [note] });
    }),
  );

const pack = makePack([chapterWithNotes('jhn', 36, explanations), chapterWithNotes('act', 35)]);

async function openPack(page: Page) {
  await openReader(page);
  await openTextTools(page);
  const file = { name: 'noten.json', mimeType: 'application/json' };
  await page
    .getByLabel('Textpaket auswählen', { exact: true })
    .setInputFiles({ ...file, buffer: Buffer.from(JSON.stringify(pack)) });
  await page.getByRole('checkbox', { name: 'Ich darf dieses Textpaket' }).check();
  await button(page, 'Textpaket übernehmen').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await goToScreen(page, 'Bibel');
  await button(page, 'Studium').first().click();
}

test('a note is read page by page, and others of its kind are chosen above it', async ({
  browser,
}) => {
  const phone = { hasTouch: true, isMobile: true, viewport: { width: 390, height: 844 } };
  const page = await (await browser.newContext(phone)).newPage();
  await openPack(page);
  const marker = button(page, 'SN2: Studiennotiz zu Vers 1');
  const note = page.getByRole('dialog', { name: 'SN2 · Studiennotiz' });
  await marker.click();
  await expect(note.getByRole('option')).toHaveText([
    /^1 von 3 · Das Wort/,
    '2 von 3 · Die zweite Erklärung.',
    '3 von 3 · Die dritte Erklärung.',
  ]);
  await expect(note).toContainText('Seite 1 / 2');

  await button(page, 'Wörtliche Wiedergabe 1 öffnen').click();
  await expect(page.getByText('w. Rede', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'AT/LXX-Stelle Jes 53,7 öffnen').click();
  const passage = page.getByRole('dialog', { name: 'LXX-Vergleich' });
  await expect(passage).toContainText('53,7');
  await page.keyboard.press('Escape');
  await expect(passage).toBeHidden();

  await swipe(page, { across: -60, down: 0, milliseconds: 200 });
  await expect(note).toContainText('Seite 2 / 2');
  await note.getByLabel('Notiztext').press('ArrowLeft');
  await expect(note).toContainText('Seite 1 / 2');
  await note.getByLabel('Notiztext').press('ArrowRight');
  await expect(note).toContainText('Seite 2 / 2');
  await button(page, 'Notiz schließen').click();
  await marker.click();
  await expect(note).toContainText('Seite 1 / 2');
});

test('the overview leads from place to place, and the chapter waits behind it', async ({
  page,
}) => {
  await openPack(page);
  await button(page, 'Studienhinweise auswählen').click();
  await button(page, /^Nur SN1/).click();
  const panel = page.getByRole('complementary', { name: 'Stellenübersicht' });
  const scope = panel.getByRole('combobox', { name: 'Anzeigen in' });
  await expect(scope).toHaveValue('book');
  await expect(panel.getByLabel('Stellen und Erklärungen lesen')).toBeFocused();
  await expect(panel).toContainText('36 Stellen · Johannes');
  await expect(panel).toContainText('Seite 1 von 2');
  await button(page, 'Nächste Listenseite').click();
  await expect(panel.getByRole('listitem')).toHaveCount(1);
  await button(page, 'Vorherige Listenseite').click();

  const row = button(page, /^Johannes 1,30 /);
  await row.scrollIntoViewIfNeeded();
  const list = panel.locator('.study-sheet-content');
  const scrollTop = await list.evaluate((element) => element.scrollTop);
  expect(scrollTop).toBeGreaterThan(0);
  await row.click();
  await expect(panel).toContainText('Lesart zu Vers 30.');
  const page30 = await page.evaluate(() => window.scrollY);
  await button(page, 'Nächste Stelle').click();
  await expect(panel).toContainText('Lesart zu Vers 31.');
  expect(await page.evaluate(() => window.scrollY)).toBe(page30);
  await button(page, 'Zur Bibelstelle im Haupttext').click();
  await expect(page.locator('#jhn-1-31')).toBeInViewport();
  await expect(panel).toContainText('Lesart zu Vers 31.');
  await button(page, 'Zur Stellenliste').click();
  await expect(row).toBeFocused();
  expect(await list.evaluate((element) => element.scrollTop)).toBe(scrollTop);

  await row.click();
  for (const kind of [/^Nur SN2/, /^Nur SN1/]) {
    await button(page, 'Studienhinweise auswählen').click();
    await button(page, kind).click();
  }
  await expect(panel).toContainText('36 Stellen · Johannes');
  await scope.selectOption('Alle Bücher');
  await expect(panel).toContainText('71 Stellen · Gesamter Textbestand');
  await button(page, 'Nächste Listenseite').click();
  await button(page, /^Apostelgeschichte 1,1 /).click();
  await button(page, 'Zur Bibelstelle im Haupttext').click();
  await expect(page.getByRole('heading', { name: 'Apostelgeschichte 1' })).toBeVisible();
  await button(page, 'Zur Stellenliste').click();
  await scope.selectOption('Aktuelles Buch');
  await expect(panel).toContainText('35 Stellen · Apostelgeschichte');
  await expect(panel.getByText('Seite 1')).toHaveCount(0);
});
