import type { StudyNote } from '../core/text-pack.ts';

/** A note as readable paragraphs. */
export function NoteText({ text }: { text: string; format?: StudyNote['format'] }) {
  return (
    <section className="note-page-body" aria-label="Notiztext">
      {text.split(/\n\s*\n/).map((paragraph, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs never move
        <p key={index}>{paragraph}</p>
      ))}
    </section>
  );
}
