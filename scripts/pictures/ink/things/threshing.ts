import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { cut, drum, every, rough, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { atan2, hypot, PI } = Math;

/** Trodden earth within a ring of stones; corn lies on it where the ox walks. */
export function threshingFloor([x, y, z]: Vector, radius: number): Part[] {
  const earth = drum([x, y, z], radius, 0.05, 0.01);
  const kerb = cut(drum([x, y, z], radius + 0.16, 0.1, 0.03), drum([x, y, z], radius, 0.3));
  const joints: Solid = (px, _py, pz) =>
    every((2 * PI) / 38, atan2(pz - z, px - x)) * hypot(px - x, pz - z);
  const layer = cut(drum([0, 0, 0], radius * 0.88, 0.1, 0.04), drum([0, 0, 0], radius * 0.4, 0.3));
  /** Only the edges of the corn are uneven. */
  const straw: Solid = (px, py, pz) => {
    const wider = 1 + 0.07 * noise((px - x) * 2.6, (pz - z) * 2.6);
    return layer((px - x) * wider, py - y, (pz - z) * wider) * 0.9;
  };
  return [
    { solid: earth, colour: '#d8c6a4' },
    { solid: rough(kerb, 0.012, 9), colour: '#bdb2a0', marks: joints },
    { solid: straw, colour: '#dcb768' },
  ];
}
