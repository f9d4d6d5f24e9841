import { type BrowserContext, expect, type Page, test } from '@playwright/test';
import {
  button,
  chapterButton,
  editNote,
  nextChapter,
  noteText,
  openCollection,
  openReader,
  openTextTools,
  saveNote,
} from './reader-page.ts';
import { storedRecords } from './stored-records.ts';

test.describe('two windows', () => {
  async function openTwo(context: BrowserContext): Promise<[Page, Page]> {
    const [phone, desk] = [await context.newPage(), await context.newPage()];
    await openReader(phone);
    await openReader(desk, '/studium.html');
    return [phone, desk];
  }
  const expectChapter = (page: Page, number: number) =>
    expect(chapterButton(page)).toHaveAccessibleName(new RegExp(` ${number}$`));

  test('turn their own pages, also after a reload, and a new one begins at the last', async ({
    context,
  }) => {
    const [phone, desk] = await openTwo(context);
    await nextChapter(phone).click();
    await expectChapter(phone, 2);
    await nextChapter(desk).click();
    await nextChapter(desk).click();
    await expectChapter(desk, 3);
    await phone.reload();
    await expectChapter(phone, 2);
    await expect(chapterButton(phone)).toBeEnabled();
    await expectChapter(phone, 2);
    const next = await context.newPage();
    await openReader(next);
    await expectChapter(next, 3);

    await phone.evaluate(() => window.dispatchEvent(new Event('focus')));
    await expect
      .poll(async () => (await storedRecords(phone)).state?.positions['ebrin-john']?.chapterId)
      .toMatch(/2$/);
  });

  for (const messages of ['with', 'without']) {
    test(`take over what the other has saved, ${messages} messages`, async ({ context }) => {
      if (messages === 'without') {
        await context.addInitScript(() => Reflect.deleteProperty(window, 'BroadcastChannel'));
      }
      const [phone, desk] = await openTwo(context);
      await openCollection(phone);
      await editNote(desk, 1);
      await noteText(desk).fill('Vom Schreibtisch');
      await saveNote(desk);
      if (messages === 'without') {
        await phone.evaluate(() => window.dispatchEvent(new Event('focus')));
      }
      await expect(phone.getByText('Vom Schreibtisch')).toBeVisible();
    });
  }

  test('read once for many messages', async ({ context }) => {
    const [phone, desk] = await openTwo(context);
    await phone.evaluate(() => {
      const open = indexedDB.open.bind(indexedDB);
      Object.assign(window, { reads: 0 });
      indexedDB.open = (...database) => {
        (window as unknown as { reads: number }).reads++;
        return open(...database);
      };
    });
    await desk.evaluate(() => {
      const channel = new BroadcastChannel('brevanto-nt:saved');
      for (let count = 0; count < 1000; count++) channel.postMessage(null);
    });
    await nextChapter(phone).click();
    await expect(chapterButton(phone)).toContainText('2');
    const reads = await phone.evaluate(() => (window as unknown as { reads: number }).reads);
    expect(reads).toBeLessThan(500);
  });

  test('save at the same time, and both changes stay', async ({ context }) => {
    const [phone, desk] = await openTwo(context);
    await nextChapter(desk).click();
    for (const page of [phone, desk]) {
      await editNote(page, 1);
      await noteText(page).fill('Zugleich');
    }
    await Promise.all([saveNote(phone), saveNote(desk)]);
    expect(Object.keys((await storedRecords(phone)).state?.notes ?? {})).toHaveLength(2);
  });

  test('read the same text, whichever of them replaces it', async ({ context }) => {
    const [phone, desk] = await openTwo(context);
    await openTextTools(phone);
    await button(phone, 'Eigene Textpakete von diesem Gerät entfernen').click();
    await button(phone, 'Textpakete entfernen').click();
    await expect(desk.getByText('Platzhalter für Vers 1.')).toBeVisible();
  });
});
