import {
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { TapDiscriminator } from './gestures/tap-discriminator.ts';

/**
 * Properties that make a text a link whose words can still be selected. It opens on a plain tap
 * and on Enter.
 */
export function useTextLink(open: () => void) {
  const latest = useRef(open);
  useLayoutEffect(() => {
    latest.current = open;
  });
  const [tap] = useState(() => new TapDiscriminator(() => latest.current(), hasSelectedText));
  useEffect(() => () => tap.dispose(), [tap]);

  return {
    role: 'link',
    tabIndex: 0,
    onPointerDown: (event: PointerEvent) => tap.down(event),
    onPointerMove: (event: PointerEvent) => tap.move(event),
    onPointerUp: (event: PointerEvent) => tap.up(event),
    onPointerCancel: () => tap.cancel(),
    onPointerLeave: () => tap.leave(),
    onContextMenu: () => tap.cancel(),
    onDoubleClick: () => tap.cancel(),
    onClick: (event: MouseEvent) => tap.click(event.detail, event.defaultPrevented),
    onKeyDown(event: KeyboardEvent) {
      const modified = event.ctrlKey || event.metaKey || event.altKey || event.shiftKey;
      if (event.key !== 'Enter' || event.repeat || modified || event.nativeEvent.isComposing)
        return;
      event.preventDefault();
      tap.keyboard();
    },
  };
}

function hasSelectedText(): boolean {
  return (document.getSelection()?.toString() ?? '') !== '';
}
