import { expect, type Locator, type Page, test } from '@playwright/test';
import { installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { restoreEntries } from './backups.ts';
import { leaveTour } from './first-steps.ts';
import {
  button,
  chapterButton,
  comeToRest,
  editNote,
  goToScreen,
  holdDatabase,
  nextChapter,
  noteText,
  openCollection,
  openReader,
  saveNote,
} from './reader-page.ts';
import { kill } from './store/store-page.ts';
import { storedUnder } from './stored-records.ts';

const wordsToMark = (page: Page) =>
  page.getByRole('group', { name: 'Wort auswählen' }).getByRole('button');

const markedVerses = (page: Page, color: string) =>
  page.locator(`.verse[data-note-color="${color}"]`);

async function typeWhileSaving(page: Page, pressed: Locator, words: string): Promise<void> {
  const release = await holdDatabase(page);
  // As on phones, where the field keeps the focus.
  await pressed.evaluate((button: HTMLElement) => button.click());
  await page.keyboard.press('End');
  await page.keyboard.type(words);
  await release();
}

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

test('who deletes a note stays at its verse', async ({ page }) => {
  await openReader(page, '/?verse=jhn.3.16');
  await editNote(page, 16);
  await saveNote(page);
  await chapterButton(page).press('Enter');
  await page.keyboard.press('Escape');
  await button(page, 'Eigene Notiz zu Vers 16 bearbeiten').press('Enter');
  await button(page, 'Notiz und Markierung löschen').press('Enter');
  await button(page, 'Löschen').press('Enter');
  await expect(page.locator('#john-3-16 .reading-verse-text').first()).toBeFocused();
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

test('whoever leaves a note while it is being deleted writes the next one undisturbed', async ({
  page,
}) => {
  await openReader(page);
  await editNote(page, 1);
  await saveNote(page);
  await editNote(page, 1);
  await page.getByText('Blau').click();
  const endSaving = await holdDatabase(page);
  await button(page, 'Auf diesem Gerät speichern').click();
  const release = await holdDatabase(page);
  await button(page, 'Notiz und Markierung löschen').click();
  await button(page, 'Löschen').click();
  await endSaving();
  await expect(markedVerses(page, 'blue')).toHaveCount(1);
  await comeToRest(page);
  await expect(button(page, 'Wird gelöscht …')).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(noteText(page)).toBeHidden();
  await editNote(page, 2);
  await noteText(page).fill('Gedanke');
  await release();
  await expect(markedVerses(page, 'blue')).toHaveCount(0);
  await comeToRest(page);
  await expect(noteText(page)).toHaveValue('Gedanke');
});

test('a colour that is still being saved stays when words are added', async ({ page }) => {
  await openReader(page);
  const release = await holdDatabase(page);
  await editNote(page, 1);
  await page.getByText('Blau').click();
  await button(page, 'Auf diesem Gerät speichern').click();
  await page.keyboard.press('Escape');
  await editNote(page, 1);
  await noteText(page).fill('Gedanke');
  await button(page, 'Auf diesem Gerät speichern').click();
  await release();
  await expect(noteText(page)).toBeHidden();
  await expect(markedVerses(page, 'blue')).toHaveCount(1);
});

test('who wants to delete a note that is still being saved deletes it and no other', async ({
  page,
}) => {
  await openReader(page);
  for (const verse of [2, 1]) {
    await editNote(page, verse);
    await saveNote(page);
  }
  await editNote(page, 1);
  await page.getByText('Blau').click();
  const release = await holdDatabase(page);
  await button(page, 'Auf diesem Gerät speichern').click();
  await button(page, 'Notiz und Markierung löschen').click();
  await release();
  await expect(markedVerses(page, 'blue')).toHaveCount(1);
  await button(page, 'Löschen').click();
  await expect(markedVerses(page, 'blue')).toHaveCount(0);
  await editNote(page, 2);
  await expect(noteText(page)).toBeVisible();
  await expect(markedVerses(page, 'gold')).toHaveCount(1);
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
    await expect(
      second
        .getByRole('dialog')
        .getByText('Diese Notiz wurde inzwischen in einem anderen Fenster geändert.'),
    ).toBeVisible();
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

  test('follow those that are still being saved', async ({ page }) => {
    await openReader(page);
    await editNote(page, 1);
    await noteText(page).fill('Eins');
    const release = await holdDatabase(page);
    const save = button(page, 'Auf diesem Gerät speichern');
    await save.click();
    await noteText(page).fill('Eins, zwei');
    await save.click();
    await release();
    await expect(noteText(page)).toBeHidden();
    await editNote(page, 1);
    await expect(noteText(page)).toHaveValue('Eins, zwei');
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
    const isAsked = async () => {
      const question = page.waitForEvent('dialog');
      await page.close({ runBeforeUnload: true });
      await (await question).dismiss();
    };
    await isAsked();
    await saveNote(page);
    // A bookmark on its way to a slow disk isn't saved yet either.
    const release = await holdDatabase(page);
    await button(page, 'Kapitel-Lesezeichen setzen').click();
    await isAsked();
    await release();
    await expect(page.getByText('Lesezeichen aktualisiert.')).toBeVisible();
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

test.describe('tags', () => {
  const field = (page: Page) => page.getByRole('textbox', { name: 'Schlagwörter', exact: true });
  const save = (page: Page) => button(page, 'Schlagwörter speichern').click();
  const openBookmarks = async (page: Page) => {
    await openCollection(page);
    await page.getByRole('tab', { name: /^Lesezeichen/ }).click();
  };
  const openTags = (page: Page) => button(page, 'Schlagwörter für Johannes 1,2 bearbeiten').click();

  test.beforeEach(async ({ page }) => {
    await openReader(page);
    await restoreEntries(page);
    await openBookmarks(page);
    await openTags(page);
  });

  test('that could not be saved stay in their field, also when the app is loaded anew', async ({
    page,
  }) => {
    await field(page).fill('Hoffnung');
    await page.evaluate(() => {
      IDBObjectStore.prototype.put = () => {
        throw new DOMException('', 'InvalidStateError');
      };
    });
    await save(page);
    const dialog = page.getByRole('dialog');
    await expect(dialog).toContainText('Speichern nicht möglich.');
    await dialog.getByRole('button', { name: 'Neu laden' }).click();
    await expect(dialog).not.toContainText('Speichern nicht möglich.');
    await expect(field(page)).toHaveValue('Hoffnung');
    await save(page);
    await expect(page.getByText('#Hoffnung')).toBeVisible();
  });

  test('written while others are being saved stay in their field', async ({ page }) => {
    await field(page).fill('Hirten');
    await typeWhileSaving(page, button(page, 'Schlagwörter speichern'), ', Nacht');
    await expect(page.getByText('#Hirten')).toBeVisible();
    await expect(field(page)).toHaveValue('Hirten, Nacht');
    // What was sent a moment ago counts as seen: a word corrected at once is gone.
    const release = await holdDatabase(page);
    for (const written of ['Nahct', 'Nacht']) {
      await field(page).fill(written);
      await save(page);
    }
    await release();
    await expect(page.getByText(/^#/)).toHaveText('#Nacht');
  });

  test('can be written while a slow disk opens another place', async ({ page }) => {
    await page.keyboard.press('Escape');
    await goToScreen(page, 'Bibel');
    await button(page, 'Kapitel-Lesezeichen setzen').click();
    const write = async (tag: string, release: () => Promise<void>) => {
      await openTags(page);
      await field(page).fill(tag);
      await release();
      await save(page);
      await expect(page.getByText(`#${tag}`)).toBeVisible();
    };
    const turned = await holdDatabase(page);
    await nextChapter(page).click();
    await openBookmarks(page);
    await write('Hoffnung', turned);
    const opened = await holdDatabase(page);
    await button(page, 'Matthäus 1,1').click();
    await write('Gebet', opened);
  });
});
