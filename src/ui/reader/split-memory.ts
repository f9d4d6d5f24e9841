import { defaultReaderSplitRatio, validSplitRatio } from './split-geometry.ts';

const readerSplitKey = 'brevanto-nt:reader-split:v1';

/** The share of the Bible text that the reader last chose on this device. */
export function readSplitRatio(): number {
  try {
    return validSplitRatio(JSON.parse(localStorage.getItem(readerSplitKey) ?? 'null'));
  } catch {
    return defaultReaderSplitRatio;
  }
}

export function saveSplitRatio(ratio: number): void {
  try {
    localStorage.setItem(readerSplitKey, JSON.stringify(ratio));
  } catch {
    // Without room or permission the choice holds until the app closes.
  }
}
