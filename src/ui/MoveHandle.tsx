import { Move } from 'lucide-react';
import { type KeyboardEvent, type PointerEvent, useEffect, useEffectEvent, useRef } from 'react';
import { isOnPage } from './app-page.ts';
import { clampToViewport, type Offset } from './moved-window.ts';
import { useSurfaceDock } from './study-surface.tsx';
import { useWideWindow } from './wide-window.ts';
import './move-handle.css';

const atStart: Offset = { x: 0, y: 0 };
const arrows: Readonly<Record<string, Offset>> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

/**
 * Moves the popup around it off the text that it covers. Only the page with the study workspace needs
 * it, and there a window that is wide and a pointer that is precise.
 */
export function MoveHandle({ label }: { label: string }) {
  const dock = useSurfaceDock();
  const isDocked = dock !== null && !dock.free;
  const isWide = useWideWindow();
  return isDocked || isOnPage('reader') || !isWide ? null : <Handle label={label} />;
}

function Handle({ label }: { label: string }) {
  const handle = useRef<HTMLButtonElement>(null);
  const offset = useRef(atStart);
  /** Where the pointer and the popup were when the reader took hold of it. */
  const drag = useRef<{ id: number; pointer: Offset; popup: Offset } | null>(null);

  function moveTo(wanted: Offset) {
    const surface = popupAround(handle.current);
    if (!surface) return;
    const { left, right, top, bottom } = surface.getBoundingClientRect();
    const across = wanted.x - offset.current.x;
    const down = wanted.y - offset.current.y;
    const isShown = handle.current?.offsetParent !== null;
    offset.current = isShown
      ? clampToViewport(
          wanted,
          { left: left + across, right: right + across, top: top + down, bottom: bottom + down },
          { width: innerWidth, height: innerHeight },
        )
      : atStart;
    surface.style.translate = `${offset.current.x}px ${offset.current.y}px`;
  }

  const keepInside = useEffectEvent(() => moveTo(offset.current));
  useEffect(() => {
    const surface = popupAround(handle.current);
    // By then the popup has found its place in the new window.
    const resized = () => requestAnimationFrame(() => keepInside());
    window.addEventListener('resize', resized);
    return () => {
      window.removeEventListener('resize', resized);
      surface?.style.removeProperty('translate');
    };
  }, []);

  function takeHold(event: PointerEvent<HTMLButtonElement>) {
    if (event.button !== 0 || !event.isPrimary) return;
    event.preventDefault();
    event.currentTarget.focus({ preventScroll: true });
    event.currentTarget.setPointerCapture(event.pointerId);
    const pointer = { x: event.clientX, y: event.clientY };
    drag.current = { id: event.pointerId, pointer, popup: offset.current };
  }

  function follow({ pointerId, clientX, clientY }: PointerEvent) {
    if (drag.current?.id !== pointerId) return;
    const { pointer, popup } = drag.current;
    moveTo({ x: popup.x + clientX - pointer.x, y: popup.y + clientY - pointer.y });
  }

  function pressKey(event: KeyboardEvent) {
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    const arrow = arrows[event.key];
    if (!arrow && event.key !== 'Home') return;
    event.preventDefault();
    const step = event.shiftKey ? 40 : 16;
    const { x, y } = offset.current;
    moveTo(arrow ? { x: x + arrow.x * step, y: y + arrow.y * step } : atStart);
  }

  return (
    <button
      ref={handle}
      type="button"
      className="study-dock-button note-move-handle"
      aria-label={label}
      title="Ziehen oder mit Pfeiltasten verschieben; Pos1 setzt zurück"
      onPointerDown={takeHold}
      onPointerMove={follow}
      onLostPointerCapture={() => {
        drag.current = null;
      }}
      onKeyDown={pressKey}
    >
      <Move aria-hidden size={16} /> Verschieben
    </button>
  );
}

function popupAround(handle: HTMLElement | null): HTMLElement | null {
  return handle?.closest<HTMLElement>('[data-slot="popover-content"]') ?? null;
}
