import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { allVerses } from '../../core/references.ts';
import { compareTextPackUpdate } from '../../core/update-comparison.ts';
import { ConfirmDialog } from '../data-manager/ConfirmDialog.tsx';
import type { ReaderStore } from '../reader-store.ts';
import { applyContentUpdate } from './content-update.ts';
import { verifyPackSignature } from './pack-signature.ts';
import { rewriteLegacyProductName } from './product-name.ts';
import { builtInUpdateChannel as channel } from './update-channel.ts';
import { type FoundUpdate, useUpdateCheck } from './use-update-check.ts';
import '../store.css';

export interface ContentUpdateCardProps {
  reader: ReaderStore;
  visible: boolean;
  /** Running on a phone, not in a browser. */
  nativeApp: boolean;
  notify(message: string): void;
  /** Told whenever a found update begins or ends to wait for the reader. */
  onUpdateAvailable?(available: boolean): void;
}

/** Updates of the text over the network; absent in a build without an update channel. */
export default function ContentUpdateCard(props: ContentUpdateCardProps) {
  const { reader, visible, nativeApp, notify } = props;
  const update = useUpdateCheck(reader.library, nativeApp && reader.ready);
  const [reviewing, setReviewing] = useState(false);

  const available = update.found !== null;
  const tell = useEffectEvent((available: boolean) => props.onUpdateAvailable?.(available));
  useEffect(() => tell(available), [available]);

  if (!visible || !channel.enabled) return null;
  return (
    <section className="store-card update-card" aria-label="Online-Inhaltsupdates">
      <h2>Inhaltsupdates</h2>
      {nativeApp ? (
        <>
          <p>
            Update-Server: {new URL(channel.manifestUrl).host}. Persönliche Notizen und Lesezeichen
            werden nicht übertragen. Der Server erhält technisch deine IP-Adresse und Abrufdaten.
          </p>
          <label className="store-agreement">
            <input
              type="checkbox"
              checked={update.consent}
              onChange={(event) => update.changeConsent(event.target.checked)}
            />
            <span>
              Beim Öffnen einmal nach Inhaltsupdates suchen und eine neue Textfassung herunterladen.
              Übernahme nur nach Bestätigung.
            </span>
          </label>
          <div className="store-actions">
            <button
              type="button"
              className="button"
              disabled={!reader.ready || reader.busy || update.checking}
              onClick={update.check}
            >
              {update.checking ? 'Update wird geprüft …' : 'Jetzt nach Inhaltsupdates suchen'}
            </button>
            {update.checking && (
              <button type="button" className="button button-quiet" onClick={update.cancel}>
                Abbrechen
              </button>
            )}
          </div>
        </>
      ) : (
        <p>
          Dieser Bereich aktualisiert die Android-Lese-App. Deine lokale Redaktionsfassung wird
          nicht aus dem Netz überschrieben. Für eine Auslieferung zuerst exportieren, prüfen und
          offline signieren.
        </p>
      )}
      {update.status && <p role="status">{update.status}</p>}
      {update.error && (
        <p className="dialog-problem" role="alert">
          {update.error}
        </p>
      )}
      {update.found && (
        <div className="store-actions">
          <button
            type="button"
            className="button button-primary"
            onClick={() => setReviewing(true)}
          >
            Update ansehen
          </button>
        </div>
      )}
      {update.found && reviewing && (
        <ReviewDialog
          reader={reader}
          found={update.found}
          onDone={() => {
            setReviewing(false);
            update.finish('Neue Textfassung gespeichert.');
            notify(
              'Inhaltsupdate übernommen. Persönliche Notizen und Lesezeichen bleiben erhalten.',
            );
          }}
          onClose={() => setReviewing(false)}
        />
      )}
    </section>
  );
}

interface ReviewDialogProps {
  reader: ReaderStore;
  found: FoundUpdate;
  onDone(): void;
  onClose(): void;
}

function ReviewDialog({ reader, found, onDone, onClose }: ReviewDialogProps) {
  const { pack, checkedId, checkedRevision } = found;
  const { current } = reader.library;
  const comparison = useMemo(() => {
    try {
      return compareTextPackUpdate(current, pack);
    } catch {
      return null;
    }
  }, [current, pack]);
  return (
    <ConfirmDialog
      reader={reader}
      title="Geprüftes Inhaltsupdate"
      description="Die Signatur bestätigt den Herausgeber, nicht die fachliche Richtigkeit. Deine persönlichen Einträge bleiben erhalten. Die bisherige Textfassung bleibt einmalig zum Zurückwechseln gespeichert."
      agreement="Ich habe die Angaben geprüft und möchte diese Textfassung übernehmen."
      action="Textfassung übernehmen"
      disabled={!comparison}
      change={(snapshot) => {
        if (!verifyPackSignature(pack)) throw new Error('Signaturprüfung fehlgeschlagen.');
        return applyContentUpdate(snapshot, pack, checkedId, checkedRevision);
      }}
      onDone={onDone}
      onClose={onClose}
    >
      <p className="store-facts-line">
        {rewriteLegacyProductName(pack.title)} · Revision {pack.revision} · {allVerses(pack).length}{' '}
        Verse
      </p>
      <p>
        {comparison?.removed ?? 0} bisherige Verse fehlen in dieser Fassung. Zugehörige persönliche
        Notizen bleiben in deiner Sammlung.
      </p>
      {!comparison && (
        <p className="dialog-problem" role="alert">
          Der Textbestand wurde geändert. Bitte erneut nach Updates suchen.
        </p>
      )}
    </ConfirmDialog>
  );
}
