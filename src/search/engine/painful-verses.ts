let painful: ReadonlySet<string> = new Set();

/** From `edition/painful.txt`, before the first corpus is built: it keeps what it has. */
export function providePainfulVerses(verseIds: readonly string[]): void {
  painful = new Set(verseIds);
}

/** Whether a verse hurts whom it meets unasked. */
export function isPainful(verseId: string): boolean {
  return painful.has(verseId);
}
