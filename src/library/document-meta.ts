import { isBlank, isPlainObject, isStableId } from '../core/checks.ts';
import { digestHex } from '../core/digest.ts';
import { shippedCategories } from './catalogue.ts';

/** What is known of a PDF document, whether it comes with the app or is the reader's own. */
export interface DocumentMeta {
  /** Begins with "pdf-". */
  id: string;
  title: string;
  /** An `id` of `documentCategories`. */
  category: string;
  source: string;
  rights: string;
  status: 'draft' | 'ready';
  /** SHA-256 of the file. A saved page belongs to it, since pages move when the file changes. */
  revision: string;
  pages: number;
  bytes: number;
}

export interface BundledDocument extends DocumentMeta {
  /** "/library/henoch/document.pdf" */
  asset: string;
}

export interface DocumentCategory {
  id: string;
  title: string;
}

/** Papers on one topic each. The library lists the reader's own under "Meine Dokumente". */
export const studyTopicCategories: readonly DocumentCategory[] = [
  { id: 'sohn-gottes', title: 'Den Sohn Gottes verstehen – Wer ist Jesus Christus?' },
  { id: 'kette-des-glaubens', title: 'Die Kette des Glaubens' },
  { id: 'falsche-evangelien', title: 'Die falschen Evangelien' },
  { id: 'babylon', title: 'Raus aus Babylon' },
  { id: 'nachfolge', title: 'Nachfolge Jesu' },
];

export const questionTopicCategories: readonly DocumentCategory[] = [
  { id: 'nach-dem-tod', title: 'In Christus, bei Christus – Was geschieht nach dem Tod?' },
  { id: 'vorherbestimmung', title: 'Vorherbestimmung – Es gibt keinen freien Willen' },
];

const documentCategories: readonly DocumentCategory[] = [
  { id: 'general', title: 'Allgemeine Dokumente' },
  ...studyTopicCategories,
  ...questionTopicCategories,
  ...shippedCategories,
];

export function countPages(pages: number): string {
  return pages === 1 ? '1 Seite' : `${pages} Seiten`;
}

const megabyte = 1024 * 1024;
export const maxDocumentBytes = 20 * megabyte;
export const maxBundledDocumentBytes = 64 * megabyte;

export function validateDocumentMeta(value: unknown, limit = maxDocumentBytes): DocumentMeta {
  const refusal = 'Ungültige Dokumentangaben.';
  if (!isPlainObject(value)) throw new Error(refusal);
  const { id, title, category, source, rights, status, revision, pages, bytes } = value;
  const passes =
    isStableId(id) &&
    id.startsWith('pdf-') &&
    isText(title, 250) &&
    !isBlank(title) &&
    documentCategories.some((known) => known.id === category) &&
    isText(source, 3000) &&
    isText(rights, 3000) &&
    (status === 'draft' || status === 'ready') &&
    typeof revision === 'string' &&
    /^[0-9a-f]{64}$/.test(revision) &&
    isWithin(pages, 1, 1000) &&
    isWithin(bytes, 5, limit);
  if (!passes) throw new Error(refusal);
  return {
    id,
    title: title.trim(),
    category: category as string,
    source,
    rights,
    status,
    revision,
    pages,
    bytes,
  };
}

/** The digest of a PDF file. */
export function checkPdfFile(bytes: Uint8Array, limit = maxDocumentBytes): string {
  const isPdf = new TextDecoder().decode(bytes.subarray(0, 5)) === '%PDF-';
  if (bytes.length > limit || !isPdf)
    throw new Error(`Bitte eine PDF-Datei bis ${Math.floor(limit / megabyte)} MB auswählen.`);
  return digestHex(bytes);
}

/** The words of each page, from the file that ships beside a document. */
export function checkPageTextIndex(value: unknown, revision: string, pages: number): string[] {
  if (typeof value !== 'object' || value === null) throw new Error('Ungültiger PDF-Suchindex.');
  const index = value as { schema?: unknown; pdfRevision?: unknown; pages?: unknown };
  const fits =
    index.schema === 1 &&
    index.pdfRevision === revision &&
    Array.isArray(index.pages) &&
    index.pages.length === pages &&
    index.pages.every((text) => typeof text === 'string');
  if (!fits) throw new Error('Der Suchindex passt nicht zu diesem Buch.');
  return index.pages as string[];
}

function isText(value: unknown, maximum: number): value is string {
  return typeof value === 'string' && value.length <= maximum;
}

function isWithin(value: unknown, minimum: number, maximum: number): value is number {
  return Number.isInteger(value) && (value as number) >= minimum && (value as number) <= maximum;
}
