import { createContext, useContext } from 'react';
import type { Reader } from './use-reader-app.ts';

export const ReaderContext = createContext<Reader | null>(null);

/** The reader's state and everything it can do, for any component inside `ReaderApp`. */
export function useReader(): Reader {
  const reader = useContext(ReaderContext);
  if (!reader) throw new Error('useReader needs a ReaderApp around it.');
  return reader;
}
