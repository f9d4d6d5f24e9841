import { useEffect } from 'react';
import { closeTopSurface } from '../../ui/escape-layers.ts';
import { phoneApp } from '../../ui/native-bridge.ts';
import { overviewKind } from '../reader-view.ts';
import { useStableActions } from '../stable-actions.ts';
import type { Reader } from '../use-reader-app.ts';

/** The phone's back button and the Escape key close one thing at a time. */
export function useBackButton({
  page,
  store,
  view,
  show,
  navigation,
  crossReferences,
}: Reader): void {
  const { goBack } = useStableActions({
    goBack() {
      if (store.busy || closeTopSurface()) return;
      if (view.quickSearchOpen) show({ quickSearchOpen: false });
      else if (view.crossReference) crossReferences.close();
      else if (overviewKind(view)) crossReferences.closeOverview();
      else if (view.screen === 'Start') phoneApp.minimizeApp();
      else navigation.goToScreen('Start');
    },
  });

  useEffect(() => {
    if (page !== 'reader') return;
    const listener = phoneApp.addListener('backButton', goBack);
    return () => void listener.then((handle) => handle.remove());
  }, [page, goBack]);
}
