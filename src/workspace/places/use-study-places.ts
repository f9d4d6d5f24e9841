import { useState } from 'react';
import { readStudyPlaces, type StudyPlace, saveStudyPlaces } from './places-file.ts';

/** The saved places. They change here only once the browser has kept them. */
export function useStudyPlaces() {
  const [loaded] = useState(loadPlaces);
  const [places, setPlaces] = useState(loaded.places);
  const [message, report] = useState(loaded.message);

  function change(next: StudyPlace[]) {
    // Another window may have saved a place meanwhile, and nobody's place must get lost.
    if (JSON.stringify(readStudyPlaces()) !== JSON.stringify(places)) {
      throw new Error(
        'Die gespeicherten Plätze wurden in einem anderen Tab geändert. Bitte die Seite neu laden, bevor du erneut speicherst.',
      );
    }
    saveStudyPlaces(next);
    setPlaces(next);
  }
  return { places, change, message, report };
}

function loadPlaces(): { places: StudyPlace[]; message: string } {
  try {
    return { places: readStudyPlaces(), message: '' };
  } catch {
    return {
      places: [],
      message:
        'Gespeicherte Plätze konnten nicht gelesen werden. Vor neuen Speicherungen bitte die vorhandene Browser-Sicherung prüfen.',
    };
  }
}
