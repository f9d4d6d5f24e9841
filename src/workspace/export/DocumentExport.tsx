import { useState } from 'react';
import { loadPart } from '../../ui/load-part.ts';
import { useStudyWorkspaceTabs } from '../tabs-context.ts';
import type { ExportFormat } from './export-document.ts';

/** Does something that may take a while, and tells the reader how it went. */
export type RunAction = (
  /** What is said of a failure without a sentence of its own. */
  fallback: string,
  action: () => string | Promise<string>,
  meanwhile?: string,
) => Promise<void>;

interface DocumentExportProps {
  /** Empty where the reader gave no name. */
  title: string;
  /** The element that shows a tab's content. */
  contentOf: (tabId: string) => HTMLElement | null | undefined;
  tell: RunAction;
}

const formats = [
  { format: 'docx', name: 'Word', label: 'Word (.docx)' },
  { format: 'pdf', name: 'PDF', label: 'PDF (.pdf)' },
] as const;

/** Takes the open tabs along as a document; the writers are loaded for the first one. */
export function DocumentExport({ title, contentOf, tell }: DocumentExportProps) {
  const { tabs, active } = useStudyWorkspaceTabs();
  const [scope, setScope] = useState<'active' | 'all'>('active');
  const [busy, setBusy] = useState(false);

  async function exportTabs(format: ExportFormat) {
    const [{ studyExportBlocks }, { exportStudyDocument }] = await Promise.all([
      loadPart(() => import('./blocks.ts')),
      loadPart(() => import('./export-document.ts')),
    ]);
    const chosen = tabs.filter(({ id }) => scope === 'all' || id === active);
    const sections = chosen.map(({ id, title }) => {
      const content = contentOf(id);
      if (!content) throw new Error('Ein Reiter ist noch nicht bereit.');
      return { title, blocks: studyExportBlocks(content) };
    });
    // A search without hits has nothing but its heading.
    if (sections.some(({ blocks }) => blocks.every(({ kind }) => kind === 'heading'))) {
      throw new Error(
        'Bitte zuerst einen Inhalt bzw. Suchtreffer in den gewählten Reitern öffnen.',
      );
    }
    await exportStudyDocument({ title: title || 'Mein Studienplatz', sections }, format);
  }

  return (
    <fieldset className="study-places-export">
      <legend>Dokument herunterladen</legend>
      <label>
        Inhalte
        <select
          className="field"
          aria-label="Exportumfang"
          value={scope}
          onChange={(event) => setScope(event.target.value as typeof scope)}
        >
          <option value="active">Aktiver Reiter</option>
          <option value="all">Alle offenen Reiter</option>
        </select>
      </label>
      <p className="study-places-hint">
        Exportiert die gewählte Ansicht mit Quellen und Bildern. Notiztexte werden vollständig
        übernommen. Bei Übersichten gilt die angezeigte Liste; bei Suchen die Treffervorschau.
      </p>
      <div className="study-places-actions">
        {formats.map(({ format, name, label }) => (
          <button
            key={format}
            type="button"
            className="button button-quiet"
            disabled={busy || tabs.length === 0}
            onClick={() =>
              tell(
                'Export fehlgeschlagen. Bitte erneut versuchen.',
                async () => {
                  setBusy(true);
                  await exportTabs(format).finally(() => setBusy(false));
                  return `${name}-Datei erstellt. Der Browser bietet sie als Download an.`;
                },
                'Dokument wird erstellt …',
              )
            }
          >
            {label}
          </button>
        ))}
      </div>
    </fieldset>
  );
}
