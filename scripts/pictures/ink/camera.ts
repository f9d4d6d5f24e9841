import type { Point, Size } from '../geometry.ts';
import { type Scene, sizeOf } from './scene.ts';
import { add, cross, dot, length, minus, scaled, unit, up, type Vector } from './vector.ts';

export interface Lens {
  /** Metres that one pixel covers at the place looked at. */
  pixel: number;
  /** How far away that place is. */
  distance: number;
  /** Towards the sun. */
  sun: Vector;
  ray(x: number, y: number): { from: Vector; towards: Vector };
  /** Where a place of the model appears, in pixels of a drawing of the full size. */
  project(place: Vector): Point;
}

/** A draft has fewer pixels than the finished picture. */
export function lensOf(
  scene: Pick<Scene, 'camera' | 'light' | 'size'>,
  [width, height]: Size = sizeOf(scene),
): Lens {
  const { eye, at, flat, width: metres } = scene.camera;
  const forward = unit(minus(at, eye));
  const right = unit(cross(forward, up));
  const upward = cross(right, forward);
  const distance = length(minus(at, eye));
  const pixel = metres / width;
  const [fullWidth, fullHeight] = sizeOf(scene);
  return {
    pixel,
    distance,
    sun: sunlight(scene.light?.sun ?? [-0.62, 0.72, 0.42], forward, right),
    ray(x, y) {
      const aside = scaled(right, (x + 0.5 - width / 2) * pixel);
      const offset = add(aside, upward, (height / 2 - y - 0.5) * pixel);
      if (flat) return { from: add(eye, offset), towards: forward };
      return { from: eye, towards: unit(add(offset, forward, distance)) };
    },
    project(place) {
      const offset = minus(place, eye);
      const nearness = flat ? 1 : distance / dot(offset, forward);
      const scale = (nearness * fullWidth) / metres;
      return [
        fullWidth / 2 + dot(offset, right) * scale,
        fullHeight / 2 - dot(offset, upward) * scale,
      ];
    },
  };
}

/** The sun is given as the viewer sees it, so it stays on the left wherever the camera goes. */
function sunlight([aside, above, near]: Vector, forward: Vector, right: Vector): Vector {
  const lookingDown = Math.hypot(forward[0], forward[2]) < 0.05;
  const towardsViewer: Vector = lookingDown ? [0, 0, 1] : unit([-forward[0], 0, -forward[2]]);
  return unit(add(add(scaled(right, aside), up, above), towardsViewer, near));
}
