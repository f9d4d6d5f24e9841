import { keygen, sign } from '@noble/ed25519';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { config } from '../../core/config.ts';
import { digestHex } from '../../core/digest.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { defaultPersonalData } from '../personal-data.ts';
import { testPack } from '../test-data.ts';
import { applyContentUpdate, checkForContentUpdate, readBoundedBody } from './content-update.ts';
import { signatureCanonicalJson, verifyPackSignature } from './pack-signature.ts';
import { rewriteLegacyProductName } from './product-name.ts';
import { hasUpdateConsent, parseUpdateChannel, updatePreference } from './update-channel.ts';

const address = 'https://updates.example.org/updates/release.json';
const channel = { enabled: true, manifestUrl: address, packId: 'ebrin-john' };
const current = testPack();
const library = { current, previous: null };
const keys = keygen();
const shipped = { ...config.publisher };

beforeAll(() => {
  const publicKey = Buffer.from(keys.publicKey).toString('base64url');
  Object.assign(config.publisher, { keyId: 'test-publisher-1', publicKey });
});
afterAll(() => {
  Object.assign(config.publisher, shipped);
});

function signed(pack: TextPack, secretKey = keys.secretKey): TextPack {
  const value = sign(new TextEncoder().encode(signatureCanonicalJson(pack)), secretKey);
  const signature = { algorithm: 'Ed25519', keyId: 'test-publisher-1' } as const;
  return { ...pack, signature: { ...signature, value: Buffer.from(value).toString('base64url') } };
}

/** Serves a release as the publisher would, with changes to the manifest. */
function serve(pack: TextPack, changes: object = {}) {
  const file = new TextEncoder().encode(JSON.stringify(pack));
  const manifest = {
    format: 'zaf-release-v1',
    packId: pack.id,
    revision: pack.revision,
    file: 'pack.json',
    sha256: digestHex(file),
    bytes: file.length,
    ...changes,
  };
  return vi.fn<typeof fetch>(async (url) =>
    json(url === address ? JSON.stringify(manifest) : file),
  );
}

function json(body: BodyInit, headers: Record<string, string> = {}): Response {
  return new Response(body, { headers: { 'content-type': 'application/json', ...headers } });
}

describe('signature', () => {
  test('holds for the content, in whatever order its members come', () => {
    const pack = signed(testPack());
    const reordered = Object.fromEntries(Object.entries(pack).reverse()) as unknown as TextPack;
    expect(verifyPackSignature(reordered)).toBe(true);
    expect(verifyPackSignature({ ...pack, title: `${pack.title}.` })).toBe(false);
    expect(verifyPackSignature(signed(testPack(), keygen().secretKey))).toBe(false);
    expect(verifyPackSignature(testPack())).toBe(false);
    expect(verifyPackSignature(pack, { ...config.publisher, keyId: 'another-key-0001' })).toBe(
      false,
    );
  });

  test('covers one exact text', () => {
    const value = {
      ä: 1e21,
      z: ['\u0007\n"\\/€', null, -0],
      A: { b: true, a: 0.1 },
      '10': 1,
      '9': 2,
    };
    expect(signatureCanonicalJson(value)).toBe(
      '{"10":1,"9":2,"A":{"a":0.1,"b":true},"z":["\\u0007\\n\\"\\\\/€",null,0],"ä":1e+21}',
    );
  });
});

