import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { chromiumOptions } from '../e2e/chromium.ts';

/** Builds the app as readers get it and serves it, with a browser to measure it in. */
export async function withBuiltApp<Result>(
  measure: (browser: Browser, address: string) => Promise<Result>,
): Promise<Result> {
  const outDir = join(tmpdir(), `brevanto-bench-${process.pid}`);
  await build({ logLevel: 'error', build: { outDir } });
  const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 0 } });
  const browser = await chromium.launch(chromiumOptions());
  try {
    return await measure(browser, server.resolvedUrls?.local[0] ?? '');
  } finally {
    await browser.close();
    await server.close();
    rmSync(outDir, { recursive: true, force: true });
  }
}
