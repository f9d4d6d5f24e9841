import { useEffect, useRef, useState } from 'react';
import { isServerThere } from './app-files.ts';
import { reloadPage } from './close-question.ts';

const key = 'brevanto-nt:restart:v1';

/** What the page before this one has left, until its place on this page takes it. */
const left = takeLeft();
const keepers = new Map<string, () => unknown>();

/** Loads the page anew, with all that was kept. False when the server can't be reached: nothing happens then. */
export async function restartApp(): Promise<boolean> {
  if (!(await isServerThere())) return false;
  const values = [...keepers].map(([name, value]) => [name, value()]);
  try {
    sessionStorage.setItem(key, JSON.stringify(values));
  } catch {
    // The reading place and the note being written have places of their own.
  }
  reloadPage();
  return true;
}

/** State that outlives a restart by `restartApp`. Its values are plain data. */
export function useKeptState<Value>(name: string, initial: Value) {
  const [value, setValue] = useState(() => keptValue<Value>(name) ?? initial);
  useKeeping(name, () => value);
  return [value, setValue] as const;
}

export function useKeptRef<Value>(name: string) {
  const reference = useRef(keptValue<Value>(name));
  useKeeping(name, () => reference.current);
  return reference;
}

/** Hands `value()` over to the page after a restart, where `keptValue` has it until this hook runs. */
export function useKeeping(name: string, value: () => unknown): void {
  useEffect(() => {
    left.delete(name);
    keepers.set(name, value);
    return () => {
      keepers.delete(name);
    };
  });
}

export function keptValue<Value>(name: string): Value | null {
  return (left.get(name) as Value | undefined) ?? null;
}

function takeLeft(): Map<string, unknown> {
  try {
    const values = new Map<string, unknown>(JSON.parse(sessionStorage.getItem(key) ?? '[]'));
    sessionStorage.removeItem(key);
    return values;
  } catch {
    return new Map();
  }
}
