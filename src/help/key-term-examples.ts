/** A Greek word with places where the edition's wording shows how it is rendered. */
export interface KeyTermExample {
  title: string;
  greek: string;
  explanation: string;
  examples: readonly KeyTermExampleVerse[];
}

interface KeyTermExampleVerse {
  reference: string;
  verseId: string;
  /** A few words of the verse as it stands in the edition. */
  quote: string;
  /** What the edition offers there as another rendering. */
  alternative?: string;
}

export const keyTermExamples: readonly KeyTermExample[] = [
  {
    title: 'Königsherrschaft',
    greek: 'βασιλεία',
    explanation:
      'Das Wort meint zuerst, dass jemand als König herrscht, erst dann das Land, über das er herrscht.',
    examples: [
      {
        reference: 'Markus 1,15',
        verseId: 'mrk-1-15',
        quote: 'die Königsherrschaft Gottes ist nahe gekommen',
        alternative: 'das Reich Gottes',
      },
    ],
  },
  {
    title: 'Versammlung',
    greek: 'ἐκκλησία',
    explanation: 'Gemeint sind Menschen, die zusammenkommen, nicht ein Gebäude.',
    examples: [
      {
        reference: 'Matthäus 16,18',
        verseId: 'mat-16-18',
        quote: 'auf diesen Felsen werde ich meine Versammlung bauen',
        alternative: 'Gemeinde',
      },
    ],
  },
  {
    title: 'Gehenna',
    greek: 'γέεννα',
    explanation: 'Der Ort des Gerichts behält seinen Namen. So ist er vom Hades zu unterscheiden.',
    examples: [
      {
        reference: 'Matthäus 5,22',
        verseId: 'mat-5-22',
        quote: 'der ist dem Feuer der Gehenna verfallen',
      },
    ],
  },
  {
    title: 'Hades',
    greek: 'ᾅδης',
    explanation: 'Das Reich der Toten. Das Griechische hat dafür ein anderes Wort als für Gehenna.',
    examples: [
      {
        reference: 'Lukas 16,23',
        verseId: 'luk-16-23',
        quote: 'im Hades, wo er Qualen leidet',
        alternative: 'Totenreich',
      },
    ],
  },
  {
    title: 'Abyssos',
    greek: 'ἄβυσσος',
    explanation: 'Eine Tiefe, in der böse Mächte eingeschlossen sind. Auch sie behält ihren Namen.',
    examples: [
      {
        reference: 'Lukas 8,31',
        verseId: 'luk-8-31',
        quote: 'in den Abyssos zu gehen',
        alternative: 'Abgrund',
      },
    ],
  },
  {
    title: 'Buße und Umkehr',
    greek: 'μετάνοια / μετανοέω',
    explanation:
      'Das griechische Wort spricht davon, anders zu denken und zu leben, nicht von Strafe.',
    examples: [
      {
        reference: 'Markus 1,4',
        verseId: 'mrk-1-4',
        quote: 'eine Taufe der Buße',
        alternative: 'Umkehr',
      },
    ],
  },
  {
    title: 'Aufseher',
    greek: 'ἐπίσκοπος',
    explanation: 'Jemand, der auf andere achtgibt. Das spätere Bischofsamt gab es noch nicht.',
    examples: [
      {
        reference: 'Philipper 1,1',
        verseId: 'php-1-1',
        quote: 'samt den Aufsehern',
        alternative: 'Bischöfen',
      },
    ],
  },
  {
    title: 'Diener und Dienerin',
    greek: 'διάκονος',
    explanation: 'Das Wort beschreibt eine Aufgabe. Es steht für Männer und für Frauen.',
    examples: [
      {
        reference: 'Philipper 1,1',
        verseId: 'php-1-1',
        quote: 'und den Dienern',
        alternative: 'Diakonen',
      },
      {
        reference: 'Römer 16,1',
        verseId: 'rom-16-1',
        quote: 'die Dienerin der Versammlung in Kenchreä',
        alternative: 'Diakonin',
      },
    ],
  },
  {
    title: 'Priester und Ältester',
    greek: 'ἱερεύς / πρεσβύτερος',
    explanation:
      'Ein Priester dient im Heiligtum, ein Ältester trägt Verantwortung für andere. Das Griechische hat dafür zwei Wörter.',
    examples: [
      {
        reference: 'Lukas 1,5',
        verseId: 'luk-1-5',
        quote: 'ein Priester namens Zacharias',
      },
      { reference: '1. Petrus 5,1', verseId: '1pe-5-1', quote: 'Die Ältesten unter euch' },
    ],
  },
  {
    title: 'Tempelbezirk und Heiligtum',
    greek: 'ἱερόν / ναός',
    explanation: 'Das erste Wort meint die ganze Anlage mit ihren Höfen, das zweite das Gebäude.',
    examples: [
      {
        reference: 'Johannes 2,14',
        verseId: 'john-2-14',
        quote: 'im Tempelbezirk',
        alternative: 'Tempel',
      },
      {
        reference: 'Johannes 2,19',
        verseId: 'john-2-19',
        quote: 'Reißt dieses Heiligtum nieder',
        alternative: 'Tempelgebäude',
      },
    ],
  },
  {
    title: 'Evangelium',
    greek: 'εὐαγγέλιον',
    explanation: 'Die gute Nachricht, die verkündet wird, noch nicht der Name eines Buches.',
    examples: [
      {
        reference: 'Römer 1,1',
        verseId: 'rom-1-1',
        quote: 'ausgesondert für Gottes Evangelium',
        alternative: 'gute Botschaft',
      },
    ],
  },
  {
    title: 'Taufen und Taufe',
    greek: 'βαπτίζω / βάπτισμα',
    explanation: 'Das Tätigkeitswort heißt eigentlich „eintauchen“. Daher kommt das Wort „Taufe“.',
    examples: [{ reference: 'Markus 1,4', verseId: 'mrk-1-4', quote: 'eine Taufe der Buße' }],
  },
  {
    title: 'Sünde',
    greek: 'ἁμαρτία',
    explanation: 'Manchmal eine einzelne Tat, manchmal eine Macht, die über Menschen herrscht.',
    examples: [{ reference: 'Römer 6,23', verseId: 'rom-6-23', quote: 'zahlt die Sünde den Tod' }],
  },
  {
    title: 'Glaube und Treue',
    greek: 'πίστις',
    explanation: 'Das Wort umfasst beides: jemandem vertrauen und selbst verlässlich sein.',
    examples: [{ reference: 'Römer 3,3', verseId: 'rom-3-3', quote: 'Gottes Treue' }],
  },
  {
    title: 'Gnade und Gunst',
    greek: 'χάρις',
    explanation: 'Freundliche Zuwendung. Wo sie auch von Menschen kommt, steht „Gunst“.',
    examples: [
      {
        reference: 'Lukas 2,52',
        verseId: 'luk-2-52',
        quote: 'an Gunst bei Gott und den Menschen',
        alternative: 'Gnade',
      },
    ],
  },
  {
    title: 'Christus',
    greek: 'χριστός',
    explanation: '„Der Gesalbte“, das griechische Wort für „Messias“.',
    examples: [
      {
        reference: 'Johannes 1,41',
        verseId: 'john-1-41',
        quote: 'Wir haben den Messias gefunden! – das heißt übersetzt: Christus',
      },
    ],
  },
];
