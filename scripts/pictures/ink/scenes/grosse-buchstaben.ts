import { floor, reshaped, type Scene } from '../scene.ts';
import { spun } from '../solids.ts';
import { script } from '../things/script.ts';
import { deskLight, fibresRound, writingSheet } from '../things/writing.ts';

/** The end of the letter to the Galatians: 6,7–10 in the scribe's hand, verse 11 in that of Paul. */
const small = script({
  column: [-1.2, -1.25, 1.2, 0.3],
  line: 0.13,
  text: 'ΜΗΠΛΑΝΑΣΘΕΘΕΟΣΟΥΜΥΚΤΗΡΙΖΕΤΑΙΟΓΑΡΕΑΝΣΠΕΙΡΗΑΝΘΡΩΠΟΣΤΟΥΤΟΚΑΙΘΕΡΙΣΕΙΟΤΙΟΣΠΕΙΡΩΝΕΙΣΤΗΝΣΑΡΚΑΕΑΥΤΟΥΕΚΤΗΣΣΑΡΚΟΣΘΕΡΙΣΕΙΦΘΟΡΑΝΟΔΕΣΠΕΙΡΩΝΕΙΣΤΟΠΝΕΥΜΑΕΚΤΟΥΠΝΕΥΜΑΤΟΣΘΕΡΙΣΕΙΖΩΗΝΑΙΩΝΙΟΝΤΟΔΕΚΑΛΟΝΠΟΙΟΥΝΤΕΣΜΗΕΓΚΑΚΩΜΕΝΚΑΙΡΩΓΑΡΙΔΙΩΘΕΡΙΣΟΜΕΝΜΗΕΚΛΥΟΜΕΝΟΙΑΡΑΟΥΝΩΣΚΑΙΡΟΝΕΧΟΜΕΝΕΡΓΑΖΩΜΕΘΑΤΟΑΓΑΘΟΝΠΡΟΣΠΑΝΤΑΣΜΑΛΙΣΤΑΔΕΠΡΟΣΤΟΥΣΟΙΚΕΙΟΥΣΤΗΣΠΙΣΤΕΩΣ',
});
const large = script({
  column: [-1.2, 0.38, 1.3, 1.22],
  line: 0.28,
  size: 0.62,
  weight: 0.85,
  uneven: 0.16,
  text: 'ΙΔΕΤΕΠΗΛΙΚΟΙΣΥΜΙΝΓΡΑΜΜΑΣΙΝΕΓΡΑΨΑΤΗΕΜΗΧΕΙΡΙ',
});

const free = fibresRound([-1.2, -1.25, 1.2, -0.06], fibresRound([-1.2, 0.36, 1.3, 1.22]));
const sheet = writingSheet(2.9, 2.8, {
  drawn: (across, down) => Math.min(small(across, down), large(across, down), free(across, down)),
});

export default {
  title:
    'Ein Blatt mit vielen kleinen, gleichmäßigen Zeilen; die letzten sind groß und ungleichmäßig',
  camera: { eye: [0.1, 8.4, 4.6], at: [0, 0, 0.05], width: 4.5 },
  light: deskLight,
  parts: [floor, ...reshaped([sheet], (solid) => spun(solid, 'y', 4))],
} satisfies Scene;
