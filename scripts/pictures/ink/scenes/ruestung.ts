import { floor, reshaped, type Scene } from '../scene.ts';
import { larger, limb, moved, spun } from '../solids.ts';
import { armourStand, belt, breastplate, shortSword } from '../things/armour.ts';
import { helmet } from '../things/helmet.ts';
import { rope } from '../things/materials.ts';
import { soldiersSandal } from '../things/sandals.ts';
import { shield } from '../things/shield.ts';

export default {
  title: 'Gurt, Panzer, Schuhe, Schild, Helm und Schwert auf einem Gestell',
  camera: { eye: [0.2, 2.1, 8], at: [0, 1.17, 0], width: 4.05 },
  light: { sun: [-0.55, 0.8, 0.9] },
  parts: [
    floor,
    armourStand(),
    ...breastplate(),
    ...belt('#8a5a3c'),
    ...reshaped(helmet(), (solid) => moved(spun(larger(solid, 0.2), 'y', 50), [0, 2.14, 0])),
    ...reshaped(shield('#b5523b'), (solid) =>
      moved(spun(larger(solid, 0.55), 'y', 12), [-0.85, 0, 0.15]),
    ),
    { solid: limb([0.7, 1.64, 0.03], [0.7, 1.42, 0.05], 0.012), colour: rope },
    ...reshaped(shortSword(), (solid) => moved(solid, [0.7, 1.4, 0.05])),
    ...[0, 1].flatMap((index) =>
      reshaped(soldiersSandal(), (solid) =>
        moved(spun(larger(solid, 0.52), 'y', 14), [0.78 + index * 0.6, 0.04, 0.35 - index * 0.12]),
      ),
    ),
  ],
  words: [
    { text: 'Helm', at: [330, 130], to: [-0.12, 2.25, 0.15] },
    { text: 'Schild', at: [70, 420], to: [-1.1, 1, 0.2] },
    { text: 'Panzer', at: [1120, 260], to: [0.3, 1.76, 0.15] },
    { text: 'Schwert', at: [1240, 560], to: [0.71, 0.95, 0.06] },
    { text: 'Schuhe', at: [1300, 790], to: [1.28, 0.3, 0.24] },
    { text: 'Gurt', at: [860, 710], to: [0.2, 1.17, 0.15] },
  ],
} satisfies Scene;
