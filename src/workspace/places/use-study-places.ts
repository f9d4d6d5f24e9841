import { useMemo, useRef, useState } from 'react';
import { askUntilStored } from '../../ui/close-question.ts';
import type { StudyPlace } from './places-file.ts';
import { readStudyPlaces, saveStudyPlaces } from './stored-places.ts';

export type StudyPlaces = ReturnType<typeof useStudyPlaces>;

/**
 * The saved places, and what was said of them last: a slow disk may answer when the panel has gone with
 * its screen. They change here only once they are on the disk.
 */
export function useStudyPlaces() {
  const [places, setPlaces] = useState<StudyPlace[]>([]);
  const [message, report] = useState('');
  const [busy, setBusy] = useState(false);
  /** A place as it was before it was updated. The way back to it stays, whatever is done next. */
  const [replaced, setReplaced] = useState<StudyPlace | null>(null);
  const newest = useRef<Promise<StudyPlace[]>>(Promise.resolve([]));

  const actions = useMemo(() => {
    /** Each task begins with the places that the one before it has left. */
    async function inTurn(task: (places: StudyPlace[]) => Promise<StudyPlace[]>) {
      const before = newest.current;
      const done = before.then(task);
      newest.current = done.catch(() => before);
      setPlaces(await done);
    }
    return {
      read: () =>
        inTurn(readStudyPlaces).catch(() =>
          report(
            'Gespeicherte Plätze konnten nicht gelesen werden. Vor neuen Speicherungen bitte die vorhandene Browser-Sicherung prüfen.',
          ),
        ),
      change: (change: (places: StudyPlace[]) => StudyPlace[]) =>
        askUntilStored(
          inTurn(async (places) => {
            const next = change(places);
            await saveStudyPlaces(next, places);
            return next;
          }),
        ),
    };
  }, []);
  return useMemo(
    () => ({ places, message, report, busy, setBusy, replaced, setReplaced, ...actions }),
    [places, message, busy, replaced, actions],
  );
}
