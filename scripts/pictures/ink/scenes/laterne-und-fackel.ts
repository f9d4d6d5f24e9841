import { darkRoom } from '../dark-room.ts';
import { floor, type Scene } from '../scene.ts';
import { clayLantern, torch } from '../things/lantern.ts';

const camera = { eye: [0, 0.85, 2.7], at: [0, 0.29, 0], width: 1.34 } satisfies Scene['camera'];
const burning = torch([0.27, 0, 0], 0.46);

export default {
  title: 'Eine Laterne aus Ton mit geschützter Flamme, daneben eine offen brennende Fackel',
  ...darkRoom(camera, { parts: burning, wick: [0.27, 0.45, 0.03] }, 275),
  parts: [floor, ...clayLantern([-0.27, 0, 0.02], 8), ...burning],
  words: [
    { text: 'Laterne', at: [412, 985], centred: true },
    { text: 'Fackel', at: [1110, 985], centred: true },
  ],
} satisfies Scene;
