/** A chapter of the introduction film. */
export interface VideoChapter {
  title: string;
  startSeconds: number;
  /** What it shows, for reading; may be empty. */
  steps: readonly string[];
}

export const introVideoChapters: { durationSeconds: number; chapters: readonly VideoChapter[] } = {
  durationSeconds: 247,
  chapters: [
    { title: 'Willkommen', startSeconds: 0, steps: [] },
    {
      title: 'Start & Lesen',
      startSeconds: 4,
      steps: [
        'Die Startseite bringt dich zum Text. Dort liest du weiter, wo du warst. Oder du wählst ein Buch und ein Kapitel.',
        'So liest du. Wische nach links zum nächsten Kapitel und nach rechts zum vorigen. Ein Tipp auf einen Vers wählt ihn aus.',
      ],
    },
    {
      title: 'Lesekomfort',
      startSeconds: 26,
      steps: [
        'Mach es dir bequem. Unter „Aa“ stellst du Schriftgröße, Farben und Zeilenabstand ein. Dort findest du auch die Fingerlupe.',
        'Zwei Finger vergrößern den Text. Studienfenster ziehst du am Griff größer oder kleiner. Ganz nach unten gezogen schließen sie sich.',
      ],
    },
    {
      title: 'Suche & Vergleich',
      startSeconds: 48,
      steps: [
        'Du musst nicht alles schreiben. Die Suche ergänzt das letzte Wort von selbst. Treffer erscheinen schon beim Tippen.',
        'Am Computer ist mehr Platz. Der Studienplatz im Browser hat eine größere Suche, die viele Treffer zugleich zeigt. Mit den „Suchoptionen“ suchst du auch in Studiennotizen oder nur in einem Buch.',
        'Jeder Treffer ist zu sehen. Alle gefundenen Wörter sind im Vers hervorgehoben. Ein Tipp öffnet die Stelle im Kapitel.',
        'Vergleiche beim Lesen. Die Lupe oben links zeigt eine zweite Stelle. Dein Kapitel bleibt dabei offen.',
      ],
    },
    {
      title: 'Studienhilfen',
      startSeconds: 92,
      steps: [
        'Der Filter schafft Übersicht. Wähle eine Art von Hinweisen. Du bekommst eine Liste aller Stellen des Buches.',
        'SN1 und SN2 öffnen kurze Texte. SN1 handelt von Handschriften. SN2 erklärt Sprache und Hintergrund.',
        'Eine Textfrage geht tiefer. Das Zeichen ◆ steht an besonders umstrittenen Stellen. Die Besprechung nennt Zeugen und Gründe.',
        'Q1 verbindet Stellen. Du liest den verwandten Vers, und dein Kapitel bleibt offen. Zurück geht es mit einem Tipp.',
      ],
    },
    {
      title: 'LXX & Studienbilder',
      startSeconds: 136,
      steps: [
        'LXX zeigt das griechische Alte Testament. Darunter steht die deutsche Übersetzung. Du siehst auch, ob es ein Zitat, eine Anspielung oder eine Parallele ist.',
        'B1 öffnet Bilder und Karten. Zwei Finger vergrößern sie. Ein Wischen verschiebt dann den Ausschnitt.',
      ],
    },
    {
      title: 'Eigene Einträge',
      startSeconds: 158,
      steps: [
        'Alles beginnt bei der Versnummer. Dort schreibst du eine Notiz, markierst den Vers oder setzt ein Lesezeichen. Auch Kopieren und Teilen findest du da.',
      ],
    },
    {
      title: 'Dokumente & Schriften',
      startSeconds: 169,
      steps: [
        'Unter „Studium“ stehen Dokumente. Eines davon ist das „Handbuch Septuaginta und Neues Testament“. Es öffnet sich in der App.',
        'Auch weitere alte Schriften sind da. Henoch, Barnabas und Clemens gehören nicht zum Neuen Testament. Sie helfen, seine Zeit zu verstehen.',
        'Die Interlinearansicht kommt später. Sie wird den griechischen Text Wort für Wort zeigen. Ein späteres Update bringt sie.',
      ],
    },
    {
      title: 'Sichern & Exportieren',
      startSeconds: 202,
      steps: [
        'Am Computer führt „Studium“ zum Studienplatz. Dort speicherst du die Bibelstelle und was daneben offen ist unter einem Namen. Den Inhalt kannst du auch als Word- oder PDF-Datei mitnehmen.',
        'Sichere, was du geschrieben hast. Unter „Mehr“ lädst du eine Sicherung herunter. Auf einem neuen Gerät liest du sie wieder ein.',
      ],
    },
    {
      title: 'Hilfe & Weiterlernen',
      startSeconds: 224,
      steps: [
        'Hast du einen Fehler gefunden? „Fehler melden“ öffnet ein Formular; gesendet wird nichts von selbst. Die Inhalte der installierten App sind auch ohne Internet da.',
      ],
    },
    { title: 'In deinem Tempo weiterentdecken', startSeconds: 235, steps: [] },
  ],
};
