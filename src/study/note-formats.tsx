import type { ReactNode } from 'react';
import { GreekText } from '../ui/text/GreekText.tsx';

/* Pages of notes that carry their own signs for headings, lists and emphasis. */

export function MarkdownNotePage({ text }: { text: string }) {
  return (
    <div className="markdown-note-page">{keyed(text.trim().split(/\n\s*\n/), markdownBlock)}</div>
  );
}

export function EssayNotePage({ text, firstPage }: { text: string; firstPage: boolean }) {
  return (
    <div className="essay-note-page">
      {keyed(text.trimEnd().split('\n'), (line, index) =>
        firstPage && index === 0 ? <h3 className="essay-title">{line}</h3> : essayLine(line),
      )}
    </div>
  );
}

function markdownBlock(block: string): ReactNode {
  const lines = block.split('\n');
  if (lines.every((line) => line.startsWith('- '))) {
    return (
      <ul>
        {keyed(lines, (line) => (
          <li>{renderInlineEmphasis(line.slice(2))}</li>
        ))}
      </ul>
    );
  }
  const heading = /^\*\*([^*]+)\*\*$/.exec(block)?.[1];
  return heading ? <h3>{heading}</h3> : <p data-study-piece>{renderInlineEmphasis(block)}</p>;
}

const essayParagraphs: readonly (readonly [start: string, className: string, language?: string])[] =
  [
    ['(Quelle:', 'essay-source'],
    ['πορευθέντες', 'essay-greek', 'grc'],
    ['(poreuthéntes', 'essay-transliteration'],
  ];

function essayLine(line: string): ReactNode {
  if (/^\d+\. /.test(line) || line === 'Fazit für die Studiennotiz') return <h4>{line}</h4>;
  if (line.startsWith('•\t')) {
    return (
      <p className="essay-bullet" data-study-piece>
        <span aria-hidden>•</span> {line.slice(2)}
      </p>
    );
  }
  const [, className, language] = essayParagraphs.find(([start]) => line.startsWith(start)) ?? [];
  return (
    <p className={className} lang={language} data-study-piece>
      {line}
    </p>
  );
}

/** `**strong**` and `*emphasised*` words. */
function renderInlineEmphasis(text: string): ReactNode {
  return keyed(text.split(/(\*\*[^*]+\*\*|\*[^*]+\*)/), (piece) => {
    if (/^\*\*[^*]+\*\*$/.test(piece)) return <strong>{piece.slice(2, -2)}</strong>;
    const isEmphasised = /^\*[^*]+\*$/.test(piece);
    return isEmphasised ? <em>{piece.slice(1, -1)}</em> : <GreekText>{piece}</GreekText>;
  });
}

/** Pieces of a text never change their order, so their place is a good key. */
function keyed(pieces: string[], render: (piece: string, index: number) => ReactNode): ReactNode {
  return pieces.map((piece, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: see above
    <Keyed key={index}>{render(piece, index)}</Keyed>
  ));
}

function Keyed({ children }: { children: ReactNode }) {
  return children;
}
