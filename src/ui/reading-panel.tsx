import { Maximize2, Minimize2, X } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { useStudyDockRect } from './dock/study-dock.tsx';
import { useEscapeToClose } from './escape-layers.ts';
import { holdFocus } from './focus-trap.ts';
import { type TextZoomOptions, useTextZoom } from './gestures/text-zoom.tsx';
import { scrollPageTo } from './place/reading-place.ts';
import './reading-panel.css';

interface ReadingPanelOptions extends TextZoomOptions {
  /** Names the panel in the names of its controls: "Querverweis". */
  label: string;
  /** The name of the cross, where it isn't the label and "schließen". */
  closeLabel?: string;
  onClose: () => void;
}

/**
 * What panels beside the chapter have in common when one reads in them: a text size of their own, and
 * the whole window on demand. Escape first gives the window back and then closes the panel.
 */
export function useReadingPanel(options: ReadingPanelOptions) {
  const { label, closeLabel = `${label} schließen`, onClose, ...zoomOptions } = options;
  const [textTools, setTextTools] = useState(false);
  const [maximised, setMaximised] = useState(false);
  const panel = useRef<HTMLElement>(null);
  const maximiseButton = useRef<HTMLButtonElement>(null);
  const pageTop = useRef(0);
  const dock = useStudyDockRect();
  const zoom = useTextZoom(label, zoomOptions);

  useLayoutEffect(() => {
    if (!maximised || !panel.current || !maximiseButton.current) return;
    const release = holdFocus(panel.current, maximiseButton.current, () => setMaximised(false));
    // The page may get shorter without the panel, and then longer again.
    const keepPage = () => scrollPageTo(pageTop.current);
    keepPage();
    const frame = requestAnimationFrame(keepPage);
    return () => {
      cancelAnimationFrame(frame);
      release();
      keepPage();
    };
  }, [maximised]);
  const platform = document.documentElement.dataset.readerPlatform;
  useEscapeToClose(platform !== 'web' && !maximised, onClose);

  const Icon = maximised ? Minimize2 : Maximize2;
  return {
    panel,
    /** The reader looks for the controls of the text size. */
    textTools,
    maximised,
    setMaximised,
    /** For the panel, which also has the class `comparison-text-zoom`. */
    properties: {
      ref: panel,
      style: zoom.style,
      // Beside the chapter the panel has its column to itself.
      'data-study-initial-size': dock ? 'full' : undefined,
      ...(maximised && { role: 'dialog', 'aria-modal': true }),
    },
    /** For its heading. */
    controls: (
      <div className="reading-panel-controls">
        <button
          type="button"
          className="icon-button"
          aria-label="Textgröße einstellen"
          aria-expanded={textTools}
          onClick={() => setTextTools(!textTools)}
        >
          Aa
        </button>
        {zoom.controls}
        <button
          ref={maximiseButton}
          type="button"
          className="icon-button"
          aria-label={`${label} ${maximised ? 'verkleinern' : 'maximieren'}`}
          title={maximised ? 'Zur geteilten Ansicht zurückkehren' : 'Bildschirmfüllend ansehen'}
          aria-pressed={maximised}
          onClick={() => {
            pageTop.current = window.scrollY;
            setMaximised(!maximised);
          }}
        >
          <Icon aria-hidden size={20} />
        </button>
        <button type="button" className="icon-button" aria-label={closeLabel} onClick={onClose}>
          <X aria-hidden size={20} />
        </button>
      </div>
    ),
  };
}
