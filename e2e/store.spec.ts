import { readFile } from 'node:fs/promises';
import { type BrowserContext, expect, type Locator, type Page, test } from '@playwright/test';
import { editionInfo } from '../src/core/edition-info.ts';
import type { PersonalBackup } from '../src/store/data-manager/personal-backup.ts';
import type { PersonalNote } from '../src/store/personal-data.ts';
import { type FakePhone, installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { leaveTour } from './first-steps.ts';
import {
  button,
  chapterButton,
  editNote,
  goToScreen,
  nextChapter,
  noteText,
  openCollection,
  openReader,
  openTextTools,
  saveNote,
  storedUnder,
} from './reader-page.ts';
import { kill, openStorePage, serveStorePage } from './store/store-page.ts';

const sentences = {
  otherWindow: 'Diese Notiz wurde inzwischen in einem anderen Fenster geändert.',
  damaged: 'Beschädigter Speicherstand. Vorhandene Daten werden nicht überschrieben.',
  elsewhere:
    'Originalstelle nicht im aktiven Textpaket. Dein Eintrag samt gespeichertem Text bleibt erhalten.',
};

/** The built-in one as `storedRecords` names it. */
const edition = `${editionInfo.id} ${editionInfo.revision}`;

const entryTime = '2026-05-01T08:00:00.000Z';

function note(verseId: string, text: string): PersonalNote {
  return {
    packId: 'nt-demo',
    verseId,
    text,
    quote: 'Platzhalter für Vers 3.',
    reference: 'Johannes 1,3',
    color: 'gold',
    updated: entryTime,
  };
}

const entries: PersonalBackup['state'] = {
  version: 2,
  notes: {
    'nt-demo::demo-jhn-1-3': note('demo-jhn-1-3', '<b>x</b>'),
    'nt-demo::zwei': note('zwei', 'Ein Gedanke'),
  },
  bookmarks: { 'nt-demo::zwei': { packId: 'nt-demo', verseId: 'zwei', reference: 'Johannes 1,2' } },
  positions: {},
  size: 21,
  lineHeight: 1.95,
  versePerLine: true,
};

const wordsToMark = (page: Page) =>
  page.getByRole('group', { name: 'Wort auswählen' }).getByRole('button');

interface StoredRecords {
  revision?: number;
  state?: PersonalBackup['state'];
  'bundled-seen'?: string;
  /** Packs by id and revision, "nt-demo 2". */
  baseline?: string;
  next?: string;
  current?: string;
  previous?: string;
}

function storedRecords(page: Page): Promise<StoredRecords> {
  return page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('vessil-nt-reader');
      request.onsuccess = () => resolve(request.result);
    });
    const store = database.transaction('records').objectStore('records');
    const [keys, values] = [store.getAllKeys(), store.getAll()];
    await new Promise((resolve) => {
      values.onsuccess = resolve;
    });
    database.close();
    const records = Object.fromEntries(keys.result.map((key, i) => [key, values.result[i]]));
    const { 'bundled-baseline': baseline, 'bundled-next': next, library, ...others } = records;
    const name = (pack?: { id: string; revision: number }) => pack && `${pack.id} ${pack.revision}`;
    return {
      ...others,
      baseline: name(baseline),
      next: name(next?.pack),
      current: name(library?.current),
      previous: name(library?.previous),
    };
  });
}

/** Whoever wants to read or write waits until the function that it gives is called. */
async function holdDatabase(page: Page): Promise<() => Promise<void>> {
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

async function typeWhileSaving(page: Page, pressed: Locator, words: string): Promise<void> {
  const release = await holdDatabase(page);
  // As on phones, where the field keeps the focus.
  await pressed.evaluate((button: HTMLElement) => button.click());
  await page.keyboard.press('End');
  await page.keyboard.type(words);
  await release();
}

/** Without a value the record goes. */
function replaceRecord(page: Page, key: string, value?: unknown): Promise<void> {
  return page.evaluate(
    ([key, value]) =>
      new Promise((resolve) => {
        const request = indexedDB.open('vessil-nt-reader');
        request.onsuccess = () => {
          const transaction = request.result.transaction('records', 'readwrite');
          const records = transaction.objectStore('records');
          if (value === undefined) records.delete(key);
          else records.put(value, key);
          transaction.oncomplete = () => {
            request.result.close();
            resolve();
          };
        };
      }),
    [key, value] as const,
  );
}

/** As if an earlier version of the app had installed the edition, with other words in its first verse. */
function makeEditionOlder(page: Page, words: string): Promise<void> {
  return page.evaluate(
    (words) =>
      new Promise((resolve) => {
        const opening = indexedDB.open('vessil-nt-reader');
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('records', 'readwrite');
          const records = transaction.objectStore('records');
          const reading = records.get('library');
          reading.onsuccess = () => {
            const { current } = reading.result;
            current.revision -= 1;
            current.chapters[0].verses[0].parts = [words];
            records.put(reading.result, 'library');
            records.put(current, 'bundled-baseline');
          };
          transaction.oncomplete = () => resolve();
          opening.result.close();
        };
      }),
    words,
  );
}

