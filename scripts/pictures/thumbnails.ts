import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { chromiumOptions } from '../../e2e/chromium.ts';

/** The longer side, in pixels: sharp in a list on every screen. */
const longest = 240;

/** Small WebP pictures for the study overview, under the same names as the drawings. */
export async function writeThumbnails(folder: string, drawings: Map<string, string>) {
  const browser = await chromium.launch(chromiumOptions());
  const page = await browser.newPage({ viewport: { width: longest, height: longest } });
  const session = await page.context().newCDPSession(page);
  for (const [file, svg] of drawings) {
    const source = `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
    await page.setContent(
      `<body style="margin:0"><img src="${source}" style="display:block;max-width:100vw;max-height:100vh">`,
    );
    const image = page.locator('img');
    await image.evaluate((element: HTMLImageElement) => element.decode());
    const box = await image.boundingBox();
    const { data } = await session.send('Page.captureScreenshot', {
      format: 'webp',
      quality: 82,
      clip: {
        x: 0,
        y: 0,
        width: Math.round(box?.width ?? longest),
        height: Math.round(box?.height ?? longest),
        scale: 1,
      },
    });
    const path = join(folder, file.replace(/\.svg$/, '.webp'));
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, Buffer.from(data, 'base64'));
  }
  await browser.close();
}
