import { expect, type Page, type Route, test } from '@playwright/test';
import { type FakePhone, installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { chapterWidths } from './chapter-widths.ts';
import { leaveTour } from './first-steps.ts';
import {
  button,
  comeToRest,
  demoVerse,
  editNote,
  goToScreen,
  openDemo,
  openReader,
  pageIsKept,
  showHotelPage,
  storedUnder,
  swipe,
} from './reader-page.ts';
import { topWord } from './top-word.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

test.describe('start', () => {
  test('a blocked app offers a restart and does not reload by itself', async ({ page }) => {
    let loads = 0;
    page.on('request', (request) => {
      if (request.isNavigationRequest()) loads += 1;
    });
    await page.route('**/assets/index-*.js', (route) => route.abort());
    await page.goto('/');
    await expect(page.getByRole('status')).toContainText(
      'Der Start dauert ungewöhnlich lange oder wurde unterbrochen. Bitte erneut starten.',
    );
    await expect(button(page, 'Erneut starten')).toBeVisible();
    expect(loads).toBe(1);
  });

  test('the boot screen is as dark as the page was', async ({ page }) => {
    await openReader(page);
    await button(page, 'Lesehilfe: Schrift vergrößern').click();
    await button(page, 'Nacht').click();
    await pageIsKept(page, /"theme":"night"/);
    // The app's code is on its way.
    await page.route('**/assets/index-*.js', () => {});
    await page.goto('/', { waitUntil: 'commit' });
    await expect(page.locator('#zaf-boot-fallback')).toHaveCSS(
      'background-color',
      'rgb(23, 21, 18)',
    );
    await expect(page.getByRole('status')).toHaveText('Die App wird geöffnet …');
  });

  test('code that does not arrive is missed in its place only, and comes once the network is back', async ({
    page,
  }) => {
    await openReader(page, '/?verse=luk.1.1');
    await page.locator('#luk-1-40').scrollIntoViewIfNeeded();
    await comeToRest(page);
    const place = await topWord(page);
    await page.route('**/*', showHotelPage);
    await goToScreen(page, 'Mehr');
    const missing = page.getByRole('alert').last();
    await expect(missing).toContainText('Sobald sie wieder da ist, geht es von selbst weiter.');
    await expect(page.getByRole('heading', { name: 'Darstellung' })).toBeVisible();
    await button(page, 'Fehler melden').click();
    await page.getByLabel('Was möchtest du uns mitteilen?').fill('Unterwegs geschrieben');
    await page.keyboard.press('Escape');

    await page.unroute('**/*');
    const tools = page.getByText('Textpakete verwalten');
    const restart = missing.getByRole('button', { name: 'App neu laden' });
    await tools.or(restart).waitFor();
    // Chromium up to 147 remembers what didn't arrive.
    if (await restart.isVisible()) await restart.click();
    await expect(tools).toBeVisible();
    await button(page, 'Fehler melden').click();
    await expect(page.getByLabel('Was möchtest du uns mitteilen?')).toHaveValue(
      'Unterwegs geschrieben',
    );
    await page.keyboard.press('Escape');
    await goToScreen(page, 'Bibel');
    await comeToRest(page);
    const found = await topWord(page, place);
    expect(found?.below).toBeGreaterThanOrEqual(0);
    // The tabs may have come back.
    expect(found?.below).toBeLessThanOrEqual((place?.below ?? 0) + 5);
  });

  test('the reader opens where it was left, or where the address says', async ({ page }) => {
    await openDemo(page);
    await demoVerse(page, 9).locator('.reading-verse-text').first().click();
    await pageIsKept(page, /"verseId":"demo-jhn-1-9"/);
    await openReader(page);
    await expect(demoVerse(page, 9)).toBeInViewport();
    expect(await page.evaluate(() => window.scrollY)).toBeGreaterThan(0);

    await openReader(page, '/?verse=JHN.1.2');
    await expect(page.locator('.verse-active')).toHaveCount(0);
    await openReader(page, '/?verse=jhn.1.2');
    await expect(page.locator('.verse-active')).toHaveId('demo-jhn-1-2');
  });
});

test('a link leads to its verse once, not back to it when the page is loaded anew', async ({
  page,
}) => {
  await openReader(page, '/?verse=jhn.3.16&from=friend');
  await expect(page).toHaveURL(/\/\?from=friend$/);
  await button(page, /^Nächstes Kapitel/).click();
  await expect(page.getByRole('heading', { name: 'Johannes 4' })).toBeVisible();
  await page.reload();
  await expect(page.locator('.bible-screen')).toHaveAttribute('aria-busy', 'false');
  await expect(page.getByRole('heading', { name: 'Johannes 4' })).toBeVisible();
});

test('a link leads to another verse of the chapter read last, too', async ({ page }) => {
  await openReader(page, '/?verse=luk.1.60');
  await expect
    .poll(() => page.evaluate(() => sessionStorage.getItem('brevanto-nt:page-read:v1')))
    .toContain('luk-1-');
  // The start holds the line read before for a quarter of a second; here for five.
  await page.addInitScript(() => {
    const now = performance.now.bind(performance);
    performance.now = () => now() / 20;
  });
  await openReader(page, '/?verse=luk.1.5');
  await comeToRest(page);
  await expect(page.locator('#luk-1-5')).toBeInViewport();
});

test('the page read last is there before the library is', async ({ page }) => {
  await openReader(page, '/?verse=jhn.3.16');
  await button(page, 'Markieren / Notiz').click();
  await page.getByText('Blau').click();
  await button(page, 'Auf diesem Gerät speichern').click();
  await pageIsKept(page, /"color":"blue"/);
  await page.addInitScript(() => {
    indexedDB.open = () => new EventTarget() as IDBOpenDBRequest;
  });
  await page.goto('/');
  await expect(page.locator('#john-3-16')).toBeInViewport();
  await expect(page.locator('#john-3-16')).toHaveAttribute('data-note-color', 'blue');
  await expect(button(page, /^Nächstes Kapitel|^Kein nächstes Kapitel/)).toBeDisabled();
});

test('the first start begins with the text, not with waiting', async ({ page }) => {
  await page.route('**/edition-*.json', () => {});
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Matthäus 1' })).toBeVisible();
  await expect(page.locator('.verse').first()).toContainText('Jesus Christus');
});

test('a first start whose connection breaks off goes on by itself', async ({ page }) => {
  const broken: ((route: Route) => Promise<void>)[] = [
    showHotelPage,
    // Busy with the text only.
    (route) =>
      route.request().url().endsWith('.json')
        ? route.fulfill({ status: 503, json: { message: 'Busy' } })
        : route.continue(),
    (route) => route.abort(),
  ];
  let failing = 0;
  await page.route('**/*', (route) =>
    route.request().resourceType() === 'fetch' && broken[failing]
      ? broken[failing]?.(route)
      : route.continue(),
  );
  await page.goto('/?verse=jhn.3.16', { waitUntil: 'commit' });
  const waiting = page.getByText('Sobald sie wieder da ist, lädt der Bibeltext von selbst weiter.');
  await expect(waiting).toBeVisible();
  while (++failing < broken.length) {
    await page.waitForRequest('**/edition-mat-*.json');
    await expect(waiting).toBeVisible();
  }
  await expect(page.locator('#john-3-16')).toBeInViewport({ timeout: 60_000 });
  await expect(page.locator('.bible-screen')).toHaveAttribute('aria-busy', 'false');
});

test('lost styles are asked for again before the app shows itself', async ({ page }) => {
  await page.route('**/mount-*.css', (route) => route.abort(), { times: 1 });
  // Another one, which some extension has put there, can't be had.
  await page.route('https://extension.example/**', (route) => route.abort());
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.head) return;
      observer.disconnect();
      const sheet = '<link rel="stylesheet" href="https://extension.example/style.css">';
      document.head.insertAdjacentHTML('beforeend', sheet);
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto('/');
  await expect(page.locator('.bottom-nav')).toHaveCSS('position', 'fixed');
});

