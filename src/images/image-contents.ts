import contents from 'virtual:edition/picture-contents';
import type { StudyImageContent } from './study-images.ts';

/* Import this module on demand only: nobody needs it before the first picture is opened. */

const byId = new Map(contents.map((content) => [content.id, content]));

/** Every study image has its content. */
export function studyImageContent(id: string): StudyImageContent {
  return byId.get(id) as StudyImageContent;
}
