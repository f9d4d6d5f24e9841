import { noteColors } from '../personal-data.ts';
import type { ColorFilter } from './collection-filter.ts';

interface ColorSelectProps {
  label: string;
  value: ColorFilter;
  onChange(value: ColorFilter): void;
}

export function ColorSelect({ label, value, onChange }: ColorSelectProps) {
  return (
    <select
      className="field"
      aria-label={label}
      value={value}
      onChange={(event) => onChange(event.target.value as ColorFilter)}
    >
      <option value="all">Alle Farben</option>
      {noteColors.map(({ id, label }) => (
        <option key={id} value={id}>
          {label}
        </option>
      ))}
    </select>
  );
}
