/*
 * Offers search modes as a group of radio buttons and reports the chosen one; the caller holds the
 * selection.
 */
import { useId } from 'react';
import { classes } from '../../ui/classes.ts';
import type { SearchMode } from '../engine/options.ts';

export const searchModeLabels: Record<SearchMode, string> = {
  classic: 'Klassisch',
  intelligent: 'Intelligent',
  meaning: 'Nach Bedeutung',
};

/**
 * The literal types let the picker infer its Mode, and the order here is the order on screen.
 */
export const searchModes = ['classic', 'intelligent', 'meaning'] as const;

interface SearchModePickerProps<Mode extends SearchMode> {
  modes: readonly Mode[];
  mode: Mode;
  onChange: (mode: Mode) => void;
  compact?: boolean;
}

export function SearchModePicker<Mode extends SearchMode>(props: SearchModePickerProps<Mode>) {
  const { modes, mode, onChange, compact } = props;
  // Radio buttons sharing a name exclude one another, so two pickers on a page need different
  // names.
  const name = useId();
  return (
    <fieldset className={classes('search-mode-choice', compact && 'compact')}>
      <legend>Suchart</legend>
      {modes.map((choice) => (
        <label key={choice}>
          <input
            type="radio"
            name={name}
            checked={choice === mode}
            onChange={() => onChange(choice)}
          />
          {searchModeLabels[choice]}
        </label>
      ))}
    </fieldset>
  );
}
