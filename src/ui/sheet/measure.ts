import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';

/** How high a study surface can and should be, measured from the page as it stands. */
export interface StudySheetLimits {
  available: number;
  minimum: number;
  /** Of a panel: the visible children in normal flow, whose sizes decide the minimum. */
  flowChildren: HTMLElement[];
}

/** What the reader sees of the window, in viewport pixels. */
export function visibleArea(window: Window): { top: number; height: number; bottom: number } {
  const top = window.visualViewport?.offsetTop ?? 0;
  const height = window.visualViewport?.height ?? window.innerHeight;
  return { top, height, bottom: top + height };
}

const headings = [
  '.android-study-heading',
  '.note-page-heading',
  '.q1-preview-header',
  '.lxx-dialog-heading',
  '.study-image-heading',
  '.overview-header',
  '.reader-quick-search-heading',
];

const scrollBodies = [
  '.reader-quick-search-content',
  '.q1-preview-verses',
  '.overview-body',
  '.note-page-body',
  '.q1-reference-list',
  '.lxx-study-picker-options',
  '.study-dialog-scroll',
  '.lxx-dialog-body',
  '.h1-scroll',
  '.word-study-scroll',
  '.verse-comparison-scroll',
];

export function studySheetLimits(surface: HTMLElement): StudySheetLimits {
  const window = surface.ownerDocument.defaultView as Window;
  return surface.dataset.studySheet === 'true'
    ? sheetLimits(surface, window)
    : panelLimits(surface, window);
}

function sheetLimits(surface: HTMLElement, window: Window): StudySheetLimits {
  const visible = visibleArea(window);
  const navigation = pixels(
    getComputedStyle(surface).getPropertyValue('--study-navigation-bottom'),
  );
  const bottom = Math.min(visible.bottom, window.innerHeight - navigation);
  const available = Math.max(100, bottom - visible.top - 16);
  const chrome = isEdgeSheet(surface) ? edgeSheetChrome(surface) : 0;
  return {
    available,
    minimum: Math.min(Math.max(144, chrome + 64), available),
    flowChildren: [],
  };
}

/** Edge sheets never get so low that the heading fills them. */
function edgeSheetChrome(surface: HTMLElement): number {
  const heading = first(
    surface,
    headings.map((heading) => `.study-sheet-content > ${heading}`),
  );
  if (!heading) return 0;
  const handle = surface.querySelector('.study-resize-handle');
  return height(heading) + (handle ? height(handle) : 0) + 32;
}

function panelLimits(surface: HTMLElement, window: Window): StudySheetLimits {
  const bottom = surface.getBoundingClientRect().bottom;
  const available = Math.max(100, bottom - visibleArea(window).top - 16);
  const flowChildren = childrenInFlow(surface);
  const scrollBody = first(surface, scrollBodies);
  const chrome = scrollBody
    ? total(flowChildren.filter((child) => !child.contains(scrollBody)).map(outerHeight)) +
      frameHeight(surface) +
      gaps(surface, flowChildren.length)
    : 0;
  const roomy =
    surface.dataset.studyResizable === 'search'
      ? Math.min(260, available * 0.5)
      : Math.min(320, available * 0.65);
  return {
    available,
    minimum: Math.min(available, Math.max(roomy, chrome + 96)),
    flowChildren,
  };
}

/** The height at which a sheet shows all of its content without scrolling. */
export function naturalSheetHeight(surface: HTMLElement, content: HTMLElement): number {
  const inside = childrenInFlow(content);
  const others = [...surface.children]
    .filter((child): child is HTMLElement => child !== content && child instanceof HTMLElement)
    .map(outerHeight);
  return (
    total(inside.map(outerHeight)) +
    gaps(content, inside.length) +
    frameHeight(content) +
    total(others) +
    frameHeight(surface) +
    rowGap(surface) * others.filter((height) => height > 0).length
  );
}

export function clampNaturalHeight(
  natural: number,
  available: number,
  minimum: number,
  full: boolean,
): number {
  if (full) return Math.ceil(available);
  const wanted = Number.isFinite(natural) ? natural : minimum;
  return Math.ceil(Math.min(available, Math.max(minimum, wanted)));
}

