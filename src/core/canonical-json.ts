export interface CanonicalJsonOptions {
  /**
   * What a member without a value does. "drop" leaves it out, so that the record equals one that
   * lacks the member. "mark" writes the word undefined, which no JSON value ever equals.
   */
  missing?: 'drop' | 'mark';
}

/** One text for equal values: members sorted by name, lists in order, no white space. */
export function canonicalJson(value: unknown, options: CanonicalJsonOptions = {}): string {
  if (Array.isArray(value)) {
    return `[${value.map((element) => canonicalJson(element, options)).join(',')}]`;
  }
  if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    const members: string[] = [];
    // The default order compares code units; signed texts rely on it.
    for (const name of Object.keys(record).sort()) {
      const member = record[name];
      if (member === undefined && options.missing !== 'mark') continue;
      members.push(`${JSON.stringify(name)}:${canonicalJson(member, options)}`);
    }
    return `{${members.join(',')}}`;
  }
  if (value === undefined) return options.missing === 'mark' ? 'undefined' : 'null';
  return JSON.stringify(value);
}
