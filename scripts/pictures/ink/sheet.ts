import type { Lens } from './camera.ts';
import { Field } from './field.ts';
import { clamp, noise } from './noise.ts';
import { type Part, type Scene, sizeOf } from './scene.ts';
import { type Tracing, trace } from './trace.ts';
import type { View } from './view.ts';

export const ink = '#3d3022';

/** What all steps of a drawing work on. */
export interface Sheet {
  scene: Scene;
  lens: Lens;
  view: View;
  /** 0 is black, 1 full light. */
  tone: Field;
  /** Pixels of the finished picture for one of the sheet; a draft has larger ones. */
  scale: number;
  partAt(pixel: number): Part | undefined;
  /** The unsteady hand: slow change over the picture. */
  unsteady(x: number, y: number, frequency: number, amount: number): number;
  /** One colour wherever the field is above zero. */
  fill(field: Field, colour: string, opacity: number, tracing?: Partial<Tracing>): string;
}

export function createSheet(scene: Scene, lens: Lens, view: View): Sheet {
  const { size } = view.part;
  const scale = sizeOf(scene)[0] / size[0];
  fadeLooseEdges(scene, view);
  const partAt = (pixel: number) => scene.parts[view.part.get(pixel)];
  const unsteady: Sheet['unsteady'] = (x, y, frequency, amount) =>
    noise(x * scale * frequency, y * scale * frequency, 3) * amount;
  return {
    scene,
    lens,
    view,
    scale,
    partAt,
    // A shadow on bare paper runs out before the edge of the picture instead of being cut off there.
    tone: Field.of(size, (pixel, x, y) => {
      const part = partAt(pixel);
      const tone = toneAt(pixel, part, scene, lens, view);
      if (!part?.ground || part.colour || scene.light?.lamp) return tone;
      const toEdge = Math.min(x, y, size[0] - 1 - x, size[1] - 1 - y) * scale;
      const loose = unsteady(x, y, 0.011, 30) + unsteady(x, y, 0.05, 7);
      return 1 - (1 - tone) * clamp((toEdge - 36 + loose) / 60);
    }),
    unsteady,
    fill(field, colour, opacity, tracing) {
      const path = trace(field, { scale, smallest: 14, ...tracing });
      if (!path) return '';
      const veil = opacity < 1 ? ` fill-opacity="${opacity}"` : '';
      return `<path fill="${colour}"${veil} d="${path}"/>\n`;
    },
  };
}

/** Ground, sea and floor end as a brush leaves them. */
function fadeLooseEdges(scene: Scene, view: View): void {
  for (const [pixel, index] of view.part.values.entries()) {
    const part = scene.parts[index];
    if (!part?.edge) continue;
    const [x, y, z] = [view.x.get(pixel), view.y.get(pixel), view.z.get(pixel)];
    const grain = part.grain ?? 1;
    const teeth =
      0.18 * noise((x / grain) * 1.1, (z / grain) * 2.6) +
      0.07 * noise((x / grain) * 5, (z / grain) * 9);
    if (part.edge(x, y, z) + teeth >= 0) continue;
    view.part.values[pixel] = -1;
    view.distance.values[pixel] = 1e3;
    view.light.values[pixel] = 0;
    view.openness.values[pixel] = 1;
  }
}

function toneAt(pixel: number, part: Part | undefined, scene: Scene, lens: Lens, view: View) {
  if (!part || part.glows) return 1;
  const { lamp, fill = 0.16 } = scene.light ?? {};
  const openness = view.openness.get(pixel);
  if (part.ground && lamp) {
    const away = Math.hypot(view.x.get(pixel) - lamp.at[0], view.z.get(pixel)) / lamp.reach;
    return 1 - (1 - view.sunlit.get(pixel)) * clamp(1.5 - away);
  }
  const flat = part.ground || part.open;
  const light = part.ground
    ? view.sunlit.get(pixel)
    : part.open
      ? Math.min(1, view.light.get(pixel) / lens.sun[1])
      : view.light.get(pixel);
  return clamp(fill * openness + (flat ? 0.84 : 0.98) * light * (0.55 + 0.45 * openness));
}