const lxx = '[data-study-kind="LXX"], .lxx-study-dialog, .lxx-study-picker-popup';
const halfOpen =
  '[data-study-kind="Textfrage"], .major-text-popup, [data-study-resizable="search"]';
const note = '[data-study-kind="SN1"], [data-study-kind="SN2"], .note-sn1, .note-sn2';
const image = '[data-study-kind="B1"], .study-image-dialog';
const crossReferences =
  '[data-study-kind="Q1"], .note-q1, [data-study-resizable="q1"], :has(.q1-reference-list)';

/** The elements up to whose end an edge sheet opens. */
const tellingElements = {
  image: '.study-image-frame > :first-child, .overview-thumb img',
  note: '.note-page-body .structured-study-note > :first-child, .note-page-body .markdown-note-page > p, .note-page-body .essay-note-page > p',
  crossReferences:
    '.q1-reference-list > li, .q1-preview-verses .q1-preview-verse-link, .overview-passage > div:first-of-type, .overview-links > button',
};

/**
 * Android sheets that reach from edge to edge open just far enough for their kind: a note shows its
 * first paragraph, an image itself, cross references the first two. `null` leaves the usual height.
 */
export function edgeSheetDefaultHeight(
  surface: HTMLElement,
  content: HTMLElement,
  available: number,
  minimum: number,
): number | null {
  if (!isEdgeSheet(surface) || surface.matches(lxx)) return null;
  const half = Math.max(Math.min(minimum, available), available / 2);
  if (surface.matches(halfOpen)) return Math.ceil(half);

  const kind = surface.matches(image)
    ? 'image'
    : surface.matches(note)
      ? 'note'
      : surface.matches(crossReferences)
        ? 'crossReferences'
        : null;
  if (!kind) return null;
  const pick = (selector: string) => {
    const found = content.querySelectorAll(selector);
    return (kind === 'crossReferences' && found[1]) || found[0];
  };
  const telling = pick(tellingElements[kind]) ?? pick('.overview-list > li');
  if (!telling) return Math.ceil(half);

  const needed =
    telling.getBoundingClientRect().bottom -
    surface.getBoundingClientRect().top +
    content.scrollTop +
    Math.max(12, pixels(getComputedStyle(content).paddingBottom));
  const cap = kind === 'note' ? half : available;
  return Math.ceil(Math.min(cap, Math.max(Math.min(minimum, cap), needed)));
}

function isEdgeSheet(surface: HTMLElement): boolean {
  return surface.dataset.studySheet === 'true' && isAndroidEdgeStudySheets();
}

function first(surface: HTMLElement, selectors: string[]): HTMLElement | null {
  for (const selector of selectors) {
    const found = surface.querySelector<HTMLElement>(selector);
    if (found) return found;
  }
  return null;
}

function childrenInFlow(element: HTMLElement): HTMLElement[] {
  return [...element.children].filter(
    (child): child is HTMLElement => child instanceof HTMLElement && isInFlow(child),
  );
}

function isInFlow(element: HTMLElement): boolean {
  const { display, position } = getComputedStyle(element);
  return display !== 'none' && position !== 'absolute' && position !== 'fixed';
}

function outerHeight(element: HTMLElement): number {
  if (!isInFlow(element)) return 0;
  const { marginTop, marginBottom } = getComputedStyle(element);
  return height(element) + pixels(marginTop) + pixels(marginBottom);
}

/** Padding and borders above and below an element's content. */
function frameHeight(element: HTMLElement): number {
  const style = getComputedStyle(element);
  return total(
    [style.paddingTop, style.paddingBottom, style.borderTopWidth, style.borderBottomWidth].map(
      pixels,
    ),
  );
}

const height = (element: Element) => element.getBoundingClientRect().height;
const rowGap = (element: HTMLElement) => pixels(getComputedStyle(element).rowGap);
const gaps = (element: HTMLElement, children: number) =>
  rowGap(element) * Math.max(0, children - 1);
const total = (values: number[]) => values.reduce((sum, value) => sum + value, 0);

/** The number in a CSS length; 0 for words such as "normal" and "auto". */
export function pixels(length: string): number {
  return Number.parseFloat(length) || 0;
}
