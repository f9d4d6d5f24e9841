import comparisons from 'virtual:edition/comparisons';
import edgeParagraphs from 'virtual:edition/edge-paragraphs';
import passages from 'virtual:edition/passages';
import images from 'virtual:edition/pictures';
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { provideStudyImages } from '../../images/study-images.ts';
import { provideEditionRows } from '../../review/edition-rows.ts';
import { insist } from '../../ui/app-files.ts';
import { fetchLostStyles } from '../../ui/lost-styles.ts';
import { StartupErrorBoundary } from '../StartupErrorBoundary.tsx';
import '../../ui/theme.css';
import '../../ui/forced-colors.css';

/** Puts the app on its page, in place of the boot screen. */
export async function mountApp(app: ReactNode, pictures = images): Promise<void> {
  await insist(fetchLostStyles);
  provideEditionRows({ passages, comparisons, edgeParagraphs });
  provideStudyImages(pictures);
  const container = document.getElementById('root');
  if (!container) return;
  createRoot(container).render(<StartupErrorBoundary>{app}</StartupErrorBoundary>);
}
