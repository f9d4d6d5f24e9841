import { studyKindRows } from '../core/study-kinds.ts';

export interface LegendSection {
  title: string;
  /** What is explained, then the explanation. */
  entries: readonly (readonly [label: string, explanation: string])[];
}

export const notesLegend = 'Notizen & Orientierung';
export const hintsLegend = 'Übersetzungshinweise & Zeichen';
export const lxxLegend = 'LXX – Buchnamen & Zählung';
export const termsLegend = 'Begriffe in Brevanto NT · Beispiele';
export const sourcesLegend = 'Ausgaben, Quellen & Sprachen';

/** Every manuscript that a note names, as the notes name it. */
export const manuscriptsLegend: LegendSection = {
  title: 'Handschriften',
  entries: [
    [
      'Codex Sinaiticus (01)',
      '4. Jahrhundert. Das ganze Neue Testament und große Teile des Alten auf Griechisch.',
    ],
    [
      'Codex Alexandrinus (02)',
      '5. Jahrhundert. Fast die ganze Bibel auf Griechisch; von Matthäus fehlt der größte Teil.',
    ],
    [
      'Codex Vaticanus (03)',
      '4. Jahrhundert. Fast die ganze Bibel auf Griechisch; ein Teil des Hebräerbriefs, einige Briefe und die Offenbarung fehlen.',
    ],
    [
      'Codex Ephraemi (04)',
      '5. Jahrhundert. Teile der Bibel auf Griechisch. Im Mittelalter wurde die Schrift abgewaschen und mit Texten Ephräms des Syrers überschrieben.',
    ],
    [
      'Codex Bezae (05)',
      '5. Jahrhundert. Die vier Evangelien und die Apostelgeschichte, mit Lücken, auf Griechisch und Latein. Oft hat er einen Wortlaut für sich.',
    ],
    ['Codex Claromontanus (06)', '6. Jahrhundert. Die Paulusbriefe auf Griechisch und Latein.'],
    ['Codex Laudianus (08)', '6. Jahrhundert. Die Apostelgeschichte auf Griechisch und Latein.'],
    ['Codex Angelicus (020)', '9. Jahrhundert. Apostelgeschichte und Briefe.'],
    ['Codex Borgianus (029)', '5. Jahrhundert. Teile von Lukas und Johannes.'],
    ['Codex Washingtonianus (032)', '4. oder 5. Jahrhundert. Die vier Evangelien.'],
    ['Codex Koridethi (038)', '9. Jahrhundert. Die vier Evangelien.'],
    ['Papyrus 45', '3. Jahrhundert. Teile der Evangelien und der Apostelgeschichte.'],
    ['Papyrus 46', 'Um 200. Paulusbriefe und Hebräerbrief, mit Lücken.'],
    ['Papyrus 47', '3. Jahrhundert. Der mittlere Teil der Offenbarung.'],
    ['Papyrus 66', 'Um 200. Das Johannesevangelium, mit Lücken.'],
    ['Papyrus 72', '3. oder 4. Jahrhundert. Die Briefe von Petrus und Judas.'],
    ['Papyrus 74', '7. Jahrhundert. Apostelgeschichte und einige Briefe, mit Lücken.'],
    ['Papyrus 75', '3. Jahrhundert. Große Teile von Lukas und Johannes.'],
    [
      'Papyrus 13, 23, 30, 32, 49, 50, 52, 61, 65, 77, 78, 80, 92, 104, 106, 115',
      'Einzelne Blätter und Bruchstücke, die meisten aus dem 2. bis 4. Jahrhundert.',
    ],
    ['0212, 0220, 0232', 'Einzelne Blätter und Bruchstücke aus Pergament.'],
    [
      'Minuskel 13, 33',
      'Spätere Handschriften in kleinen Buchstaben: 33 aus dem 9. Jahrhundert, 13 aus dem 13.',
    ],
  ],
};

