import { every, type Solid } from '../solids.ts';

/** Joints of a wall laid in courses; it may run to the right or towards the viewer. */
export const masonry =
  (course: number, stone: number): Solid =>
  (x, y, z) => {
    const row = Math.floor(y / course);
    const shift = stone * (row % 2 === 0 ? 0.1 : 0.55);
    return Math.min(every(course, y), every(stone, x + z + shift));
  };
