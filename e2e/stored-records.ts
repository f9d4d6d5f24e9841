import type { Page } from '@playwright/test';
import { editionInfo } from '../src/core/edition-info.ts';
import type { PersonalBackup } from '../src/store/data-manager/personal-backup.ts';

/** The built-in one as `storedRecords` names it. */
export const edition = `${editionInfo.id} ${editionInfo.revision}`;

interface StoredRecords {
  revision?: number;
  state?: PersonalBackup['state'];
  'bundled-seen'?: string;
  /** Packs by id and revision, "nt-demo 2". */
  baseline?: string;
  next?: string;
  current?: string;
  previous?: string;
}

export function storedRecords(page: Page): Promise<StoredRecords> {
  return page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('vessil-nt-reader');
      request.onsuccess = () => resolve(request.result);
    });
    const store = database.transaction('records').objectStore('records');
    const [keys, values] = [store.getAllKeys(), store.getAll()];
    await new Promise((resolve) => {
      values.onsuccess = resolve;
    });
    database.close();
    const records = Object.fromEntries(keys.result.map((key, i) => [key, values.result[i]]));
    const { 'bundled-baseline': baseline, 'bundled-next': next, library, ...others } = records;
    const name = (pack?: { id: string; revision: number }) => pack && `${pack.id} ${pack.revision}`;
    return {
      ...others,
      baseline: name(baseline),
      next: name(next?.pack),
      current: name(library?.current),
      previous: name(library?.previous),
    };
  });
}

/** What lies on the disk under a name: the record of the database, and whole files. */
export function storedUnder(page: Page, name: string): Promise<string> {
  return page.evaluate(async (name) => {
    const opening = indexedDB.open('vessil-nt-reader');
    const isThere = await new Promise((resolve) => {
      opening.onsuccess = () => resolve(true);
      // The app is still to make it; an empty one would be in its way.
      opening.onupgradeneeded = () => opening.transaction?.abort();
      opening.onerror = () => resolve(false);
    });
    if (!isThere) return '';
    const reading = opening.result.transaction('records').objectStore('records').get(name);
    await new Promise((resolve) => {
      reading.onsuccess = resolve;
    });
    opening.result.close();
    const texts = [JSON.stringify(reading.result) ?? ''];
    for (const file of [`${name}-1.json`, `${name}-2.json`]) {
      try {
        const folder = await navigator.storage.getDirectory();
        const text = await (await (await folder.getFileHandle(file)).getFile()).text();
        // Its first line is written last.
        if (text.startsWith('{')) texts.push(text);
      } catch {
        // There is no such file, or no room for any.
      }
    }
    return texts.join('\n');
  }, name);
}
