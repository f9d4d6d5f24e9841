import { expect, type Page, test } from '@playwright/test';
import { button, goToScreen, openReader, swipe } from './reader-page.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const comparison = (page: Page) => page.getByRole('dialog', { name: 'LXX-Vergleich' });

async function study(page: Page, verse: string) {
  await openReader(page, `/?verse=${verse}`);
  await button(page, 'Studium').first().click();
}

test('a verse leads to its passage in Greek and German, and back to its marker', async ({
  page,
}) => {
  await study(page, 'act.2.21');
  const marker = button(page, /^LXX-Vergleich Joel 3,1–5 zu Apostelgeschichte 2,17–21/);
  await expect(marker).toHaveText('AT · LXX · Joel 3,1 +4 weitere Verse AT-Zitat');
  await marker.click();
  await expect(comparison(page).locator('.lxx-verse-pair')).toHaveCount(5);
  await expect(comparison(page)).toContainText('Gemeinsamer Bezug zu Apg 2,17–21.');
  for (const percent of [120, 140, 160, 180, 200]) {
    await button(page, 'LXX: Text vergrößern').click();
    await expect(comparison(page)).toContainText(`${percent}%`);
  }
  await expect(button(page, 'LXX: Text vergrößern')).toBeDisabled();
  await button(page, 'Schließen').click();
  await expect(marker).toBeFocused();
});

test('a passage that a note names in a sentence opens, though its verse shows none', async ({
  page,
}) => {
  await study(page, '1co.2.13');
  await button(page, 'SN2: Studiennotiz zu Vers 13').click();
  await button(page, 'AT/LXX-Stelle Gen 41,12 öffnen').click();
  await expect(comparison(page)).toContainText('συνέκρινεν ἡμῖν');
});

test('a swipe leads to the next passage, and the tap after it opens nothing', async ({
  browser,
}) => {
  const context = await browser.newContext({
    hasTouch: true,
    isMobile: true,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  await study(page, 'mat.2.6');
  await button(page, /^AT · LXX · Micha 5,1.* zu Matthäus 2,5–6, Stellen aufklappen$/).tap();
  await button(page, /2\. Königtümer 5,2/).tap();
  await expect(comparison(page)).toContainText(
    'Zitatbestandteil: Die Aussage über den Hirten Israels',
  );
  await swipe(page, { across: 60, down: 0, milliseconds: 200 });
  await expect(comparison(page)).toContainText('1 / 2');
  await expect(comparison(page)).toContainText('Bethlehem');
  await swipeAndTap(page, '.lxx-entry-chooser');
  await expect(comparison(page)).toContainText('2 / 2');
  await expect(page.getByRole('list', { name: 'LXX-Stellen' })).toBeHidden();
  await expect(button(page, 'Nächste LXX-Stelle')).toBeDisabled();
});

/** A finger to the left, and at once the click that browsers make of it when it is lifted. */
function swipeAndTap(page: Page, selector: string): Promise<void> {
  return page.evaluate((selector) => {
    const target = document.querySelector('.lxx-dialog-body') as Element;
    for (const [type, clientX] of [
      ['touchstart', 250],
      ['touchmove', 190],
      ['touchend', 190],
    ] as const) {
      const touch = new Touch({ identifier: 1, target, clientX, clientY: 400 });
      const touches = type === 'touchend' ? [] : [touch];
      target.dispatchEvent(
        new TouchEvent(type, { bubbles: true, touches, changedTouches: [touch] }),
      );
    }
    const click = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 });
    document.querySelector(selector)?.dispatchEvent(click);
  }, selector);
}

test('an address gives texts to copy and leads to the verses that take them up', async ({
  page,
}) => {
  await openReader(page);
  await goToScreen(page, 'Suche');
  const results = page.getByRole('region', { name: 'LXX-Suchergebnisse' });
  const field = page.getByRole('combobox', { name: 'Bibelstelle oder Wörter suchen' });
  await field.fill('Jes 9,1-3');
  await expect(results).toContainText('2 Texte / Fassungen');
  await expect(results).toContainText('Nicht vollständig enthalten: Jes 9,3.');
  const library = button(page, 'LXX-Bibliothek öffnen');
  await field.fill('Psalm 22');
  await expect(library).toBeVisible();
  await field.fill('Kohelet 3,1');
  await expect(results).toContainText('Nicht vollständig enthalten: Ekk 3,1.');
  await expect(library).toBeHidden();
  await field.fill('Weis 2,18 (LXX)');
  await button(page, /^Weish 2,18 .+ kopieren$/).click();
  await expect(results).toContainText('Weish 2,18 kopiert.');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /^Weish 2,18 · LXX · H\. B\. Swete \(1909–1930\)\nWeish 2,18\n\p{Script=Greek}.+\n[A-Z].+$/u,
  );
  await button(page, 'Matthäus 27,43 öffnen').click();
  await expect(page.locator('#mat-27-43')).toBeInViewport();
});

test('the library shows a book page by page', async ({ page }) => {
  await openReader(page);
  await goToScreen(page, 'Studium');
  await button(page, /^LXX-Bibliothek/).click();
  const library = page.getByRole('dialog', { name: 'LXX-Bibliothek' });
  await library.getByText('Ezekiel').click();
  await expect(library).toContainText('1 / 3');
  await button(page, 'Weitere Stellen in Hesekiel').click();
  await button(page, /^Weitere Stellen in/).click();
  await expect(library).toContainText('3 / 3');
  await expect(button(page, /^Weitere Stellen in/)).toBeDisabled();
  await library.getByRole('searchbox').fill('Dan 7,13');
  await expect(library).toContainText('1 Buch · 2 Texte und Fassungen');
});
