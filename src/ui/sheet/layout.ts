import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import { isOnPage } from '../app-page.ts';
import { type StudyDockRect, studyDockVariables } from '../dock/dock-rect.ts';
import { wideWindowWidth } from '../wide-window.ts';
import {
  clampNaturalHeight,
  edgeSheetDefaultHeight,
  naturalSheetHeight,
  type StudySheetLimits,
  studySheetLimits,
  visibleArea,
} from './measure.ts';

/**
 * Decides whether a study surface is docked, a bottom sheet or a panel, and how high it opens.
 * Returns the elements whose size the result depends on.
 */
export function layOutStudySurface(
  surface: HTMLElement,
  dock: StudyDockRect | null,
): HTMLElement[] {
  const root = document.documentElement;
  const isReader = isOnPage('reader');
  const tablet = root.dataset.readerTablet;

  const docked = tablet === 'landscape' && dock !== null;
  const narrowOrTouch =
    window.innerWidth < wideWindowWidth || window.matchMedia('(pointer: coarse)').matches;
  const sheet = !docked && (tablet === 'portrait' || isReader || narrowOrTouch);
  surface.dataset.studyDocked = String(docked);
  surface.dataset.studySheet = String(sheet);
  if (docked) writeVariables(surface, studyDockVariables(dock));

  const visible = visibleArea();
  const width = Math.min(root.clientWidth, window.visualViewport?.width ?? window.innerWidth);
  writeVariables(surface, {
    '--study-sheet-viewport-width': `${width}px`,
    '--study-viewport-height': `${visible.height}px`,
    '--study-keyboard-offset': `${Math.max(0, window.innerHeight - visible.bottom)}px`,
  });

  const limits = studySheetLimits(surface);
  const content = surface.querySelector<HTMLElement>(':scope > .study-sheet-content');
  const fitted = sheet && isReader && content;
  const height = fitted
    ? fittedHeight(surface, content, limits)
    : defaultHeight(surface, limits, visible.height);
  writeVariables(surface, {
    '--study-sheet-available-height': `${limits.available}px`,
    '--study-sheet-default-height': `${height}px`,
  });
  return fitted ? ([...content.children] as HTMLElement[]) : limits.flowChildren;
}

function defaultHeight(
  surface: HTMLElement,
  { available, minimum }: StudySheetLimits,
  visibleHeight: number,
): number {
  const { studyInitialSize, studySheet, studyResizable } = surface.dataset;
  // Docked beside the text, it has the column to itself.
  const hasColumn = surface.matches('.study-dock-surface');
  if (studyInitialSize === 'full' || hasColumn) return Math.ceil(available);
  if (studySheet === 'true') {
    return Math.ceil(Math.max(minimum, available / (studyInitialSize === 'image' ? 2 : 3)));
  }
  const wanted =
    studyResizable === 'search'
      ? Math.min(300, visibleHeight * 0.34)
      : Math.min(360, visibleHeight * 0.45);
  return Math.ceil(Math.min(available, Math.max(minimum, wanted)));
}

/** On phones a sheet opens as high as its content asks for. */
function fittedHeight(
  surface: HTMLElement,
  content: HTMLElement,
  { available, minimum }: StudySheetLimits,
): number {
  return (
    edgeSheetDefaultHeight(surface, content, available, minimum) ??
    clampNaturalHeight(
      naturalSheetHeight(surface, content),
      available,
      minimum,
      surface.dataset.studyInitialSize === 'full',
    )
  );
}

const heightVariable = '--study-sheet-height';

/** The height the reader has chosen, kept within the limits; `null` returns to the default. */
export function chooseSheetHeight(
  surface: HTMLElement,
  height: number | null,
  limits: Pick<StudySheetLimits, 'available' | 'minimum'> = studySheetLimits(surface),
): void {
  if (height === null) {
    surface.style.removeProperty(heightVariable);
    return;
  }
  const kept = Math.max(limits.minimum, Math.min(height, limits.available));
  writeVariables(surface, { [heightVariable]: `${kept}px` });
}

/** After a rotation an edge sheet may be higher than the window. */
export function keepChosenHeightInLimits(surface: HTMLElement): void {
  const chosen = Number.parseFloat(surface.style.getPropertyValue(heightVariable));
  if (isAndroidEdgeStudySheets() && Number.isFinite(chosen)) chooseSheetHeight(surface, chosen);
}

function writeVariables(element: HTMLElement, variables: Record<`--${string}`, string>): void {
  for (const [name, value] of Object.entries(variables)) {
    if (element.style.getPropertyValue(name) !== value) element.style.setProperty(name, value);
  }
}
