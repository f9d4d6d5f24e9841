import type { ReactNode } from 'react';
import { studyKindRows } from '../core/study-kinds.ts';
import type { LegendSection } from './signs-legend.ts';

/** There is no interlinear reader yet, so of this section only the reader's own entries are shown. */
const ownEntries: LegendSection = {
  title: 'Eigene Einträge',
  entries: [
    [
      'Markierung / persönliche Notiz',
      'Deine Einträge bleiben von den Studiennotizen der Ausgabe getrennt. Ein Tipp auf den Text wählt einen Vers aus; über die Versnummer kannst du ihn markieren, kopieren, teilen und eine Notiz dazu schreiben.',
    ],
  ],
};

/** Markers are explained in their colours. */
const markerClasses = new Map(
  studyKindRows.map(([, { legend, className }]) => [legend?.[0], className]),
);

/** A group of signs to be opened. */
export function Legend(props: { legend: LegendSection; open?: boolean; children?: ReactNode }) {
  const isOwn = props.legend.title === 'Interlinear & eigene Einträge';
  const { title, entries } = isOwn ? ownEntries : props.legend;
  return (
    <details className="help-legend" open={props.open}>
      <summary>{title}</summary>
      <dl>
        {entries.map(([label, explanation]) => (
          <div key={label}>
            <dt className={markerClasses.get(label)}>{label}</dt>
            <dd>{explanation}</dd>
          </div>
        ))}
      </dl>
      {props.children}
    </details>
  );
}
