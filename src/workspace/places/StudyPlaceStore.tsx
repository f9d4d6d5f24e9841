import { type RefObject, useEffect, useId, useRef, useState } from 'react';
import { isBlank } from '../../core/checks.ts';
import { randomId } from '../../core/random-id.ts';
import { decodeUtf8, failureSentence } from '../../store/records.ts';
import { downloadBlob } from '../../ui/download.ts';
import { MissingPartError } from '../../ui/load-part.ts';
import { MissingPart, type MissingPartProps } from '../../ui/MissingPart.tsx';
import { restartApp } from '../../ui/restart.ts';
import { DocumentExport, type RunAction } from '../export/DocumentExport.tsx';
import { useStudyWorkspaceTabs } from '../tabs-context.ts';
import {
  maximumNameLength,
  maximumPlaces,
  mergeImportedStudies,
  parseStudyPlacesFile,
  type StudyPlace,
  serializeStudyPlaces,
} from './places-file.ts';
import { changedElsewhere } from './stored-places.ts';
import './study-place-store.css';

/** Keeps the desk as it is now, brings it back later, and takes it along as a file or a document. */
export function StudyPlaceStore({ panel }: { panel: RefObject<HTMLElement | null> }) {
  const workspace = useStudyWorkspaceTabs();
  const { host, tabs, active, placeName, saved } = workspace;
  const { places, read, change, report, message, busy, setBusy, replaced, setReplaced } = saved;
  const [name, showName] = useState(placeName.current ?? '');
  const [open, setOpen] = useState(false);
  /** What a part of the app was needed for that didn't arrive. */
  const [missing, setMissing] = useState<MissingPartProps | null>(null);
  const fileChooser = useRef<HTMLInputElement>(null);
  const body = useId();

  useEffect(() => {
    read();
    // What is said from then on waits for the reader's return.
    return () => report('');
  }, [read, report]);

  function setName(name: string) {
    placeName.current = name;
    showName(name);
  }

  /** Says how it went; a failure without a sentence of its own gets `fallback`. */
  const tell: RunAction = async (fallback, action, meanwhile = '') => {
    setMissing(null);
    report(meanwhile);
    try {
      const success = await action();
      // Who has left meanwhile would find it above all tabs.
      if (panel.current) report(success);
    } catch (error) {
      // Nor does he wait for a document; a place that was refused he must know of.
      const isAwaited = panel.current || !meanwhile;
      if (error instanceof MissingPartError) {
        report('');
        setMissing({ error, onRetry: () => tell(fallback, action, meanwhile) });
      } else if (isAwaited) report(failureSentence(error, fallback));
    }
  };

  /** The same for what the saved places are needed for, one after the other. */
  const run: RunAction = async (...task) => {
    setBusy(true);
    await tell(...task);
    setBusy(false);
  };

  function placeNow(id: string, name: string): StudyPlace {
    if (isBlank(name)) throw new Error('Bitte einen Namen eingeben.');
    return {
      id,
      name,
      updatedAt: new Date().toISOString(),
      packId: host.packId,
      revision: host.revision,
      position: host.getPosition(),
      tabs: tabs.map(({ id, title, descriptor }) => ({
        ...{ id, title, descriptor },
        scroll: contentOf(id)?.scrollTop ?? 0,
      })),
      active,
      pinned: null,
    };
  }

  function contentOf(tabId: string): HTMLElement | null | undefined {
    return panel.current?.querySelector<HTMLElement>(
      `[data-study-tab-id="${CSS.escape(tabId)}"] .web-study-content`,
    );
  }

  const save = () =>
    run('Speichern nicht möglich.', async () => {
      const added = placeNow(randomId(), name.trim());
      await change((places) => {
        if (places.length >= maximumPlaces) throw tooManyPlaces();
        return [added, ...places];
      });
      return 'Studienplatz in diesem Browser gespeichert.';
    });

  const reopen = (place: StudyPlace) =>
    run('Öffnen nicht möglich.', async () => {
      if (host.packId !== place.packId) {
        throw new Error(
          'Dieser Platz gehört zu einer anderen Bibelausgabe. Bitte zuerst diese Ausgabe öffnen.',
        );
      }
      // What the text pack no longer has is noticed before the reader moves.
      for (const { descriptor, id } of place.tabs) host.render(descriptor, id);
      const { current } = placeName;
      await host.restorePosition(place.position);
      workspace.restore(place.tabs, place.active);
      // Whoever has begun another name meanwhile goes on with it.
      if (placeName.current === current) {
        setName(place.name);
        setOpen(false);
      }
      return place.revision === host.revision
        ? 'Studienplatz wieder geöffnet.'
        : 'Studienplatz mit den Inhalten der aktuellen Ausgabe wieder geöffnet.';
    });

  const replace = (place: StudyPlace) => (places: StudyPlace[]) =>
    places.map((other) => (other.id === place.id ? place : other));

  const update = (place: StudyPlace) =>
    run('Aktualisieren nicht möglich.', async () => {
      const now = placeNow(place.id, place.name);
      await change(replace(now));
      // A second click must not take the way back to what the first has replaced.
      if (!holdsTheSame(place, now)) setReplaced(place);
      return 'Studienplatz mit dem aktuellen Stand aktualisiert.';
    });

  const takeBack = (place: StudyPlace) =>
    run('Zurückholen nicht möglich.', async () => {
      await change(replace(place));
      setReplaced(null);
      return `„${place.name}“ ist wieder wie vorher.`;
    });

  const rename = (place: StudyPlace) =>
    run('Umbenennen konnte nicht gespeichert werden.', async () => {
      const renamed = { name: name.trim() };
      await change(replace({ ...place, ...renamed }));
      setReplaced((old) => (old?.id === place.id ? { ...old, ...renamed } : old));
      return 'Name geändert.';
    });

  const remove = (place: StudyPlace) =>
    run('Löschen konnte nicht gespeichert werden.', async () => {
      await change((places) => places.filter(({ id }) => id !== place.id));
      return `„${place.name}“ gelöscht.`;
    });

  const saveBackup = () =>
    run('Sicherung nicht möglich.', async () => {
      // Nobody could read it back.
      if (places.length > maximumPlaces) throw tooManyPlaces();
      downloadBlob(
        new Blob([serializeStudyPlaces(places)], { type: 'application/json' }),
        'Brevanto-NT-Studienplaetze.json',
      );
      return '';
    });

  const readBackup = (file: File) =>
    run('Sicherung konnte nicht eingelesen werden.', async () => {
      if (file.size > 2_000_000) throw new Error('Sicherung ist größer als 2 MB.');
      const added = parseStudyPlacesFile(decodeUtf8(await file.arrayBuffer()));
      await change((places) => mergeImportedStudies(places, added));
      return 'Sicherung eingelesen. Bestehende Plätze bleiben erhalten.';
    });

  /** Tabs and name are there again afterwards, unlike after a reload by the browser. */
  async function restart() {
    if (!(await restartApp())) {
      report(`${changedElsewhere} Neu laden geht erst, wenn die Verbindung wieder da ist.`);
    }
  }

  return (
    <>
      <details
        className="study-places"
        open={open}
        onToggle={({ currentTarget }) => {
          // Whoever closes it has read what it said, which would stay above every other tab.
          if (open && !currentTarget.open) report('');
          setOpen(currentTarget.open);
        }}
      >
        <summary>
          Speichern & Exportieren{' '}
          {places.length > 0 && (
            <span className="study-places-count">
              · {places.length} <span>gespeichert</span>
            </span>
          )}
        </summary>
        <div className="study-places-body">
          <label className="study-places-name">
            Name des Studienplatzes
            <input
              className="field"
              value={name}
              maxLength={maximumNameLength}
              placeholder="z. B. Licht und neue Schöpfung"
              aria-describedby={body}
              onChange={(event) => setName(event.target.value)}
            />
          </label>
          {/* A new one for each place: a second tap must not save it once more (`second-tap.ts`). */}
          <button
            key={places.length}
            type="button"
            className="button"
            disabled={busy}
            onClick={save}
          >
            Als neuen Studienplatz speichern
          </button>
          <p id={body} className="study-places-hint">
            Speichert Bibelstelle, Suchanfragen, den geöffneten Studieninhalt in diesem Browser.
            Eine Sicherungsdatei nimmt die Plätze auf einen anderen Browser mit.
          </p>
          {places.length > 0 && (
            <ul className="study-places-list">
              {places.map((place) => (
                <li key={place.id}>
                  <p>
                    <b>{place.name}</b>
                    <small>
                      {place.tabs.length} Reiter ·{' '}
                      {new Date(place.updatedAt).toLocaleDateString('de-DE')}
                    </small>
                  </p>
                  <div className="study-places-actions">
                    <button
                      type="button"
                      className="button button-quiet"
                      disabled={busy}
                      onClick={() => reopen(place)}
                    >
                      Öffnen
                    </button>
                    <button
                      type="button"
                      className="button button-quiet"
                      title={`Ersetzt, was gespeichert ist: ${contentsOf(place)}`}
                      disabled={busy}
                      onClick={() => update(place)}
                    >
                      Aktualisieren
                    </button>
                    <button
                      type="button"
                      className="button button-quiet"
                      aria-label={`${place.name} in eingegebenen Namen umbenennen`}
                      disabled={busy || isBlank(name)}
                      onClick={() => rename(place)}
                    >
                      Umbenennen
                    </button>
                    <button
                      type="button"
                      className="button button-quiet"
                      aria-label={`Gespeicherten Studienplatz ${place.name} löschen`}
                      disabled={busy}
                      onClick={() => remove(place)}
                    >
                      Löschen
                    </button>
                  </div>
                  {replaced?.id === place.id && (
                    <button
                      ref={bringIntoSight}
                      type="button"
                      className="button button-quiet study-places-back"
                      disabled={busy}
                      onClick={() => takeBack(replaced)}
                    >
                      Vorigen Stand zurückholen: {contentsOf(replaced)}
                    </button>
                  )}
                </li>
              ))}
            </ul>
          )}
          <div className="study-places-actions">
            <button
              type="button"
              className="button button-quiet"
              disabled={busy || places.length === 0}
              onClick={saveBackup}
            >
              Sicherung herunterladen
            </button>
            <button
              type="button"
              className="button button-quiet"
              disabled={busy}
              onClick={() => fileChooser.current?.click()}
            >
              Sicherung einlesen
            </button>
            <input
              ref={fileChooser}
              type="file"
              hidden
              accept=".json,application/json"
              aria-label="Studienplatz-Sicherung auswählen"
              onChange={async ({ currentTarget }) => {
                const [file] = currentTarget.files ?? [];
                if (file) await readBackup(file);
                // The same file can be chosen again.
                currentTarget.value = '';
              }}
            />
          </div>
          <DocumentExport title={name.trim()} {...{ contentOf, tell }} />
        </div>
      </details>
      <output className="study-places-status" aria-live="polite">
        {message}
      </output>
      {message.startsWith(changedElsewhere) && (
        <button type="button" className="button study-places-restart" onClick={restart}>
          Neu laden
        </button>
      )}
      {missing && <MissingPart {...missing} />}
    </>
  );
}

/** A list of several places scrolls. */
const bringIntoSight = (added: HTMLElement | null) => added?.scrollIntoView({ block: 'nearest' });

/** The tabs of a place; without any it only leads to its verse. */
function contentsOf({ tabs }: StudyPlace): string {
  return tabs.map(({ title }) => title).join(', ') || 'nur die Bibelstelle';
}

/** Whether two states of a place differ in nothing but their time. */
function holdsTheSame(one: StudyPlace, other: StudyPlace): boolean {
  const { updatedAt } = one;
  return JSON.stringify(one) === JSON.stringify({ ...other, updatedAt });
}

function tooManyPlaces(): Error {
  return new Error('Maximal 30 Studienplätze. Bitte einen alten Platz entfernen.');
}
