import { formatVerseReference } from '../../core/references.ts';
import { type EditionDownload, useEditionDownload } from '../../store/built-in-edition.ts';
import { linkedVerse } from './use-first-place.ts';
import './text-download.css';

/** Says what everything waits for while a first start fetches the text. The first chapter can be read meanwhile. */
export function TextDownload() {
  const download = useEditionDownload();
  if (!download) return null;
  return (
    <div className="status-region text-download">
      <div>
        <p role="status">{describeDownload(download)}</p>
        <progress aria-label="Bibeltext" max={download.files} value={download.arrived} />
      </div>
    </div>
  );
}

function describeDownload({ isCutOff }: EditionDownload): string {
  if (isCutOff) {
    return 'Die Verbindung ist unterbrochen. Sobald sie wieder da ist, lädt der Bibeltext von selbst weiter.';
  }
  const linked = linkedVerse();
  return linked
    ? `${formatVerseReference(linked)} öffnet sich, sobald der Bibeltext geladen ist.`
    : 'Der Bibeltext wird geladen …';
}