test('a lost style sheet closes its own part of the app only', async ({ page }) => {
  await openReader(page);
  await page.route('**/VerseHits-*.css', (route) => route.abort());
  await goToScreen(page, 'Suche');
  await expect(page.getByRole('alert')).toContainText('Dieser Teil der App');
  await goToScreen(page, 'Studium');
  await button(page, /^Notizen und Lesezeichen/).click();
  await expect(page.getByText('Hier beginnen deine Notizen.')).toBeVisible();
});

test('whoever only scrolls comes back to the place, too', async ({ page }) => {
  await openReader(page, '/?verse=luk.1.1');
  await page.locator('#luk-1-40').scrollIntoViewIfNeeded();
  const before = await topWord(page);
  await pageIsKept(page, /"verseId":"luk-1-1"/);
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await pageIsKept(page, /"verseId":"luk-1-[34]\d"/);
  await openReader(page);
  const after = await topWord(page);
  expect(after?.verse).toBe(before?.verse);
});

for (const way of ['reloaded at once', 'closed after a rest']) {
  test(`reading goes on at the line where the page was ${way}`, async ({ context }) => {
    let page = await context.newPage();
    const verseTop = () =>
      page.locator('#john-3-13').evaluate((verse) => verse.getBoundingClientRect().top);
    await openReader(page, '/?verse=jhn.3.1');
    await openReader(page);
    await page.locator('#john-3-13').scrollIntoViewIfNeeded();
    await expect.poll(() => storedUnder(page, 'state')).toMatch(/"verseId":"john-3-1\d"/);
    // The saved verse stays in sight, but no longer where it was.
    await page.evaluate(() => scrollBy(0, 180));
    const before = await verseTop();
    if (way === 'reloaded at once') await page.reload();
    else {
      const line = await page.evaluate(() => `"scrollTop":${Math.floor(scrollY)}`);
      await expect
        .poll(() => page.evaluate(() => localStorage.getItem('brevanto-nt:page-read:v1')))
        .toContain(line);
      await page.close({ runBeforeUnload: true });
      page = await context.newPage();
      await openReader(page);
    }
    await expect(page.locator('.bible-screen')).toHaveAttribute('aria-busy', 'false');
    // The tabs are back, and the line may have moved below them.
    expect(Math.abs((await verseTop()) - before)).toBeLessThan(50);
  });
}

