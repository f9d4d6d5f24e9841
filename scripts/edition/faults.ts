import { relative } from 'node:path';

/** A mistake in the edition's sources, with the place where an editor mends it. */
export interface Fault {
  file: string;
  line: number;
  message: string;
  /**
   * It waits for another text: a passage not yet translated, a note whose verse was reworded. While
   * the edition is being written this is no mistake, at the end nothing of it may be left.
   */
  open?: true;
}

/** Stands for words that an editor still has to write: a caption „…“, a line "Anmerkung: …". */
export const unwritten = '…';

/** Names a mistake, or with `open` something that waits for another text. */
export type Report = (line: number, message: string, open?: true) => void;

export function describeFaults(faults: readonly Fault[]): string {
  return faults
    .map(({ file, line, message, open }) => {
      return `${relative(process.cwd(), file)}:${line}: ${open ? 'offen: ' : ''}${message}`;
    })
    .join('\n');
}
