import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { sharedCompilation } from './scripts/edition/test-plugin.ts';
import { editionPlugin } from './scripts/edition/vite-plugin.ts';
import { inlineBootScripts } from './scripts/inline-boot-scripts.ts';
import { pdfEngineFiles } from './scripts/pdf-engine.ts';
import { updateChannelPolicy } from './scripts/update-channel-policy.ts';

export default defineConfig({
  plugins: [
    react(),
    editionPlugin(),
    sharedCompilation(),
    pdfEngineFiles(),
    inlineBootScripts(),
    updateChannelPolicy(),
  ],
  // The oldest web view we serve.
  build: {
    target: ['chrome119', 'safari17'],
    rollupOptions: {
      input: { index: 'index.html', studium: 'studium.html' },
    },
    // What the first page needs is one file, and most other large ones are texts.
    chunkSizeWarningLimit: 1000,
    // What "Quellen & Lizenzen" lists of the libraries inside the app.
    license: { fileName: 'licenses.json' },
  },
  worker: { format: 'es', plugins: () => [editionPlugin()] },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'scripts/**/*.test.ts'],
    // Some tests read the whole edition, which takes a busy machine longer than the usual 5 seconds.
    testTimeout: 30_000,
  },
});
