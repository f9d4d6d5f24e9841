/**
 * Our words, each with those that readers know from other translations in its place. The search
 * takes one for the other in all their forms, so that a line holds each word once.
 */
export const familiarWords = `
  Abgesandte: Gesandte
  Abschied: verabschieden
  Abyssos: Abgrund
  Achtung: ehrbar
  alle: allzumal allesamt sämtlich
  Allherrscher: Allmächtiger Allgewaltiger
  Altar: Opferaltar
  Ältester: Presbyter
  anfangen: beginnen
  Anführer: Anfänger Urheber Begründer
  Ankläger: Verkläger
  Ankunft: Wiederkunft Wiederkehr Zukunft Parusie
  Anstoß: Ärgernis
  Anteil: Teil
  Antichrist: Widerchrist
  antworten: entgegnen erwidern
  anvertrauen: betrauen
  Anzahlung: Pfand Angeld Unterpfand
  arbeiten: schaffen
  Arche: Kasten
  Arm: umarmen
  Artemis: Diana
  Asia: Asien
  aufbauen: erbauen Erbauung
  aufheben: auflösen abschaffen
  Aufruhr: Aufstand
  Aufschrift: Überschrift Inschrift
  Aufseher: Bischof
  Ausdauer: Geduld Standhaftigkeit Beharrlichkeit
  ausliefern: überantworten verraten überliefern hingeben dahingeben preisgeben Verräter
  auslöschen: tilgen
  auspeitschen: geißeln
  ausreißen: ausraufen ausrotten
  Aussätziger: Leprakranker
  Beben: Erdbeben
  Becher: Kelch
  bedrängen: bedrücken
  Bedrängnis: Trübsal Drangsal Angst Not
  befreien: erlösen
  Begierde: Lust Lüste
  Beiname: Zuname
  Beistand: Tröster Fürsprecher Anwalt
  bekannt: kund
  bekennen: gestehen zugeben
  bereit: rüsten
  Bergland: Gebirge
  berühren: anrühren betasten
  beschämen: zuschanden
  beschimpfen: schmähen schelten
  besonnen: mäßig nüchtern
  bestimmen: verordnen
  betrunken: trunken
  Betsaida: Bethsaida
  beurteilen: untersuchen
  bewahren: behüten
  Bewohner: Erdkreis
  bezeugen: Zeugnis
  Bild: Ebenbild
  bitten: flehen ersuchen
  bleiben: verharren beharren verweilen
  Blüte: Blume
  Blutungen: Blutfluss
  Boot: Schiff Schifflein Kahn
  böse: arg übel
  Bosheit: Untugend Schalkheit
  Botschaft: Kunde
  Brauch: Gebräuche Sitte
  brauchen: bedürfen Bedürfnis Notdurft
  Buch: Büchlein
  Bund: Testament Stiftung
  Bundesschluss: Bündnis
  Bürgerrecht: Heimat Bürger
  Buße: Umkehr bekehren umkehren Sinnesänderung
  Chorazin: Korazin
  Christus: Messias Gesalbter
  Dämon: Teufel besessen
  dämonisch: teuflisch
  danach: hernach nachher darnach
  Dank: Danksagung danksagen
  darbringen: opfern
  Demut: Niedrigkeit Niedriggesinntheit
  demütig: niedrig
  Denar: Groschen Silberling
  denken: gesinnt Sinn sinnen trachten
  Denken: Gemüt Vernunft
  Diener: Knecht Diakon Helfer bedienen dienstbar Hausknecht
  Dienerin: Magd
  Dorf: Flecken
  Dorn: Pfahl
  Dornbusch: Busch
  Drachme: Groschen
  draußen: außerhalb
  Duft: Geruch Wohlgeruch
  durchbohren: zerstechen
  durstig: dürsten
  ebenso: desgleichen gleichermaßen
  Ehebruch: ehebrechen
  Ehre: Ruhm Preis Verherrlichung
  Eifer: Fleiß Munterkeit
  eifersüchtig: eifern neidisch
  einander: untereinander
  einige: etliche manche
  einladen: laden
  einsammeln: sammeln zusammenlesen
  einzig: alleinig
  einziggeborener: eingeboren
  Element: Grundstoff
  Elend: Not
  Elia: Elija Elias
  Elisa: Elischa
  empfangen: erlangen
  eng: schmal
  Engel: Bote
  entfernt: fern
  entkommen: entrinnen entgehen entfliehen
  entlassen: scheiden Scheidung Scheidebrief
  entschlafen: sterben gestorben
  Erbarmen: Barmherzigkeit barmherzig begnadigen
  Erbe: ererben Erbschaft Erbteil
  Erde: Boden
  Erinnerung: Gedächtnis Angedenken Andenken
  erlauben: gestatten
  Erlösung: Befreiung
  ermorden: morden
  ermutigen: ermahnen ermuntern trösten
  Ermutigung: Ermahnung Zuspruch Ermunterung Trost
  erschrecken: bestürzt entsetzen
  ertrinken: ersaufen
  erwählt: auserkoren auserwählt
  erziehen: züchtigen
  Erzieher: Zuchtmeister
  Erziehung: Züchtigung Zucht
  Esel: Füllen
  essen: speisen schmausen
  Eunuch: Kämmerer Verschnittener
  Evangelium: Frohbotschaft Heilsbotschaft Botschaft
  Ewigkeit: ewiglich
  Falle: Fallstrick Schlinge
  fallen: straucheln Fehltritt
  fehlen: Mangel mangeln
  feiern: lustig
  felsig: steinig
  Fessel: Bande
  Fest: Feier
  Festmahl: Abendmahl
  festnehmen: greifen verhaften
  Fieber: fieberkrank
  finster: dunkel Dunkelheit
  Finsternis: Dunkel Dunkelheit verfinstern
  Fleisch: Natur
  Flötenspieler: Pfeifer
  Fluch: verwünschen
  Flut: Sintflut Sündflut Überschwemmung
  folgen: nachfolgen Nachfolge
  fortholen: entrücken Entrückung
  Frau: Weib Gattin
  frei: ledig
  freilassen: losgeben loslassen
  Freimut: Zuversicht Freudigkeit
  freisprechen: rechtfertigen
  Fremder: Gast Ausländer Fremdling Pilger obdachlos
  Freude: Wonne Jubel
  freuen: fröhlich frohlocken froh
  freundlich: gütig
  Frucht: Gewächs
  führen: leiten
  Fülle: Vollzahl
  Fundament: Grund Grundlage
  Furcht: Angst Schrecken
  furchtbar: schrecklich
  Futterkrippe: Krippe
  Gabe: Geschenk
  Gast: Herberge beherbergen
  Gastraum: Herberge
  geben: schenken verleihen
  Gebiet: Grenze Gegend
  Gebieter: Herrscher
  Gebot: Befehl
  Geburt: Niederkunft
  Geduld: Langmut langmütig
  Gefährte: Genosse
  gefallen: Wohlgefallen
  Gefängnis: Kerker
  Gefängniswärter: Kerkermeister
  Gefäß: Krug
  Gegner: Widersacher Feind
  Geheimnis: Mysterium
  gehen: wandeln laufen
  Gehenna: Hölle Höllenfeuer Feuerhölle
  gehorchen: untertan gehorsam
  Gelage: Schmauserei Fresserei
  Gelähmter: Gichtbrüchiger
  Geld: Mammon
  Geldbeutel: Börse Beutel
  gemästet: Mastkalb
  Gemeinschaft: Teilhabe
  Generation: Geschlecht
  gepriesen: gelobt gebenedeit
  gerecht: rechtfertigen fromm Rechtfertigung
  Gerichtsdiener: Amtsdiener
  gering: niedrig
  geschaffen: erschaffen
  geschehen: begeben
  Geschwür: Schwäre
  Gesetzeskundiger: Schriftgelehrter
  Gesetzloser: Übeltäter
  Gesicht: Angesicht Antlitz
  Gesinnung: einträchtig Eintracht
  gesund: genesen heil
  Gethsemane: Getsemani
  Gewand: Kleid
  Gewissen: Bewusstsein
  Glaube: Vertrauen
  glauben: vertrauen
  Gnade: Gunst Huld
  Gnadengabe: Charisma
  Golgotha: Schädelstätte Golgata
  Gottesfurcht: Gottseligkeit Frömmigkeit
  gottesfürchtig: gottselig fromm
  gottlos: Frevler
  Götzenbild: Götze Abgott
  Grab: Gruft
  Gräuel: Abscheu
  Grund: Ursache
  Grundlegung: Gründung
  Gunst: Gnade Wohlgefallen
  gut: fein beste
  Güte: Freundlichkeit
  gütig: freundlich
  Habgier: Geiz Habsucht Geldgier
  Hades: Totenreich Unterwelt Hölle
  Häkchen: Strichlein Tüttel Jota
  halten: bewahren
  Händler: Kaufmann Kaufleute Verkäufer
  Handwerker: Künstler
  Hannas: Annas
  Hartherzigkeit: Herzenshärtigkeit
  Hauptmann: Zenturio
  Haus: Hausgenosse
  Hausherr: Hausvater
  hebräisch: aramäisch
  Heck: Hinterschiff Hinterteil
  Heerscharen: Zebaoth Sabaoth
  Heiden: Nationen
  heilen: genesen
  Heiligtum: Tempel
  Heimat: Vaterland
  Heimatstadt: Vaterstadt Vaterland
  heimlich: insgeheim
  heiraten: freien Ehe
  heiß: warm
  herabkommen: herniederkommen niedersteigen
  Herr: Jahwe Jehova
  Herrlichkeit: Klarheit Glanz Pracht
  Herrscher: Fürst regieren
  heucheln: ungeheuchelt
  Heuchler: scheinheilig heucheln
  hinterlistig: Arglist
  Höhle: Grube
  Hosanna: Hosianna
  Hülle: Decke
  Hund: Hündlein
  Hunger: hungrig
  Hungersnot: Teuerung
  Hure: Buhlerin
  immer: allezeit stets allewege
  innen: inwendig
  irreführen: verführen Verführer
  Isai: Jesse
  Isebel: Jezabel
  Joel: Joël
  Jubel: jauchzen frohlocken Wonne
  Jude: jüdisch
  Junge: Knabe Jüngling
  Jünger: Schüler
  Kapernaum: Kafarnaum
  Kennzeichen: Malzeichen
  Kilikien: Zilizien
  Kinder: Kindlein Söhne
  klagen: wehklagen jammern
  Kleid: Rock Mantel
  kleingläubig: zweifeln
  klug: schlau weise
  Knüppel: Stange Knittel
  Königsherrschaft: Reich Himmelreich Gottesreich Königreich
  können: vermögen
  Kopf: Haupt
  Korach: Korah
  Körper: Leib
  kostbar: köstlich teuer
  krank: schwach
  Kranker: Siecher
  Krankheit: Gebrechen Seuche
  Kranz: Krone Siegeskranz
  Kreszens: Kreszenz
  Krümel: Brosame
  Lade: Bundeslade
  Lamm: Lämmlein
  Lampe: Kerze Leuchte
  Land: Landschaft
  Lanze: Speer
  Last: beladen
  Lästerung: Gotteslästerung
  laufen: eilen
  Leben: Seele
  leben: wandeln Wandel
  Lebewesen: Wesen
  leer: eitel
  Lehm: Kot Ton
  Lehrer: Meister
  Leib: Körper
  Leid: Schmerz
  leiden: erdulden
  Leinenbinden: Leintücher Leichentuch
  Leinentuch: Leinwand
  leiten: vorstehen Vorsteher
  Lepton: Scherflein Heller Pfennig
  leuchten: scheinen
  Lob: Preis Lobpreis
  Lobgesang: Loblied
  Lohn: Sold Belohnung
  Lösegeld: Erlösung
  loskaufen: erkaufen
  Luxus: Üppigkeit
  Macht: Gewalt Obrigkeit
  Mächte: Fürstentum Obrigkeit
  Machttat: Wundertat Wunder
  Mädchen: Mägdlein
  Mahl: Abendmahl Abendessen Gastmahl Hochzeitsmahl
  Malta: Melite
  Marktplatz: Markt
  Matte: Bett Bahre
  meinen: dünken wähnen
  Melchisedek: Melchisedech
  Menge: Volksmenge Volk Haufen Schar Gedränge
  Milde: Gelindigkeit
  Mine: Pfund
  Mitarbeiter: Gehilfe
  Mitgefühl: Erbarmen
  Mitleid: jammern Erbarmen Barmherzigkeit barmherzig
  Mitsklave: Mitknecht
  Mittler: Vermittler
  Morgen: frühmorgens
  müde: ermüden
  Mühe: Mühsal
  mühen: arbeiten mühselig plagen
  Mut: getrost
  Myriaden: zehntausend
  Mythen: Fabel Märchen
  Nachkomme: Same
  Nächster: Mitmensch
  nackt: bloß nackend
  Nacktheit: Blöße
  nahe: herbeikommen
  Nazoräer: Nazarener Nazaräer
  Nichtigkeit: Eitelkeit
  niederwerfen: anbeten huldigen
  Niedrigkeit: Demut
  Noah: Noach
  oben: droben
  Obergeschoss: Saal Söller
  Obergewand: Mantel Rock
  Oberst: Kommandant
  obwohl: wiewohl
  offenbaren: enthüllen entdecken
  öffnen: auftun
  Ohrfeige: Backenstreich
  Opfer: Schlachtopfer
  Opferkasten: Schatzkasten Gotteskasten Schatzkammer
  opfern: schlachten
  Osten: Morgenland
  Partei: Sekte
  Passa: Ostern Osterlamm Pascha Passah
  Pentekoste: Pfingsten Pfingsttag
  Pergamon: Pergamus
  Pferd: Ross
  Plan: Ratschluss
  Posaune: Trompete
  Prätorium: Richthaus
  preisen: loben rühmen lobpreisen verherrlichen
  Prophetie: Weissagung
  prophetisch: weissagen
  Proselyt: Judengenosse
  Prostituierte: Hure Dirne
  prüfen: erproben
  Prüfung: Anfechtung Versuchung
  Quadrans: Pfennig Heller
  Qual: Pein peinigen
  quälen: peinigen plagen
  Quaste: Saum
  Quirinius: Cyrenius
  Rat: Synedrium
  rauben: stehlen
  Räuber: Mörder Dieb
  Räucherwerk: Rauchwerk Weihrauch
  reden: sprechen
  Regen: Platzregen
  Reichtum: reich Schätze
  rein: keusch lauter
  retten: erretten selig helfen erlösen
  Retter: Heiland Erretter Erlöser
  Rettung: Heil Seligkeit Errettung
  Rhegion: Rhegium
  Riemen: Schuhriemen
  Römer: römisch
  rufen: schreien
  Ruhe: erquicken
  ruhen: erquicken rasten
  rühmen: prahlen
  Rüsttag: Freitag
  Rüstung: Waffenrüstung
  Saat: Samen
  sagen: sprechen
  Salböl: Salbe Nardenöl
  Samariter: Samaritaner
  sammeln: häufen
  Sandale: Schuh
  Sanftmut: sanft
  sanftmütig: sanft
  Satan: Teufel
  satt: sättigen
  Schaden: schädigen
  Schale: Schüssel
  Schande: Schmach
  Schatz: Reichtum
  Scheffel: Kornmaß
  schenken: geben
  Scheune: Speicher
  schicken: senden
  Schilfrohr: Rohr
  schlachten: erschlagen
  schlafen: schlummern
  schlagen: Streich
  schlecht: übel
  Schmerz: Pein Traurigkeit
  schnell: eilend geschwind
  schön: lieblich
  schonen: verschonen
  Schöpfung: Kreatur Geschöpf
  schreien: rufen
  Schrift: Bibel
  Schuld: Verschulden
  schuldig: Pflicht
  Schwäche: Schwachheit
  Schwein: Sau Säue
  See: Meer
  Seele: Leben
  Seeleute: Matrose Schiffsleute
  seelisch: natürlich
  Selbstbeherrschung: Enthaltsamkeit Keuschheit Mäßigung
  Selbstsucht: Streitsucht
  selig: glückselig glücklich
  Sichel: Hippe
  sichtbar: offenbar
  siegen: überwinden besiegen
  Siegespreis: Kampfpreis
  Silberstück: Silberling
  Siloah: Schiloach
  singen: lobsingen
  Sklave: Knecht Leibeigener
  Sklaverei: Knechtschaft
  Sklavin: Magd
  sogleich: alsbald sofort
  Soldat: Kriegsknecht Kriegsleute
  Sorge: besorgt
  sorgen: kümmern
  Spaltung: Trennung Entzweiung
  Spatz: Sperling
  Speisemeister: Tafelmeister
  Sprache: Zunge
  sprudeln: quellen
  spucken: speien ausspeien
  Spur: Fußstapfe
  Stab: Zepter Wanderstab
  Stadtrichter: Hauptleute
  Stammvater: Erzvater Patriarch
  Statthalter: Landpfleger Landvogt
  staunen: verwundern entsetzen
  sterben: umkommen
  Sterndeuter: Weiser Magier
  Steuer: Zins Abgabe
  stiften: Friedfertiger Friedensstifter
  Stillende: Säugende
  Strafe: Pein
  strecken: recken
  Streit: Zank Hader Zwietracht
  streiten: zanken
  Stück: Brocken
  Stummer: sprachlos
  Sturm: Ungewitter Unwetter
  suchen: trachten
  Sühne: Versöhnung
  Sühneort: Gnadenstuhl
  Sünde: Schuld Missetat
  Synagoge: Schule Judenschule
  Synagogenvorsteher: Schulobersten
  Tabitha: Tabea
  Tagelöhner: Mietling
  Talent: Zentner Pfund
  Tasche: Ranzen Reisetasche
  Teil: Stückwerk
  Tempelbezirk: Tempel
  Tetrarch: Vierfürst
  Teufel: Satan
  Theater: Schauburg
  Tor: Pforte Tür
  Torheit: Dummheit
  töricht: närrisch Narr Tor dumm
  töten: umbringen ermorden Mord
  Tragkorb: Korb
  Trauer: Traurigkeit Betrübnis
  trauern: leidtragend
  traurig: betrübt
  trennen: scheiden
  treu: getreu
  trösten: ermutigen
  Tuch: Windel
  Tür: Pforte
  Tyrus: Tyros
  überall: allenthalben
  überheblich: hoffärtig hochmütig stolz Hoffart Hochmut
  Überlieferung: Satzung Tradition
  überreden: bereden
  übersetzen: verdolmetschen
  überwältigt: entsetzt
  Umgebung: Umgegend
  umkommen: verderben
  Umstehender: Dabeistehender
  unablässig: Unterlass
  unbeschnitten: Vorhaut
  Unbeschnittenheit: Vorhaut
  unergründlich: unausforschlich unerforschlich
  Unkraut: Lolch
  Unmündiger: Säugling
  Unrecht: Ungerechtigkeit Frevel
  unrein: verunreinigen
  untadelig: unsträflich tadellos
  Untergewand: Rock
  unterordnen: untertan
  unvergänglich: unverweslich
  Unvergänglichkeit: Unverweslichkeit
  unverheiratet: ledig
  unverhüllt: aufgedeckt
  Unzucht: Hurerei
  Urteil: Gericht
  verbrauchen: verzehren
  Verbrecher: Übeltäter Schächer
  verbunden: zusammengefügt
  verderben: verwesen
  Verfehlung: Übertretung Schuld Fehltritt Vergehung
  verflucht: Anathema
  vergänglich: verweslich
  Vergänglichkeit: Verweslichkeit
  vergeben: erlassen verzeihen
  Vergebung: Erlassung
  verhärtet: verstockt
  verherrlichen: verklären
  verkrüppelt: verstümmelt
  Verkrüppelter: Krüppel
  verkünden: predigen Predigt
  Verkündigung: Predigt
  verlassen: zurücklassen Stich
  verlieren: verlorengehen
  vernichten: vertilgen
  Versammlung: Gemeinde Kirche Gemeine
  Verstand: Vernunft Einsicht
  verstecken: verbergen
  verteidigen: verantworten
  vertrauen: Zuversicht
  verurteilen: verdammen
  Verurteilung: Verdammnis Verdammung
  Verwalter: Haushalter
  verwandeln: verklären Verklärung umgestalten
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
  Vorbild: Muster Beispiel Exempel
  vorher: zuvor
  Vortrefflichkeit: Tugend
  vorwerfen: beschuldigen
  wach: wachsam
  wachsen: gedeihen
  wagen: erkühnen
  Wahrlich: Amen
  Wange: Backe
  Weg: Straße Pfad
  Wehen: Geburtswehen
  Weihrauch: Räucherwerk
  Weinbauer: Weingärtner Winzer
  weise: klug
  Welt: Erde
  willkommen: angenehm
  Wind: Sturm
  Wohlgefallen: gefallen
  wohlriechend: Spezerei
  wohnen: nisten
  Wort: Spruch
  Wüste: Wüstenei Einöde
  Wut: Zorn Grimm
  Zarpat: Sarepta
  Zaum: Zügel
  Zeichen: Wunder Wunderzeichen
  zeigen: weisen
  Zeitalter: Weltzeit Welt
  Zelt: Hütte Stiftshütte
  zerstören: abbrechen zerbrechen
  Zerstreuung: Diaspora
  Zeus: Jupiter
  Ziege: Bock Böcklein
  Zolleinnehmer: Zöllner
  Zorn: Wut Grimm zornig
  zornig: Zorn
  züchtigen: strafen
  zugrunde: verlorengehen verderben
  Zunge: Zungenrede
  zusammen: samt
  Zutritt: Zugang
  zweifeln: kleingläubig
  Zwilling: Didymus
`;
