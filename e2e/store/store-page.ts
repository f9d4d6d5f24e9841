import type { BrowserContext, Page } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import type { StorePage } from './page.ts';

const address = 'http://store.test/';

/** Offers a page that writes to the reader's database and nothing else; it loads in an instant. */
export async function serveStorePage(context: BrowserContext): Promise<void> {
  const result = (await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      lib: { entry: `${import.meta.dirname}/page.ts`, formats: ['es'] },
    },
  })) as Rolldown.RolldownOutput[];
  const script = result[0]?.output[0].code;
  await context.route(address, (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<script type="module">${script}</script>`,
    }),
  );
}

export async function openStorePage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await page.goto(address);
  return page;
}

/** Ends the page's process as the system does when it needs the memory. */
export async function kill(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const crashed = page.waitForEvent('crash');
  session.send('Page.crash').catch(() => {});
  await crashed;
  await page.close();
}

declare global {
  interface Window {
    store: StorePage;
  }
}
