import type { StudyTab } from '../ui/workspace/tab.ts';
import type { StudyImage } from './study-images.ts';

/** The pictures of a verse as a tab of the study workspace; `first` says which is shown first. */
export function imageStudyTab(images: readonly StudyImage[], first?: StudyImage): StudyTab {
  const { bookId, chapter, verse, reference } = first ?? (images[0] as StudyImage);
  return {
    id: `b1:${bookId}:${chapter}:${verse}:${first?.id ?? ''}`,
    title: `B1 · ${reference}`,
    descriptor: { type: 'b1', bookId, chapter, verse, ...(first && { imageId: first.id }) },
  };
}
