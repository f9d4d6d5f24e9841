import { text as files } from 'virtual:edition';
import { useSyncExternalStore } from 'react';
import { editionInfo } from '../core/edition-info.ts';
import type { Chapter, KeyTerm, TextPack, VersePart } from '../core/text-pack.ts';
import { validateTextPack } from '../core/validate.ts';
import { fetchAppFile, readJson } from '../ui/app-files.ts';

/** How far the edition has come on its way from the server. */
export interface EditionDownload {
  arrived: number;
  files: number;
  /** The connection has broken off; the download goes on by itself. */
  isCutOff: boolean;
}

/** The edition that ships with the app, known by name until somebody needs its (checked) text. */
export const builtInEdition = { ...editionInfo, load: downloadEdition };

/** Null while nothing is on its way. Changes with each file, and so is no part of the reader's state. */
let download: EditionDownload | null = null;
const listeners = new Set<() => void>();

export function useEditionDownload(): EditionDownload | null {
  return useSyncExternalStore(listen, () => download);
}

function listen(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function tell(change: EditionDownload | null): void {
  download = change;
  for (const listener of listeners) listener();
}

/** What is on its way at the same time; the reader's own taps need a connection, too. */
const atOnce = 4;

async function downloadEdition(isOptional = false): Promise<TextPack> {
  const contents: unknown[] = [];
  const cutOff = new Set<string>();
  const leaving = new AbortController();
  const waiting = [...files.entries()];
  let arrived = 0;
  const tellProgress = () => {
    // Nobody waits for one that is optional.
    if (!isOptional) tell({ arrived, files: files.length, isCutOff: cutOff.size > 0 });
  };

  async function fetchOneByOne() {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [index, address] = next;
      contents[index] = await fetchAppFile(address, readJson, {
        signal: leaving.signal,
        isOptional,
        onCutOff(isCutOff) {
          if (isCutOff) cutOff.add(address);
          else cutOff.delete(address);
          tellProgress();
        },
      });
      arrived += 1;
      tellProgress();
    }
  }

  tellProgress();
  try {
    await Promise.all(Array.from({ length: atOnce }, fetchOneByOne));
  } finally {
    leaving.abort();
    tell(null);
  }
  const [shared, ...books] = contents as [SharedContents, ...Chapter[][]];
  return validateTextPack(joinEdition(shared, books.flat()));
}

interface SharedContents {
  pack: Omit<TextPack, 'chapters'>;
  terms: KeyTerm[];
}

/** The files have each word help once, and its number beside the words. */
function joinEdition({ pack, terms }: SharedContents, chapters: Chapter[]): unknown {
  for (const part of chapters.flatMap(({ verses }) => verses.flatMap(({ parts }) => parts))) {
    const numbered = part as Exclude<VersePart, string> & { keyTerm?: unknown };
    if (typeof numbered.keyTerm === 'number') numbered.keyTerm = terms[numbered.keyTerm];
  }
  return { ...pack, chapters };
}
