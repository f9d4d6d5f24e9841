import { expect, type Page, test } from '@playwright/test';
import { demoTextPack } from '../src/core/demo-pack.ts';
import type { PersonalNote } from '../src/store/personal-data.ts';
import { goToScreen, openReader } from './reader-page.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const field = (page: Page) =>
  page.getByRole('combobox', { name: 'Bibelstelle oder Wörter suchen' });
const results = (page: Page) => page.locator('.web-indexed-results');
const status = (page: Page) => page.locator('.search-status');
const links = (page: Page) => page.locator('.search-reference-link');

/** The search screen of a fresh app, over the shipped edition. */
async function openSearch(page: Page): Promise<void> {
  await openReader(page);
  await goToScreen(page, 'Suche');
}

/** The same over the demo pack, with the given notes. */
async function openDemoSearch(page: Page, notes: Record<string, PersonalNote> = {}): Promise<void> {
  await openReader(page);
  await page.evaluate(
    ([library, notes]) =>
      new Promise<void>((resolve) => {
        const request = indexedDB.open('vessil-nt-reader');
        request.onsuccess = () => {
          const transaction = request.result.transaction('records', 'readwrite');
          const records = transaction.objectStore('records');
          records.put(library, 'library');
          const state = records.get('state');
          state.onsuccess = () => records.put({ ...state.result, notes }, 'state');
          transaction.oncomplete = () => {
            request.result.close();
            resolve();
          };
        };
      }),
    [{ current: demoTextPack, previous: null }, notes] as const,
  );
  await openSearch(page);
}

test.describe('over the demo pack', () => {
  test.beforeEach(({ page }) => openDemoSearch(page));

  test('words, exclusions, numbers and phrases', async ({ page }) => {
    for (const [query, count] of [
      ['Platzhalter', 17],
      ['Platzhalter -Vers', 3],
      ['drei', 1],
      ['"Vers 3"', 1],
    ] as const) {
      await field(page).fill(query);
      await expect(status(page)).toHaveText(`${count} Texttreffer`);
    }
    await field(page).fill('drei');
    await expect(links(page)).toHaveText(['Johannes 1,3']);
    await expect(page.locator('.search-match')).toHaveText(['3']);
  });

  test('classic mode completes a half-typed word and says so', async ({ page }) => {
    await page.getByText('Suchfilter').click();
    await page.getByRole('radio', { name: 'Klassisch' }).check();
    await page.getByText('Filter schließen').click();
    await field(page).fill('Beispielw');
    await expect(status(page)).toHaveText('3 Texttreffer · Vorschau: letztes Wort ergänzt');
    await field(page).fill('Beispielw*');
    await expect(status(page)).toHaveText('3 Texttreffer');
  });

  test('headings are searched on request', async ({ page }) => {
    await field(page).fill('Sinnabschnitt');
    await expect(results(page)).toContainText(
      'Keine Treffer. Prüfe die Suchwörter oder passe die Filter an.',
    );
    await page.getByText('Suchfilter').click();
    await page.getByLabel('Überschriften durchsuchen').check();
    await expect(links(page)).toHaveText(['Johannes 1,6']);
    await expect(results(page)).toContainText('Überschrift: Weiterer Sinnabschnitt · Platzhalter');
  });

  test('a range is one passage, and opens with all its verses marked', async ({ page }) => {
    await field(page).fill('Joh 1,3-5');
    await expect(links(page)).toHaveText(['Johannes 1,3–5']);
    await expect(status(page)).toHaveText('3 Verse');
    await page.getByRole('link', { name: /^4 / }).click();
    await expect(page.locator('.reader-card .search-hit')).toHaveCount(3);
  });

  test('study notes and alternatives have a search of their own', async ({ page }) => {
    await page.getByRole('button', { name: 'Studien & eigene Notizen' }).click();
    await page.getByLabel('Text durchsuchen').fill('Studiennotiz');
    await expect(links(page)).toHaveText(['Johannes 1,1', 'Johannes 1,5', 'Johannes 2,4']);
    await page.getByText('Suchoptionen').click();
    await page.getByLabel('Inhalt für die Suche wählen').selectOption('alternatives');
    await page.getByLabel('Text durchsuchen').fill('Formulierung');
    await expect(status(page)).toHaveText('3 Texttreffer · 0 Treffer in deinen Notizen');
  });

  test('a hit is copied with its reference', async ({ page }) => {
    await field(page).fill('drei');
    await page.getByRole('button', { name: 'Johannes 1,3: ganzen Vers kopieren' }).click();
    await expect(page.locator('.search-copy-button')).toHaveText('Kopiert');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
      'Johannes 1,3\nPlatzhalter für Vers 3. Der Bibeltext folgt von Ebrin.',
    );
    await expect(page.locator('.search-copy-button')).toHaveText('Kopieren');
  });
});

