/*
 * Supplies the light, pen and background of a night scene. The moon is only painted at the given
 * point; the direction of the light is fixed, so moving the moon does not turn the shadows.
 */
import type { Point } from '../geometry.ts';
import { noise } from './noise.ts';
import type { Scene } from './scene.ts';

/** Open country by moonlight: a dark sky, and shades that leave only the moonlit sides clear. */
export function night({ moon: [x, y] }: { moon: Point }): Pick<Scene, 'light' | 'pen' | 'behind'> {
  // Noise instead of random numbers gives the same stars on every run. Their height runs from -0.2
  // to 0.7 of the picture, so none is centred below about 717 pixels.
  const stars = Array.from({ length: 60 }, (_, star) => {
    const [across, down] = [noise(star * 7.3, 1) * 0.9 + 0.5, noise(star * 5.1, 8) * 0.45 + 0.25];
    const size = 1.6 + 1.4 * Math.abs(noise(star * 2.9, 4));
    return `<circle cx="${Math.round(across * 1536)}" cy="${Math.round(down * 1024)}" r="${size.toFixed(1)}"/>`;
  });
  return {
    light: { fill: 0.16, sun: [-0.3, 0.45, 0.85] },
    pen: {
      ink: '#1d1a24',
      words: '#fbeccb',
      shade: '#1c2036',
      tones: [
        [1.5, 0.22],
        [0.7, 0.24],
        [0.45, 0.26],
        [0.2, 0.26],
      ],
    },
    behind: `<rect width="1536" height="1024" fill="#39425f"/><g fill="#f6ecc9">${stars.join('')}<circle cx="${x}" cy="${y}" r="40"/></g>`,
  };
}
