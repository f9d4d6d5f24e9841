import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react';

interface GrowingListProps<T> {
  items: readonly T[];
  keyOf(item: NoInfer<T>): string;
  children(item: T): ReactNode;
}

const step = 40;

/**
 * Shows the first items at once and more as the reader scrolls; collections can have thousands. With another
 * `key` it begins anew, as other search results should.
 */
export function GrowingList<T>({ items, keyOf, children }: GrowingListProps<T>) {
  const [shown, setShown] = useState(step);
  const end = useRef<HTMLDivElement>(null);
  const hasMore = shown < items.length;

  // `shown` is a dependency, so that an end that is still in view after growing is seen again.
  useEffect(() => {
    if (!hasMore || !end.current) return;
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && setShown(shown + step),
      { rootMargin: '100% 0px' },
    );
    observer.observe(end.current);
    return () => observer.disconnect();
  }, [hasMore, shown]);

  return (
    <>
      {items.slice(0, shown).map((item) => (
        <Fragment key={keyOf(item)}>{children(item)}</Fragment>
      ))}
      {hasMore && <div ref={end} aria-hidden />}
    </>
  );
}