describe('check', () => {
  const update = () => signed(testPack({ revision: 75 }));

  test('returns a newer pack that is what the publisher signed', async () => {
    const fetcher = serve(update());
    const pack = await checkForContentUpdate(channel, library, { fetcher });
    expect(pack?.revision).toBe(75);
    expect(fetcher.mock.calls.map(([url]) => url)).toEqual([
      address,
      'https://updates.example.org/updates/pack.json',
    ]);
    expect(fetcher.mock.calls[0]?.[1]).toMatchObject({ credentials: 'omit', redirect: 'error' });
  });

  test('leaves revisions alone that the reader has or has switched back from', async () => {
    const fetcher = serve(update());
    const switchedBack = { current, previous: testPack({ revision: 75 }) };
    expect(await checkForContentUpdate(channel, switchedBack, { fetcher })).toBeNull();
    expect(fetcher).toHaveBeenCalledTimes(1);
  });

  test.each<[string, string, (pack: TextPack) => typeof fetch]>([
    ['a changed file', 'Prüfsumme', (pack) => serve(pack, { sha256: '0'.repeat(64) })],
    ['a file that is too short', 'Prüfsumme', (pack) => serve(pack, { bytes: 20000 })],
    ['a file that is too long', 'Update-Datei zu groß.', (pack) => serve(pack, { bytes: 100 })],
    ['another revision', 'passen nicht zusammen', (pack) => serve(pack, { revision: 76 })],
    ['a foreign manifest', 'fremdes Update-Verzeichnis', (pack) => serve(pack, { packId: 'x' })],
    [
      'a file elsewhere',
      'fremdes Update-Verzeichnis',
      (pack) => serve(pack, { file: '../a.json' }),
    ],
    [
      'a foreign signature',
      'Keine gültige Herausgebersignatur',
      (pack) => serve(signed(testPack({ revision: pack.revision }), keygen().secretKey)),
    ],
    ['a web page', 'nicht erreichbar oder kein JSON', () => async () => new Response('<html>')],
  ])('refuses %s', async (_, message, respond) => {
    const check = checkForContentUpdate(channel, library, { fetcher: respond(update()) });
    await expect(check).rejects.toThrow(message);
  });

  test('ends when the reader stops it or the time is over', async () => {
    const stopped = 'Update-Prüfung abgebrochen oder Zeitlimit erreicht.';
    const fetcher = serve(update());
    const signal = AbortSignal.abort();
    await expect(checkForContentUpdate(channel, library, { fetcher, signal })).rejects.toThrow(
      stopped,
    );
    expect(fetcher).not.toHaveBeenCalled();

    const endless = async () => json(new ReadableStream());
    const late = checkForContentUpdate(channel, library, { fetcher: endless, timeoutMs: 20 });
    await expect(late).rejects.toThrow(stopped);
  });

  test('asks nobody while the channel is off or serves another edition', async () => {
    const fetcher = serve(update());
    const check = (changes: object) =>
      checkForContentUpdate({ ...channel, ...changes }, library, { fetcher });
    await expect(check({ enabled: false })).rejects.toThrow('Noch kein Update-Server');
    await expect(check({ packId: 'other' })).rejects.toThrow('gehört nicht zur aktiven Ausgabe');
    expect(fetcher).not.toHaveBeenCalled();
  });

  test('believes no announced size', async () => {
    const { signal } = new AbortController();
    for (const length of ['12a', '11']) {
      const response = json('0', { 'content-length': length });
      await expect(readBoundedBody(response, 10, signal)).rejects.toThrow('zu groß');
    }
  });
});

test('an update is installed over the pack it was checked against, and no other', () => {
  const snapshot = { state: defaultPersonalData(), library, identity: 'a', revision: 1 };
  const pack = testPack({ revision: 75 });
  expect(applyContentUpdate(snapshot, pack, 'ebrin-john', 74)).toEqual({
    library: { current: pack, previous: current },
  });
  expect(() => applyContentUpdate(snapshot, pack, 'ebrin-john', 73)).toThrow('zwischenzeitlich');
  const known = { ...snapshot, library: { current, previous: pack } };
  expect(() => applyContentUpdate(known, pack, 'ebrin-john', 74)).toThrow('bereits bekannt');
});

describe('channel', () => {
  test.each([
    'http://updates.example.org/release.json',
    'https://updates.example.org:8443/release.json',
    'https://updates.example.org/release.json?a',
    'https://updates.example.org/release.json#',
    'https://me@updates.example.org/release.json',
    'https://updates.local/release.json',
    'https://127.0.0.1/release.json',
    'https://localhost/release.json',
    'https://updates.example.org/release',
    'release.json',
  ])('refuses %s', (manifestUrl) => {
    expect(() => parseUpdateChannel({ ...channel, manifestUrl })).toThrow('öffentliche HTTPS');
    expect(parseUpdateChannel({ ...channel, manifestUrl, enabled: false }).enabled).toBe(false);
  });

  test('drops the usual port and counts consent for this address only', () => {
    const manifestUrl = address.replace('.org', '.org:443');
    expect(parseUpdateChannel({ ...channel, manifestUrl, extra: 1 })).toEqual(channel);

    const consent = updatePreference(true, channel);
    expect(hasUpdateConsent(consent, channel)).toBe(true);
    expect(hasUpdateConsent(consent, { ...channel, manifestUrl: `${address}x` })).toBe(false);
    expect(hasUpdateConsent(consent, { ...channel, enabled: false })).toBe(false);
    for (const other of [null, '{', 'null', updatePreference(false, channel)]) {
      expect(hasUpdateConsent(other, channel)).toBe(false);
    }
  });
});

test.each([
  ['Vessil Neues Testament, ZAF-Ausgabe', 'Brevanto NT, Brevanto-NT-Ausgabe'],
  ['ZAF und ZAFIR, ZAF-1', 'Brevanto NT und ZAFIR, Brevanto NT-1'],
])('older product names: %s', (text, expected) => {
  expect(rewriteLegacyProductName(text)).toBe(expected);
});
