import { fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import type { Drawing, DrawOptions, Picture } from './picture.ts';

/** Draws pictures on all processors at once and hands over each as soon as it is finished. */
export async function drawAll(
  pictures: readonly Picture[],
  options: DrawOptions,
  finish: (picture: Picture, drawing: Drawing) => Promise<void>,
) {
  const waiting = [...pictures];
  async function paint() {
    const painter = fork(join(import.meta.dirname, 'painter.ts'));
    const failure = once(painter, 'exit').then(() => {
      throw new Error('A picture could not be drawn.');
    });
    for (let picture = waiting.shift(); picture; picture = waiting.shift()) {
      painter.send({ file: picture.file, ...options });
      const [drawing] = await Promise.race([once(painter, 'message'), failure]);
      await finish(picture, drawing);
    }
    failure.catch(() => {});
    painter.kill();
  }
  const painters = Math.min(availableParallelism(), pictures.length);
  await Promise.all(Array.from({ length: painters }, paint));
}