test('whoever stopped at a verse without text goes on with the next one that has some', async ({
  page,
}) => {
  for (const [address, verseId, next] of [
    ['jhn.8.3', 'john-8-3', 'Johannes 8,12'],
    ['jhn.7.53', 'john-7-53', 'Johannes 8,12'],
    ['mat.17.21', 'mat-17-21', 'Matthäus 17,22'],
    ['act.8.37', 'acts-8-37', 'Apostelgeschichte 8,38'],
    ['rom.16.24', 'rom-16-24', 'Römer 16,25'],
  ] as const) {
    await page.goto(`/?verse=${address}`);
    await expect.poll(() => storedUnder(page, 'state')).toContain(`"verseId":"${verseId}"`);
    await goToScreen(page, 'Start');
    const goOn = page.locator('.continue-reading');
    await expect(goOn.locator('strong')).toHaveText(next);
    await expect(goOn.locator('q')).not.toContainText('—');
  }
});

test('the page stands still while the library takes the place of the page read last', async ({
  page,
}) => {
  await openReader(page, '/?verse=luk.1.60');
  await pageIsKept(page, /"verseId":"luk-1-60"/);
  await page.addInitScript(() => {
    const places = new Set<number>();
    Object.assign(window, { places });
    requestAnimationFrame(function note() {
      if (document.querySelector('.scripture')) places.add(window.scrollY);
      requestAnimationFrame(note);
    });
  });
  await openReader(page);
  await comeToRest(page);
  const places = await page.evaluate(() => [
    ...(window as unknown as { places: Set<number> }).places,
  ]);
  expect(places).toHaveLength(1);
  expect(places[0]).toBeGreaterThan(1000);
});

