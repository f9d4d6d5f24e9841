import { expect, type Page } from '@playwright/test';

/** Opens the app and waits until the stored data are here; a first start installs the edition. */
export async function openReader(page: Page, path = '/'): Promise<void> {
  await page.goto(path);
  await readerReady(page);
}

export async function readerReady(page: Page): Promise<void> {
  const reader = page.locator('.bible-screen');
  await expect(reader).toHaveAttribute('aria-busy', 'false', { timeout: 30_000 });
}

export async function goToScreen(page: Page, name: string): Promise<void> {
  await page.locator('.bottom-nav').getByRole('button', { name }).click();
}

/** What the screen "Mehr" has for the text packs. */
export async function openTextTools(page: Page): Promise<void> {
  await goToScreen(page, 'Mehr');
  await page.getByText('Textpakete verwalten').click();
}

/** The reader as it is without any text pack of its own. */
export async function openDemo(page: Page, path = '/'): Promise<void> {
  await openReader(page);
  await openTextTools(page);
  await page.getByRole('button', { name: 'Eigene Textpakete von diesem Gerät entfernen' }).click();
  await page.getByRole('button', { name: 'Textpakete entfernen' }).click();
  await expect(page.getByText('Die Demo ist wieder aktiv.')).toBeVisible();
  await openReader(page, path);
}
