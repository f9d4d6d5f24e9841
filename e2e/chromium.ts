import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import packagedChromium, { inflate, setupLambdaEnvironment } from '@sparticuz/chromium';
import { findProgram } from '../scripts/find-program.ts';

/** The browser named in CHROMIUM_PATH, else one on the PATH, else the one inside our dependencies. */
export async function chromiumPath(): Promise<string> {
  const installed =
    process.env.CHROMIUM_PATH || findProgram('chromium', 'chromium-browser', 'google-chrome');
  return installed || unpackChromium();
}

/** The packaged browser brings the libraries and fonts that a bare machine lacks. */
async function unpackChromium(): Promise<string> {
  const entry = createRequire(import.meta.url).resolve('@sparticuz/chromium');
  const libraries = join(dirname(entry), '../../bin/al2023.tar.br');
  const folder = await inflate(libraries);
  setupLambdaEnvironment(join(folder, 'lib'));
  return packagedChromium.executablePath();
}
