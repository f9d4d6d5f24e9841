import type { Page } from '@playwright/test';

type Place = { x: number; y: number };

/** Real touches of several fingers; Playwright itself only taps. */
export async function putFingersOn(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', places: Place[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((place, id) => ({ ...place, id })),
    });
  return {
    press: (...places: Place[]) => send('touchStart', places),
    move: (...places: Place[]) => send('touchMove', places),
    lift: () => send('touchEnd', []),
  };
}
