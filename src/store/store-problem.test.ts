import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';
import { expect, test } from 'vitest';
import { describeCommitFailure } from './store-problem.ts';
import { start } from './test-store.ts';

test('when the browser clears the database during a change, nobody is advised to load anew', async () => {
  const snapshot = await start();
  const brokenOff = new DOMException('', 'AbortError');
  expect(await describeCommitFailure(brokenOff, snapshot)).toMatchObject({ remedy: 'reload' });
  globalThis.indexedDB = new IDBFactory();
  expect(await describeCommitFailure(brokenOff, snapshot)).toMatchObject({ remedy: 'backup' });
});
