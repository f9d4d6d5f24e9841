import * as files from 'virtual:edition';
import comparisons from 'virtual:edition/comparisons';
import edgeParagraphs from 'virtual:edition/edge-paragraphs';
import passages from 'virtual:edition/passages';
import images from 'virtual:edition/pictures';
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { config } from '../../core/config.ts';
import { provideStudyImages } from '../../images/study-images.ts';
import { type EditionRows, provideEditionRows } from '../../review/edition-rows.ts';
import { type BackgroundCards, provideBackgroundCards } from '../../study/background-cards.ts';
import { fetchAppFile, insist, readJson } from '../../ui/app-files.ts';
import { MissingPartError } from '../../ui/load-part.ts';
import { fetchLostStyles } from '../../ui/lost-styles.ts';
import { StartupErrorBoundary } from '../StartupErrorBoundary.tsx';
import '../../ui/theme.css';
import '../../ui/forced-colors.css';
import { LaterMaterial } from './LaterMaterial.tsx';

/** Puts the app on its page, in place of the boot screen. */
export async function mountApp(app: ReactNode): Promise<void> {
  await insist(fetchLostStyles);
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
  try {
    provideEditionRows(await fetchAppFile(files.laterRows, readJson<Partial<EditionRows>>));
    if (!config.backgroundCards) return;
    provideBackgroundCards(await fetchAppFile(files.cards, readJson<BackgroundCards>));
  } catch {
    // The server has those of another version.
    throw new MissingPartError(true);
  }
}
