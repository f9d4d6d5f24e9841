/** The sizes of the Bible text in CSS pixels, from small to large. */
export const readerFontSizes = [12, 14, 16, 18, 21, 24, 27, 30] as const;

export type ReaderFontSize = (typeof readerFontSizes)[number];

export const standardFontSize: ReaderFontSize = 21;
export const extraLargeFontSize: ReaderFontSize = 30;

export interface ReaderFont {
  id: 'serif' | 'sans' | 'mono';
  label: string;
  /** A CSS font-family list of fonts that phones and computers bring along. */
  family: string;
}

/** The first font is the one a new reader starts with. */
export const readerFonts: readonly ReaderFont[] = [
  { id: 'serif', label: 'Klassisch', family: 'Georgia, "Times New Roman", serif' },
  { id: 'sans', label: 'Klar', family: 'Arial, Roboto, sans-serif' },
  { id: 'mono', label: 'Mono', family: '"Courier New", monospace' },
];

export interface ReaderTheme {
  id: 'paper' | 'light' | 'night';
  label: string;
}

/** The first theme is the one a new reader starts with. */
export const readerThemes: readonly ReaderTheme[] = [
  { id: 'paper', label: 'Papier' },
  { id: 'light', label: 'Hell' },
  { id: 'night', label: 'Nacht' },
];

export function isReaderFontSize(size: unknown): size is ReaderFontSize {
  return (readerFontSizes as readonly unknown[]).includes(size);
}
