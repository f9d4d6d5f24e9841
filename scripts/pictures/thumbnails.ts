import { type Browser, chromium } from '@playwright/test';
import { chromiumOptions } from '../../e2e/chromium.ts';

/** The longer side, in pixels: sharp in a list on every screen. */
const longest = 240;

export const openThumbnailBrowser = () => chromium.launch(chromiumOptions());

/** A drawing as a small WebP picture. */
export async function drawThumbnail(browser: Browser, svg: string): Promise<Buffer> {
  const page = await browser.newPage({ viewport: { width: longest, height: longest } });
  const source = `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
  await page.setContent(
    `<body style="margin:0"><img src="${source}" style="display:block;max-width:100vw;max-height:100vh">`,
  );
  const image = page.locator('img');
  await image.evaluate((element: HTMLImageElement) => element.decode());
  const box = await image.boundingBox();
  const [width, height] = [box?.width, box?.height].map((side) => Math.round(side ?? longest));
  const session = await page.context().newCDPSession(page);
  const { data } = await session.send('Page.captureScreenshot', {
    format: 'webp',
    quality: 82,
    clip: { x: 0, y: 0, width: width ?? longest, height: height ?? longest, scale: 1 },
  });
  await page.close();
  return Buffer.from(data, 'base64');
}
