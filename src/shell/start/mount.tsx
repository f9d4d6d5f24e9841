import comparisons from 'virtual:edition/comparisons';
import edgeParagraphs from 'virtual:edition/edge-paragraphs';
import passages from 'virtual:edition/passages';
import images from 'virtual:edition/pictures';
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { config } from '../../core/config.ts';
import { provideStudyImages } from '../../images/study-images.ts';
import { provideEditionRows } from '../../review/edition-rows.ts';
import { provideBackgroundCards } from '../../study/background-cards.ts';
import { loadPart } from '../../ui/load-part.ts';
import { StartupErrorBoundary } from '../StartupErrorBoundary.tsx';
import '../../ui/theme.css';
import { LaterMaterial } from './LaterMaterial.tsx';

/** Puts the app on its page, in place of the boot screen. */
export function mountApp(app: ReactNode): void {
  provideEditionRows({ passages, comparisons, edgeParagraphs });
  provideStudyImages(images);
  const container = document.getElementById('root');
  if (!container) return;
  createRoot(container).render(
    <StartupErrorBoundary>
      <LaterMaterial load={provideLaterMaterial} />
      {app}
    </StartupErrorBoundary>,
  );
}

/** Nobody misses it before the first passage or list is opened, and these open without it, too. */
async function provideLaterMaterial(): Promise<void> {
  const [{ default: captions }, { default: citedPassages }] = await Promise.all([
    loadPart(() => import('virtual:edition/captions')),
    loadPart(() => import('virtual:edition/cited-passages')),
  ]);
  provideEditionRows({ captions, citedPassages });
  if (!config.backgroundCards) return;
  const { default: cards } = await loadPart(() => import('virtual:edition/cards'));
  provideBackgroundCards(cards);
}
