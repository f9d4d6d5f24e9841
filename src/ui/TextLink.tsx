import {
  type ComponentProps,
  type KeyboardEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { TapDiscriminator } from './gestures/tap-discriminator.ts';
import { hasSelectedText } from './gestures/touch.ts';

interface TextLinkProps extends Pick<ComponentProps<'span'>, 'className' | 'children'> {
  /** What it opens. The text itself is its name. */
  title: string;
  onOpen: () => void;
}

/** Text that opens something on a plain tap or Enter, and whose words can still be selected. */
export function TextLink({ onOpen, ...content }: TextLinkProps) {
  const open = useRef(onOpen);
  useLayoutEffect(() => {
    open.current = onOpen;
  });
  const [tap] = useState(() => new TapDiscriminator(() => open.current(), hasSelectedText));
  useEffect(() => () => tap.dispose(), [tap]);

  function pressKey(event: KeyboardEvent) {
    const modified = event.ctrlKey || event.metaKey || event.altKey || event.shiftKey;
    if (event.key !== 'Enter' || event.repeat || modified || event.nativeEvent.isComposing) return;
    event.preventDefault();
    tap.keyboard();
  }

  return (
    // biome-ignore lint/a11y/useSemanticElements: dragging over an <a> moves it instead of selecting
    <span
      {...content}
      role="link"
      tabIndex={0}
      onPointerDown={(event) => tap.down(event)}
      onPointerMove={(event) => tap.move(event)}
      onPointerUp={(event) => tap.up(event)}
      onPointerCancel={() => tap.cancel()}
      onPointerLeave={() => tap.leave()}
      onContextMenu={() => tap.cancel()}
      onDoubleClick={() => tap.cancel()}
      onClick={(event) => tap.click(event.detail, event.defaultPrevented)}
      onKeyDown={pressKey}
    />
  );
}
