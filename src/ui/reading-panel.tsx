import { X } from 'lucide-react';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { isOnPage } from './app-page.ts';
import { classes } from './classes.ts';
import { StudyDockBoundary, useStudyDockRect } from './dock/study-dock.tsx';
import { useEscapeToClose } from './escape-layers.ts';
import { type TextZoomOptions, useTextZoom } from './gestures/text-zoom.tsx';
import { useMaximise } from './maximise.tsx';
import { StudySheetContent } from './StudySheet.tsx';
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
  const { properties, button } = useMaximise(label, maximised, setMaximised);
  const dock = useStudyDockRect();
  const zoom = useTextZoom(label, zoomOptions);
  useEscapeToClose(!isOnPage('workspace') && !maximised, onClose);

  return {
    panel: properties.ref,
    maximised,
    setMaximised,
    /** The reader looks for the controls of the text size. */
    textTools,
    properties: {
      ...properties,
      style: zoom.style,
      // Beside the chapter the panel has its column to itself.
      ...(dock && { 'data-study-initial-size': 'full' }),
    },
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
        {button}
        <button type="button" className="icon-button" aria-label={closeLabel} onClick={onClose}>
          <X aria-hidden size={20} />
        </button>
      </div>
    ),
  };
}

interface ReadingPanelProps extends ComponentProps<'aside'> {
  reading: ReturnType<typeof useReadingPanel>;
  'data-study-resizable': 'q1' | 'overview' | 'search';
  'data-study-kind'?: string;
  'data-study-initial-size'?: 'full';
  /** The `StudyResizeHandle`. */
  handle: ReactNode;
  heading: ReactNode;
  headingClassName: string;
  /** What is read may open far below its top; the heading stays above it. */
  headingStays?: boolean;
}

/** The panel itself: its grip, a heading with the controls, and what is read. */
export function ReadingPanel(props: ReadingPanelProps) {
  const { reading, handle, className, children, ...rest } = props;
  const { heading, headingClassName, headingStays = false, ...panel } = rest;
  const { maximised, textTools, properties, controls } = reading;
  const header = (
    <header className={classes('reading-panel-heading', headingClassName)}>
      {heading}
      {controls}
    </header>
  );
  return (
    <StudyDockBoundary disabled={maximised}>
      <aside
        {...panel}
        {...properties}
        className={classes(
          'reading-panel comparison-text-zoom',
          className,
          textTools && 'reading-panel-text-tools',
          maximised && 'reading-panel-maximised',
        )}
      >
        {handle}
        {headingStays && header}
        <StudySheetContent>
          {!headingStays && header}
          {children}
        </StudySheetContent>
      </aside>
    </StudyDockBoundary>
  );
}
