import { floor, type Scene } from '../scene.ts';
import { bowl } from '../things/bowl.ts';
import { oil } from '../things/materials.ts';
import { spikenard } from '../things/spikenard.ts';

export default {
  title: 'Eine Narde mit Wurzel, Blättern und Blüten, daneben eine Schale mit etwas Öl',
  camera: { eye: [0, 1.35, 1.05], at: [0, 0, 0.045], width: 0.84 },
  light: { nearness: 0.03 },
  pen: { parting: 0.012 },
  parts: [
    floor,
    ...spikenard(),
    ...bowl([0.24, 0, 0.19], {
      radius: 0.075,
      height: 0.035,
      filling: { colour: oil, level: 0.6 },
    }),
  ],
  words: [
    { text: 'Wurzel', at: [130, 790], to: [-0.2, 0.04, 0.01] },
    { text: 'Narde', at: [1130, 170], to: [0.1, 0.045, -0.045] },
    { text: 'Öl', at: [760, 900], to: [0.21, 0.022, 0.2] },
  ],
} satisfies Scene;
