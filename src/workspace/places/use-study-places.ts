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
  /** What this window has read or saved last. */
  const known = useRef<StudyPlace[] | null>(null);
  const saves = useRef(0);

  const actions = useMemo(() => {
    function hold(places: StudyPlace[]) {
      known.current = places;
      setPlaces(places);
    }

    async function read() {
      const before = saves.current;
      try {
        const stored = await readStudyPlaces();
        // A change that was stored meanwhile is newer.
        if (saves.current !== before) return;
        // What another window has saved since stays.
        if (JSON.stringify(stored) !== JSON.stringify(known.current)) setReplaced(null);
        hold(stored);
      } catch {
        report(
          'Gespeicherte Plätze konnten nicht gelesen werden. Vor neuen Speicherungen bitte die vorhandene Browser-Sicherung prüfen.',
        );
      }
    }

    async function store(change: (places: StudyPlace[]) => StudyPlace[]) {
      // It doesn't wait for `read`, which a disk may never answer.
      const places = known.current ?? (await readStudyPlaces());
      const next = change(places);
      await saveStudyPlaces(next, places);
      saves.current += 1;
      hold(next);
    }

    return {
      read,
      change: (change: Parameters<typeof store>[0]) => askUntilStored(store(change)),
    };
  }, []);
  return useMemo(
    () => ({ places, message, report, busy, setBusy, replaced, setReplaced, ...actions }),
    [places, message, busy, replaced, actions],
  );
}
