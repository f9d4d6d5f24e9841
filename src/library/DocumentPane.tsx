import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { useSwipe } from '../ui/gestures/swipe.ts';
import { useZoomPinch } from '../ui/gestures/zoom-pinch.ts';
import { usePageLinks } from './page-links.ts';
import { type PageRequest, usePage } from './use-page.ts';

interface DocumentPaneProps extends Omit<PageRequest, 'pane'> {
  ref: RefObject<HTMLDivElement | null>;
  setZoom: (zoom: number) => void;
  /** Of the text view. */
  fontSize: number;
  /** What went wrong outside the page. */
  failure: ReactNode;
  onTurn: (step: 1 | -1) => void;
  onGo: (page: number) => void;
}

/** The page itself, as a picture or as text, and what there is to say about it. */
export function DocumentPane(props: DocumentPaneProps) {
  const { ref: pane, pdf, page, view, zoom, setZoom, fontSize, onTurn, onGo } = props;
  const canvas = useRef<HTMLCanvasElement>(null);
  const shown = usePage(canvas, { ...props, pane: useInnerSize(pane) });
  const links = usePageLinks(pdf, page);
  useZoomPinch({ pane, picture: canvas, zoom, setZoom }, view === 'page');
  const isZoomed = view === 'page' && zoom > 100;
  const swipe = useSwipe(onTurn, isZoomed);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page or view starts at its top
  useLayoutEffect(() => {
    pane.current?.scrollTo(0, 0);
  }, [page, view]);

  const { failure } = props;
  const status = pdf || failure ? shown.status : 'Dokument wird geöffnet …';
  return (
    <>
      <div className="document-messages">
        {typeof failure === 'string' ? failure && <p role="alert">{failure}</p> : failure}
        {shown.failure && (
          <p role="alert" className="document-position-status">
            {shown.failure}
          </p>
        )}
        <output className="document-position-status">{status}</output>
      </div>
      {/* biome-ignore lint/a11y/useSemanticElements: a landmark of its own would be too much */}
      <div
        ref={pane}
        className="document-page-pane"
        role="group"
        aria-label={`PDF-Seite ${page}`}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
        tabIndex={0}
        data-swipe-page-fit={isZoomed ? undefined : ''}
        {...swipe}
      >
        {view === 'page' ? (
          <>
            <div className="document-sheet">
              <canvas
                ref={canvas}
                role="img"
                aria-label={`Abbildung der PDF-Seite ${page}. Lesetext über Textansicht.`}
              />
              {links.map(({ page: target, left, top, width, height }) => (
                <button
                  key={`${left} ${top}`}
                  type="button"
                  aria-label={`Zu Seite ${target}`}
                  style={{
                    left: `${left}%`,
                    top: `${top}%`,
                    width: `${width}%`,
                    height: `${height}%`,
                  }}
                  onClick={() => onGo(target)}
                />
              ))}
            </div>
            <p className="document-hint">
              Das Symbol oben rechts öffnet die Vollbildansicht. Für breite Seiten kannst du das
              Gerät drehen.
            </p>
          </>
        ) : (
          <div className="document-page-text" style={{ fontSize }}>
            {shown.text.trim()
              ? shown.text
              : status
                ? 'Text wird geladen …'
                : 'Kein extrahierbarer Text. Bei Scans ist zunächst Texterkennung erforderlich. Die Seitenansicht bleibt verfügbar.'}
          </div>
        )}
      </div>
    </>
  );
}

/** The room for the page; a scroll bar that comes with a larger drawing doesn't change it. */
function useInnerSize(element: React.RefObject<HTMLElement | null>) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  useLayoutEffect(() => {
    const measured = element.current;
    if (!measured) return;
    const measure = () => {
      const { clientWidth: width, clientTop, offsetHeight } = measured;
      const height = offsetHeight - clientTop;
      setSize((size) =>
        size.width === width && size.height === height ? size : { width, height },
      );
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(measured);
    return () => observer.disconnect();
  }, [element]);
  return size;
}