async function download(page: Page, name: string): Promise<{ fileName: string; text: string }> {
  const [file] = await Promise.all([page.waitForEvent('download'), button(page, name).click()]);
  return { fileName: file.suggestedFilename(), text: await readFile(await file.path(), 'utf8') };
}

async function choose(page: Page, label: string, text: string): Promise<void> {
  const file = { name: 'datei.json', mimeType: 'application/json', buffer: Buffer.from(text) };
  await page.getByLabel(label, { exact: true }).setInputFiles(file);
}

async function restoreEntries(page: Page, state = entries): Promise<void> {
  const exportedAt = new Date().toISOString();
  const backup = { format: 'vessil-personal-backup', version: 1, exportedAt, state };
  await goToScreen(page, 'Mehr');
  await choose(page, 'Sicherung auswählen', JSON.stringify(backup));
  await button(page, 'Fehlende Einträge ergänzen').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
}

test.describe('start', () => {
  test('installs the edition once and keeps what the reader does', async ({ page }) => {
    const editionRequests: string[] = [];
    page.on('request', (request) => {
      if (request.url().includes('edition-jhn')) editionRequests.push(request.url());
    });
    await openReader(page);
    expect(editionRequests).toHaveLength(1);
    expect(await storedRecords(page)).toMatchObject({
      revision: 1,
      current: edition,
      'bundled-seen': 'ebrin-john',
      baseline: edition,
    });

    await nextChapter(page).click();
    await expect(chapterButton(page)).toHaveAccessibleName(/ 2$/);
    await editNote(page, 1);
    await noteText(page).fill('Bleibt hier');
    await saveNote(page);
    const { revision } = await storedRecords(page);

    editionRequests.length = 0;
    await page.reload();
    await expect(chapterButton(page)).toHaveAccessibleName(/ 2$/);
    await openCollection(page);
    await expect(page.getByText('Bleibt hier')).toBeVisible();
    expect((await storedRecords(page)).revision).toBe(revision);
    expect(editionRequests).toEqual([]);
  });

  test('says that the storage is slow, and never when it is the connection', async ({ page }) => {
    const hint = page.getByText('Der lokale Speicher antwortet ungewöhnlich langsam.');
    await page.clock.install();
    await page.route('**/edition-*.json', () => {});
    await page.goto('/');
    await expect(page.getByText('Der Bibeltext wird geladen …')).toBeVisible();
    await page.clock.runFor(16_000);
    await expect(hint).toBeHidden();

    await page.addInitScript(() => {
      indexedDB.open = () => new EventTarget() as IDBOpenDBRequest;
    });
    await page.reload();
    await expect(page.locator('.verse').first()).toBeVisible();
    await page.clock.runFor(16_000);
    await expect(hint).toBeVisible();
  });

  test('goes on with the stored text while a new edition is long on its way', async ({ page }) => {
    const firstVerse = page.locator('.verse').first();
    await openReader(page);
    await makeEditionOlder(page, 'Früher');
    // The worker that looks for room comes over the same connection.
    const address = /edition-.*\.json|kept-file\.worker/;
    await page.route(address, (route) => route.abort());
    await openReader(page);
    await expect(firstVerse).toContainText('Früher');

    let goOn = () => {};
    const held = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    await page.route(address, (route) => held.then(() => route.continue()));
    await openReader(page);
    await expect(firstVerse).toContainText('Früher');
    await editNote(page, 1);
    await noteText(page).fill('Im Tunnel');
    await saveNote(page);
    goOn();
    await expect.poll(async () => (await storedRecords(page)).next).toBe(edition);
    await openReader(page);
    await expect(firstVerse).toContainText('Jesus Christus');
  });

  test('takes over the data of the first edition', async ({ page }) => {
    const note = { text: 'Von früher', color: 'green', updated: '2025-01-01T00:00:00.000Z' };
    const legacy = { version: 1, notes: { 'demo-jhn-1-3': note }, size: 24 };
    await page.addInitScript(
      (text) => localStorage.setItem('nt-leseversuch:v1', text),
      JSON.stringify(legacy),
    );
    await openReader(page);
    const size = () => document.documentElement.style.getPropertyValue('--reader-size');
    expect(await page.evaluate(size)).toBe('1.5rem');
    await openCollection(page);
    await expect(page.getByText('Von früher')).toBeVisible();
    await expect(page.getByText(sentences.elsewhere)).toBeVisible();
  });

  test('is not held up by data of the first edition that nobody can read', async ({ page }) => {
    const key = 'nt-leseversuch:v1';
    const unreadable = '{"version":3}';
    await page.addInitScript((text) => localStorage.setItem('nt-leseversuch:v1', text), unreadable);
    await openReader(page);
    const notice = page.getByText('Sie bleiben unverändert auf diesem Gerät liegen');
    await expect(notice).toBeVisible();
    // The place that is kept after a scroll is no reason to take it away.
    await page.evaluate(() => scrollBy(0, 1500));
    await page.waitForTimeout(1500);
    await expect(notice).toBeVisible();
    await editNote(page, 1);
    await noteText(page).fill('Neu');
    await saveNote(page);
    expect(await page.evaluate((key) => localStorage.getItem(key), key)).toBe(unreadable);
    await page.reload();
    await expect(chapterButton(page)).toBeEnabled();
    await expect(notice).toBeHidden();
  });

  test('overwrites nothing when a record is missing, and lets the notes out', async ({ page }) => {
    await openReader(page);
    await restoreEntries(page);
    await replaceRecord(page, 'library');
    const before = await storedRecords(page);
    await page.reload();
    await expect(page.getByText(sentences.damaged)).toBeVisible();
    expect(await storedRecords(page)).toEqual(before);
    await openCollection(page);
    await expect(page.getByText('Ein Gedanke', { exact: true })).toBeVisible();

    await goToScreen(page, 'Mehr');
    const { text } = await download(page, 'Sicherung herunterladen');
    expect(JSON.parse(text).state.notes).toEqual(entries.notes);

    // A record that holds no notes any more is no backup; their copies are.
    await expect.poll(() => storedUnder(page, 'entries')).toContain('Ein Gedanke');
    await replaceRecord(page, 'state', {});
    await page.reload();
    await goToScreen(page, 'Mehr');
    const copy = await download(page, 'Sicherung herunterladen');
    expect(JSON.parse(copy.text).state.notes).toEqual(entries.notes);
  });

  test('makes a database anew that is there without its records', async ({ page }) => {
    await page.goto('/zaf-logo.svg');
    await page.evaluate(async () => {
      const opening = indexedDB.open('vessil-nt-reader', 1);
      await new Promise((resolve) => {
        opening.onsuccess = resolve;
      });
      opening.result.close();
    });
    await openReader(page);
    expect((await storedRecords(page)).current).toBe(edition);
  });

  test('says so when the browser has no local database', async ({ page }) => {
    await page.addInitScript(() =>
      Object.defineProperty(window, 'indexedDB', { value: undefined }),
    );
    await page.goto('/');
    await expect(page.getByText('Dieser Browser erlaubt keinen lokalen Speicher.')).toBeVisible();
  });

  test('says so when a later version of the app has the data', async ({ page }) => {
    await openReader(page);
    await page.goto('/zaf-logo.svg');
    await page.evaluate(async () => {
      const opening = indexedDB.open('vessil-nt-reader', 2);
      await new Promise((resolve) => {
        opening.onsuccess = resolve;
      });
      opening.result.close();
    });
    await page.goto('/');
    await expect(page.getByText('Dieses Fenster zeigt eine ältere Version der App')).toBeVisible();
    await expect(button(page, 'Neu laden')).toBeHidden();
  });

  test('says so when the device is full, and works once it has room', async ({ page, baseURL }) => {
    const session = await page.context().newCDPSession(page);
    const origin = baseURL ?? '';
    await session.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 100_000 });
    await page.goto('/');
    await expect(page.getByText('Der Speicherplatz auf diesem Gerät reicht nicht')).toBeVisible();
    await session.send('Storage.overrideQuotaForOrigin', { origin });
    await openReader(page);
  });
});

