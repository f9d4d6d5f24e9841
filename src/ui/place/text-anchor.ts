/** A place in a text that is to stay where it is while the text around it changes. */
export interface TextAnchor {
  /** `null` when the place has left the page. */
  box(): DOMRect | null;
  /** The upper edge it keeps, in viewport pixels. */
  top: number;
}

/** How far the anchor has moved down; 0 while it cannot be seen. */
export function drift(anchor: TextAnchor): number {
  const box = anchor.box();
  return box?.height ? box.top - anchor.top : 0;
}

/** Anchors the character at a point of the window when it belongs to `root`, else `fallback`. */
export function anchorAt(
  root: HTMLElement,
  point: { x: number; y: number },
  fallback: Element | null,
): TextAnchor | null {
  const box = characterAt(root, point) ?? (fallback && (() => fallback.getBoundingClientRect()));
  return box && { box, top: box().top };
}

function characterAt(root: HTMLElement, { x, y }: { x: number; y: number }) {
  const caret = caretAt(x, y);
  if (!caret || !(caret.node instanceof Text) || !caret.node.length) return null;
  if (!root.contains(caret.node)) return null;
  const range = characterRange(caret.node, Math.min(caret.offset, caret.node.length - 1));
  const box = () => range.getBoundingClientRect();
  return box().height ? box : null;
}

function caretAt(x: number, y: number): { node: Node; offset: number } | null {
  const range = document.caretRangeFromPoint?.(x, y);
  if (range) return { node: range.startContainer, offset: range.startOffset };
  const position = document.caretPositionFromPoint?.(x, y);
  return position && { node: position.offsetNode, offset: position.offset };
}

export function characterRange(node: Text, index: number): Range {
  const range = document.createRange();
  range.setStart(node, index);
  range.setEnd(node, index + 1);
  return range;
}
