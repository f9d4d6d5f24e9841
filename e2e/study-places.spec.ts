import { readFileSync } from 'node:fs';
import { inflateRawSync } from 'node:zlib';
import { type Download, expect, type Page, test } from '@playwright/test';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import {
  button,
  chapterButton,
  doubleClick,
  goToScreen,
  nextChapter,
  openReader,
} from './reader-page.ts';
import { storedUnder } from './stored-records.ts';

test.use({ viewport: { width: 1280, height: 800 } });

const placesKey = 'brevanto.web.studies.v1';

async function openStudy(page: Page, place: string): Promise<void> {
  await openReader(page, `/studium.html?verse=${place}`);
  await page.locator('.reader-tabs').getByText('Studium').click();
}

async function openStore(page: Page): Promise<void> {
  await page.getByText('Speichern & Exportieren').click();
}

async function savePlace(page: Page, name: string): Promise<void> {
  await page.getByLabel('Name des Studienplatzes').fill(name);
  await page.getByRole('button', { name: 'Als neuen Studienplatz speichern' }).click();
}

const status = (page: Page) => page.locator('.study-places-status');
const content = (page: Page) => page.locator('[data-study-tab-id]:not([inert]) .web-study-content');

async function saveFirstPlace(page: Page): Promise<void> {
  await openStudy(page, 'gal.3.22');
  await openStore(page);
  await savePlace(page, 'Licht');
  await expect(status(page)).toHaveText('Studienplatz in diesem Browser gespeichert.');
}

