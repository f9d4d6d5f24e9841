import { createRoot } from 'react-dom/client';
import { configureNativeReader } from './core/native-reader.ts';
import { NativeAppRoot } from './shell/AppRoot.tsx';
import { StartupErrorBoundary } from './shell/StartupErrorBoundary.tsx';
import './shell/theme.css';
import { getPlatform } from './ui/native-bridge.ts';

configureNativeReader({ lxxBookNames: true });
if (getPlatform() === 'android') document.documentElement.dataset.androidStudySheets = 'edge';

const container = document.getElementById('root');
if (container) {
  createRoot(container).render(
    <StartupErrorBoundary>
      <NativeAppRoot />
    </StartupErrorBoundary>,
  );
}
