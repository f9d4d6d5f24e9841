import { floor, type Scene } from '../scene.ts';
import { resin } from '../things/resin.ts';

export default {
  title: 'Links hellgelbe Körner Weihrauch, rechts rotbraune Klumpen Myrrhe',
  camera: { eye: [0, 0.5, 0.72], at: [0, 0, 0.002], width: 0.37 },
  light: { nearness: 0.015 },
  pen: { parting: 0.004 },
  parts: [
    floor,
    ...resin([-0.095, 0, 0], {
      radius: 0.062,
      height: 0.032,
      count: 70,
      grain: 0.0095,
      colours: ['#efd98f', '#f3e4ae', '#e6c878'],
    }),
    ...resin([0.1, 0, 0], {
      radius: 0.055,
      height: 0.028,
      count: 34,
      grain: 0.0145,
      lumpy: true,
      colours: ['#8f4630', '#a65a38', '#7a3a2b'],
    }),
  ],
  words: [
    { text: 'Weihrauch', at: [370, 880], centred: true },
    { text: 'Myrrhe', at: [1165, 880], centred: true },
  ],
} satisfies Scene;
