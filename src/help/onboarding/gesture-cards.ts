import { ArrowLeftRight, GripHorizontal, type LucideIcon, ZoomIn } from 'lucide-react';

interface GestureCard {
  title: string;
  Icon: LucideIcon;
  text: string;
}

export const zoomIcon = ZoomIn;

/** The three movements that a new reader can't guess. */
export const onboardingGestureCards: readonly GestureCard[] = [
  {
    title: 'Wischen zum Blättern',
    Icon: ArrowLeftRight,
    text: 'Nach links geht es weiter, nach rechts zurück – im Kapitel oder geöffneten Studienfenster. Die Pfeile bleiben nutzbar.',
  },
  {
    title: 'Mit zwei Fingern zoomen',
    Icon: zoomIcon,
    text: 'Auseinanderziehen vergrößert, zusammenziehen verkleinert Texte und Bilder – auch in Textfragen. Bei vergrößerten Bildern verschiebt Wischen den Ausschnitt.',
  },
  {
    title: 'Fenster am Griff ziehen',
    Icon: GripHorizontal,
    text: 'Nach oben für mehr Platz, nach unten zum Verkleinern. Ganz nach unten ziehen und loslassen schließt das Studienfenster.',
  },
];
