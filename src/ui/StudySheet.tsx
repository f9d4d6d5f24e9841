import {
  type MouseEvent,
  type ReactNode,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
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

/** Controls that show another text in the same place. */
const pagers = '.note-pagination, .q1-preview-controls, .lxx-reference-navigation';

/** The scrolling inside of a resizable study surface. */
export function StudySheetContent({ children }: { children: ReactNode }) {
  const zoom = useStudyTextZoom(true);

  function startAtTop(event: MouseEvent<HTMLDivElement>) {
    const content = event.currentTarget;
    if (!(event.target instanceof Element) || !event.target.closest(pagers)) return;
    if (getComputedStyle(content).display === 'contents') return;
    requestAnimationFrame(() => content.scrollTo({ top: 0 }));
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: follows the pagers' own clicks
    // biome-ignore lint/a11y/useKeyWithClickEvents: a pager's click comes from the keyboard, too
    <div ref={zoom} className="study-sheet-content" tabIndex={-1} onClick={startAtTop}>
      {children}
    </div>
  );
}
