import { useEffect, useRef, useState } from 'react';
import { failureSentence } from '../store/records.ts';
import { MissingPartError } from '../ui/load-part.ts';
import { type DocumentMeta, maxBundledDocumentBytes, maxDocumentBytes } from './document-meta.ts';
import { readVaultPdf } from './document-vault.ts';
import { closePdfDocument, openPdfDocument, type PDFDocumentProxy } from './pdf-engine.ts';

/**
 * Opens the document that `meta` describes, as long as the component is there. `missing` is what the app
 * itself lacks for that; `retry` tries again.
 */
export function useDocument(meta: DocumentMeta, shippedBytes: Uint8Array | undefined) {
  const [pdf, setPdf] = useState<PDFDocumentProxy | null>(null);
  const [failure, setFailure] = useState('');
  const [missing, setMissing] = useState<MissingPartError | null>(null);
  const [attempt, setAttempt] = useState(0);
  const described = useRef(meta);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt opens it anew
  useEffect(() => {
    let closed = false;
    let opened: PDFDocumentProxy | null = null;
    async function open() {
      const bytes = shippedBytes ?? (await readVaultPdf(described.current));
      const limit = shippedBytes ? maxBundledDocumentBytes : maxDocumentBytes;
      const document = await openPdfDocument(bytes, limit);
      if (closed) return closePdfDocument(document);
      opened = document;
      if (document.numPages !== described.current.pages)
        throw new Error('Die Seitenzahl passt nicht zu den Dokumentangaben.');
      setPdf(document);
    }
    open().catch((error) => {
      if (closed) return;
      if (error instanceof MissingPartError) setMissing(error);
      else setFailure(failureSentence(error, 'PDF nicht verfügbar.'));
    });
    return () => {
      closed = true;
      if (opened) closePdfDocument(opened);
    };
  }, [shippedBytes, attempt]);

  function retry() {
    setMissing(null);
    setAttempt(attempt + 1);
  }
  return { pdf, failure, missing, retry };
}
