import { useMemo } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { compareTextPackUpdate, type UpdateComparison } from '../../core/update-comparison.ts';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog.tsx';
import { PlausibilityIssues } from './PlausibilityReportButton.tsx';
import { buildPlausibilityReport } from './plausibility-report.ts';

interface ImportDialogProps
  extends Pick<ConfirmDialogProps, 'reader' | 'onDone' | 'onClose' | 'focusWhenDone'> {
  pack: TextPack;
  /** The pack against the one that is read now. */
  comparison: UpdateComparison;
}

/** Says what a pack brings and takes before it replaces the one that is read. */
export function ImportDialog({ pack, comparison, ...question }: ImportDialogProps) {
  const report = useMemo(() => buildPlausibilityReport(pack), [pack]);
  const { sameEdition, retained, removed } = comparison;
  return (
    <ConfirmDialog
      {...question}
      title="Textpaket übernehmen?"
      description="Deine bisherigen Notizen und Lesezeichen werden nicht gelöscht."
      agreement="Ich darf dieses Textpaket für meine Nutzung verwenden."
      action="Textpaket übernehmen"
      actionWhileBusy="Wird gespeichert …"
      change={({ library }) => {
        compareTextPackUpdate(library.current, pack);
        return { library: { current: pack, previous: library.current } };
      }}
    >
      <p className="store-pack-title">{pack.title}</p>
      <p>
        {report.issueCount} technische Prüfhinweise. Diese sind keine automatische Aussage über die
        Richtigkeit deiner Übersetzung.
      </p>
      {report.issueCount > 0 && (
        <details className="store-details">
          <summary>Prüfhinweise vor der Übernahme ansehen</summary>
          <PlausibilityIssues issues={report.issues.slice(0, 20)} />
          <p className="store-note">
            Vollständigen Bericht nach Übernahme über „Textbestand technisch prüfen“ öffnen. Es
            werden keine Lücken automatisch aufgefüllt.
          </p>
        </details>
      )}
      <p className="store-facts-line">
        {report.chapters} Kapitel · {report.verses} Verse · Revision {pack.revision}
      </p>
      <p>
        {sameEdition
          ? `${retained} bestehende Vers-IDs bleiben erhalten. ${removed} bisherige Verse fehlen im neuen Paket.`
          : 'Andere Textausgabe: Deine bisherigen Einträge bleiben ihrer ursprünglichen Ausgabe zugeordnet.'}{' '}
        Nicht mehr zuordenbare Notizen findest du weiterhin in deiner Sammlung.
      </p>
      <p>
        Die bisherige Textfassung bleibt einmalig zum Zurückwechseln gespeichert. Ein weiteres
        Update ersetzt diese Reserve.
      </p>
    </ConfirmDialog>
  );
}
