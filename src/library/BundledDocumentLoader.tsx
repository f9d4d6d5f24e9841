import { useEffect, useState } from 'react';
import { resolveAssetPath } from '../core/asset-path.ts';
import { sha256Hex } from '../core/digest.ts';
import type { ReaderStore } from '../store/reader-store.ts';
import { failureSentence } from '../store/records.ts';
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
  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    preparePdfEngine();
    loadDocument(document, signal)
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
          {failure || 'Das Buch wird geprüft und geöffnet …'}
        </p>
        <button type="button" className="button" onClick={onClose}>
          {failure ? 'Schließen' : 'Abbrechen'}
        </button>
      </DialogContent>
    </Dialog>
  );
}

interface LoadedDocument {
  bytes: Uint8Array;
  pageTexts?: string[];
}

export async function loadDocument(
  document: BundledDocument,
  signal: AbortSignal,
): Promise<LoadedDocument> {
  const bytes = await fetchFile(document.asset, signal, 'Das Buch konnte nicht geladen werden.');
  const isWhole = bytes.length === document.bytes;
  if (!isWhole || checkPdfFile(bytes, maxBundledDocumentBytes) !== document.revision)
    throw new Error('Die Prüfsumme des Buches stimmt nicht.');
  const index = pageTextIndexes.get(document.id);
  if (!index) return { bytes };

  const refusal = 'Der Suchindex des Buches konnte nicht geladen werden.';
  const texts = await fetchFile(index.asset, signal, refusal);
  if (texts.length > 5 * 1024 * 1024) throw new Error('Der Suchindex ist zu groß.');
  if (sha256Hex(texts) !== index.sha256)
    throw new Error('Die Prüfsumme des Suchindexes stimmt nicht.');
  const value = JSON.parse(new TextDecoder().decode(texts));
  return { bytes, pageTexts: checkPageTextIndex(value, document.revision, document.pages) };
}

async function fetchFile(path: string, signal: AbortSignal, refusal: string): Promise<Uint8Array> {
  const response = await fetch(resolveAssetPath(path), { signal }).catch((error) => {
    throw signal.aborted ? error : new Error(refusal);
  });
  if (!response.ok) throw new Error(refusal);
  return new Uint8Array(await response.arrayBuffer());
}
