/**
 * Values on an element that other code may write as well. The value from before the first write
 * comes back with `restore`, but only where ours is still the one that stands there.
 */
export interface OwnedValues {
  /** Writes only when the value differs from the last one set; `null` removes it. */
  set(name: string, value: string | null): void;
  restore(): void;
}

export function ownAttributes(element: Element): OwnedValues {
  return own(
    (name) => element.getAttribute(name),
    (name, value) => {
      if (value === null) element.removeAttribute(name);
      else element.setAttribute(name, value);
    },
  );
}

export function ownStyles({ style }: HTMLElement): OwnedValues {
  const important = ' !important';
  return own(
    (name) => {
      const value = style.getPropertyValue(name);
      if (!value) return null;
      return style.getPropertyPriority(name) ? value + important : value;
    },
    (name, value) => {
      if (value === null) style.removeProperty(name);
      else if (value.endsWith(important)) {
        style.setProperty(name, value.slice(0, -important.length), 'important');
      } else style.setProperty(name, value);
    },
  );
}

function own(
  read: (name: string) => string | null,
  write: (name: string, value: string | null) => void,
): OwnedValues {
  const owned = new Map<string, { earlier: string | null; last: string | null }>();
  return {
    set(name, value) {
      const entry = owned.get(name);
      if (entry?.last === value) return;
      if (entry) entry.last = value;
      else owned.set(name, { earlier: read(name), last: value });
      write(name, value);
    },
    restore() {
      for (const [name, { earlier, last }] of owned) {
        if (read(name) === last) write(name, earlier);
      }
      owned.clear();
    },
  };
}
