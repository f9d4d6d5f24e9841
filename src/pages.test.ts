import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { inlineBootScripts } from '../scripts/inline-boot-scripts.ts';

const root = join(import.meta.dirname, '..');
const page = (name: string) => readFileSync(join(root, name), 'utf8');

test('both pages have the same security policy and the same boot screen', () => {
  const withoutOwnParts = (html: string) =>
    html.replace(/<title>.*<\/title>/, '').replace(/src="\/src\/\w+\.tsx"/, '');
  expect(withoutOwnParts(page('studium.html'))).toBe(withoutOwnParts(page('index.html')));
});

test('a page built for a folder of a server asks for everything there', async () => {
  const withoutApp = { name: 'without-app', load: (id: string) => (/\.tsx$/.test(id) ? '' : null) };
  const { output } = (await build({
    configFile: false,
    root,
    base: '/app/',
    logLevel: 'error',
    plugins: [withoutApp, inlineBootScripts()],
    build: { write: false },
  })) as Rolldown.RolldownOutput;
  const html = String(output.find((file) => file.type === 'asset')?.source);
  const addresses = [...html.matchAll(/ (?:src|href)="([^"]*)"/g)].map(([, address]) => address);
  expect(addresses).toContain('/app/boot-guard.js');
  expect(addresses.filter((address) => !address?.startsWith('/app/'))).toEqual([]);
  expect(html).toContain('<meta name="zaf-asset-base" content="/app/" />');
});
