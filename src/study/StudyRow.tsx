import type { ReactNode } from 'react';
import { StudyThumbnail } from '../images/StudyThumbnail.tsx';
import { GreekText } from '../ui/text/GreekText.tsx';
import './study-row.css';

interface StudyRowProps {
  /** Where it is, or what it is. */
  heading: ReactNode;
  title: string;
  preview?: string;
  /** File of a study picture. */
  picture?: string;
}

/** What a row in a list of study material says; the button around it opens the material. */
export function StudyRow({ heading, title, preview, picture }: StudyRowProps) {
  return (
    <>
      {picture && <StudyThumbnail file={picture} />}
      <strong>{heading}</strong>
      <span className="overview-excerpt">
        <GreekText>{title}</GreekText>
      </span>
      {preview && (
        <span className="overview-excerpt">
          <GreekText>{preview}</GreekText>
        </span>
      )}
    </>
  );
}
