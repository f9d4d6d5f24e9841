import { dyes } from '../people/person.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved, nothing, spun } from '../solids.ts';
import { coin, type Relief } from '../things/coin.ts';
import { anchorSign, grainMeasureSign, starInRing } from '../things/coin-signs.ts';
import { largeHand } from '../things/large-hand.ts';

const bronze = '#c2964d';

const hand = reshaped(
  largeHand({
    fingers: [
      [10, 14, 8],
      [13, 16, 10],
      [17, 18, 12],
      [20, 20, 14],
    ],
    sleeve: dyes.blue,
  }),
  (solid) => moved(spun(solid, 'y', 8), [-0.74, 0.22, 0.1]),
);

/** Lays a coin of so many millimetres on the palm, leaning as the skin does. */
function onPalm(parts: Part[], millimetres: number, [x, z]: readonly [number, number]): Part[] {
  const skin = hand[0]?.solid ?? nothing;
  const heightAt = (px: number, pz: number) => {
    let y = 1.5;
    for (let step = 0; step < 80; step++) y -= skin(px, y, pz) * 0.8;
    return y;
  };
  const slope = (ahead: number, behind: number) =>
    (Math.atan2(ahead - behind, 0.1) * 180) / Math.PI;
  const [aside, down] = [
    slope(heightAt(x + 0.05, z), heightAt(x - 0.05, z)),
    slope(heightAt(x, z + 0.05), heightAt(x, z - 0.05)),
  ];
  return reshaped(lying(parts, millimetres), (solid) =>
    moved(spun(spun(solid, 'x', -down), 'z', aside), [x, heightAt(x, z) + 0.009, z]),
  );
}

const lying = (parts: Part[], millimetres: number) =>
  reshaped(parts, (solid) => spun(larger(solid, millimetres / 200), 'x', -90));

const lepton = (relief: Relief, seed: number) =>
  coin({ at: [0, 0, 0], relief, metal: bronze, beads: false, seed });
const quadrans = coin({ at: [0, 0, 0], relief: grainMeasureSign, metal: bronze, seed: 7 });

export default {
  title: 'Zwei winzige Kupfermünzen auf einer offenen Hand, daneben eine etwas größere',
  camera: { eye: [0, 7, 4.6], at: [0.05, 0.1, 0.1], width: 3.05 },
  light: { sun: [-0.5, 1.05, 0.3], nearness: 0.06 },
  pen: { parting: 0.01 },
  parts: [
    { ground: true, solid: (_x, y) => y },
    ...hand,
    ...onPalm(lepton(starInRing, 9), 12, [-0.02, -0.09]),
    ...onPalm(lepton(anchorSign, 4), 12, [0.1, 0.06]),
    ...reshaped(lying(quadrans, 16), (solid) => moved(solid, [0.95, 0.012, 0.72])),
  ],
  words: [
    { text: 'zwei Lepta', at: [560, 130], to: [0.045, 0.33, -0.02] },
    { text: 'ein Quadrans', at: [1100, 960] },
  ],
} satisfies Scene;
