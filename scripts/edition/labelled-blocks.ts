import type { Report } from './faults.ts';

/** Lines without an empty one between them: a head, and below it what begins with a label. */
export interface LabelledBlock<Label extends string> {
  line: number;
  head: string;
  fields: { line: number; label: Label; text: string }[];
}

/** Reads a file of such blocks. `labels` are written with their signs: "Titel:", "Was ist das?". */
export function parseLabelledBlocks<Label extends string>(
  source: string,
  labels: readonly Label[],
  report: Report,
): LabelledBlock<Label>[] {
  const blocks: LabelledBlock<Label>[] = [];
  let block: LabelledBlock<Label> | null = null;
  for (const [index, content] of source.split('\n').entries()) {
    const line = index + 1;
    if (!content) block = null;
    else if (!block) {
      block = { line, head: content, fields: [] };
      blocks.push(block);
    } else {
      const label = labels.find((name) => content.startsWith(`${name} `));
      if (label) block.fields.push({ line, label, text: content.slice(label.length + 1) });
      else report(line, `Erwartet wird eine Zeile, die so beginnt: ${labels.join(' ')}`);
    }
  }
  return blocks;
}

/** The text behind a label that a block has at most once. */
export function fieldOf<Label extends string>(
  { fields }: Pick<LabelledBlock<Label>, 'fields'>,
  label: Label,
): string | undefined {
  return fields.find((field) => field.label === label)?.text;
}
