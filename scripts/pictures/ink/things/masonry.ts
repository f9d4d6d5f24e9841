import { every, type Solid } from '../solids.ts';

/** Joints of a wall laid in courses; it may run to the right or towards the viewer. */
export const masonry =
  (course: number, stone: number): Solid =>
  (x, y, z) => {
    const row = Math.floor(y / course);
    const shift = stone * (row % 2 === 0 ? 0.1 : 0.55);
    return Math.min(every(course, y), every(stone, x + z + shift));
  };

/**
 * Joints only on the two faces that look right and towards the viewer and meet at `front`. The top
 * of a course would otherwise be one single joint.
 */
export const onFaces =
  (joints: Solid, front = 0): Solid =>
  (x, y, z) =>
    Math.max(joints(x, y, z), Math.min(Math.abs(x - front), Math.abs(z - front)));
