import { useEffect, useState } from 'react';
import { resolveAssetPath } from '../core/asset-path.ts';
import { digestHex } from '../core/digest.ts';
import type { ReaderStore } from '../store/reader-store.ts';
import { failureSentence } from '../store/records.ts';
import { fetchAppFile, readJson } from '../ui/app-files.ts';
import { Dialog, DialogContent } from '../ui/Dialog.tsx';
import { pageTextIndexes } from './catalogue.ts';
import { DocumentReader } from './DocumentReader.tsx';
import {
  type BundledDocument,
  checkPageTextIndex,
  checkPdfFile,
  maxBundledDocumentBytes,
} from './document-meta.ts';
import { preparePdfEngine } from './pdf-engine.ts';

interface BundledDocumentLoaderProps {
  document: BundledDocument;
  reader: ReaderStore;
  onClose: () => void;
  initialPage?: number;
}

/** Fetches a document of the app, proves it against the catalogue and opens it. */
export function BundledDocumentLoader(props: BundledDocumentLoaderProps) {
  const { document, reader, onClose, initialPage } = props;
  const [loaded, setLoaded] = useState<LoadedDocument | null>(null);
  const [failure, setFailure] = useState('');
  const [isCutOff, setCutOff] = useState(false);
  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    preparePdfEngine();
    loadDocument(document, signal, setCutOff)
      .then((loaded) => !signal.aborted && setLoaded(loaded))
      .catch((error) => {
        if (!signal.aborted) setFailure(failureSentence(error, 'Das Buch ist nicht verfügbar.'));
      });
    return () => closing.abort();
  }, [document]);

  if (loaded)
    return <DocumentReader meta={document} {...{ ...loaded, reader, onClose, initialPage }} />;
  return (
    <Dialog open onOpenChange={(open) => !open && onClose()}>
      <DialogContent
        className="app-dialog bundled-pdf-error"
        aria-label={document.title}
        showCloseButton={false}
      >
        <p role={failure ? 'alert' : 'status'}>
          {failure || (isCutOff ? cutOffHint : 'Das Buch wird geprüft und geöffnet …')}
        </p>
        <button type="button" className="button" onClick={onClose}>
          {failure ? 'Schließen' : 'Abbrechen'}
        </button>
      </DialogContent>
    </Dialog>
  );
}

const cutOffHint =
  'Die Verbindung ist unterbrochen. Das Buch öffnet sich, sobald sie wieder da ist.';

interface LoadedDocument {
  bytes: Uint8Array;
  pageTexts?: string[];
}

async function loadDocument(
  document: BundledDocument,
  signal: AbortSignal,
  onCutOff: (isCutOff: boolean) => void,
): Promise<LoadedDocument> {
  const request = { signal, onCutOff };
  const bytes = await fetchAppFile(
    resolveAssetPath(document.asset),
    (bytes) => {
      if (bytes.length === 0) throw new Error('Das Buch konnte nicht geladen werden.');
      const isWhole = bytes.length === document.bytes;
      if (!isWhole || checkPdfFile(bytes, maxBundledDocumentBytes) !== document.revision)
        throw new Error('Die Prüfsumme des Buches stimmt nicht.');
      return bytes;
    },
    request,
  );
  const index = pageTextIndexes.get(document.id);
  if (!index) return { bytes };

  const readTexts = (texts: Uint8Array) => {
    if (texts.length === 0)
      throw new Error('Der Suchindex des Buches konnte nicht geladen werden.');
    if (texts.length > 5 * 1024 * 1024) throw new Error('Der Suchindex ist zu groß.');
    if (digestHex(texts) !== index.sha256)
      throw new Error('Die Prüfsumme des Suchindexes stimmt nicht.');
    const value = readJson(texts);
    return checkPageTextIndex(value, document.revision, document.pages);
  };
  const pageTexts = await fetchAppFile(resolveAssetPath(index.asset), readTexts, request);
  return { bytes, pageTexts };
}
