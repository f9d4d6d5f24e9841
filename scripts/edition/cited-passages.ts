import type { Chapter, LxxParallel } from '../../src/core/text-pack.ts';
import { splitNoteCitations } from '../../src/lxx/citations.ts';
import { normalizeLxxReference, splitLxxReferenceList } from '../../src/lxx/lxx-references.ts';
import type { SourceNote } from './notes-source.ts';
import { buildParallel } from './parallels.ts';
import { passageNamed } from './passages-source.ts';
import type { Sources } from './sources.ts';

/** The Septuagint passages that a book's notes name and their verses don't show, by normalised address. */
export function findCitedPassages(
  bookId: string,
  chapters: readonly Chapter[],
  notes: ReadonlyMap<string, readonly SourceNote[]>,
  sources: Sources,
): Map<string, LxxParallel> {
  const report = sources.reportIn(`notes/${bookId}.md`);
  const passages = new Map<string, LxxParallel>();
  for (const { id, lxxParallels = [] } of chapters.flatMap((chapter) => chapter.verses)) {
    const shown = lxxParallels.map(({ reference }) => normalizeLxxReference(reference));
    for (const { note, line } of notes.get(id) ?? []) {
      for (const address of passagesNamedIn(note.text)) {
        const reference = normalizeLxxReference(address);
        if (shown.includes(reference)) continue;
        const passage = passageNamed(address, line, report);
        sources.septuagint.cite(passage, report);
        passages.set(
          reference,
          buildParallel(`lxx-note-${reference}`, passage, sources.septuagint.find),
        );
      }
      if (/\bLXX \S+ \d/.test(textBesideCitations(note.text)))
        report(line, 'Hinter „LXX“ steht keine Stelle, die sich öffnen lässt, wie „LXX Gen 2,4“.');
    }
  }
  return passages;
}

function passagesNamedIn(text: string): string[] {
  return splitNoteCitations(text).flatMap((segment) =>
    segment.kind === 'citation' ? splitLxxReferenceList(segment.reference) : [],
  );
}

function textBesideCitations(text: string): string {
  return splitNoteCitations(text)
    .map((segment) => (segment.kind === 'text' ? segment.text : ''))
    .join('');
}
