import { Maximize2, Minimize2, X } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { formatVerseReference } from '../core/references.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { classes } from '../ui/classes.ts';
import { useStudyDockRect } from '../ui/dock/study-dock.tsx';
import { useEscapeToClose } from '../ui/escape-layers.ts';
import { holdFocus } from '../ui/focus-trap.ts';
import { useTextZoom } from '../ui/gestures/text-zoom.tsx';
import { StudyResizeHandle, StudySheetContent } from '../ui/StudySheet.tsx';
import { NativeSearchContent } from './screen/NativeSearchContent.tsx';
import './reader-quick-search.css';

interface ReaderQuickSearchPanelProps {
  pack: TextPack;
  /** The pack holds only a piece of the text until the whole is there. */
  isLoading?: boolean;
  /** The verse being read. */
  origin: Verse;
  query: string;
  setQuery: (query: string) => void;
  onClose: () => void;
  openVerse: (verse: Verse, verses?: Verse[]) => void;
}

/** Looks something up beside the open chapter. */
export default function ReaderQuickSearchPanel(props: ReaderQuickSearchPanelProps) {
  const { pack, origin, setQuery, onClose, openVerse } = props;
  const [query, setOwnQuery] = useState(props.query);
  const [textTools, setTextTools] = useState(false);
  const [maximised, setMaximised] = useState(false);
  const dock = useStudyDockRect();
  const panel = useRef<HTMLElement>(null);
  const maximiseButton = useRef<HTMLButtonElement>(null);
  const zoom = useTextZoom('Schnellvergleich', {
    contentSelector: '.web-indexed-results .search-result-text',
  });

  useEffect(() => {
    panel.current?.querySelector('input')?.focus({ preventScroll: true });
  }, []);
  useEffect(() => {
    if (!maximised || !panel.current || !maximiseButton.current) return;
    return holdFocus(panel.current, maximiseButton.current, () => setMaximised(false));
  }, [maximised]);
  const platform = document.documentElement.dataset.readerPlatform;
  useEscapeToClose(platform !== 'web' && !maximised, onClose);

  return (
    <aside
      ref={panel}
      id="reader-quick-search"
      className={classes(
        'reader-quick-search-panel comparison-text-zoom',
        textTools && 'quick-text-tools-open',
        maximised && 'reader-quick-search-maximized',
      )}
      style={zoom.style}
      data-study-resizable="search"
      // Beside the chapter the panel has its column to itself, and hits need the room.
      data-study-initial-size={dock ? 'full' : undefined}
      aria-label="Vergleichsstelle beim Lesen"
      {...(maximised && { role: 'dialog', 'aria-modal': true })}
    >
      <StudyResizeHandle label="Schnellvergleich" showLabelInHint={false} onDismiss={onClose} />
      <StudySheetContent>
        <header className="reader-quick-search-heading">
          <div>
            <p className="eyebrow">STELLE PRÜFEN</p>
            <h2>
              Schnell
              <wbr />
              vergleich
            </h2>
            <small>Dein Kapitel bleibt geöffnet · {formatVerseReference(origin)}</small>
          </div>
          <div className="reader-quick-search-actions">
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
              aria-label={
                maximised ? 'Schnellvergleich verkleinern' : 'Schnellvergleich maximieren'
              }
              title={maximised ? 'Zur geteilten Ansicht zurückkehren' : 'Bildschirmfüllend ansehen'}
              aria-pressed={maximised}
              onClick={() => setMaximised(!maximised)}
            >
              {maximised ? (
                <Minimize2 aria-hidden size={20} />
              ) : (
                <Maximize2 aria-hidden size={20} />
              )}
            </button>
            <button
              type="button"
              className="icon-button"
              aria-label="Lesesuche schließen"
              onClick={onClose}
            >
              <X aria-hidden size={20} />
            </button>
          </div>
        </header>
        <NativeSearchContent
          pack={pack}
          isLoading={props.isLoading}
          query={query}
          setQuery={(text) => {
            setOwnQuery(text);
            setQuery(text);
          }}
          openVerse={(verse, verses) => {
            // The chapter has to be back beside the panel before the reader moves in it.
            if (maximised) flushSync(() => setMaximised(false));
            openVerse(verse, verses);
          }}
          compact
        />
      </StudySheetContent>
    </aside>
  );
}
