import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useLayoutEffect,
  useState,
} from 'react';
import { isOnPage } from '../app-page.ts';
import { createFrameRefresh, createSettlingRun } from '../frames.ts';
import { createTeardown } from '../listeners.ts';
import { pixels } from '../sheet/measure.ts';
import { computeStudyDockRect, type StudyDockRect } from './dock-rect.ts';
import { readerViewportMetrics } from './viewport.ts';

const StudyDockContext = createContext<StudyDockRect | null>(null);

/** Tells the layout that something is docked; returns the end of it. */
export const OccupyDockContext = createContext<() => () => void>(() => () => {});

export function useOccupiedDock(docked: boolean): void {
  const occupy = useContext(OccupyDockContext);
  useLayoutEffect(() => (docked ? occupy() : undefined), [docked, occupy]);
}

/** The place beside the Bible text where a study window can dock; `null` when there is none. */
export function useStudyDockRect(): StudyDockRect | null {
  return useContext(StudyDockContext);
}

/** Hands the place on; nothing inside docks while `disabled`. */
export function StudyDockBoundary(props: { disabled: boolean; children: ReactNode }) {
  const rect = useStudyDockRect();
  return <StudyDockContext value={props.disabled ? null : rect}>{props.children}</StudyDockContext>;
}

export function StudyDockProvider(props: {
  /** The element that holds the `.reader-card` as a direct child. */
  root: RefObject<HTMLElement | null>;
  /** Measures anew when it changes. */
  resetKey: string;
  children: ReactNode;
}) {
  const { root, resetKey } = props;
  const [rect, setRect] = useState<StudyDockRect | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the reset key stands for new markup, and a new rectangle measures nothing
  useLayoutEffect(() => {
    const layout = root.current;
    const reader = layout?.querySelector(':scope > .reader-card');
    if (!layout || !reader) {
      setRect(null);
      return;
    }
    const dock = followDockRect(layout, reader, (next) =>
      // An equal rectangle keeps its identity, so that scrolling renders no open study window anew.
      setRect((shown) => (JSON.stringify(shown) === JSON.stringify(next) ? shown : next)),
    );
    // Nothing stands there yet: then the browser needn't lay out the new page before its time.
    if (rect) dock.measure();
    else dock.queue();
    return dock.end;
  }, [root, resetKey]);

  return <StudyDockContext value={rect}>{props.children}</StudyDockContext>;
}

function followDockRect(
  layout: HTMLElement,
  reader: Element,
  publish: (rect: StudyDockRect | null) => void,
) {
  const root = document.documentElement;
  const toolbar = document.querySelector('.reader-search-sticky');

  function measure() {
    const metrics = readerViewportMetrics(window.innerHeight, window.visualViewport);
    if (!metrics) return;
    if (root.dataset.readerTablet === 'portrait') return publish(null);
    const layoutBox = layout.getBoundingClientRect();
    // Where the text will end: while nothing is docked, it may stand in the middle.
    const column = pixels(getComputedStyle(layout).getPropertyValue('--reader-left-width'));
    const navigation = document.querySelector('.app-body .bottom-nav');
    const navigationBox = navigation?.getBoundingClientRect();
    publish(
      computeStudyDockRect({
        tabletLandscape: root.dataset.readerTablet === 'landscape',
        web: isOnPage('workspace'),
        viewportWidth: window.innerWidth,
        viewportHeight: metrics.height,
        viewportTop: metrics.top,
        layout: layoutBox,
        reader: column ? { right: layoutBox.left + column } : reader.getBoundingClientRect(),
        toolbarBottom: toolbar?.getBoundingClientRect().bottom ?? 0,
        navigationTop: navigationBox?.height ? navigationBox.top : null,
      }),
    );
  }

  const refresh = createFrameRefresh(measure);
  const settling = createSettlingRun(measure);
  const queue = () => refresh.queue();
  const teardown = createTeardown();
  const sizes = new ResizeObserver(queue);
  for (const element of [layout, reader, toolbar]) {
    if (element) sizes.observe(element);
  }
  const attributes = new MutationObserver(queue);
  attributes.observe(root, {
    attributeFilter: ['data-reader-platform', 'data-reader-tablet', 'data-reader-keyboard'],
  });
  teardown.listen(window, 'scroll', queue, { passive: true });
  teardown.listen(window, 'resize', settling.start);
  teardown.listen(window.visualViewport, 'resize scroll', queue);
  const end = () => {
    teardown.end();
    sizes.disconnect();
    attributes.disconnect();
    refresh.cancel();
    settling.cancel();
  };
  return { measure, queue, end };
}
