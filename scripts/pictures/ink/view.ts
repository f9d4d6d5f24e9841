import type { Size } from '../geometry.ts';
import { boundsOf } from './bounds.ts';
import type { Lens } from './camera.ts';
import { Field } from './field.ts';
import { createMarcher } from './march.ts';
import type { Scene } from './scene.ts';

/** What is seen at every pixel, each quality as a field of its own. */
export type View = ReturnType<typeof emptyView>;

const emptyView = (size: Size) => ({
  /** Index of the part, -1 for none. */
  part: new Field(size),
  distance: new Field(size),
  x: new Field(size),
  y: new Field(size),
  z: new Field(size),
  normalX: new Field(size),
  normalY: new Field(size),
  normalZ: new Field(size),
  light: new Field(size),
  sunlit: new Field(size),
  openness: new Field(size),
});

export function lookAt(scene: Scene, lens: Lens, size: Size): View {
  const bounds = scene.parts.map(({ ground, solid }) => (ground ? null : boundsOf(solid)));
  const look = createMarcher(scene, lens, bounds);
  const view = emptyView(size);
  for (let y = 0, pixel = 0; y < size[1]; y++) {
    for (let x = 0; x < size[0]; x++, pixel++) {
      const { from, towards } = lens.ray(x, y);
      const { place, normal, ...sight } = look(from, towards);
      view.part.values[pixel] = sight.part;
      view.distance.values[pixel] = sight.distance;
      view.light.values[pixel] = sight.light;
      view.sunlit.values[pixel] = sight.sunlit;
      view.openness.values[pixel] = sight.openness;
      [view.x.values[pixel], view.y.values[pixel], view.z.values[pixel]] = place;
      [view.normalX.values[pixel], view.normalY.values[pixel], view.normalZ.values[pixel]] = normal;
    }
  }
  return view;
}
