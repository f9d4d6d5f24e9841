import { createContext, useContext } from 'react';
import { useClosePopup } from '../ui/MarkerPopup.tsx';

/** A verse of an early writing, such as "15,8" of "barnabas". */
export interface WritingPlace {
  writing: string;
  place: string;
}

/** Opens the writing at the page on which the verse begins. */
export const OpenWritingContext = createContext<(place: WritingPlace) => void>(() => {});

export function useOpenWriting(): (place: WritingPlace) => void {
  const openWriting = useContext(OpenWritingContext);
  const closePopup = useClosePopup();
  return (place) => {
    closePopup();
    openWriting(place);
  };
}
