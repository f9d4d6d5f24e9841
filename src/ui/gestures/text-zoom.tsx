import { Minus, Plus } from 'lucide-react';
import {
  type CSSProperties,
  type ReactNode,
  useCallback,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { classes } from '../classes.ts';
import {
  attachComparisonPinchZoom,
  type ComparisonZoomOptions,
  maximumPercent,
} from './comparison-zoom.ts';
import './text-zoom.css';

export interface TextZoomOptions
  extends Pick<ComparisonZoomOptions, 'minimum' | 'contentSelector'> {
  /** Two fingers lead; the controls are a selection for the mouse and the way back. */
  pinchOnly?: boolean;
  touchCompact?: boolean;
}

const step = 20;
const choices = [75, 100, 125, 150, 175, 200];

/**
 * A text size of its own for a study surface, from `minimum` to 200 percent. `style` belongs on the
 * element with the class `comparison-text-zoom`, `controls` into a toolbar inside it.
 */
export function useTextZoom(
  label: string,
  options: TextZoomOptions = {},
): { style: CSSProperties; controls: ReactNode } {
  const { minimum = 100, contentSelector, pinchOnly = false, touchCompact = false } = options;
  const [percent, setPercent] = useState(100);
  const committed = useRef(percent);
  useLayoutEffect(() => {
    committed.current = percent;
  }, [percent]);

  const attach = useCallback(
    (controls: HTMLElement | null) => {
      const root = controls?.closest<HTMLElement>('.comparison-text-zoom');
      if (!root) return;
      return attachComparisonPinchZoom(root, {
        percent: () => committed.current,
        onChange: setPercent,
        minimum,
        contentSelector,
      });
    },
    [minimum, contentSelector],
  );

  const controls = (
    // biome-ignore lint/a11y/useSemanticElements: a group of buttons, not of form fields
    <div
      ref={attach}
      role="group"
      aria-label={`${label}: Textgröße`}
      className={classes(
        'comparison-text-zoom-controls',
        (pinchOnly || touchCompact) && 'comparison-touch-compact',
      )}
      data-zoom-default={percent === 100}
    >
      {pinchOnly && (
        <select
          className="study-mouse-zoom"
          aria-label={`${label}: Textgröße auswählen`}
          value={percent}
          onChange={(event) => setPercent(Number(event.target.value))}
        >
          {selectable(percent, minimum).map((choice) => (
            <option key={choice} value={choice}>
              {choice}%
            </option>
          ))}
        </select>
      )}
      {!pinchOnly && (
        <button
          type="button"
          className="icon-button comparison-zoom-step"
          aria-label={`${label}: Text verkleinern`}
          disabled={percent <= minimum}
          onClick={() => setPercent(Math.max(minimum, percent - step))}
        >
          <Minus aria-hidden size={18} />
        </button>
      )}
      {(!pinchOnly || percent !== 100) && (
        <button
          type="button"
          className={classes('comparison-zoom-reset', percent === 100 && 'comparison-zoom-default')}
          title="Textgröße zurücksetzen"
          aria-label={`${label}: Textgröße ${percent} Prozent, zurücksetzen`}
          onClick={() => setPercent(100)}
        >
          {percent}%
        </button>
      )}
      {!pinchOnly && (
        <button
          type="button"
          className="icon-button comparison-zoom-step"
          aria-label={`${label}: Text vergrößern`}
          disabled={percent >= maximumPercent}
          onClick={() => setPercent(Math.min(maximumPercent, percent + step))}
        >
          <Plus aria-hidden size={18} />
        </button>
      )}
    </div>
  );
  return { style: { '--comparison-text-scale': percent / 100 } as CSSProperties, controls };
}

function selectable(percent: number, minimum: number): number[] {
  const offered = choices.filter((choice) => choice >= minimum);
  return offered.includes(percent) ? offered : [...offered, percent].sort((a, b) => a - b);
}
