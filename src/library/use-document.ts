import { useEffect, useRef, useState } from 'react';
import { type DocumentMeta, maxBundledDocumentBytes, maxDocumentBytes } from './document-meta.ts';
import { readVaultPdf } from './document-vault.ts';
import { closePdfDocument, openPdfDocument, type PDFDocumentProxy } from './pdf-engine.ts';

/** Opens the document that `meta` describes, as long as the component is there. */
export function useDocument(meta: DocumentMeta, shippedBytes: Uint8Array | undefined) {
  const [pdf, setPdf] = useState<PDFDocumentProxy | null>(null);
  const [failure, setFailure] = useState('');
  const described = useRef(meta);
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
      if (!closed) setFailure(messageOf(error, 'PDF nicht verfügbar.'));
    });
    return () => {
      closed = true;
      if (opened) closePdfDocument(opened);
    };
  }, [shippedBytes]);
  return { pdf, failure };
}

export function messageOf(error: unknown, otherwise: string): string {
  return (error instanceof Error && error.message) || otherwise;
}