test('a word that stands only in an own note is found there', async ({ page }) => {
  const note: PersonalNote = {
    packId: 'nt-demo',
    verseId: 'demo-jhn-1-2',
    text: 'Erinnert an Großmutters Küche',
    quote: '',
    reference: 'Johannes 1,2',
    color: 'gold',
    updated: '2026-01-01T00:00:00.000Z',
  };
  await openDemoSearch(page, { 'nt-demo::demo-jhn-1-2': note });
  await page.getByRole('button', { name: 'Studien & eigene Notizen' }).click();
  await page.getByLabel('Text durchsuchen').fill('kuchen');
  await expect(status(page)).toHaveText('0 Texttreffer · 1 Treffer in deinen Notizen');
  await expect(page.locator('.search-match')).toHaveText(['Küche']);
});

test.describe('over the shipped edition', () => {
  test.beforeEach(({ page }) => openSearch(page));

  test('half-remembered verses stand in front', async ({ page }) => {
    for (const [query, verse] of [
      ['Glaube Hoffnung Liebe', '1. Korinther 13,13'],
      ['Licht der Welt', 'Johannes 8,12'],
      ['Kamel Nadelöhr', 'Matthäus 19,24'],
      ['Weg Wahrheit Leben', 'Johannes 14,6'],
    ] as const) {
      await field(page).fill(query);
      await expect
        .poll(async () => (await links(page).allTextContents()).slice(0, 3), { message: query })
        .toContain(verse);
    }
  });

  test('names of the Old Testament are words, too', async ({ page }) => {
    await field(page).fill('Jona');
    await expect(links(page).first()).toHaveText('Matthäus 12,39');
    await field(page).fill('Weisheit 2,18');
    await expect(page.getByRole('region', { name: 'LXX-Suchergebnisse' })).toBeVisible();
    await expect(results(page)).toBeHidden();
  });

  test('a book name asks whether the book or the word is meant', async ({ page }) => {
    await field(page).fill('Heb');
    await field(page).press('Enter');
    await expect(page.getByRole('option', { name: 'Suche Buch', selected: true })).toBeVisible();
    await field(page).press('ArrowDown');
    await field(page).press('Enter');
    await expect(status(page)).toContainText('Texttreffer');
    await field(page).fill('Heb');
    await field(page).press('Enter');
    await field(page).press('Enter');
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('Hebräer 1');
  });

  test('Escape in the field beside the chapter takes back a choice, then closes', async ({
    page,
  }) => {
    await goToScreen(page, 'Bibel');
    await page.getByRole('button', { name: 'Stelle beim Lesen suchen' }).click();
    const words = page.getByRole('combobox', { name: 'Stelle oder Wort' });
    await words.fill('Heb');
    await words.press('ArrowDown');
    const choice = page.getByRole('option', { name: 'Suche Buch', selected: true });
    await expect(choice).toBeVisible();
    await words.press('Escape');
    await expect(choice).toHaveCount(0);
    await expect(words).toHaveValue('Heb');
    await words.press('Escape');
    await expect(words).toHaveCount(0);
  });

  for (const [opener, name, view] of [
    ['Stelle beim Lesen suchen', 'Stelle oder Wort', 'ReaderQuickSearchPanel'],
    ['Suche', 'Bibelstelle oder Wörter suchen', 'NativeSearchPanel'],
  ] as const) {
    test(`typing at once after "${opener}" loses no letter, however late the code comes`, async ({
      page,
    }) => {
      await page.route(`**/assets/${view}-*.js`, async (route) => {
        await new Promise((resolve) => setTimeout(resolve, 700));
        await route.continue();
      });
      await page.setViewportSize({ width: 1280, height: 800 });
      await page.reload();
      await page.getByRole('button', { name: opener, exact: true }).first().click();
      await page.keyboard.type('verlorenes Schaf', { delay: 60 });
      await expect(page.getByRole('combobox', { name })).toHaveValue('verlorenes Schaf');
    });
  }

  test('a jump from the field beside the chapter leaves a way back', async ({ page }) => {
    await goToScreen(page, 'Bibel');
    const chapter = page.getByRole('heading', { level: 1 });
    await expect(chapter).toHaveText('Matthäus 1');
    await page.getByRole('button', { name: 'Stelle beim Lesen suchen' }).click();
    const words = page.getByRole('combobox', { name: 'Stelle oder Wort' });
    await words.fill('Joh 3,16');
    await words.press('Enter');
    await expect(chapter).toHaveText('Johannes 3');
    await page.getByRole('button', { name: 'Zurück zu Matthäus 1,1' }).click();
    await expect(chapter).toHaveText('Matthäus 1');
  });

  test('coming back, everything is as it was left', async ({ page }) => {
    await page.getByText('Suchfilter').click();
    await page.getByLabel('Umlaute unterscheiden').check();
    await page.getByText('Filter schließen').click();
    await field(page).fill('Gott');
    await expect(links(page)).toHaveCount(40);
    await page.locator('.search-more').scrollIntoViewIfNeeded();
    await expect(links(page)).toHaveCount(80);
    const hit = links(page).nth(50);
    await hit.scrollIntoViewIfNeeded();
    const place = await page.evaluate(() => window.scrollY);
    await hit.click();
    await expect(page.locator('.reader-card')).toBeVisible();

    await goToScreen(page, 'Suche');
    await expect(links(page)).toHaveCount(80);
    await expect.poll(() => page.evaluate(() => window.scrollY)).toBe(place);
    await expect(page.getByRole('img', { name: 'Filter geändert' })).toBeVisible();
  });

  test('the notes search comes back with its scope and place, and shows the words found', async ({
    page,
  }) => {
    await page.getByRole('button', { name: 'Studien & eigene Notizen' }).click();
    const words = page.getByLabel('Text durchsuchen');
    await words.fill('wärmte Licht');
    await expect(page.getByText('Wörtlich: am Licht')).toBeVisible();
    await page.getByText('Suchoptionen').click();
    await page.getByLabel('Inhalt für die Suche wählen').selectOption('SN1');
    await words.fill('Handschriften');
    await expect(page.locator('.search-result-hint .search-match').first()).toBeVisible();
    const hit = links(page).nth(8);
    await hit.scrollIntoViewIfNeeded();
    const place = await page.evaluate(() => window.scrollY);
    expect(place).toBeGreaterThan(0);
    await hit.click();
    await expect(page.locator('.reader-card')).toBeVisible();

    await goToScreen(page, 'Suche');
    await expect(page.getByLabel('Inhalt für die Suche wählen')).toHaveValue('SN1');
    await expect.poll(() => page.evaluate(() => window.scrollY)).toBe(place);
  });

  test('the arrow keys lead on to hits that are not shown yet', async ({ page }) => {
    await field(page).fill('Gott');
    await expect(links(page)).toHaveCount(40);
    await links(page).last().focus();
    await page.keyboard.press('ArrowDown');
    await expect(links(page).nth(40)).toBeFocused();
    await page.keyboard.press('ArrowUp');
    await expect(links(page).nth(39)).toBeFocused();
  });

  test('a hit answers at once, though the words in the field are selected', async ({ page }) => {
    await field(page).fill('Licht der Welt');
    await field(page).selectText();
    await links(page).first().press('ArrowDown');
    await expect(links(page).nth(1)).toBeFocused();
    await field(page).selectText();
    await results(page).getByRole('link').first().click();
    await expect(page.locator('.reader-card')).toBeVisible();
  });

  test('a worry finds the verses of its topic', async ({ page }) => {
    await page.getByRole('button', { name: 'Studien & eigene Notizen' }).click();
    await page.getByText('Suchoptionen').click();
    await page.getByRole('radio', { name: 'Nach Bedeutung' }).check();
    await page.getByLabel('Text durchsuchen').fill('Wie gehe ich mit Angst um?');
    await expect(links(page)).toHaveText([
      ...['Philipper 4,6', '1. Petrus 5,7', 'Matthäus 6,34', 'Johannes 14,27'],
    ]);
    await expect(page.locator('.search-result-hint')).toHaveText(
      Array(4).fill('Thematischer Vorschlag: Angst und Sorgen. Bitte im Zusammenhang lesen.'),
    );
    await page.getByLabel('Text durchsuchen').fill('Streit und Einheit');
    await expect(links(page)).toHaveCount(7);
    await expect(links(page).first()).toHaveText('Epheser 4,3');
  });
});

