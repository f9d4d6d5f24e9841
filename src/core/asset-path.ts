const basePattern = /^\/(?:[A-Za-z0-9_-]+\/)*$/;
const pathPattern = /^\/(?:[A-Za-z0-9_.-]+\/)*[A-Za-z0-9_.-]*$/;

/** Address of a shipped file, wherever the page says that the app's files are served. */
export function resolveAssetPath(path: string): string {
  return joinAssetPath(path, pageAssetBase());
}

/** A path such as `/library/henoch/document.pdf` below the folder `base`. */
export function joinAssetPath(path: string, base = '/'): string {
  if (!basePattern.test(base)) throw new Error('Ungültiges App-Verzeichnis.');
  const leavesFolder = path.split('/').some((segment) => segment === '.' || segment === '..');
  if (!pathPattern.test(path) || leavesFolder) throw new Error('Ungültiger Dateipfad.');
  return base + path.slice(1);
}

function pageAssetBase(): string {
  if (typeof document === 'undefined') return '/';
  const element = document.querySelector('meta[name="zaf-asset-base"]');
  return element ? (element.getAttribute('content') ?? '') : '/';
}
