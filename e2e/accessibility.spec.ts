import { expect, type Page, test } from '@playwright/test';
import axe from 'axe-core';
import { comeToRest, goToScreen, openReader } from './reader-page.ts';

const themes = { Papier: 'paper', Hell: 'light', Nacht: 'night' };

for (const [name, theme] of Object.entries(themes)) {
  test(`nothing serious on any screen in the theme ${name}`, async ({ browser }) => {
    test.slow();
    const context = await browser.newContext({ bypassCSP: true });
    const page = await context.newPage();
    await openReader(page, '/?verse=jhn.1.3');
    await page.getByRole('button', { name: 'Lesehilfe: Schrift vergrößern' }).click();
    await page.getByRole('button', { name }).click();
    await expect(page.locator('html')).toHaveAttribute('data-reader-theme', theme);
    await page.addScriptTag({ content: axe.source });

    const faults: Record<string, string[]> = {};
    const check = async (place: string) => {
      await expect(page.locator('.screen-loading')).toHaveCount(0);
      await comeToRest(page);
      const found = await seriousFaults(page);
      if (found.length > 0) faults[place] = found;
    };
    await check('Lesehilfe');
    await page.keyboard.press('Escape');
    await check('Lesen');
    await page.locator('.native-reader-mode-tabs button').nth(1).click();
    await check('Studium im Kapitel');
    await page.locator('.note-sn1').first().click();
    await check('Studiennotiz');
    await page.getByRole('button', { name: 'Notiz schließen' }).click();
    await page.locator('.lxx-reference-box').first().click();
    await check('LXX-Vergleich');
    await page.getByRole('button', { name: 'Schließen', exact: true }).click();
    await page.locator('.study-marker.note-q1').first().click();
    await check('Querverweise');
    await page.locator('.q1-reference-list button').first().click();
    await check('Querverweis im Vergleich');
    await page.getByRole('button', { name: 'Querverweis schließen' }).click();
    await page.getByRole('button', { name: 'Studienhinweise auswählen' }).click();
    await page.getByRole('button', { name: 'Nur LXX' }).click();
    await check('Stellenübersicht');
    await page.getByRole('button', { name: /^Johannes 1,1 / }).click();
    await check('Stelle der Übersicht');
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Markieren / Notiz' }).click();
    await check('Notiz schreiben');
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: /^Kapitel auswählen/ }).click();
    await check('Buch auswählen');
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Zeichen und Bedienung erklären' }).click();
    await check('Hilfe');
    await page.keyboard.press('Escape');
    await goToScreen(page, 'Studium');
    await page.getByRole('button', { name: 'LXX-Bibliothek' }).click();
    await check('LXX-Bibliothek');
    await page.keyboard.press('Escape');
    for (const screen of ['Start', 'Studium', 'Suche', 'Mehr']) {
      await goToScreen(page, screen);
      await check(screen);
    }
    for (const [screen, opener] of [
      ['Start', 'Kurzanleitung öffnen'],
      ['Mehr', 'Ansatz & Hintergrund öffnen'],
      ['Mehr', 'Fehler melden'],
      ['Mehr', 'Rechtliches öffnen'],
    ] as const) {
      await goToScreen(page, screen);
      await page.getByRole('button', { name: opener }).click();
      await check(opener);
      await page.keyboard.press('Escape');
    }
    await goToScreen(page, 'Studium');
    await page.getByRole('button', { name: 'Dokumente & Ausarbeitungen' }).click();
    await check('Bibliothek');
    await page.getByRole('button', { name: 'Dokument öffnen' }).click();
    await expect(page.locator('.document-page-pane canvas[style]')).toBeVisible();
    await check('Dokument');
    await page.setViewportSize({ width: 1280, height: 800 });
    await openReader(page, '/studium.html?verse=jhn.1.3');
    await page.addScriptTag({ content: axe.source });
    await page.getByText('Speichern & Exportieren').click();
    await check('Studienplatz');
    expect(faults).toEqual({});
  });
}

test('who wants no motion gets a change at once, also where the app measures it', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openReader(page);
  const size = await page.locator('.scripture').evaluate((text) => {
    document.documentElement.style.setProperty('--reader-size', '40px');
    return getComputedStyle(text).fontSize;
  });
  expect(size).toBe('40px');
});

