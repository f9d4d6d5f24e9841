import type { JsonObject } from '../core/checks.ts';
import {
  type ReaderFont,
  type ReaderFontSize,
  type ReaderTheme,
  readerFontSizes,
  readerFonts,
  readerThemes,
  standardFontSize,
} from '../core/reader-settings.ts';

export const readerLineHeights = [1.6, 1.95, 2.3] as const;

/** How the Bible text looks. A new setting is a member here and a row in `settings`. */
export interface DisplaySettings {
  size: ReaderFontSize;
  lineHeight: (typeof readerLineHeights)[number];
  versePerLine: boolean;
  font: ReaderFont['id'];
  theme: ReaderTheme['id'];
}

/** As it is stored: what a reader never chose may be missing, but for the first three. */
export type StoredDisplaySettings = Partial<DisplaySettings> &
  Pick<DisplaySettings, 'size' | 'lineHeight' | 'versePerLine'>;

type Settings = {
  [Name in keyof DisplaySettings]: {
    /** What a new reader starts with. */
    standard: DisplaySettings[Name];
    /** The stored value, or `undefined` where this version doesn't know it. */
    read: (value: unknown) => DisplaySettings[Name] | undefined;
  };
};

const settings: Settings = {
  size: { standard: standardFontSize, read: (value) => allowedNumber(readerFontSizes, value) },
  lineHeight: { standard: 1.95, read: (value) => allowedNumber(readerLineHeights, value) },
  versePerLine: {
    standard: true,
    read: (value) => (typeof value === 'boolean' ? value : undefined),
  },
  font: { standard: 'serif', read: (value) => readerFonts.find(({ id }) => id === value)?.id },
  theme: { standard: 'paper', read: (value) => readerThemes.find(({ id }) => id === value)?.id },
};

const names = Object.keys(settings) as (keyof DisplaySettings)[];

const standardDisplay = Object.fromEntries(
  names.map((name) => [name, settings[name].standard]),
) as unknown as DisplaySettings;

/** Every setting, those that were never chosen in their standard form. */
export function displaySettingsOf(stored: StoredDisplaySettings): DisplaySettings {
  return Object.fromEntries(
    names.map((name) => [name, stored[name] ?? standardDisplay[name]]),
  ) as unknown as DisplaySettings;
}

/** The settings among stored data. What this version doesn't know falls back to the standard. */
export function readDisplaySettings(value: JsonObject): StoredDisplaySettings {
  const { size, lineHeight, versePerLine } = standardDisplay;
  const known = names.flatMap((name) => {
    const setting = settings[name].read(value[name]);
    return setting === undefined ? [] : [[name, setting]];
  });
  return { size, lineHeight, versePerLine, ...Object.fromEntries(known) };
}

/** Older versions stored some numbers as texts. */
function allowedNumber<T extends number>(allowed: readonly T[], value: unknown): T | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return allowed.find((candidate) => candidate === number);
}
