import { createTeardown } from '../listeners.ts';
import { ownStyles } from '../owned-values.ts';

/** Tells the styles, as `--bottom-nav-height` on `.app-body`, how high the bottom navigation is. */
export function trackBottomNavHeight(navigation: HTMLElement | null): () => void {
  const body = navigation?.closest<HTMLElement>('.app-body');
  if (!navigation || !body) return () => {};

  const styles = ownStyles(body);
  const measure = () => {
    const { height } = navigation.getBoundingClientRect();
    styles.set('--bottom-nav-height', `${Math.ceil(height)}px`);
  };
  const size = new ResizeObserver(measure);
  size.observe(navigation);
  const teardown = createTeardown();
  teardown.listen(window, 'resize', measure);
  measure();
  return () => {
    size.disconnect();
    teardown.end();
    styles.restore();
  };
}
