import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { getPublicKey, hashes, sign } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import { expect, type Page, test } from '@playwright/test';
import { build, type PreviewServer, preview } from 'vite';
import { updateChannelPolicy } from '../scripts/update-channel-policy.ts';
import { canonicalJson } from '../src/core/canonical-json.ts';
import { demoTextPack } from '../src/core/demo-pack.ts';
import { digestHex } from '../src/core/digest.ts';
import type { TextPack } from '../src/core/text-pack.ts';
import { validateTextPack } from '../src/core/validate.ts';
import { installFakePhone } from '../src/ui/native-bridge-fake.ts';
import { leaveTour } from './first-steps.ts';
import { button } from './reader-page.ts';

hashes.sha512 = sha512;

const host = 'https://updates.brevanto-test.org';
const publisherKey = new Uint8Array(32).fill(1);
const foreignKey = new Uint8Array(32).fill(2);
const settings = {
  publisher: {
    keyId: 'test-publisher-1',
    publicKey: Buffer.from(getPublicKey(publisherKey)).toString('base64url'),
  },
  updateChannel: {
    enabled: true,
    manifestUrl: `${host}/updates/release.json`,
    packId: 'ebrin-john',
  },
};

// One worker, because each would build the app for itself.
test.describe.configure({ mode: 'default' });

let server: PreviewServer;
const outDir = join(tmpdir(), `brevanto-update-channel-${process.pid}`);

/** The app as it would ship with an update channel. */
test.beforeAll(async () => {
  await build({
    logLevel: 'error',
    build: { outDir, emptyOutDir: true },
    plugins: [
      updateChannelPolicy(settings.updateChannel),
      {
        name: 'test-settings',
        transform: (code, id) =>
          id.endsWith('/src/core/config.ts')
            ? `${code}\nObject.assign(config, ${JSON.stringify(settings)});`
            : null,
      },
    ],
  });
  server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 0 } });
});
test.afterAll(async () => {
  await server?.close();
  rmSync(outDir, { recursive: true, force: true });
});

const newer = validateTextPack({
  ...demoTextPack,
  id: 'ebrin-john',
  revision: 75,
  title: 'Neue Fassung',
  status: 'owner-provided',
});

function release(pack: TextPack, secretKey: Uint8Array): string {
  const text = new TextEncoder().encode(canonicalJson(pack));
  const value = Buffer.from(sign(text, secretKey)).toString('base64url');
  const { keyId } = settings.publisher;
  return JSON.stringify({ ...pack, signature: { algorithm: 'Ed25519', keyId, value } });
}

/** Answers as the update server; `file` is what it sends in place of the announced pack. */
async function publish(page: Page, pack: string, file = pack): Promise<string[]> {
  const requests: string[] = [];
  const manifest = {
    format: 'zaf-release-v1',
    packId: 'ebrin-john',
    revision: 75,
    file: 'ebrin-john-r75.json',
    sha256: digestHex(pack),
    bytes: Buffer.byteLength(pack),
  };
  await page.route(`${host}/**`, (route) => {
    requests.push(new URL(route.request().url()).pathname);
    return route.fulfill({
      contentType: 'application/json',
      headers: { 'access-control-allow-origin': '*' },
      body: requests.at(-1)?.endsWith('release.json') ? JSON.stringify(manifest) : file,
    });
  });
  return requests;
}

