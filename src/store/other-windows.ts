import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { isNativeApp } from '../ui/native-bridge.ts';

/**
 * Asks the window to look for what others have saved: when one of them says so, and when the reader comes
 * back to this one. Out of sight it sleeps. Returns how to tell the others.
 */
export function useOtherWindows(look: (occasion: 'message' | 'return') => void): () => void {
  const channel = useRef<BroadcastChannel>(null);
  const lookNow = useEffectEvent(look);

  useEffect(() => {
    // The phone app is one window.
    if (isNativeApp()) return;
    const hear = () => {
      if (document.visibilityState === 'visible') lookNow('message');
    };
    const comeBack = () => {
      if (document.visibilityState === 'visible') lookNow('return');
    };
    // Without messages, coming back is enough.
    if ('BroadcastChannel' in window) {
      channel.current = new BroadcastChannel('brevanto-nt:saved');
      channel.current.onmessage = hear;
    }
    window.addEventListener('focus', comeBack);
    document.addEventListener('visibilitychange', comeBack);
    return () => {
      channel.current?.close();
      window.removeEventListener('focus', comeBack);
      document.removeEventListener('visibilitychange', comeBack);
    };
  }, []);

  return useCallback(() => channel.current?.postMessage(null), []);
}
