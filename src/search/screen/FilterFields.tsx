import type { WebSearchFilters } from '../engine/options.ts';
import { SearchModePicker } from './SearchModePicker.tsx';

interface FilterPartProps {
  value: WebSearchFilters;
  set: (part: Partial<WebSearchFilters>) => void;
}

const modes = ['classic', 'intelligent'] as const;

export function ModeFilter({ value, set }: FilterPartProps) {
  return (
    <>
      <SearchModePicker modes={modes} mode={value.mode} onChange={(mode) => set({ mode })} />
      {value.mode === 'intelligent' ? (
        <>
          <label className="search-priority">
            Treffer bevorzugen
            <select
              className="field"
              value={value.priority}
              onChange={(event) =>
                set({ priority: event.target.value as WebSearchFilters['priority'] })
              }
            >
              <option value="words">Wortlaut</option>
              <option value="balanced">Ausgewogen</option>
              <option value="meaning">Bedeutung</option>
            </select>
          </label>
          <p className="search-note">
            Wortformen, ähnliche Schreibweisen und passende Verweise aus dem lokalen Themenindex.
            Nach Relevanz sortiert; thematische Vorschläge sind gekennzeichnet.
          </p>
        </>
      ) : (
        <p className="search-note">
          Die Suchwörter müssen im Vers vorkommen. Die Treffer folgen der Reihenfolge der
          Bibelbücher.
        </p>
      )}
    </>
  );
}

const switches = [
  ['partial', 'Wortanfänge finden'],
  ['exact', 'Exakte Wortfolge'],
  ['headings', 'Überschriften durchsuchen'],
  ['umlauts', 'Umlaute unterscheiden (a/ä, o/ö, u/ü)'],
] as const;

export function ScopeFilter({ value, set }: FilterPartProps) {
  return (
    <fieldset className="search-switches">
      <legend>Suchumfang</legend>
      {switches.map(([filter, label]) => (
        <label key={filter}>
          <input
            type="checkbox"
            checked={value[filter]}
            onChange={(event) => set({ [filter]: event.target.checked })}
          />
          {label}
        </label>
      ))}
    </fieldset>
  );
}

export function SearchSyntax() {
  return (
    <details className="search-syntax">
      <summary>So funktioniert die Suche</summary>
      <p>
        <b>Jesus Brot</b>: beide Wörter. <b>Jesus, Christus</b>: eines der Wörter.{' '}
        <b>Jesus -Christus</b>: Christus ausschließen. <b>tauf*</b>: Wortanfänge.{' '}
        <b>"Brot des Lebens"</b>: genaue Wortfolge.
      </p>
      <p>
        Anführungszeichen und „Exakte Wortfolge“ suchen nach dem Wortlaut. Ohne exakten Treffer wird
        ein unvollständiges letztes Wort ab drei Zeichen als Vorschau ergänzt. Zahlen von 1 bis 12
        finden auch die ausgeschriebene Form.
      </p>
    </details>
  );
}