async function openPhoneApp(page: Page, url = server.resolvedUrls?.local[0] ?? ''): Promise<void> {
  await page.addInitScript(installFakePhone);
  await page.goto(url);
  await leaveTour(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Mehr' }).click();
}

test('a signed update is fetched on demand and taken over on confirmation', async ({ page }) => {
  const requests = await publish(page, release(newer, publisherKey));
  await openPhoneApp(page);
  expect(requests).toEqual([]);
  await button(page, 'Jetzt nach Inhaltsupdates suchen').click();
  await expect(page.getByText('Revision 75 ist geprüft heruntergeladen.')).toBeVisible();
  expect(requests).toEqual(['/updates/release.json', '/updates/ebrin-john-r75.json']);

  await button(page, 'Update ansehen').click();
  await expect(button(page, 'Textfassung übernehmen')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Ich habe die Angaben geprüft' }).check();
  await button(page, 'Textfassung übernehmen').click();
  await expect(page.getByText('Neue Textfassung gespeichert.')).toBeVisible();
  await page.getByText('Textpakete verwalten').click();
  await expect(page.getByText('Neue Fassung', { exact: true })).toBeVisible();
});

for (const [fault, sentence, pack, file] of [
  [
    'a changed letter',
    'Prüfsumme oder Dateigröße stimmt nicht. Nichts wurde übernommen.',
    release(newer, publisherKey),
    release(newer, publisherKey).replace('Neue Fassung', 'Neue Fassunk'),
  ],
  [
    'a foreign signature',
    'Keine gültige Herausgebersignatur. Nichts wurde übernommen.',
    release(newer, foreignKey),
  ],
] as const) {
  test(`an update with ${fault} is refused`, async ({ page }) => {
    await publish(page, pack, file);
    await openPhoneApp(page);
    await button(page, 'Jetzt nach Inhaltsupdates suchen').click();
    await expect(page.getByRole('alert')).toHaveText(sentence);
    await expect(button(page, 'Update ansehen')).toBeHidden();
  });
}

test('a pack from a file is taken only with the signature of the publisher', async ({ page }) => {
  await openPhoneApp(page);
  const choose = (text: string) =>
    page
      .getByLabel('Verifiziertes Inhaltsupdate auswählen')
      .setInputFiles({ name: 'a.json', mimeType: 'application/json', buffer: Buffer.from(text) });
  for (const pack of [JSON.stringify(newer), release(newer, foreignKey)]) {
    await choose(pack);
    await expect(page.getByRole('alert')).toHaveText(
      'Dieses Inhaltsupdate wurde nicht mit Ebrins Herausgeberschlüssel signiert.',
    );
  }
  await choose(release(newer, publisherKey));
  await expect(page.getByRole('alertdialog')).toContainText('2 Kapitel · 17 Verse · Revision 75');
});

test('with consent the app asks once at each start, without it never', async ({ page }) => {
  const requests = await publish(page, release(newer, publisherKey));
  await openPhoneApp(page);
  const consent = page.getByRole('checkbox', { name: /^Beim Öffnen einmal nach Inhaltsupdates/ });
  await consent.check();
  await expect(button(page, 'Update ansehen')).toBeVisible();

  requests.length = 0;
  await page.reload();
  await leaveTour(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Mehr' }).click();
  await expect(button(page, 'Update ansehen')).toBeVisible();
  expect(requests).toHaveLength(2);

  await consent.uncheck();
  await expect(button(page, 'Update ansehen')).toBeHidden();
  await expect(page.getByText('ist geprüft heruntergeladen')).toBeHidden();
  await page.reload();
  await leaveTour(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Mehr' }).click();
  await expect(button(page, 'Jetzt nach Inhaltsupdates suchen')).toBeEnabled();
  expect(requests).toHaveLength(2);
});

test('the app as shipped asks nobody', async ({ page, baseURL }) => {
  const foreign: string[] = [];
  page.on('request', (request) => {
    if (/^http/.test(request.url()) && !request.url().startsWith(`${baseURL}/`)) {
      foreign.push(request.url());
    }
  });
  const consent = { enabled: true, channelUrl: settings.updateChannel.manifestUrl };
  await page.addInitScript(
    (text) => localStorage.setItem('zaf-update-preference-v1', text),
    JSON.stringify(consent),
  );
  await openPhoneApp(page, baseURL);
  await expect(button(page, 'Sicherung herunterladen')).toBeEnabled();
  await expect(page.getByText('Inhaltsupdates', { exact: true })).toBeHidden();
  expect(foreign).toEqual([]);
});
