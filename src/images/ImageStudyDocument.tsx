import { StudyDocument } from '../ui/workspace/StudyDocument.tsx';
import { StudyImages } from './StudyImages.tsx';
import { studyImagesForVerse } from './study-images.ts';

interface ImageStudyDocumentProps {
  bookId: string;
  chapter: number;
  verse: number;
  /** The one shown first. */
  imageId?: string;
}

/** The study images of a verse as a tab. */
export function ImageStudyDocument({ bookId, chapter, verse, imageId }: ImageStudyDocumentProps) {
  const images = studyImagesForVerse(bookId, chapter, verse);
  if (images.length === 0) return null;
  return (
    <StudyImages
      images={images}
      first={imageId}
      frame={({ title, reference }, content) => (
        <StudyDocument label="B1" heading={`B1 · ${title}`}>
          <p className="study-image-reference">Bezug: {reference}</p>
          {content}
        </StudyDocument>
      )}
    />
  );
}
