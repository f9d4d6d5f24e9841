export function shareFailureMessage(error: unknown): string {
  return error instanceof Error && error.name === 'AbortError'
    ? 'Teilen abgebrochen. Es wurde nichts kopiert.'
    : 'Teilen ist hier nicht möglich. Du kannst den Text stattdessen kopieren.';
}

/** Tells a success from the sentences that also speak of copying. */
export function isCopySuccessMessage(text: string): boolean {
  return /(?<!\p{L})kopiert(?!\p{L})/iu.test(text) && !/nicht|fehl|unmöglich/i.test(text);
}
