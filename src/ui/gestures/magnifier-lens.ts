import type { Point } from './long-press.ts';
import './magnifier.css';

const magnifierScale = 1.8;

/** Paragraphs that the finger magnifier enlarges. */
export const magnifiable = '.scripture > section > p, :is(p, blockquote)[data-study-piece]';

const margin = 8;
/** Room for the finger between the text and the lens. */
const fingerGap = 48;

interface Box {
  width: number;
  height: number;
  left?: number;
  top?: number;
}

/** Where the lens for a finger at `point` stands: above it, or below it near the upper edge. */
export function magnifierLensBox(point: Point, viewport: Box) {
  const { left = 0, top = 0 } = viewport;
  const width = Math.max(1, Math.min(300, viewport.width - 2 * margin));
  const height = Math.max(1, Math.min(150, viewport.height - 2 * margin));
  const within = (value: number, start: number, length: number, size: number) =>
    Math.max(start + margin, Math.min(value, start + length - size - margin));
  const above = point.y - height - fingerGap;
  const y = above >= top + margin ? above : point.y + fingerGap;
  return {
    width,
    height,
    x: within(point.x - width / 2, left, viewport.width, width),
    y: within(y, top, viewport.height, height),
  };
}

export interface MagnifierLens {
  show(point: Point): void;
  hide(): void;
  remove(): void;
}

/** A lens that shows the paragraph under a point, with the point in its middle. */
export function createMagnifierLens(): MagnifierLens {
  const lens = document.createElement('div');
  lens.className = 'finger-magnifier-lens';
  lens.setAttribute('aria-hidden', 'true');
  lens.inert = true;
  lens.hidden = true;
  document.body.append(lens);
  let shown: { paragraph: HTMLElement; copy: HTMLElement } | null = null;

  function hide() {
    lens.hidden = true;
    lens.replaceChildren();
    shown = null;
  }

  return {
    show(point) {
      const paragraph = paragraphAt(lens, point);
      if (!paragraph) {
        lens.hidden = true;
        return;
      }
      if (shown?.paragraph !== paragraph) {
        shown = { paragraph, copy: copyAsSeen(paragraph) };
        lens.replaceChildren(shown.copy);
      }
      const visual = window.visualViewport;
      const box = magnifierLensBox(point, {
        width: visual?.width ?? window.innerWidth,
        height: visual?.height ?? window.innerHeight,
        left: visual?.offsetLeft,
        top: visual?.offsetTop,
      });
      const text = paragraph.getBoundingClientRect();
      const x = box.width / 2 - (point.x - text.left) * magnifierScale;
      const y = box.height / 2 - (point.y - text.top) * magnifierScale;
      Object.assign(lens.style, {
        left: `${box.x}px`,
        top: `${box.y}px`,
        width: `${box.width}px`,
        height: `${box.height}px`,
      });
      shown.copy.style.transform = `translate(${x}px, ${y}px) scale(${magnifierScale})`;
      lens.hidden = false;
    },
    hide,
    remove() {
      hide();
      lens.remove();
    },
  };
}

function paragraphAt(lens: HTMLElement, { x, y }: Point): HTMLElement | null {
  const under = document.elementsFromPoint(x, y).find((element) => !lens.contains(element));
  return under?.closest<HTMLElement>(magnifiable) ?? null;
}

/** What the surroundings of a paragraph give it; outside of them the copy has to carry it along. */
const copiedStyles =
  'display position float clear box-sizing width height min-width min-height max-width max-height margin padding border border-radius color background-color opacity visibility font-family font-size font-weight font-style font-variant font-feature-settings font-kerning line-height letter-spacing word-spacing text-align text-indent text-transform text-decoration white-space text-wrap-style word-break overflow-wrap hyphens hyphenate-limit-chars -webkit-hyphenate-limit-before -webkit-hyphenate-limit-after vertical-align direction writing-mode gap align-items justify-content flex-wrap'.split(
    ' ',
  );

const droppedAttributes = /^(id|name|tabindex|autofocus|aria-.*|on.*)$/i;

function copyAsSeen(paragraph: HTMLElement): HTMLElement {
  const copy = paragraph.cloneNode(true) as HTMLElement;
  const originals = [paragraph, ...paragraph.querySelectorAll('*')];
  const copies = [copy, ...copy.querySelectorAll('*')];
  copies.forEach((element, index) => {
    const seen = getComputedStyle(originals[index] as Element);
    for (const { name } of [...element.attributes]) {
      if (droppedAttributes.test(name)) element.removeAttribute(name);
    }
    const { style } = element as HTMLElement | SVGElement;
    for (const property of copiedStyles) {
      style.setProperty(property, seen.getPropertyValue(property));
    }
    style.pointerEvents = 'none';
    style.animation = 'none';
    style.transition = 'none';
  });
  Object.assign(copy.style, {
    position: 'absolute',
    left: '0',
    top: '0',
    margin: '0',
    width: `${paragraph.getBoundingClientRect().width}px`,
    maxWidth: 'none',
    boxSizing: 'border-box',
    transformOrigin: '0 0',
  });
  copy.inert = true;
  return copy;
}
