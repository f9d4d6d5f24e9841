/**
 * The books of the Septuagint: first their abbreviations, then their names. Alternatives are
 * joined by " / "; the first abbreviation is the book's id.
 */
export type LxxBookRow = readonly [abbreviations: string, description: string];

/** The books that references are written with: the German name, then a note. */
export const lxxBookList: readonly LxxBookRow[] = [
  ['Gen', 'Genesis · 1. Mose'],
  ['Ex', 'Exodus · 2. Mose'],
  ['Lev', 'Levitikus · 3. Mose'],
  ['Num', 'Numeri · 4. Mose'],
  ['Dtn', 'Deuteronomium · 5. Mose'],
  ['Jos', 'Josua'],
  ['Ri', 'Richter'],
  ['Ruth', 'Ruth / Rut'],
  ['1Kgt', '1. Königtümer · entspricht 1. Samuel'],
  ['2Kgt', '2. Königtümer · entspricht 2. Samuel'],
  ['3Kgt', '3. Königtümer · entspricht 1. Könige'],
  ['4Kgt', '4. Königtümer · entspricht 2. Könige'],
  ['1Par', '1. Paralipomenon · entspricht 1. Chronik'],
  ['2Par', '2. Paralipomenon · entspricht 2. Chronik'],
  ['2Esdr', '2. Esdras · umfasst Esra und Nehemia'],
  ['Jdt', 'Judit'],
  ['Tob', 'Tobit / Tobias'],
  ['1Makk', '1. Makkabäer'],
  ['2Makk', '2. Makkabäer'],
  ['4Makk', '4. Makkabäer'],
  ['Ijob / Job', 'Hiob / Ijob'],
  ['Ps', 'Psalmen · hier gilt die LXX-Zählung'],
  [
    'PsSal',
    'Psalmen Salomos · frühjüdische Vergleichsschrift; eigenständige Sammlung, nicht der biblische Psalter',
  ],
  ['Spr', 'Sprichwörter / Sprüche'],
  ['Ekk', 'Ekklesiastes · Kohelet / Prediger'],
  ['Weish', 'Weisheit Salomos'],
  ['Sir', 'Jesus Sirach'],
  ['Oden', 'Oden · Sammlung biblischer Lieder'],
  ['Jes', 'Jesaja'],
  ['Jer', 'Jeremia · Kapitelzählung kann abweichen'],
  ['Bar', 'Baruch'],
  ['Ez', 'Ezechiel / Hesekiel'],
  ['Dan', 'Daniel'],
  ['Hos', 'Hosea'],
  ['Joel', 'Joel'],
  ['Am', 'Amos'],
  ['Jona', 'Jona'],
  ['Mi', 'Micha'],
  ['Nah', 'Nahum'],
  ['Hab', 'Habakuk'],
  ['Hag', 'Haggai'],
  ['Sach', 'Sacharja'],
  ['Mal', 'Maleachi'],
  ['Soph', 'Sophonias / Zefanja'],
  ['Thr', 'Threni / Klagelieder'],
];

/** Every abbreviation and name of `lxxBookList`, each with the id of its book. */
export const lxxBookWords: readonly (readonly [word: string, id: string])[] = lxxBookList.flatMap(
  ([abbreviations, description]) => {
    const ids = abbreviations.split(' / ');
    const [names = ''] = description.split(' · ');
    return [...ids, ...names.split(' / ')].map((word) => [word, ids[0] ?? ''] as const);
  },
);