test('a saved place brings back verse, mode, tab and scroll', async ({ page, context }) => {
  await openStudy(page, 'gal.3.22');
  await page.getByRole('button', { name: 'SN2: Studiennotiz zu Vers 22' }).click();
  await page.getByRole('tab', { name: 'SN2 · Galater 3,22' }).waitFor();
  await content(page).evaluate((element) => {
    (element.firstElementChild as HTMLElement).style.minHeight = '3000px';
    element.scrollTop = 40;
  });
  await openStore(page);
  await savePlace(page, 'Licht');
  await expect(status(page)).toHaveText('Studienplatz in diesem Browser gespeichert.');

  await openReader(page, '/studium.html?verse=mat.1.1');
  await expect(page.getByRole('tab')).toHaveText(['Schnellvergleich']);
  await openStore(page);
  await page.getByRole('button', { name: 'Öffnen', exact: true }).click();
  await expect(status(page)).toHaveText('Studienplatz wieder geöffnet.');
  await expect(page.getByRole('tab')).toHaveText(['SN2 · Galater 3,22']);
  await expect(page.locator('#gal-3-22')).toBeInViewport();
  await expect(page.locator('.reader-tabs').getByText('Studium')).toHaveAttribute(
    'aria-pressed',
    'true',
  );

  // What a second window saves isn't overwritten by the first.
  const second = await context.newPage();
  await second.setViewportSize({ width: 1280, height: 800 });
  await openReader(second, '/studium.html');
  await openStore(second);
  await savePlace(second, 'Leben');
  await expect(status(second)).toHaveText('Studienplatz in diesem Browser gespeichert.');
  await openStore(page);
  await savePlace(page, 'Wahrheit');
  await expect(status(page)).toContainText('in einem anderen Tab geändert');
  const names = await page.evaluate(
    (key) =>
      JSON.parse(localStorage.getItem(key) ?? '').studies.map(
        (place: { name: string }) => place.name,
      ),
    placesKey,
  );
  expect(names).toEqual(['Leben', 'Licht']);
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Neu laden' }).click();
  await expect(status(page)).toContainText('wenn die Verbindung wieder da ist');
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Neu laden' }).click();
  await expect(page.getByText('Speichern & Exportieren · 2 gespeichert')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveText(['SN2 · Galater 3,22']);
  await openStore(page);
  await page.getByRole('button', { name: 'Als neuen Studienplatz speichern' }).click();
  await expect(page.locator('.study-places-list b')).toHaveText(['Wahrheit', 'Leben', 'Licht']);
});

test('a double-click saves, deletes and opens one thing; on an arrow it is two steps', async ({
  page,
}) => {
  await openReader(page, '/studium.html');
  await openStore(page);
  const names = page.locator('.study-places-list b');
  for (const name of ['Eins', 'Zwei']) {
    await page.getByLabel('Name des Studienplatzes').fill(name);
    await doubleClick(button(page, 'Als neuen Studienplatz speichern'));
  }
  await expect(names).toHaveText(['Zwei', 'Eins']);
  await doubleClick(button(page, 'Gespeicherten Studienplatz Zwei löschen'));
  await expect(status(page)).toHaveText('„Zwei“ gelöscht.');
  await expect(names).toHaveText(['Eins']);

  await doubleClick(nextChapter(page));
  await expect(chapterButton(page)).toHaveAccessibleName(/ 3$/);
  await doubleClick(chapterButton(page));
  await expect(page.getByRole('dialog', { name: /auswählen/ })).toBeVisible();
});

test('a saved place is there although the browser has not written its key-value store', async ({
  page,
}) => {
  await saveFirstPlace(page);
  await page.evaluate((key) => localStorage.removeItem(key), placesKey);
  await openReader(page, '/studium.html');
  await expect(page.getByText('Speichern & Exportieren · 1 gespeichert')).toBeVisible();
});

test('a saved place comes back when the browser has lost database and key-value store', async ({
  page,
}) => {
  await openStudy(page, 'gal.3.22');
  await openStore(page);
  await savePlace(page, 'Licht');
  await expect.poll(() => storedUnder(page, 'study-places')).toContain('"record":');
  await page.evaluate(
    (key) =>
      new Promise((resolve) => {
        localStorage.removeItem(key);
        indexedDB.deleteDatabase('vessil-nt-reader').onsuccess = resolve;
      }),
    placesKey,
  );
  await openReader(page, '/studium.html');
  await expect(page.getByText('Speichern & Exportieren · 1 gespeichert')).toBeVisible();
  await openStore(page);
  await savePlace(page, 'Leben');
  await expect(status(page)).toHaveText('Studienplatz in diesem Browser gespeichert.');
});

test('what a tab with an earlier version of the app saves stays', async ({ page }) => {
  await saveFirstPlace(page);

  // That tab knows only the key-value store: it renames one place there and saves another.
  await page.evaluate((key) => {
    const file = JSON.parse(localStorage.getItem(key) ?? '');
    const [licht] = file.studies;
    const studies = [
      { ...licht, id: 'there', name: 'Leben' },
      { ...licht, name: 'Licht der Welt' },
    ];
    localStorage.setItem(key, JSON.stringify({ ...file, studies }));
  }, placesKey);
  await openReader(page, '/studium.html');
  await openStore(page);
  await savePlace(page, 'Wahrheit');
  await expect(status(page)).toHaveText('Studienplatz in diesem Browser gespeichert.');
  await page.evaluate((key) => localStorage.removeItem(key), placesKey);
  await openReader(page, '/studium.html');
  await openStore(page);
  await expect(page.locator('.study-places-list b')).toHaveText([
    'Wahrheit',
    'Leben',
    'Licht der Welt',
  ]);
});

test('an updated place can be taken back, and its name goes on, also after a visit elsewhere', async ({
  page,
}) => {
  await openStudy(page, 'gal.3.22');
  await openStore(page);
  await savePlace(page, 'Licht');
  await page.getByRole('button', { name: 'SN2: Studiennotiz zu Vers 22' }).click();
  await page.getByRole('tab', { name: 'SN2 · Galater 3,22' }).waitFor();
  await page.getByRole('button', { name: 'Aktualisieren' }).click();
  await expect(status(page)).toHaveText('Studienplatz mit dem aktuellen Stand aktualisiert.');
  // Neither a second click nor the next thing done takes the way back.
  await page.getByRole('button', { name: 'Aktualisieren' }).click();
  await page.getByRole('button', { name: 'Sicherung herunterladen' }).click();
  await page.getByLabel('Name des Studienplatzes').fill('Leben');
  await goToScreen(page, 'Start');
  await goToScreen(page, 'Bibel');
  await openStore(page);
  await expect(page.getByLabel('Name des Studienplatzes')).toHaveValue('Leben');
  await page.getByRole('button', { name: 'Vorigen Stand zurückholen: Schnellvergleich' }).click();
  await expect(status(page)).toHaveText('„Licht“ ist wieder wie vorher.');
});

test('what another window has saved since is not taken back', async ({ page, context }) => {
  const update = (page: Page) => page.getByRole('button', { name: 'Aktualisieren' }).click();
  const wayBack = page.getByRole('button', { name: /^Vorigen Stand zurückholen/ });
  await saveFirstPlace(page);
  await nextChapter(page).click();
  await update(page);
  await expect(wayBack).toBeVisible();

  const other = await context.newPage();
  await openStudy(other, 'mat.5.3');
  await openStore(other);
  await update(other);
  await expect(status(other)).toHaveText('Studienplatz mit dem aktuellen Stand aktualisiert.');
  await goToScreen(page, 'Start');
  await goToScreen(page, 'Bibel');
  await openStore(page);
  await expect(wayBack).toBeHidden();
});

test('whoever is faster than the disk saves a place, or is told that it was refused', async ({
  page,
}) => {
  await saveFirstPlace(page);
  const pressAtOnce = (...names: string[]) =>
    page.evaluate(async (names) => {
      for (const name of names) {
        const buttons = [...document.querySelectorAll('button')];
        buttons.find(({ textContent }) => textContent.trim() === name)?.click();
        // The screen changes, and no disk has answered yet.
        await null;
      }
    }, names);
  await pressAtOnce('Mehr', 'Bibel', 'Als neuen Studienplatz speichern');
  await expect(status(page)).toHaveText('Studienplatz in diesem Browser gespeichert.');

  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('', 'InvalidStateError');
    };
  });
  await pressAtOnce('Als neuen Studienplatz speichern', 'Mehr');
  await goToScreen(page, 'Bibel');
  await expect(status(page)).toHaveText('Speichern nicht möglich.');
});

