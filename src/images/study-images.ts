/** A picture, map or diagram that belongs to a verse. */
export interface StudyImage {
  id: string;
  title: string;
  /** Path of the picture among the app's own files. */
  asset: string;
  width: number;
  height: number;
  alt: string;
  description: string;
}

/** The study images of a verse in their order; there are none in the app yet. */
export function studyImagesForVerse(
  _bookId: string,
  _chapter: number,
  _verse: number,
): StudyImage[] {
  return [];
}