test('who listens to a chapter hears whole verses, with one control for each', async ({ page }) => {
  await openReader(page, '/?verse=rom.8.28');
  await expect(wordsOf(page, 'rom-8-28')).toBeFocused();
  await expect(wordsOf(page, 'rom-8-28')).toHaveAccessibleDescription(/^Römer 8,28; /);
  await expect(page.locator('#rom-8-30')).toMatchAriaSnapshot(`
    - button "Aktionen für Vers 30 öffnen"
    - text: /^Und wen er .+ gerecht gesprochen; wen .+ verherrlicht\\.$/
  `);
  await page.keyboard.press('Tab');
  await wordsOf(page, 'rom-8-30').press(' ');
  await expect(page.locator('.verse-active')).toHaveId('rom-8-30');

  await page.locator('#rom-8-28 .alternative').press('Enter');
  await expect(page.getByRole('dialog')).toHaveAccessibleDescription(/^od\. lässt er alles/);
});

test('the keyboard goes along with the reader, not back to the top of the page', async ({
  page,
}) => {
  await openReader(page, '/?verse=rom.8.28');
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name }).first().press('Enter');

  await goToScreen(page, 'Start');
  await press(/^Römer 8,28/);
  await expect(wordsOf(page, 'rom-8-28')).toBeFocused();

  await goToScreen(page, 'Start');
  await page.getByRole('combobox').fill('Joh 8,3');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: /^Zusatzüberlieferung/ })).toBeFocused();

  await goToScreen(page, 'Start');
  await page.getByRole('combobox').fill('Auserwählte anklagen');
  await page.keyboard.press('Enter');
  await expect(page.locator('.search-status')).toBeFocused();
  await press('Römer 8,33 im Lesetext öffnen');
  await expect(wordsOf(page, 'rom-8-33')).toBeFocused();

  await press('Markieren / Notiz');
  await press('Auf diesem Gerät speichern');
  await goToScreen(page, 'Start');
  await press('Alle Notizen und Lesezeichen');
  await expect(heading('Gedanken am Text')).toBeFocused();
  await press('Notiz Römer 8,33 bearbeiten');
  await press('Notiz und Markierung löschen');
  await page
    .getByRole('alertdialog')
    .getByRole('button', { name: /löschen/i })
    .press('Enter');
  await expect(heading('Hier beginnen deine Notizen.')).toBeFocused();

  await goToScreen(page, 'Bibel');
  await press(/^Weiterlesen/);
  await expect(heading('Römer 9')).toBeFocused();

  await goToScreen(page, 'Mehr');
  const smaller = page.getByRole('button', { name: 'Schrift verkleinern' });
  while (await smaller.isEnabled()) await smaller.press('Enter');
  await expect(smaller).toBeFocused();
});

test('who uses a control that goes stays in its panel or list, at a text', async ({ page }) => {
  await openReader(page, '/?verse=jud.1.11');
  const control = (name: string | RegExp) => page.getByRole('button', { name }).first();
  await page.locator('.native-reader-mode-tabs button').nth(1).click();
  for (const name of ['Studienhinweise auswählen', 'Nur LXX', /^Judas 1,11/, /^Arithmoi 22,7/]) {
    await control(name).press('Enter');
    await comeToRest(page);
  }
  await expect(page.locator('.lxx-card')).toBeFocused();
  await control(/^LXX-Stelle auswählen/).press('Enter');
  await page.getByRole('list', { name: 'LXX-Stellen' }).getByRole('button').first().press('Enter');
  await expect(control('LXX-Stelle auswählen: Gen 4,8')).toBeFocused();

  await goToScreen(page, 'Suche');
  await control('Jesus Brot Lebens').press('Enter');
  await expect(page.locator('.search-status')).toBeFocused();
  await page.getByRole('combobox').fill('LXX 1Kgt');
  await control('Weitere Texte anzeigen').press('Enter');
  await expect(page.locator('.lxx-record:focus')).toHaveCount(1);
});

test('no step of the keyboard ends under a bar', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openReader(page, '/?verse=rom.8.28');
  const covered: string[] = [];
  for (let step = 0; step < 60; step++) {
    await page.keyboard.press(step < 25 ? 'Shift+Tab' : 'Tab');
    const name = await page.evaluate(() => {
      const { activeElement } = document;
      const [box] = activeElement?.getClientRects() ?? [];
      const above = box && document.elementFromPoint(box.left + 2, box.top + box.height / 2);
      return activeElement?.contains(above ?? null) ? null : activeElement?.textContent;
    });
    if (name) covered.push(name);
  }
  expect(covered).toEqual([]);
});

/** The keyboard stops once at each verse, at its first words. */
const wordsOf = (page: Page, verse: string) =>
  page.locator(`#${verse} .reading-verse-text`).first();

function seriousFaults(page: Page): Promise<string[]> {
  return page.evaluate(async () => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({
      // Our names say what a control does ("Schrift vergrößern"), not always the sign on it ("A+").
      rules: { 'label-content-name-mismatch': { enabled: false } },
    });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) =>
        nodes.slice(0, 3).map((node) => `${id}: ${node.html.slice(0, 160)}`),
      );
  });
}
