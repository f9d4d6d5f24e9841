import { execFileSync } from 'node:child_process';
import { appendFileSync, cpSync, mkdtempSync, rmSync, statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { chromiumOptions } from '../e2e/chromium.ts';
import { skipFirstSteps } from '../e2e/first-steps.ts';
import { editNote, goToScreen, openReader } from '../e2e/reader-page.ts';
import { withBuiltApp } from './built-app.ts';

/**
 * Writes notes until the disk is full, starts the browser again and counts what is left:
 *
 *     sudo npx tsx bench/full-disk.ts 40
 *     unshare -rm npx tsx bench/full-disk.ts 40
 *
 * Each try has a small disk of its own, for which it needs the right to mount one.
 */
const tries = Number(process.argv[2] ?? 40);
const atOnce = 5;

/** What is left on the disk when the last note is saved; 12 to 17 KB are the most dangerous. */
const freeKilobytes = [0, 4, 12, 17, 40];

await withBuiltApp(async (_, address) => {
  const reader = mkdtempSync(join(tmpdir(), 'brevanto-reader-'));
  const earlier = await withBrowser(reader, (page) => writeFirstNotes(page, address));
  let next = 0;
  let kept = 0;
  const work = async () => {
    for (let turn = next++; turn < tries; turn = next++) {
      const free = freeKilobytes[turn % freeKilobytes.length] ?? 0;
      const { saved, found } = await fillDisk(reader, address, free);
      const promised = [...earlier, ...saved];
      const lost = promised.filter((text) => !found.includes(text));
      if (lost.length === 0) kept += 1;
      console.log(`${free} KB frei: ${promised.length} gespeichert, ${lost.length} verloren`);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));
  rmSync(reader, { recursive: true });
  console.log(`${kept} von ${tries} Versuchen haben alles behalten.`);
  process.exitCode = kept === tries ? 0 : 1;
});

async function writeFirstNotes(page: Page, address: string): Promise<string[]> {
  await openReader(page, address);
  const saved: string[] = [];
  for (const verse of [1, 2, 3]) saved.push(...(await saveNote(page, verse)));
  await page.waitForTimeout(4000);
  return saved;
}

/** The note that the app has called saved, and the text of the collection after all restarts. */
async function fillDisk(reader: string, address: string, freeKilobytes: number) {
  const disk = mkdtempSync(join(tmpdir(), 'brevanto-disk-'));
  execFileSync('mount', ['-t', 'tmpfs', '-o', 'size=100m', 'tmpfs', disk]);
  try {
    cpSync(reader, disk, { recursive: true });
    const saved = await withBrowser(disk, async (page) => {
      await openReader(page, address);
      // Some seconds after its last use the browser closes the database, and opening it takes room.
      await page.waitForTimeout(5000);
      fill(disk, freeKilobytes * 1024);
      return saveNote(page, 4);
    });
    // The first start meets a disk that is still full.
    await withBrowser(disk, async (page) => {
      await page.goto(address);
      await page.waitForTimeout(5000);
    });
    rmSync(join(disk, 'filler'));
    const found = await withBrowser(disk, async (page) => {
      await openReader(page, address);
      await goToScreen(page, 'Studium');
      await page.getByRole('button', { name: /^Notizen und Lesezeichen/ }).click();
      return page.locator('.collection').innerText();
    });
    return { saved, found };
  } finally {
    execFileSync('umount', ['--lazy', disk]);
    rmSync(disk, { recursive: true });
  }
}

async function withBrowser<Result>(disk: string, use: (page: Page) => Promise<Result>) {
  const profile = join(disk, 'profile');
  const context = await chromium.launchPersistentContext(profile, chromiumOptions());
  context.setDefaultTimeout(120_000);
  await skipFirstSteps(context);
  try {
    return await use(context.pages()[0] ?? (await context.newPage()));
  } finally {
    await context.close();
  }
}

/** The note's text if the app says that it is saved. */
async function saveNote(page: Page, verse: number): Promise<string[]> {
  const text = `Gedanke zu Vers ${verse}`;
  await editNote(page, verse);
  const words = page.getByRole('textbox', { name: 'Notiz' });
  await words.fill(text);
  await page.getByRole('button', { name: 'Auf diesem Gerät speichern' }).click();
  // The editor leaves once the note is saved, and stays with one that is refused.
  return words.waitFor({ state: 'hidden', timeout: 15_000 }).then(
    () => [text],
    () => [],
  );
}

function fill(disk: string, leave: number): void {
  const { bavail, bsize } = statfsSync(disk);
  try {
    appendFileSync(join(disk, 'filler'), Buffer.alloc(Math.max(bavail * bsize - leave, 0), 1));
  } catch (error) {
    // The browser may have taken some of it meanwhile.
    if ((error as NodeJS.ErrnoException).code !== 'ENOSPC') throw error;
  }
}
