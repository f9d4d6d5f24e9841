import { preview } from 'vite';
import { findProgram } from './find-program.ts';

/** `npm start` serves the built app and opens it, where this machine has a desktop to do so. */
const { env, platform } = process;
const hasDesktop =
  platform !== 'linux' ||
  (Boolean(env.DISPLAY || env.WAYLAND_DISPLAY) && findProgram('xdg-open') !== null);

const server = await preview({ preview: { open: hasDesktop } });
server.printUrls();