test('what the reader wrote comes back when the browser has lost its database', async ({
  page,
}) => {
  await openReader(page);
  await restoreEntries(page);
  await openCollection(page);
  await page
    .getByRole('button', { name: /^Notiz .* bearbeiten/ })
    .first()
    .click();
  await button(page, 'Notiz und Markierung löschen').click();
  await button(page, 'Löschen').click();
  await expect(page.getByText('Notizen (1)')).toBeVisible();
  const { state, revision } = await storedRecords(page);

  await expect.poll(() => storedUnder(page, 'entries')).toContain(`"revision":${revision}`);
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        indexedDB.deleteDatabase('vessil-nt-reader').onsuccess = resolve;
      }),
  );
  await openReader(page);
  await openCollection(page);
  await expect(page.getByText('Notizen (1)')).toBeVisible();
  expect((await storedRecords(page)).state).toEqual(state);
});

test('the first note sets room aside for a full disk', async ({ page }) => {
  await openReader(page);
  await editNote(page, 1);
  await noteText(page).fill('Gedanke');
  await saveNote(page);
  const reserve = () =>
    page.evaluate(async () => {
      const folder = await navigator.storage.getDirectory();
      const file = await folder.getFileHandle('reserve', { create: true });
      return (await file.getFile()).size;
    });
  await expect.poll(reserve).toBe(3 * 1024 * 1024);
});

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