/** All books: transliteration and Greek name, then the German name and a note. */
export const lxxBookNameTable: readonly LxxBookRow[] = [
  ['Gen', 'Genesis (Γένεσις) · 1. Mose'],
  ['Ex', 'Exodos / Exodus (Ἔξοδος) · 2. Mose'],
  ['Lev', 'Leuitikon / Leviticus (Λευιτικόν) · 3. Mose'],
  ['Num', 'Arithmoi / Numeri (Ἀριθμοί) · 4. Mose'],
  ['Dtn', 'Deuteronomion / Deuteronomium (Δευτερονόμιον) · 5. Mose'],
  ['Jos', 'Iēsous Nauē (Ἰησοῦς Ναυῆ) · Josua, Sohn Nuns; hier nicht Jesus Christus'],
  ['Ri', 'Kritai / Iudices (Κριταί) · Richter; Textfassungen A/B getrennt'],
  ['Ruth', 'Routh (Ῥούθ) · Rut / Ruth'],
  ['1Kgt', 'Basileiōn A (Βασιλειῶν Αʹ) · 1. Königtümer = 1. Samuel'],
  ['2Kgt', 'Basileiōn B (Βασιλειῶν Βʹ) · 2. Königtümer = 2. Samuel'],
  ['3Kgt', 'Basileiōn G (Βασιλειῶν Γʹ) · 3. Königtümer = 1. Könige'],
  ['4Kgt', 'Basileiōn D (Βασιλειῶν Δʹ) · 4. Königtümer = 2. Könige'],
  ['1Par', 'Paraleipomenōn A / Paralipomenon (Παραλειπομένων Αʹ) · 1. Chronik'],
  ['2Par', 'Paraleipomenōn B / Paralipomenon (Παραλειπομένων Βʹ) · 2. Chronik'],
  [
    '1Esdr',
    'Esdras A (Ἔσδρας Αʹ) · 1. Esdras / griechischer Esra; eigenständige Schrift mit Stoff aus Chronik, Esra und Nehemia sowie zusätzlicher Erzählung',
  ],
  ['2Esdr', 'Esdras B (Ἔσδρας Βʹ) · 2. Esdras; umfasst Esra und Nehemia'],
  ['Est', 'Esthēr (Ἐσθήρ) · Ester / Esther; griechische Fassung mit zusätzlichen Abschnitten'],
  ['Jdt', 'Ioudith (Ἰουδίθ) · Judit / Judith'],
  [
    'Tob',
    'Tōbit / Tōbias (Τωβίτ / Τωβίας) · Tobit / Tobias; unterschiedliche griechische Fassungen',
  ],
  ['1Makk', 'Makkabaiōn A (Μακκαβαίων Αʹ) · 1. Makkabäer'],
  ['2Makk', 'Makkabaiōn B (Μακκαβαίων Βʹ) · 2. Makkabäer'],
  [
    '3Makk',
    'Makkabaiōn G (Μακκαβαίων Γʹ) · 3. Makkabäer; in vielen deutschen Bibeln nicht enthalten',
  ],
  [
    '4Makk',
    'Makkabaiōn D (Μακκαβαίων Δʹ) · 4. Makkabäer; im Anhang der Ausgabe, in vielen deutschen Bibeln nicht enthalten',
  ],
  ['Ijob / Job', 'Iōb (Ἰώβ) · Hiob / Ijob'],
  [
    'Ps',
    'Psalmoi (Ψαλμοί) · Psalmen; hier gilt die LXX-Zählung, einschließlich des zusätzlichen Psalms 151',
  ],
  [
    'Oden',
    'Ōdai (ᾨδαί) · Oden, Sammlung biblischer Lieder und Gebete; enthält auch das Gebet Manasses',
  ],
  ['Spr', 'Paroimiai / Proverbia (Παροιμίαι) · Sprichwörter / Sprüche Salomos'],
  ['Ekk', 'Ekklēsiastēs / Ecclesiastes (Ἐκκλησιαστής) · Kohelet / Prediger'],
  ['Hld / Cant', 'Asma asmatōn / Canticum canticorum (ᾎσμα ᾀσμάτων) · Hohelied / Hoheslied'],
  ['Weish', 'Sophia Salōmōnos (Σοφία Σαλωμῶνος) · Weisheit Salomos'],
  [
    'Sir',
    'Sophia Sirach (Σοφία Σιράχ) · Jesus Sirach / Sirach; auch Ecclesiasticus genannt, nicht mit Ekklesiastes verwechseln',
  ],
  [
    'PsSal',
    'Psalmoi Salōmōntos (Ψαλμοὶ Σαλωμῶντος) · Psalmen Salomos; eigenständige frühjüdische Sammlung, nicht der biblische Psalter',
  ],
  ['Hos', 'Ōsēe / Osee (Ὡσηέ) · Hosea'],
  ['Am', 'Amōs (Ἀμώς) · Amos'],
  ['Mi', 'Michaias (Μιχαίας) · Micha'],
  ['Joel', 'Iōēl (Ἰωήλ) · Joel / Joël'],
  ['Ob / Abd', 'Abdias (Ἀβδίας) · Obadja'],
  ['Jona', 'Iōnas (Ἰωνᾶς) · Jona'],
  ['Nah', 'Naoum (Ναούμ) · Nahum'],
  ['Hab', 'Ambakoum / Habacuc (Ἀμβακούμ) · Habakuk'],
  ['Soph', 'Sophonias (Σοφονίας) · Zefanja / Zephanja'],
  ['Hag', 'Aggaios / Aggaeus (Ἀγγαῖος) · Haggai'],
  ['Sach', 'Zacharias (Ζαχαρίας) · Sacharja'],
  ['Mal', 'Malachias (Μαλαχίας) · Maleachi'],
  ['Jes', 'Ēsaias / Isaias (Ἠσαΐας) · Jesaja'],
  ['Jer', 'Ieremias (Ἰερεμίας) · Jeremia; Kapitelzählung kann abweichen'],
  ['Bar', 'Barouch (Βαρούχ) · Baruch'],
  ['Thr', 'Thrēnoi / Threni (Θρῆνοι) · Klagelieder Jeremias'],
  [
    'EpJer',
    'Epistolē Ieremiou (Ἐπιστολὴ Ἰερεμίου) · Brief Jeremias; in manchen deutschen Ausgaben Baruch 6',
  ],
  ['Ez', 'Iezekiēl (Ἰεζεκιήλ) · Ezechiel / Hesekiel'],
  ['Dan', 'Daniēl (Δανιήλ) · Daniel; OG und Theodotion/TH getrennt'],
  ['Sus', 'Sousanna (Σουσάννα) · Susanna; Daniel-Zusatz, oft Daniel 13; OG und TH getrennt'],
  [
    'Bel',
    'Bēl kai Drakōn (Βὴλ καὶ Δράκων) · Bel und der Drache; Daniel-Zusatz, oft Daniel 14; OG und TH getrennt',
  ],
];
