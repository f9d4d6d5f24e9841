import { readerFonts, readerThemes } from '../../core/reader-settings.ts';
import { readerLineHeights } from '../../store/display-settings.ts';
import { useReader } from '../reader-context.ts';
import './display-settings.css';

const lineHeightLabels = { 1.6: 'Eng', 1.95: 'Mittel', 2.3: 'Weit' };

/** How the Bible text looks; each choice is stored at once. */
export function DisplayChoices() {
  const { store, display } = useReader();
  const { theme, font, lineHeight, versePerLine } = display;
  const disabled = !store.ready;
  return (
    <div className="display-settings">
      <Choice
        legend="Farben"
        value={theme}
        options={readerThemes}
        disabled={disabled}
        onChoose={(id) => display.change({ theme: id })}
      />
      <Choice
        legend="Schriftart"
        value={font}
        options={readerFonts}
        disabled={disabled}
        onChoose={(id) => display.change({ font: id })}
      />
      <Choice
        legend="Zeilenabstand"
        value={lineHeight}
        options={readerLineHeights.map((id) => ({ id, label: lineHeightLabels[id] }))}
        disabled={disabled}
        onChoose={(id) => display.change({ lineHeight: id })}
      />
      <label className="setting-switch">
        <span>Jeder Vers in einer eigenen Zeile</span>
        <input
          type="checkbox"
          checked={versePerLine}
          disabled={disabled}
          onChange={(event) => display.change({ versePerLine: event.target.checked })}
        />
      </label>
    </div>
  );
}

interface ChoiceProps<Id> {
  legend: string;
  value: Id;
  options: readonly { id: Id; label: string; family?: string }[];
  disabled: boolean;
  onChoose: (id: Id) => void;
}

function Choice<Id extends string | number>(props: ChoiceProps<Id>) {
  return (
    <fieldset className="setting-choice">
      <legend>{props.legend}</legend>
      {props.options.map(({ id, label, family }) => (
        <button
          key={id}
          type="button"
          className="button"
          aria-pressed={id === props.value}
          disabled={props.disabled}
          style={{ fontFamily: family }}
          onClick={() => props.onChoose(id)}
        >
          {label}
        </button>
      ))}
    </fieldset>
  );
}
