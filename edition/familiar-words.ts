/**
 * Our words, each with those that readers know from other translations in its place. The search
 * takes one for the other in all their forms, so that a line holds each word once.
 */
export const familiarWords = `
  Abendessen: Abendmahl Nachtmahl
  Abgesandte: Gesandte
  Abschied: verabschieden
  abwischen: wegwischen trocknen
  Abyssos: Abgrund
  achtgeben: aufpassen
  Achtung: ehrbar
  Acker: Feld
  alle: allzumal allesamt sämtlich
  allein: Einsamkeit
  Allherrscher: Allmächtiger Allgewaltiger
  Almosen: spenden Spende
  alt: Greis
  Altar: Opferaltar
  Ältester: Presbyter
  ändern: wechseln
  anfangen: beginnen
  Anführer: Anfänger Urheber Begründer Oberster Herzog
  angeben: Angeber
  Angehörige: Familie
  angenommen: akzeptieren
  ängstigen: Angst
  anklagen: beschuldigen verklagen Anschuldigung
  Ankläger: Verkläger
  Ankunft: Wiederkunft Wiederkehr Zukunft Parusie
  annehmen: akzeptieren
  anrechnen: zurechnen rechnen
  anspucken: anspeien bespucken
  Anstoß: Ärgernis
  anstoßen: stolpern
  Anteil: Teil
  Antichrist: Widerchrist
  antworten: entgegnen erwidern
  anvertrauen: betrauen
  Anzahlung: Pfand Angeld Unterpfand
  arbeiten: schaffen schuften
  Arbeiter: Angestellte
  Arche: Kasten
  Arm: umarmen
  arm: Armut
  Artemis: Diana
  Arzt: Doktor
  Asia: Asien
  aufbauen: erbauen Erbauung
  aufblicken: emporblicken hochschauen
  aufbrechen: losgehen
  auferweckt: erwecken
  aufgeben: schmeißen
  aufgeblasen: eingebildet aufblähen
  aufheben: auflösen abschaffen
  aufhören: ablassen
  aufnehmen: beherbergen
  aufrichten: aufhelfen
  aufrichtig: ehrlich
  Aufruhr: Aufstand Unruhe Tumult Krawall
  Aufschrift: Überschrift Inschrift
  Aufseher: Bischof Gemeindeleiter
  aufwachen: erwachen
  Ausdauer: Geduld Standhaftigkeit Beharrlichkeit Ausharren durchhalten
  aushalten: durchhalten
  ausliefern: überantworten verraten überliefern hingeben dahingeben preisgeben Verräter
  auslöschen: tilgen
  auspeitschen: geißeln peitschen Peitsche
  ausrauben: berauben überfallen
  ausreißen: ausraufen ausrotten
  Aussätziger: Leprakranker
  austreiben: vertreiben exorzieren
  ausziehen: entkleiden
  Barabbas: Barrabas
  bauen: erbauen errichten
  Bauleute: Bauarbeiter
  Beben: Erdbeben
  Becher: Kelch
  bedrängen: bedrücken
  Bedrängnis: Trübsal Drangsal Angst Not Leid
  Beelzebul: Beelzebub Belzebub
  Befehlshaber: Kommandant Offizier
  befreien: erlösen
  begehren: wollen
  Begierde: Lust Lüste Leidenschaft Gier begehren
  begraben: beerdigen bestatten Beerdigung
  Beiname: Zuname
  Beispiel: Exempel Vorbild
  Beistand: Tröster Fürsprecher Anwalt
  bekannt: kund
  bekennen: gestehen zugeben
  bekommen: kriegen
  belügen: anlügen
  bemühen: streben
  bereit: rüsten vorbereitet
  bereiten: vorbereiten
  bereuen: gereuen Reue reumütig
  Berg: Gebirge
  Bergland: Gebirge
  Beröa: Berea
  berühren: anrühren betasten rühren anfassen antasten
  beschämen: zuschanden
  beschenken: schenken
  beschimpfen: schmähen schelten beleidigen verspotten
  beschließen: entscheiden
  beschmutzen: beflecken befleckt
  besiegen: überwinden überwunden
  besitzen: Eigentum
  besonnen: mäßig nüchtern vernünftig
  bestimmen: verordnen
  bestrafen: strafen Strafe
  beten: Gebet
  betrinken: berauschen saufen betrunken besaufen
  Betrug: Schwindel
  betrügen: schwindeln reinlegen
  betrunken: trunken Trunkenheit
  Betsaida: Bethsaida
  betteln: Bettler
  beurteilen: untersuchen
  bewahren: behüten
  Bewohner: Erdkreis
  bezahlen: zahlen
  bezeugen: Zeugnis
  Bild: Ebenbild
  bitten: flehen ersuchen
  bleiben: verharren beharren verweilen
  blicken: gucken
  blind: Blindheit Augenlicht
  Blüte: Blume
  Blutungen: Blutfluss
  Boot: Schiff Schifflein Kahn Fischerboot
  böse: arg übel schlimm gemein fies
  Böses: Schlimmes
  Bosheit: Untugend Schalkheit
  Botschaft: Kunde
  Brauch: Gebräuche Sitte
  brauchen: bedürfen Bedürfnis Notdurft bedarf benötigen
  Brot: Essen
  Bruder: Geschwister
  Brunnen: Wasserstelle
  Buch: Büchlein Schriftrolle
  Bund: Testament Stiftung
  Bundesschluss: Bündnis
  Bürgerrecht: Heimat Bürger Staatsbürger Staatsangehörigkeit
  Buße: Umkehr bekehren umkehren Sinnesänderung
  Chorazin: Korazin
  Christus: Messias Gesalbter Jesus
  Dämon: Teufel besessen
  dämonisch: teuflisch
  danach: hernach nachher darnach
  Dank: Danksagung danksagen
  danken: bedanken dankbar
  darbringen: opfern
  Demut: Niedrigkeit Niedriggesinntheit Bescheidenheit
  demütig: niedrig bescheiden
  Denar: Groschen Silberling Münze
  Denken: Gemüt Vernunft
  denken: gesinnt Sinn sinnen trachten gedenken
  Dieb: Einbrecher klauen
  Diener: Knecht Diakon Helfer bedienen dienstbar Hausknecht
  Dienerin: Magd
  Dorf: Flecken
  Dorn: Pfahl Stachel
  Dornbusch: Busch
  Dornen: Dornenkrone
  Drache: Ungeheuer
  Drachme: Groschen Münze
  draußen: außerhalb
  Duft: Geruch Wohlgeruch
  dumm: töricht
  Dunkel: finster
  dunkel: Dunkelheit
  durchbohren: zerstechen
  durchstehen: durchhalten
  Durst: durstig trinken
  dürsten: durstig
  durstig: dürsten
  ebenso: desgleichen gleichermaßen
  Ehebruch: ehebrechen fremdgehen untreu Affäre
  Ehre: Ruhm Preis Verherrlichung Anerkennung
  ehrlich: aufrichtig
  Eid: Schwur
  Eifer: Fleiß Munterkeit
  eifersüchtig: eifern neidisch
  eilen: beeilen
  einander: untereinander
  einig: Einheit Einigkeit
  einige: etliche manche
  einladen: laden
  einsam: allein
  einsammeln: sammeln zusammenlesen
  einsetzen: ernennen
  einst: weiland
  einzig: alleinig
  einziggeborener: eingeboren
  Eisen: eisern
  Element: Grundstoff
  Elend: Not
  Elia: Elija Elias
  Elisa: Elischa
  empfangen: erlangen
  empört: unwillig
  Ende: Schluss
  eng: schmal
  Engel: Bote
  entfernt: fern
  entkommen: entrinnen entgehen entfliehen
  entlassen: scheiden Scheidung Scheidebrief geschieden
  entschlafen: sterben gestorben
  Erbarmen: Barmherzigkeit barmherzig begnadigen
  Erbe: ererben Erbschaft Erbteil
  Erde: Boden Erdboden
  ergreifen: packen schnappen
  Erinnerung: Gedächtnis Angedenken Andenken
  erkennen: wiedererkennen
  erklären: deuten
  erlauben: gestatten
  erlaubt: gestattet dürfen
  Erlösung: Befreiung
  ermahnen: mahnen ermuntern
  ermorden: morden
  ermutigen: ermahnen ermuntern trösten Mut
  Ermutigung: Ermahnung Zuspruch Ermunterung Trost
  erschrecken: bestürzt entsetzen Angst
  erschüttern: durcheinanderbringen verunsichern
  ertragen: aushalten dulden erdulden
  ertrinken: ersaufen versinken untergehen
  erwählen: aussuchen auswählen ausgesucht
  erwählt: auserkoren auserwählt
  erzählen: berichten
  erziehen: züchtigen
  Erzieher: Zuchtmeister
  Erziehung: Züchtigung Zucht
  Esel: Füllen
  essen: speisen schmausen verspeisen
  Eunuch: Kämmerer Verschnittener Hofbeamter
  Evangelium: Frohbotschaft Heilsbotschaft Botschaft
  ewig: ewiglich unendlich immer
  Ewigkeit: ewiglich immer
  Fackel: Licht
  fade: kraftlos
  Falle: Fallstrick Schlinge
  fallen: straucheln Fehltritt
  fasten: Fastenzeit
  fehlen: Mangel mangeln
  feiern: lustig Party
  Feigheit: feige Angsthase
  Feind: Gegner
  Feld: Acker Wiese
  Fels: Stein
  felsig: steinig
  Fessel: Bande
  Fest: Feier
  Festmahl: Abendmahl Gastmahl Festessen Bankett
  festnehmen: greifen verhaften ergreifen gefangennehmen
  Feuer: Flammen
  Feuersee: Feuerpfuhl
  Fieber: fieberkrank
  finden: wiederfinden
  finster: dunkel Dunkelheit
  Finsternis: Dunkel Dunkelheit verfinstern
  Flecken: unbefleckt
  Fleisch: Natur
  fliehen: abhauen weglaufen davonlaufen flüchten
  Flöte: pfeifen
  Flötenspieler: Pfeifer
  Fluch: verwünschen
  Flut: Sintflut Sündflut Überschwemmung
  folgen: nachfolgen Nachfolge
  fortholen: entrücken Entrückung
  Frau: Weib Gattin Ehefrau
  frei: ledig
  freigelassen: losgelassen
  freilassen: losgeben loslassen losgelassen freigelassen freigeben
  Freimut: Zuversicht Freudigkeit freudig
  freisprechen: rechtfertigen
  Fremder: Gast Ausländer Fremdling Pilger obdachlos
  Freude: Wonne Jubel
  freuen: fröhlich frohlocken froh glücklich Spaß
  freundlich: gütig nett lieb
  froh: fröhlich
  Frucht: Gewächs
  führen: leiten
  Fülle: Vollzahl
  Fundament: Grund Grundlage
  Furcht: Angst Schrecken
  furchtbar: schrecklich
  fürchten: Angst ängstlich
  Futterkrippe: Krippe
  Gabe: Geschenk Talent Begabung
  Garten: Gärtner
  Gast: Herberge beherbergen
  Gastraum: Herberge
  gebären: Baby
  geben: schenken verleihen
  Gebet: beten
  Gebiet: Grenze Gegend
  Gebieter: Herrscher
  Gebot: Befehl Vorschrift
  Geburt: Niederkunft
  Geburtstag: Geburtstagsfeier
  Geduld: Langmut langmütig geduldig
  Gefährte: Genosse
  gefallen: Wohlgefallen wohlgefällig
  gefangen: Gefangenschaft
  Gefängnis: Kerker Haft Knast eingesperrt
  Gefängniswärter: Kerkermeister
  Gefäß: Krug
  Gegner: Widersacher Feind
  Geheimnis: Mysterium
  gehen: wandeln laufen
  Gehenna: Hölle Höllenfeuer Feuerhölle
  gehorchen: untertan gehorsam
  gehören: gebühren
  Geist: Gespenst
  Gelage: Schmauserei Fresserei Völlerei
  Gelähmter: Gichtbrüchiger
  Geld: Mammon Vermögen
  Geldbeutel: Börse Beutel
  Geldgier: Habsucht
  Geldwechsler: Wechsler
  Gelegenheit: Anlass
  Gelübde: Versprechen
  gemästet: Mastkalb
  Gemeinschaft: Teilhabe Zusammenhalt
  Generation: Geschlecht
  gepriesen: gelobt gebenedeit
  gerecht: rechtfertigen fromm Rechtfertigung
  Gerede: Klatsch Tratsch Geschwätz
  Gericht: Strafe
  Gerichtsdiener: Amtsdiener
  gering: niedrig unwichtig
  geschaffen: erschaffen
  geschehen: begeben
  Geschwür: Schwäre
  Gesetzeskundiger: Schriftgelehrter
  Gesetzloser: Übeltäter
  Gesetzlosigkeit: Unrecht Ungerechtigkeit
  Gesicht: Angesicht Antlitz
  Gesinnung: einträchtig Eintracht Einstellung Haltung
  gesund: genesen heil Gesundheit geheilt Heilung
  Gethsemane: Getsemani
  getünchte: übertünchte
  Gewalt: gewalttätig
  gewaltig: riesig
  Gewand: Kleid Mantel Klamotten Kleidung Kleider
  Gewissen: Bewusstsein
  gießen: begießen ausgießen
  Glanz: strahlen
  Glaube: Vertrauen
  glauben: vertrauen gläubig
  gleich: ähnlich
  glücklich: Glück
  Gnade: Gunst Huld gnädig
  Gnadengabe: Charisma Talent Begabung Geistesgabe
  Golgotha: Schädelstätte Golgata Golgatha
  Gottesfurcht: Gottseligkeit Frömmigkeit
  gottesfürchtig: gottselig fromm
  gottlos: Frevler
  Götze: Abgott
  Götzenbild: Götze Abgott Statue
  Grab: Gruft Grabstätte beerdigt
  Gras: Wiese
  Gräuel: Abscheu Scheußlichkeit
  Groll: Verbitterung
  groß: riesig
  großzügig: freigebig
  Grund: Ursache
  Grundlegung: Gründung
  Grundstein: Grund
  Gunst: Gnade Wohlgefallen
  gut: fein beste
  Güte: Freundlichkeit
  gütig: freundlich nett
  Habgier: Geiz Habsucht Geldgier Gier geizig
  habgierig: gierig geizig
  Hades: Totenreich Unterwelt Hölle
  Häkchen: Strichlein Tüttel Jota
  halten: bewahren
  Hananias: Ananias
  Händler: Kaufmann Kaufleute Verkäufer
  Handwerker: Künstler
  Hannas: Annas
  Hartherzigkeit: Herzenshärtigkeit
  hassen: verabscheuen
  Hauptmann: Zenturio Centurio Offizier
  Haus: Hausgenosse Zuhause daheim
  Hausgenossen: Familie
  Hausherr: Hausvater Hauswirt
  hebräisch: aramäisch
  Heck: Hinterschiff Hinterteil
  Heerscharen: Zebaoth Sabaoth
  Heiden: Nationen
  heilen: genesen gesund
  Heiligtum: Tempel
  Heimat: Vaterland Vaterstadt Zuhause
  Heimatstadt: Vaterstadt Vaterland
  heimkehren: heimkommen
  heimlich: insgeheim geheim
  heiraten: freien Ehe
  heiß: warm
  Henne: Huhn Hühner
  herabkommen: herniederkommen niedersteigen runterkommen
  herauskommen: rauskommen
  Herr: Jahwe Jehova
  Herrlichkeit: Klarheit Glanz Pracht
  Herrschaft: regieren Regierung
  Herrscher: Fürst regieren Regierung Herrschende
  Heuchelei: Scheinheiligkeit
  heucheln: ungeheuchelt
  Heuchler: scheinheilig heucheln
  hinabführen: hinunterführen
  hinabsteigen: runtergehen runterkommen
  hinaufsteigen: raufgehen hochsteigen raufklettern klettern
  hinausgehen: rausgehen
  hinauswerfen: rauswerfen rausschmeißen wegschicken
  hineingehen: eingehen einziehen reingehen
  hineinkommen: eingehen
  hinterlistig: Arglist
  Hirte: Schäfer
  Hochmut: Arroganz
  hochmütig: stolz arrogant Stolz Hochmut
  Hohepriester: Hohenpriester Hoherpriester Hohenpriesters
  Höhle: Grube
  holen: abholen
  hören: zuhören
  Hosanna: Hosianna
  Hülle: Decke
  Hund: Hündlein
  Hunger: hungrig hungern hungerte
  hungern: hungrig
  Hungersnot: Teuerung
  hungrig: Hunger
  Hure: Buhlerin Prostituierte
  immer: allezeit stets allewege allzeit
  innen: inwendig
  irreführen: verführen Verführer reinlegen hereinlegen
  Isai: Jesse
  Isebel: Jezabel
  Ja: bejahen
  Jahr: jährlich
  Joel: Joël
  Joppe: Jaffa
  Josef: Joseph
  Jubel: jauchzen frohlocken Wonne
  jubeln: frohlocken
  Jude: jüdisch
  jung: Jüngling
  Junge: Knabe Jüngling Bub
  Jünger: Schüler
  Jungfrau: Brautjungfer
  Kaiser: Cäsar
  Kapernaum: Kafarnaum
  kaufen: einkaufen
  Kennzeichen: Malzeichen
  Kilikien: Zilizien
  Kind: Baby Säugling
  Kinder: Kindlein Söhne Nachwuchs
  klagen: wehklagen jammern
  Kleid: Rock Mantel Klamotten
  klein: winzig
  kleingläubig: zweifeln
  Kleingläubiger: zweifeln
  klug: schlau weise
  Knie: niederknien
  Knüppel: Stange Knittel
  Königsherrschaft: Reich Himmelreich Gottesreich Königreich
  können: vermögen
  Kopf: Haupt
  Korach: Korah
  Korn: Getreide
  Kornelius: Cornelius
  Körper: Leib
  kostbar: köstlich teuer
  Kraft: stark Stärke
  krank: schwach
  Kranker: Siecher
  Krankheit: Gebrechen Seuche
  Kranz: Krone Siegeskranz
  Kreszens: Kreszenz
  Krümel: Brosame Brosamen Brotkrumen
  lachen: verlachen
  Lade: Bundeslade
  Lamm: Lämmlein
  Lampe: Kerze Leuchte Öllampe Licht
  Land: Landschaft
  Lanze: Speer
  Last: beladen Bürde
  Lästerung: Gotteslästerung Blasphemie
  laufen: eilen rennen
  Leben: Seele
  leben: wandeln Wandel
  Lebewesen: Wesen
  leer: eitel
  Lehm: Kot Ton
  Lehrer: Meister
  Leib: Körper
  Leid: Schmerz
  leiden: erdulden
  leihen: borgen ausleihen
  Leinenbinden: Leintücher Leichentuch
  Leinentuch: Leinwand
  leiten: vorstehen Vorsteher
  Lepton: Scherflein Heller Pfennig Münze
  leuchten: scheinen strahlen glänzen
  leugnen: verleugnen
  Leute: Menschen
  lieben: liebhaben mögen gernhaben
  Lob: Preis Lobpreis
  loben: lobsingen
  Lobgesang: Loblied
  Lohn: Sold Belohnung
  Los: würfeln Würfel verlosen
  Lösegeld: Erlösung
  loskaufen: erkaufen
  lügen: schwindeln anlügen
  Lügner: lügen
  Luxus: Üppigkeit
  Macht: Gewalt Obrigkeit
  Mächte: Fürstentum Obrigkeit
  Machthaber: Regierung Obrigkeit Mächtige Regierende
  mächtig: gewaltig
  Machttat: Wundertat Wunder
  Mädchen: Mägdlein Tochter
  Magier: Sterndeuter
  Mahl: Abendmahl Abendessen Gastmahl Hochzeitsmahl Mahlzeit
  Malta: Melite
  Mann: Ehemann
  Mantel: Umhang
  Marktplatz: Markt
  Martha: Marta
  Matte: Bett Bahre Tragbahre
  meinen: dünken wähnen
  Melchisedek: Melchisedech
  Menge: Volksmenge Volk Haufen Schar Gedränge Menschenmenge
  Mensch: Leute
  Milde: Gelindigkeit
  Mine: Pfund
  Mitarbeiter: Gehilfe
  Mitgefühl: Erbarmen
  Mitleid: jammern Erbarmen Barmherzigkeit barmherzig Mitgefühl
  Mitsklave: Mitknecht
  mitten: inmitten
  Mittler: Vermittler
  Mörder: Totschläger
  Morgen: frühmorgens
  müde: ermüden erschöpft schlapp aufgeben Müdigkeit
  Mühe: Mühsal
  mühen: arbeiten mühselig plagen
  murren: schimpfen meckern nörgeln
  Mut: getrost mutig tapfer
  Mutter: Mama
  Myriaden: zehntausend
  Mythen: Fabel Märchen
  nachahmen: Vorbild
  Nachkomme: Same
  Nachkommen: Nachfahren
  Nächster: Mitmensch
  nackt: bloß nackend unbekleidet
  Nacktheit: Blöße
  nahe: herbeikommen
  narr: Dummkopf
  Nazoräer: Nazarener Nazaräer
  Neid: neidisch
  Netz: Fischernetz
  neugeboren: Baby Säugling
  Nichtigkeit: Eitelkeit
  niederreißen: abbrechen
  niederwerfen: anbeten huldigen
  Niedrigkeit: Demut
  Noah: Noach
  Not: Elend
  nötig: bedürfen
  oben: droben
  Obergeschoss: Saal Söller Obergemach Obersaal
  Obergewand: Mantel Rock Oberkleid
  Oberst: Kommandant
  obwohl: wiewohl
  offenbaren: enthüllen entdecken
  öffnen: auftun aufgetan auftat eröffnen aufmachen
  Opfer: Schlachtopfer
  Opferkasten: Schatzkasten Gotteskasten Schatzkammer Kollekte
  opfern: schlachten
  ordnen: untertan unterordnen
  Ordnung: ordentlich
  Osten: Morgenland
  Panzer: Brustpanzer Harnisch
  Partei: Sekte
  Passa: Ostern Osterlamm Pascha Passah
  Passalamm: Osterlamm
  Pentekoste: Pfingsten Pfingsttag
  Pergamon: Pergamus
  Pferd: Ross
  Plan: Ratschluss
  Posaune: Trompete
  prahlen: angeben Angeber
  Prätorium: Richthaus
  Preis: Siegespreis
  preisen: loben rühmen lobpreisen verherrlichen
  Priszilla: Priscilla
  Prophetie: Weissagung
  prophetisch: weissagen
  Proselyt: Judengenosse
  Prostituierte: Hure Dirne
  prüfen: erproben
  Prüfung: Anfechtung Versuchung
  Quadrans: Pfennig Heller
  Qual: Pein peinigen Marter
  quälen: peinigen plagen martern
  Quaste: Saum
  Quelle: Brunnen
  Quirinius: Cyrenius
  Rat: Synedrium Ratschlag
  rauben: stehlen klauen
  Räuber: Mörder Dieb Bandit
  Räucherwerk: Rauchwerk Weihrauch
  Rechenschaft: verantworten
  reden: sprechen quatschen
  Regen: Platzregen regnen
  reich: wohlhabend
  Reichtum: reich Schätze
  rein: keusch lauter reinigen sauber
  Reinheit: Keuschheit
  reinigen: sauber
  Reise: verreisen
  rennen: laufen
  retten: erretten selig helfen erlösen
  Retter: Heiland Erretter Erlöser
  Rettung: Heil Seligkeit Errettung
  Rhegion: Rhegium
  richten: urteilen verurteilen
  Richter: Gericht
  Riemen: Schuhriemen
  Römer: römisch
  rufen: schreien
  Ruhe: erquicken ausruhen Pause Erholung Rast
  ruhen: erquicken rasten
  rühmen: prahlen angeben
  Rüsttag: Freitag
  Rüstung: Waffenrüstung
  Saat: Samen aussäen
  Sache: Angelegenheit
  säen: aussäen pflanzen
  sagen: sprechen erzählen
  Salböl: Salbe Nardenöl
  Samariter: Samaritaner
  sammeln: häufen Sammlung Kollekte
  Sandale: Schuh Schuhe
  Sanftmut: sanft
  sanftmütig: sanft
  Saphira: Sapphira
  Satan: Teufel
  satt: sättigen
  Säufer: Weintrinker
  Schädelort: Schädelstätte
  Schaden: schädigen kaputt
  Schaf: Lamm
  Schale: Schüssel Platte
  Schande: Schmach
  Schatz: Reichtum
  schauen: gucken anschauen
  Scheffel: Kornmaß
  Scheidungsurkunde: Scheidebrief Scheidung
  schenken: geben Geschenk
  Scheune: Speicher
  schicken: senden
  Schiff: Schiffbruch
  Schilfrohr: Rohr
  schlachten: erschlagen
  schlafen: schlummern
  schlagen: Streich hauen verprügeln prügeln
  Schlange: Otter Viper Natter
  schlecht: übel schlimm
  Schmerz: Pein Traurigkeit Gram
  Schmutz: Dreck
  schnell: eilend geschwind
  schön: lieblich
  schonen: verschonen
  Schöpfung: Kreatur Geschöpf
  schreien: rufen brüllen
  Schrift: Bibel
  Schuld: Verschulden
  schulden: schuldig
  schuldig: Pflicht Schulden
  Schuldner: Schulden
  schwach: Schwachheit
  Schwäche: Schwachheit
  schwanger: Baby
  schweigen: schweigsam still
  Schwein: Sau Säue
  Schweine: Säue Sau
  Schwester: Geschwister
  Schwierigkeit: Problem
  schwören: Schwur
  See: Meer Wasser
  Seele: Leben
  Seeleute: Matrose Schiffsleute Matrosen
  seelisch: natürlich
  Segen: segnen
  segnen: Segen
  sehen: gucken schauen anschauen
  Selbstbeherrschung: Enthaltsamkeit Keuschheit Mäßigung
  Selbstsucht: Streitsucht
  selig: glückselig glücklich
  Sichel: Hippe
  sichtbar: offenbar
  siegen: überwinden besiegen überwunden
  Siegeskranz: Krone Siegerkranz
  Siegespreis: Kampfpreis
  Silberstück: Silberling Münze
  Silberstücke: Silberlinge
  Siloah: Schiloach
  singen: lobsingen
  Sklave: Knecht Leibeigener
  Sklaverei: Knechtschaft
  Sklavin: Magd
  sogleich: alsbald sofort
  Soldat: Kriegsknecht Kriegsleute
  Soldaten: Kriegsknechte
  Sorge: besorgt
  sorgen: kümmern
  spalten: Spaltung
  Spaltung: Trennung Entzweiung
  später: hernach nachher
  Spatz: Sperling
  Spatzen: Sperlinge
  Speisemeister: Tafelmeister
  spotten: auslachen verspotten
  Sprache: Zunge
  sprudeln: quellen
  spucken: speien ausspeien
  Spur: Fußstapfe
  Stab: Zepter Wanderstab
  Stadtrichter: Hauptleute
  Stammvater: Erzvater Patriarch
  standhalten: durchhalten
  stark: Kraft
  Statthalter: Landpfleger Landvogt Prokurator Gouverneur
  staunen: verwundern entsetzen
  stehlen: klauen
  steigen: klettern
  sterben: umkommen tot
  Sterndeuter: Weiser Magier
  Steuer: Zins Abgabe Abgaben Zoll
  stiften: Friedfertiger Friedensstifter
  still: ruhig
  Stillende: Säugende
  Stimme: Ruf
  Stock: Rute
  stolpern: hinfallen straucheln stürzen
  Strafe: Pein
  Straße: Gasse
  strecken: recken
  Streit: Zank Hader Zwietracht zanken
  streiten: zanken diskutieren zoffen
  Strick: Seil
  Stück: Brocken
  stumm: sprachlos taubstumm
  Stummer: sprachlos
  Stunde: Uhr
  Sturm: Ungewitter Unwetter Gewitter
  suchen: trachten
  Sühne: Versöhnung
  Sühneort: Gnadenstuhl
  Sünde: Schuld Missetat Fehler
  sündigen: Fehler
  Synagoge: Schule Judenschule
  Synagogenvorsteher: Schulobersten Synagogenleiter
  Tabitha: Tabea
  Tag: täglich
  Tagelöhner: Mietling
  Talent: Zentner Pfund
  Tasche: Ranzen Reisetasche
  taub: gehörlos
  Teil: Stückwerk
  teilen: aufteilen
  Teilhaber: Genossen
  Tempelbezirk: Tempel
  Tetrarch: Vierfürst
  Teufel: Satan
  Theater: Schauburg
  Tier: Bestie
  Tor: Pforte Tür
  Torheit: Dummheit
  töricht: närrisch Narr Tor dumm
  Tosen: Brausen
  tot: gestorben
  Tote: Verstorbene
  töten: umbringen ermorden Mord erschlagen
  tragen: schleppen
  Tragkorb: Korb
  Trauer: Traurigkeit Betrübnis
  trauern: leidtragend weinen
  traurig: betrübt
  trennen: scheiden auseinanderreißen auseinanderbringen
  treu: getreu zuverlässig ehrlich
  Trost: Tröstung
  trösten: ermutigen
  Tuch: Windel
  tun: machen handeln anstellen
  Tür: Pforte
  Tyrus: Tyros
  überall: allenthalben
  überheblich: hoffärtig hochmütig stolz Hoffart Hochmut eingebildet arrogant Angeber
  Überlieferung: Satzung Tradition
  überreden: bereden
  übersetzen: verdolmetschen
  überwältigt: entsetzt
  Umgebung: Umgegend
  umhauen: abhauen
  umkehren: bekehren umdrehen
  umkommen: verderben
  Umstehender: Dabeistehender
  unablässig: Unterlass ständig dauernd pausenlos
  unbeschnitten: Vorhaut
  Unbeschnittenheit: Vorhaut
  unergründlich: unausforschlich unerforschlich
  Unkraut: Lolch
  Unmündiger: Säugling
  Unrecht: Ungerechtigkeit Frevel
  unrein: verunreinigen gemein
  untadelig: unsträflich tadellos
  untergehen: versinken
  Untergewand: Rock
  unterordnen: untertan
  unvergänglich: unverweslich
  Unvergänglichkeit: Unverweslichkeit
  unverheiratet: ledig
  unverhüllt: aufgedeckt
  Unzucht: Hurerei Hurer Unmoral
  Urteil: Gericht
  Vater: Papa
  verändern: ändern
  verbieten: Verbot
  verbinden: zusammenbringen
  verbrauchen: verzehren
  Verbrecher: Übeltäter Schächer
  verbunden: zusammengefügt
  verderben: verwesen zerstören
  verdorrt: dürr
  Verfehlung: Übertretung Schuld Fehltritt Vergehung Fehler
  verfluchen: verdammen
  verflucht: Anathema
  vergänglich: verweslich
  Vergänglichkeit: Verweslichkeit
  vergeben: erlassen verzeihen Verzeihung entschuldigen
  Vergebung: Erlassung
  vergehen: verschwinden kaputt
  vergelten: heimzahlen Rache rächen
  verhaften: Verhaftung
  verhärtet: verstockt
  verheiratet: Ehefrau Ehemann
  verherrlichen: verklären
  verhüllen: bedecken
  verirrt: verlaufen
  verklagen: Prozess
  verkrüppelt: verstümmelt
  Verkrüppelter: Krüppel
  verkünden: predigen Predigt erzählen weitersagen
  Verkündigung: Predigt
  verlassen: zurücklassen Stich alleingelassen abhauen
  verleumden: nachreden
  verlieren: verlorengehen
  vernichten: vertilgen
  Versammlung: Gemeinde Kirche Gemeine
  verschwenden: verprassen vergeuden
  verspotten: auslachen verarschen
  versprechen: zusagen
  Verstand: Vernunft Einsicht Klugheit
  verstecken: verbergen
  verstummen: still
  versuchen: Anfechtung
  verteidigen: verantworten Verantwortung
  vertrauen: Zuversicht
  verurteilen: verdammen
  Verurteilung: Verdammnis Verdammung
  Verwalter: Haushalter
  verwandeln: verklären Verklärung umgestalten Verwandlung ändern verändern
  verwandt: Familie
  Verzückung: Entzückung
  vielfältig: mannigfaltig
  Viper: Otter Natter Schlange
  Vipernbrut: Otterngezücht Schlangenbrut
  Volk: Nation
  Volkszählung: Schätzung
  vollenden: vollbringen
  Vollendung: Ende
  vollkommen: perfekt
  Vollmacht: Gewalt Macht Autorität
  vorbei: vorüber
  Vorbild: Muster Beispiel Exempel
  vorher: zuvor
  Vortrefflichkeit: Tugend
  vorwerfen: beschuldigen
  Vorwurf: vorwerfen
  wach: wachsam
  wachen: aufpassen wachsam
  wachsen: gedeihen Wachstum größer
  wagen: erkühnen
  Wahrheit: wahr ehrlich
  Wahrlich: Amen
  Waise: Waisenkind
  Wange: Backe
  Weg: Straße Pfad
  weggehen: abhauen verschwinden
  wegschicken: fortschicken
  Wehen: Geburtswehen
  Weihrauch: Räucherwerk
  Weinbauer: Weingärtner Winzer
  Weinberg: Weingarten
  weinen: heulen
  weise: klug
  Weisheit: Klugheit
  Welt: Erde
  wenig: Kleinigkeit
  werfen: schmeißen schleudern
  Werk: Tat Taten
  widersetzen: widerstehen
  wiederkommen: Wiederkunft zurückkommen
  Wille: Absicht
  willkommen: angenehm
  Wind: Sturm
  wirken: wirksam
  Woche: wöchentlich
  Wohlgefallen: gefallen
  wohlriechend: Spezerei
  wohnen: nisten
  Wohnung: Zuhause Zimmer
  Wort: Spruch
  Wunde: Wundmale Verletzung
  Wüste: Wüstenei Einöde
  Wut: Zorn Grimm
  Zähneknirschen: Zähneklappern
  Zarpat: Sarepta
  Zaum: Zügel
  Zeichen: Wunder Wunderzeichen
  zeigen: weisen
  Zeitalter: Weltzeit Welt
  Zelt: Hütte Stiftshütte
  zerbrechen: brechen kaputtgehen
  zerreißen: reißen
  zerstören: abbrechen zerbrechen kaputt kaputtmachen
  Zerstreuung: Diaspora
  zertreten: treten
  Zeus: Jupiter
  Ziege: Bock Böcklein
  Zolleinnehmer: Zöllner
  Zorn: Wut Grimm zornig wütend sauer Ärger
  zornig: Zorn wütend ärgerlich sauer
  züchtigen: strafen
  zufrieden: Zufriedenheit genügsam
  zugrunde: verlorengehen verderben kaputt
  zuhören: hören
  Zunge: Zungenrede
  zürnen: böse sauer
  zurückkehren: zurückkommen heimkommen
  zurückzahlen: zurückgeben
  zusammen: samt
  Zusammenkommen: Gottesdienst Versammlung
  Zutritt: Zugang
  zweifeln: kleingläubig
  Zwilling: Didymus
  zwingen: nötigen
  Zypern: Cypern
`;
