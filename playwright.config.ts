import { defineConfig } from '@playwright/test';
import { chromiumOptions } from './e2e/chromium.ts';
import { firstStepsSeen } from './e2e/first-steps.ts';
import { freePort } from './e2e/free-port.ts';

// Whatever else is served on this machine isn't tested. Each worker reads this file, too, and is told.
process.env.E2E_PORT ??= String(await freePort());
const port = Number(process.env.E2E_PORT);
const baseURL = `http://127.0.0.1:${port}`;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Gestures and animations are timed; a busy machine may miss a beat. CI names the tests that did.
  retries: process.env.CI ? 1 : 0,
  reporter: process.env.CI ? [['list'], ['./e2e/second-chances.ts']] : 'line',
  // A slow machine takes its time; whoever waits for a state loses none on a fast one.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    baseURL,
    // The tour and the introductions for new readers have been seen; tests of them start without.
    storageState: { cookies: [], origins: [{ origin: baseURL, localStorage: firstStepsSeen }] },
    viewport: { width: 390, height: 844 },
    locale: 'de-DE',
    launchOptions: chromiumOptions(),
  },
  webServer: {
    command: `npx vite preview --host 127.0.0.1 --port ${port} --strictPort --bypass-lock`,
    port,
  },
});
