import { dyes, person } from '../people/person.ts';
import { floor, type Scene } from '../scene.ts';
import { egg, rough } from '../solids.ts';
import { wheat } from '../things/materials.ts';
import { strewn, winnowingShovel } from '../things/winnowing.ts';

const grain = strewn({
  from: [860, 170],
  to: [900, 800],
  spread: [100, 170],
  count: 190,
  length: 9,
  colour: '#a8701f',
  width: 8,
});
const chaff = strewn({
  from: [930, 170],
  to: [1440, 620],
  spread: [90, 230],
  count: 190,
  length: 24,
  colour: '#c7a962',
  width: 3.5,
  rise: 50,
});
const wind =
  '<path d="M960 96C1080 40 1200 50 1330 112M1040 150C1140 108 1230 118 1330 168M1296 78l36 35-48 12M1296 134l36 35-48 12" fill="none" stroke="#71889a" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>';

export default {
  title: 'Ein Mann wirft gedroschenes Korn mit einer hölzernen Schaufel in die Luft',
  camera: { eye: [0.7, 1.9, 7.8], at: [0.72, 1, 0], width: 3.7 },
  parts: [
    floor,
    ...person({
      hip: [-0.42, 0.89, 0],
      face: 68,
      lean: -2,
      nod: -12,
      dress: dyes.blue,
      hem: 0.32,
      beard: 1,
      left: { hand: [0.16, 1.36, 0.02], curl: 0.9, foot: [-0.16, 0.07, -0.1] },
      right: { hand: [-0.1, 1.11, 0.13], curl: 0.9, foot: [-0.62, 0.07, 0.1] },
    }),
    ...winnowingShovel([-0.24, 0.91, 0.214], [0.513, 1.663, -0.075], [-0.5, 0.35, 0.9]),
    { solid: rough(egg([1.02, -0.06, 0.05], [0.54, 0.32, 0.4]), 0.012, 16), colour: wheat },
  ],
  front: chaff + grain + wind,
  words: [
    { text: 'Worfschaufel', at: [90, 130], to: [0.42, 1.57, -0.03] },
    { text: 'Wind', at: [1350, 110] },
    { text: 'Spreu', at: [1140, 705] },
    { text: 'Weizen', at: [1220, 930], to: [1.35, 0.12, 0.2] },
  ],
} satisfies Scene;
