import { expect, type Route, test } from '@playwright/test';
import {
  button,
  comeToRest,
  demoVerse,
  goToScreen,
  openDemo,
  openReader,
  pageIsKept,
  showHotelPage,
} from './reader-page.ts';
import { topWord } from './top-word.ts';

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
    // Somebody looks something up before going on.
    await goToScreen(page, 'Bibel');
    await goToScreen(page, 'Mehr');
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

test('what is asked of the whole text waits for it on a first start', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.route('**/edition-*.json', () => {});
  for (const path of ['/', '/studium.html']) {
    await page.goto(path);
    await page.locator('.reader-tabs').getByText('Studium').click();
    if (path !== '/') {
      await page.getByLabel('Schnellvergleich: Stelle oder Wörter').fill('Gnade');
      await expect(page.getByText(/^Die Suche beginnt, sobald der Bibeltext/)).toBeVisible();
    }
    await button(page, 'Studienhinweise auswählen').click();
    await button(page, /^Nur SN2/).click();
    await expect(page.getByLabel('Anzeigen in')).toBeVisible();
    await comeToRest(page);
    await expect(page.getByText('Stellen werden zusammengestellt …')).toBeVisible();
  }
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
