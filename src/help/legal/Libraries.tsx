import { useState } from 'react';
import { resolveAssetPath } from '../../core/asset-path.ts';

/** A package inside the app, as the build has found it. */
interface Library {
  name: string;
  version: string;
  /** Short name of its licence. */
  identifier?: string;
  /** The licence itself. */
  text?: string;
}

/** The libraries that the app contains, with their licences; the build writes the list. */
export function Libraries() {
  const [libraries, setLibraries] = useState<Library[] | 'missing' | null>(null);

  async function load() {
    try {
      const response = await fetch(resolveAssetPath('/licenses.json'));
      setLibraries(await response.json());
    } catch {
      setLibraries('missing');
    }
  }

  return (
    <details onToggle={(event) => event.currentTarget.open && !Array.isArray(libraries) && load()}>
      <summary>Freie Programmbibliotheken mit ihren Lizenzen</summary>
      {libraries === 'missing' && (
        <p role="status">
          Die Liste konnte nicht geladen werden. Schließe sie und öffne sie noch einmal.
        </p>
      )}
      {Array.isArray(libraries) &&
        libraries.map(({ name, version, identifier, text }) => (
          <details key={`${name} ${version}`}>
            <summary>
              {name} {version} <small>{identifier}</small>
            </summary>
            <pre>{text ?? `Lizenz: ${identifier}`}</pre>
          </details>
        ))}
    </details>
  );
}
