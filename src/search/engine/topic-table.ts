/** An everyday worry or question and a few verses that speak to it. */
export interface SearchTopic {
  id: string;
  label: string;
  /** Joined by commas. "sorg*" is a word start; several words are a phrase, which counts more. */
  terms: string;
  /** The best first. */
  verses: string;
}

/** Where two topics fit a question equally well, the earlier one goes first. */
export const searchTopics: readonly SearchTopic[] = [
  {
    id: 'worry',
    label: 'Angst und Sorgen',
    terms: 'angst, ängst*, sorg*, furcht, fürcht*, panik, beunruhigt, zukunftsangst',
    verses: 'php 4,6; 1pe 5,7; mat 6,34; jhn 14,27',
  },
  {
    id: 'forgive',
    label: 'Vergeben und Vergebung',
    terms: 'vergeb*, verzeih*, nachtragend, nachtragen, schuldgefühle, schuldig',
    verses: 'eph 4,32; col 3,13; 1jn 1,9; mat 18,21',
  },
  {
    id: 'pray',
    label: 'Beten und Hilfe suchen',
    terms: 'beten, bete, betet, gebet*, fürbitte, bitte gott',
    verses: 'mat 6,9; rom 8,26; php 4,6; 1jn 5,14',
  },
  {
    id: 'hope',
    label: 'Hoffnung und Zuversicht',
    terms: 'hoffnung*, hoffnungslos, zuversicht, verzweif*, aussichtslos, mutlos, aufgeben',
    verses: 'rom 15,13; heb 10,23; 1pe 1,3; 2co 4,16',
  },
  {
    id: 'grief',
    label: 'Trauer und Trost',
    terms:
      'trauer*, trauern, trauere, tröst*, trost, weinen, weine, verstorben*, gestorben, verlust',
    verses: '2co 1,4; mat 5,4; 1th 4,13; rev 21,4',
  },
  {
    id: 'alone',
    label: 'Alleinsein und Beistand',
    terms:
      'einsam*, allein gelassen, alleingelassen, verlassen fühlen, verlassen fühle, niemand ist da, allein sein, alleine, ich bin allein, fühle mich allein, niemand versteht mich',
    verses: 'heb 13,5; 2ti 4,16; 2ti 4,17; jhn 14,18',
  },
  {
    id: 'patience',
    label: 'Geduld und Ausharren',
    terms: 'geduld*, ungeduld*, ausharr*, durchhalten, ausdauer',
    verses: 'jas 1,3; rom 5,3; heb 12,1; jas 5,7',
  },
  {
    id: 'wisdom',
    label: 'Weisheit und Entscheidungen',
    terms: 'weisheit, weise, entscheid*, orientierung, ratlos, richtig handeln',
    verses: 'jas 1,5; jas 3,17; rom 12,2; eph 5,17',
  },
  {
    id: 'trust',
    label: 'Glauben, Vertrauen und Zweifel',
    terms:
      'glauben, glaube, glaubenszweifel, vertrau*, zweifel, zweifeln, zweifle, zweifelt, zweifelst, zweifelnd, zweifler, unglaube, unglauben, ungläubig',
    verses: 'mrk 9,24; heb 11,1; rom 10,17; jhn 20,29',
  },
  {
    id: 'love',
    label: 'Liebe zum Nächsten',
    terms: 'liebe, lieben, liebt, nächstenliebe, mitmensch*, lieblos*',
    verses: 'jhn 13,34; 1co 13,4; 1jn 3,18; rom 13,10',
  },
  {
    id: 'enemies',
    label: 'Feinde lieben und auf Vergeltung verzichten',
    terms: 'feind*, rache, rächen, vergelt*, hass, hasse, hassen',
    verses: 'mat 5,44; rom 12,19; rom 12,21; luk 6,27',
  },
  {
    id: 'peace',
    label: 'Streit und Versöhnung',
    terms: 'streit*, konflikt*, versöhn*, frieden, friedlich, zerstritten',
    verses: 'mat 5,23; mat 5,24; rom 12,18; eph 4,3',
  },
  {
    id: 'anger',
    label: 'Zorn und Selbstbeherrschung',
    terms: 'zorn*, wut, wütend, ärger, aufregen, selbstbeherrsch*',
    verses: 'jas 1,19; jas 1,20; eph 4,26; gal 5,23',
  },
  {
    id: 'temptation',
    label: 'Versuchung widerstehen',
    terms: 'versuchung*, verführt, verführ*, widerstehen, rückfall, sucht, süchtig',
    verses: '1co 10,13; jas 1,14; mat 26,41; heb 4,15',
  },
  {
    id: 'conscience',
    label: 'Gewissen und Rücksicht',
    terms: 'gewissen*, rücksicht*, anstoss, anstoß, götzenopfer*',
    verses: 'rom 14,13; 1co 8,9; 1co 10,25; 1co 10,29',
  },
  {
    id: 'wealth',
    label: 'Geld, Besitz und Zufriedenheit',
    terms:
      'geld, reich, reiche, reichtum, besitz, habgier*, gier, zufrieden*, materialismus, vermögen',
    verses: '1ti 6,6; 1ti 6,10; mat 6,24; luk 12,15',
  },
  {
    id: 'help',
    label: 'Bedürftigen helfen und teilen',
    terms: 'armut, arme, armen, bedürftig*, spenden, wohltätig*, hilfsbereit*, hungrig, hunger',
    verses: 'jas 2,15; jas 2,16; 1jn 3,17; 2co 9,7',
  },
  {
    id: 'work',
    label: 'Arbeit und Verantwortung',
    terms: 'arbeit*, beruf, berufsalltag, faul*, fleiss*, fleiß*, verantwortung',
    verses: 'col 3,23; eph 4,28; 2th 3,10; 1th 4,11',
  },
  {
    id: 'thanks',
    label: 'Dankbarkeit',
    terms: 'dank*, undank*',
    verses: '1th 5,18; col 3,17; eph 5,20',
  },
  {
    id: 'joy',
    label: 'Freude',
    terms: 'freude, freuen, fröhlich*, froh, glücklich',
    verses: 'php 4,4; jhn 15,11; rom 12,12',
  },
  {
    id: 'humility',
    label: 'Demut statt Überheblichkeit',
    terms: 'demut, demütig*, stolz, hochmut, überheblich*, angeben, selbstüberschätzung',
    verses: 'php 2,3; 1pe 5,5; luk 18,14; rom 12,3',
  },
  {
    id: 'speech',
    label: 'Worte, Lügen und Zuhören',
    terms:
      'lüg*, lüge, läster*, klatsch, tratsch, zuhören, zunge, verletzende worte, üble nachrede',
    verses: 'eph 4,25; eph 4,29; jas 3,5; jas 1,19',
  },
  {
    id: 'resurrection',
    label: 'Tod und Auferstehung',
    terms: 'aufersteh*, auferweck*, tote, toten, tod, sterben, nach dem leben',
    verses: 'jhn 11,25; 1co 15,20; 1co 15,22; 1th 4,16',
  },
  {
    id: 'life',
    label: 'Ewiges Leben',
    terms: 'ewiges leben, ewigen leben, ewigkeit, unsterblich*',
    verses: 'jhn 3,16; jhn 17,3; rom 6,23; 1co 15,53',
  },
  {
    id: 'prison',
    label: 'Paulus in Gefangenschaft',
    terms: 'gefängnis, gefangen*, fessel*, gebunden, haft, eingesperrt, ketten',
    verses: 'col 4,3; php 1,13; act 28,20; 2ti 2,9',
  },
  {
    id: 'unity',
    label: 'Zusammenhalt in der Versammlung',
    terms: 'einheit, zusammenhalt, versammlung, gemeinde, gemeinschaft, spaltung*',
    verses: '1co 1,10; eph 4,3; heb 10,25; act 2,42',
  },
  {
    id: 'gifts',
    label: 'Gaben und gegenseitiges Dienen',
    terms: 'gaben, begabung*, talent*, geistliche gaben, dienen, dienst',
    verses: '1co 12,7; rom 12,6; 1pe 4,10',
  },
  {
    id: 'marriage',
    label: 'Ehe und Treue',
    terms:
      'ehe, ehemann, ehefrau, ehebruch, ehepartner, verheiratet, heiraten, scheidung, scheiden',
    verses: 'eph 5,25; 1co 7,3; mat 19,6; heb 13,4',
  },
  {
    id: 'family',
    label: 'Eltern und Kinder',
    terms: 'familie, eltern, kinder, kind, erziehung, erzieh*, vater, mutter',
    verses: 'eph 6,1; eph 6,4; col 3,21; mrk 10,14',
  },
  {
    id: 'persecution',
    label: 'Leiden und Verfolgung',
    terms: 'leiden, leid, verfolg*, bedräng*, verhöhnt, verspottet, ungerecht behandelt, mobbing',
    verses: '1pe 4,16; mat 5,11; rom 8,18; 2ti 3,12',
  },
  {
    id: 'baptism',
    label: 'Taufe und neues Leben',
    terms: 'tauf*, getauft',
    verses: 'rom 6,3; rom 6,4; gal 3,27; act 2,38',
  },
  {
    id: 'new-life',
    label: 'Neu geboren werden',
    terms: 'wiedergeburt, wiedergeboren, neu geboren, neues leben',
    verses: 'jhn 3,3; 1pe 1,23; 2co 5,17',
  },
  {
    id: 'supper',
    label: 'Das Mahl des Herrn',
    terms: 'abendmahl, herrenmahl, mahl des herrn, brotbrechen, brot brechen, gedächtnismahl',
    verses: '1co 11,23; 1co 11,24; 1co 11,25; luk 22,19',
  },
  {
    id: 'follow',
    label: 'Jesus nachfolgen',
    terms: 'nachfolg*, jünger, jüngerschaft, jesus folgen, kreuz tragen',
    verses: 'luk 9,23; jhn 8,31; mrk 10,21; mat 11,29',
  },
  {
    id: 'truth',
    label: 'Wahrheit und Prüfung von Aussagen',
    terms: 'wahrheit, wahr, prüfen, prüfung, falschlehr*, irreführ*, irrtum',
    verses: '1th 5,21; 1jn 4,1; act 17,11; jhn 8,32',
  },
  {
    id: 'works',
    label: 'Glauben und Handeln',
    terms:
      'gute werke, guten werken, glaube ohne werke, glauben ohne werke, glauben und werke, taten, nur glauben',
    verses: 'jas 2,17; eph 2,8; eph 2,10; tit 3,8',
  },
  {
    id: 'rest',
    label: 'Ruhe und Entlastung',
    terms:
      'erschöpf*, müde, überlast*, überforder*, ruhe, ausruhen, burnout, kraftlos, last, keine kraft, schaffe es nicht mehr',
    verses: 'mat 11,28; mrk 6,31; 2co 12,9; gal 6,2',
  },
];
