/**
 * What readers look for in words that the text doesn't use: worries, occasions, questions of faith
 * and of facts, passages by their names. Each row has a name, which readers see as "Thematischer
 * Vorschlag", the terms that lead to it and after "=" the verses that speak to it, the best first.
 *
 * A term is found where all its words are asked for, in any order and form: "kind" is "Kinder",
 * too. A term of a single word counts most as it is written. "tod/sterben" is one word or the other,
 * "krank*" a word start of at least three letters, and "gnade!" the word alone: a longer question
 * that has it is about something else. "chef?" counts for nobody who tells of himself: "Mein Chef ist
 * krank" is about illness. A word in quotation marks has no other forms: who wants to "sterben" mourns
 * nobody. Write a row for everybody who has the question, never for one query.
 */
export const everydayTopics = `
  Krankheit: krank*, krebs, chemo*, diagnose*, aids, hiv, parkinson, epilepsie, spital, demenz*,
    alzheimer, corona*, grippe, ansteckung, tumor*, chronisch*, schlaganfall, herzinfarkt, dement*,
    schmerzen ständig/immer/jeden/halte, ist krank, ist/liegt krankenhaus, schmerzen tag/nacht,
    asthma, sklerose, migräne, rheuma, tinnitus
    = jas 5,14; jas 5,15; 2co 12,9; mat 8,17; 3jn 1,2
  Vor einer Operation: operation*, operiert, op, narkose*, vollnarkose, eingriff, untersuchung*,
    arzttermin, zahnarzt*, krankenhaus morgen/angst, befund
    = jhn 14,27; 1pe 5,7; php 4,6; rom 8,38; rom 14,8; mat 28,20
  Schwer krank: unheilbar*, todkrank, sterbenskrank, metastasen, ich muss/werde sterben, bald
    sterben, nur noch wochen/monate leben, noch zwei/drei/vier/fünf/sechs wochen/monate leben,
    vater/mutter/papa/mama/opa/oma/mann/sohn/tochter/freund/freundin noch zwei/drei/vier/fünf/sechs
    wochen/monate leben, ärzte können nichts, bösartig, endstadium, allein/einsam "sterben", ich
    "sterbe" sagen/sage/erkläre/erzähle/zurück/hinterlasse/klein
    = rom 8,38; jhn 14,2; rom 14,8; 2co 4,16; jhn 11,25; rev 21,4
  Sterben und was danach kommt: hoffnung tod/sterben, nach tod/sterben, leben nach tod, jenseits,
    sterbebett, todesangst, angst/fürchte tod/sterben, wo tote/verstorbene
    = jhn 11,25; luk 23,43; 1th 4,14; 2co 5,8; php 1,23; heb 9,27
  Trost in der Trauer: beerdigung*, trauerfeier*, trauerspr*, trauerkarte*, kondolenz*, grabstein,
    grabrede*, abdankung, todesfall, todesanzeige, hinterbliebene, witwer!, traueranzeige*,
    verwitwet*
    = jhn 11,25; rev 21,4; 1th 4,14; jhn 14,2; 2co 1,4; rom 14,8
  Der Himmel: wie/was himmel aussehen/sieht, himmel kommen, paradies wo/was
    = jhn 14,2; rev 21,4; luk 23,43; php 3,20; 1co 2,9
  Hölle und ewige Strafe: höllenfeuer, ewige strafe/qual, hölle!, verdammnis!, hölle
    was/wer/wie/gibt/ewig/himmel/verdammnis
    = mat 25,46; mat 10,28; rev 20,15; 2th 1,9; mrk 9,43
  Angst vor der Hölle: angst hölle/verdammnis/gericht/richter/strafe, komme/muss ich hölle, ich
    verdammt
    = rom 8,1; jhn 5,24; 1jn 4,18; jhn 3,17; jhn 6,37
  Fegefeuer: fegefeuer
    = 1co 3,15; 1co 3,13; heb 9,27
  Schuld und Vergebung: ich habe/hab gesündigt, ich bin schuldig!, ich bereue!, schuldgefühl*,
    schlechtes gewissen, gewissensbisse, schämen, ich schäme mich!, scham, reue, selbstvorwürfe,
    selbst vergeben/verzeihen, mir nicht vergeben/verzeihen, schuld
    los/loswerden/quält/drückt/lastet/geladen, gott vergibt/verzeiht, ich gott/jesus
    verflucht/beleidigt/verleugnet, ich habe/hab heiligen geist gelästert, ich sünde heiligen geist
    begangen, angst sünde heiligen geist, ich unvergebbare sünde, schäme mich getan/gemacht, ich
    böse/schlecht mensch
    = 1jn 1,9; rom 8,1; 1jn 3,20; heb 10,22; act 3,19
  Schuld gegenüber anderen: habe/hab
    verletzt/geschadet/überfahren/verursacht/geschlagen/betrogen/gelogen/belogen/angelogen/bestohlen/getötet/umgebracht,
    habe/hab menschen/jemanden/kind/frau/mann
    überfahren/getötet/verletzt/umgebracht/geschlagen/betrogen/belogen, bin schuld, unfall
    schuld/verursacht, schlimmes/schreckliches/dummes getan, mist/scheiße gebaut, wiedergutmachen,
    wiedergutmachung, sich/mich entschuldigen, um verzeihung bitten, viel/alles falsch/kaputt
    gemacht, habe/hab gestohlen/geklaut/angeschrien, habe/hab ehe gebrochen, habe/hab ehebruch
    begangen, fremdgegangen/betrogen bereue, ich familie/ehe kaputt/zerstört
    = 1jn 1,9; 1jn 3,20; rom 8,1; mat 5,24; luk 15,20; luk 19,8
  Geld zum Leben: geldsorgen, geldnot, geldprobleme, verschuldet, finanz*, pleite, insolvenz, miete,
    existenzangst, existenzängste, sorgen geld, kein geld, keine wohnung, wohnungssuche, wohnung
    suche/finden/bekommen, habe/haben/angst/sorgen/hilfe/raus/bank/drücken/erdrücken/wachsen
    schulden*, mein/meine hat schulden*, ich/wir kein essen, geld reicht nicht, geld
    monat/monatsende, nicht bezahlen/leisten kann/können, bank will geld/haus/hof,
    gerichtsvollzieher, pfändung, missernte, ernteausfall, tierseuche, hof/betrieb
    wirft/aufgeben/verkaufen/verlieren, meine/unsere kinder nichts/kein essen, kein geld
    essen/strom/heizung, strom/gas abgestellt, zwangsräumung, räumungsklage, hartz, bürgergeld,
    sozialhilfe
    = mat 6,25; mat 6,33; php 4,19; mat 6,32; 1ti 6,8
  Arbeit suchen und verlieren: arbeitslos*, kündigung, gekündigt, jobverlust, stellenverlust,
    stellensuche, jobsuche, bewerbung*, job/stelle/arbeit/arbeitsplatz verloren, keine/keinen
    job/stelle/arbeit finden, ich suche arbeit!, keine/keinen job/stelle/arbeit mehr, fristlos
    entlassen
    = mat 6,33; 1pe 5,7; php 4,19; php 4,6; heb 13,5
  Arbeit und Beruf: job, chef?, kollege?, kollegin?, arbeitsplatz, büro, feierabend, karriere
    = col 3,23; eph 6,7; 1th 4,11; 2th 3,10
  Streit in der Ehe: eheprobleme, ehekrise, ehestreit, ehekrach, ehekonflikt, beziehungsprobleme,
    beziehungskrise, streit ehe/partner/ehemann/ehefrau/mann/frau
    = col 3,13; eph 4,26; col 3,19; eph 5,25; 1pe 3,7; eph 5,33
  Trennung und Scheidung: scheiden lassen, geschieden!, wiederheirat*, scheidung*!, wieder heiraten
    = mat 19,6; mat 19,9; 1co 7,10; 1co 7,11; mrk 10,11
  Hochzeit und Trauung: trauspruch, trausprüche, trauung*, trauvers, verlobung*, haben/sind/bin
    verlobt, hochzeitsspr*, hochzeitsvers*, hochzeitstag, brautpaar, eheversprechen,
    vers/bibelvers/spruch hochzeit, standesamt, sohn/tochter/kind/enkel/enkelin/bruder/schwester
    heiratet, silberhochzeit, goldene hochzeit, gemeinsam/zusammen alt, zweit leben, "wir"
    "heiraten", jahre verheiratet
    = 1co 13,7; col 3,14; 1co 16,14; 1jn 4,16; eph 5,31; mat 19,6
  Sexualität: sex, sexualität, geschlechtsverkehr, porno*, onanie, masturbation, selbstbefriedigung,
    prostitution
    = 1co 6,18; 1th 4,3; heb 13,4; 1co 7,2; mat 5,28; 1co 6,13
  Zusammenleben und Sex vor der Ehe: sex vor ehe/hochzeit, vorehelich*, unverheiratet zusammen*,
    zusammenziehen, wilde ehe
    = 1co 7,2; heb 13,4; 1th 4,3; 1co 6,18; 1co 7,9
  Untreue: fremdgehen, fremdgegangen, seitensprung, affäre, untreue!
    = 1jn 1,9; heb 13,4; mat 5,28; mat 19,9; 1co 6,18
  Betrogen werden: mich betrügt/hintergeht/hintergangen/belügt, betrogen
    worden/wurde/geld/ersparnisse, mann/frau/ehemann/ehefrau/partner/partnerin/freund/freundin
    fremdgegangen/fremdgehen/fremd/affäre/untreu, vertrauen missbraucht/zerstört/gebrochen
    = 1pe 5,7; 2co 4,9; jhn 14,27; rom 12,19; mat 11,28; mat 18,21
  Homosexualität: homosexu*, gleichgeschlechtlich*, queer, schwul!, lesbisch!, schwul/lesbisch
    darf/sünde/verboten/erlaubt, schwul/lesbisch sein!
    = rom 1,27; 1co 6,9; 1ti 1,10; rom 1,26
  Von Gott angenommen: ich schwul/lesbisch/bisexuell/trans, sohn/tochter/kind/bruder/schwester
    schwul/lesbisch/trans, coming out, gott liebt/mag/hasst schwul*/lesb*/homosexuelle/trans,
    schwul/lesbisch/trans christ/glaube/gemeinde/kirche, gemeinde/kirche
    ausgeschlossen/rausgeworfen/rausgeschmissen, transgender, transsexuell*
    = jhn 6,37; 1jn 3,1; rom 8,38; luk 12,7; 1jn 4,16
  Ledig sein: single*, alleinstehend, ledig, zölibat, ehelos*
    = 1co 7,8; 1co 7,32; 1co 7,7; mat 19,12
  Kinder erziehen: kindererziehung, erziehen, pubertät, teenager, trotzphase
    = eph 6,4; col 3,21; eph 6,1; 2ti 3,15
  Sorge um die Kinder: angst/sorge um sohn/tochter/kind/enkel/enkelin, sohn/tochter/kind falsche
    freunde, sohn/tochter/kind abgerutscht/abwege/kriminell/sorgenkind
    = 1pe 5,7; luk 15,20; php 4,6; mat 7,11; mat 18,14
  Wenn Kinder oder Eltern sich abwenden: kontakt abgebrochen, kontaktabbruch, funkstille, kontakt
    sohn/tochter/kind/enkel/eltern/mutter/vater/bruder/schwester/familie,
    sohn/tochter/kind/enkel/eltern/mutter/vater/bruder/schwester/familie nicht mehr
    redet/spricht/meldet/besucht/sehen, kinder/sohn/tochter/enkel besuchen/melden mich/sich
    nicht/nie, kinder/sohn/tochter/eltern/familie nichts mir wissen, mein/meine vater/mutter/eltern
    redet/spricht nicht mir, sohn/tochter/kind/enkel/eltern/mutter/vater/familie
    verstoßen/entfremdet, kinder/sohn/tochter/enkel rufen nie/nicht, sohn/tochter/kind
    wochenende/sorgerecht, jugendamt
    = luk 15,20; 1pe 5,7; rom 12,18; 1co 13,7; mat 18,14
  Wenn Eltern sich trennen: eltern/mama/papa getrennt/scheiden/ausgezogen/streiten, vater/mutter
    ausgezogen, vater/mutter/mama/papa uns/mich verlassen
    = jhn 14,18; mat 18,10; 1pe 5,7; jhn 14,27; rom 8,38
  Erschöpfte Eltern: alleinerziehend*, allein kind, kind/baby schreit/anstrengend/nerven,
    mutter/vater/mama/papa/kind/baby überfordert/erschöpft, schlechte mutter/vater/mama/papa/eltern
    = mat 11,28; 2co 12,9; 1pe 5,7; gal 6,9; mat 6,32
  Ein Kind zur Nacht: gutenacht*, gute nacht, abendgebet, nachtgebet, abendsegen, schlaflied,
    monster bett, kind/sohn/tochter/enkel/enkelin/baby
    schlafen/einschlafen/bett/dunkeln/dunkelheit/albtraum/alptraum/monster/gewitter
    = mat 28,20; mrk 10,16; mat 18,10; jhn 8,12; jhn 14,27; mat 14,27
  Kinder bei Gott: babys/kinder himmel, babys himmel kommen
    = mrk 10,14; mat 18,10; mat 18,14; luk 18,16
  Abtreibung: abtreibung, abtreiben, schwangerschaftsabbruch
    = mat 11,28; 1jn 3,20; jas 1,5; rom 8,38
  Eltern ehren: eltern ehren/pflegen/achten, schwiegereltern, muttertag, vatertag
    = eph 6,2; eph 6,1; 1ti 5,4; col 3,20
  Älter werden: älter werden, rente, rentner, ruhestand, altersheim, senioren, gebrechlich,
    vergesslich*, ich werde alt
    = 2co 4,16; 1ti 5,1; tit 2,2; luk 2,29
  Alkohol: trunkenheit, betrunken, alkohol*, besoffen, bier, schnaps, saufen
    = eph 5,18; jhn 8,36; 1co 10,13; luk 21,34; 1co 6,11; rom 13,13
  Sucht und Gewohnheiten: sucht*!, abhängigkeit, suchtkrank, drogen, spielsucht, handysucht,
    internetsucht, entzug, süchtig*, kiffen, kiffe, droge, heroin*, kokain*, rauchen!, zigaretten,
    pornosucht, sexsucht
    = jhn 8,36; 1co 10,13; gal 5,1; 1co 6,12; rom 6,12
  Frei bleiben: rückfall, rückfällig, trocken/nüchtern/clean/abstinent tag/woche/monat/jahr,
    trockener alkoholiker, ich alkoholiker, wieder getrunken, ohne alkohol/drogen/zigaretten, erster
    tag/woche alkohol/nüchtern/trocken/clean, aufhören trinken/rauchen/kiffen/spielen, entgiftung,
    entziehungskur, loskommen, komme nicht los, ich trinke viel, rückfall/rückfällig alkohol/drogen
    = 1co 10,13; php 1,6; 2co 12,9; jhn 8,36; gal 5,1; php 3,13
  Wenn das Leben zu schwer wird: depress*, schwermut, leben sinnlos, alles sinnlos, sinnlosigkeit,
    keinen sinn, leben/alles vorbei, ich müde leben, mir alles egal
    = mat 11,28; jhn 16,33; act 16,28; rom 15,13; rom 8,38; 2co 4,8; 2co 12,9
  Halt in dunkler Stunde: selbstmord*, suizid*, lebensmüde, nicht mehr leben, will/möchte "sterben",
    will/möchte das/dass "sterbe", ich will/möchte "sterbe"!, mich "sterben" lassen/lass, ich
    wäre/wär/will/möchte tot, nicht/nie mehr/wieder aufwachen, besser/lieber tot, vor den zug,
    rasierklinge*, besser ohne mich, niemand würde mich vermissen, ich will nicht mehr,
    lebenswille*, pulsadern, tabletten sterben, "liebsten" tot/sterben, abschiedsbrief,
    wozu/warum/wofür ich noch lebe/leben/weiterleben, ich last alle/anderen/familie, tabletten
    gesammelt, mich umbringen/erhängen/aufhängen/erschießen/vergiften, ich bring mich um,
    bring/bringe mich um!, mich selbst/selber töten, will mir leben nehmen, leben beenden/wegwerfen,
    schluss mach leben/allem, mir was/etwas antun/anzutun, stimmen springen/umbringen/töten, ritzen,
    selbstverletzung, springen/werfen brücke/balkon/dach/fenster/hochhaus/zug, ich stehe
    brücke/dach/gleis, besser ich nicht da/lebe, besser ich "sterbe", ich will/möchte nicht mehr
    da/hier sein, häng mich auf, ich nehm mir leben, ich will/möchte schluss, sterben wollen,
    keinen/keine bock/lust leben, ich "hasse" leben,
    sohn/tochter/bruder/schwester/mann/frau/freund/freundin will sich umbringen/erhängen/töten,
    niemand/keiner merken/vermissen weg, ich mag nicht mehr, alle/viele/packung tabletten, ich
    wünschte tot/weg, ich wäre nie/nicht geboren, besser ich geboren, kommt hölle
    umbringt/selbstmord/suizid, froh/glücklich/freue wenn ich tot/tod/sterbe, ich leid leben,
    tabletten genommen/geschluckt, überdosis, ich ritze, schneide mich, ich mich umzubringen
    = act 16,28; mat 11,28; rom 8,38; jhn 16,33; 1pe 5,7; rom 15,13; jhn 14,18; 2co 4,8; rev 21,4
  Trost nach einem Suizid:
    sohn/tochter/kind/bruder/schwester/vater/mutter/mann/frau/freund/freundin/kollege hat sich
    umgebracht/erhängt/aufgehängt/getötet/erschossen,
    sohn/tochter/kind/bruder/schwester/vater/mutter/mann/frau/freund/freundin/kollege
    selbstmord/suizid, hat sich leben genommen,
    sohn/tochter/kind/bruder/schwester/vater/mutter/mann/frau/freund/freundin/kollege hat sich leben
    genommen
    = rom 8,38; 2co 1,4; mat 5,4; rev 21,4; rom 8,26; jhn 14,27
  Neuer Mut: entmutigt, mutlosigkeit, aufmunterung, mutmacher, resignation, ermutigung, mut machen
    = 2co 4,16; gal 6,9; heb 12,3; jhn 16,33; 2ti 1,7
  Überlastung: müdigkeit!, perfektionismus, stress, gestresst, ausgelaugt, hektik, zeitdruck,
    überfordert, über kopf wächst
    = mat 11,28; 2co 12,9; mrk 6,31; php 4,13
  Schlaf und schlaflose Nächte: schlaflos*, einschlafen, schlafstörung*, nicht schlafen, grübeln,
    nachts aufwachen/wach/angst/allein, wach liegen, albtraum*, alptraum*, schlafen,
    schlecht/kaum/endlich schlafen
    = php 4,6; 1pe 5,7; jhn 14,27; mat 6,34
  Angst vor dem, was kommt: prüfungsangst, prüfung angst, abitur, matura, examen, klassenarbeit,
    schularbeit, führerschein, nervös, nervosität, lampenfieber, zukunftsangst, zukunftsängste,
    panik*, todespanik, flugangst, höhenangst, platzangst, schulangst, verlustangst, angststörung*,
    zwangsgedanken, zwangsstörung*, angstattacke*, herzrasen, ich habe angst!, ich große/solche
    angst, große/solche angst!, meine angst!, ich fürchte mich!, angst
    frisst/quält/lähmt/packt/erdrückt/los
    = php 4,6; 2ti 1,7; jhn 14,27; 1pe 5,7; mat 6,34
  Krieg und Katastrophen: angst krieg/weltuntergang/endzeit, terror*, naturkatastrophe,
    weltuntergang, klimawandel, bomben, mein/meine mann/sohn/freund/bruder/tochter krieg/front,
    wir/uns krieg
    = jhn 16,33; mat 24,6; rom 8,38; mat 5,9; rom 12,18
  Schutz: schutzengel, reisesegen, gute reise, schutz, behütet
    = 2th 3,3; heb 1,14; mat 18,10; jhn 17,15; mat 10,29
  Mobbing und Spott: mobbing, mobbing schule/arbeit/chef/kollegen, gemobbt, ausgelacht, gehänselt,
    schikane*, schikaniert, ausgrenzung, ausgegrenzt, freund/freundin/kinder/lehrer gemein,
    fertiggemacht, fertigmachen, mich fertig/kaputt machen/macht, lachen über/aus mich, alle gegen
    mich, mich beleidigt/beschimpfen/hänseln/ärgern/ignoriert, chef/chefin/kollege/kollegin
    schreit/gemein/unfair/ignoriert/mobbt/hasst, lästern/lästert/lügen/reden/tratschen/tuscheln über
    mich, alle/schule/klasse/kollegen hassen mich, sohn/tochter/kind/enkel/enkelin schule
    geschlagen/verprügelt/geärgert, fertig gemacht
    = rom 8,31; mat 5,11; luk 12,7; 1pe 5,7; rom 12,21; 1pe 3,9; luk 6,28
  Gruppenzwang: gruppenzwang, gruppendruck, dazugehören, freunde/clique/gruppe/klasse
    zwingen/drängen/überreden/druck/mitmachen, nein sagen lernen/können/kann/fällt
    = rom 12,2; gal 1,10; rom 8,31; act 5,29; 1co 15,33
  Neid und Eifersucht: neid eifersucht, missgunst, neidisch, sich vergleichen
    = jas 3,16; gal 5,26; 1pe 2,1; 1co 13,4; jas 3,14
  Was ein Mensch wert ist: selbstwert*, selbstbewusst*, minderwertig*, nicht gut genug, selbstliebe,
    selbstannahme, selbstzweifel, hässlich, identität, wer bin ich, magersucht*, essstörung,
    essanfall, essanfälle, bulimie, ich dick/fett, schäme körper/aussehen, gott mich so
    gemacht/geschaffen, zu dick/fett/dumm/hässlich
    = luk 12,7; 1jn 3,1; eph 2,10; 1pe 2,9; rom 8,31
  Von Gott geliebt: niemand/keiner liebt/mag/braucht/vermisst/will mich, ich hasse mich, selbsthass,
    mutter/eltern/tochter/kinder mich hasst, mich selbst/selber hassen, vater/mutter/eltern mich
    nie/nicht geliebt, mein/meine vater/mutter/eltern/mann/frau/sohn/tochter/kinder/bruder/schwester
    mich hasst
    = 1jn 3,1; rom 5,8; luk 12,7; jhn 6,37; eph 2,10
  Freundschaft: freundschaft, beste/guter freund
    = jhn 15,13; jhn 15,15; rom 12,10; php 2,4
  Verliebt sein: verliebt, verlieben, schmetterlinge bauch, dating, kennengelernt, freund/freundin
    neu/frisch zusammen
    = 1co 13,4; 1co 13,7; rom 12,9; 1jn 4,7; 1co 16,14
  Enttäuscht von Menschen: enttäuscht, enttäuschung, vertrauensbruch,
    freund/familie/eltern/partner/alle stich gelassen, hintergangen,
    freund/freundin/mann/frau/familie mich verraten
    = 2ti 4,16; 2ti 4,17; rom 12,19; eph 4,32; mat 18,21
  Gottes Führung: führung, gottes führung, gottes plan, plan leben, lebensweg, wegweisung, berufung
    finden, berufswahl, was will gott, willen gottes erkennen
    = rom 12,2; jas 1,5; rom 8,14; eph 5,17; jhn 10,27
  Ein neuer Anfang: neuanfang, neubeginn, umzug, neujahr, jahreswechsel, silvester
    = 2co 5,17; php 3,13; php 1,6; rev 21,5; heb 13,8
  Warum es Leid gibt: warum leiden, warum gott lassen/lässt/zulassen, gott leid zulassen/zu,
    theodizee, schicksal, schicksalsschlag, warum ich, warum tut gott mir/uns
    = rom 8,18; rom 8,28; jhn 9,3; 2co 4,17; rom 5,3; jas 1,2
  Wozu wir leben: sinn leben, lebenssinn, wozu leben, warum leben
    = jhn 10,10; 2co 5,15; eph 2,10; col 1,16; jhn 17,3
  Gerettet werden: wie gerettet, wie selig werden, christ werden, bekehrung, bekehren, jesus
    annehmen, lebensübergabe, gläubig werden, erlösung, in himmel kommen
    = act 16,31; rom 10,9; eph 2,8; act 2,38; jhn 3,16; jhn 1,12
  Gewiss sein, gerettet zu sein: heilsgewissheit, heil verlieren, bin ich gerettet, sicher gerettet
    = jhn 10,28; 1jn 5,13; rom 8,38; php 1,6; jhn 5,24
  Warum Jesus starb: warum jesus sterben/kreuz/gekreuzigt, stellvertretend, opfertod, jesus für uns
    gestorben
    = 1pe 3,18; rom 5,8; 1co 15,3; 1pe 2,24; mrk 10,45; heb 9,28
  Jesus kommt wieder: jesus kommt wieder, jesus wiederkommen/zurück/zurückkommen, wiederkunft
    = act 1,11; mat 24,30; 1th 4,16; rev 1,7; jhn 14,3; rev 22,20
  Die letzten Tage: endzeit*, letzte tage, weltende, ende welt, zeichen zeit
    = mat 24,3; 2ti 3,1; 2pe 3,10; 1th 5,2; mat 24,36
  Jesus ist Gott: ist jesus gott, jesus gott, gottheit jesus/christus
    = jhn 1,1; jhn 20,28; col 2,9; jhn 10,30; heb 1,3; tit 2,13
  Sünde: sündenfall, todsünde, erbsünde
    = rom 5,12; 1jn 5,16; rom 3,23; rom 6,23; jas 4,17
  Die Sünde, die nicht vergeben wird: unvergebbar*, größte/schlimmste sünde, sünde nicht vergeben,
    sünde gegen den heiligen geist!, sünde wider geist, was/welche/gibt sünde gegen geist, lästerung
    geist
    = mat 12,31; mrk 3,29; luk 12,10; 1jn 5,16
  Den Heiligen Geist empfangen: heiliger geist empfangen/bekommen, wer/was ist heiliger geist,
    geisttaufe
    = act 2,38; jhn 14,26; luk 11,13; rom 8,14; act 1,8
  Pfingsten: pfingst*, ausgießung heiliger geist
    = act 2,1; act 2,4; act 2,3; act 1,8
  In Zungen reden: zungenrede, zungengebet, sprachengebet, in zungen
    = 1co 14,2; act 2,4; 1co 14,27; 1co 12,10
  Engel: engel was/gibt/wer
    = heb 1,14; mat 18,10; heb 13,2; jud 1,9
  Das Böse: exorzismus, luzifer, gibt teufel, wer ist teufel, böse geister
    = 1pe 5,8; jas 4,7; eph 6,12; eph 6,11; rev 12,9
  Aberglaube und Okkultes: okkult*, esoter*, horoskop*, sternzeichen, astrologie, hexe, hexen,
    hexerei, aberglaube, tarot, pendeln, halloween
    = act 19,19; gal 5,20; rev 21,8; act 16,16
  Die Bibel: bibel, bibel lesen, bibellesen, bibel wahr/glaubwürdig, bibel inspiriert, heilige
    schrift, bibel gottes wort
    = 2ti 3,16; heb 4,12; 2pe 1,21; rom 15,4; act 17,11
  Wie man betet: wie beten, richtig beten, gebetserhörung, gebet erhört/nicht, gott antwortet/hört
    nicht
    = mat 6,9; mat 6,6; 1jn 5,14; jas 4,3; luk 11,9; mrk 11,24
  Ob Gott mich hört: gott hört mich, gott hört uns!
    = 1jn 5,14; mat 7,7; luk 18,7; rom 8,26; php 4,6
  Wenn das Beten schwerfällt: kann/will/mag nicht beten, beten schwer/schwerfallen, keine worte
    beten
    = rom 8,26; heb 4,16; mat 6,8; luk 18,13
  Fasten: fastenzeit, aschermittwoch, wie/soll/muss fasten
    = mat 6,16; mat 6,17; mat 9,15; act 13,2
  Spenden: kollekte, kirchensteuer, zehnten geben/zahlen, spenden geld
    = 2co 9,7; 1co 16,2; mat 6,3; mrk 12,43
  Steuern zahlen: steuern, finanzamt, schwarzarbeit, steuerhinterziehung
    = rom 13,7; rom 13,6; mat 22,21; mrk 12,17
  Staat und Regierung: politik, politiker, staat, polizei?, gesetze einhalten/halten
    = rom 13,1; 1pe 2,13; tit 3,1; act 5,29; 1ti 2,2
  Gottesdienst und Sonntag: sonntag*, kirchgang, kirchenbesuch, in kirche gehen, kirchenaustritt,
    ruhetag, sabbat halten
    = heb 10,25; act 20,7; col 2,16; mrk 2,27; act 2,42
  Was Christen essen: vegetar*, vegan*, schweinefleisch, fleisch essen, blutwurst, schwein essen
    = rom 14,2; 1ti 4,4; act 10,15; 1co 10,25; mrk 7,19
  Die Stellung der Frau: rolle frau, stellung frau, frau
    predigen/gemeinde/kirche/lehren/pfarrer/pastor, pfarrerin, pastorin, kopftuch, kopfbedeckung,
    gleichberechtigung, emanzipation, mann frau gleich
    = gal 3,28; 1ti 2,12; 1co 14,34; 1co 11,5
  Wer eine Versammlung leitet: pastor?, pfarrer?, gemeindeleiter, gemeindeleitung, kirchenvorstand,
    papst
    = 1ti 3,1; 1ti 3,2; tit 1,5; 1pe 5,2; mat 16,18
  Fremde aufnehmen: flüchtling*, ausländer*, asyl*, migrant*, rassismus, fremdenfeindlich*
    = mat 25,35; heb 13,2; rom 12,13; gal 3,28; eph 2,19
  Schöpfung: umwelt*, naturschutz, evolution, urknall, tierschutz, tiere!, schöpfung bewahren
    = rom 8,22; rom 1,20; col 1,16; heb 11,3; mat 6,26
  Freude und Dank: ich bin dankbar/glücklich/froh!, ich freue mich!, ich bin wieder gesund!, ich
    habe/hab die/das/den/meine/mein prüfung/examen/abitur/führerschein bestanden!
    = php 4,4; 1th 5,18; jas 1,17; jhn 15,11; col 3,17
  Gott loben: gott loben/danken, danke dass gesund, lobpreis, erntedank*, tischgebet
    = 1th 5,18; eph 5,20; col 3,17; heb 13,15; eph 5,19
  Segenswünsche: geburtstag vers/bibelvers/spruch/wünsche, geburtstagsvers, geburtstagsspr*,
    geburtstagskarte, segenswunsch, segenswünsche, glückwünsche, gratulation, jubiläum
    = 3jn 1,2; php 1,6; rom 15,13; 2co 13,13; php 1,9
  Zur Taufe: taufspruch, taufsprüche, taufvers*, patenkind, taufpate, taufpatin,
    spruch/vers/bibelvers taufe
    = mrk 10,14; 1jn 3,1; mat 28,20; 1jn 4,16; gal 3,26; jhn 8,12
  Für einen neuen Lebensabschnitt: konfirm*, firmung, firmspruch, kommunion, erstkommunion,
    jugendweihe, schulabschluss, schulanfang, einschulung
    = 1co 16,13; jhn 14,6; 2ti 1,7; 1ti 4,12; jhn 8,12; rom 12,21
  Jesus und die Religionen: islam, muslim*, koran, buddh*, andere religionen
    = jhn 14,6; act 4,12; act 17,27; rom 1,20; 1ti 2,5
  Ob es Gott gibt: atheis*, gibt es gott, gottesbeweis, existiert gott
    = rom 1,20; act 17,27; heb 11,6; heb 11,3; jhn 1,18
  Gesetz und Gnade: gesetz noch gelten/gültig, zehn gebote, altes testament gültig
    = mat 5,17; rom 3,28; rom 13,9; gal 2,16; mat 19,18
  Einander helfen: ehrenamt, zivilcourage, hilfsbereitschaft, anderen/einander helfen, obdachlos*
    = gal 6,2; luk 10,37; mat 25,40; heb 13,16; jas 4,17
  Andere verurteilen: vorurteile, besserwisser, scheinheilig, andere verurteilen/richten/kritisieren
    = mat 7,1; luk 6,37; jas 4,12; rom 14,4; mat 7,3
  Ehrlich sein: notlüge, lügen erlaubt/verboten, ehrlichkeit, unehrlich, schwindeln
    = eph 4,25; col 3,9; mat 5,37; 1jn 1,9; jhn 8,44
  Schwören und Fluchen: schwören erlaubt/darf/dürfen, fluchen erlaubt/darf/dürfen, schimpfwörter,
    schimpfen
    = mat 5,34; jas 5,12; eph 4,29; jas 3,10
  Gewalt, Wehrdienst und Strafe: todesstrafe, notwehr, bundeswehr, wehrdienst, töten erlaubt, rache
    nehmen
    = mat 5,21; rom 12,19; mat 5,39; rom 13,4; mat 26,52
  Von Jesus erzählen: mission, missionieren, evangelisation, evangelisieren, glauben weitergeben,
    jesus erzählen
    = mat 28,19; act 1,8; 1pe 3,15; rom 10,14; mat 5,16
  Durchhalten: nicht aufgeben, dranbleiben, weitermachen, durchhaltevermögen
    = gal 6,9; heb 12,1; heb 10,36; 2ti 4,7; rev 2,10
  Tattoos, Schmuck und Kleidung: tattoo*, tätowierung*, piercing*, schminke*, schmuck tragen, mode!
    = 1co 6,19; 1pe 3,3; 1ti 2,9; 1co 10,23
  Die zwölf Apostel: zwölf jünger/apostel heißen/name/wer/welche, jünger/apostel heißen/name,
    jünger/apostel wie viele, jesus jünger liste, apostelliste
    = mat 10,2; mrk 3,16; luk 6,13; act 1,13
  Der Tod von Johannes dem Täufer: johannes täufer
    sterben/tod/getötet/umgebracht/hingerichtet/enthauptet/enthauptung/geköpft
    = mrk 6,27; mat 14,10; mrk 6,25
  Die Eltern von Johannes dem Täufer: johannes täufer vater/mutter/eltern, zacharias elisabeth,
    zacharias elisabet
    = luk 1,13; luk 1,5; luk 1,57; luk 1,60
  Die Geschwister von Jesus: jesus geschwister, jesus brüder/schwestern
    hatte/hat/gehabt/namen/wie/leibliche
    = mat 13,55; mrk 6,3; mat 12,46; jhn 7,5
  Die Mutter von Jesus: jesus mutter heißen/name/wer
    = luk 1,27; mat 1,18; luk 1,31; act 1,14
  Der Vater von Jesus: jesus vater heißen/name/stiefvater/josef, josef wer/beruf
    = mat 1,16; mat 1,19; luk 3,23; mat 13,55
  Der Geburtsort von Jesus: jesus wo geboren, geburtsort, jesus stall/krippe
    = mat 2,1; luk 2,4; luk 2,7; mat 2,5
  Das Alter von Jesus: jesus alt wie, jesus alter, jesus dreißig
    = luk 3,23; luk 2,42; jhn 8,57
  Der Beruf von Jesus: jesus beruf/gearbeitet/gelernt/zimmermann
    = mrk 6,3; mat 13,55
  Die Taufe von Jesus: jesus wer/wo/taufe getauft/jordan, taufe jordan
    = mat 3,13; mrk 1,9; luk 3,21; mat 3,16
  Der Name Jesus: jesus name bedeutet/bedeutung, jesus heißt warum
    = mat 1,21; mat 1,23; luk 1,31
  Jesus in der Wüste: jesus wüste lange/tage/versucht/gefastet, versuchung wüste/jesus
    = mat 4,2; luk 4,2; mrk 1,13; mat 4,1
  Jesus weint: jesus weinen
    = jhn 11,35; luk 19,41; heb 5,7
  Jesus und die Ehe: jesus verheiratet/ehefrau/heiraten, jesus hatte frau
    = mat 19,12; luk 8,2
  Das Aussehen von Jesus: jesus aussehen/"sah"/"sieht"
    = rev 1,14; mat 17,2
  Das erste Wunder von Jesus: jesus erste wunder, erste wunder
    = jhn 2,11; jhn 2,9
  Das wichtigste Gebot: wichtigste/höchste/größte/oberste gebot, doppelgebot, nächstenliebe
    = mat 22,37; mrk 12,30; mat 22,39; luk 10,27
  Der Lohn des Verräters: judas geld/lohn/bezahlt/bekam/belohnung/silberstücke/silberlinge, verrat
    geld/lohn/silberlinge
    = mat 26,15; mat 27,3; mrk 14,11
  Der Tod von Judas: judas sterben/tod/erhängt/selbstmord/aufgehängt/umgebracht
    = mat 27,5; act 1,18
  Der Nachfolger von Judas: judas nachfolger/ersatz/ersetzt/nachgewählt, zwölfter apostel, wer wurde
    apostel
    = act 1,26; act 1,23
  Der Verräter: jesus verraten/verräter wer
    = mat 26,47; mat 26,15; jhn 18,2; jhn 13,26; luk 22,48
  Die letzten Worte von Jesus: letzte/sieben worte jesus/kreuz, jesus kreuz gesagt/sagte,
    kreuzesworte
    = jhn 19,30; luk 23,46; mat 27,46; luk 23,34; luk 23,43
  Wer das Kreuz trug: kreuz getragen wer/simon/geholfen, simon kyrene
    = luk 23,26; mat 27,32; mrk 15,21; jhn 19,17
  Die Inschrift am Kreuz: inri, kreuz inschrift/schild/tafel/stand/steht
    = jhn 19,19; mat 27,37; luk 23,38
  Die Dornenkrone: dornenkrone, krone dornen
    = mat 27,29; jhn 19,2; mrk 15,17
  Die zwei Verbrecher: verbrecher/räuber/schächer gekreuzigt/kreuz/neben
    = luk 23,32; luk 23,39; luk 23,43; mat 27,38
  Der Prozess vor Pilatus: jesus wer verurteilt/gekreuzigt/umgebracht/getötet, wer schuld tod jesus
    = mrk 15,15; luk 23,24; jhn 19,16; act 2,23
  Das Begräbnis von Jesus: jesus begraben/beerdigt/grab/bestattet wer/wo, josef arimathäa,
    kreuzabnahme, grablegung, begräbnis jesus
    = mat 27,59; jhn 19,38; mrk 15,46; luk 23,53
  Der dritte Tag: wann jesus auferstanden, jesus tage/lange tot/grab
    = mat 12,40; 1co 15,4; luk 24,7; mat 16,21
  Die ersten Zeugen der Auferstehung: auferstandenen erste/zuerst/zeugen/frauen/gesehen, frauen grab
    = jhn 20,14; mat 28,9; mrk 16,9; mrk 16,1; 1co 15,5
  Der Stein am Grab: stein grab weggerollt/weggewälzt/weg/rollte
    = mat 28,2; mrk 16,4; luk 24,2
  Vierzig Tage bis zur Himmelfahrt: himmelfahrt tage/wann/ostern
    = act 1,3; act 1,9
  Die erste Gemeinde: urgemeinde, erste christen/gemeinde lebten/gütergemeinschaft,
    gütergemeinschaft
    = act 2,42; act 2,44; act 4,32
  Dreitausend Getaufte: pfingsten getauft/bekehrt/viele, dreitausend getauft
    = act 2,41
  Der erste Märtyrer: erster märtyrer, märtyrer stephanus, stephanus, stephanus stein/gesteinigt
    = act 7,59; act 7,58; act 7,60
  Wie die Christen zu ihrem Namen kamen: christen name/genannt/hießen/zuerst/wort
    = act 11,26; 1pe 4,16
  Die erste Christin in Europa: erste christin/christ europa, lydia purpur
    = act 16,14; act 16,15
  Der erste Getaufte aus den Heiden: erster heide, hauptmann kornelius
    = act 10,1; act 10,45; act 10,48
  Saulus und Paulus: saulus paulus, saul paulus
    = act 13,9; act 9,4
  Die Herkunft von Paulus: paulus woher/geboren/heimat/herkunft/aufgewachsen/stammte
    = act 22,3; act 21,39; php 3,5
  Der Beruf von Paulus: paulus beruf/zeltmacher/gearbeitet/verdiente
    = act 18,3; act 20,34
  Das Ende von Paulus: paulus gestorben/tod/märtyrer
    = 2ti 4,6; 2ti 4,7; act 28,30
  Der Dorn von Paulus: paulus krankheit/dorn/stachel/krank, pfahl/dorn/stachel fleisch
    = 2co 12,7; gal 4,13; 2co 12,9
  Paulus und Petrus im Streit: paulus petrus gestritten/konflikt, antiochia/antiochien streit/petrus
    = gal 2,11; gal 2,14
  Der Name Petrus: petrus name/bedeutet/fels/heißt, kephas
    = mat 16,18; jhn 1,42
  Die Frau von Petrus: petrus verheiratet/frau/schwiegermutter/ehefrau
    = mat 8,14; 1co 9,5; mrk 1,30
  Der Tod von Petrus: petrus gestorben/tod/märtyrer/gekreuzigt
    = jhn 21,18; jhn 21,19; 2pe 1,14
  Petrus auf dem Wasser: petrus wasser/see geht/laufen/sinkt/versinkt
    = mat 14,29; mat 14,30
  Der Jünger, den Jesus liebte: lieblingsjünger, jünger liebte/lieblings
    = jhn 13,23; jhn 19,26; jhn 21,20
  Matthäus am Zoll: matthäus beruf/zöllner
    = mat 9,9; mrk 2,14; luk 5,27
  Lukas, der Arzt: lukas beruf/arzt
    = col 4,14
  Wer die Offenbarung schrieb: offenbarung geschrieben/verfasser/autor, wer apokalypse geschrieben
    = rev 1,1; rev 1,9; rev 1,4
  Wozu das Johannesevangelium geschrieben ist: johannesevangelium geschrieben/wozu/zweck/verfasser
    = jhn 20,31; jhn 21,24
  Die Geschenke der Sterndeuter: geschenke/geschenkt/gold könige/weisen/weise/weihrauch/myrrhe
    = mat 2,11
  Die Flucht nach Ägypten: flucht ägypten, geflohen jesus
    = mat 2,13; mat 2,14
  Die Hirten auf dem Feld: hirten feld/engel/weihnachten/nacht, verkündigung hirten
    = luk 2,8; luk 2,9; luk 2,15
  Der Anfang und das Ende des Neuen Testaments: letzter vers/satz, letztes wort bibel, wie bibel
    endet
    = rev 22,21
  Der kürzeste Vers: kürzester vers/bibelvers/satz
    = jhn 11,35; 1th 5,16
  Die Frucht des Geistes: früchte geist
    = gal 5,22; gal 5,23; eph 5,9
  Die Gaben des Geistes: gaben/geistesgaben geist, geistesgaben
    = 1co 12,8; 1co 12,9; rom 12,6; 1co 12,4
  Die Waffenrüstung Gottes: rüstung/waffenrüstung gott, waffenrüstung
    = eph 6,11; eph 6,13; eph 6,14; eph 6,17
  Die sieben Gemeinden: sieben gemeinden/sendschreiben/versammlungen, sendschreiben
    = rev 1,11; rev 1,4; rev 2,1
  Die Zahl des Tieres: 666, zahl tier/teufel
    = rev 13,18; rev 13,17
  Das neue Jerusalem: neues/himmlisches jerusalem, stadt gold
    = rev 21,2; rev 21,10; rev 21,21
  Ein neuer Himmel und eine neue Erde: himmel erde neu
    = rev 21,1; 2pe 3,13; rev 21,4
  Wann das Ende kommt: wann weltuntergang/wiederkommen/ende/kommt welt/jesus, wann jesus wieder
    = mat 24,36; mrk 13,32; act 1,7; act 1,11; 1th 5,2
  Wer der Antichrist ist: antichrist wer/was
    = 1jn 2,22; 1jn 2,18; 2th 2,3; 1jn 4,3
  Was Glaube ist: was ist glaube, was heißt glaube, was bedeutet glaube, definition glaube
    = heb 11,1; heb 11,6; rom 10,17
  Was Liebe ist: was ist liebe, was bedeutet liebe, definition liebe
    = 1co 13,4; 1jn 4,10; 1jn 3,16; 1jn 4,8
  Was das Evangelium ist: was ist evangelium, was bedeutet evangelium
    = 1co 15,3; rom 1,16; mrk 1,15
  Was Gnade ist: was ist gnade, was bedeutet gnade
    = eph 2,8; rom 3,24; tit 2,11
  Was Sünde ist: was ist sünde, was bedeutet sünde
    = 1jn 3,4; jas 4,17; rom 3,23; rom 14,23
  Was das Reich Gottes ist: was ist reich gottes, wo ist reich gottes
    = rom 14,17; luk 17,21; mrk 1,15
  Was ewiges Leben ist: was ist ewige leben, wie ewige leben, ewige leben bekommen
    = jhn 17,3; jhn 3,16; jhn 5,24; luk 10,25
  Was Taufe bedeutet: was ist taufe, was bedeutet taufe, warum taufe
    = rom 6,3; rom 6,4; 1pe 3,21; gal 3,27
  Wer Gott ist: wer ist gott, wie ist gott
    = 1jn 4,8; 1jn 1,5; jhn 4,24; 1ti 6,16
  Wer Jesus ist: wer ist jesus, wer war jesus
    = mat 16,16; jhn 1,14; col 1,15; heb 1,3; mrk 8,29
  Der Nächste: wer ist nächster
    = luk 10,29; luk 10,36; luk 10,37
  Tote, die Jesus auferweckt: wen/welche/tote/wer jesus auferweckt/lebendig
    = jhn 11,43; luk 7,14; mrk 5,41
  Kinder Gottes: kind gottes werden/werde/wird/wie, kind gottes sind/bin/sein
    = jhn 1,12; gal 3,26; rom 8,14; 1jn 3,1
  Die Frauen um Jesus: frauen jesus jüngerinnen/gefolgt/begleitet/nachgefolgt/unterstützt/geld,
    jüngerinnen
    = luk 8,2; luk 8,3; mrk 15,41; mat 27,55
  Die Söhne des Zebedäus: jakobus johannes mutter/bitte/plätze/söhne, donnersöhne
    = mat 20,20; mat 20,21; mrk 10,35; mrk 3,17
  Barabbas: barabbas, wer freigelassen jesus, verbrecher freigelassen
    = mat 27,21; mrk 15,11; luk 23,18; jhn 18,40
  Das Ohr des Dieners: ohr abgeschnitten/abgehauen/abgeschlagen/malchus/diener/petrus/schwert
    = jhn 18,10; luk 22,50; luk 22,51; mat 26,51
  Eine Hochzeit in Kana: hochzeit kana, weinwunder
    = jhn 2,1; jhn 2,9; jhn 2,11
  Gott hat die Welt gemacht: gott/wer welt/erde/himmel erschaffen/schuf/gemacht
    = jhn 1,3; act 17,24; heb 11,3; col 1,16
  Golgota: wo jesus gekreuzigt, ort kreuzigung
    = jhn 19,17; mat 27,33; mrk 15,22; luk 23,33
  Wo Jesus zu Hause war: wo jesus leben/wohnte/aufgewachsen/wuchs/heimat, heimatstadt jesus
    = mat 2,23; mat 4,13; luk 4,16; luk 2,39
  Jesus blieb ohne Sünde: jesus sündigen/sündlos/sündenfrei, jesus ohne sünde
    = heb 4,15; 1pe 2,22; 2co 5,21; 1jn 3,5
  Jesus kündigt seinen Tod an: jesus wusste/ahnte/angekündigt/vorausgesagt sterben/tod/leiden,
    leidensankündigung
    = mat 16,21; mrk 8,31; luk 18,31; jhn 13,1
  Wozu Jesus kam: warum/wozu jesus kam
    = luk 19,10; mrk 10,45; jhn 10,10; 1ti 1,15; jhn 3,17
  Woher das Böse kommt: warum/woher böse
    = jas 1,13; rom 5,12; mat 13,28; mrk 7,21
  Warum es Kriege gibt: warum krieg, gott krieg
    = jas 4,1; mat 24,6; rom 8,22
  Gott liebt uns: gott/jesus liebt mich/dich/uns, liebe gottes mir, bin ich geliebt
    = rom 5,8; 1jn 4,10; jhn 3,16; 1jn 3,1; rom 8,39
  Gott verlässt uns nicht: gott/jesus verlassen/allein/weg nie/nicht/mich/uns, gott/jesus mich
    aufgegeben/vergessen, immer bei mir/uns, stich gelassen
    = heb 13,5; mat 28,20; rom 8,38; jhn 14,18
  Wiedersehen im Himmel: wiedersehen/wiedertreffen/wiedererkennen himmel/tod/verstorbene
    = 1th 4,17; 1th 4,14; jhn 14,3; jhn 16,22
  Ob alle gerettet werden: alle menschen himmel/gerettet, allversöhnung
    = 1ti 2,4; mat 7,14; jhn 3,36; jhn 14,6
  Gott näherkommen: gott nahe/näherkommen kommen/sein/wie, gott finden/suchen
    = jas 4,8; heb 10,22; mat 7,7; heb 11,6; act 17,27
  Frieden finden: frieden finden, innerer frieden, seelenfrieden
    = jhn 14,27; php 4,7; mat 11,28; rom 5,1
  Glauben lernen: wie glauben, glauben lernen/stärken/wachsen/verloren, glaubenskrise,
    glaubenszweifel
    = rom 10,17; mrk 9,24; luk 17,5; heb 11,1
  Was Christen tun dürfen: tanzen/feiern/party/kino/musik darf/dürfen/erlaubt, darf christ
    = 1co 10,31; 1co 10,23; col 3,17; rom 14,23
  Sich wehren: wehren christ/sich/darf/soll, selbstverteidigung
    = mat 5,39; rom 12,19; mat 26,52; rom 12,21
  Was Jesus am Kreuz trank: jesus/kreuz trank/essig kreuz/durst
    = jhn 19,29; mat 27,34; mat 27,48; jhn 19,28
  Der Kindermord von Herodes: kinder töten/getötet/ermordet/umgebracht könig/herodes/bethlehem,
    kindermord
    = mat 2,16; mat 2,18
  Ob Jesus gelebt hat: jesus wirklich gelebt/gegeben
    = 1jn 1,1; luk 1,2; 2pe 1,16; jhn 19,35
  Jesus ist auferstanden: jesus wirklich auferstanden, beweise auferstehung
    = 1co 15,4; 1co 15,6; luk 24,34; act 1,3; mat 28,6
  Thomas: thomas zweifeln/zweifler/wunden/finger, jünger wunden, ungläubiger thomas
    = jhn 20,25; jhn 20,27; jhn 20,24
  Brüder unter den Jüngern: welche jünger/apostel brüder, bruder petrus
    = mat 4,18; mat 4,21; mat 10,2; jhn 1,40
  Paulus und die Ehe: paulus verheiratet/frau/ehefrau/ledig
    = 1co 7,8; 1co 7,7; 1co 9,5
  Liebeskummer: liebeskummer, herzschmerz, unglücklich verliebt, freund/freundin schluss/verlassen,
    herz gebrochen/weh
    = mat 11,28; rom 8,38; 1co 13,7; 1pe 5,7; rev 21,4
  Verlassen werden: mich verlassen mann/frau/ehemann/ehefrau/partner/partnerin, alle/er/sie mich
    verlassen, verlassen worden, liebt mich nicht mehr, mann/frau/freund/freundin liebt mich nicht,
    beziehung/ehe/liebe vorbei/gescheitert, ex vergessen/vermisse/zurück/freund/freundin,
    sitzengelassen, sitzen gelassen, mann/frau/partner/partnerin ausgezogen/abgehauen, trennung!,
    trennungsschmerz, trennung mann/frau/partner/partnerin/freund/freundin, ich/eltern/mann/frau
    geschieden, ehe ende/kaputt, scheidung jahre/läuft/eingereicht
    = jhn 14,18; mat 11,28; rom 8,38; 1pe 5,7; 2ti 4,16; 2ti 4,17; mat 28,20
  Heimweh und Fernsein: heimweh, sehnsucht nach hause
    = heb 13,14; php 3,20; jhn 14,2; 2co 5,8
  Heimat und Haus verlieren: heimat verloren/fliehen/vertrieben/geflüchtet, haus/wohnung
    abgebrannt/überschwemmt/verloren, hochwasser, abschiebung*, abgeschoben, flucht krieg,
    haus/wohnung brand, flut/feuer/brand verloren, eingebrochen!, einbruch!, hausbrand
    = 1pe 5,7; rom 8,38; heb 13,14; eph 2,19; mat 6,32
  Hass und Feindschaft: hass!, hass überwinden, feindschaft, ich hasse meine/meinen
    vater/mutter/eltern/bruder/schwester/mann/frau/chef/nachbar/kollegen/menschen/leute!
    = mat 5,44; 1jn 2,9; rom 12,21; eph 2,14
  Worte des Trostes: trost spenden/brauchen/finden, trostworte, trostspruch, trostverse
    = 2co 1,3; 2co 1,4; mat 5,4; jhn 16,33; rev 21,4
  Glücksspiel und Gewinn: glücksspiel, lotto, lottogewinn
    = luk 12,15; 1ti 6,9; 1ti 6,10; heb 13,5
  Schule und Lernen: schule!, schüler!, lehrer schwierig, lernen hausaufgaben, studium
    = jas 1,5; col 3,23; php 4,13; luk 2,52
  Nach einem Misserfolg: durchgefallen, prüfung gefallen, nicht bestanden, prüfung/klausur/abitur
    verhauen/vermasselt/versaut, sitzengeblieben, schlechte noten/zeugnis, absage bekommen,
    prüfung/klausur/führerschein nicht geschafft
    = 2co 12,9; php 3,13; rom 8,28; 2co 4,9; luk 12,7
  Ferien und Erholung: urlaub, ferien, erholung, auszeit, pause
    = mrk 6,31; mat 11,28; heb 4,10
  Körper und Gesundheit: fitness, sport, diät, übergewicht, körper achten
    = 1co 6,19; 1ti 4,8; 1co 6,20; 1co 10,31; 3jn 1,2
  Sterbehilfe und Lebensende: sterbehilfe, patientenverfügung, feuerbestattung, einäscherung,
    organspende
    = rom 14,8; rom 8,38; 1co 15,42; php 1,21; php 1,23
  Haustiere: tier/hund/katze/haustier/pferd himmel/gestorben/tot, tier/hund/katze/haustier himmel
    kommen, haustier, haustiere, hund katze, tier/hund/katze einschläfern/eingeschläfert
    = luk 12,6; rom 8,21; mat 10,29; 2co 1,4
  Trauer um einen Menschen: jemand gestorben, trost gestorben/trauer/verstorben/tod, trauer,
    opa/oma/großvater/großmutter/vater/mutter/papa/mama/eltern/mann/frau/ehemann/ehefrau/partner/schwiegermutter/schwiegervater/kind/baby/sohn/tochter/bruder/schwester/freund/freundin
    "gestorben"/"starb"/"stirbt"/tot/verstorben/verunglückt/verlust/beerdigt/vermisse/fehlt,
    opa/oma/vater/mutter/papa/mama/mann/frau/kind/baby/sohn/tochter/bruder/schwester/freund/freundin/kollege/kollegin
    liegt/muss/wird/lass/lassen "sterben", "liege"/"lieg"/"liegt"/"liegen" im "sterben", ist am
    "sterben", warum/lässt kinder/babys "sterben", kinder/babys "sterben"?, mein/meine/unser/unsere
    opa/oma/vater/mutter/papa/mama/mann/frau/kind/baby/sohn/tochter/bruder/schwester/freund/freundin
    ermordet/überfahren, meinem/meiner/meines/unserem/unserer grab, tod meines/meiner/eines/einer,
    trauerfall, trauerarbeit, jung/früh sterben, beste freund/freundin gestorben/tot,
    mein/meine/unser/unsere verunglückt,
    enkel/enkelin/onkel/tante/cousin/cousine/neffe/nichte/patenkind/nachbar/nachbarin/chef/kollege/kollegin/lehrer/lehrerin/pfarrer/pastor
    "gestorben"/"starb"/"stirbt"/verstorben, habe/haben keinen/keine vater/mutter/eltern mehr, ohne
    ihn/sie/dich weiterleben/leben, kamerad gefallen/gestorben/tot, krieg gefallen
    = jhn 11,25; rev 21,4; 2co 1,4; mat 5,4; jhn 14,2; 1th 4,13
  Wenn Hoffnung und Mut fehlen: lebensmut, hoffnung/mut verloren, hoffnungslosigkeit, verzweiflung,
    innere leere, ausweglos, am ende sein/bin, hilflos, kraftlos, ich leer, kein/keinen ausweg
    = rom 15,13; 2co 4,8; mat 11,28; jhn 16,33; 2co 4,16
  Wertvoll für Gott: nutzlos, wertlos, überflüssig, versager, versagt, gescheitert, ungeliebt,
    abgelehnt, ablehnung, zurückgewiesen, nicht gebraucht, ich nichts wert/gebrauchen, ich nichts
    nütze/tauge
    = eph 2,10; luk 12,7; 1jn 3,1; 1co 12,22; 2co 12,9; rom 8,31
  Auskommen mit anderen: streit bruder/schwester/kollegin/verwandten, probleme/ärger
    chef/nachbarn/kollegen, schwierige/nervige/unfreundliche/böse
    menschen/leute/mitmenschen/kollegen/nachbarn, streit
    nachbar/kollegen/chef/freund/freundin/geschwister/eltern, feinde umgehen
    = rom 12,18; rom 12,21; col 3,13; luk 6,27; eph 4,2; 1pe 3,9
  Verletzt und ausgenutzt: beleidigt worden, ausgenutzt, hintergangen, belogen, verbittert,
    verbitterung, groll, mich verletzt, alte/seelische verletzungen
    = eph 4,31; col 3,13; rom 12,19; heb 12,15; eph 4,32
  Egoismus: egoismus, egoist, egoistisch, selbstsucht, selbstsüchtig, rücksichtslos
    = php 2,3; php 2,4; 2ti 3,2; 1co 10,24; jas 3,16
  Überheblichkeit: arroganz, arrogant, eingebildet, hochnäsig, angeberei
    = 1pe 5,5; jas 4,6; luk 18,14; php 2,3; rom 12,3
  Geduld und Warten: ungeduld, ungeduldig, geduld lernen/haben/verlieren, warten gott, warten können
    = jas 5,7; jas 1,3; rom 5,3; rom 12,12; heb 10,36
  Wenn jemand ohne Glauben gestorben ist: ist/war/kommt
    opa/oma/vater/mutter/mann/frau/sohn/tochter/bruder/schwester/freund/freundin hölle
    = 1ti 2,4; jhn 3,17; rom 11,33; 1pe 5,7
  Wer nicht glaubt: menschen/leute nicht glauben, ungläubige was/passiert/kommen, atheisten
    was/passiert/kommen
    = jhn 3,18; jhn 3,36; mrk 16,16; 2th 1,9
  Glauben in der Familie: familie/mann/frau/ehemann/ehefrau/kinder/freunde nicht
    gläubig/glaubt/glauben, ungläubiger partner/mann/frau/ehepartner
    = 1co 7,13; 1co 7,14; 1pe 3,1; act 16,31
  Wenn Angehörige nicht glauben: mein/meine/unser/unsere/mehr
    sohn/tochter/kind/enkel/enkelin/vater/mutter/bruder/schwester nicht glaubt/glauben/gläubig
    = luk 15,20; 1ti 2,4; luk 22,32; 1pe 5,7; act 16,31
  Karfreitag: karfreitag was/geschah/passierte, karfreitag, kreuzigung!, kreuzigung jesus
    = mrk 15,24; mat 27,35; luk 23,33; jhn 19,18; mat 27,50
  Ostern: ostern!, ostersonntag, osterbotschaft, osterspruch, ostergruß
    = mrk 16,6; luk 24,6; mat 28,6; jhn 20,1; 1co 15,20
  Advent und Weihnachten: advent, heiligabend, weihnachtsspruch, weihnachtsvers, weihnachtskarte,
    weihnachtsgruß, christkind
    = luk 2,11; jhn 1,14; luk 2,14; mat 1,21; luk 2,7
  Kranke begleiten: kind/mutter/vater/mann/frau/bruder/schwester/freund/freundin/oma/opa
    krank/krebs/dement/demenz/alzheimer/fieber/koma/krankenhaus/intensivstation/pflegebedürftig,
    pflege angehörige, pflegen eltern, intensivstation, mutter/vater/mama/papa/oma/opa/mann/frau
    pflegeheim/altersheim/heim/vergisst/vergesslich, pflegeheim
    = jas 5,14; 2co 1,4; jhn 9,3; rom 8,28; gal 6,2
  Leben mit einer Behinderung: behinderung, behindert, rollstuhl, autis*, adhs, amput*,
    kind/sohn/tochter behindert/behinderung, ich blind/taub/gehörlos/gelähmt, höre/sehe schlecht,
    höre kaum
    = jhn 9,3; 2co 12,9; eph 2,10; luk 12,7
  Vor Gericht: gerichtsverhandlung, anwalt, prozess führen, anzeige, rechtsstreit, klage einreichen
    = 1co 6,1; 1co 6,7; mat 5,25; mat 5,40
  Heute im Gefängnis: ich bin/sitze/komme gefängnis, knast, jva, vorbestraft, haftstrafe,
    mein/meine/ich sohn/tochter/mann/vater/bruder/freund/muss gefängnis, sohn/tochter/ehemann/enkel
    gefängnis
    = luk 4,18; heb 13,3; luk 23,43; 1jn 1,9; 2co 5,17
  Innere Ruhe: ruhe finden, zur ruhe kommen, gelassenheit, gelassen, stille finden, entspannung,
    abschalten
    = mat 11,28; mat 11,29; php 4,7; mrk 6,31; jhn 14,27
  Sich entscheiden: entscheidung treffen, unentschlossen, unsicher, unsicherheit, zwickmühle,
    orientierungslos, orientierung, ich weiß nicht was soll
    = jas 1,5; rom 12,2; php 1,9; eph 5,17
  Selbstbeherrschung: selbstbeherrschung, selbstdisziplin, disziplin, wutausbruch, wutanfall,
    aggression*, jähzorn
    = gal 5,23; jas 1,19; 2ti 1,7; eph 4,26; 2pe 1,6
  Freundlich sein: freundlichkeit, höflichkeit, respekt, wertschätzung, toleranz
    = eph 4,32; col 3,12; rom 12,10; 1pe 2,17; php 4,5
  Gottes Gegenwart: gott fühlen/spüren, wo ist/bist/warst gott, gottverlassen, gott schweigt, gott
    fern, gottesferne
    = act 17,27; mat 28,20; heb 13,5; mat 27,46; jas 4,8
  Gottes Treue: verheißungen, zusagen gottes, versprechen gott, treue gottes
    = 2ti 2,13; 1co 1,9; 2co 1,20; 1th 5,24; heb 10,23
  Wunder heute: wunder heute, geschehen wunder, wunder erleben/gibt
    = heb 13,8; jhn 14,12; mrk 16,17; act 3,6
  Prophetie: prophetie prüfen/heute, prophezeiung, prophezeiungen, visionen, träume gott
    = 1th 5,20; 1co 14,1; act 2,17; 2pe 1,21
  Gottes Gericht: jüngster tag, jüngstes gericht, gericht gottes
    = 2co 5,10; rev 20,12; mat 25,31; heb 9,27; rom 2,6
  Ob Gott mit Leid straft: gott straft/bestraft, schuld krankheit
    = jhn 9,3; rom 8,1; jhn 3,17; 1th 5,9; rom 8,31
  Zornig auf Gott sein: wütend/sauer/böse/zornig auf gott, gott hasse, hadern gott, gott
    unfair/ungerecht
    = mat 27,46; rom 8,26; rom 8,38; heb 4,15; jhn 11,32
  Sich ändern: neues leben anfangen, mich/sich ändern, charakter ändern, schlechte gewohnheiten
    = 2co 5,17; rom 12,2; eph 4,22; col 3,10
  Traurig sein: ich traurig, ich bin/fühle unglücklich, ich nicht/nie glücklich/froh/freuen, warum
    traurig, traurige tage, traurigkeit, ich weine nur/immer/viel/tag/nacht, tut weh
    = mat 5,4; mat 11,28; jhn 16,22; 2co 1,4; rev 21,4
  Schwere Zeiten: schweren zeiten, krise, lebenskrise
    = mat 11,28; 2co 4,8; rom 8,28; 2co 12,9; jhn 16,33; 1pe 5,7
  Was dich bewegt: kummer, warum du mich/mir, bedrückt mich, belastet mich, sorgen!, mir schlecht
    geht, ich höre stimmen!, mein/meine/unser/unsere
    verschwunden/verhaftet/gefängnis/überfallen/angefahren/unfall/rausgeworfen, vater/mutter/eltern
    mich angeschrien, psychose*, schizophren*, bipolar, borderline
    = 1pe 5,7; php 4,6; mat 11,28; rom 8,28; jhn 14,27; heb 4,16
  Am Ende der Kraft: ich kann nicht mehr, kann nicht mehr, halte nicht mehr aus, schaffe nicht mehr,
    ich gebe auf, weiß nicht weiter, ich alles verloren, alles zu viel, mir
    "reicht"/"reichts"/"gereicht", ende kräfte
    = mat 11,28; act 16,28; 2co 12,9; jhn 16,33; 1pe 5,7; 2co 4,8
  Neue Kraft: neue kraft, kraft tag/alltag/brauche/schöpfen/tanken, stärkung glauben, keine kraft
    = php 4,13; 2co 12,9; eph 3,16; 2co 4,16; eph 6,10
  Hilfe in der Not: hilfe!, hilfe not/notlage/brauche, gott hilf, nothelfer, unfall
    = heb 4,16; heb 13,6; php 4,19; 1pe 5,7; rom 8,26
  Alkohol in der Familie:
    mann/frau/ehemann/ehefrau/vater/mutter/mama/papa/partner/sohn/tochter/bruder/schwester/freund/freundin/kollege/kollegin
    trinkt/säuft/alkoholiker/alkoholikerin
    = 1pe 5,7; mat 11,28; gal 6,2; 2co 12,9; jhn 14,27
  Ohne Freunde: keine freunde, keinen freund, ausgeschlossen fühle, niemand/keiner neben mir/mich
    = heb 13,5; jhn 15,15; 2ti 4,16; 2ti 4,17; jhn 14,18
  Zweifeln: ich zweifle, ich war gläubig, zweifel gott/glauben, glaube schwach, glaube nicht mehr
    = mrk 9,24; jud 1,22; mat 14,31; jhn 20,27; jas 1,6
  Sorgen in Schule und Arbeit: probleme/ärger/stress/angst schule/arbeit/büro/job
    = php 4,6; col 3,23; rom 12,18; 1pe 5,7; jas 1,5
  Der Brief an die Römer: römerbrief
    = rom 1,1; rom 1,7; rom 1,16
  Die Briefe an die Korinther: korintherbrief, korintherbriefe
    = 1co 1,1; 2co 1,1
  Der Brief an die Galater: galaterbrief
    = gal 1,1; gal 1,2
  Der Brief an die Epheser: epheserbrief
    = eph 1,1; eph 3,1
  Der Brief an die Philipper: philipperbrief
    = php 1,1
  Der Brief an die Kolosser: kolosserbrief
    = col 1,1; col 1,2
  Die Briefe an die Thessalonicher: thessalonicherbrief, thessalonicherbriefe
    = 1th 1,1; 2th 1,1
  Die Briefe an Timotheus: timotheusbrief, timotheusbriefe
    = 1ti 1,1; 2ti 1,1
  Gott hat Jesus auferweckt: gott jesus auferweckt/auferstehen
    = act 2,32; rom 10,9; act 3,15; 1co 6,14; act 13,30
  Der Brief an Titus: titusbrief
    = tit 1,1; tit 1,4
  Der Brief an Philemon: philemonbrief
    = phm 1,1; phm 1,10
  Der Brief von Judas: judasbrief
    = jud 1,1
  Der Brief an die Hebräer: hebräerbrief
    = heb 1,1; heb 13,22
  Der Brief von Jakobus: jakobusbrief
    = jas 1,1
  Die Briefe von Petrus: petrusbrief, petrusbriefe
    = 1pe 1,1; 2pe 1,1
  Die Briefe von Johannes: johannesbrief, johannesbriefe
    = 1jn 1,1; 2jn 1,1; 3jn 1,1
  Wie das Lukasevangelium entstand: lukasevangelium, wer apostelgeschichte geschrieben/verfasser
    = luk 1,1; luk 1,3; act 1,1
  Wie viele satt wurden: menschen/leute satt/gespeist/essen viele/jesus, speisung viertausend
    = mat 14,21; mrk 6,44; jhn 6,10; mrk 8,9; mat 15,38
  Wie lange Lazarus im Grab lag: lazarus tot/grab/gestorben tage/lange/wie
    = jhn 11,17; jhn 11,39; jhn 11,14
  Gott ist vollkommen: gott fehler/irrt/vollkommen/perfekt/lügt
    = mat 5,48; jas 1,17; tit 1,2; rom 11,33; heb 6,18
  Mit Gott reden: mit/zu gott reden/sprechen, gott hilfe bitten, gott bitten
    = mat 6,9; php 4,6; mat 6,6; heb 4,16; mat 7,7
  Sterbende begleiten: sterbebegleitung, hospiz, palliativ*, sterbende begleiten, sterbebegleiter
    = rom 14,8; jhn 11,25; jhn 14,2; php 1,23; 2co 1,4
  Die Sakramente: sakrament, sakramente, eucharistie, heilige kommunion
    = luk 22,19; mat 28,19; 1co 11,24; mat 26,26
  Was ein Apostel ist: was ist apostel, was bedeutet apostel
    = act 1,21; 1co 12,28; mat 10,2; 1co 9,1
  Wozu Jesus sich taufen ließ: warum jesus taufen
    = mat 3,15; mat 3,14; mat 3,13
  Jesus und die Kinder: jesus kinder, jesus kind segnen
    = mrk 10,14; mat 19,14; mat 18,3; luk 18,16
  Jesus und die Ausgestoßenen: jesus außenseiter/ausgestoßene/ausgegrenzte/randgruppen
    = luk 15,2; mrk 2,16; luk 19,5; luk 7,48; mat 9,12
  Unzufrieden sein: unzufrieden, unzufriedenheit, meckern, jammern, nörgeln
    = 1ti 6,6; php 4,11; heb 13,5; php 2,14
  Glaube und Wissenschaft: wissenschaft, dinosaurier, urmenschen, schöpfung evolution
    = heb 11,3; rom 1,20; jhn 1,3; col 1,16
  Maria verehren: maria anbeten/verehren/heilig/himmel/jungfrau, heilige anbeten, rosenkranz
    = luk 1,48; luk 1,28; 1ti 2,5; act 1,14
  Die Trinität: vater sohn geist, dreieiniger gott, trinität, dreieinigkeit, dreifaltigkeit
    = mat 28,19; 2co 13,13; jhn 14,26
  Wer in den Himmel kommt: wer/wie himmel kommen
    = jhn 3,16; jhn 14,6; mat 7,21; act 16,31; jhn 3,3
  Das Paradies: paradies wo/was/wie
    = luk 23,43; 2co 12,4; rev 2,7
  Liebe zu Hause: liebe familie/ehe/partnerschaft/zuhause, familienleben, harmonie familie,
    partnerschaft, ich liebe meine/meinen frau/mann/kinder/familie!
    = eph 5,25; col 3,14; 1co 13,4; eph 6,4; col 3,19
  Was der Heilige Geist tut: heiliger geist macht/tut/wirkt/aufgabe, was macht/tut geist
    = jhn 14,26; jhn 16,13; rom 8,26; gal 5,22; act 1,8
  Ob es den Teufel gibt: teufel/satan echt/wirklich/real/existiert
    = 1pe 5,8; eph 6,11; jas 4,7; jhn 8,44
  Nicht richten: nicht richten/verurteilen, richten verboten
    = mat 7,1; luk 6,37; rom 14,13; jas 4,12
  Streit um das Erbe: erbstreit, erbschaftsstreit, erbengemeinschaft, streit/ärger erbe/erbschaft,
    testament schreiben
    = luk 12,13; luk 12,15; luk 12,14
  Schlecht über andere reden: lästern!, lästereien, tratschen, klatsch tratsch, hinter rücken reden,
    gerüchte, üble nachrede, verleumdung, schlecht über andere/menschen reden
    = jas 4,11; eph 4,29; 2co 12,20; 1pe 2,1; tit 3,2
  Die Kirche verlassen: kirche austreten/verlassen/enttäuscht, kirche/gemeinde wechseln/streit,
    enttäuscht von kirche/gemeinde
    = heb 10,25; eph 4,3; 1co 1,10; mat 18,15
  Jung sein und glauben: jugend, jugendliche, jugendlicher, junge menschen/leute/christen, teenager
    glaube
    = 1ti 4,12; 2ti 2,22; 1jn 2,14; 1pe 5,5; tit 2,6
  Ein Kind verlieren: fehlgeburt, fehlgeburt woche/monat/schuld, totgeburt, kind/baby
    verloren/"gestorben"/"gestorbene"/"gestorbenen"/"gestorbener"/"gestorbenes"/"starben", kind/baby
    tot geboren, kindstod, sternenkind, kind/baby tot welt kommen, kind/baby begraben/beerdigt
    = rev 21,4; 2co 1,4; mat 18,10; mrk 10,14; jhn 16,22
  Ehelos leben: nicht heiraten, heiraten oder nicht, besser ledig/unverheiratet, heiraten paulus
    = 1co 7,8; 1co 7,1; 1co 7,38; 1co 7,32; 1co 7,9
  Mann und Frau: muss/soll mann gehorchen
    = eph 5,25; col 3,19; eph 5,21; 1pe 3,7; gal 3,28
  Heiraten: heiraten erlaubt/soll/muss, warum heiraten, heirat
    = 1co 7,2; heb 13,4; mat 19,5; 1co 7,9; eph 5,31
  Die Wache am Grab: grab bewacht/wache/soldaten/versiegelt
    = mat 27,65; mat 27,66; mat 28,4; mat 28,11
  Wer Jesus begrub: jesus kreuz abgenommen/genommen/heruntergenommen/runtergenommen
    = mat 27,59; jhn 19,38; mrk 15,46; luk 23,53
  Was Christen nicht essen: blut essen/trinken darf/verboten/erlaubt/christ/soll, ersticktes, essen
    verboten/erlaubt
    = act 15,20; act 15,29; rom 14,14; 1ti 4,4; act 10,15
  Wo Johannes die Offenbarung sah: patmos, johannes offenbarung wo/insel/bekam/empfangen,
    offenbarung wo/insel geschrieben
    = rev 1,9; rev 1,1
  Was Amen bedeutet: was bedeutet/heißt/ist amen
    = 2co 1,20; rev 3,14; 1co 14,16
  Wer bei der Verklärung dabei war: jesus berg leuchtet/verklärt/strahlte/weiß, mose elia
    berg/erscheinen/jesus, verklärung wer/dabei
    = mat 17,1; mat 17,2; mrk 9,2; luk 9,29
  Johannes der Täufer im Gefängnis: johannes gefängnis/eingesperrt/verhaftet/festgenommen
    = mat 14,3; mrk 6,17; luk 3,20; mat 11,2
  Wie Johannes der Täufer lebte: johannes täufer/wüste
    essen/heuschrecken/honig/kleidung/anziehen/an/kamelhaar, heuschrecken honig
    = mat 3,4; mrk 1,6
  Beten für Verstorbene: für tote/verstorbene beten/taufen
    = 1co 15,29; heb 9,27; luk 16,26
  Wie oft man betet: wie oft/lange/viel beten, wann beten
    = 1th 5,17; luk 18,1; eph 6,18; mat 6,7; rom 12,12
  Kinder und Taufe: babys/kinder/säuglinge getauft/ungetauft, kindstaufe, kindertaufe
    = mrk 10,14; act 16,33; act 2,39; mat 28,19
  Die Gerade Straße: straße damaskus
    = act 9,11
  Das abgedeckte Dach: dach abgedeckt/aufgerissen/loch/heruntergelassen/gelähmter
    = mrk 2,4; luk 5,19
  Die Jünger, die Fischer waren: jünger/apostel fischer/beruf/beruflich
    = mat 4,18; mrk 1,16; luk 5,10; mat 4,21
  Der auferstandene Jesus isst: jesus essen/fisch auferstehung, frühstück see/jünger
    = luk 24,42; luk 24,43; jhn 21,12; jhn 21,13
  Die besten Plätze: mutter jakobus/johannes/zebedäus/söhne plätze/thron/rechts, rechts links sitzen
    = mat 20,21; mrk 10,37; mat 20,20
  Zachäus: zöllner baum/klettert, mann baum jesus
    = luk 19,2; luk 19,4; luk 19,5
  Jesus im Tempel: jesus händler/geldwechsler/wütend/zornig/peitsche/ausgerastet tempel, jesus
    wütend/zornig/aggressiv
    = jhn 2,15; mat 21,12; mrk 11,15; mrk 3,5
  Wen Jesus heilte: wunder jesus, jesus heilungen/krankenheilungen
    = mat 4,23; mat 8,16; jhn 9,6; mrk 2,11; mat 11,5
  Wie Jesus starb: wie jesus gestorben, uhrzeit/stunde jesus gestorben/kreuz
    = mrk 15,37; jhn 19,30; luk 23,46; mat 27,50
  Wann Jesus geboren wurde: wann jesus geboren, jesus geboren kaiser/könig/jahr
    = luk 2,1; mat 2,1; luk 2,2; gal 4,4
  Welche Sprache Jesus sprach: jesus sprache/aramäisch/hebräisch
    = mrk 5,41; mrk 15,34; mrk 7,34; act 26,14
  Die Beschneidung von Jesus: jesus beschnitten
    = luk 2,21
  Was Beschneidung bedeutet: beschneidung nötig/wichtig/christ/muss
    = gal 5,6; act 15,1; rom 2,29; gal 6,15; col 2,11
  Die Frau von Pilatus: pilatus frau/traum
    = mat 27,19
  Pilatus: wer pilatus, pontius pilatus
    = luk 3,1; mat 27,2; mat 27,24; jhn 18,38
  Herodes: wer herodes
    = mat 2,1; mat 2,16; mrk 6,14; luk 23,8; act 12,1
  Die Hohenpriester Hannas und Kajafas: hohepriester/hohenpriester jesus/name/hieß/verhör, kaiphas,
    hannas
    = jhn 18,13; mat 26,57; mat 26,3; jhn 11,49
  Die Pharisäer: was/wer pharisäer, wer sadduzäer, pharisäer sadduzäer unterschied
    = act 23,8; mat 23,2; mat 22,23; mat 23,23
  Die Samariter: wer/was samariter, juden samariter
    = jhn 4,9; luk 10,33; jhn 4,20
  Timotheus: timotheus mutter/großmutter/oma/wer
    = 2ti 1,5; act 16,1; 1co 4,17
  Onesimus: sklave philemon/onesimus/entlaufen/weggelaufen
    = phm 1,10; phm 1,16
  Paulus im Gefängnis: paulus gefangen/gefängnis/rom/hausarrest/verhaftet
    = act 28,16; act 16,23; eph 3,1; act 21,33; php 1,13
  Paulus auf Reisen: paulus reise/missionsreise/länder/städte
    = act 13,4; act 15,36; act 18,23; rom 15,24
  Was Paulus durchmachte: paulus leid/verfolgt/geschlagen/gesteinigt
    = 2co 11,25; 2co 11,23; act 14,19; act 27,41
  Paulus und die Briefe: paulus briefe/bücher geschrieben/viele
    = 2pe 3,15; gal 6,11; 2th 3,17; rom 1,1
  Saulus verfolgt die Christen: saulus/paulus/saul christen verfolgt
    = act 8,3; act 9,1; gal 1,13; 1co 15,9
  Der Sturz aus dem Fenster: fenster gefallen/gestürzt/eingeschlafen/predigt
    = act 20,9; act 20,10
  Menschen, die von den Toten zurückkamen: petrus/paulus tote auferweckt/lebendig
    = act 9,40; act 9,36; act 20,10
  Petrus wird befreit: petrus engel/gefängnis befreit/ketten
    = act 12,7; act 5,19
  Die sieben Diakone: diakone, sieben diakone/männer/helfer, diakon wer/was
    = act 6,3; act 6,5; 1ti 3,8
  Die erste Christenverfolgung: christenverfolgung, christen verfolgt/unterdrückt
    = act 8,1; mat 5,11; 2ti 3,12; jhn 15,20; 1pe 4,16
  Wie man Sünden bekennt: beichte, beichten, sünden beichten/zugeben
    = 1jn 1,9; jas 5,16; jhn 20,23; act 19,18
  Gottes Namen: name gottes, wie gott heißen, jehova, jahwe
    = jhn 17,6; mat 6,9; rev 1,8; mat 28,19
  Das Ende der Welt: wie welt untergehen/ende, erde verbrennt/brennt, apokalypse!
    = 2pe 3,10; mat 24,29; rev 21,1; mat 24,14
  Der neue Körper: neuer körper/leib, auferstehungsleib, körper auferstehung
    = 1co 15,44; php 3,21; 1co 15,42; 2co 5,1; 1co 15,35
  Die letzte Posaune: posaune letzte/erklingt/ertönt/ende
    = 1co 15,52; 1th 4,16; mat 24,31; rev 8,2
  Gott kennt mich: gott weiß/sieht alles, gott kennt alles/gedanken
    = mat 10,30; luk 16,15; heb 4,13; 1jn 3,20; act 15,8
  Zu Gott gehören: mein leben jesus/gott, leben jesus/gott geben/gehören/gehört/übergeben
    = gal 2,20; rom 14,8; 1co 6,19; php 1,21; 2co 5,15
  Sich selbst retten: selbst/selber retten/erlösen, himmel verdienen, gute werke/taten himmel
    = eph 2,8; eph 2,9; tit 3,5; gal 2,16; mat 19,26
  Freunde von Jesus: freunde jesu
    = jhn 15,15; jhn 15,14; jhn 15,13
  Keinen Streit anfangen: streitet nicht, streit vermeiden/schlichten/beenden, zerstritten
    = 2ti 2,24; rom 12,18; php 2,3; eph 4,3; tit 3,9
  Für die eigene Familie sorgen: familie sorgen/versorgen/verantwortung/verpflichtung
    = 1ti 5,8; 1ti 5,4; eph 6,4
  Gewalt und Missbrauch: gewalt ehe/familie/kinder, misshandelt, misshandlung, missbrauch*,
    vergewaltig*, häusliche gewalt, vater/stiefvater/opa/onkel/lehrer/trainer/er mich an fasst, mich
    begrapscht/belästigt, mein/meine/mann/er mich angefasst, mich sex zwingt, mann/freund/partner/er
    mich schlafen zwingt, ich werde/wurde geschlagen,
    pfarrer/priester/pastor/chef/lehrer/trainer/onkel mich angefasst/berührt,
    pfarrer/priester/pastor/chef/lehrer/trainer/onkel sex mir, missbraucht/misshandelt/vergewaltigt
    nicht vergeben/verzeihen, kind missbraucht/misshandelt/vergewaltigt nicht vergeben/verzeihen,
    angst vor mann/vater/stiefvater/freund/partner, mann/frau/vater/mutter/freund mich
    umbringen/töten/bedroht, mich schlägt, mann/ehemann/vater/mutter/eltern/freund/partner schlägt,
    stalk*, übergriff*, droht/gedroht umbringen/umzubringen/töten/schlagen, als kind geschlagen,
    bruder/stiefbruder mich an fasst, mich verprügelt/würgt,
    vater/stiefvater/bruder/stiefbruder/opa/onkel nachts mir/mein/meinem
    = 2th 3,3; luk 4,18; rom 13,10; rev 21,4; mat 18,6; col 3,19
  Arbeit und Lohn: arbeit suchen/finden/verlieren/angst, überstunden, mindestlohn, ausbeutung,
    streik
    = col 3,23; jas 5,4; php 4,19; mat 6,33; luk 10,7
  Umgang mit Reichtum: reich himmel, reich werden, reichtum/reich schlecht/sünde/erlaubt, millionär,
    luxus, geiz, geizig, aktien, zinsen!
    = mat 19,23; 1ti 6,17; luk 12,15; mat 6,19; mrk 10,25
  Schulden: kredit, geld leihen/verleihen, schulden*!, darf/machen/macht/zurückzahlen schulden*
    = rom 13,8; mat 5,42; luk 6,35
  Erfolg: erfolg, erfolgreich, gewinnen wettkampf/wettbewerb, ehrgeiz
    = 1co 9,24; mat 16,26; php 3,14; col 3,23
  Einsamkeit: einsam, einsamkeit, alleinsein, allein fühle/gelassen, verlassen fühle, ich allein
    bin/so, niemand/keiner hört/versteht mich/mir, weihnachten/geburtstag/silvester allein, kenne
    niemanden, kinder ausgezogen
    = jhn 14,18; mat 28,20; heb 13,5; jhn 16,32; 2ti 4,17
  Schüchtern sein: schüchtern*, stottern, traue mich nicht
    = 2ti 1,7; 2co 12,9; act 18,9; luk 12,7
  Versöhnung: versöhnung, versöhnen, wieder vertragen, streit beilegen
    = mat 5,24; 2co 5,20; eph 4,32; col 3,13; 2co 5,18
  Wenn Vergeben schwerfällt: verzeihen schwer/schwierig, kann nicht vergeben/verzeihen, vergeben
    schwer/schwierig/lernen/können, verzeihen können/lernen
    = mat 18,21; col 3,13; eph 4,32; mat 6,14; mrk 11,25; 1jn 1,9
  Medien und Internet: internet, handy, smartphone, soziale medien, fake news, fernsehen,
    computerspiele
    = eph 4,29; 1co 10,23; php 4,8; eph 5,16; 1co 6,12
  Zeit einteilen: zeitmanagement, keine zeit, zeit nutzen/nehmen/verschwenden
    = eph 5,16; col 4,5; mrk 6,31; jas 4,14
  Gnade: gnade!
    = eph 2,8; 2co 12,9; tit 2,11; jhn 1,16; rom 3,24
  Sünde und Vergebung: sünden!, sünder!
    = rom 3,23; 1jn 1,9; rom 6,23; jas 4,17; 1jn 1,8
  Im Himmel: himmel!
    = jhn 14,2; php 3,20; rev 21,4; luk 23,43; 2co 5,1
  Gottes Boten: engel!
    = heb 1,14; mat 18,10; heb 13,2; luk 2,10; act 12,7
  Der Widersacher: teufel!, satan!, dämonen!
    = 1pe 5,8; jas 4,7; eph 6,11; jhn 8,44; eph 6,12
  Freiheit: freiheit!
    = gal 5,1; jhn 8,36; 2co 3,17; jhn 8,32; gal 5,13
  Gehorsam: gehorsam!
    = act 5,29; jhn 14,15; 1jn 5,3; jas 1,22; rom 6,16
  Opfer bringen: opfer!
    = rom 12,1; heb 13,16; heb 9,28; eph 5,2; mrk 12,33
  Segen: segen!, segen für kinder!
    = eph 1,3; 2co 13,13; 1pe 3,9; mrk 10,16; luk 6,28
  Mut: mut!
    = jhn 16,33; 2ti 1,7; 1co 16,13; act 23,11; mat 14,27
  Kraft: kraft!
    = php 4,13; act 1,8; 2co 12,9; eph 6,10; 2ti 1,7
  Schwach sein: schwäche!
    = 2co 12,9; 2co 12,10; rom 8,26; heb 4,15; 1co 1,27
  Schmerzen und Heilung: heilung!, schmerzen!
    = jas 5,14; 1pe 2,24; mat 8,17; act 3,6; rev 21,4
  Krieg: kriege!
    = mat 24,6; jas 4,1; mat 5,9; rom 12,18; jhn 16,33
  Gewalt: gewalt hass, gewalt!
    = mat 26,52; mat 5,39; rom 12,21; rom 12,19
  Hochzeit feiern: hochzeit!
    = 1co 13,7; eph 5,31; mat 19,6; jhn 2,1; col 3,14
  Schwangerschaft und Geburt: schwangerschaft!, schwanger!, geburt kind!
    = luk 1,42; jhn 16,21; luk 1,31; luk 1,41
  Ein Kind ist da: neugeborenes!, baby bekommen, baby geboren!, mein/meine/unser/unsere
    kind/baby/sohn/tochter/enkel/enkelin ist geboren!, ich freue mich auf mein/unser/das kind/baby!,
    geburtskarte, geburtsanzeige, geburt vers/spruch/bibelvers/glückwunsch,
    oma/opa/mutter/vater/mama/papa/eltern geworden
    = jhn 16,21; jas 1,17; mrk 10,16; mat 18,5; 1jn 3,1
  Unerwartet schwanger: ungewollt/ungeplant/unerwartet schwanger, schwanger allein/angst/verzweifelt
    = luk 1,30; 1pe 5,7; jhn 14,27; mat 11,28; jas 1,5
  Kinderwunsch und Kinderlosigkeit: kinderlosigkeit!, kinderlos!, unfruchtbar!, kinderwunsch,
    kein/keine kind bekommen/kriegen/habe/haben, nicht schwanger, wünsche mir kind/baby, wünschen
    uns kind/baby
    = 1pe 5,7; luk 1,13; luk 1,7; luk 1,37; heb 11,11
  Abschied nehmen: abschied!
    = jhn 14,27; act 20,32; 2co 13,11; jhn 16,22; act 20,37
  Das Alter: alter!
    = 2co 4,16; luk 2,29; 1ti 5,1; tit 2,2; luk 1,36
  Das Gewissen: gewissen!
    = act 24,16; 1ti 1,5; heb 10,22; 1pe 3,16; 1jn 3,20
  Das Volk Israel: juden!, israel!
    = rom 11,26; rom 11,1; jhn 4,22; rom 9,4; rom 11,28
  Sklaven und Freie: sklaverei!, sklaven!
    = phm 1,16; gal 3,28; 1co 7,21; eph 6,5; gal 5,1
  Jünger sein: jünger sein!, nachfolge!
    = luk 9,23; jhn 8,31; jhn 13,35; mat 10,38; luk 14,27
  Glück: glück!
    = mat 5,3; act 20,35; jhn 13,17; php 4,4; jhn 10,10
  Falsche Propheten: falsche lehrer/propheten/prediger, irrlehre!, irrlehrer!, irrlehren!,
    verführer!
    = mat 7,15; 1jn 4,1; 2pe 2,1; mat 24,11; gal 1,8
  Gerechtigkeit: gerechtigkeit!, ungerechtigkeit!
    = mat 5,6; rom 3,22; mat 6,33; rom 1,17; 2pe 3,13
  Neid: neid!, eifersucht!
    = jas 3,16; gal 5,26; 1co 13,4; 1pe 2,1; gal 5,21
  Zauberei: magie!, zauberei!, zauberer!
    = act 19,19; gal 5,20; act 8,9; rev 21,8; act 13,8
  Gastfreundschaft: gastfreundschaft!, gäste!
    = heb 13,2; rom 12,13; 1pe 4,9; mat 25,35
  Heuchelei: heuchelei!, heuchler!
    = mat 23,28; mat 7,5; mat 6,5; luk 12,1; mat 23,27
  Trost: trost!
    = 2co 1,3; 2co 1,4; mat 5,4; jhn 16,33; rev 21,4
  Auferstehung: auferstehung!
    = jhn 11,25; 1co 15,20; 1co 15,42; rom 6,5; 1th 4,16
  Treu sein: treu!
    = 2ti 2,13; luk 16,10; rev 2,10; 1co 4,2; heb 13,4
  Gott vertrauen: vertrauen!, vertrauen verloren, vertrauen fassen, gottvertrauen, gott vertrauen,
    urvertrauen
    = jhn 14,1; heb 10,35; 1pe 5,7; rom 8,28; mat 6,26
  Heilig leben: heiligung!, heilig!
    = 1th 4,3; 1pe 1,16; heb 12,14; 2co 7,1; rom 12,1
  Stammbaum von Jesus: stammbaum, ahnentafel, geschlechtsregister
    = mat 1,1; luk 3,23
  Jungfrauengeburt: jungfrauengeburt
    = mat 1,23; luk 1,34; luk 1,35
  Weihnachtsgeschichte: weihnachten, weihnachtsgeschichte, christus geburt
    = luk 2,1; mat 1,18
  Heilige Drei Könige: heilige drei könige, drei weise, stern betlehem
    = mat 2,1; mat 2,2
  Magnificat: magnifikat, lobgesang maria
    = luk 1,46
  Benedictus: benediktus, lobgesang zacharias
    = luk 1,68
  Nunc dimittis: nunc dimittis, lobgesang simeon
    = luk 2,29
  Ave Maria: ave maria, englischer gruß, mariä verkündigung
    = luk 1,28; luk 1,42
  Bergpredigt: bergpredigt
    = mat 5,1; mat 5,3
  Feldrede: feldrede
    = luk 6,20
  Seligpreisungen: seligpreisung
    = mat 5,3; luk 6,20
  Gebot der Feindesliebe: feindesliebe
    = mat 5,44; luk 6,27; rom 12,20
  Vaterunser: vaterunser, herrengebet, unser vater!, das vater unser, vater unser himmel
    = mat 6,9; luk 11,2
  Goldene Regel: goldene regel
    = mat 7,12; luk 6,31
  Sturmstillung: sturmstillung
    = mrk 4,39; mat 8,26; luk 8,24
  Brotvermehrung: brotvermehrung, speisung fünftausend
    = mrk 6,41; mat 14,19; luk 9,16; jhn 6,11
  Zinsgroschen: zinsgroschen, steuerfrage
    = mat 22,21; mrk 12,17; luk 20,25
  Palmsonntag: palmsonntag, einzug jerusalem
    = mat 21,9; mrk 11,9; luk 19,38; jhn 12,13
  Tempelreinigung: tempelreinigung, tempelaustreibung
    = mrk 11,15; mat 21,12; luk 19,45; jhn 2,15
  Ölbergrede: ölbergrede, endzeitrede, zeichen endzeit
    = mat 24,3; mrk 13,4; luk 21,7
  Weltgericht: weltgericht, jüngstes gericht
    = mat 25,31; mat 25,32; rev 20,12
  Werke der Barmherzigkeit: werke barmherzigkeit
    = mat 25,35; mat 25,36
  Letztes Abendmahl: letztes abendmahl, gründonnerstag
    = mat 26,26; mrk 14,22; luk 22,19; 1co 11,23
  Auferstehung von Jesus: ostermorgen, leeres grab, auferstehung jesus!
    = mrk 16,6; mat 28,6; luk 24,6; jhn 20,1
  Missionsbefehl: missionsbefehl, missionsauftrag, taufbefehl, sendungsauftrag
    = mat 28,19; mrk 16,15
  Himmelfahrt: himmelfahrt
    = act 1,9; luk 24,51; mrk 16,19
  Johannesprolog: johannesprolog
    = jhn 1,1
  Ehebrecherin: ehebrecherin, frau ehebruch erwischt/ertappt
    = jhn 8,3
  Hohepriesterliches Gebet: hohepriesterliches gebet
    = jhn 17,1
  Bekehrung von Paulus: damaskuserlebnis, bekehrung paulus
    = act 9,3; act 9,4; act 22,6; act 26,13
  Apostelkonzil: apostelkonzil
    = act 15,6
  Areopagrede: areopagrede
    = act 17,22
  Hohelied der Liebe: hohelied liebe
    = 1co 13,1; 1co 13,4
  Christushymnus: christushymnus, philipperhymnus
    = php 2,6
  Haustafel: haustafel
    = eph 5,22; col 3,18
  Entrückung: entrückung
    = 1th 4,17
  Krankensalbung: krankensalbung, letzte ölung
    = jas 5,14
  Apokalyptische Reiter: apokalyptische reiter
    = rev 6,2; rev 6,4; rev 6,5; rev 6,8
  Tausendjähriges Reich: tausendjähriges reich
    = rev 20,4
  Verkündigung an Zacharias: zacharias tempel, ankündigung geburt johannes
    = luk 1,11; luk 1,13
  Mariä Heimsuchung: heimsuchung mariens, maria besucht elisabeth, maria elisabeth
    = luk 1,39; luk 1,41
  Darstellung im Tempel: darstellung herrn, lichtmess, simeon hanna
    = luk 2,22; luk 2,28; luk 2,36
  Der zwölfjährige Jesus im Tempel: zwölfjähriger jesus, zwölfjährige jesus tempel
    = luk 2,42; luk 2,46
  Berufung der ersten Jünger: jüngerberufung, berufung jünger, menschenfischer
    = mat 4,18; mat 4,19; mrk 1,17; luk 5,10
  Der wunderbare Fischzug: fischzug petrus, wunderbarer fischfang, großer fischfang
    = luk 5,4; luk 5,6; jhn 21,6
  Samariterin am Jakobsbrunnen: samariterin, frau jakobsbrunnen, samaritische/samaritanische frau
    = jhn 4,7; jhn 4,9
  Heilung am Teich Betesda: teich betesda
    = jhn 5,2; jhn 5,5; jhn 5,8
  Der Hauptmann von Kafarnaum: hauptmann kapernaum/kafarnaum
    = mat 8,5; mat 8,8; luk 7,2
  Der Jüngling von Nain: jüngling nain, sohn witwe nain
    = luk 7,11; luk 7,14
  Die Tochter des Jairus: jairus, jairi töchterlein
    = mrk 5,22; mrk 5,41; luk 8,41; mat 9,18
  Die blutflüssige Frau: blutflüssige frau, frau blutungen/blutfluss
    = mrk 5,25; mat 9,20; luk 8,43
  Der Gelähmte, den Freunde bringen: heilung gelähmten, heilung gichtbrüchigen, gelähmter vier
    freunde
    = mrk 2,3; mrk 2,4; luk 5,18; mat 9,2
  Der Besessene von Gerasa: besessener gerasa, gadarener, legion!
    = mrk 5,2; mrk 5,9; luk 8,27; mat 8,28
  Die kanaanäische Frau: kanaanäische frau, syrophönizische frau, syrophönizierin, kanaaniterin
    = mat 15,22; mrk 7,26
  Heilung des Taubstummen: taubstummer, effata, hefata
    = mrk 7,32; mrk 7,34
  Heilung des Blindgeborenen: blindgeborener, blinde brei augen
    = jhn 9,1; jhn 9,6
  Der blinde Bartimäus: bartimäus, blinder jericho
    = mrk 10,46; luk 18,35
  Die zehn Aussätzigen: zehn aussätzige, dankbarer samariter
    = luk 17,12; luk 17,15
  Die gekrümmte Frau: gekrümmte/verkrümmte frau
    = luk 13,11
  Jesus geht auf dem Wasser: seewandel, sinkender petrus, jesus gehen/läuft wasser
    = mat 14,25; mat 14,29; mrk 6,48; jhn 6,19
  Verklärung von Jesus: verklärung, berg tabor
    = mat 17,2; mrk 9,2; luk 9,29
  Petrusbekenntnis: petrusbekenntnis, messiasbekenntnis
    = mat 16,16; mrk 8,29; luk 9,20
  Kindersegnung: kinderevangelium, kindersegnung, jesus segnen kinder
    = mrk 10,14; mrk 10,16; mat 19,14; luk 18,16
  Der reiche Jüngling: reicher jüngling, reicher junger mann
    = mat 19,16; mrk 10,17; luk 18,18
  Der Oberzöllner Zachäus: zachäus!, zachäus baum/geschichte
    = luk 19,2; luk 19,4
  Maria und Marta: marta maria besuch/jesus
    = luk 10,38; luk 10,39; luk 10,41
  Auferweckung des Lazarus: auferweckung lazarus
    = jhn 11,43; jhn 11,1
  Salbung in Betanien: salbung bethanien/jesus
    = mat 26,7; mrk 14,3; jhn 12,3
  Die Sünderin, die Jesus salbt: jesus/große sünderin
    = luk 7,37; luk 7,38
  Das Opfer der Witwe: scherflein/opfer witwe, arme witwe
    = mrk 12,42; luk 21,2
  Gleichnis vom barmherzigen Samariter: barmherziger samariter
    = luk 10,33; luk 10,30
  Gleichnis vom verlorenen Sohn: barmherziger/gütiger vater, verlorene söhne
    = luk 15,11; luk 15,20
  Gleichnis vom verlorenen Schaf: verlorenes schaf, hundert schafe
    = luk 15,4; mat 18,12
  Gleichnis von der verlorenen Münze: verlorener groschen/drachme/münze
    = luk 15,8
  Gleichnis vom Sämann: sämann, vierfacher acker/ackerfeld
    = mat 13,3; mrk 4,3; luk 8,5
  Gleichnis vom Unkraut: unkraut weizen
    = mat 13,24; mat 13,30
  Gleichnis vom Senfkorn: senfkorn!, gleichnis senfkorn
    = mat 13,31; mrk 4,31; luk 13,19
  Gleichnis vom Sauerteig: sauerteig!, gleichnis sauerteig
    = mat 13,33; luk 13,21; 1co 5,6; gal 5,9
  Gleichnis vom Schatz im Acker: schatz acker, verborgener schatz
    = mat 13,44
  Gleichnis von der kostbaren Perle: kostbare/köstliche perle
    = mat 13,45; mat 13,46
  Gleichnis vom Fischernetz: fischernetz, fischnetz, netz fische
    = mat 13,47; mat 13,48
  Gleichnis vom unbarmherzigen Knecht: schalksknecht, unbarmherziger knecht/schuldner/gläubiger
    = mat 18,23; mat 18,32
  Gleichnis von den Arbeitern im Weinberg: arbeiter weinberg
    = mat 20,1; mat 20,12
  Gleichnis von den zwei Söhnen: ungleiche söhne
    = mat 21,28
  Gleichnis von den Weinbauern: böse weingärtner/winzer/weinbauern
    = mat 21,33; mrk 12,1; luk 20,9
  Gleichnis vom Hochzeitsmahl: königliche hochzeit, großes abendmahl/gastmahl/festmahl
    = mat 22,2; luk 14,16
  Gleichnis von den zehn Jungfrauen: zehn jungfrauen, kluge törichte jungfrauen
    = mat 25,1; mat 25,2
  Gleichnis von den Talenten: talente, gleichnis talente, anvertraute zentner/pfunde
    = mat 25,14; mat 25,15; luk 19,13
  Gleichnis vom reichen Kornbauern: kornbauer, reicher bauer
    = luk 12,16; luk 12,18
  Gleichnis vom Feigenbaum: unfruchtbarer feigenbaum
    = luk 13,6
  Gleichnis vom Turmbau: turmbau
    = luk 14,28
  Gleichnis vom klugen Verwalter: ungerechter/unehrlicher/kluger verwalter, ungerechter haushalter
    = luk 16,1; luk 16,8
  Gleichnis vom reichen Mann und Lazarus: armer lazarus
    = luk 16,19; luk 16,20
  Gleichnis von der bittenden Witwe: bittende witwe, ungerechter richter, gottloser richter
    = luk 18,2; luk 18,3
  Pharisäer und Zöllner: pharisäer zöllner
    = luk 18,10; luk 18,13
  Gleichnis vom bittenden Freund: bittender freund, freund mitternacht
    = luk 11,5
  Gleichnis vom Hausbau: hausbau, kluger törichter hausbauer, haus fels sand
    = mat 7,24; luk 6,48
  Ich-bin-Worte: ich bin worte
    = jhn 6,35; jhn 8,12; jhn 10,9; jhn 10,11; jhn 11,25; jhn 14,6; jhn 15,5
  Der gute Hirte: guter hirte
    = jhn 10,11; jhn 10,14
  Fußwaschung: fußwaschung
    = jhn 13,5; jhn 13,4
  Abschiedsreden: abschiedsrede
    = jhn 14,1; jhn 13,31
  Jesus in Getsemani: gethsemane, gebet garten
    = mat 26,36; mrk 14,32; luk 22,39
  Judaskuss: judaskuss, verrat judas, gefangennahme jesus
    = mat 26,49; mrk 14,45; luk 22,48
  Verleugnung des Petrus: verleugnung!, verleugnung petrus
    = mat 26,69; mrk 14,66; luk 22,57; jhn 18,17
  Jesus vor Pilatus: jesus pilatus, ecce homo
    = mat 27,11; jhn 18,33; jhn 19,5; mrk 15,2
  Die Emmausjünger: emmaus, emmausjünger
    = luk 24,13; luk 24,30
  Maria Magdalena am Grab: maria magdalena grab, noli me tangere
    = jhn 20,11; jhn 20,16; jhn 20,17
  Hananias und Saphira: ananias saphira
    = act 5,1
  Der Kämmerer aus Äthiopien: kämmerer äthiopien/mohrenland, finanzminister äthiopien, philippus
    äthiopier
    = act 8,27; act 8,36
  Der Zauberer Simon: simon zauberer/magus
    = act 8,9; act 8,18
  Der Hauptmann Kornelius: kornelius
    = act 10,1; act 10,25
  Die Befreiung des Petrus: befreiung petrus, petrus gefängnis
    = act 12,7; act 12,6
  Der Kerkermeister von Philippi: kerkermeister philippi, paulus silas gefängnis
    = act 16,25; act 16,27; act 16,31
  Schiffbruch vor Malta: schiffbruch paulus/malta
    = act 27,41; act 27,44; act 28,1
  Eutychus: eutychus, eutychos
    = act 20,9
  Aufruhr in Ephesus: aufstand/aufruhr silberschmiede
    = act 19,24; act 19,23
  Missionsreisen des Paulus: missionsreisen
    = act 13,2; act 13,4; act 15,36; act 18,23
  Rechtfertigungslehre: rechtfertigungslehre, rechtfertigung glauben, sola fide, allein/nur aus
    glauben
    = rom 3,28; gal 2,16; eph 2,8
  Die Wolke der Zeugen: wolke zeugen, glaubenshelden, glaubenszeugen
    = heb 12,1; heb 11,1
  Buch mit sieben Siegeln: buch sieben siegeln, sieben siegel
    = rev 5,1; rev 6,1
  Die sieben Posaunen: sieben posaunen
    = rev 8,2; rev 8,6
  Die Frau und der Drache: frau sonne bekleidet, frau drache, apokalyptische frau
    = rev 12,1; rev 12,3
  Die Hure Babylon: hure babylon, große hure
    = rev 17,1; rev 17,5
  Die Hochzeit des Lammes: hochzeit lammes
    = rev 19,7; rev 19,9
`;
