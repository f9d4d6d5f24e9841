import { readFile } from 'node:fs/promises';
import { expect, type Page } from '@playwright/test';
import type { PersonalBackup } from '../src/store/data-manager/personal-backup.ts';
import type { PersonalNote } from '../src/store/personal-data.ts';
import { button, goToScreen } from './reader-page.ts';

export const entryTime = '2026-05-01T08:00:00.000Z';

export function note(verseId: string, text: string): PersonalNote {
  return {
    packId: 'nt-demo',
    verseId,
    text,
    quote: 'Platzhalter für Vers 3.',
    reference: 'Johannes 1,3',
    color: 'gold',
    updated: entryTime,
  };
}

export const entries: PersonalBackup['state'] = {
  version: 2,
  notes: {
    'nt-demo::demo-jhn-1-3': note('demo-jhn-1-3', '<b>x</b>'),
    'nt-demo::zwei': note('zwei', 'Ein Gedanke'),
  },
  bookmarks: { 'nt-demo::zwei': { packId: 'nt-demo', verseId: 'zwei', reference: 'Johannes 1,2' } },
  positions: {},
  size: 21,
  lineHeight: 1.95,
  versePerLine: true,
};

export async function download(
  page: Page,
  name: string,
): Promise<{ fileName: string; text: string }> {
  const [file] = await Promise.all([page.waitForEvent('download'), button(page, name).click()]);
  return { fileName: file.suggestedFilename(), text: await readFile(await file.path(), 'utf8') };
}

export async function choose(page: Page, label: string, text: string): Promise<void> {
  const file = { name: 'datei.json', mimeType: 'application/json', buffer: Buffer.from(text) };
  await page.getByLabel(label, { exact: true }).setInputFiles(file);
}

export async function restoreEntries(page: Page, state = entries): Promise<void> {
  const exportedAt = new Date().toISOString();
  const backup = { format: 'vessil-personal-backup', version: 1, exportedAt, state };
  await goToScreen(page, 'Mehr');
  await choose(page, 'Sicherung auswählen', JSON.stringify(backup));
  await button(page, 'Fehlende Einträge ergänzen').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
}
