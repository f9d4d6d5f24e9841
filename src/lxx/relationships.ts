import type { PassageKind } from '../review/edition-rows.ts';
import { type LxxEntry, passageOf } from './entries.ts';
import { expandLxxReference, isPsalmsOfSolomonReference } from './lxx-references.ts';

/** How a verse takes up a Septuagint passage. */
export interface LxxRelationship {
  kind: 'citation' | 'allusion' | 'parallel' | 'possible-parallel' | 'unclassified';
  label: string;
}

const unclassified: LxxRelationship = { kind: 'unclassified', label: 'LXX-Bezug' };

const relationships: Readonly<Record<PassageKind, LxxRelationship>> = {
  citation: { kind: 'citation', label: 'AT-Zitat' },
  allusion: { kind: 'allusion', label: 'Anspielung' },
  parallel: { kind: 'parallel', label: 'Parallele' },
  'possible-parallel': { kind: 'possible-parallel', label: 'Mögliche Parallele' },
  context: { kind: 'unclassified', label: 'Psalmkontext zum Zitat' },
};

/** Only reviewed passages have a kind; what a pack says of itself doesn't count. */
export function entryLxxRelationship(entry: LxxEntry): LxxRelationship {
  const row = passageOf(entry);
  return row ? describePassageKind(row.kind, entry.reference) : unclassified;
}

export function describePassageKind(kind: PassageKind, reference: string): LxxRelationship {
  // The Psalms of Solomon are compared as history, not as Scripture.
  const isHistorical = kind === 'parallel' && isPsalmsOfSolomonReference(reference);
  return isHistorical ? { kind, label: 'Historischer Vergleich' } : relationships[kind];
}

/** What all entries are together; where they differ or remain open, nothing is claimed. */
export function summarizeLxxRelationships(entries: readonly LxxEntry[]): LxxRelationship {
  const [first, ...others] = entries.map(entryLxxRelationship);
  if (!first || first.kind === 'possible-parallel') return unclassified;
  if (others.length === 0) return first;
  const { kind } = first;
  return kind !== 'unclassified' && others.every((other) => other.kind === kind)
    ? relationships[kind]
    : unclassified;
}

/** Whether a relationship says more than that there is one. */
export function isTelling({ label }: LxxRelationship): boolean {
  return label !== unclassified.label;
}

export interface RelationshipRow extends LxxRelationship {
  references: string[];
}

/** The relationships of an entry's parts, each once with all that it holds for. */
export function lxxRelationshipRows(entry: LxxEntry): RelationshipRow[] {
  if (entry.quoted) {
    const { verses } = entry.quoted;
    const others = (expandLxxReference(entry.reference) ?? []).filter(
      (verse) => !verses.includes(verse),
    );
    return [
      { ...relationships.context, references: others },
      { ...relationships.citation, references: [...verses] },
    ];
  }
  const rows = new Map<string, RelationshipRow>();
  for (const member of entry.members ?? [entry]) {
    const relationship = entryLxxRelationship(member);
    const row = rows.get(relationship.label) ?? { ...relationship, references: [] };
    row.references.push(member.reference);
    rows.set(relationship.label, row);
  }
  return [...rows.values()];
}