/** Every marker, bracket and abbreviation that the reader shows. */
export const signsLegend: readonly LegendSection[] = [
  {
    title: notesLegend,
    entries: studyKindRows.flatMap(([, { legend }]) => (legend ? [legend] : [])),
  },
  {
    title: hintsLegend,
    entries: [
      [
        '[1], [2], [3] … / od. und w.',
        'Nummerierte Hinweise öffnen eine andere mögliche Übersetzung („od.“) oder eine wörtlichere Wiedergabe („w.“). Die Zählung beginnt in jedem Kapitel neu. Mit abweichenden Handschriften haben diese Hinweise nichts zu tun.',
      ],
      [
        'w. · wörtlich',
        'So steht es Wort für Wort im Griechischen, wo der deutsche Satz davon abweichen musste.',
      ],
      [
        '[!] · Begriffshinweis',
        'Erklärt das griechische Wort hinter dem deutschen. Der Hinweis ändert den Text nicht; er ist weder Warnung noch Lesart. Er erscheint nur in „Studium“, und alle Hinweise eines Kapitels stehen gesammelt in dieser Legende.',
      ],
      [
        '⟨…⟩ · spitze Klammern',
        'Wörter, die im Griechischen fehlen und die der deutsche Satz für Grammatik oder Verständnis braucht.',
      ],
      [
        '[…] · eckige Klammern',
        'Ein Tipp darauf öffnet, was dahintersteht: in „Lesen“ die nummerierten Hinweise, in „Studium“ zusätzlich die Begriffshinweise.',
      ],
    ],
  },
  {
    title: termsLegend,
    entries: [
      [
        'Gehenna · γέεννα',
        'Der Name bleibt stehen, damit der Ort des Gerichts vom Hades, dem Totenreich, unterschieden werden kann.',
      ],
      [
        'Versammlung · ἐκκλησία',
        'Gemeint sind Menschen, die zusammenkommen, nicht ein Gebäude und nicht eine spätere Kirche.',
      ],
      [
        'Abyssos · ἄβυσσος',
        'Der Bereich unter der Erde, in dem Tote oder böse Mächte sind; ein eigenes Wort neben Hades und Gehenna.',
      ],
      [
        'Umkehren / umdenken · μετανοέω',
        'Im Text steht meist „Buße tun“, daneben als Alternative „umkehren“: Gemeint ist ein neues Denken und Leben, keine Strafe.',
      ],
      [
        'Bischof · ἐπίσκοπος',
        'Im Text steht „Aufseher“. Das spätere Bischofsamt ist im Neuen Testament noch nicht vorausgesetzt.',
      ],
      [
        'Diakon · διάκονος',
        'Im Text steht „Diener“ oder „Dienerin“, denn das Wort beschreibt zuerst eine Aufgabe, noch kein Amt.',
      ],
      [
        'Priester / Ältester · ἱερεύς / πρεσβύτερος',
        '„Priester“ steht, wo es um Opfer und Heiligtum geht, „Ältester“ für Menschen, die in Israel oder in den Versammlungen Verantwortung tragen.',
      ],
      [
        'Tempelbezirk / Heiligtum · ἱερόν / ναός',
        'Das erste Wort meint die ganze Anlage mit ihren Höfen, das zweite das Gebäude selbst. Der Text hält beides auseinander.',
      ],
      [
        'Evangelium · εὐαγγέλιον',
        'Die gute Nachricht, die verkündet wird, noch nicht der Name eines Buches.',
      ],
      [
        'Taufe · βαπτίζω',
        'Das Wort heißt eigentlich „eintauchen“. Wo nur eine Waschung gemeint ist, sagt der Text es so.',
      ],
      [
        'Sünde · ἁμαρτία',
        'Eine einzelne Verfehlung gegen Gott oder eine Macht, die Menschen beherrscht. Übertretung und Gesetzlosigkeit haben eigene Wörter.',
      ],
      [
        'Glaube · πίστις',
        'Vertrauen und Verlässlichkeit zugleich. Wo von Gottes Verlässlichkeit die Rede ist, steht „Treue“.',
      ],
      [
        'Gnade · χάρις',
        'Freundliche Zuwendung, die niemand sich verdient. Unter Menschen steht „Gunst“, als Antwort auf ein Geschenk „Dank“.',
      ],
      [
        'Christus · χριστός',
        'Der Gesalbte, das griechische Wort für „Messias“. „Messias“ steht nur, wo auch der griechische Text es so schreibt.',
      ],
    ],
  },
  {
    title: 'Interlinear & eigene Einträge',
    entries: [
      ['Lemma', 'Die Grundform eines griechischen Wortes, wie sie im Wörterbuch steht.'],
      [
        'Strong-Nummer',
        'Eine Zahl, unter der ein griechisches Wort in vielen Hilfsmitteln zu finden ist.',
      ],
      ['Morphologie', 'Die grammatische Bestimmung eines Wortes: Fall, Zahl, Zeit und Person.'],
      ['Markierung / persönliche Notiz', 'Was du selbst zu einem Vers festhältst.'],
    ],
  },
  {
    title: 'Verweise & häufige Abkürzungen',
    entries: [
      ['vgl.', '„Vergleiche“: Die Stelle hilft beim Verstehen, ohne dasselbe zu sagen.'],
      ['Joh 1,3 / 1,3–5', 'Buch, Kapitel und Vers; mit Strich ein Bereich von Versen.'],
      ['f. / ff.', 'Und der folgende Vers; und die folgenden Verse.'],
      ['z. B. / d. h. / bzw.', 'Zum Beispiel; das heißt; beziehungsweise.'],
      ['ca. / Jh. / v. Chr. / n. Chr.', 'Ungefähr; Jahrhundert; vor und nach Christus.'],
    ],
  },
  {
    title: lxxLegend,
    entries: [
      [
        'LXX / (vgl. LXX …)',
        'Kurzer Verweis auf die Septuaginta. Geprüfte Bezüge heißen „AT-Zitat“, „LXX · Anspielung“ oder „LXX · Parallele“; bei allen anderen steht nur „LXX“.',
      ],
      [
        'Γένεσις bis Δευτερονόμιον',
        'Die fünf Bücher Mose: Γένεσις, Ἔξοδος, Λευιτικόν, Ἀριθμοί, Δευτερονόμιον.',
      ],
      [
        'Βασιλειῶν / Königtümer',
        'Die Septuaginta zählt vier Bücher der Königtümer: 1 und 2 sind die Samuelbücher, 3 und 4 die Königsbücher.',
      ],
      [
        'Ψαλμοί / Psalmen',
        'Die Zählung ist in den meisten Psalmen um eins niedriger als in deutschen Bibeln: Psalm 110 ist in der Septuaginta Psalm 109.',
      ],
      [
        'Weitere LXX-Bücher',
        'Zur Septuaginta gehören auch Bücher, die in der hebräischen Bibel fehlen, etwa Weisheit, Jesus Sirach, Tobit, Judit und die Makkabäerbücher.',
      ],
    ],
  },
  {
    title: 'Textfragen & Überlieferung',
    entries: [
      [
        '43–44 / [*] · Zusatzlesart',
        'Wo spätere Handschriften Verse hinzufügen, die im gewählten Text fehlen, stehen die Versnummern zusammen. Das Zeichen [*] öffnet den späteren Wortlaut, zum Beispiel bei Lukas 22,43–44 und Johannes 5,3–4. Ebenso ist es bei der längeren Erzählung Johannes 7,53–8,11.',
      ],
      [
        '[*] … [*] · Überlieferungsabschnitt',
        'Zwei Zeichen begrenzen einen längeren Abschnitt, den die ältesten Handschriften nicht haben und der lesbar bleibt: Markus 16,9–20.',
      ],
    ],
  },
  {
    title: sourcesLegend,
    entries: [
      ['Brevanto NT', 'Der Name dieser App und ihrer deutschen Ausgabe des Neuen Testaments.'],
      ['NT / AT', 'Neues und Altes Testament.'],
      [
        'LXX',
        'Septuaginta, die griechische Übersetzung des Alten Testaments aus den letzten Jahrhunderten vor Christus. Die Zahl 70 steht für ihre Übersetzer.',
      ],
      [
        'MT',
        'Masoretischer Text, die überlieferte hebräische Bibel. Diese Ausgabe vergleicht zuerst mit der Septuaginta, weil das Neue Testament meist sie zitiert.',
      ],
      [
        'CNTR',
        'Center for New Testament Restoration. Der Handschriftenvergleich dort ist eine fremde Website und braucht Internet.',
      ],
      [
        'Textzeugen & Datierungen',
        'Was die Notizen an Handschriften nennen, steht am Ende unter „Handschriften“. Datierungen nennen meist ein Jahrhundert und bleiben Schätzungen.',
      ],
      [
        'SR / CNTR SR',
        'Eine griechische Textausgabe des Neuen Testaments; auf sie wird die Interlinearansicht aufbauen.',
      ],
      ['Deutsch / Griechisch', 'Nennt die Sprache eines gezeigten Textes.'],
    ],
  },
];
