import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import packagedChromium, { inflate, setupLambdaEnvironment } from '@sparticuz/chromium';

/** The browser named in CHROMIUM_PATH, else one on the PATH, else the one inside our dependencies. */
export async function chromiumPath(): Promise<string> {
  const named = process.env.CHROMIUM_PATH;
  if (named) return named;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
      const path = join(folder, name);
      if (existsSync(path)) return path;
    }
  }
  return unpackChromium();
}

/** The packaged browser brings the libraries and fonts that a bare machine lacks. */
async function unpackChromium(): Promise<string> {
  const entry = createRequire(import.meta.url).resolve('@sparticuz/chromium');
  const libraries = join(dirname(entry), '../../bin/al2023.tar.br');
  const folder = await inflate(libraries);
  setupLambdaEnvironment(join(folder, 'lib'));
  return packagedChromium.executablePath();
}
