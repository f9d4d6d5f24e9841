import { lxxEvidenceComparisons } from './comparisons.ts';

/* The roles stand there because a table whose rows are shown as blocks loses its own. */

/** A table where there is room, a stack of cards on phones. */
export function ComparisonTable() {
  return (
    // biome-ignore-start lint/a11y/noRedundantRoles: see above
    <table role="table" className="comparison-table">
      <caption>Schriftbezüge des NT und ihre entscheidenden Wortlautunterschiede</caption>
      <thead role="rowgroup">
        <tr role="row">
          {['Bibelstellen', 'LXX', 'MT', 'Verbindung zum NT'].map((name) => (
            <th key={name} role="columnheader" scope="col">
              {name}
            </th>
          ))}
        </tr>
      </thead>
      <tbody role="rowgroup">
        {lxxEvidenceComparisons.map(({ id, nt, at, lxx, mt, connection }, index) => (
          <tr key={id} role="row">
            <th role="rowheader" scope="row">
              {index + 1}. {nt}
              <small>{at}</small>
            </th>
            <Cell label="LXX">{lxx}</Cell>
            <Cell label="MT">{mt}</Cell>
            <Cell label="Verbindung zum NT">{connection}</Cell>
          </tr>
        ))}
      </tbody>
    </table>
    // biome-ignore-end lint/a11y/noRedundantRoles: see above
  );
}

function Cell({ label, children }: { label: string; children: string }) {
  return (
    // biome-ignore lint/a11y/noRedundantRoles: see above
    <td role="cell">
      <span aria-hidden className="comparison-label">
        {label}
      </span>
      {children}
    </td>
  );
}
