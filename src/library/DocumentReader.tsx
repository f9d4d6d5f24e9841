import { ChevronLeft, ChevronRight, Maximize2, Minimize2, X, ZoomIn, ZoomOut } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { DocumentPosition } from '../store/personal-data.ts';
import { documentPositionIn, withDocumentPosition } from '../store/personal-entries.ts';
import type { ReaderStore } from '../store/reader-store.ts';
import { classes } from '../ui/classes.ts';
import { Dialog, DialogContent, DialogTitle } from '../ui/Dialog.tsx';
import { watchReaderLayout } from '../ui/dock/viewport.ts';
import { MissingPart } from '../ui/MissingPart.tsx';
import { StepButton } from '../ui/StepButton.tsx';
import { Tabs, TabsList, TabsTrigger } from '../ui/Tabs.tsx';
import { isHistorical } from './catalogue.ts';
import { DocumentPane } from './DocumentPane.tsx';
import type { DocumentMeta } from './document-meta.ts';
import { PdfTextSearch } from './PdfTextSearch.tsx';
import { useDocument } from './use-document.ts';
import type { DocumentView } from './use-page.ts';
import './document-reader.css';

export interface DocumentReaderProps {
  meta: DocumentMeta;
  /** The proved file of a shipped document; the reader's own are read from the vault. */
  bytes?: Uint8Array;
  /** The text of every page, where it came with the document. */
  pageTexts?: readonly string[];
  initialPage?: number;
  reader: ReaderStore;
  onClose: () => void;
}

/** Shows one PDF document, page by page, and remembers the page. */
export function DocumentReader(props: DocumentReaderProps) {
  const { meta, bytes, pageTexts, onClose } = props;
  const { pdf, failure, missing, retry } = useDocument(meta, bytes);
  const { page, goToPage, saveFailure } = usePageNumber(props, pdf !== null);
  const [view, setView] = useState<DocumentView>('page');
  const [zoom, setZoom] = useState(100);
  const [fontSize, setFontSize] = useState(20);
  const [presenting, setPresenting] = usePresentation();

  const pane = useRef<HTMLDivElement>(null);
  const sizes =
    view === 'page'
      ? { value: zoom, set: setZoom, step: 25, least: 100, most: 300, unit: '%' }
      : { value: fontSize, set: setFontSize, step: 2, least: 16, most: 32, unit: 'px' };
  const resize = (step: number) =>
    sizes.set(Math.max(sizes.least, Math.min(sizes.value + step, sizes.most)));

  return (
    <Dialog open onOpenChange={(open) => !open && onClose()}>
      <DialogContent
        className={classes(
          'app-dialog document-reader',
          presenting && 'document-reader-presentation',
          bytes && 'document-reader-shipped',
        )}
        showCloseButton={false}
        initialFocus={pane}
      >
        <header className="document-heading">
          <div className="document-name">
            <DialogTitle>{meta.title}</DialogTitle>
            <p>{describeOrigin(meta, bytes !== undefined)}</p>
          </div>
          <div className="document-window">
            <button
              type="button"
              className="icon-button"
              aria-label={presenting ? 'Vollbildansicht beenden' : 'PDF im Vollbild anzeigen'}
              aria-pressed={presenting}
              onClick={() => setPresenting(!presenting)}
            >
              {presenting ? (
                <Minimize2 aria-hidden size={20} />
              ) : (
                <Maximize2 aria-hidden size={20} />
              )}
            </button>
            <button
              type="button"
              className="icon-button"
              aria-label="PDF schließen"
              onClick={onClose}
            >
              <X aria-hidden size={22} />
            </button>
          </div>
        </header>
        <div className="document-tools">
          <Tabs value={view} onValueChange={(next) => setView(next as DocumentView)}>
            <TabsList>
              <TabsTrigger value="page">Seitenansicht</TabsTrigger>
              <TabsTrigger value="text">Textansicht</TabsTrigger>
            </TabsList>
          </Tabs>
          <div className="document-size">
            <StepButton
              className="icon-button"
              aria-label="PDF-Ansicht verkleinern"
              atEnd={sizes.value <= sizes.least}
              onClick={() => resize(-sizes.step)}
            >
              <ZoomOut aria-hidden size={20} />
            </StepButton>
            <output>
              {sizes.value} {sizes.unit}
            </output>
            <StepButton
              className="icon-button"
              aria-label="PDF-Ansicht vergrößern"
              atEnd={sizes.value >= sizes.most}
              onClick={() => resize(sizes.step)}
            >
              <ZoomIn aria-hidden size={20} />
            </StepButton>
          </div>
        </div>
        <PdfTextSearch pdf={pdf} pageTexts={pageTexts} onGo={goToPage} />
        <DocumentPane
          {...{ pdf, page, view, zoom, setZoom, fontSize, pageTexts }}
          ref={pane}
          inkOnly={bytes !== undefined}
          failure={
            missing ? <MissingPart error={missing} onRetry={retry} /> : failure || saveFailure
          }
          onTurn={(step) => goToPage(page + step)}
          onGo={goToPage}
        />
        <nav className="document-pages" aria-label="PDF-Seiten">
          <span className="sr-only" aria-live="polite">
            Seite {page} von {meta.pages}
          </span>
          <StepButton
            className="icon-button"
            aria-label="Vorherige PDF-Seite"
            disabled={!pdf}
            atEnd={page <= 1}
            onClick={() => goToPage(page - 1)}
          >
            <ChevronLeft aria-hidden size={24} />
          </StepButton>
          <label>
            Seite{' '}
            <select
              className="field"
              aria-label="PDF-Seite auswählen"
              value={page}
              disabled={!pdf}
              onChange={(event) => goToPage(Number(event.target.value))}
            >
              {Array.from({ length: meta.pages }, (_, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: pages are numbers
                <option key={index} value={index + 1}>
                  {index + 1}
                </option>
              ))}
            </select>{' '}
            von {meta.pages}
          </label>
          <StepButton
            className="icon-button"
            aria-label="Nächste PDF-Seite"
            disabled={!pdf}
            atEnd={page >= meta.pages}
            onClick={() => goToPage(page + 1)}
          >
            <ChevronRight aria-hidden size={24} />
          </StepButton>
        </nav>
        <details className="document-source">
          <summary>Quelle & Nutzung</summary>
          <p>{meta.source || 'Quellenangabe noch offen.'}</p>
          <p>{meta.rights || 'Nutzungsrechte noch nicht bestätigt; nur lokaler Prüfbestand.'}</p>
          <p>
            PDF-Inhalt ist nicht automatisch fachlich geprüft. Eingebettete Links, Skripte und
            Dateianhänge werden hier nicht ausgeführt. Textansicht ist extrahierter, nicht
            redaktionell geprüfter PDF-Text. Verweise auf andere Seiten des Dokuments führen
            dorthin.
          </p>
        </details>
      </DialogContent>
    </Dialog>
  );
}

