import { createElement } from 'react';
import { createRoot } from 'react-dom/client';

/** Draws texts as bare paragraphs; the least that React can do for a chapter. */
Object.assign(window, {
  drawPlainParagraphs(texts: string[]) {
    const container = document.createElement('div');
    document.body.replaceChildren(container);
    createRoot(container).render(
      texts.map((text, index) => createElement('p', { key: index, className: 'plain' }, text)),
    );
  },
});
