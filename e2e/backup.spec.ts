import { expect, test } from '@playwright/test';
import { type FakePhone, installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { choose, download, entries, entryTime, note, restoreEntries } from './backups.ts';
import { leaveTour } from './first-steps.ts';
import {
  button,
  editNote,
  goToScreen,
  noteText,
  openCollection,
  openReader,
  openTextTools,
  saveNote,
} from './reader-page.ts';
import { storedRecords } from './stored-records.ts';

test.describe('backup', () => {
  test('comes back without touching what is on the device', async ({ page }) => {
    await openReader(page);
    await restoreEntries(page);
    const { fileName, text } = await download(page, 'Sicherung herunterladen');
    expect(fileName).toBe(`brevanto-nt-notizen-${new Date().toISOString().slice(0, 10)}.json`);
    expect(text).toMatch(/^\{\n {2}"format": "vessil-personal-backup",\n/);

    const dialog = page.getByRole('alertdialog');
    await choose(page, 'Sicherung auswählen', text);
    const today = new Date().toLocaleDateString('de-DE', { dateStyle: 'long' });
    await expect(dialog).toContainText(`Sicherung vom ${today}`);
    await expect(dialog).toContainText('2 Notizen · 1 Lesezeichen · 0 Dokument-Lesepositionen');
    await expect(dialog).toContainText('Bei 0 abweichenden Notizen');
    await button(page, 'Abbrechen').click();

    const changed = text.replaceAll('<b>x</b>', 'Anders').replaceAll('zwei', 'drei');
    await choose(page, 'Sicherung auswählen', changed);
    await expect(dialog).toContainText('Bei 1 abweichenden Notizen');
    await button(page, 'Fehlende Einträge ergänzen').click();
    await expect(dialog).toBeHidden();
    const notes = Object.values((await storedRecords(page)).state?.notes ?? {});
    expect(notes.map((note) => [note.verseId, note.text])).toEqual([
      ['demo-jhn-1-3', '<b>x</b>'],
      ['drei', 'Ein Gedanke'],
      ['zwei', 'Ein Gedanke'],
    ]);
  });

  test('brings marked words to where they stand in the wording of this device', async ({
    page,
  }) => {
    const marked = (start: number, word: string, text: string) => {
      return { start, end: start + word.length, text, color: 'blue', updated: entryTime } as const;
    };
    const quote = 'Das Wort war im Ursprung da.';
    const words = [marked(4, 'Wort', 'Logos'), marked(16, 'Ursprung', 'Arche')];
    const earlier = { ...note('john-1-1', ''), packId: 'ebrin-john', quote, wordNotes: words };
    await openReader(page, '/?verse=jhn.1.1');
    await restoreEntries(page, { ...entries, notes: { 'ebrin-john::john-1-1': earlier } });
    await goToScreen(page, 'Bibel');
    const marks = page.locator('.scripture mark');
    await expect(marks).toHaveText('Wort');
    await expect(page.locator('.verse').first()).toHaveAttribute('data-note-color', 'blue');

    await editNote(page, 1);
    await expect(noteText(page)).toHaveValue('Arche');
    await expect(page.getByText('Diese Notiz gehört zu „Ursprung“.')).toBeVisible();
    await page.getByRole('group', { name: 'Wort auswählen' }).getByText('Anfang').click();
    await saveNote(page);
    await expect(marks).toHaveText(['Anfang', 'Wort']);
    await openCollection(page);
    await expect(page.locator('.word-note')).toHaveText([/Wort Logos/, /Ursprung Arche/, /Anfang/]);
  });

  test('refuses another file and leaves everything as it is', async ({ page }) => {
    await openReader(page);
    await goToScreen(page, 'Mehr');
    await choose(page, 'Sicherung auswählen', '{"format":"other"}');
    await expect(page.getByRole('alert')).toHaveText('Keine unterstützte Brevanto-NT-Sicherung.');
    expect((await storedRecords(page)).revision).toBe(1);
  });

  test('prints notes as text, whatever they contain', async ({ page }) => {
    await page.context().addInitScript(() => {
      window.print = () => document.documentElement.setAttribute('data-printed', '');
    });
    await openReader(page);
    await restoreEntries(page);
    const [printed] = await Promise.all([
      page.waitForEvent('popup'),
      button(page, 'Notizen als PDF').click(),
    ]);
    await expect(printed.getByText('<b>x</b>', { exact: true })).toBeVisible();
    await expect(printed.locator('b')).toHaveCount(0);
    expect(await printed.evaluate(() => window.opener)).toBeNull();
    await expect(
      page.getByText('Druckdialog geöffnet. Dort „Als PDF speichern“ auswählen.'),
    ).toBeVisible();
  });
});

test('the phone app saves files through the phone and says what came of it', async ({ page }) => {
  await page.addInitScript(installFakePhone);
  await page.goto('/');
  await leaveTour(page);
  await openTextTools(page);
  const saved = { cancelled: false };
  for (const [name, answer, sentence] of [
    ['Sicherung herunterladen', saved, 'Persönliche Sicherung gespeichert.'],
    ['Sicherung herunterladen', { cancelled: true }, 'Sicherung abgebrochen.'],
    ['Sicherung herunterladen', null, 'Sicherung konnte nicht gespeichert werden.'],
    ['Notizen als PDF', saved, 'Notizen als PDF gespeichert.'],
    ['Notizen als PDF', null, 'PDF-Export nicht möglich. Bitte erneut versuchen.'],
    ['Textbestand technisch prüfen', saved, ''],
    ['Prüfbericht exportieren', saved, 'Prüfbericht gespeichert.'],
  ] as const) {
    await page.evaluate((answer) => {
      const { answers } = (globalThis as unknown as { fakePhone: FakePhone }).fakePhone;
      answers.saveJson = answers.savePdf = answer ?? new Error('Kein Platz');
    }, answer);
    await button(page, name).click();
    if (sentence) await expect(page.getByText(sentence)).toBeVisible();
  }
});
