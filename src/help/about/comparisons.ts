/** A place where the New Testament meets the wording of the Septuagint or of the masoretic text. */
export interface LxxEvidenceComparison {
  id: string;
  /** The New Testament passages as shown. */
  nt: string;
  /** The same, verse by verse. */
  ntIds: readonly string[];
  /** The Old Testament passage, in both countings where they differ. */
  at: string;
  /** What each text says at the decisive point, in our words. */
  mt: string;
  lxx: string;
  connection: string;
  /** Book and chapter in the counting of the Greek text. */
  greekChapter: string;
  /** Book in the Hebrew order and chapter in the Hebrew counting, two digits each. */
  hebrewChapter: string;
}

export const lxxEvidenceComparisons: readonly LxxEvidenceComparison[] = [
  {
    id: 'virgin',
    nt: 'Mt 1,23',
    ntIds: ['mat-1-23'],
    at: 'Jes 7,14',
    mt: 'Eine junge Frau wird schwanger.',
    lxx: 'Die Jungfrau wird schwanger.',
    connection:
      'Matthäus führt den Vers mit dem griechischen Wort für „Jungfrau“ an. Das hebräische Wort nennt eine junge Frau und sagt darüber nichts.',
    greekChapter: 'ISA.7',
    hebrewChapter: '1007',
  },
  {
    id: 'nations-name',
    nt: 'Mt 12,21',
    ntIds: ['mat-12-21'],
    at: 'Jes 42,4',
    mt: 'Die Inseln warten auf seine Weisung.',
    lxx: 'Auf seinen Namen werden Völker hoffen.',
    connection:
      'Der Schluss des langen Zitats stimmt mit der LXX überein. „Name“ und „Völker“ stehen im MT an dieser Stelle nicht.',
    greekChapter: 'ISA.42',
    hebrewChapter: '1042',
  },
  {
    id: 'closed-eyes',
    nt: 'Mt 13,14–15; Apg 28,26–27',
    ntIds: ['mat-13-14', 'mat-13-15', 'acts-28-26', 'acts-28-27'],
    at: 'Jes 6,9–10',
    mt: 'Der Prophet bekommt den Auftrag, das Herz des Volkes stumpf zu machen.',
    lxx: 'Das Herz des Volkes ist stumpf geworden; es hat selbst die Augen geschlossen.',
    connection:
      'Beide Stellen beschreiben wie die LXX, was mit dem Volk geschehen ist. Im MT ist es ein Befehl an Jesaja.',
    greekChapter: 'ISA.6',
    hebrewChapter: '1006',
  },
  {
    id: 'vain-worship',
    nt: 'Mt 15,8–9; Mk 7,6–7',
    ntIds: ['mat-15-8', 'mat-15-9', 'mrk-7-6', 'mrk-7-7'],
    at: 'Jes 29,13',
    mt: 'Ihre Ehrfurcht vor mir ist ein angelerntes Gebot von Menschen.',
    lxx: 'Vergeblich verehren sie mich und lehren dabei Gebote von Menschen.',
    connection:
      'Auf das „vergeblich“ und auf das Lehren kommt es im Gespräch mit den Pharisäern an. Beides steht so nur in der LXX.',
    greekChapter: 'ISA.29',
    hebrewChapter: '1029',
  },
  {
    id: 'praise',
    nt: 'Mt 21,16',
    ntIds: ['mat-21-16'],
    at: 'Ps 8,3 (in manchen Ausgaben 8,2)',
    mt: 'Aus dem Mund von Kindern hast du eine Macht gegründet.',
    lxx: 'Aus dem Mund von Unmündigen und Säuglingen hast du dir Lob bereitet.',
    connection:
      'Jesus antwortet damit auf die Kinder, die im Tempel rufen. Von Lob spricht der Vers in der LXX; im MT steht ein Wort für Kraft oder Macht.',
    greekChapter: 'PSA.8',
    hebrewChapter: '2608',
  },
  {
    id: 'salvation',
    nt: 'Lk 3,6',
    ntIds: ['luk-3-6'],
    at: 'Jes 40,5',
    mt: 'Alle Menschen miteinander werden es sehen.',
    lxx: 'Alle Menschen werden die Rettung Gottes sehen.',
    connection:
      'Lukas führt das Zitat bis zu „Rettung Gottes“ weiter. Diese Worte hat nur die LXX.',
    greekChapter: 'ISA.40',
    hebrewChapter: '1040',
  },
  {
    id: 'blind',
    nt: 'Lk 4,18',
    ntIds: ['luk-4-18'],
    at: 'Jes 61,1',
    mt: 'Den Gefesselten wird Befreiung ausgerufen.',
    lxx: 'Blinden wird ausgerufen, dass sie wieder sehen.',
    connection:
      'Die Blinden in der Lesung von Nazareth stammen aus der LXX. Die Worte von den Zerschlagenen danach stehen in Jesaja 58,6.',
    greekChapter: 'ISA.61',
    hebrewChapter: '1061',
  },
  {
    id: 'lord-address',
    nt: 'Joh 12,38; Röm 10,16',
    ntIds: ['john-12-38', 'rom-10-16'],
    at: 'Jes 53,1',
    mt: 'Wer hat geglaubt, was er von uns hörte?',
    lxx: 'Herr, wer hat geglaubt, was er von uns hörte?',
    connection:
      'Johannes und Paulus beginnen beide mit der Anrede „Herr“. Im MT fehlt sie; sonst lautet die Frage gleich.',
    greekChapter: 'ISA.53',
    hebrewChapter: '1053',
  },
  {
    id: 'tongue-hope',
    nt: 'Apg 2,26',
    ntIds: ['acts-2-26'],
    at: 'Ps 16,9 / LXX Ps 15,9',
    mt: 'Meine Ehre jubelt, und mein Leib wohnt in Sicherheit.',
    lxx: 'Meine Zunge jubelte, und mein Leib wird voll Hoffnung ruhen.',
    connection:
      'Petrus spricht an Pfingsten von der Auferstehung und führt den Psalm mit „Zunge“ und „Hoffnung“ an, wie ihn die LXX hat.',
    greekChapter: 'PSA.15',
    hebrewChapter: '2616',
  },
  {
    id: 'seventy-five',
    nt: 'Apg 7,14',
    ntIds: ['acts-7-14'],
    at: 'Gen 46,27',
    mt: 'Zum Haus Jakobs gehören 70 Menschen.',
    lxx: 'Zum Haus Jakobs gehören 75 Menschen.',
    connection:
      'Stephanus nennt 75. Das ist kein Fehler des Neuen Testaments, sondern die Zahl der griechischen Überlieferung.',
    greekChapter: 'GEN.46',
    hebrewChapter: '0146',
  },
  {
    id: 'humiliation',
    nt: 'Apg 8,32–33',
    ntIds: ['acts-8-32', 'acts-8-33'],
    at: 'Jes 53,7–8',
    mt: 'Aus Bedrängnis und Gericht wurde er weggenommen.',
    lxx: 'Als er erniedrigt war, wurde das Urteil über ihn aufgehoben.',
    connection:
      'Der Hofbeamte aus Äthiopien liest den Abschnitt, und Lukas gibt ihn fast Wort für Wort nach der LXX wieder.',
    greekChapter: 'ISA.53',
    hebrewChapter: '1053',
  },
  {
    id: 'nations-seek',
    nt: 'Apg 15,16–17',
    ntIds: ['acts-15-16', 'acts-15-17'],
    at: 'Am 9,11–12',
    mt: 'Israel soll den Rest Edoms und alle Völker in Besitz nehmen.',
    lxx: 'Die übrigen Menschen und alle Völker sollen suchen.',
    connection:
      'Jakobus begründet mit dem Vers, dass Menschen aus allen Völkern dazugehören. So lässt er sich nach der LXX lesen; wen sie suchen, sagt erst die Apostelgeschichte: den Herrn.',
    greekChapter: 'AMO.9',
    hebrewChapter: '1509',
  },
  {
    id: 'among-nations',
    nt: 'Röm 2,24',
    ntIds: ['rom-2-24'],
    at: 'Jes 52,5',
    mt: 'Mein Name wird immerfort gelästert, den ganzen Tag.',
    lxx: 'Euretwegen wird mein Name immerfort unter den Völkern gelästert.',
    connection:
      'Für Paulus zählt, wessen Schuld es ist und wer es hört. „Euretwegen“ und „unter den Völkern“ stehen nur in der LXX.',
    greekChapter: 'ISA.52',
    hebrewChapter: '1052',
  },
  {
    id: 'not-ashamed',
    nt: 'Röm 9,33; 10,11; 1 Petr 2,6',
    ntIds: ['rom-9-33', 'rom-10-11', '1pe-2-6'],
    at: 'Jes 28,16',
    mt: 'Wer glaubt, hat keine Eile.',
    lxx: 'Wer an ihn glaubt, wird nicht beschämt werden.',
    connection:
      'Paulus und Petrus beziehen den Eckstein auf Christus: Wer „an ihn“ glaubt, wird nicht beschämt. Beides folgt der LXX.',
    greekChapter: 'ISA.28',
    hebrewChapter: '1028',
  },
  {
    id: 'rule-hope',
    nt: 'Röm 15,12',
    ntIds: ['rom-15-12'],
    at: 'Jes 11,10',
    mt: 'Die Wurzel Isais steht als Feldzeichen da, und die Völker fragen nach ihr.',
    lxx: 'Er steht auf, um über Völker zu herrschen, und Völker hoffen auf ihn.',
    connection:
      'Paulus spricht im Zusammenhang von der Hoffnung der Völker. Dieses Wort findet er in der LXX.',
    greekChapter: 'ISA.11',
    hebrewChapter: '1011',
  },
  {
    id: 'covenant',
    nt: 'Hebr 8,9',
    ntIds: ['heb-8-9'],
    at: 'Jer 31,32 / LXX Jer 38,32',
    mt: 'Sie brachen den Bund, obwohl ich ihr Herr (oder: ihr Ehemann) war.',
    lxx: 'Sie blieben nicht bei meinem Bund, und ich kümmerte mich nicht um sie.',
    connection:
      'Der Hebräerbrief führt die Verheißung vom neuen Bund fast wörtlich nach der LXX an. Manche hebräischen Ausgaben zählen den Vers um eins niedriger, als 31,31.',
    greekChapter: 'JER.38',
    hebrewChapter: '1131',
  },
  {
    id: 'enoch',
    nt: 'Hebr 11,5',
    ntIds: ['heb-11-5'],
    at: 'Gen 5,24',
    mt: 'Henoch ging mit Gott; dann war er nicht mehr da, denn Gott nahm ihn.',
    lxx: 'Henoch gefiel Gott, und man fand ihn nicht mehr, weil Gott ihn fortgeholt hatte.',
    connection:
      'Der Hebräerbrief erklärt den Glauben Henochs daran, dass er Gott gefiel. Das sagt der Vers in der LXX.',
    greekChapter: 'GEN.5',
    hebrewChapter: '0105',
  },
  {
    id: 'staff',
    nt: 'Hebr 11,21',
    ntIds: ['heb-11-21'],
    at: 'Gen 47,31',
    mt: 'Israel verneigt sich zum Kopfende des Bettes hin.',
    lxx: 'Israel verneigt sich über die Spitze seines Stabes.',
    connection:
      'Bett und Stab haben im Hebräischen dieselben Konsonanten. Die LXX las sie als „Stab“, die späteren Vokalzeichen des MT als „Bett“. Der Hebräerbrief hat den Stab.',
    greekChapter: 'GEN.47',
    hebrewChapter: '0147',
  },
  {
    id: 'discipline',
    nt: 'Hebr 12,6',
    ntIds: ['heb-12-6'],
    at: 'Spr 3,12',
    mt: 'Der Herr weist zurecht wie ein Vater den Sohn, den er gern hat.',
    lxx: 'Der Herr schlägt jeden Sohn, den er annimmt.',
    connection:
      'Das harte Wort vom Schlagen stammt aus der LXX. Im MT steht dort der Vergleich mit einem Vater.',
    greekChapter: 'PRO.3',
    hebrewChapter: '2803',
  },
  {
    id: 'proud',
    nt: 'Jak 4,6; 1 Petr 5,5',
    ntIds: ['jas-4-6', '1pe-5-5'],
    at: 'Spr 3,34',
    mt: 'Über Spötter spottet er, den Demütigen gibt er Gunst.',
    lxx: 'Den Überheblichen stellt der Herr sich entgegen, den Demütigen gibt er Gnade.',
    connection:
      'Jakobus und Petrus führen den Satz fast wörtlich nach der LXX an; nur sagen beide „Gott“ statt „der Herr“.',
    greekChapter: 'PRO.3',
    hebrewChapter: '2803',
  },
];