test.describe('words that are not saved yet', () => {
  test('stay when the editor is left by mistake, and go only when the reader says so', async ({
    page,
  }) => {
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('Gedanke');
    await page.keyboard.press('Escape');
    await button(page, 'Weiterschreiben').click();
    await expect(noteText(page)).toHaveValue('Gedanke');
    await page.keyboard.press('Escape');
    await button(page, 'Verwerfen').click();
    await expect(noteText(page)).toBeHidden();
    await page.reload();
    await editNote(page, 1);
    await expect(noteText(page)).toHaveValue('');
  });

  test('stay beside those that another window has saved for the same verse', async ({
    context,
  }) => {
    const [first, second] = [await context.newPage(), await context.newPage()];
    await openReader(first);
    await openReader(second);
    // Together they are longer than a note can be.
    const [one = '', two = ''] = ['a', 'b'].map((letter) => letter.repeat(3000));
    await editNote(second, 1);
    await noteText(second).fill(two);
    await editNote(first, 1);
    await noteText(first).fill(one);
    await saveNote(first);

    await button(second, 'Auf diesem Gerät speichern').click();
    await expect(second.getByRole('dialog').getByText(sentences.otherWindow)).toBeVisible();
    for (const _ of ['reload', 'another one']) {
      await expect(noteText(second)).toHaveValue(`${one}\n\n${two}`);
      await expect(second.getByText('1.002 Zeichen zu viel')).toBeVisible();
      await second.reload();
    }
    await noteText(second).fill('Gekürzt');
    await saveNote(second);
    await second.reload();
    await expect(chapterButton(second)).toBeEnabled();
    await expect(noteText(second)).toBeHidden();
  });

  test('stay in the editor when they are typed while others are being saved', async ({ page }) => {
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('Eins');
    await typeWhileSaving(page, button(page, 'Auf diesem Gerät speichern'), ', zwei');
    await expect(page.getByText('auf diesem Gerät gespeichert.')).toBeVisible();
    await expect(noteText(page)).toHaveValue('Eins, zwei');

    // The last ones come while the window fades out.
    await noteText(page).evaluate((field) => {
      const dialog = field.closest('[role="dialog"]') as HTMLElement;
      new MutationObserver((_, observer) => {
        if (!('endingStyle' in dialog.dataset)) return;
        observer.disconnect();
        document.execCommand('insertText', false, ', drei');
      }).observe(dialog, { attributes: true });
    });
    await button(page, 'Auf diesem Gerät speichern').evaluate((save: HTMLElement) => save.click());
    await expect(noteText(page)).toHaveValue('Eins, zwei, drei');
    await saveNote(page);
    await editNote(page, 1);
    await expect(noteText(page)).toHaveValue('Eins, zwei, drei');
  });

  test('outlive a screen that fails', async ({ page }) => {
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('Gedanke');
    await page.evaluate(() => {
      Array.prototype.map = () => {
        throw new Error('A fault of the app');
      };
    });
    await page.getByText('Blau').click();
    await button(page, 'Erneut starten').click();
    await expect(noteText(page)).toHaveValue('Gedanke');
  });

  test('are asked for when the window closes, and only then', async ({ context }) => {
    const page = await context.newPage();
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('Gedanke');
    const question = page.waitForEvent('dialog');
    await page.close({ runBeforeUnload: true });
    await (await question).dismiss();
    await saveNote(page);
    const closed = page.waitForEvent('close');
    await page.close({ runBeforeUnload: true });
    await closed;
  });

  test('stay in the field when they are too many for a note', async ({ page }) => {
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('x'.repeat(100_000));
    await expect(page.getByText('95.000 Zeichen zu viel')).toBeVisible();
    await expect(button(page, 'Auf diesem Gerät speichern')).toBeDisabled();
    await page.reload();
    await expect(noteText(page)).toHaveValue(/^x{100000}$/);
    await noteText(page).fill('x'.repeat(5000));
    await saveNote(page);
  });

  for (const files of ['with', 'without']) {
    test(`outlive the phone app once it is out of sight, ${files} files of its own`, async ({
      context,
    }) => {
      await context.addInitScript(installFakePhone);
      if (files === 'without') {
        await context.addInitScript(() => {
          Object.defineProperty(StorageManager.prototype, 'getDirectory', { value: undefined });
        });
      }
      const page = await context.newPage();
      await page.goto('/');
      await leaveTour(page);
      await editNote(page, 1);
      await noteText(page).fill('Unterwegs');
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
      await expect.poll(() => storedUnder(page, 'note-draft')).toContain('Unterwegs');
      // The system ends an app without telling it, and before the key-value store is written.
      await page.evaluate(() => localStorage.clear());
      await kill(page);
      const next = await context.newPage();
      await next.goto('/');
      await expect(noteText(next)).toHaveValue('Unterwegs');
    });
  }

  test('do not replace those of the word that is tapped next', async ({ page }) => {
    await openReader(page);
    const firstWord = wordsToMark(page).first();
    await editNote(page, 1);
    await firstWord.click();
    await noteText(page).fill('Zum Wort');
    await saveNote(page);
    // The list has it as the note of its verse.
    await openCollection(page);
    await page.getByRole('button', { name: /^Notiz .* bearbeiten$/ }).click();
    await expect(noteText(page)).toHaveValue('Zum Wort');
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('Zum Vers');
    await typeWhileSaving(page, firstWord, '!');
    await expect.poll(() => storedUnder(page, 'state')).toContain('Zum Vers');
    await firstWord.click();
    await expect(noteText(page)).toHaveValue('Zum Wort');
    await firstWord.click();
    await expect(noteText(page)).toHaveValue('Zum Vers!');
  });
});

// In several tests, so that they run side by side.
for (const round of [1, 2, 3, 4]) {
  test(`25 kills in the middle of writes leave whole commits (${round})`, async ({ context }) => {
    test.slow();
    await killRepeatedly(context, 25);
  });
}

async function killRepeatedly(context: BrowserContext, times: number): Promise<void> {
  await serveStorePage(context);
  let page = await openStorePage(context);
  await page.evaluate(() => window.store.fill());
  for (let turn = 0; turn < times; turn += 1) {
    let saved = (await page.evaluate(() => window.store.readMarks())).revision;
    page.on('console', (message) => {
      saved = Number(message.text());
    });
    page.evaluate(() => window.store.writeForever()).catch(() => {});
    // Most commits take 5 to 30 ms, so that the kills meet every moment of one.
    await page.waitForTimeout(10 + ((turn * 7) % 50));
    await kill(page);

    page = await openStorePage(context);
    const { revision, marks } = await page.evaluate(() => window.store.readMarks());
    expect(marks).toEqual([String(revision)]);
    expect(revision).toBeGreaterThanOrEqual(saved);
  }
}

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