test.describe('chapters', () => {
  test('the picker knows which books have a text', async ({ page }) => {
    await openReader(page);
    await button(page, /^Kapitel auswählen; aktuell/).click();
    await expect(page.locator('.book-list button')).toHaveCount(27);
    await page.getByRole('searchbox', { name: 'Buch suchen' }).fill('johannes');
    await page.locator('.book-list button').first().click();
    await button(page, 'Johannes 3').click();
    await expect(button(page, 'Nächstes Kapitel: Johannes 4')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Johannes 3' })).toBeVisible();
  });

  test('the list of books knows their short forms, and Enter takes the match', async ({ page }) => {
    await openReader(page);
    const search = page.getByRole('searchbox', { name: 'Buch suchen' });
    const books = page.locator('.book-list span');
    await button(page, /^Kapitel auswählen; aktuell/).click();
    await expect(page.getByRole('heading', { name: 'Buch auswählen' })).toBeFocused();
    await page.keyboard.type('Lk 15');
    await expect(search).toHaveValue('Lk 15');
    await expect(books).toHaveText('Lukas');
    await search.press('Enter');
    await expect(page.getByRole('heading', { name: 'Lukas 15' })).toBeVisible();
    await button(page, /^Kapitel auswählen; aktuell/).click();
    await search.fill('Gal');
    await search.press('Enter');
    await expect(button(page, 'Galater 6')).toBeVisible();
  });

  test('none is wider than a small phone, in the largest and widest print', async ({ page }) => {
    test.setTimeout(300_000);
    await page.setViewportSize({ width: 360, height: 740 });
    await openReader(page);
    await page.locator('.reader-tabs').getByText('Studium').click();
    await button(page, /^Lesehilfe/).click();
    await button(page, 'Extra groß').click();
    await button(page, 'Mono').click();
    await page.keyboard.press('Escape');
    const linesOfMarked = await page
      .locator('.marked-words')
      .evaluateAll((words) => words.map((element) => element.getClientRects().length));
    expect(new Set(linesOfMarked)).toEqual(new Set([1]));
    const widths = await chapterWidths(page);
    expect(widths.size).toBe(260);
    expect([...widths].filter(([, width]) => width > 360)).toEqual([]);
  });

  test('a swipe turns the page, a slow one does not', async ({ browser }) => {
    const page = await (await browser.newContext({ hasTouch: true, isMobile: true })).newPage();
    await openReader(page, '/?verse=luk.2.1');
    await swipe(page, { across: -60, down: 20, milliseconds: 950 });
    // From the third chapter it would only lead back to the second.
    await swipe(page, { across: 60, down: 20, milliseconds: 300 });
    await expect(button(page, 'Kapitel auswählen; aktuell Lukas 1')).toBeVisible();
  });
});

test('passages stand beside the verse that names them, one after the other', async ({ page }) => {
  await openReader(page, '/?verse=gal.1.15');
  await button(page, 'Studium').first().click();
  await button(page, 'Q1: Querverweise zu Vers 15').click();
  await button(page, /^1. Korinther 15,10/).click();
  const panel = page.locator('.q1-preview');
  await expect(panel.getByRole('status')).toHaveText('2 von 3 · 1. Korinther 15,10');
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Q1: Fensterhöhe ändern')).toBeFocused();

  const next = button(page, 'Nächster Querverweis');
  await next.click();
  await expect(next).toBeDisabled();
  await expect(next).toHaveAttribute('title', 'Letzter Querverweis');
  await panel.getByText('Hinweis zum Vergleich').click();
  await expect(panel).toContainText(
    'Vom Mutterleib an, bei Paulus Aussonderung und Berufung, bei Johannes Geistfüllung.',
  );

  // The verse moves up to stay above the panel, which the hint has made higher.
  const scrollTop = await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
    return window.scrollY;
  });
  await button(page, 'Querverweis maximieren').click();
  await expect(panel).toHaveRole('dialog');
  await page.keyboard.press('Escape');
  await expect(panel).toBeVisible();
  expect(await page.evaluate(() => window.scrollY)).toBe(scrollTop);

  const verse = panel.getByRole('link', { name: /^15 / });
  await verse.dblclick();
  await expect(panel).toBeVisible();
  await page.evaluate(() => getSelection()?.removeAllRanges());
  await verse.click();
  await expect(panel).toHaveCount(0);
  await expect(page.locator('#luk-1-15')).toBeInViewport();
  await button(page, 'Zurück zu Galater 1,15').click();
  await expect(page.locator('#gal-1-15')).toBeInViewport();
});

