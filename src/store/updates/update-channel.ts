import { isPlainObject, isStableId } from '../../core/checks.ts';
import { config } from '../../core/config.ts';
import { isBoolean, recordReader } from '../records.ts';

/** Where newer revisions of one text pack are announced. */
export interface UpdateChannel {
  enabled: boolean;
  /** Address of the release manifest. */
  manifestUrl: string;
  packId: string;
}

const readChannel = recordReader<UpdateChannel>({
  enabled: isBoolean,
  manifestUrl: (value): value is string => typeof value === 'string',
  packId: isStableId,
});

export function parseUpdateChannel(value: unknown): UpdateChannel {
  const channel = readChannel(value, 'Ungültiger Update-Kanal.');
  return channel.enabled
    ? { ...channel, manifestUrl: publicManifestUrl(channel.manifestUrl) }
    : channel;
}

const publicHost = /^[a-z0-9.-]+\.[a-z]{2,}$/i;
const innerHost = /\.(localhost|local|internal|test)$/i;

/** Only a public address that anyone may ask, so that a request tells nothing about the reader. */
function publicManifestUrl(address: string): string {
  const url = parseUrl(address);
  if (
    url?.protocol !== 'https:' ||
    url.username ||
    url.password ||
    url.port ||
    address.includes('?') ||
    address.includes('#') ||
    !publicHost.test(url.hostname) ||
    innerHost.test(url.hostname) ||
    !url.pathname.endsWith('.json')
  ) {
    throw new Error(
      'Der Update-Kanal benötigt eine öffentliche HTTPS-JSON-Adresse ohne Zugangsdaten.',
    );
  }
  return url.href;
}

function parseUrl(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/** The channel of this build; without a configured one the app never asks the network. */
export const builtInUpdateChannel = parseUpdateChannel(config.updateChannel);

/** Key of the reader's consent in the key-value store. */
export const updatePreferenceKey = 'zaf-update-preference-v1';

/** Consent is given for one address; a build with another one asks again. */
export function hasUpdateConsent(preference: string | null, channel: UpdateChannel): boolean {
  if (!channel.enabled || preference === null) return false;
  try {
    const value: unknown = JSON.parse(preference);
    return (
      isPlainObject(value) && value.enabled === true && value.channelUrl === channel.manifestUrl
    );
  } catch {
    return false;
  }
}

export function updatePreference(enabled: boolean, channel: UpdateChannel): string {
  return JSON.stringify({ enabled, channelUrl: channel.manifestUrl });
}
