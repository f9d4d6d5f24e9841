import { isServerThere } from './app-files.ts';

/**
 * Loads code that the app fetches only when it is needed; every `import()` of the app goes through
 * here. What doesn't arrive is asked for once more, and then missing with a reason.
 */
export async function loadPart<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, 400));
  }
  try {
    return await load();
  } catch {
    throw new MissingPartError(await isServerThere());
  }
}

/** A part of the app that didn't arrive. */
export class MissingPartError extends Error {
  /**
   * Asking again won't help. Browsers up to Chromium 147 remember a failed import as long as the page
   * lives; and after an update the server no longer has the parts of the version before.
   */
  readonly needsRestart: boolean;
  /** The connection has broken off, so that it comes by itself later. */
  readonly isCutOff: boolean;

  constructor(needsRestart: boolean, isCutOff = !needsRestart) {
    super(missingSentence('Dieser Teil der App', needsRestart));
    this.needsRestart = needsRestart;
    this.isCutOff = isCutOff;
  }
}

export function missingSentence(part: string, needsRestart: boolean): string {
  return `${part} konnte nicht geladen werden. ${
    needsRestart
      ? 'Lade die App neu: Deine Lesestelle und was du geschrieben hast, bleiben erhalten.'
      : 'Prüfe die Internetverbindung und versuche es noch einmal.'
  }`;
}