test.describe('verses', () => {
  test.beforeEach(({ page }) => openDemo(page));

  test('markers explain single words and stay out of copied text', async ({ page }) => {
    await expect(demoVerse(page, 5)).toContainText(
      'Platzhalter mit einem Beispielwort[1]. Dein endgültiger Wortlaut wird hier eingefügt.',
    );
    await button(page, 'Übersetzungsalternative 1 zu Beispielwort').click();
    await expect(page.getByRole('dialog')).toHaveText('od. alternative Formulierung folgt');
    await demoVerse(page, 2).locator('.reading-verse-text').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.locator('.verse-active')).toHaveCount(0);

    await demoVerse(page, 5).locator('.reading-verse-text').first().click();
    await button(page, 'Kopieren').click();
    await expect(page.getByText('Johannes 1,5 wurde kopiert.')).toBeVisible();
    expect(await clipboard(page)).toBe(
      'Johannes 1,5\nPlatzhalter mit einem Beispielwort. Dein endgültiger Wortlaut wird hier eingefügt.',
    );

    await page.evaluate(() => {
      const at = (number: number) => document.getElementById(`demo-jhn-1-${number}`) as Element;
      getSelection()?.setBaseAndExtent(at(4), 0, at(6), at(6).childNodes.length);
    });
    await page.keyboard.press('ControlOrMeta+c');
    expect(await clipboard(page)).toMatch(
      /^4 Platzhalter für Vers 4\. .*\n5 Platzhalter mit einem Beispielwort\. .*\n\nWeiterer Sinnabschnitt · Platzhalter\n\n6 Platzhalter für Vers 6\./,
    );
  });

  test('a note colours its verse, stays and can be shared', async ({ page }) => {
    const runs = demoVerse(page, 3).locator('.reading-verse-text');
    await expect(runs.first()).toHaveAccessibleDescription(
      'Vers auswählen; Kopieren, Markieren und Notiz anzeigen',
    );
    await runs.first().press('Enter');
    await button(page, 'Markieren / Notiz').click();
    await button(page, 'Auf diesem Gerät speichern').click();
    await expect(
      page.getByText('Markierung und Notiz auf diesem Gerät gespeichert.'),
    ).toBeVisible();
    await openReader(page);
    await expect(demoVerse(page, 3)).toHaveAttribute('data-note-color', 'gold');

    await button(page, 'Eigene Notiz zu Vers 3 bearbeiten').click();
    await page.getByRole('textbox', { name: 'Notiz' }).fill('Nachschlagen');
    await button(page, 'Auf diesem Gerät speichern').click();
    await button(page, 'Aktionen für Vers 3 öffnen').click();
    await button(page, 'Vers teilen').click();
    await page.getByLabel('Meine persönliche Notiz mit teilen').check();
    await expect(page.getByRole('textbox', { name: 'Text zum Teilen' })).toHaveValue(
      /\n\nMeine persönliche Notiz:\nNachschlagen$/,
    );
  });

  test('a word can have a note of its own', async ({ page }) => {
    await editNote(page, 3);
    await page.getByRole('group', { name: 'Wort auswählen' }).getByText('Vers').click();
    await page.getByText('Blau').click();
    await button(page, 'Auf diesem Gerät speichern').click();
    await expect(demoVerse(page, 3).locator('mark')).toHaveText('Vers');
    await expect(demoVerse(page, 3)).not.toHaveAttribute('data-note-color');
  });
});

