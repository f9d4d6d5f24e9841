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
  } catch (cause) {
    throw new MissingPartError(await isServerThere(), { cause });
  }
}

/** A part of the app that didn't arrive. */
export class MissingPartError extends Error {
  /**
   * Asking again won't help. Browsers up to Chromium 147 remember a failed import as long as the page
   * lives; and after an update the server no longer has the parts of the version before.
   */
  readonly needsRestart: boolean;

  constructor(needsRestart: boolean, options?: ErrorOptions) {
    super(missingSentence('Dieser Teil der App', needsRestart), options);
    this.needsRestart = needsRestart;
  }
}

export function missingSentence(part: string, needsRestart: boolean): string {
  return `${part} konnte nicht geladen werden. ${
    needsRestart
      ? 'Lade die App neu: Deine Lesestelle und was du geschrieben hast, bleiben erhalten.'
      : 'Prüfe die Internetverbindung und versuche es noch einmal.'
  }`;
}

/** Without it, a reload would end the app. */
export async function isServerThere(): Promise<boolean> {
  try {
    const { status } = await fetch(location.pathname, { method: 'HEAD', cache: 'no-store' });
    return status < 500;
  } catch {
    return false;
  }
}