test('the page for wide windows has a large search page, where a place opens', async ({ page }) => {
  await openReader(page, '/studium.html');
  await goToScreen(page, 'Suche');
  const words = page.getByRole('combobox', { name: 'Bibelstelle oder Suchwörter' });
  await words.fill('Schwert Mund');
  await words.press('Enter');
  await expect(status(page)).toHaveText('4 Texttreffer');
  await words.fill('Schwerd');
  await words.press('Enter');
  await page.getByText('Suchoptionen').click();
  await page.getByRole('button', { name: 'Suche eingrenzen' }).click();
  await page.getByRole('checkbox', { name: 'Matthäus' }).uncheck();
  await page.getByRole('button', { name: 'Auswahl übernehmen' }).click();
  await page.getByRole('button', { name: 'Intelligente Suche versuchen' }).click();
  await expect(words).toBeFocused();
  await words.fill('Röm 8');
  await words.press('Enter');
  const chapter = page.getByRole('heading', { level: 1 });
  await expect(chapter).toHaveText('Römer 8');
  await goToScreen(page, 'Suche');
  await page.getByRole('button', { name: 'Zurück zum Bibeltext' }).click();
  await expect(chapter).toHaveText('Römer 8');
});

test('a search waits for a text that is still loading', async ({ page }) => {
  let deliver = () => {};
  const delivered = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  await page.route('**/assets/*edition*', async (route) => {
    await delivered;
    await route.continue();
  });
  await page.goto('/');
  await goToScreen(page, 'Suche');
  for (const query of ['Nikodemus', 'Joh 3,1']) {
    await field(page).fill(query);
    await expect(status(page)).toHaveText('Die Suche beginnt, sobald der Bibeltext geladen ist.');
  }
  deliver();
  await expect(links(page)).toHaveText(['Johannes 3,1'], { timeout: 60_000 });
});

