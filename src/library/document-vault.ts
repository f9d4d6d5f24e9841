import { type IDBPDatabase, type IDBPTransaction, openDB } from 'idb';
import { isPlainObject } from '../core/checks.ts';
import { checkPdfFile, type DocumentMeta, validateDocumentMeta } from './document-meta.ts';

/** The reader's own PDF documents. They never leave the device, and the app only reads them. */

const databaseName = 'zaf-document-vault';
const storeNames = ['entries', 'pdfs'];

export interface DocumentDirectoryEntry {
  current: DocumentMeta;
  /** The revision before this one. */
  previous: DocumentMeta | null;
  hidden: boolean;
  generation: number;
}

/** Every document of the directory, hidden ones included. */
export async function listLocalDocuments(): Promise<DocumentDirectoryEntry[]> {
  const values = await runVaultTransaction((vault) => vault.objectStore('entries').getAll());
  try {
    return values.map(validateDirectoryEntry);
  } catch {
    throw new Error('Dokumentverzeichnis beschädigt. Bitte Sicherung aufbewahren.');
  }
}

/** The file of the revision that `meta` names, proved against it. */
export async function readVaultPdf(meta: DocumentMeta): Promise<Uint8Array> {
  const file = await runVaultTransaction((vault) =>
    vault.objectStore('pdfs').get(vaultPdfKey(meta)),
  );
  if (!(file instanceof ArrayBuffer)) throw new Error('PDF-Datei fehlt.');
  const bytes = new Uint8Array(file);
  if (bytes.length !== meta.bytes || checkPdfFile(bytes) !== meta.revision)
    throw new Error('Die PDF-Prüfsumme stimmt nicht. Bitte Sicherung verwenden.');
  return bytes;
}

export function vaultPdfKey({ id, revision }: DocumentMeta): string {
  return `${id}::${revision}`;
}

function validateDirectoryEntry(value: unknown): DocumentDirectoryEntry {
  const refusal = 'Dokumentverzeichnis beschädigt.';
  if (!isPlainObject(value)) throw new Error(refusal);
  const { hidden, generation } = value;
  const passes =
    typeof hidden === 'boolean' && Number.isSafeInteger(generation) && (generation as number) >= 1;
  if (!passes) throw new Error(refusal);
  const current = validateDocumentMeta(value.current);
  const previous = value.previous === null ? null : validateDocumentMeta(value.previous);
  if (previous && previous.id !== current.id)
    throw new Error('Vorfassung gehört zu einem anderen Dokument.');
  return { current, previous, hidden, generation: generation as number };
}

type VaultTransaction = IDBPTransaction<unknown, string[], 'readonly'>;

/** The result comes once the transaction is complete. `body` awaits nothing but its requests. */
async function runVaultTransaction<Result>(
  body: (transaction: VaultTransaction) => Promise<Result>,
): Promise<Result> {
  const vault = await openDocumentVault();
  try {
    const transaction = vault.transaction(storeNames);
    const [result] = await Promise.all([body(transaction), transaction.done]);
    return result;
  } finally {
    vault.close();
  }
}

function openDocumentVault(): Promise<IDBPDatabase> {
  return new Promise((resolve, reject) => {
    openDB(databaseName, 1, {
      upgrade(vault) {
        for (const name of storeNames) vault.createObjectStore(name);
      },
      blocked: () => reject(new Error('Bitte andere Brevanto-NT-Fenster schließen.')),
      blocking: (_current, _wanted, event) => (event.target as IDBDatabase).close(),
    }).then(resolve, reject);
  });
}
