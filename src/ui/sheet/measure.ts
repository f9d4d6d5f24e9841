import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import { safeArea } from '../safe-area.ts';

/** How high a study surface can and should be, measured from the page as it stands. */
export interface StudySheetLimits {
  available: number;
  minimum: number;
  /** Of a panel: the visible children in normal flow, whose sizes decide the minimum. */
  flowChildren: HTMLElement[];
}

/** What the reader sees of the window, in viewport pixels. */
export function visibleArea(): { top: number; height: number; bottom: number } {
  const top = window.visualViewport?.offsetTop ?? 0;
  const height = window.visualViewport?.height ?? window.innerHeight;
  return { top, height, bottom: top + height };
}

export function studySheetLimits(surface: HTMLElement): StudySheetLimits {
  return surface.dataset.studySheet === 'true' ? sheetLimits(surface) : panelLimits(surface);
}

function sheetLimits(surface: HTMLElement): StudySheetLimits {
  const visible = visibleArea();
  const navigation = pixels(
    getComputedStyle(surface).getPropertyValue('--study-navigation-bottom'),
  );
  const bottom = Math.min(visible.bottom, window.innerHeight - navigation);
  const available = Math.max(100, bottom - visible.top - roomAbove());
  const chrome = isEdgeSheet(surface) ? edgeSheetChrome(surface) : 0;
  return {
    available,
    minimum: Math.min(Math.max(144, chrome + 64), available),
    flowChildren: [],
  };
}

/** The highest sheet leaves a strip of the page in sight, and the phone's clock. */
const roomAbove = () => Math.max(16, safeArea().top);

/** Edge sheets never get so low that the heading fills them. */
function edgeSheetChrome(surface: HTMLElement): number {
  const heading = surface.querySelector(':scope > header, .study-sheet-content > header');
  if (!heading) return 0;
  const handle = surface.querySelector('.study-resize-handle');
  return height(heading) + (handle ? height(handle) : 0) + 32;
}

function panelLimits(surface: HTMLElement): StudySheetLimits {
  const bottom = surface.getBoundingClientRect().bottom;
  const available = Math.max(100, bottom - visibleArea().top - roomAbove());
  const flowChildren = childrenInFlow(surface);
  const chrome =
    total(flowChildren.filter((child) => !child.matches('.study-sheet-content')).map(outerHeight)) +
    frameHeight(surface) +
    gaps(surface, flowChildren.length);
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

/** For each kind of study material the piece up to whose end an edge sheet opens, counted from 0. */
const tellingPieces = new Map([
  ['SN1', 0],
  ['SN2', 0],
  ['B1', 0],
  ['Q1', 1],
]);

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
  const { studyKind = '', studyResizable } = surface.dataset;
  if (!isEdgeSheet(surface)) return null;
  const half = Math.max(Math.min(minimum, available), available / 2);
  if (studyKind === 'Textfrage' || studyResizable === 'search') return Math.ceil(half);
  const place = tellingPieces.get(studyKind);
  if (place === undefined) return null;

  const pick = (selector: string) => {
    const seen = [...content.querySelectorAll(selector)].filter(height);
    return seen[place] ?? seen[0];
  };
  const telling = pick('[data-study-piece]') ?? pick('li:has(> button)');
  if (!telling) return Math.ceil(half);

  const needed =
    telling.getBoundingClientRect().bottom -
    surface.getBoundingClientRect().top +
    content.scrollTop +
    Math.max(12, pixels(getComputedStyle(content).paddingBottom));
  const cap = studyKind.startsWith('SN') ? half : available;
  return Math.ceil(Math.min(cap, Math.max(Math.min(minimum, cap), needed)));
}

function isEdgeSheet(surface: HTMLElement): boolean {
  return surface.dataset.studySheet === 'true' && isAndroidEdgeStudySheets();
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
