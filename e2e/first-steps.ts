import type { BrowserContext, Page } from '@playwright/test';
import { onboardingKey } from '../src/help/onboarding/onboarding-state.ts';
import { studyIntroductionKey } from '../src/help/study-introduction.ts';

/** What the page's storage holds once a reader has seen all that is offered to new ones. */
export const firstStepsSeen = [onboardingKey, studyIntroductionKey].map((name) => ({
  name,
  value: 'seen',
}));

/** The same for browsers that a test or a measurement starts itself. */
export async function skipFirstSteps(context: BrowserContext): Promise<void> {
  await context.addInitScript((entries) => {
    for (const { name, value } of entries) localStorage.setItem(name, value);
  }, firstStepsSeen);
}

/** The phone app offers the tour at each start. */
export async function leaveTour(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Direkt lesen' }).click();
}
