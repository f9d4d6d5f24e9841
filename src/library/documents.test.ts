import 'fake-indexeddb/auto';
import { openDB } from 'idb';
import { expect, test } from 'vitest';
import { digestHex } from '../core/digest.ts';
import { firstPage } from './DocumentReader.tsx';
import {
  checkPageTextIndex,
  checkPdfFile,
  type DocumentMeta,
  validateDocumentMeta,
} from './document-meta.ts';
import { listLocalDocuments, readVaultPdf, vaultPdfKey } from './document-vault.ts';

const file = new TextEncoder().encode('%PDF-1.7 …');
const meta: DocumentMeta = {
  id: 'pdf-own',
  title: 'Eigenes',
  category: 'general',
  source: '',
  rights: '',
  status: 'ready',
  revision: digestHex(file),
  pages: 3,
  bytes: file.length,
};

test('a description keeps its nine members, with a trimmed title', () => {
  expect(validateDocumentMeta({ ...meta, title: ' Eigenes ', extra: 1 })).toEqual(meta);
});

test.each([
  { id: 'doc-own' },
  { title: ' ' },
  { title: `${'x'.repeat(250)} ` },
  { category: 'allgemein' },
  { revision: meta.revision.toUpperCase() },
  { pages: 1001 },
  { pages: 1.5 },
  { bytes: 4 },
  { bytes: 20 * 1024 * 1024 + 1 },
  { status: 'hidden' },
])('a description with %j is refused', (change) => {
  expect(() => validateDocumentMeta({ ...meta, ...change })).toThrow('Ungültige Dokumentangaben.');
});

test('a file is a PDF within the limit', () => {
  expect(checkPdfFile(file, file.length)).toBe(meta.revision);
  const refusal = 'Bitte eine PDF-Datei bis 20 MB auswählen.';
  expect(() => checkPdfFile(new TextEncoder().encode('<html>'))).toThrow(refusal);
  expect(() => checkPdfFile(file, file.length - 1)).toThrow('bis 0 MB');
});

test('page texts belong to one revision', () => {
  const index = { schema: 1, pdfRevision: 'a', pages: ['', 'Wort'] };
  expect(checkPageTextIndex(index, 'a', 2)).toEqual(['', 'Wort']);
  expect(() => checkPageTextIndex(null, 'a', 2)).toThrow('Ungültiger PDF-Suchindex.');
  for (const wrong of [[], { ...index, pdfRevision: 'b' }, { ...index, pages: ['', 1] }])
    expect(() => checkPageTextIndex(wrong, 'a', 2)).toThrow('passt nicht zu diesem Buch');
});

test('the vault gives documents only as they are described', async () => {
  expect(await listLocalDocuments()).toEqual([]);
  const vault = await openDB('zaf-document-vault', 1);
  const entry = { current: meta, previous: null, hidden: true, generation: 1 };
  await vault.put('entries', entry, meta.id);
  expect(await listLocalDocuments()).toEqual([entry]);

  await expect(readVaultPdf(meta)).rejects.toThrow('PDF-Datei fehlt.');
  await vault.put('pdfs', file.slice().buffer, vaultPdfKey(meta));
  expect(await readVaultPdf(meta)).toEqual(file);
  const changed = file.slice();
  changed[8] = 0;
  await vault.put('pdfs', changed.buffer, vaultPdfKey(meta));
  await expect(readVaultPdf(meta)).rejects.toThrow('Die PDF-Prüfsumme stimmt nicht.');

  for (const broken of [{ previous: undefined }, { generation: 0 }, { hidden: 'no' }]) {
    await vault.put('entries', { ...entry, ...broken }, meta.id);
    await expect(listLocalDocuments()).rejects.toThrow('Dokumentverzeichnis beschädigt. Bitte');
  }
  const other = { ...entry, previous: { ...meta, id: 'pdf-other' } };
  await vault.put('entries', other, meta.id);
  await expect(listLocalDocuments()).rejects.toThrow('Dokumentverzeichnis beschädigt. Bitte');
  vault.close();
});

test.each([
  [undefined, undefined, 1],
  [{ revision: meta.revision, page: 2 }, undefined, 2],
  [{ revision: meta.revision, page: 9 }, undefined, 3],
  [{ revision: 'a'.repeat(64), page: 2 }, undefined, 1],
  [{ revision: meta.revision, page: 2 }, 0, 1],
  [undefined, 8, 3],
])(
  'with the saved page %j and the wish for %j a document opens at page %i',
  (saved, wish, page) => {
    expect(firstPage(meta, saved, wish)).toBe(page);
  },
);
