import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * One press of Escape closes one layer: the surface opened last, and the reader's own panels only
 * when no dialog or popover lies above them. Several parties hear the same key event, some of them
 * after the first has closed its surface, so whose press it is gets decided once.
 */
const panels: object[] = [];
const surfaces: object[] = [];
const ownerOfPress = new WeakMap<Event, object | null>();

export function ownsEscape(layer: object, event: Event): boolean {
  let owner = ownerOfPress.get(event);
  if (owner === undefined) {
    owner = event.defaultPrevented ? null : (surfaces.at(-1) ?? panels.at(-1) ?? null);
    ownerOfPress.set(event, owner);
  }
  return owner === layer;
}

/** Counts a dialog or popover as a layer while it is open; the result is its name for `ownsEscape`. */
export function useEscapeLayer(open: boolean): object {
  return useLayer(surfaces, open);
}

/** Closes a panel of the reader screen with Escape while `active`. */
export function useEscapeToClose(active: boolean, close: () => void): void {
  const layer = useLayer(panels, active);
  const closePanel = useEffectEvent(close);
  useEffect(() => {
    if (!active) return;
    const press = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.isComposing || !ownsEscape(layer, event)) return;
      event.preventDefault();
      closePanel();
    };
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, [active, layer]);
}

function useLayer(layers: object[], open: boolean): object {
  const { current: layer } = useRef({});
  useEffect(() => {
    if (!open) return;
    layers.push(layer);
    return () => void layers.splice(layers.indexOf(layer), 1);
  }, [layers, layer, open]);
  return layer;
}

/** Finds every open dialog and popover. */
export const openSurface = '[role="dialog"], [role="alertdialog"], [data-slot="popover-content"]';

/**
 * Closes the topmost dialog or popover as the Escape key would, for the phone's back button.
 * Returns false when none is open.
 */
export function closeTopSurface(): boolean {
  if (!document.querySelector(openSurface)) return false;
  document.dispatchEvent(
    new KeyboardEvent('keydown', {
      key: 'Escape',
      code: 'Escape',
      bubbles: true,
      cancelable: true,
    }),
  );
  return true;
}
