import { useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { formatVerseReference } from '../core/references.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { focusField } from '../ui/focus-field.ts';
import { ReadingPanel, useReadingPanel } from '../ui/reading-panel.tsx';
import { StudyResizeHandle } from '../ui/StudySheet.tsx';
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
  const reading = useReadingPanel({
    label: 'Schnellvergleich',
    closeLabel: 'Lesesuche schließen',
    onClose,
    contentSelector: '.web-indexed-results .search-result-text',
  });

  const { maximised, setMaximised } = reading;

  useLayoutEffect(() => {
    focusField('#reader-quick-search input');
  }, []);

  return (
    <ReadingPanel
      reading={reading}
      id="reader-quick-search"
      className="reader-quick-search-panel"
      data-study-resizable="search"
      aria-label="Vergleichsstelle beim Lesen"
      handle={
        <StudyResizeHandle label="Schnellvergleich" showLabelInHint={false} onDismiss={onClose} />
      }
      headingClassName="reader-quick-search-heading"
      heading={
        <div>
          <p className="eyebrow">STELLE PRÜFEN</p>
          <h2>
            Schnell
            <wbr />
            vergleich
          </h2>
          <small>Dein Kapitel bleibt geöffnet · {formatVerseReference(origin)}</small>
        </div>
      }
    >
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
    </ReadingPanel>
  );
}
