/*
 * Works out everything but the bodies for a scene lit by one lamp. The wick is projected into the
 * picture once, and both the glow behind the bodies and the flame over them are placed from that
 * point.
 */
import type { Point } from '../geometry.ts';
import { lensOf } from './camera.ts';
import type { Camera, Light, Pen, Scene } from './scene.ts';
import { flame, type Lamp } from './things/lamp.ts';
import { add } from './vector.ts';

/** A room lit by one lamp: the only place where the pictures use a gradient. */
export function darkRoom(
  camera: Camera,
  lamp: Lamp,
  flameHeight = 105,
): Pick<Scene, 'camera' | 'light' | 'pen' | 'behind' | 'front'> {
  // The lens knows only the camera, so this is in pixels of the size that `sizeOf` gives a scene
  // naming none.
  const [x, y] = lensOf({ camera }).project(lamp.wick);
  const foot: Point = [Math.round(x), Math.round(y)];
  // At `reach` the lamp has half its strength: 1 / (1 + (1.5 / 1.5)²) = 0.5, and at 3 metres a
  // fifth.
  const light: Light = {
    lamp: { at: add(lamp.wick, [0.1, 0.16, 0.34]), reach: 1.5 },
    fill: 0.12,
    sharpness: 9,
  };
  const pen: Pen = {
    ink: '#2a1c1a',
    words: '#fbeccb',
    shade: '#2b1b22',
    tones: [
      [0.7, 0.16],
      [0.48, 0.24],
      [0.3, 0.28],
      [0.16, 0.3],
    ],
    hatching: { opacity: 0.5 },
  };
  const shine = [
    [0, '#d8a468'],
    [0.22, '#a8784f'],
    [0.55, '#664a40'],
    [1, '#35282d'],
  ]
    .map(([offset, colour]) => `<stop offset="${offset}" stop-color="${colour}"/>`)
    .join('');
  return {
    camera,
    light,
    pen,
    behind: `<radialGradient id="room" gradientUnits="userSpaceOnUse" cx="${foot[0]}" cy="${foot[1] - 40}" r="1150">${shine}</radialGradient><rect width="1536" height="1024" fill="url(#room)"/>`,
    front: flame([foot[0], foot[1] + 4], flameHeight),
  };
}
