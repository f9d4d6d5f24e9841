import { floor, reshaped, type Scene } from '../scene.ts';
import { spun } from '../solids.ts';
import { script } from '../things/script.ts';
import { deskLight, fibresRound, inkPot, reedPen, writingSheet } from '../things/writing.ts';

/** 2 John 12 speaks of papyrus and ink. */
const text = script({
  column: [-1.2, -0.75, 1.15, 0.2],
  line: 0.21,
  size: 0.55,
  text: 'ΠΟΛΛΑΕΧΩΝΥΜΙΝΓΡΑΦΕΙΝΟΥΚΕΒΟΥΛΗΘΗΝΔΙΑΧΑΡΤΟΥΚΑΙΜΕΛΑΝΟΣ',
});
const free = fibresRound([-1.2, -0.75, 1.15, -0.12]);
const sheet = writingSheet(2.8, 1.95, {
  drawn: (across, down) => Math.min(text(across, down), free(across, down)),
});

export default {
  title: 'Ein Blatt Papyrus mit einigen Strichen, ein Schreibrohr und ein Gefäß mit Tinte',
  camera: { eye: [0.2, 6.4, 7.4], at: [0.25, 0.1, 0.1], width: 4.4 },
  light: deskLight,
  parts: [
    floor,
    ...reshaped([sheet], (solid) => spun(solid, 'y', 7)),
    ...reedPen([0.1, 0.1, 0.5], [1.75, 0.12, 1.25], 0.06),
    ...inkPot([1.85, 0, -0.35]),
  ],
  words: [
    { text: 'Papyrus', at: [90, 130], to: [-0.9, 0.04, -0.75] },
    { text: 'Tinte', at: [1290, 130], to: [1.85, 0.56, -0.3] },
    { text: 'Schreibrohr', at: [640, 950], to: [1.1, 0.14, 1] },
  ],
} satisfies Scene;
