import { App } from '@capacitor/app';
import { Capacitor, registerPlugin } from '@capacitor/core';
import { Share } from '@capacitor/share';

export type Platform = 'ios' | 'android' | 'web';

export interface SaveResult {
  /** The reader closed the save dialog without choosing a place. */
  cancelled: boolean;
}

/** The app's own plug-in; only the phone app brings it. */
interface PhoneFiles {
  copyText(options: { text: string }): Promise<void>;
  openCntr(options: { url: string }): Promise<void>;
  saveJson(options: { name: string; text: string }): Promise<SaveResult>;
  savePdf(options: { name: string; title: string; entriesJson: string }): Promise<SaveResult>;
}

const phoneFiles = registerPlugin<PhoneFiles>('VessilFiles');

/** The phone's back button (`addListener('backButton', …)`) and `minimizeApp`. */
export { App as phoneApp };

export function getPlatform(): Platform {
  return Capacitor.getPlatform() as Platform;
}

export function isNativeApp(): boolean {
  return Capacitor.isNativePlatform();
}

export function canShare(): boolean {
  return isNativeApp() || typeof navigator.share === 'function';
}

/** Rejects with the name "AbortError" when the reader dismisses the share sheet. */
export async function shareText(title: string, text: string): Promise<void> {
  if (!isNativeApp()) return navigator.share({ title, text });
  try {
    await Share.share({ title, text, dialogTitle: 'Vers teilen' });
  } catch (error) {
    if (error instanceof Error && /share canceled/i.test(error.message)) {
      throw new DOMException('Teilen abgebrochen.', 'AbortError');
    }
    throw error;
  }
}

export async function copyToClipboard(text: string): Promise<void> {
  if (isNativeApp()) return phoneFiles.copyText({ text });
  // Browsers offer the clipboard on secure pages only.
  if (!navigator.clipboard?.writeText) throw new Error('Zwischenablage nicht verfügbar.');
  return navigator.clipboard.writeText(text);
}

/** Phone app only: shows the save dialog for a text that is JSON. */
export function saveJsonText(text: string, fileName: string): Promise<SaveResult> {
  return phoneFiles.saveJson({ name: fileName, text });
}

/** Phone app only: the phone sets the notes as a PDF and shows the save dialog. */
export function saveNotesPdf(entries: readonly unknown[], fileName: string): Promise<SaveResult> {
  return phoneFiles.savePdf({
    name: fileName,
    title: 'Brevanto NT - Persönliche Notizen',
    entriesJson: JSON.stringify(entries),
  });
}

/** Phone app only: opens an address of the manuscript collation in the system's browser. */
export function openCollation(url: string): Promise<void> {
  return phoneFiles.openCntr({ url });
}
