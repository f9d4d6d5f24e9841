import comparisons from 'virtual:edition/comparisons';
import passages from 'virtual:edition/passages';
import images from 'virtual:edition/pictures';
import { createRoot } from 'react-dom/client';
import { config } from './core/config.ts';
import { configureNativeReader } from './core/native-reader.ts';
import { provideStudyImages } from './images/study-images.ts';
import { provideEditionRows } from './review/edition-rows.ts';
import { NativeAppRoot } from './shell/AppRoot.tsx';
import { StartupErrorBoundary } from './shell/StartupErrorBoundary.tsx';
import './shell/theme.css';
import { provideBackgroundCards } from './study/background-cards.ts';
import { getPlatform } from './ui/native-bridge.ts';

configureNativeReader({ lxxBookNames: true });
provideEditionRows({ passages, comparisons });
provideStudyImages(images);
if (getPlatform() === 'android') document.documentElement.dataset.androidStudySheets = 'edge';

if (config.backgroundCards) {
  await import('virtual:edition/cards').then(
    ({ default: cards }) => provideBackgroundCards(cards),
    () => {},
  );
}

const container = document.getElementById('root');
if (container) {
  createRoot(container).render(
    <StartupErrorBoundary>
      <NativeAppRoot />
    </StartupErrorBoundary>,
  );
}

// Nobody misses them before the first passage is opened, and without them it opens all the same.
import('virtual:edition/captions').then(
  ({ default: captions }) => provideEditionRows({ captions }),
  () => {},
);
