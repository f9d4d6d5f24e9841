import { expect, type Page, test } from '@playwright/test';
import { button, comeToRest, openReader, swipe } from './reader-page.ts';
import { putFingersOn } from './surfaces/fingers.ts';

async function openPictures(page: Page, verse: string, marker: string) {
  await openReader(page, `/?verse=${verse}`);
  await button(page, 'Studium').first().click();
  await button(page, marker).click();
}

test('a verse leads to its picture, which grows up to three times its size', async ({ page }) => {
  const marker = 'B1: Judäa, Samaria und Galiläa ansehen zu Vers 3';
  await openPictures(page, 'jhn.4.3', marker);
  const dialog = page.getByRole('dialog', { name: 'B1 · Judäa, Samaria und Galiläa' });
  const picture = dialog.getByRole('img', { name: /^Karte vom Mittelmeer/ });
  await expect(picture).toBeVisible();
  const width = async () => (await picture.boundingBox())?.width ?? 0;
  const fitted = await width();
  expect(fitted).toBeCloseTo(390); // From edge to edge: a phone has no room to spare for letters.
  await button(page, 'Bild vergrößern').click();
  await expect(dialog.getByText('125%')).toBeVisible();
  for (let step = 0; step < 7; step += 1) await button(page, 'Bild vergrößern').click();
  await expect(button(page, 'Bild vergrößern')).toBeDisabled();
  expect(await width()).toBeCloseTo(3 * fitted, -1);
  await button(page, 'Einpassen').click();
  await expect(dialog.getByText('100%')).toBeVisible();
  await button(page, 'Bild schließen').click();
  await expect(button(page, marker)).toBeFocused();
});

test('on a phone held sideways all of a fitted picture has room below the heading', async ({
  page,
}) => {
  await page.setViewportSize({ width: 740, height: 360 });
  await openPictures(page, 'mat.2.11', 'B1: Weihrauch und Myrrhe ansehen zu Vers 11');
  await button(page, 'Einpassen').click();
  const [picture, heading, sheet] = await Promise.all(
    ['.study-image-frame', '.study-image-heading', '.study-image-dialog .study-sheet-content'].map(
      (part) => page.locator(part).evaluate((element) => element.getBoundingClientRect().toJSON()),
    ),
  );
  expect(picture.height).toBeLessThanOrEqual(sheet.bottom - heading.bottom);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true, isMobile: true });

  test('a swipe leads to the next view, but moves a picture that is enlarged', async ({ page }) => {
    await openPictures(
      page,
      'mat.11.24',
      'B1: Städte in Galiläa und an der Küste ansehen zu Vers 24',
    );
    const position = page.getByText(/^Ansicht \d von 2/);
    const toNext = () => swipe(page, { across: -120, down: 0, milliseconds: 200 });
    await expect(position).toHaveText('Ansicht 1 von 2: Galiläa und die Küste');
    await button(page, 'Bild vergrößern').tap();
    await toNext();
    await expect(position).toContainText('Ansicht 1');
    await button(page, 'Einpassen').tap();
    await toNext();
    await expect(position).toHaveText('Ansicht 2 von 2: Chorazin, Betsaida und Kapernaum');
  });

  test('two fingers enlarge a picture, and a third one takes nothing back', async ({ page }) => {
    await openPictures(page, 'tit.1.5', 'B1: Städte auf Kreta ansehen zu Vers 5');
    const picture = page.getByRole('dialog').getByRole('img');
    await expect(picture).toBeVisible();
    await comeToRest(page);
    const { y = 0, height = 0 } = (await picture.boundingBox()) ?? {};
    const middle = y + height / 2;
    const fingers = await putFingersOn(page);
    const apart = (distance: number) => [
      { x: 195 - distance / 2, y: middle },
      { x: 195 + distance / 2, y: middle },
    ];
    await fingers.press(...apart(100));
    await fingers.move(...apart(150));
    await expect.poll(async () => (await picture.boundingBox())?.width).toBeCloseTo(585);
    await fingers.press(...apart(150), { x: 195, y: middle + 40 });
    await fingers.lift();
    await expect(page.getByText('150%')).toBeVisible();
  });
});

test('without its picture the dialog still explains, and who comes back to it tries it again', async ({
  page,
}) => {
  const file = '**/karte-staedte-in-galilaea.svg*';
  await page.route(file, (route) => route.abort());
  await openPictures(
    page,
    'mat.11.24',
    'B1: Städte in Galiläa und an der Küste ansehen zu Vers 24',
  );
  const failure = page.getByRole('alert');
  await expect(failure).toHaveText(
    'Das Bild konnte nicht geladen werden. Bitte die Ansicht schließen und erneut öffnen.',
  );
  await page.getByText('Bildbeschreibung lesen').click();
  await expect(page.getByText(/^Karte /)).toBeVisible();
  await expect(button(page, 'Bild vergrößern')).toBeEnabled();
  await page.unroute(file);
  await button(page, 'Nächste Ansicht').click();
  await expect(failure).toHaveCount(0);
  await button(page, 'Vorherige Ansicht').click();
  await expect(page.getByRole('img', { name: /^Karte / })).toBeVisible();
});

test('the overview leads from picture to picture', async ({ page }) => {
  await openReader(page, '/?verse=mat.11.24');
  await button(page, 'Studium').first().click();
  await button(page, 'Studienhinweise auswählen').click();
  await button(page, 'Nur B1 · Bilder').click();
  // Above a panel that has the whole window, too.
  await button(page, 'Stellenübersicht maximieren').click();
  await expect(page.locator('.study-overview')).toHaveCSS('height', '844px');
  await page.getByRole('button', { name: /^Matthäus 2,23 / }).click();
  await button(page, 'Textgröße einstellen').click();
  await button(page, 'Stellenübersicht: Text vergrößern').click();
  await expect(page.getByText(/^Matthäus nennt Bethlehem/)).toHaveCSS('font-size', '20.4px');
  await button(page, 'Bild vergrößern und vollständig erklären').click();
  const dialog = page.getByRole('dialog', { name: 'B1 · ' });
  await expect(dialog).toContainText('B1 · Bethlehem, Ägypten und Nazareth');
  await dialog.getByRole('button', { name: 'Nächste Stelle' }).click();
  await expect(dialog).not.toContainText('Bethlehem, Ägypten und Nazareth');
  await expect(dialog.getByRole('img')).toBeVisible();
  await button(page, 'Bild schließen').click();
  await expect(button(page, 'Bild vergrößern und vollständig erklären')).toBeFocused();
});
