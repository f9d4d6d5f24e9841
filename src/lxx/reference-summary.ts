import { lxxBookList } from './book-tables.ts';
import { compressLxxAddressList, expandLxxReference } from './lxx-references.ts';

/** Several references in one line: the first verse, and how much more there is. */
export interface LxxReferenceSummary {
  first: string;
  expandable: boolean;
  /** Null when it isn't known how many verses they cover. */
  extra: number | null;
  /** "+3 weitere Verse"; empty when `first` is all. */
  more: string;
}

export function summarizeLxxReferences(references: readonly string[]): LxxReferenceSummary {
  const [written = ''] = references;
  const expanded = references.map(expandLxxReference);
  const keys = new Set(expanded.flatMap((verses) => verses ?? []));
  const isClear = !expanded.includes(null);
  const firstPlace = /^\s*.+?\s+\d+\s*[:,]\s*\d+[a-z]?/.exec(written)?.[0] ?? written;
  const expandable = references.length > 1 || keys.size > 1 || !isClear;
  const extra = isClear ? Math.max(0, keys.size - 1) : null;
  return {
    first: germanLxxReference(expanded[0]?.[0] ?? firstPlace),
    expandable,
    extra,
    more: extra
      ? `+${extra} ${extra === 1 ? 'weiterer Vers' : 'weitere Verse'}`
      : expandable
        ? 'Weitere Stellen / Fassungen'
        : '',
  };
}

/** "Jesaja 53,7–8", and "Jesaja" for the book alone. */
export function germanLxxReference(reference: string): string {
  const shown = compressLxxAddressList(reference);
  const [, word, address] = /^(\S+)(.*)$/s.exec(shown) ?? [];
  const row = lxxBookList.find(([abbreviations]) =>
    abbreviations.split(' / ').includes(word ?? ''),
  );
  const [name] = row?.[1].split(/ · | \/ /) ?? [];
  return name ? name + address : shown;
}
