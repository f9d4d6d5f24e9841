import { floor, reshaped, type Scene } from '../scene.ts';
import { moved } from '../solids.ts';
import { tentHalfTakenDown } from '../things/goat-hair-tent.ts';
import { smallHouse } from '../things/houses.ts';

export default {
  title: 'Ein halb abgebautes Zelt, weit dahinter ein Haus aus Stein',
  camera: { eye: [-3, 2.1, 9.5], at: [0.15, 1.05, 0], width: 6.4 },
  behind:
    '<path d="M0 352C240 318 470 326 700 340C960 320 1250 300 1536 322V436C1330 452 1180 420 960 440C640 462 330 412 0 440z" fill="#ebdfc6"/>',
  parts: [
    floor,
    ...tentHalfTakenDown(),
    ...reshaped(smallHouse({ size: [4.4, 2.9, 3.6], door: 0.5 }), (solid) =>
      moved(solid, [15.5, 0, -25]),
    ),
  ],
  words: [
    { text: 'Zelt', at: [492, 130], to: [-0.9, 1.5, 0.4] },
    { text: 'Haus', at: [1150, 110], to: [15.5, 2.7, -25] },
  ],
} satisfies Scene;
