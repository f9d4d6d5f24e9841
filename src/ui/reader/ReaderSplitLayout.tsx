import { GripVertical } from 'lucide-react';
import {
  type CSSProperties,
  type ReactNode,
  type RefObject,
  useCallback,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { classes } from '../classes.ts';
import { OccupyDockContext, StudyDockProvider } from '../dock/study-dock.tsx';
import { isWideReaderLayout, watchReaderLayout } from '../dock/viewport.ts';
import { readingPlace } from '../place/reading-place.ts';
import { keepPlaceOnRotation } from '../place/rotation.ts';
import {
  defaultReaderSplitRatio,
  type ReaderSplitGeometry,
  readerSplitGeometry,
  splitRatioForKey,
} from './split-geometry.ts';
import { readSplitRatio, saveSplitRatio } from './split-memory.ts';
import { useSeparatorDrag } from './use-separator-drag.ts';
import './reader-split.css';

interface ReaderSplitLayoutProps {
  /** State classes of the reader screen. */
  className?: string;
  /** Changes with screen, text pack and chapter. */
  resetKey: string;
  /** Stays above the text, on its axis. */
  toolbar?: ReactNode;
  /** Stands beside the text until something docks there. Without it the text has the middle. */
  beside?: ReactNode;
  /** The study workspace after the layout; suspended while a panel of the reader is open. */
  workspace?: (suspended: boolean) => ReactNode;
  children: ReactNode;
}

const panelOpen =
  /\b(reader-search-split-open|q1-split-open|study-overview-open|web-study-paused)\b/;

/**
 * Bible text and study area side by side where there is room, with a border the reader can move. While
 * there is nothing to read beside it, the text stands in the middle.
 */
export function ReaderSplitLayout(props: ReaderSplitLayoutProps) {
  const { className = '', resetKey, toolbar, beside, workspace, children } = props;
  const layout = useRef<HTMLDivElement>(null);
  const { width, wide } = useLayoutWidth(layout);
  const [wantedRatio, setWantedRatio] = useState(readSplitRatio);
  const geometry = readerSplitGeometry(width, wantedRatio);
  const split = wide && geometry.enabled;
  // A tablet that is turned keeps what was opened there.
  const [hadRoom, setHadRoom] = useState(split);
  if (split && !hadRoom) setHadRoom(true);
  const [resizing, setResizing] = useState(false);
  const [surfaces, occupy] = useOccupancy();
  const docked = surfaces > 0 || panelOpen.test(className) || workspace !== undefined;
  const alone = !docked && !beside;

  function changeRatio(ratio: number) {
    if (Math.abs(ratio - geometry.ratio) < 0.000001) return;
    readingPlace.capture();
    setWantedRatio(ratio);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the text moves with these
  useLayoutEffect(() => readingPlace.settle(), [width, wide, wantedRatio, alone, surfaces]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text has its own place
  useLayoutEffect(() => {
    const endRotation = keepPlaceOnRotation();
    return () => {
      endRotation();
      readingPlace.reset();
    };
  }, [resetKey]);

  return (
    <StudyDockProvider root={layout} resetKey={resetKey}>
      <OccupyDockContext value={occupy}>
        <div
          className="reader-frame"
          data-text={split ? (alone ? 'middle' : 'left') : undefined}
          style={
            split ? ({ '--reader-left-width': `${geometry.left}px` } as CSSProperties) : undefined
          }
        >
          {toolbar}
          <div
            ref={layout}
            className={classes(className, 'reader-split-layout')}
            data-resizable={split || undefined}
            data-docked={docked || undefined}
            data-resizing={resizing || undefined}
          >
            {children}
            {hadRoom && !workspace && !panelOpen.test(className) && beside}
            {split && !alone && (
              <SplitSeparator
                // A drag belongs to the text it began beside.
                key={resetKey}
                geometry={geometry}
                onChange={changeRatio}
                onResizing={setResizing}
              />
            )}
          </div>
        </div>
        {workspace?.(panelOpen.test(className))}
      </OccupyDockContext>
    </StudyDockProvider>
  );
}

/** How many study windows are docked, and what each of them calls while it is. */
function useOccupancy(): [number, () => () => void] {
  const [count, setCount] = useState(0);
  const occupy = useCallback(() => {
    const change = (by: 1 | -1) => {
      readingPlace.capture();
      setCount((now) => now + by);
    };
    change(1);
    return () => change(-1);
  }, []);
  return [count, occupy];
}

interface SplitSeparatorProps {
  geometry: ReaderSplitGeometry;
  onChange(ratio: number): void;
  onResizing(resizing: boolean): void;
}

function SplitSeparator({ geometry, onChange, onResizing }: SplitSeparatorProps) {
  const { min, max, ratio } = geometry;
  const help = useId();
  const drag = useSeparatorDrag(geometry, { onChange, onResizing, onCommit: saveSplitRatio });

  function choose(next: number) {
    onChange(next);
    saveSplitRatio(next);
  }

  const percent = (share: number) => Math.round(share * 100);
  return (
    // biome-ignore lint/a11y/useSemanticElements: a rule cannot be moved
    <div
      className="reader-split-separator"
      role="separator"
      tabIndex={0}
      aria-label="Breite von Bibeltext und Studienbereich ändern"
      aria-orientation="vertical"
      aria-controls="reader-main-pane"
      aria-describedby={help}
      aria-valuemin={percent(min)}
      aria-valuemax={percent(max)}
      aria-valuenow={percent(ratio)}
      aria-valuetext={`Bibeltext ${percent(ratio)} Prozent, Studienbereich ${100 - percent(ratio)} Prozent`}
      title="Ziehen: Breite ändern · Doppelklick: Standardaufteilung"
      {...drag.handlers}
      onDoubleClick={() => {
        drag.cancel();
        choose(defaultReaderSplitRatio);
      }}
      onKeyDown={(event) => {
        if (event.altKey || event.metaKey || event.ctrlKey) return;
        const next = splitRatioForKey(event.key, ratio, min, max, event.shiftKey);
        if (next === null) return;
        event.preventDefault();
        choose(next);
      }}
    >
      <span className="reader-split-grip">
        <GripVertical aria-hidden size={16} />
      </span>
      <span id={help} className="sr-only">
        Trennlinie ziehen oder Pfeiltasten links und rechts verwenden. Doppelklick oder Eingabetaste
        stellt die Standardaufteilung wieder her.
      </span>
    </div>
  );
}

function useLayoutWidth(layout: RefObject<HTMLElement | null>): { width: number; wide: boolean } {
  const [measured, setMeasured] = useState({ width: 0, wide: false });
  useLayoutEffect(() => {
    const element = layout.current;
    if (!element) return;
    const measure = () => {
      const wide = isWideReaderLayout();
      // Where the text has the window to itself, nobody asks how wide it is.
      const width = wide ? element.getBoundingClientRect().width : 0;
      setMeasured((now) => (now.width === width && now.wide === wide ? now : { width, wide }));
    };
    const size = new ResizeObserver(measure);
    size.observe(element);
    const unwatch = watchReaderLayout(measure);
    measure();
    return () => {
      size.disconnect();
      unwatch();
    };
  }, [layout]);
  return measured;
}