test('who types a note at once writes into its field', async ({ page }) => {
  await openReader(page, '/?verse=jhn.3.16');
  await button(page, 'Markieren / Notiz').click();
  await expect(page.getByRole('textbox', { name: 'Notiz' })).toBeFocused();
  await page.keyboard.press('Escape');
  // Until it is gone it covers the button, and its field keeps the focus.
  await expect(page.locator('.note-editor')).toHaveCount(0);

  // Under a finger no keyboard comes up, and one that the tablet has writes all the same.
  await page.evaluate(() => {
    document.documentElement.dataset.readerInput = 'touch';
  });
  await button(page, 'Markieren / Notiz').evaluate((open: HTMLElement) => open.click());
  await expect(page.locator('.note-editor')).toBeFocused();
  await page.keyboard.type('Und so');
  await expect(page.getByRole('textbox', { name: 'Notiz' })).toHaveValue('Und so');
});

test('a selected verse keeps its lines', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await openReader(page, '/?verse=jhn.14.3');
  const verse = page.locator('#john-14-1');
  // Where its last line has got to.
  const end = async () => (await verse.locator('.alternative').last().boundingBox())?.x;
  const before = await end();
  await verse.locator('.reading-verse-text').first().click();
  await expect(page.locator('.verse-active')).toHaveId('john-14-1');
  expect(await end()).toBeCloseTo(before ?? 0);
});

test('the words to mark are those on the page, and marked they break like the others', async ({
  page,
}) => {
  await openReader(page, '/?verse=jas.5.4');
  await button(page, 'Markieren / Notiz').click();
  await page.getByRole('group', { name: 'Wort auswählen' }).getByText('Sebaoth').click();
  await button(page, 'Auf diesem Gerät speichern').click();
  await expect(page.locator('.scripture mark')).toHaveText('Sebaoth');
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(390);
});