test('no export and no read that never ends keeps a place from being saved', async ({ page }) => {
  await saveFirstPlace(page);
  await page.route('**/assets/export-document*', () => {});
  await page.getByRole('button', { name: 'PDF (.pdf)' }).click();
  await expect(status(page)).toHaveText('Dokument wird erstellt …');
  await page.evaluate(() => {
    StorageManager.prototype.getDirectory = () => new Promise(() => {});
  });
  await goToScreen(page, 'Mehr');
  await goToScreen(page, 'Bibel');
  await openStore(page);
  await savePlace(page, 'Leben');
  await expect(status(page)).toHaveText('Studienplatz in diesem Browser gespeichert.');
});

test('who deletes a place goes on at the one beside it, where a second press does nothing', async ({
  page,
}) => {
  await saveFirstPlace(page);
  await savePlace(page, 'Leben');
  const names = page.locator('.study-places-list b');
  await expect(names).toHaveText(['Leben', 'Licht']);
  await page.getByRole('button', { name: /Licht löschen$/ }).press('Enter');
  await expect(names).toHaveText(['Leben']);
  await expect(page.locator('.study-places-list li')).toBeFocused();
});

test('the 31st place is refused', async ({ page }) => {
  await page.addInitScript((key) => {
    const place = {
      name: 'Platz',
      updatedAt: '2026-12-31T10:00:00.000Z',
      packId: 'ebrin-john',
      revision: 74,
      position: { verseId: 'mat-1-1', mode: 'lesen' },
      tabs: [],
      active: null,
      pinned: null,
    };
    const studies = Array.from({ length: 30 }, (_, index) => ({ id: `${index}`, ...place }));
    localStorage.setItem(key, JSON.stringify({ format: 'brevanto-studies', version: 1, studies }));
  }, placesKey);
  await openReader(page, '/studium.html');
  await openStore(page);
  await savePlace(page, 'Noch einer');
  await expect(status(page)).toHaveText(
    'Maximal 30 Studienplätze. Bitte einen alten Platz entfernen.',
  );
});

