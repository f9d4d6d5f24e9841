export const studyIntroductionKey = 'zaf.study-introduction.v1';

/**
 * Whether the introduction is to be shown now. Asking counts as having seen it: who closes the app
 * instead of the introduction knows that it was there.
 */
export function checkStudyIntroduction(storage: Storage | null): boolean {
  try {
    if (storage?.getItem(studyIntroductionKey) === 'seen') return false;
    storage?.setItem(studyIntroductionKey, 'seen');
  } catch {}
  return true;
}
