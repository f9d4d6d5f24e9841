import { version } from '../../package.json';
import { getPlatform, isNativeApp } from '../ui/native-bridge.ts';

export const appVersion = version;

export function platformName(): 'iOS' | 'Android' | 'Web' {
  if (!isNativeApp()) return 'Web';
  return getPlatform() === 'ios' ? 'iOS' : 'Android';
}
