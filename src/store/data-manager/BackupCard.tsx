import { useMemo, useState } from 'react';
import { isNativeApp } from '../../ui/native-bridge.ts';
import { mergePersonalBackup } from '../personal-entries.ts';
import type { ReaderStore } from '../reader-store.ts';
import { ConfirmDialog } from './ConfirmDialog.tsx';
import { FileChoice } from './FileChoice.tsx';
import { exportNotesPdf } from './notes-pdf.ts';
import {
  findBackupConflicts,
  maxBackupMegabytes,
  type PersonalBackup,
  parsePersonalBackup,
  saveBackup,
} from './personal-backup.ts';
import { type FileTask, FileTaskStatus } from './use-file-task.tsx';

interface BackupCardProps {
  reader: ReaderStore;
  notify(message: string): void;
  task: FileTask;
  disabled: boolean;
  /** No other card shows what the file task is doing. */
  showsTask: boolean;
}

export function BackupCard({ reader, notify, task, disabled, showsTask }: BackupCardProps) {
  const [backup, setBackup] = useState<PersonalBackup | null>(null);
  const data = reader.state;
  // The stored data could not be loaded. What the reader has written must still find its way out.
  const isStranded = !reader.ready && reader.error !== '';

  const save = (step: () => Promise<string>) => task.run(async () => notify(await step()));

  return (
    <section className="store-card" aria-labelledby="backup-heading">
      <h2 id="backup-heading">Notizen &amp; Lesezeichen sichern</h2>
      {showsTask && <FileTaskStatus task={task} />}
      <p>
        Deine persönlichen Einträge werden getrennt vom Bibeltext gespeichert. Sichere sie
        regelmäßig als Datei: Beim Löschen der App-Daten können sie verloren gehen. Es gibt noch
        keine Gerätesynchronisierung.
      </p>
      <div className="store-actions">
        <button
          type="button"
          className="button button-primary"
          disabled={isStranded ? task.working : disabled}
          onClick={() => save(() => saveBackup(reader))}
        >
          Sicherung herunterladen
        </button>
        <button
          type="button"
          className="button"
          disabled={disabled}
          onClick={() => save(() => exportNotesPdf(data, reader.library.current))}
        >
          Notizen als PDF
        </button>
        <FileChoice
          label="Sicherung auswählen"
          disabled={disabled}
          onChoose={(file) =>
            task.read(file, (text) => setBackup(parsePersonalBackup(text)), maxBackupMegabytes)
          }
        />
      </div>
      <p className="store-note">
        Die Sicherung enthält private Notizen, Textzitate, Lesezeichen und Lesepositionen – auch aus
        der Dokumentenbibliothek. Bewahre sie vertraulich auf. Textpakete und PDF-Dateien sind nicht
        enthalten.
      </p>
      {!isNativeApp() && (
        <p className="store-note">
          Auch Studienplätze haben ihre eigene Sicherung: im Studienplatz am Computer unter
          „Speichern &amp; Exportieren“.
        </p>
      )}
      {backup && (
        <MergeDialog
          reader={reader}
          backup={backup}
          onDone={() => {
            setBackup(null);
            notify('Sicherung ergänzt. Vorhandene Notizen wurden nicht überschrieben.');
          }}
          onClose={() => setBackup(null)}
        />
      )}
    </section>
  );
}

interface MergeDialogProps {
  reader: ReaderStore;
  backup: PersonalBackup;
  onDone(): void;
  onClose(): void;
}

function MergeDialog({ reader, backup, onDone, onClose }: MergeDialogProps) {
  const { notes, bookmarks, documentPositions = {} } = backup.state;
  const conflicts = useMemo(
    () => findBackupConflicts(reader.state, backup.state).length,
    [reader.state, backup],
  );
  return (
    <ConfirmDialog
      reader={reader}
      title="Sicherung ergänzen"
      description="Bestehende Einträge werden nicht überschrieben."
      action="Fehlende Einträge ergänzen"
      change={({ state }) => ({ state: mergePersonalBackup(state, backup.state) })}
      onDone={onDone}
      onClose={onClose}
    >
      <p className="store-facts-line">
        Sicherung vom{' '}
        {new Date(backup.exportedAt).toLocaleDateString('de-DE', { dateStyle: 'long' })}
        <br />
        {Object.keys(notes).length} Notizen · {Object.keys(bookmarks).length} Lesezeichen ·{' '}
        {Object.keys(documentPositions).length} Dokument-Lesepositionen
      </p>
      <p>
        Bei {conflicts} abweichenden Notizen bleibt deine aktuelle Fassung erhalten. Die abweichende
        Fassung bleibt in der Sicherungsdatei. Vorhandene Lesepositionen sowie Schrift- und
        Darstellungseinstellungen dieses Geräts bleiben erhalten.
      </p>
    </ConfirmDialog>
  );
}
