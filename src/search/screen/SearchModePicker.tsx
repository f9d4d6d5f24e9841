import { useId } from 'react';
import { classes } from '../../ui/classes.ts';
import type { SearchMode } from '../engine/options.ts';
import { searchModeLabels } from '../engine/verse-search.ts';

interface SearchModePickerProps {
  mode: SearchMode;
  onChange: (mode: SearchMode) => void;
  compact?: boolean;
}

const modes = ['classic', 'intelligent', 'meaning'] as const;

export function SearchModePicker({ mode, onChange, compact }: SearchModePickerProps) {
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
