import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { failureSentence } from '../records.ts';
import type { TextLibrary } from '../text-library.ts';
import { checkForContentUpdate } from './content-update.ts';
import {
  builtInUpdateChannel as channel,
  hasUpdateConsent,
  updatePreference,
  updatePreferenceKey,
} from './update-channel.ts';

/** A verified pack and the one it was checked against. */
export interface FoundUpdate {
  pack: TextPack;
  checkedId: string;
  checkedRevision: number;
}

interface CheckState {
  checking: boolean;
  found: FoundUpdate | null;
  status: string;
  error: string;
}

const idle: CheckState = { checking: false, found: null, status: '', error: '' };

/** One check at a time, by a press or, with the reader's consent, once after the start. */
export function useUpdateCheck(library: TextLibrary, mayCheckByItself: boolean) {
  const [consent, setConsent] = useState(readConsent);
  const [state, setState] = useState<CheckState>({ ...idle, error: consent.error });
  const running = useRef<AbortController | null>(null);
  const hasCheckedByItself = useRef(false);

  async function check() {
    if (running.current || !channel.enabled) return;
    const controller = new AbortController();
    running.current = controller;
    setState({ ...idle, checking: true });
    const { id: checkedId, revision: checkedRevision } = library.current;
    let outcome: Partial<CheckState>;
    try {
      const pack = await checkForContentUpdate(channel, library, { signal: controller.signal });
      outcome = pack
        ? {
            found: { pack, checkedId, checkedRevision },
            status: `Revision ${pack.revision} ist geprüft heruntergeladen. Übernahme erst nach deiner Bestätigung.`,
          }
        : { status: 'Keine neuere, noch nicht zurückgenommene Textfassung verfügbar.' };
    } catch (error) {
      const fallback = 'Update-Prüfung nicht möglich. Dein Textbestand bleibt erhalten.';
      outcome = { error: failureSentence(error, fallback) };
    }
    running.current = null;
    // Whoever stopped the check knows that it found nothing.
    setState({ ...idle, ...(controller.signal.aborted ? {} : outcome) });
  }

  const cancel = () => running.current?.abort();

  function changeConsent(given: boolean) {
    try {
      localStorage.setItem(updatePreferenceKey, updatePreference(given, channel));
    } catch {
      setState((before) => ({ ...before, error: 'Einstellung konnte nicht gespeichert werden.' }));
      return;
    }
    setConsent({ given, error: '' });
    if (!given) cancel();
    // A found update goes with all that was said of it.
    setState((before) => (before.found && !given ? idle : { ...before, error: '' }));
  }

  const checkOnce = useEffectEvent(() => {
    hasCheckedByItself.current = true;
    check();
  });
  const due = mayCheckByItself && consent.given && channel.enabled;
  useEffect(() => {
    if (!due || hasCheckedByItself.current) return;
    const timer = setTimeout(checkOnce);
    return () => clearTimeout(timer);
  }, [due]);

  useEffect(() => () => running.current?.abort(), []);

  return {
    ...state,
    consent: consent.given,
    check,
    cancel,
    changeConsent,
    finish: (status: string) => setState({ ...idle, status }),
  };
}

function readConsent(): { given: boolean; error: string } {
  try {
    return {
      given: hasUpdateConsent(localStorage.getItem(updatePreferenceKey), channel),
      error: '',
    };
  } catch {
    return {
      given: false,
      error:
        'Update-Einstellung konnte nicht gelesen werden. Automatische Prüfung bleibt ausgeschaltet.',
    };
  }
}