test('a backup that a text editor has saved in another encoding loses no letters', async ({
  page,
}) => {
  await openReader(page, '/studium.html');
  await openStore(page);
  await savePlace(page, 'Gründe');
  const saved = readFileSync(
    await (await download(page, 'Sicherung herunterladen')).path(),
    'utf8',
  );
  const file = { name: 'places.json', mimeType: 'application/json' };
  await page
    .getByLabel('Studienplatz-Sicherung auswählen')
    .setInputFiles({ ...file, buffer: Buffer.from(saved, 'latin1') });
  await expect(status(page)).toHaveText('Sicherung konnte nicht eingelesen werden.');
  await expect(page.locator('.study-places-list b')).toHaveText(['Gründe']);
});

test('open tabs become a document', async ({ page }) => {
  await openStudy(page, 'mat.1.1');
  await page.getByRole('button', { name: /^B1: .* zu Vers 1$/ }).click();
  await page.getByRole('tab', { name: 'B1 · Matthäus 1' }).waitFor();
  await openStore(page);
  const name = page.getByLabel('Name des Studienplatzes');
  await name.fill('Stammbaum 系');
  await page.getByRole('button', { name: 'PDF (.pdf)' }).click();
  await expect(status(page)).toContainText(
    'Das Zeichen „系“ ist in der PDF-Schrift nicht enthalten',
  );

  const word = await download(page, 'Word (.docx)');
  expect(word.suggestedFilename()).toBe('Stammbaum 系.docx');
  expect(readFileSync(await word.path()).includes('word/media/')).toBe(true);
  // A line of a fixed height would cut the picture to a strip.
  expect(await readPacked(word, 'word/styles.xml')).toMatch(
    /<w:spacing w:line="300" w:lineRule="auto"/,
  );

  await name.fill('');
  const pdf = await download(page, 'PDF (.pdf)');
  expect(pdf.suggestedFilename()).toBe('Mein Studienplatz.pdf');
  const pages = await readPages(pdf);
  expect(pages.length).toBeGreaterThan(1);
  for (const [index, text] of pages.entries()) {
    expect(text).toMatch(new RegExp(`${index + 1} / ${pages.length}$`));
  }
  expect(pages.join(' ')).toContain('Studienauszug');
});

/** One place of each kind, as saved places name them. */
const studyTabs = [
  { type: 'text-question', verseId: '1co-15-51', noteId: '1co-15-51-sn1-1' },
  { type: 'barnabas', verseId: 'acts-20-7' },
  { type: 'entry', kind: 'SN1', verseId: 'acts-20-7' },
  { type: 'entry', kind: 'Textfrage', verseId: '1co-15-51' },
  { type: 'entry', kind: 'LXX', verseId: 'rom-9-33' },
  { type: 'entry', kind: 'Q1', verseId: 'rom-9-33' },
  { type: 'overview', kind: 'LXX', chapterId: 'jud-1' },
  { type: 'b1', bookId: 'mat', chapter: 1, verse: 1 },
  { type: 'search', query: 'Licht der Welt', mode: 'classic', book: '' },
  { type: 'search', query: 'Jes 28,16', mode: 'classic', book: '' },
  { type: 'lxx', refs: [{ reference: 'Jes 8:14', verseId: 'rom-9-33' }], index: 0 },
].map((descriptor, index) => ({ id: `${index}`, title: `Reiter ${index}`, descriptor, scroll: 0 }));

