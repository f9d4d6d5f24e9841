/**
 * Our words, each with those that readers know from other translations in its place. The search
 * takes one for the other in all their forms, so that a line holds each word once.
 */
export const familiarWords = `
  Abgesandte: Gesandte
  Abschied: verabschieden
  Abyssos: Abgrund
  Achtung: ehrbar
  Allherrscher: Allmächtiger Allgewaltiger
  Altar: Opferaltar
  Ältester: Presbyter
  anfangen: beginnen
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
  Artemis: Diana
  aufbauen: erbauen Erbauung
  aufheben: auflösen abschaffen
  Aufruhr: Aufstand
  Aufschrift: Überschrift Inschrift
  Aufseher: Bischof
  Ausdauer: Geduld Standhaftigkeit Beharrlichkeit
  ausliefern: überantworten verraten überliefern hingeben dahingeben preisgeben Verräter
  auspeitschen: geißeln
  ausreißen: ausraufen
  Aussätziger: Leprakranker
  Beben: Erdbeben
  Becher: Kelch
  Bedrängnis: Trübsal Drangsal Angst Not
  befreien: erlösen
  Begierde: Lust Lüste
  Beiname: Zuname
  Beistand: Tröster Fürsprecher Anwalt
  bekennen: gestehen zugeben
  bereit: rüsten
  Bergland: Gebirge
  berühren: anrühren betasten
  beschämen: zuschanden
  beschimpfen: schmähen schelten
  besonnen: mäßig nüchtern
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
  Ehre: Ruhm Preis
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
  empfangen: erlangen
  eng: schmal
  Engel: Bote
  entfernt: fern
  entkommen: entrinnen entgehen entfliehen
  entlassen: scheiden Scheidung Scheidebrief
  entschlafen: sterben gestorben
  Erbarmen: Barmherzigkeit barmherzig begnadigen
  Erbe: ererben
  Erde: Boden
  Erinnerung: Gedächtnis Angedenken Andenken
  erlauben: gestatten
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
  Eunuch: Kämmerer Verschnittener
  Evangelium: Frohbotschaft Heilsbotschaft Botschaft
  Ewigkeit: ewiglich
  Falle: Fallstrick Schlinge
  fallen: straucheln Fehltritt
  fehlen: Mangel mangeln
  felsig: steinig
  Fessel: Bande
  Fest: Feier
  Festmahl: Abendmahl
  festnehmen: greifen verhaften
  finster: dunkel Dunkelheit
  Finsternis: Dunkel Dunkelheit verfinstern
  Fluch: verwünschen
  Flut: Sintflut Sündflut Überschwemmung
  folgen: nachfolgen Nachfolge
  fortholen: entrücken Entrückung
  Frau: Weib Gattin
  frei: ledig
  freilassen: losgeben loslassen
  Freimut: Zuversicht Freudigkeit
  Fremder: Gast Ausländer Fremdling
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
  Gehenna: Hölle Höllenfeuer
  gehorchen: untertan gehorsam
  Gelage: Schmauserei Fresserei
  Gelähmter: Gichtbrüchiger
  Geld: Mammon
  Geldbeutel: Börse Beutel
  Gemeinschaft: Teilhabe
  Generation: Geschlecht
  gepriesen: gelobt gebenedeit
  gerecht: rechtfertigen fromm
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
  Heuchler: scheinheilig
  hinterlistig: Arglist
  Höhle: Grube
  Hosanna: Hosianna
  Hülle: Decke
  Hund: Hündlein
  Hunger: hungrig hungern
  Hungersnot: Teuerung
  Hure: Buhlerin
  immer: allezeit stets allewege
  innen: inwendig
  irreführen: verführen Verführer
  Isai: Jesse
  Jubel: jauchzen frohlocken Wonne
  Jude: jüdisch
  Junge: Knabe Jüngling
  Jünger: Schüler
  Kapernaum: Kafarnaum
  Kennzeichen: Malzeichen
  Kinder: Kindlein Söhne
  klagen: wehklagen jammern
  Kleid: Rock Mantel
  kleingläubig: zweifeln
  klug: schlau
  Knüppel: Stange Knittel
  Königsherrschaft: Reich Himmelreich Gottesreich Königreich
  Kopf: Haupt
  Körper: Leib
  kostbar: köstlich teuer
  krank: schwach
  Kranker: Siecher
  Krankheit: Gebrechen Seuche
  Kranz: Krone Siegeskranz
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
  Leinentuch: Leinwand
  leiten: vorstehen Vorsteher
  Lepton: Scherflein Heller Pfennig
  leuchten: scheinen
  Lob: Preis Lobpreis
  Lobgesang: Loblied
  Lohn: Sold Belohnung
  loskaufen: erkaufen
  Luxus: Üppigkeit
  Macht: Gewalt Obrigkeit
  Mächte: Fürstentum Obrigkeit
  Machttat: Wundertat Wunder
  Mädchen: Mägdlein
  Mahl: Abendmahl Abendessen Gastmahl Hochzeitsmahl
  Marktplatz: Markt
  Matte: Bett Bahre
  meinen: dünken wähnen
  Menge: Volksmenge Volk Haufen Schar Gedränge
  Milde: Gelindigkeit
  Mine: Pfund
  Mitarbeiter: Gehilfe
  Mitgefühl: Erbarmen
  Mitleid: jammern Erbarmen Barmherzigkeit barmherzig
  Mitsklave: Mitknecht
  Mittler: Vermittler
  Morgen: frühmorgens
  Mühe: Mühsal
  mühen: arbeiten mühselig plagen
  Mut: getrost
  Mythen: Fabel Märchen
  Nachkomme: Same
  Nächster: Mitmensch
  nackt: bloß nackend
  Nacktheit: Blöße
  nahe: herbeikommen
  Nazoräer: Nazarener Nazaräer
  niederwerfen: anbeten huldigen
  Niedrigkeit: Demut
  Noah: Noach
  oben: droben
  Obergeschoss: Saal Söller
  Obergewand: Mantel Rock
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
  Qual: Pein
  Quaste: Saum
  Rat: Synedrium
  rauben: stehlen
  Räuber: Mörder Dieb
  reden: sprechen
  Reichtum: reich Schätze
  rein: keusch lauter
  retten: erretten selig helfen erlösen
  Retter: Heiland Erretter Erlöser
  Rettung: Heil Seligkeit Errettung
  Riemen: Schuhriemen
  Römer: römisch
  Ruhe: erquicken
  ruhen: erquicken rasten
  Rüsttag: Freitag
  Rüstung: Waffenrüstung
  Saat: Samen
  sagen: sprechen
  Salböl: Salbe Nardenöl
  sammeln: häufen
  Sandale: Schuh
  Satan: Teufel
  satt: sättigen
  Schaden: schädigen
  Schale: Schüssel
  Schande: Schmach
  Schatz: Reichtum
  Scheffel: Kornmaß
  Scheune: Speicher
  schicken: senden
  Schilfrohr: Rohr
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
  Selbstbeherrschung: Enthaltsamkeit Keuschheit Mäßigung
  Selbstsucht: Streitsucht
  selig: glückselig glücklich
  Sichel: Hippe
  sichtbar: offenbar
  siegen: überwinden besiegen
  Siegespreis: Kampfpreis
  Silberstück: Silberling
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
  Stab: Zepter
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
  Tagelöhner: Mietling
  Talent: Zentner Pfund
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
  überall: allenthalben
  überheblich: hoffärtig hochmütig stolz Hoffart Hochmut
  Überlieferung: Satzung Tradition
  überreden: bereden
  übersetzen: verdolmetschen
  Umgebung: Umgegend
  umkommen: verderben
  Umstehender: Dabeistehender
  unablässig: Unterlass
  unbeschnitten: Vorhaut
  Unbeschnittenheit: Vorhaut
  unergründlich: unausforschlich unerforschlich
  Unkraut: Lolch
  Unrecht: Ungerechtigkeit Frevel
  unrein: verunreinigen
  untadelig: unsträflich tadellos
  Untergewand: Rock
  unterordnen: untertan
  unvergänglich: unverweslich
  Unvergänglichkeit: Unverweslichkeit
  unverheiratet: ledig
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
  Verkrüppelter: Krüppel
  verkünden: predigen Predigt
  Verkündigung: Predigt
  verlassen: zurücklassen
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
  Weihrauch: Räucherwerk
  Weinbauer: Weingärtner Winzer
  Welt: Erde
  willkommen: angenehm
  Wind: Sturm
  Wohlgefallen: gefallen
  wohlriechend: Spezerei
  wohnen: nisten
  Wort: Spruch
  Wüste: Wüstenei Einöde
  Wut: Zorn Grimm
  Zaum: Zügel
  Zeichen: Wunder Wunderzeichen
  zeigen: weisen
  Zeitalter: Weltzeit Welt
  Zelt: Hütte Stiftshütte
  zerstören: abbrechen zerbrechen
  Zerstreuung: Diaspora
  Zeus: Jupiter
  Zolleinnehmer: Zöllner
  Zorn: Wut Grimm
  züchtigen: strafen
  zugrunde: verlorengehen verderben
  Zunge: Zungenrede
  zusammen: samt
  zweifeln: kleingläubig
  Zwilling: Didymus
`;
