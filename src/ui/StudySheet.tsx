import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { isAndroidEdgeStudySheets } from '../core/native-reader.ts';
import { useStudyDockRect } from './dock/study-dock.tsx';
import { useStudyTextZoom } from './gestures/comparison-zoom.ts';
import { installStudySheetResizing } from './sheet/resizing.ts';
import './surfaces.css';
import './study-sheet.css';

interface StudyResizeHandleProps {
  label?: string;
  showLabelInHint?: boolean;
  className?: string;
  /** Closes the surface; without it, dragging down only makes it lower. */
  onDismiss?: () => void;
}

/** The grip of the study surface around it, the nearest element with `data-study-resizable`. */
export function StudyResizeHandle(props: StudyResizeHandleProps) {
  const { label = 'Studienfenster', showLabelInHint = true, className = '', onDismiss } = props;
  const handle = useRef<HTMLButtonElement>(null);
  const dock = useStudyDockRect();
  const [dismissReady, setDismissReady] = useState(false);
  const canDismiss = useEffectEvent(() => onDismiss !== undefined);
  const dismiss = useEffectEvent(() => onDismiss?.());

  useLayoutEffect(() => {
    if (!handle.current) return;
    return installStudySheetResizing(handle.current, {
      dock,
      canDismiss: () => canDismiss(),
      onDismiss: () => dismiss(),
      onDismissReady: setDismissReady,
    });
  }, [dock]);

  const tooltip = [
    'Nach oben oder unten ziehen.',
    onDismiss && 'Ganz nach unten ziehen und loslassen zum Schließen.',
    'Pfeiltasten ändern die Höhe, Pos1 setzt zurück.',
  ];
  const named = showLabelInHint && !isAndroidEdgeStudySheets();
  const hint = `${named ? `${label} · ` : ''}Für mehr Platz nach oben ziehen`;
  return (
    <button
      ref={handle}
      type="button"
      className={`study-resize-handle ${className}`.trim()}
      aria-label={`${label}: Fensterhöhe ändern`}
      title={tooltip.filter(Boolean).join(' ')}
      data-dismiss-ready={dismissReady || undefined}
    >
      <span className="study-resize-grip" />
      <small>{dismissReady ? 'Zum Schließen loslassen' : hint}</small>
    </button>
  );
}

/** The scrolling inside of a resizable study surface. */
export function StudySheetContent({ children }: { children: ReactNode }) {
  return (
    <div ref={useStudyTextZoom()} className="study-sheet-content" tabIndex={-1}>
      {children}
    </div>
  );
}

/** Where another text takes the place of the one that was read, it begins at its top. */
export function scrollSheetToTop(text: Element | null): void {
  text?.closest('.study-sheet-content')?.scrollTo({ top: 0 });
}
