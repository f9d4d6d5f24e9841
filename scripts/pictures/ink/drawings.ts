/*
 * Lists the scene folder once on loading and offers a picture for each entry; a scene module is
 * imported only when its picture is drawn.
 */
import { readdirSync } from 'node:fs';
import type { Picture } from '../picture.ts';
import { drawScene } from './draw-scene.ts';
import type { Scene } from './scene.ts';

/**
 * The slash at the end matters: without it, file names would resolve beside the folder instead of
 * in it.
 */
const folder = new URL('./scenes/', import.meta.url);

/** Each file in `scenes` becomes the picture of the same name. */
export const drawings: Picture[] = readdirSync(folder).map((file) => ({
  file: `bilder/${file.replace('.ts', '.svg')}`,
  origin: { code: [`ink/scenes/${file} default`, 'ink/draw-scene.ts drawScene'] },
  async draw({ draft }) {
    const { default: scene }: { default: Scene } = await import(new URL(file, folder).href);
    const svg = drawScene(scene, draft ? 0.5 : 1);
    // Counts characters of the full drawing; drafts never warn.
    const heavy = !draft && svg.length > 200_000;
    return { svg, warnings: heavy ? ['More than 200 KB: try fewer small bumps.'] : [] };
  },
}));
