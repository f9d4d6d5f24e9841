/** What `book.typ` sets: a book as plain data. */
export interface Book {
  title: string;
  /** At the head of each page. */
  shortTitle: string;
  subtitle: string;
  /** Whose text the translation follows, on the title page. */
  source: string;
  /** To whom the words belong, below it. */
  rights: string;
  /** Its shelf among the early writings; empty for a paper of ours. */
  collection: string;
  /** Readers' saved pages know the document by it; empty where the name of the source serves. */
  id: string;
  parts: Part[];
}

/** What has a heading. */
interface Headed {
  /** Else the heading would stand below a page and its text on the next. */
  startsPage?: true;
}

export interface Part extends Headed {
  /** "13", "Einführung"; empty for a paper that has only sections. */
  title: string;
  chapter: number | null;
  blocks: Block[];
  /** Steps by which its letters are smaller, so that it doesn't end with a line or two on a page. */
  tightness?: number;
}

export type Block = SectionTitle | { runs: Run[] } | Quotation;

export interface SectionTitle extends Headed {
  heading: string;
}

/** A piece of a paragraph. `verse` stands before the verse's words: "15,8". */
export type Run = { text: string } | { strong: string } | { note: string } | { verse: string };

/** A passage of the New Testament above the Septuagint passages that it quotes. */
export interface Quotation extends Headed {
  /** "Matthäus 2,5–6" */
  place: string;
  verses: { number: number; text: string }[];
  passages: QuotedPassage[];
}

export interface QuotedPassage {
  address: string;
  kind: string;
  /** Several Greek versions each have a name. */
  versions: { label: string; verses: { number: string; greek: string; german: string }[] }[];
  notes: string[];
}
