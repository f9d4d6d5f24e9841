import comparisons from 'virtual:edition/comparisons';
import passages from 'virtual:edition/passages';
import images from 'virtual:edition/pictures';
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { config } from '../../core/config.ts';
import { provideStudyImages } from '../../images/study-images.ts';
import { provideEditionRows } from '../../review/edition-rows.ts';
import { provideBackgroundCards } from '../../study/background-cards.ts';
import { StartupErrorBoundary } from '../StartupErrorBoundary.tsx';
import '../theme.css';

/** Puts the app on its page, in place of the boot screen. */
export async function mountApp(app: ReactNode): Promise<void> {
  provideEditionRows({ passages, comparisons });
  provideStudyImages(images);
  if (config.backgroundCards) {
    await import('virtual:edition/cards').then(
      ({ default: cards }) => provideBackgroundCards(cards),
      () => {},
    );
  }

  const container = document.getElementById('root');
  if (container) createRoot(container).render(<StartupErrorBoundary>{app}</StartupErrorBoundary>);

  // Nobody misses them before the first passage is opened, and without them it opens all the same.
  import('virtual:edition/captions').then(
    ({ default: captions }) => provideEditionRows({ captions }),
    () => {},
  );
}
