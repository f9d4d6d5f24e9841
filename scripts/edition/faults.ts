import { relative } from 'node:path';

/** A mistake in the edition's sources, with the place where an editor mends it. */
export interface Fault {
  file: string;
  line: number;
  message: string;
}

export type Report = (line: number, message: string) => void;

export function describeFaults(faults: readonly Fault[]): string {
  return faults
    .map(({ file, line, message }) => `${relative(process.cwd(), file)}:${line}: ${message}`)
    .join('\n');
}
