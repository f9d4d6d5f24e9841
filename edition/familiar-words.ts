/**
 * Our words, each with those that readers know from other translations in its place. The search
 * takes one for the other in all their forms, so that a line holds each word once.
 */
export const familiarWords = `
  Abend: abends
  Abendessen: Abendmahl Nachtmahl
  Abgesandte: Gesandte
  abmüht: plagen schuften
  Abschied: verabschieden
  Abyssos: Abgrund
  achtgeben: aufpassen
  Achtung: ehrbar
  Acker: Feld
  alle: allzumal allesamt sämtlich
  allein: einsam Einsamkeit
  Allherrscher: Allmächtiger Allgewaltiger
  Almosen: spenden Spende
  alt: Alter Greis
  Altar: Opferaltar
  Ältester: Presbyter
  ändern: wechseln
  anfangen: beginnen
  Anführer: Anfänger Urheber Begründer Oberster Herzog
  Angehörige: Familie Verwandte
  angenommen: akzeptieren
  anhören: zuhören
  anklagen: beschuldigen verklagen Anschuldigung
  Ankläger: Verkläger
  Ankunft: Wiederkunft Wiederkehr Zukunft Parusie
  anrechnen: zurechnen rechnen
  anspucken: anspeien bespucken
  Anstoß: Ärgernis
  anstoßen: stolpern
  anstrengen: mühen
  Anteil: Teil
  Antichrist: Widerchrist
  antworten: entgegnen erwidern Antwort
  anvertrauen: betrauen
  anvertraut: anvertrauen
  Anzahlung: Pfand Angeld Unterpfand
  arbeiten: schaffen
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
  auferweckt: Auferstehung auferstehen auferstanden erwecken auferwecken
  aufgeblasen: eingebildet aufblähen
  aufheben: auflösen abschaffen
  aufhören: ablassen
  aufrichten: aufhelfen
  Aufruhr: Aufstand Unruhe Tumult Krawall
  Aufschrift: Überschrift Inschrift
  Aufseher: Bischof Gemeindeleiter
  aufstehen: erheben
  aufwachen: erwachen
  Ausdauer: Geduld Standhaftigkeit Beharrlichkeit Ausharren
  ausliefern: überantworten verraten überliefern hingeben dahingeben preisgeben Verräter
  auslöschen: tilgen
  auspeitschen: geißeln peitschen Peitsche
  ausrauben: berauben überfallen
  ausreißen: ausraufen ausrotten
  Aussätziger: Leprakranker
  austreiben: vertreiben exorzieren
  ausziehen: entkleiden
  Bauch: Magen Leib
  bauen: erbauen
  Bauleute: Bauarbeiter
  Beben: Erdbeben beben
  Becher: Kelch
  bedrängen: bedrücken
  Bedrängnis: Trübsal Drangsal Angst Not Leid Verfolgung
  bedürftig: arm
  Befehlshaber: Kommandant Oberst Offizier
  befreien: erlösen
  Begierde: Lust Lüste Leidenschaft Gier Verlangen begehren
  begraben: beerdigen bestatten Beerdigung
  Beiname: Zuname
  Beispiel: Exempel Vorbild
  Beistand: Tröster Fürsprecher Anwalt
  bekannt: kund
  bekennen: gestehen zugeben
  bekommen: empfangen erhalten kriegen
  beleidigen: kränken
  belügen: anlügen
  bemühen: streben
  bereit: rüsten
  bereuen: gereuen Reue reumütig
  Berg: Gebirge
  Bergland: Gebirge
  berühren: anrühren betasten rühren anfassen antasten
  beschämen: zuschanden
  beschimpfen: schmähen schelten beleidigen verspotten
  beschließen: entscheiden
  beschmutzen: beflecken befleckt
  beschneiden: Beschneidung
  Besessene: besessen
  besiegen: überwinden überwunden
  besitzen: Besitz Eigentum
  besonnen: mäßig nüchtern vernünftig
  bestimmen: verordnen
  bestrafen: strafen Strafe
  beten: Gebet
  betrinken: berauschen saufen betrunken besaufen
  Betrug: betrügen Schwindel
  betrügen: schwindeln
  betrunken: trunken
  Betsaida: Bethsaida
  Bett: Liege
  betteln: Bettler
  beunruhigen: Sorge
  beurteilen: untersuchen urteilen verurteilen
  Beute: Raub
  bewachen: Wache
  bewahren: behüten
  Bewohner: Erdkreis
  bezahlen: zahlen Zahlung
  bezeugen: Zeugnis
  Bild: Ebenbild
  bitten: flehen ersuchen
  bleiben: verharren beharren verweilen
  blicken: schauen gucken
  blind: Blindheit Augenlicht
  Blüte: Blume
  Blutungen: Blutfluss
  Boot: Schiff Schifflein Kahn Fischerboot
  böse: arg übel
  Bosheit: Untugend Schalkheit
  Bote: Botschafter
  Botschaft: Kunde
  Brauch: Gebräuche Sitte
  brauchen: bedürfen Bedürfnis Notdurft bedarf benötigen
  breit: weit
  Brief: Schreiben
  Bruder: Geschwister
  Brunnen: Wasserstelle
  Buch: Büchlein Schriftrolle
  Bund: Testament Stiftung
  Bundesschluss: Bündnis
  Bürgerrecht: Heimat Bürger Staatsbürger Staatsangehörigkeit
  Buße: Umkehr bekehren umkehren Sinnesänderung
  Chorazin: Korazin
  Christus: Messias Gesalbter
  Dämon: Teufel besessen Geister
  dämonisch: teuflisch
  danach: hernach nachher darnach
  Dank: Danksagung danksagen
  danken: bedanken dankbar
  darbringen: opfern
  Demut: Niedrigkeit Niedriggesinntheit Bescheidenheit
  demütig: niedrig bescheiden
  Denar: Groschen Silberling
  Denken: Gemüt Vernunft
  denken: gesinnt Sinn sinnen trachten gedenken
  Dieb: Einbrecher stehlen
  Diener: Knecht Diakon Helfer bedienen dienstbar Hausknecht
  Dienerin: Magd
  Dorf: Flecken
  Dorn: Pfahl Stachel
  Dornbusch: Busch
  Dornen: Dornenkrone
  Drache: Ungeheuer
  Drachme: Groschen
  draußen: außerhalb
  Duft: Geruch Wohlgeruch
  dumm: töricht
  dunkel: finster Dunkelheit
  durchbohren: zerstechen
  Durst: durstig trinken
  durstig: dürsten
  ebenso: desgleichen gleichermaßen
  Ehebruch: ehebrechen fremdgehen untreu Affäre
  Ehre: Ruhm Preis Verherrlichung Anerkennung
  Eid: schwören Schwur
  Eifer: Fleiß Munterkeit
  eifersüchtig: eifern neidisch Eifersucht Neid
  eilen: beeilen
  einander: untereinander
  einig: Einheit Einigkeit
  einige: etliche manche
  einladen: laden Einladung
  einsammeln: sammeln zusammenlesen
  einschlafen: eingeschlafen
  einsetzen: ernennen
  einst: weiland
  einzig: alleinig
  einziggeborener: eingeboren
  Eisen: eisern
  Element: Grundstoff
  Elend: Not elend
  Elia: Elija Elias
  Elisa: Elischa
  Eltern: Vater Mutter
  empfangen: erlangen
  empört: unwillig
  Ende: Schluss
  eng: schmal
  Engel: Bote
  entfernt: fern
  enthaupten: köpfen geköpft Kopf
  entkommen: entrinnen entgehen entfliehen
  entlassen: scheiden Scheidung Scheidebrief geschieden
  entschlafen: sterben gestorben
  Erbarmen: Barmherzigkeit barmherzig begnadigen erbarmen Gnade
  Erbe: ererben Erbschaft Erbteil erben
  Erdbeben: beben
  Erde: Boden Erdboden
  erhöht: erhöhen
  Erinnerung: Gedächtnis Angedenken Andenken
  erkennen: wiedererkennen
  erklären: deuten
  erlauben: gestatten
  erlaubt: gestattet
  erlöschen: ausgehen
  Erlösung: Befreiung
  ermahnen: mahnen ermuntern
  ermorden: morden umbringen töten
  ermutigen: ermahnen ermuntern trösten Mut
  Ermutigung: Ermahnung Zuspruch Ermunterung Trost
  ernten: Ernte
  erschrecken: bestürzt entsetzen Angst fürchten
  erschrocken: Angst
  ertragen: aushalten dulden erdulden
  ertrinken: ersaufen versinken untergehen
  erwählt: auserkoren auserwählt
  erziehen: züchtigen
  Erzieher: Zuchtmeister
  Erziehung: Züchtigung Zucht
  Esel: Füllen
  essen: speisen schmausen verspeisen
  Eunuch: Kämmerer Verschnittener Hofbeamter
  Evangelium: Frohbotschaft Heilsbotschaft Botschaft
  ewig: ewiglich unendlich Ewigkeit
  Ewigkeit: ewiglich
  fade: kraftlos
  Falle: Fallstrick Schlinge
  fallen: straucheln Fehltritt stürzen
  fasten: Fastenzeit
  fehlen: Mangel mangeln
  Fehler: Schuld
  feiern: lustig Fest Party
  felsig: steinig
  Fessel: Bande
  Fest: Feier
  Festmahl: Abendmahl Gastmahl Festessen Bankett Fest
  festnehmen: greifen verhaften ergreifen gefangennehmen
  Feuer: brennen Flammen verbrennen
  Feuersee: Feuerpfuhl
  Fieber: fieberkrank
  finden: wiederfinden
  finster: dunkel Dunkelheit
  Finsternis: Dunkel Dunkelheit verfinstern
  Flecken: unbefleckt
  Fleisch: Natur
  fleißig: Fleiß
  fliehen: Flucht flüchten
  Flöte: pfeifen
  Flötenspieler: Pfeifer
  Fluch: verwünschen verfluchen
  Fluss: Strom
  Flut: Sintflut Sündflut Überschwemmung
  folgen: nachfolgen Nachfolge
  fortholen: entrücken Entrückung
  Frau: Weib Gattin
  frei: ledig
  freigelassen: freilassen losgelassen
  freilassen: losgeben loslassen losgelassen freigelassen freigeben
  Freimut: Zuversicht Freudigkeit freudig Mut
  freisprechen: rechtfertigen
  Fremder: Gast Ausländer Fremdling Pilger obdachlos
  Freude: Wonne Jubel
  freuen: fröhlich frohlocken froh Freude glücklich
  Freund: Gefährte
  freundlich: gütig
  Frieden: Friede versöhnen
  froh: fröhlich
  Frucht: Gewächs
  führen: leiten
  Führer: Leiter
  Fülle: Vollzahl
  Fundament: Grund Grundlage
  Furcht: Angst Schrecken
  furchtbar: schrecklich
  fürchten: Furcht Angst
  Futterkrippe: Krippe
  Gabe: Geschenk
  Garten: Gärtner
  Gast: Herberge beherbergen
  Gastraum: Herberge
  geben: schenken verleihen
  Gebiet: Grenze Gegend
  Gebieter: Herrscher
  Gebot: Befehl Vorschrift
  Geburt: Niederkunft
  Geburtstag: Geburtstagsfeier
  Geduld: Langmut langmütig geduldig
  Gefährte: Genosse
  gefallen: Wohlgefallen wohlgefällig
  gefangen: Gefangenschaft Gefangener
  Gefängnis: Kerker Haft Knast eingesperrt
  Gefängniswärter: Kerkermeister Wärter
  Gefäß: Krug
  Gegner: Widersacher Feind
  Geheimnis: Mysterium
  gehen: wandeln laufen
  Gehenna: Hölle Höllenfeuer Feuerhölle
  gehorchen: untertan gehorsam Gehorsam folgen
  gehören: gebühren
  Geist: Gespenst
  Gelage: Schmauserei Fresserei
  gelähmt: lahm Lähmung
  Gelähmter: Gichtbrüchiger Lahmer
  Geld: Mammon Vermögen
  Geldbeutel: Börse Beutel
  Geldgier: Habsucht
  Geldwechsler: Wechsler
  Gelegenheit: Anlass
  Gelübde: Versprechen
  gemästet: Mastkalb
  Gemeinschaft: Teilhabe Zusammenhalt
  Generation: Geschlecht
  genug: genügen
  gepriesen: gelobt gebenedeit
  gerecht: rechtfertigen fromm Rechtfertigung Gerechtigkeit
  Gerede: Klatsch Tratsch Geschwätz
  Gerichtsdiener: Amtsdiener
  gering: niedrig
  geschaffen: erschaffen
  geschehen: begeben
  Geschenk: schenken
  Geschwür: Schwäre
  Gesetzeskundiger: Schriftgelehrter
  Gesetzloser: Übeltäter
  Gesetzlosigkeit: Unrecht
  Gesicht: Angesicht Antlitz
  Gesinnung: einträchtig Eintracht
  Gespenst: Geist
  gesund: genesen heil Gesundheit
  Gethsemane: Getsemani
  getünchte: übertünchte
  Gewalt: gewalttätig
  Gewand: Kleid Kleidung Mantel
  Gewissen: Bewusstsein
  gießen: begießen ausgießen
  Glanz: glänzen
  Glaube: Vertrauen
  glauben: vertrauen
  gleich: ähnlich
  glücklich: selig Glück
  Gnade: Gunst Huld gnädig
  Gnadengabe: Charisma
  Golgotha: Schädelstätte Golgata Golgatha
  Gottesfurcht: Gottseligkeit Frömmigkeit
  gottesfürchtig: gottselig fromm
  gottlos: Frevler
  Götze: Abgott
  Götzenbild: Götze Abgott Statue
  Grab: Gruft Grabstätte beerdigt
  Gräuel: Abscheu Scheußlichkeit
  Groll: Verbitterung
  großzügig: freigebig
  Grund: Ursache
  Grundlegung: Gründung
  Grundstein: Grund
  Gruß: grüßen
  Gunst: Gnade Wohlgefallen
  gut: fein beste
  Güte: Freundlichkeit
  gütig: freundlich
  Habgier: Geiz Habsucht Geldgier Gier geizig
  Hades: Totenreich Unterwelt Hölle
  Häkchen: Strichlein Tüttel Jota
  halten: bewahren
  Händler: Kaufmann Kaufleute Verkäufer
  Handwerker: Künstler
  Hannas: Annas
  Hartherzigkeit: Herzenshärtigkeit
  Hauptmann: Zenturio Centurio Offizier
  Haus: Hausgenosse
  Hausherr: Hausvater Hauswirt
  hebräisch: aramäisch
  Heck: Hinterschiff Hinterteil
  Heerscharen: Zebaoth Sabaoth
  Heiden: Nationen
  heilen: genesen Heilung
  Heiligtum: Tempel
  Heimat: Vaterland Vaterstadt Zuhause
  Heimatstadt: Vaterstadt Vaterland
  heimlich: insgeheim geheim
  heiraten: freien Ehe Hochzeit Heirat
  heiß: warm
  hell: leuchten
  Henne: Huhn Hühner
  herabkommen: herniederkommen niedersteigen
  Herr: Jahwe Jehova
  Herrlichkeit: Klarheit Glanz Pracht
  Herrschaft: regieren Regierung
  Herrscher: Fürst regieren Regierung Herrschende
  Heuchelei: Scheinheiligkeit
  heucheln: ungeheuchelt
  Heuchler: scheinheilig heucheln
  hinabführen: hinunterführen
  hineingehen: eingehen einziehen
  hineinkommen: eingehen
  hinterlistig: Arglist
  Hirte: Schäfer
  hochmütig: stolz arrogant Stolz Hochmut
  hoffen: Hoffnung
  Hohepriester: Hohenpriester Hoherpriester Hohenpriesters
  Höhle: Grube
  holen: abholen
  Hosanna: Hosianna
  Hülle: Decke
  Hund: Hündlein
  Hunger: hungrig hungern hungerte
  Hungersnot: Teuerung
  Hure: Buhlerin Prostituierte
  immer: allezeit stets allewege
  innen: inwendig
  irreführen: verführen Verführer
  Isai: Jesse
  Isebel: Jezabel
  Ja: bejahen
  Jahr: jährlich
  Joel: Joël
  Jubel: jauchzen frohlocken Wonne
  jubeln: frohlocken Jubel
  Jude: jüdisch
  jung: Jüngling
  Junge: Knabe Jüngling
  Jünger: Schüler
  Jungfrau: Brautjungfer
  Kaiser: Cäsar
  Kapernaum: Kafarnaum
  kaufen: Kauf einkaufen
  Kennzeichen: Malzeichen
  Kilikien: Zilizien
  Kind: Sohn Baby
  Kinder: Kindlein Söhne Nachwuchs
  klagen: wehklagen jammern
  Kleid: Rock Mantel
  kleingläubig: zweifeln
  klug: schlau weise
  Knüppel: Stange Knittel
  Königsherrschaft: Reich Himmelreich Gottesreich Königreich
  können: vermögen
  Kopf: Haupt
  Korach: Korah
  Korn: Getreide
  Körper: Leib
  kostbar: köstlich teuer
  Kraft: stark Stärke
  krank: schwach
  Kranke: krank Krankheit
  Kranker: Siecher
  Krankheit: Gebrechen Seuche Leiden
  Kranz: Krone Siegeskranz
  Kreszens: Kreszenz
  Krieg: Kriege
  Krümel: Brosame Brosamen Brotkrumen
  Kuss: küssen
  lachen: verlachen
  Lade: Bundeslade
  lahm: gelähmt Gelähmter
  Lähmung: gelähmt
  Lamm: Lämmlein
  Lampe: Kerze Leuchte Öllampe Licht
  Land: Landschaft
  Lanze: Speer
  Last: beladen Bürde Lasten
  Lästerung: Gotteslästerung
  laufen: eilen
  Leben: Seele lebendig
  leben: wandeln Wandel
  Lebensmittel: Nahrung
  Lebewesen: Wesen Tiere
  leer: eitel
  Lehm: Kot Ton
  Lehrer: Meister
  Leib: Körper
  Leichnam: Leiche
  Leid: Schmerz
  Leiden: Schmerzen
  leiden: erdulden
  leihen: borgen ausleihen
  Leinenbinden: Leintücher Leichentuch
  Leinentuch: Leinwand
  leiten: vorstehen Vorsteher
  Lepton: Scherflein Heller Pfennig
  lernen: gelernt
  leuchten: scheinen
  leugnen: verleugnen
  lieben: Liebe liebhaben
  Lob: Preis Lobpreis
  loben: lobsingen Lob
  Lobgesang: Loblied
  Lohn: Sold Belohnung Gehalt Bezahlung verdienen
  Los: würfeln Würfel losen verlosen
  Lösegeld: Erlösung
  loskaufen: erkaufen
  lügen: Lüge schwindeln
  Lügner: lügen
  Luxus: Üppigkeit
  Macht: Gewalt Obrigkeit Stärke
  Mächte: Fürstentum Obrigkeit
  Machthaber: Regierung Obrigkeit Mächtige Regierende
  mächtig: gewaltig
  Machttat: Wundertat Wunder
  Mädchen: Mägdlein
  Magier: Weisen Sterndeuter Könige
  Mahl: Abendmahl Abendessen Gastmahl Hochzeitsmahl Mahlzeit
  Malta: Melite
  Mantel: Umhang
  Marktplatz: Markt
  Matte: Bett Bahre Tragbahre Liege
  meinen: dünken wähnen
  Melchisedek: Melchisedech
  Menge: Volksmenge Volk Haufen Schar Gedränge Masse Menschenmenge Leute
  Milde: Gelindigkeit
  Mine: Pfund
  Mitarbeiter: Gehilfe
  Mitgefühl: Erbarmen
  Mitleid: jammern Erbarmen Barmherzigkeit barmherzig Mitgefühl
  mitnehmen: mitgenommen
  Mitsklave: Mitknecht
  mitten: inmitten
  Mittler: Vermittler
  Mörder: Totschläger
  Morgen: frühmorgens
  müde: ermüden erschöpft schlapp
  Mühe: Mühsal
  mühen: arbeiten mühselig plagen
  Mühlstein: Stein
  murren: schimpfen meckern nörgeln
  Mut: getrost mutig tapfer
  Myriaden: zehntausend
  Mythen: Fabel Märchen
  nachahmen: Vorbild
  Nachkomme: Same
  Nachkommen: Nachfahren Same
  Nächster: Mitmensch
  Nacht: nachts
  nackt: bloß nackend unbekleidet
  Nacktheit: Blöße
  nah: bald
  nahe: herbeikommen
  Nahrung: Essen
  narr: Dummkopf
  Natter: Schlange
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
  nützen: nutzen bringen
  oben: droben
  Obergeschoss: Saal Söller Obergemach Obersaal
  Obergewand: Mantel Rock Oberkleid
  Oberst: Kommandant
  obwohl: wiewohl
  offenbaren: enthüllen entdecken
  öffnen: auftun aufgetan auftat eröffnen aufmachen
  Ohrfeige: Backenstreich schlagen Backe
  Opfer: Schlachtopfer opfern
  Opferkasten: Schatzkasten Gotteskasten Schatzkammer Kollekte
  opfern: schlachten
  ordnen: untertan unterordnen
  Ordnung: ordentlich
  Osten: Morgenland
  Panzer: Brustpanzer Harnisch
  Paradies: Himmel
  Partei: Sekte
  Passa: Ostern Osterlamm Pascha Passah
  Passalamm: Osterlamm
  Pentekoste: Pfingsten Pfingsttag
  Pergamon: Pergamus
  Perle: Perlen
  Pferd: Ross
  Plan: Ratschluss
  Posaune: Trompete
  prahlen: angeben rühmen
  Prätorium: Richthaus
  Preis: Siegespreis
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
  Quelle: Brunnen
  Quirinius: Cyrenius
  rasch: schnell
  Rat: Synedrium
  rauben: stehlen
  Räuber: Mörder Dieb Bandit
  Räucherwerk: Rauchwerk Weihrauch
  Rechenschaft: verantworten
  reden: sprechen
  Regen: Platzregen regnen
  reich: wohlhabend Reichtum
  Reichtum: reich Schätze
  rein: keusch lauter reinigen
  Reinheit: Keuschheit
  Reise: reisen verreisen
  reißen: zerreißen
  retten: erretten selig helfen erlösen Rettung Heil Erlösung
  Retter: Heiland Erretter Erlöser
  Rettung: Heil Seligkeit Errettung
  Rhegion: Rhegium
  richten: verurteilen
  Richter: urteilen
  Riemen: Schuhriemen
  Römer: römisch
  rufen: schreien
  Ruhe: erquicken ausruhen Pause Erholung Rast
  ruhen: erquicken rasten
  ruhig: still
  rühmen: prahlen
  Rüsttag: Freitag
  Rüstung: Waffenrüstung
  Saat: Samen
  Sache: Angelegenheit
  sagen: sprechen
  Salböl: Salbe Nardenöl
  Samariter: Samaritaner
  sammeln: häufen Sammlung Kollekte
  Sandale: Schuh Schuhe
  Sanftmut: sanft
  sanftmütig: sanft
  Satan: Teufel
  satt: sättigen
  Säufer: Weintrinker
  Schädelort: Schädelstätte
  Schaden: schädigen
  Schale: Schüssel Platte
  schämen: Scham
  Schande: Schmach
  Schatz: Reichtum Schätze
  Scheffel: Kornmaß
  Scheidungsurkunde: Scheidebrief Scheidung
  schenken: geben
  Scheune: Speicher
  schicken: senden
  Schiff: Schiffbruch
  Schilfrohr: Rohr
  schlachten: erschlagen
  schlafen: schlummern Schlaf
  schlagen: Streich hauen verprügeln prügeln
  Schlange: Otter Viper Natter
  schlecht: übel böse
  Schmerz: Pein Traurigkeit
  schnell: eilend geschwind
  schön: lieblich
  schonen: verschonen
  Schöpfung: Kreatur Geschöpf
  schreien: rufen
  Schrift: Bibel
  Schriftrolle: Buch
  Schuld: Verschulden schuldig schuld
  schulden: Schulden
  schuldig: Pflicht
  Schuldner: Schulden
  schwach: Schwachheit Schwäche
  Schwäche: Schwachheit
  schweigen: schweigsam stumm
  Schwein: Sau Säue
  Schweine: Säue Sau Schwein
  Schwester: Geschwister
  schwören: Schwur Eid
  See: Meer
  Seele: Leben
  Seeleute: Matrose Schiffsleute Matrosen
  seelisch: natürlich
  Segeln: segeln
  segnen: Segen
  sehen: schauen
  Sehnsucht: sehnen
  Selbstbeherrschung: Enthaltsamkeit Keuschheit Mäßigung
  Selbstsucht: Streitsucht
  selig: glückselig glücklich
  Sichel: Hippe
  sichtbar: offenbar
  siegen: überwinden besiegen überwunden
  Siegeskranz: Krone Siegerkranz
  Siegespreis: Kampfpreis
  Silberstück: Silberling
  Silberstücke: Silberlinge
  Siloah: Schiloach
  singen: lobsingen
  Sklave: Knecht Leibeigener Diener
  Sklaverei: Knechtschaft
  Sklavin: Magd
  sogleich: alsbald sofort
  Soldat: Kriegsknecht Kriegsleute
  Soldaten: Kriegsknechte
  Sorge: besorgt
  Sorgen: sorgen Kummer
  sorgen: kümmern
  spalten: Spaltung
  Spaltung: Trennung Entzweiung
  später: hernach nachher
  Spatz: Sperling
  Spatzen: Sperlinge Vögel
  Speisemeister: Tafelmeister
  spotten: auslachen verspotten
  Sprache: Zunge
  sprechen: reden
  sprudeln: quellen
  spucken: speien ausspeien
  Spur: Fußstapfe
  Stab: Zepter Wanderstab
  Stadtrichter: Hauptleute
  Stall: Hürde
  Stammvater: Erzvater Patriarch
  Statthalter: Landpfleger Landvogt Prokurator Gouverneur
  staunen: verwundern entsetzen
  Sterben: tot
  sterben: umkommen
  Sterndeuter: Weiser Magier Weisen Könige
  Steuer: Zins Abgabe Abgaben
  stiften: Friedfertiger Friedensstifter
  Stillende: Säugende
  Stock: Rute Stecken
  Strafe: Pein
  Straße: Gasse
  strecken: recken
  Streit: Zank Hader Zwietracht streiten zanken
  streiten: zanken diskutieren
  Strick: Seil
  Stück: Brocken
  stumm: sprachlos taubstumm sprechen
  Stummer: sprachlos
  Stunde: Uhr
  Sturm: Ungewitter Unwetter Stürme
  stürzen: fallen
  suchen: trachten Suche
  Sühne: Versöhnung
  Sühneort: Gnadenstuhl
  Sünde: Schuld Missetat
  Synagoge: Schule Judenschule
  Synagogenvorsteher: Schulobersten Synagogenleiter
  Tabitha: Tabea
  Tag: täglich
  Tagelöhner: Mietling Arbeiter
  Talent: Zentner Pfund
  Tasche: Ranzen Reisetasche
  taub: gehörlos
  Taube: Tauben
  taufen: Taufe
  Teil: Stückwerk
  teilen: aufteilen
  Teilhaber: Genossen
  Tempelbezirk: Tempel
  Tetrarch: Vierfürst
  Teufel: Satan
  Theater: Schauburg
  tief: Tiefe
  Tier: Bestie
  Tochter: Kind
  Tor: Pforte Tür
  Torheit: Dummheit
  töricht: närrisch Narr Tor dumm
  Tosen: Brausen
  Tote: Verstorbene Leichen
  töten: umbringen ermorden Mord erschlagen
  tragen: schleppen
  Tragkorb: Korb
  Trauer: Traurigkeit Betrübnis
  trauern: leidtragend traurig weinen
  Traum: träumen geträumt
  traurig: betrübt
  trennen: scheiden
  treu: getreu Treue
  Trost: trösten Tröstung
  trösten: ermutigen Trost
  Tuch: Windel
  Tür: Pforte Tor
  Tyrus: Tyros
  überall: allenthalben
  Überfluss: Fülle
  überheblich: hoffärtig hochmütig stolz Hoffart Hochmut eingebildet
  Überlieferung: Satzung Tradition
  überreden: bereden überzeugen
  übersetzen: verdolmetschen
  überwältigt: entsetzt
  Umgebung: Umgegend
  umhauen: abhauen
  umkehren: bekehren Umkehr
  umkommen: verderben
  Umstehender: Dabeistehender
  unablässig: Unterlass
  unbeschnitten: Vorhaut Heide
  Unbeschnittenheit: Vorhaut
  unergründlich: unausforschlich unerforschlich
  ungehorsam: Ungehorsam
  Unglaube: Unglauben
  Unkraut: Lolch
  Unmündiger: Säugling
  Unrecht: Ungerechtigkeit Frevel
  unrein: verunreinigen gemein
  unsichtbar: sehen
  untadelig: unsträflich tadellos
  untergehen: versinken
  Untergewand: Rock
  unterordnen: untertan gehorchen
  unvergänglich: unverweslich
  Unvergänglichkeit: Unverweslichkeit
  unverheiratet: ledig
  unverhüllt: aufgedeckt
  Unzucht: Hurerei Hurer Unmoral
  Urteil: Gericht
  verachten: verachtet
  verbrauchen: verzehren
  Verbrecher: Übeltäter Schächer
  verbrennen: brennen
  verbunden: zusammengefügt
  verderben: verwesen zerstören
  verdorrt: dürr gelähmt
  Verfehlung: Übertretung Schuld Fehltritt Vergehung Fehler
  verfluchen: verdammen
  verflucht: Anathema
  vergänglich: verweslich
  Vergänglichkeit: Verweslichkeit
  vergeben: erlassen verzeihen Vergebung Verzeihung
  Vergebung: Erlassung
  vergehen: verschwinden
  vergelten: heimzahlen Rache rächen
  verhaften: festnehmen Verhaftung
  verhärtet: verstockt
  verheiratet: Ehefrau Ehemann
  verherrlichen: verklären
  verhüllen: bedecken
  verirrt: verlaufen verloren
  verkaufen: Verkauf
  verklagen: Prozess
  verkrüppelt: verstümmelt
  Verkrüppelter: Krüppel
  verkünden: predigen Predigt
  Verkündigung: Predigt
  verlassen: zurücklassen Stich alleingelassen
  verleumden: lästern Lästerung nachreden
  verlieren: verlorengehen
  verloren: verlieren
  vernichten: vertilgen
  Versammlung: Gemeinde Kirche Gemeine
  verschwenden: Verschwendung verprassen vergeuden
  verspotten: auslachen
  versprechen: Versprechen zusagen
  Verstand: Vernunft Einsicht Klugheit
  verstecken: verbergen
  verstehen: begreifen
  versuchen: Versuchung Anfechtung
  verteidigen: verantworten Verantwortung
  vertrauen: Zuversicht Vertrauen glauben
  verurteilen: verdammen
  Verurteilung: Verdammnis Verdammung
  Verwalter: Haushalter
  verwandeln: verklären Verklärung umgestalten Verwandlung
  verwandt: Verwandter Familie
  Verzückung: Entzückung
  vielfältig: mannigfaltig
  Viper: Otter Natter Schlange
  Vipernbrut: Otterngezücht Schlangenbrut
  Volk: Nation
  Volkszählung: Schätzung
  vollbracht: vollenden
  vollenden: vollbringen
  Vollendung: Ende
  vollkommen: perfekt
  Vollmacht: Gewalt Macht Autorität
  vorbei: vorüber
  Vorbild: Muster Beispiel Exempel
  vorher: zuvor
  Vorhersage: Prophezeiung
  vorhersagen: prophezeien weissagen voraussagen
  Vortrefflichkeit: Tugend
  vorwerfen: beschuldigen
  wach: wachsam
  wachen: aufpassen wachsam
  wachsen: gedeihen Wachstum
  wagen: erkühnen
  Wahrlich: Amen
  Wange: Backe
  waschen: Waschung
  Wasser: See
  Weg: Straße Pfad
  Wehe: Weh
  Wehen: Geburtswehen
  Weihrauch: Räucherwerk
  Weinbauer: Weingärtner Winzer
  Weinberg: Weingarten
  weinen: heulen Tränen
  weise: klug
  Weisheit: weise Klugheit
  Welt: Erde
  wenig: Kleinigkeit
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
  Wohnung: Zuhause
  Wort: Spruch
  Wunde: Wundmale Verletzung
  Wunder: Heilung
  wundern: staunen
  würdig: wert
  Wüste: Wüstenei Einöde
  Wut: Zorn Grimm
  Zähneknirschen: Zähneklappern
  Zarpat: Sarepta
  Zaum: Zügel
  Zeichen: Wunder Wunderzeichen
  zeigen: weisen
  Zeitalter: Weltzeit Welt
  Zelt: Hütte Stiftshütte
  zerstören: abbrechen zerbrechen Zerstörung vernichten
  zerstreiten: uneins
  Zerstreuung: Diaspora
  Zeuge: bezeugen
  Zeus: Jupiter
  Ziege: Bock Böcklein
  Zolleinnehmer: Zöllner
  Zorn: Wut Grimm zornig wütend sauer Ärger
  zornig: Zorn wütend ärgerlich sauer
  züchtigen: strafen erziehen Erziehung
  zufrieden: Zufriedenheit genügsam
  zugrunde: verlorengehen verderben
  zuhören: hören
  Zunge: Zungenrede
  zurückzahlen: zurückgeben
  zusammen: samt
  Zutritt: Zugang
  zweifeln: kleingläubig Zweifel
  Zwilling: Didymus
  zwingen: nötigen
  Zypern: Cypern
`;
