import {
  extraLargeFontSize,
  readerFontSizes,
  standardFontSize,
} from '../../core/reader-settings.ts';
import type { SizeAction } from '../gestures/reader-pinch.ts';
import { StepButton } from '../StepButton.tsx';
import './size-controls.css';

interface SizeControlsProps {
  size: number;
  disabled: boolean;
  onChange: (action: SizeAction) => void;
}

/** The size of the Bible text, step by step or at once. */
export function SizeControls({ size, disabled, onChange }: SizeControlsProps) {
  return (
    <>
      {/* biome-ignore lint/a11y/useSemanticElements: a group of buttons, not of form fields */}
      <div className="text-size-steps" role="group" aria-label="Schriftgröße ändern">
        <StepButton
          className="button"
          aria-label="Schrift verkleinern"
          disabled={disabled}
          atEnd={size <= readerFontSizes[0]}
          onClick={() => onChange('smaller')}
        >
          A−
        </StepButton>
        <output aria-live="polite">
          <strong>{size}</strong> Schriftgröße
        </output>
        <StepButton
          className="button"
          aria-label="Schrift vergrößern"
          disabled={disabled}
          atEnd={size >= extraLargeFontSize}
          onClick={() => onChange('larger')}
        >
          A+
        </StepButton>
      </div>
      <div className="text-size-presets">
        <button
          type="button"
          className="button"
          aria-pressed={size === extraLargeFontSize}
          disabled={disabled}
          onClick={() => onChange('large')}
        >
          Extra groß
        </button>
        <button
          type="button"
          className="button"
          aria-pressed={size === standardFontSize}
          disabled={disabled}
          onClick={() => onChange('standard')}
        >
          Standard
        </button>
      </div>
    </>
  );
}
