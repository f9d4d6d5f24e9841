import {
  BookOpen,
  FileText,
  GraduationCap,
  type LucideIcon,
  NotebookPen,
  Search,
} from 'lucide-react';
import { zoomIcon } from '../onboarding/gesture-cards.ts';

/** A chapter of the written guide, or of the film with the same explained in writing. */
export interface GuideChapter {
  id: string;
  title: string;
  /** One sentence under the title; empty for none. */
  summary: string;
  /** Where it begins in a film that has no chapters of its own. */
  startSeconds: number;
  steps: readonly string[];
}

/** One for each chapter of the guide. */
export const guideChapterIcons: readonly LucideIcon[] = [
  BookOpen,
  Search,
  GraduationCap,
  NotebookPen,
  zoomIcon,
  FileText,
];

export const guideChapters: readonly GuideChapter[] = [
  {
    id: 'lesen',
    title: 'Starten und lesen',
    summary: 'So kommst du zum Text und von Kapitel zu Kapitel.',
    startSeconds: 0,
    steps: [
      'Tippe unten auf „Start“. Dort liest du weiter, wo du warst, oder wählst ein Buch und ein Kapitel.',
      'Wische im Text nach links zum nächsten Kapitel und nach rechts zum vorigen. Die Pfeile oben tun dasselbe.',
      'Über dem Text wählst du „Lesen“ für den reinen Bibeltext oder „Studium“ für den Text mit Erklärungen.',
    ],
  },
  {
    id: 'suchen',
    title: 'Stellen und Wörter suchen',
    summary: 'Ein Feld für beides: eine Bibelstelle oder ein Wort.',
    startSeconds: 30,
    steps: [
      'Tippe unten auf „Suche“ und schreib eine Stelle, zum Beispiel „Joh 3,16“ oder „Joh 3:16“, oder einfach ein Wort.',
      'Über dem Suchfeld wählst du, wo gesucht wird: im „Bibeltext“ oder in „Studien & eigene Notizen“.',
      'Mitten im Lesen hilft die Lupe oben links: Sie zeigt eine andere Stelle, und dein Kapitel bleibt offen.',
    ],
  },
  {
    id: 'studienhilfen',
    title: 'Studienhilfen verstehen',
    summary: 'Kleine Zeichen am Vers öffnen Erklärungen.',
    startSeconds: 60,
    steps: [
      'Wähle über dem Text „Studium“. Mit dem Filter neben der Überschrift siehst du nur eine Art von Hinweisen.',
      'SN1 erklärt, was in den Handschriften steht. SN2 erklärt Sprache und Hintergrund.',
      'Q1 führt zu verwandten Stellen. „AT · LXX“ zeigt den griechischen Text des Alten Testaments mit deutscher Übersetzung.',
      `B1 öffnet Bilder und Karten zu einem Vers.`,
      '„◆ Textfrage“ steht an besonders umstrittenen Stellen und öffnet eine ausführliche Besprechung.',
      'Wie du Fenster ziehst und darin blätterst, steht unter „Mehr“ bei „Bedienung“.',
    ],
  },
  {
    id: 'persoenlich',
    title: 'Notizen, Lesezeichen und Teilen',
    summary: 'Was du festhältst, bleibt auf deinem Gerät.',
    startSeconds: 90,
    steps: [
      'Tippe auf einen Vers. Unten erscheint, was du mit ihm tun kannst. Ein zweiter Tipp nimmt die Auswahl zurück.',
      'Tippe auf die Versnummer, um ein Lesezeichen zu setzen, den Vers zu kopieren, zu teilen oder einen Fehler zu melden.',
      'Deine Notiz speicherst du mit „Auf diesem Gerät speichern“. Du findest sie wieder unter „Studium“ bei „Notizen und Lesezeichen“.',
      'Unter „Mehr“ kannst du eine Sicherung herunterladen. Mit ihr kommen Notizen, Markierungen, Lesezeichen und Lesepositionen auf ein anderes Gerät. Studienplätze sicherst du am Computer im Studienplatz, unter „Speichern & Exportieren“.',
    ],
  },
  {
    id: 'lesekomfort',
    title: 'Ansicht und Zeichen',
    summary: 'Stell den Text so ein, dass du ihn gut lesen kannst.',
    startSeconds: 120,
    steps: [
      'Tippe oben rechts auf „Aa“. Mit „A+“ und „A−“ wird die Schrift größer und kleiner.',
      'Dort wählst du auch Farben, Schriftart und Zeilenabstand, und ob jeder Vers in einer eigenen Zeile steht.',
      'Schalte dort die „Fingerlupe“ ein, halte den Finger kurz auf den Text und bewege ihn: Eine Lupe geht mit.',
      'Zahlen wie [1] öffnen eine andere mögliche Übersetzung. Ein rotes [!] erklärt das griechische Wort dahinter.',
      'Alle Zeichen auf einen Blick zeigt das kleine i im Kreis neben der Kapitelüberschrift.',
    ],
  },
  {
    id: 'studium',
    title: 'Studium und Dokumente',
    summary: 'Für alle, die weiterlesen möchten.',
    startSeconds: 150,
    steps: [
      'Tippe unten auf „Studium“. Dort stehen deine Notizen, die Bibliothek und die Erklärungen zum aktuellen Kapitel. In einem breiten Browserfenster führt dort der „Studienplatz“ zu Notizen und Vergleichen neben dem Text.',
      'Unter „Dokumente & Ausarbeitungen“ findest du zum Beispiel das „Handbuch Septuaginta und Neues Testament“.',
      'Das Symbol oben rechts im Dokument öffnet das Vollbild. Für breite Seiten kannst du das Gerät quer halten.',
      '„Bibliothek öffnen“ zeigt Henoch, Barnabas und Clemens. Diese alten Schriften gehören nicht zu den 27 Büchern des Neuen Testaments.',
      'Wie diese Ausgabe entstanden ist, liest du unter „Mehr“ bei „Über Brevanto NT“.',
    ],
  },
];