test.describe('searching in the background', () => {
  test('typing fast asks the worker once', async ({ page }) => {
    await page.addInitScript(() => {
      const queries: string[] = [];
      Object.assign(window, { queries });
      const post = Worker.prototype.postMessage;
      Worker.prototype.postMessage = function (message: { type: string; query: string }) {
        if (message.type === 'search') queries.push(message.query);
        post.call(this, message);
      };
    });
    await openSearch(page);
    // Typed inside the page: between two keys from outside, a busy machine may pause for too long.
    await field(page).evaluate((input: HTMLInputElement) => {
      for (const letter of 'Gnade') {
        input.setRangeText(letter, input.value.length, input.value.length, 'end');
        input.dispatchEvent(new InputEvent('input', { bubbles: true }));
      }
    });
    await expect(results(page)).toHaveAttribute('data-search-engine', 'worker');
    expect(await page.evaluate(() => Reflect.get(window, 'queries'))).toEqual(['Gnade']);
  });

  test('without a worker the same is found', async ({ page }) => {
    await page.route('**/*search.worker*', (route) => route.abort());
    await openDemoSearch(page);
    await field(page).fill('Platzhalter -Vers');
    await expect(results(page)).toHaveAttribute('data-search-engine', 'fallback');
    await expect(status(page)).toHaveText('3 Texttreffer');
  });
});
