import { type ReactNode, useMemo } from 'react';
import { GreekText } from './GreekText.tsx';
import { type NoteRange, structureNoteText } from './note-structure.ts';
import './structured-note.css';

interface StructuredNoteTextProps {
  text: string;
  /** Shows a piece of the text that starts at `start`; plain text by default. */
  renderInline?: (piece: string, start: number) => ReactNode;
}

/** Running text as short paragraphs and lists. */
export function StructuredNoteText({ text, renderInline }: StructuredNoteTextProps) {
  const blocks = useMemo(() => structureNoteText(text), [text]);
  const show = ({ start, end }: NoteRange) => {
    const piece = text.slice(start, end);
    return renderInline ? renderInline(piece, start) : <GreekText>{piece}</GreekText>;
  };
  return (
    <div className="structured-study-note">
      {blocks.map((block) =>
        block.kind === 'list' ? (
          <ul key={block.start} className="study-note-source-list" data-study-piece>
            {block.items.map((item) => (
              <li key={item.start}>{show(item)}</li>
            ))}
          </ul>
        ) : (
          <p key={block.start} data-study-piece>
            {show(block)}
          </p>
        ),
      )}
    </div>
  );
}
