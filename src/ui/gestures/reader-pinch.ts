import { useEffect, useEffectEvent } from 'react';
import {
  extraLargeFontSize,
  isReaderFontSize,
  type ReaderFontSize,
  readerFontSizes,
  standardFontSize,
} from '../../core/reader-settings.ts';
import { scrollPageTo } from '../place/reading-place.ts';
import { anchorAt, drift, type TextAnchor } from '../place/text-anchor.ts';
import { installPinch, leastFingerDistance } from './pinch.ts';

export type SizeAction = 'smaller' | 'larger' | 'large' | 'standard';

export function stepReaderFontSize(size: number, action: SizeAction): ReaderFontSize {
  if (action === 'standard') return standardFontSize;
  if (action === 'large') return extraLargeFontSize;
  const from = readerFontSizes.indexOf(knownSize(size));
  return readerFontSizes[from + (action === 'larger' ? 1 : -1)] ?? knownSize(size);
}

/** The size while the fingers move: any between the smallest and the largest. */
export function pinchFontSize(size: number, distance: number, startDistance: number): number {
  const start = knownSize(size);
  if (!(distance > 0) || !(startDistance >= leastFingerDistance)) return start;
  const [smallest, largest] = [readerFontSizes[0], extraLargeFontSize];
  return Math.max(smallest, Math.min((start * distance) / startDistance, largest));
}

/** The nearest allowed size, the smaller of two equally near ones. */
export function snapReaderFontSize(size: number): ReaderFontSize {
  if (Number.isNaN(size)) return standardFontSize;
  return readerFontSizes.reduce((nearest, next) =>
    Math.abs(next - size) < Math.abs(nearest - size) ? next : nearest,
  );
}

function knownSize(size: number): ReaderFontSize {
  return isReaderFontSize(size) ? size : standardFontSize;
}

const scripture = '.reader-card .scripture';
/** The text with its margins, out to the edges of the window. */
const readerPage = 'main, .reading-layout';
const controls =
  'button, a, input, textarea, select, summary, [contenteditable="true"], [role="dialog"], [data-slot="popover-content"]';

interface ReaderPinchOptions {
  size(): number;
  disabled(): boolean;
  /** Stores the size; a rejection means that the old one stays. */
  save(size: ReaderFontSize): Promise<unknown>;
}

/** Lets two fingers change the size of the Bible text, word under the fingers in place. */
function installReaderPinch(options: ReaderPinchOptions): () => void {
  const root = document.documentElement;
  let installed = true;
  /** Shows the pinched size until the stored one has taken its place. */
  let saving: { end(): void } | null = null;
  /** The word that the last pinch kept in place. */
  let kept: TextAnchor | null = null;

  const uninstall = installPinch({
    host: document,
    areaOf(target) {
      if (!(target instanceof Element) || target.closest(`${controls}, aside`)) return null;
      return target.closest(readerPage)?.querySelector<HTMLElement>(scripture) ?? null;
    },
    isReady: () => !saving && !options.disabled(),
    begin(text, middle, startDistance) {
      const initial = options.size();
      let size = initial;
      // With another word each time, pinching there and back would wander by some lines.
      const anchor =
        kept && isBetweenFingers(kept, middle, startDistance)
          ? kept
          : anchorAt(text, middle, verseBelow(text, middle.y));
      kept = anchor;
      const keepWord = () => {
        if (anchor && text.isConnected) scrollPageTo(Math.max(0, window.scrollY + drift(anchor)));
      };
      const show = (next: number) => {
        text.dataset.readerPinching = 'true';
        text.style.setProperty('--reader-pinch-size', `${next / 16}rem`);
        keepWord();
      };
      const end = () => {
        delete text.dataset.readerPinching;
        text.style.removeProperty('--reader-pinch-size');
        keepWord();
        root.classList.remove('reader-pinch-active');
      };
      root.classList.add('reader-pinch-active');
      return {
        show(distance) {
          size = pinchFontSize(initial, distance, startDistance);
          show(size);
        },
        finish() {
          const snapped = snapReaderFontSize(size);
          show(snapped);
          if (snapped === initial || options.disabled()) {
            end();
            return;
          }
          saving = { end };
          const done = () => {
            if (installed) window.requestAnimationFrame(finishSaving);
          };
          options.save(snapped).then(done, done);
        },
        abort: end,
      };
    },
  });

  function finishSaving() {
    saving?.end();
    saving = null;
  }

  root.dataset.readerPinchEnabled = 'true';
  return () => {
    installed = false;
    uninstall();
    finishSaving();
    delete root.dataset.readerPinchEnabled;
  };
}

/** Whether a word still stands where it was put, and its line is between the fingers. */
function isBetweenFingers(word: TextAnchor, { y }: { y: number }, distance: number): boolean {
  const box = word.box();
  if (!box?.height || Math.abs(drift(word)) > 1) return false;
  return Math.abs(box.top - y) <= distance / 2;
}

function verseBelow(text: HTMLElement, y: number): Element | null {
  for (const verse of text.querySelectorAll('.verse')) {
    const box = verse.getBoundingClientRect();
    if (box.height && box.bottom > y) return verse;
  }
  return null;
}

/** Installs the pinch for as long as it is rendered; shows nothing. */
export function ReaderPinch(props: {
  size: number;
  disabled: boolean;
  onChange: (size: ReaderFontSize) => Promise<unknown>;
}) {
  const size = useEffectEvent(() => props.size);
  const disabled = useEffectEvent(() => props.disabled);
  const save = useEffectEvent(props.onChange);
  useEffect(
    () =>
      installReaderPinch({
        size: () => size(),
        disabled: () => disabled(),
        save: (next) => save(next),
      }),
    [],
  );
  return null;
}
