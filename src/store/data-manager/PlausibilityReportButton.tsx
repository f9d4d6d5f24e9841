import { useMemo, useState } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
  DialogTrigger,
} from '../../ui/Dialog.tsx';
import { buildPlausibilityReport, type PlausibilityIssue } from './plausibility-report.ts';
import { readableJson, saveFile } from './save-file.ts';
import '../store.css';

const shownIssues = 100;

export function PlausibilityReportButton({ pack }: { pack: TextPack }) {
  return (
    <Dialog>
      <DialogTrigger className="button">Textbestand technisch prüfen</DialogTrigger>
      <DialogContent className="report-dialog">
        <ReportContent pack={pack} />
      </DialogContent>
    </Dialog>
  );
}

function ReportContent({ pack }: { pack: TextPack }) {
  const report = useMemo(() => buildPlausibilityReport(pack), [pack]);
  const [notice, setNotice] = useState('');
  const fileName = `Brevanto-NT-Pruefbericht-Revision-${report.revision}.json`;
  const save = async () =>
    setNotice(await saveFile('report', fileName, () => readableJson(report)));

  return (
    <>
      <DialogTitle>Prüfbericht zum Textbestand</DialogTitle>
      <div className="dialog-scroll">
        <DialogDescription>{report.notice}</DialogDescription>
        <p className="store-facts-line">
          {report.books} Bücher · {report.chapters} Kapitel · {report.verses} Verse ·{' '}
          {report.issueCount} Prüfhinweise
        </p>
        <p>
          {report.absentBooks.length} weitere NT-Bücher sind noch nicht enthalten. Das ist bei einem
          Teilbestand kein Importfehler.
        </p>
        {report.issueCount > 0 ? (
          <PlausibilityIssues issues={report.issues.slice(0, shownIssues)} />
        ) : (
          <p>Keine Auffälligkeiten in den geprüften Regeln.</p>
        )}
        {report.issueCount > shownIssues && (
          <p className="store-note">
            Hier werden die ersten 100 Hinweise gezeigt. Im Export stehen bis zu 1000 Hinweise und
            die Gesamtzahl.
          </p>
        )}
      </div>
      <div className="dialog-actions">
        {notice && <p role="status">{notice}</p>}
        <button type="button" className="button" onClick={save}>
          Prüfbericht exportieren
        </button>
        <DialogClose className="button button-primary">Schließen</DialogClose>
      </div>
    </>
  );
}

export function PlausibilityIssues({ issues }: { issues: PlausibilityIssue[] }) {
  return (
    <ul className="store-issues">
      {issues.map(({ reference, message }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and issues repeat.
        <li key={index}>
          <strong>{reference}</strong>: {message}
        </li>
      ))}
    </ul>
  );
}
