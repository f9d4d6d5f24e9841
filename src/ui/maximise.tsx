import { Maximize2, Minimize2 } from 'lucide-react';
import { useLayoutEffect, useRef } from 'react';
import { holdFocus } from './focus-trap.ts';
import { scrollPageTo } from './place/reading-place.ts';

/**
 * The whole window for a panel beside the chapter, on demand. Escape gives it back, and the page is
 * where it was. The state is the caller's.
 */
export function useMaximise(
  label: string,
  maximised: boolean,
  setMaximised: (maximised: boolean) => void,
) {
  const panel = useRef<HTMLElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  const pageTop = useRef(0);

  useLayoutEffect(() => {
    if (!maximised || !panel.current || !button.current) return;
    const release = holdFocus(panel.current, button.current, () => setMaximised(false));
    // The page may get shorter without the panel, and then longer again.
    const keepPage = () => scrollPageTo(pageTop.current);
    keepPage();
    const frame = requestAnimationFrame(keepPage);
    return () => {
      cancelAnimationFrame(frame);
      release();
      keepPage();
    };
  }, [maximised, setMaximised]);

  const Icon = maximised ? Minimize2 : Maximize2;
  return {
    /** For the panel. */
    properties: { ref: panel, ...(maximised && { role: 'dialog', 'aria-modal': true }) },
    /** For its heading. */
    button: (
      <button
        ref={button}
        type="button"
        className="icon-button"
        aria-label={`${label} ${maximised ? 'verkleinern' : 'maximieren'}`}
        title={maximised ? 'Zur geteilten Ansicht zurückkehren' : 'Bildschirmfüllend ansehen'}
        aria-pressed={maximised}
        onClick={() => {
          pageTop.current = window.scrollY;
          setMaximised(!maximised);
        }}
      >
        <Icon aria-hidden size={20} />
      </button>
    ),
  };
}