function describeOrigin(meta: DocumentMeta, shipped: boolean): string {
  if (!shipped) return 'Lokales PDF · keine automatische Veröffentlichung';
  return isHistorical(meta)
    ? 'Historische Leseausgabe · offline verfügbar'
    : 'Studien-PDF · offline verfügbar';
}

/** Pages move when a document changes, so a saved one counts for its own revision only. */
export function firstPage(
  meta: DocumentMeta,
  saved: DocumentPosition | undefined,
  initialPage?: number,
): number {
  const wanted = initialPage ?? (saved?.revision === meta.revision ? saved.page : 1);
  return Math.max(1, Math.min(wanted, meta.pages));
}

/** The page being read. Turning it is remembered, opening the document is not. */
function usePageNumber(props: DocumentReaderProps, isOpen: boolean) {
  const { meta, reader, initialPage } = props;
  const [page, setPage] = useState(() =>
    firstPage(meta, documentPositionIn(reader.state, meta.id), initialPage),
  );
  const [saveFailure, setSaveFailure] = useState('');

  async function goToPage(next: number) {
    if (!isOpen || next < 1 || next > meta.pages || next === page) return;
    setPage(next);
    const saved = await reader.commit(({ state }) => ({
      state: withDocumentPosition(state, meta.id, { revision: meta.revision, page: next }),
    }));
    setSaveFailure(
      saved ? '' : 'Leseposition nicht gespeichert. Bitte persönliche Sicherung anlegen.',
    );
  }
  return { page, goToPage, saveFailure };
}

/** The page has the whole screen: on a phone held sideways by itself, else as the reader likes. */
function usePresentation() {
  const [presenting, setPresenting] = useState(isSideways);
  useEffect(() => {
    let was = isSideways();
    return watchReaderLayout(() => {
      if (was === isSideways()) return;
      was = !was;
      setPresenting(was);
    });
  }, []);
  return [presenting, setPresenting] as const;
}

/** An upright tablet stays one when its keyboard makes the window wider than high. */
function isSideways(): boolean {
  const isUpright = document.documentElement.dataset.readerTablet === 'portrait';
  return !isUpright && matchMedia('(orientation: landscape) and (max-height: 900px)').matches;
}
