import { expect, type Page, test } from '@playwright/test';
import { button, goToScreen, openReader, pageIsKept } from './reader-page.ts';

test.use({ viewport: { width: 1280, height: 800 } });

const tabs = (page: Page) =>
  page.getByRole('tablist', { name: 'Geöffnete Studieninhalte' }).getByRole('tab');
const noteMarker = (page: Page) => button(page, 'SN2: Studiennotiz zu Vers 1').first();

async function openStudyPage(page: Page) {
  await openReader(page, '/studium.html');
  await page.locator('.reader-tabs').getByText('Studium').click();
}

test('study material opens as a tab beside the text, by keyboard as well', async ({ page }) => {
  await openStudyPage(page);
  const workspace = page.getByRole('complementary', { name: 'Studienplatz' });
  await expect(tabs(page)).toHaveText(['Schnellvergleich']);

  await noteMarker(page).focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(tabs(page)).toHaveText(['SN2 · Matthäus 1,1']);
  await expect(workspace.locator('.web-study-content')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(noteMarker(page)).toBeFocused();

  // From passage to passage the arrow stays under the finger.
  await button(page, 'Q1: Querverweise zu Vers 1').click();
  await expect(tabs(page)).toHaveText([/^Q1 · /]);
  const passage = await tabs(page).innerText();
  const next = button(page, 'Nächster Querverweis');
  await next.press('Enter');
  await expect(tabs(page)).not.toHaveText([passage]);
  await expect(next).toBeFocused();

  await button(page, 'Studienplatz maximieren').click();
  await expect(page.getByRole('dialog', { name: 'Studienplatz' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(workspace).toBeVisible();

  await tabs(page).press('Delete');
  await expect(workspace).toContainText('Lesen und vergleichen');
  await button(page, 'Schnellvergleich öffnen').click();
  await expect(page.getByLabel('Schnellvergleich: Stelle oder Wörter')).toBeFocused();
  await page.keyboard.type('Licht der Welt');
  await expect(workspace.getByText(/^[1-9]\d* Treffer/)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Schnellvergleich öffnen')).toBeFocused();
});

test('in a narrow window the workspace is a page of its own', async ({ page }) => {
  await openStudyPage(page);
  await page.setViewportSize({ width: 900, height: 800 });
  await noteMarker(page).click();
  const note = page.getByRole('dialog', { name: 'SN2 · Studiennotiz' });
  await expect(note).toBeVisible();
  await page.locator('.reader-card .reading-verse-text').first().click();
  await expect(page.locator('.verse').first()).toHaveAttribute('aria-current', 'location');
  await expect(note).toBeVisible();
  await button(page, 'Schnellvergleich öffnen').click();
  const workspace = page.getByRole('dialog', { name: 'Studienplatz' });
  await expect(workspace.getByRole('searchbox')).toBeFocused();
  // Round and round inside, past what is folded away.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(workspace.getByRole('button').first()).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(workspace.locator('summary').last()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(workspace).toBeHidden();

  // Whoever goes to a verse wants to see it.
  await button(page, 'Schnellvergleich öffnen').click();
  await workspace.getByRole('searchbox').fill('Gal 4,19');
  await button(page, 'Galater 4,19 im Kapitel öffnen').click();
  await expect(page.locator('#gal-4-19')).toBeInViewport();
  await expect(workspace).toBeHidden();
});

test('a chapter begins with the signs that it keeps once the whole book is here', async ({
  page,
}) => {
  await openReader(page, '/studium.html?verse=rom.8.20');
  await pageIsKept(page, /rom-8-20/);
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      const signs = document.querySelectorAll('.scripture .key-term-marker').length;
      if (signs === 0) return;
      document.documentElement.dataset.firstSigns = String(signs);
      observer.disconnect();
    }).observe(document, { subtree: true, childList: true });
  });
  await openReader(page, '/studium.html');
  const signs = await page.locator('.scripture .key-term-marker').count();
  await expect(page.locator('html')).toHaveAttribute('data-first-signs', String(signs));
});

test('both pages show the same reader’s work, and the workspace belongs to one', async ({
  page,
}) => {
  await openStudyPage(page);
  await button(page, 'Kapitel-Lesezeichen setzen').click();
  await expect(button(page, 'Kapitel-Lesezeichen entfernen')).toBeVisible();
  await openReader(page);
  await expect(button(page, 'Kapitel-Lesezeichen entfernen')).toBeVisible();
  await page.locator('.reader-tabs').getByText('Studium').click();
  await noteMarker(page).click();
  await expect(page.getByRole('dialog', { name: 'SN2 · Studiennotiz' })).toBeVisible();
  await expect(page.getByText('Studienplatz')).toHaveCount(0);
});

test('the whip of John 2:15 is a picture of the reader’s own page', async ({ page }) => {
  const whip = button(page, 'B1: Geißel aus Stricken zu Vers 15');
  await openReader(page, '/?verse=jhn.2.15');
  await page.locator('.reader-tabs').getByText('Studium').click();
  await expect(whip).toBeVisible();
  await openReader(page, '/studium.html?verse=jhn.2.15');
  await expect(button(page, /^B1: .* zu Vers 14$/)).toBeVisible();
  await expect(whip).toHaveCount(0);
});

test('wide windows lead to the workspace and back, at the verse that is read', async ({ page }) => {
  await openReader(page, '/?verse=rom.9.33');
  const verse = page.locator('#rom-9-14');
  await verse.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await goToScreen(page, 'Studium');
  await page.getByRole('link', { name: 'Studienplatz' }).click();
  await expect(tabs(page)).toHaveText(['Schnellvergleich']);
  await expect(verse).toBeInViewport();
  await goToScreen(page, 'Mehr');
  await page.getByRole('link', { name: 'Studienplatz verlassen' }).click();
  await expect(verse).toBeInViewport();
  await expect(tabs(page)).toHaveCount(0);

  await page.setViewportSize({ width: 800, height: 700 });
  await goToScreen(page, 'Studium');
  await expect(page.getByRole('heading', { name: 'Studium' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Studienplatz' })).toHaveCount(0);
});
