/** A place in the text that stays where it is while the text around it changes its size. */
export interface TextAnchor {
  box(): DOMRect;
  /** Its upper edge, in viewport pixels, when the fingers came down. */
  top: number;
}

export function anchorOn(box: () => DOMRect): TextAnchor {
  return { box, top: box().top };
}

/** How far the anchor has moved down since the fingers came down; 0 while it has no box. */
export function drift(anchor: TextAnchor): number {
  const box = anchor.box();
  return box.height ? box.top - anchor.top : 0;
}

/** The box of the character at a point of the window, when it is one of the text inside `root`. */
export function characterAt(root: HTMLElement, x: number, y: number): (() => DOMRect) | null {
  const caret = caretAt(root.ownerDocument, x, y);
  if (!caret || !(caret.node instanceof Text) || !caret.node.length) return null;
  if (!root.contains(caret.node)) return null;
  const range = root.ownerDocument.createRange();
  const start = Math.min(caret.offset, caret.node.length - 1);
  range.setStart(caret.node, start);
  range.setEnd(caret.node, start + 1);
  const box = () => range.getBoundingClientRect();
  return box().height ? box : null;
}

function caretAt(document: Document, x: number, y: number): { node: Node; offset: number } | null {
  const range = document.caretRangeFromPoint?.(x, y);
  if (range) return { node: range.startContainer, offset: range.startOffset };
  const position = document.caretPositionFromPoint?.(x, y);
  return position && { node: position.offsetNode, offset: position.offset };
}
