import { expect, test } from '@playwright/test';
import { editionInfo } from '../src/core/edition-info.ts';
import { choose, download, entries, restoreEntries } from './backups.ts';
import { button, openReader, openTextTools } from './reader-page.ts';
import { edition, storedRecords } from './stored-records.ts';

test.describe('text packs', () => {
  test('the edition leaves as a file and comes back unchanged', async ({ page }) => {
    await openReader(page);
    await openTextTools(page);
    const exported = await download(page, 'Textpaket exportieren');
    expect(exported.fileName).toBe(`${editionInfo.id}-r${editionInfo.revision}.json`);

    await button(page, 'Eigene Textpakete von diesem Gerät entfernen').click();
    await button(page, 'Textpakete entfernen').click();
    await expect(page.getByText('Funktionsmuster – keine freigegebene')).toBeVisible();
    await button(page, 'Textbestand technisch prüfen').click();
    await expect(page.getByText('1 Bücher · 2 Kapitel · 17 Verse · 19 Prüfhinweise')).toBeVisible();
    await page.keyboard.press('Escape');

    await choose(page, 'Textpaket auswählen', exported.text);
    await page.getByRole('checkbox', { name: 'Ich darf dieses Textpaket' }).check();
    await button(page, 'Textpaket übernehmen').click();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    expect((await download(page, 'Textpaket exportieren')).text).toBe(exported.text);
  });

  test('another pack needs permission, and the last one stays in reserve', async ({ page }) => {
    await openReader(page);
    await openTextTools(page);
    const sample = await download(page, 'Beispieldatei für den späteren Textimport');
    expect(sample.fileName).toBe('vessil-textpaket-beispiel.json');

    await choose(page, 'Textpaket auswählen', sample.text);
    const dialog = page.getByRole('alertdialog');
    await expect(dialog).toContainText('2 Kapitel · 17 Verse · Revision 2');
    await expect(dialog).toContainText('Andere Textausgabe: ');
    await expect(button(page, 'Textpaket übernehmen')).toBeDisabled();
    await page.getByRole('checkbox', { name: 'Ich darf dieses Textpaket' }).check();
    await button(page, 'Textpaket übernehmen').click();
    await expect(dialog).toBeHidden();
    expect(await storedRecords(page)).toMatchObject({
      current: 'nt-demo 2',
      previous: edition,
    });

    await button(page, 'Zur vorigen Fassung wechseln').click();
    await button(page, 'Zurückwechseln').click();
    await expect(dialog).toBeHidden();
    expect(await storedRecords(page)).toMatchObject({
      current: edition,
      previous: 'nt-demo 2',
    });
  });

  test('a reader without the edition can load it again', async ({ page }) => {
    await openReader(page);
    await restoreEntries(page);
    await openTextTools(page);
    await button(page, 'Eigene Textpakete von diesem Gerät entfernen').click();
    await button(page, 'Textpakete entfernen').click();
    const load = button(page, 'Bereitgestellte Brevanto-NT-Ausgabe laden');
    await load.press('Enter');
    await button(page, 'Abbrechen').press('Enter');
    await expect(load).toBeFocused();
    await load.press('Enter');
    await page.getByRole('checkbox', { name: 'Ich darf dieses Textpaket' }).check();
    await button(page, 'Textpaket übernehmen').click();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    const { current, state } = await storedRecords(page);
    expect(current).toBe(edition);
    expect(state?.notes).toEqual(entries.notes);
  });
});
