import type { CSSProperties } from 'react';
import { wideWindowWidth } from '../wide-window.ts';

/** The free area to the right of the Bible text, in viewport pixels. */
export interface StudyDockRect {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface ReaderPlaces {
  web: boolean;
  tabletLandscape: boolean;
  viewportWidth: number;
  viewportHeight: number;
  viewportTop?: number;
  /** The box around Bible text and study area. */
  layout: Pick<DOMRect, 'left' | 'right' | 'top'>;
  /** The box of the Bible text. */
  reader: Pick<DOMRect, 'right'>;
  /** Lower edge of the search bar at the top. */
  toolbarBottom: number;
  /** Upper edge of the navigation at the bottom, when there is one. */
  navigationTop?: number | null;
}

const gap = 18;
const margin = 12;

export function computeStudyDockRect(places: ReaderPlaces): StudyDockRect | null {
  const { web, tabletLandscape, viewportWidth, viewportHeight, viewportTop = 0 } = places;
  if (!tabletLandscape && !(web && viewportWidth >= wideWindowWidth)) return null;
  const left = Math.max(places.layout.left, places.reader.right + gap);
  const right = Math.min(places.layout.right, viewportWidth - margin);
  const top = Math.max(viewportTop + margin, places.layout.top, places.toolbarBottom + margin);
  const bottom = Math.min(
    viewportTop + viewportHeight - margin,
    places.navigationTop ?? Number.POSITIVE_INFINITY,
  );
  const rect = { left, top, width: right - left, height: bottom - top };
  if (!Object.values(rect).every(Number.isFinite)) return null;
  return rect.width < 300 || rect.height < 180 ? null : rect;
}

export function studyDockVariables(rect: StudyDockRect): Record<`--${string}`, string> {
  return {
    '--study-dock-left': `${rect.left}px`,
    '--study-dock-top': `${rect.top}px`,
    '--study-dock-width': `${rect.width}px`,
    '--study-dock-height': `${rect.height}px`,
  };
}

export function studyDockStyle(rect: StudyDockRect): CSSProperties {
  return studyDockVariables(rect) as CSSProperties;
}