test.describe('around the text', () => {
  test('the same word stays at the top, whatever changes around it', async ({ page }) => {
    await openReader(page, '/?verse=luk.1.40');
    const scrollTop = () => page.evaluate(() => window.scrollY);
    const arrival = await scrollTop();
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 125);
    await expect.poll(scrollTop).toBe(arrival + 125);
    const tabs = page.locator('.native-reader-mode-tabs');
    await expect(tabs).toHaveAttribute('data-hidden', 'true');
    const word = await topWord(page);

    // The tabs are back, and not over the line that was read.
    await goToScreen(page, 'Suche');
    await goToScreen(page, 'Bibel');
    await expect(tabs).toHaveAttribute('data-hidden', 'false');
    await comeToRest(page);
    const below = async () => (await topWord(page, word))?.below ?? Number.NaN;
    const before = await below();
    expect(before).toBeGreaterThanOrEqual(0);
    expect(before).toBeLessThan(50);

    const turn = async (width: number, height: number) => {
      await page.setViewportSize({ width, height });
      await comeToRest(page);
    };
    for (const change of [
      () => tabs.getByText('Studium').click(),
      () => tabs.getByText('Lesen').click(),
      () => button(page, 'Stelle beim Lesen suchen').click(),
      () => button(page, 'Lesesuche schließen').click(),
      ...Array.from({ length: 4 }, () => () => turn(844, 390).then(() => turn(390, 844))),
    ]) {
      await change();
      await comeToRest(page);
      // Pages scroll by whole pixels, letters stand between them.
      expect(Math.abs((await below()) - before)).toBeLessThanOrEqual(1);
    }

    await goToScreen(page, 'Mehr');
    await button(page, 'Weit').click();
    await goToScreen(page, 'Bibel');
    await comeToRest(page);
    expect(await below()).toBeCloseTo(before, -1);
  });

  test('the page is where it was at once after the interlinear view', async ({ page }) => {
    await openReader(page, '/?verse=luk.1.1');
    await page.locator('#luk-1-40').scrollIntoViewIfNeeded();
    const tabs = page.locator('.native-reader-mode-tabs');
    await tabs.getByText('Lesen').focus();
    await expect(tabs).toHaveAttribute('data-hidden', 'false');
    // A tab outside the window would be scrolled to.
    await comeToRest(page);
    const before = await page.evaluate(() => window.scrollY);
    await tabs.getByText('Interlinear').click();
    await expect(page.locator('.verse')).toHaveCount(0);
    const after = await tabs.getByText('Lesen').evaluate(async (tab: HTMLElement) => {
      tab.click();
      await new Promise(requestAnimationFrame);
      return window.scrollY;
    });
    expect(before).toBeGreaterThan(1000);
    expect(after).toBeCloseTo(before, 0);
  });

  test('quick taps make the text larger step by step, never smaller in between', async ({
    page,
  }) => {
    await openReader(page);
    await button(page, 'Lesehilfe: Schrift vergrößern').click();
    const sizes = await button(page, 'Schrift vergrößern').evaluate(async (larger: HTMLElement) => {
      const root = document.documentElement;
      const seen: number[] = [];
      const note = () => seen.push(Number.parseFloat(root.style.getPropertyValue('--reader-size')));
      new MutationObserver(note).observe(root, { attributeFilter: ['style'] });
      for (const pause of [5, 5, 500]) {
        larger.click();
        await new Promise((done) => setTimeout(done, pause));
      }
      return seen;
    });
    expect(new Set(sizes).size).toBe(3);
    expect(sizes).toEqual(sizes.toSorted((a, b) => a - b));
    // The chapter's heading stays in sight.
    expect(await page.evaluate(() => window.scrollY)).toBe(0);
  });

  test('back and Escape close one thing at a time', async ({ page }) => {
    await page.addInitScript(installFakePhone);
    await openReader(page, '/?verse=jhn.1.1');
    await leaveTour(page);
    const back = () =>
      page.evaluate(() => (globalThis as unknown as WithPhone).fakePhone.pressBack());
    await page.locator('.native-reader-mode-tabs button').nth(1).click();
    await page.locator('.note-q1').first().click();
    await page.locator('.q1-reference-list button:enabled').first().click();
    await button(page, /^Kapitel auswählen/).click();
    await back();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.locator('.q1-preview')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.locator('.q1-preview')).toHaveCount(0);

    await goToScreen(page, 'Mehr');
    await back();
    await expect(page.getByRole('heading', { name: 'Weiterlesen' })).toBeVisible();
    await back();
    const calls = await page.evaluate(() => (globalThis as unknown as WithPhone).fakePhone.calls);
    expect(calls.map(({ method }) => method)).toContain('minimizeApp');
  });

  test('an assistant can search the text and shows what it does', async ({ page }) => {
    await page.addInitScript(() => {
      Object.assign(navigator, {
        modelContext: { registerTool: (tool: object) => Object.assign(window, { tool }) },
      });
    });
    await openDemo(page);
    const search = (query: string) =>
      page.evaluate(
        (query) =>
          (window as unknown as WithTool).tool
            .execute({ query })
            .catch((error: Error) => error.message),
        query,
      );
    const refusal = 'Eine Suchanfrage mit 1 bis 200 Zeichen ist erforderlich.';
    expect(await search('a'.repeat(201))).toBe(refusal);
    expect(await search('  ')).toBe(refusal);
    expect(await search('Beispielwort')).toMatchObject({ scope: 'demo', count: 3 });
    await expect(page.getByRole('heading', { name: 'Suche' })).toBeVisible();
    await expect(page.getByRole('combobox')).toHaveValue('Beispielwort');
  });
});

test('neither bars nor messages cover the next step', async ({ page }) => {
  await openReader(page, '/?verse=2jn.1.13');
  await button(page, 'Markieren / Notiz').click();
  const message = await page.locator('.status-region').boundingBox();
  const save = await button(page, 'Auf diesem Gerät speichern').boundingBox();
  expect(message?.y).toBeLessThan(save?.y ?? 0);
  await page.keyboard.press('Escape');

  await page.evaluate(() => window.scrollTo(0, document.documentElement.scrollHeight));
  await button(page, /^Weiterlesen/).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(/3\. Johannes/);
});

interface WithPhone {
  fakePhone: FakePhone;
}

interface WithTool {
  tool: { execute(input: { query: string }): Promise<unknown> };
}
