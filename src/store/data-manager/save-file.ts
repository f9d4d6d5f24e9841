import { downloadBlob } from '../../ui/download.ts';
import { isNativeApp, saveJsonText } from '../../ui/native-bridge.ts';

/** What came of it. A browser doesn't tell where a download goes, or whether it has ended. */
const notices = {
  backup: {
    saved: 'Persönliche Sicherung gespeichert.',
    downloaded: 'Persönliche Sicherung heruntergeladen.',
    cancelled: 'Sicherung abgebrochen.',
    failed: 'Sicherung konnte nicht gespeichert werden. Bitte erneut versuchen.',
  },
  textPack: {
    saved: 'Textpaket gespeichert.',
    downloaded: 'Textpaket heruntergeladen.',
    cancelled: 'Speichern des Textpakets abgebrochen.',
    failed: 'Textpaket konnte nicht gespeichert werden. Bitte erneut versuchen.',
  },
  report: {
    saved: 'Prüfbericht gespeichert.',
    downloaded: 'Prüfbericht heruntergeladen.',
    cancelled: 'Speichern des Prüfberichts abgebrochen.',
    failed: 'Prüfbericht konnte nicht gespeichert werden. Bitte erneut versuchen.',
  },
};

/**
 * Hands a JSON file to the reader: the phone app asks where to keep it, a browser downloads it.
 * Returns what to tell the reader.
 */
export async function saveFile(
  content: keyof typeof notices,
  fileName: string,
  createJson: () => string | Promise<string>,
): Promise<string> {
  try {
    const json = await createJson();
    if (isNativeApp()) {
      const { cancelled } = await saveJsonText(json, fileName);
      return cancelled ? notices[content].cancelled : notices[content].saved;
    }
    downloadBlob(new Blob([json], { type: 'application/json' }), fileName);
    return notices[content].downloaded;
  } catch {
    return notices[content].failed;
  }
}

export function readableJson(value: unknown): string {
  return JSON.stringify(value, null, 2);
}

/** Carries the UTC date, as the times inside the files do. */
export function notesFileName(extension: 'json' | 'pdf'): string {
  return `brevanto-nt-notizen-${new Date().toISOString().slice(0, 10)}.${extension}`;
}
