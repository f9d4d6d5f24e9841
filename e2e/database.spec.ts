import { type BrowserContext, expect, type Page, test } from '@playwright/test';
import { download, entries, restoreEntries } from './backups.ts';
import {
  button,
  chapterButton,
  editNote,
  goToScreen,
  nextChapter,
  noteText,
  openCollection,
  openReader,
  saveNote,
} from './reader-page.ts';
import { kill, openStorePage, serveStorePage } from './store/store-page.ts';
import { edition, storedRecords, storedUnder } from './stored-records.ts';

const sentences = {
  damaged: 'Beschädigter Speicherstand. Vorhandene Daten werden nicht überschrieben.',
  elsewhere:
    'Originalstelle nicht im aktiven Textpaket. Dein Eintrag samt gespeichertem Text bleibt erhalten.',
};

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

  test('goes on when the browser closes the database for a moment', async ({ page }) => {
    await openReader(page);
    await page.addInitScript(() => {
      const { transaction } = IDBDatabase.prototype;
      IDBDatabase.prototype.transaction = () => {
        IDBDatabase.prototype.transaction = transaction;
        throw new DOMException('', 'InvalidStateError');
      };
    });
    await openReader(page);
  });

  test('says so when the browser has no local database', async ({ page }) => {
    const message = page.getByText('Dieser Browser erlaubt keinen lokalen Speicher.');
    await page.addInitScript(() => {
      IDBFactory.prototype.open = () => {
        throw new DOMException(
          'The user denied permission to access the database.',
          'UnknownError',
        );
      };
    });
    await page.goto('/');
    await expect(message).toBeVisible();
    await page.addInitScript(() =>
      Object.defineProperty(window, 'indexedDB', { value: undefined }),
    );
    await page.goto('/');
    await expect(message).toBeVisible();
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

test('what could not be saved is said, also when the next change is stored at once', async ({
  page,
}) => {
  await openReader(page);
  /** Faster than any disk answers; the first change is refused. */
  const pressAtOnce = (...names: string[]) =>
    page.evaluate((names) => {
      const { put } = IDBObjectStore.prototype;
      IDBObjectStore.prototype.put = () => {
        IDBObjectStore.prototype.put = put;
        throw new DOMException('', 'InvalidStateError');
      };
      for (const name of names) {
        document.querySelector<HTMLElement>(`[aria-label^="${name}"]`)?.click();
      }
    }, names);
  await pressAtOnce('Kapitel-Lesezeichen setzen', 'Nächstes Kapitel');
  await expect(chapterButton(page)).toHaveAccessibleName(/ 2$/);
  await expect(page.getByText('Speichern nicht möglich.')).toBeVisible();
  await nextChapter(page).click();
  await expect(page.getByText('Speichern nicht möglich.')).toBeHidden();

  // Nobody need know of it when the same was stored at the second attempt.
  await pressAtOnce('Kapitel-Lesezeichen setzen', 'Kapitel-Lesezeichen setzen');
  await expect(page.getByText('Lesezeichen aktualisiert.')).toBeVisible();
  await expect(page.getByText('Speichern nicht möglich.')).toBeHidden();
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
