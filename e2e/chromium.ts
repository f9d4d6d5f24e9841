import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, renameSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { LaunchOptions } from '@playwright/test';

/**
 * How to start the browser that CHROMIUM_PATH names. Without a name it is on Linux the one among our
 * dependencies, with libraries and fonts of its own, so that every machine gives the same answers;
 * elsewhere an installed Chrome.
 */
export function chromiumOptions(): LaunchOptions {
  const { CHROMIUM_PATH, ...environment } = process.env;
  if (CHROMIUM_PATH) return { executablePath: CHROMIUM_PATH };
  if (process.platform !== 'linux') return { channel: 'chrome' };
  const folder = unpackChromium();
  return {
    executablePath: join(folder, 'chromium'),
    env: {
      FONTCONFIG_FILE: fileURLToPath(new URL('fonts.conf', import.meta.url)),
      ...environment,
      LD_LIBRARY_PATH: join(folder, 'al2023/lib'),
    },
  };
}

/** Unpacks it once, inside its package: a new version comes without the old one's files. */
function unpackChromium(): string {
  const entry = createRequire(import.meta.url).resolve('@sparticuz/chromium');
  const home = join(dirname(entry), '../..');
  const folder = join(home, 'unpacked');
  if (existsSync(folder)) return folder;

  const unfinished = mkdtempSync(join(home, 'unpacking-'));
  const unpack = `import('@sparticuz/chromium').then((chromium) => chromium.default.executablePath())`;
  execFileSync(process.execPath, ['--eval', unpack], {
    cwd: home,
    // It unpacks to where temporary files go, and the libraries only for the machines it was made for.
    env: { ...process.env, TMPDIR: unfinished, AWS_LAMBDA_JS_RUNTIME: 'nodejs20.x' },
  });
  try {
    renameSync(unfinished, folder);
  } catch (error) {
    // Another run may have been faster.
    rmSync(unfinished, { recursive: true });
    if (!existsSync(folder)) throw error;
  }
  return folder;
}
