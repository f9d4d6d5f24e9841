import { useEffect, useState } from 'react';
import { askUntilStored } from '../../ui/close-question.ts';
import type { StudyPlace } from './places-file.ts';
import { readStudyPlaces, saveStudyPlaces } from './stored-places.ts';

/** The saved places. They change here only once they are on the disk. */
export function useStudyPlaces() {
  const [places, setPlaces] = useState<StudyPlace[]>([]);
  const [message, report] = useState('');

  useEffect(() => {
    readStudyPlaces().then(setPlaces, () =>
      report(
        'Gespeicherte Plätze konnten nicht gelesen werden. Vor neuen Speicherungen bitte die vorhandene Browser-Sicherung prüfen.',
      ),
    );
  }, []);

  async function change(next: StudyPlace[]) {
    await askUntilStored(saveStudyPlaces(next, places));
    setPlaces(next);
  }
  return { places, change, message, report };
}