test('a document has every word of the screen, whatever is open', async ({ page }) => {
  test.slow();
  await openReader(page, '/studium.html');
  await openStore(page);
  const place = {
    id: 'all',
    name: 'Alles',
    updatedAt: '2026-12-31T10:00:00.000Z',
    packId: 'ebrin-john',
    revision: 74,
    position: { verseId: 'rom-9-33', mode: 'studium' },
    tabs: studyTabs,
    active: '0',
    pinned: null,
  };
  await page.getByLabel('Studienplatz-Sicherung auswählen').setInputFiles({
    name: 'places.json',
    mimeType: 'application/json',
    buffer: Buffer.from(
      JSON.stringify({ format: 'brevanto-studies', version: 1, studies: [place] }),
    ),
  });
  await page.getByRole('button', { name: 'Öffnen', exact: true }).click();

  const onScreen: string[] = [];
  for (const { title } of studyTabs) {
    await page.getByRole('tab', { name: title, exact: true }).click();
    // Lists, pictures and hits are still being put together.
    await expect
      .poll(async () => (await wordsOnScreen(page)).length, { message: title })
      .not.toBe(0);
    onScreen.push(...(await wordsOnScreen(page)));
  }

  await openStore(page);
  await page.getByLabel('Exportumfang').selectOption('Alle offenen Reiter');
  const word = await readWord(await download(page, 'Word (.docx)'));
  const pdf = (await readPages(await download(page, 'PDF (.pdf)')))
    .map((text) => text.replace(/\d+ \/ \d+$/, ''))
    .join('')
    .replace(/\s/g, '');
  expect(onScreen.filter((text) => !word.some((paragraph) => paragraph.includes(text)))).toEqual(
    [],
  );
  // On paper nobody can open a row of the list.
  expect(word.join(' ')).toContain('ἐξεκαλοῦντο τὸν Λώτ');
  expect(onScreen.filter((text) => !pdf.includes(text.replace(/\s/g, '')))).toEqual([]);

  await page.reload();
  await openStore(page);
  await page.getByRole('button', { name: 'PDF (.pdf)' }).click();
  await expect(status(page)).toContainText('Bitte zuerst einen Inhalt');
});

/** What the open tab has to read, without its controls, in pieces as the page holds them. */
function wordsOnScreen(page: Page): Promise<string[]> {
  const controls =
    '[data-export-omit], [role="status"], .sr-only, nav, .search-copy-button, .search-result-action';
  return content(page).evaluate((element, controls) => {
    const words: string[] = [];
    const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { parentElement: parent, textContent } = texts.currentNode;
      const isRead =
        parent?.closest('h3, h4, p, blockquote, dt, dd, li') && parent.checkVisibility();
      const isControl = parent?.closest(controls);
      const text = textContent?.replace(/\s+/g, ' ').trim().normalize();
      // The passages of a row stand one by one in a document.
      if (text && isRead && !isControl) words.push(...text.split(' · '));
    }
    return words;
  }, controls);
}

async function download(page: Page, button: string): Promise<Download> {
  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: button }).click();
  return file;
}

async function readPages(pdf: Download): Promise<string[]> {
  const data = new Uint8Array(readFileSync(await pdf.path()));
  const document = await getDocument({ data }).promise;
  const pages = Array.from({ length: document.numPages }, async (_, index) => {
    const { items } = await (await document.getPage(index + 1)).getTextContent();
    return items
      .map((item) => ('str' in item ? item.str : ''))
      .join(' ')
      .trim();
  });
  return Promise.all(pages);
}

/** One of the files in a Word file, which is a zip archive. */
async function readPacked(file: Download, name: string): Promise<string> {
  const bytes = readFileSync(await file.path());
  const start = bytes.lastIndexOf('PK\x03\x04', bytes.indexOf(name));
  const nameLength = bytes.readUInt16LE(start + 26) + bytes.readUInt16LE(start + 28);
  return inflateRawSync(bytes.subarray(start + 30 + nameLength)).toString();
}

/** The paragraphs of a Word file. */
async function readWord(file: Download): Promise<string[]> {
  const text = await readPacked(file, 'word/document.xml');
  return [...text.matchAll(/<w:p>.*?<\/w:p>/gs)].map(([paragraph]) =>
    paragraph
      .replace(/<[^>]+>/g, '')
      .replace(/&(amp|lt|gt|quot|apos);/g, (_, name) => entities[name] ?? '')
      .replace(/\s/g, ' ')
      .normalize(),
  );
}

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };
