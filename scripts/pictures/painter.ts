import { pictures } from './catalogue.ts';

/** Draws one picture after another in a process of its own; see `painters.ts`. */
process.on('message', async ({ file, draft }: { file: string; draft: boolean }) => {
  const picture = pictures.find((picture) => picture.file === file);
  process.send?.(await picture?.draw({ draft }));
});
