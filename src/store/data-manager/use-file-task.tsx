import { useLayoutEffect, useRef, useState } from 'react';
import { decodeUtf8, failureSentence } from '../records.ts';

/** One file is read or written at a time; both cards of the data manager wait for it. */
export interface FileTask {
  working: boolean;
  error: string;
  /** Runs a step that may fail; the reader is told why. */
  run(step: () => Promise<void>): Promise<void>;
  /** Hands the file's text to `open`, which refuses it by throwing a German sentence. */
  read(file: File, open: (text: string) => void, maxMegabytes?: number): Promise<void>;
}

export function useFileTask(): FileTask {
  const [working, setWorking] = useState(false);
  const [error, setError] = useState('');
  const starter = useRef<Element>(null);

  // Controls are disabled during the task, which takes the keyboard from the one that started it.
  useLayoutEffect(() => {
    if (working || document.activeElement !== document.body) return;
    if (starter.current instanceof HTMLElement) starter.current.focus({ preventScroll: true });
    starter.current = null;
  }, [working]);

  async function run(step: () => Promise<void>) {
    starter.current = document.activeElement;
    setError('');
    setWorking(true);
    try {
      await step();
    } catch (error) {
      setError(failureSentence(error, 'Datei konnte nicht gelesen werden.'));
    } finally {
      setWorking(false);
    }
  }

  const read: FileTask['read'] = (file, open, maxMegabytes = 20) =>
    run(async () => {
      if (file.size > maxMegabytes * 1024 * 1024) {
        throw new Error(`Die Datei ist größer als ${maxMegabytes} MB.`);
      }
      open(decodeUtf8(await file.arrayBuffer()));
    });

  return { working, error, run, read };
}

export function FileTaskStatus({ task }: { task: FileTask }) {
  return (
    <>
      {task.working && (
        <p className="store-note" role="status">
          Datei wird verarbeitet …
        </p>
      )}
      {task.error && (
        <p className="dialog-problem" role="alert">
          {task.error}
        </p>
      )}
    </>
  );
}
