import { configureNativeReader } from './core/native-reader.ts';
import { NativeAppRoot } from './shell/AppRoot.tsx';
import { mountApp } from './shell/start/mount.tsx';
import { getPlatform } from './ui/native-bridge.ts';

configureNativeReader({ lxxBookNames: true });
if (getPlatform() === 'android') document.documentElement.dataset.androidStudySheets = 'edge';
mountApp(<NativeAppRoot />);
