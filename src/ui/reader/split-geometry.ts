export const defaultReaderSplitRatio = 0.6;

/** Between the two columns; the separator lies in it. */
const gap = 18;
const leastText = 400;
const leastStudy = 315;

export interface ReaderSplitGeometry {
  /** Both columns fit beside each other. */
  enabled: boolean;
  /** Width for both columns together. */
  available: number;
  /** Shares of `available` that the text column may have. */
  min: number;
  max: number;
  ratio: number;
  /** Width of the text column. */
  left: number;
}

export function validSplitRatio(value: unknown): number {
  return typeof value === 'number' && value > 0 && value < 1 ? value : defaultReaderSplitRatio;
}

export function readerSplitGeometry(width: number, wantedRatio: number): ReaderSplitGeometry {
  const available = Math.max(0, width - gap) || 0;
  const enabled = available >= leastText + leastStudy;
  const min = enabled ? leastText / available : 0;
  const max = enabled ? 1 - leastStudy / available : 1;
  const ratio = clamp(validSplitRatio(wantedRatio), min, max);
  return { enabled, available, min, max, ratio, left: available * ratio };
}

/** The ratio that a key on the separator leads to; `null` for keys that mean nothing there. */
export function splitRatioForKey(
  key: string,
  ratio: number,
  min: number,
  max: number,
  shift: boolean,
): number | null {
  const step = shift ? 0.1 : 0.025;
  const next = {
    ArrowLeft: ratio - step,
    ArrowRight: ratio + step,
    Home: min,
    End: max,
    Enter: defaultReaderSplitRatio,
  }[key];
  return next === undefined ? null : clamp(next, min, max);
}

/** The lower bound wins where the two columns leave no room. */
export function clamp(value: number, min: number, max: number): number {
  return Math.max(min, Math.min(value, max));
}
