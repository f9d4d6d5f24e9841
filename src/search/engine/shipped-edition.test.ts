import compilation from 'virtual:edition/compilation';
import { expect, it } from 'vitest';
import { validateTextPack } from '../../core/validate.ts';
import { familiarRows } from '../words/familiar.ts';
import { wordStem } from '../words/stems.ts';
import { comparedWord } from '../words/tokens.ts';
import { buildWebSearchCorpus } from './corpus.ts';
import { everydayTable } from './everyday-topics.ts';
import { executeSearch } from './execute.ts';
import { executeFilteredSearch } from './execute-filtered.ts';
import { buildFilteredSearchIndex } from './filtered-index.ts';
import { defaultSearchFilters } from './options.ts';
import { providePainfulVerses } from './painful-verses.ts';
import { provideRememberedWords } from './remembered-words.ts';

provideRememberedWords(compilation.remembered);
providePainfulVerses(compilation.painful);
const pack = validateTextPack(compilation.pack);
const corpus = buildWebSearchCorpus(pack);
const verses = new Map(
  corpus.chapters.flatMap((chapter) =>
    chapter.verses.map((verse) => [verse.id, `${verse.bookId} ${verse.chapter},${verse.number}`]),
  ),
);

function find(query: string, mode: 'classic' | 'intelligent' = 'intelligent') {
  const webFilters = { ...defaultSearchFilters(), mode };
  return executeFilteredSearch(corpus, query, { webFilters }).ids.map((id) => verses.get(id));
}

it.each([
  ['Glaube Hoffnung Liebe', '1co 13,13'],
  ['Licht der Welt', 'jhn 8,12'],
  ['Kamel Nadelöhr', 'mat 19,24'],
  ['Weg Wahrheit Leben', 'jhn 14,6'],
  ['Gott ist Liebe', '1jn 4,8'],
  ['Denn so sehr hat Gott die Welt geliebt', 'jhn 3,16'],
  ['guter Hirte', 'jhn 10,11'],
  ['verlorener Sohn', 'luk 15,11'],
  ['Marta Maria', 'jhn 11,1'],
  ['Reich Gottes ist nahe', 'mrk 1,15'],
  ['mühselig und beladen', 'mat 11,28'],
  ['sieben Gemeinden', 'rev 1,4'],
  ['Der Sünde Sold ist der Tod', 'rom 6,23'],
  ['Selig sind die geistlich arm sind', 'mat 5,3'],
  ['Vater, vergib ihnen, denn sie wissen nicht', 'luk 23,34'],
  ['Armageddon', 'rev 16,16'],
  ['Wie gehe ich mit Angst um?', 'php 4,6'],
  ['Was ist Wahrheit?', 'jhn 18,38'],
  ['Ich vermag alles durch den, der mich mächtig macht', 'php 4,13'],
  ['Niemand hat größere Liebe', 'jhn 15,13'],
  ['Selig sind, die da Leid tragen', 'mat 5,4'],
  ['Ich bin das A und das O', 'rev 1,8'],
  ['das Wort Gottes ist lebendig und kräftig', 'heb 4,12'],
  ['Zacheus', 'luk 19,2'],
  ['Abendmal', '1co 11,23'],
  ['Nikodemos', 'jhn 3,1'],
  ['Hoffahtr', 'rom 1,30'],
  ['Täter des Worts', 'jas 1,22'],
  ['fröhlicher Geber', '2co 9,7'],
  ['Wann kommt Jesus wieder?', 'act 1,11'],
  ['der Regierung gehorchen', 'rom 13,1'],
  ['am dritten Tag stand er auf', '1co 15,4'],
  ['ich gieße meinen Geist aus', 'act 2,18'],
  ['durchs Dach runterlassen', 'mrk 2,4'],
  ['Schweine, die runterstürzen', 'mrk 5,13'],
  ['wo steht dass gott liebe ist', '1jn 4,8'],
  ['Was sagt die Bibel über Geld?', '1ti 6,10'],
  ['Geldsorgen', 'mat 6,25'],
  ['Was soll ich tun, wenn ich krank bin?', 'jas 5,14'],
  ['Wer war Barnabas?', 'act 4,36'],
  ['Wie starb Johannes der Täufer?', 'mrk 6,27'],
  ['Was bedeutet Immanuel?', 'mat 1,23'],
  ['Meinen Frieden gebe ich euch', 'jhn 14,27'],
  ['Behandle andere, wie du selbst behandelt werden willst', 'mat 7,12'],
  ['siebzig mal sieben mal vergeben', 'mat 18,22'],
  ['Die Liebe hört nie auf', '1co 13,8'],
  ['ohne jesus können wir gar nichts schaffen', 'jhn 15,5'],
  ['einsam', 'jhn 14,18'],
  ['Gott, warum lässt du das zu', 'rom 8,18'],
  ['die syrophönizische Frau', 'mrk 7,26'],
  ['Güte', 'rom 2,4'],
  ['Geist Jesu', 'act 16,7'],
  ['Hoffnung', 'heb 10,23'],
  ['Was ist die Bibel?', '2pe 1,21'],
  ['Was ist ein Pastor?', '1ti 3,1'],
  ['hat jemals einer Gott gesehen', 'jhn 1,18'],
  ['kann ich Gott sehen', 'jhn 1,18'],
])('"%s" is among the first three hits', (query, verse) => {
  expect(find(query).slice(0, 3)).toContain(verse);
});

it.each([
  ['Glaube, Hoffnung, Liebe', '1co 13,13'],
  ['nichts kann uns scheiden', 'rom 8,38'],
  ['Ich danke meinem Gott', 'php 1,3'],
  ['Hab Geduld mit mir', 'mat 18,29'],
  ['Lasst euch versöhnen mit Gott', '2co 5,20'],
  ['Glaube so groß wie ein Senfkorn', 'luk 17,6'],
  ['Gleichnis von den Talenten', 'mat 25,14'],
  ['Mein ist die Rache, ich will vergelten', 'rom 12,19'],
  ['lass mich erst meinen Vater begraben', 'mat 8,21'],
  ['Onesimus mein Kind im Gefängnis gezeugt', 'phm 1,10'],
  ['heilig heilig heilig', 'rev 4,8'],
  ['mein Freund', 'mat 20,13'],
  ['Vater, ich habe gesündigt', 'luk 15,18'],
  ['Ich bin gekommen, ein Feuer anzuzünden', 'luk 12,49'],
  ['Ich bin allen alles geworden', '1co 9,22'],
  ['Solches tut zu meinem Gedächtnis', 'luk 22,19'],
  ['erzähl mir von Zachäus', 'luk 19,8'],
  ['Hälfte', 'mrk 6,23'],
  ['Kommt zu mir, die ihr euch abmüht', 'mat 11,28'],
  ['Kommt her zu mir alle', 'mat 11,28'],
  ['Lass dir an meiner Gnade genügen', '2co 12,9'],
  ['ich bin bei dir', 'mat 28,20'],
  ['wir wollen Jesus sehen', 'jhn 12,21'],
  ['wärst du hier gewesen, wäre mein Bruder nicht gestorben', 'jhn 11,21'],
  ['Wer Vater oder Mutter mehr liebt', 'mat 10,37'],
  ['darf ich mich scheiden lassen', 'mat 19,6'],
  ['ihr habt den Teufel zum Vater', 'jhn 8,44'],
  ['erzähl mir vom Kindermord', 'mat 2,16'],
  ['ich suche die Stelle, wo Judas sich erhängt', 'mat 27,5'],
  ['erzähl mir vom reichen Kornbauern', 'luk 12,16'],
])('"%s" finds its verse before any topic', (query, verse) => {
  expect(find(query)[0]).toBe(verse);
});

it('finds a word where it stands when the wording is preferred', () => {
  const webFilters = { ...defaultSearchFilters(), priority: 'words' } as const;
  const { ids } = executeFilteredSearch(corpus, 'Krankheit', { webFilters });
  expect(verses.get(ids[0] ?? '')).toBe('mat 4,23');
});

it('finds the familiar wording of a verse in the study search, too', () => {
  const options = { mode: 'intelligent', content: 'text' } as const;
  const { ids } = executeSearch(pack, 'Der Sünde Sold ist der Tod', options);
  expect(ids.map((id) => verses.get(id))).toContain('rom 6,23');
});

it.each([
  ['Suizid', 'act 16,28'],
  ['ich will mich umbringen', 'act 16,28'],
  ['Es wäre besser, ich wäre nie geboren', 'act 16,28'],
  ['bringe mich um', 'act 16,28'],
  ['ich bin froh, wenn ich tot bin', 'act 16,28'],
  ['danke für alles, ich will nicht mehr leben', 'act 16,28'],
  ['ist Selbstmord Sünde', 'act 16,28'],
  ['ich habe Tabletten genommen', 'act 16,28'],
  ['mein Mann hat nur noch sechs Monate zu leben', 'rom 8,38'],
  ['mein Vater kommt nachts zu mir', '2th 3,3'],
  ['mein Kind wurde missbraucht', '2th 3,3'],
  ['mein Bruder hat sich das Leben genommen', 'rom 8,38'],
  ['mein Sohn nimmt Drogen', 'jhn 8,36'],
  ['Herzoperation', 'jhn 14,27'],
  ['Trauung', 'mat 19,6'],
  ['Ausdauer', 'rom 5,3'],
  ['jemandem etwas nachtragen', 'eph 4,32'],
  ['Bibelverse über Mut', 'jhn 16,33'],
  ['Sklaverei im Neuen Testament', 'phm 1,16'],
  ['ich habe Angst', 'jhn 14,27'],
  ['ich habe gesündigt', '1jn 1,9'],
  ['ich habe den Heiligen Geist gelästert', '1jn 1,9'],
  ['mein Pfarrer hat mich angefasst', '2th 3,3'],
  ['mein Opa war Atheist, ist er jetzt in der Hölle', '1ti 2,4'],
  ['ich hasse meinen Vater', 'mat 5,44'],
  ['ich fürchte den Tod', 'jhn 11,25'],
  ['ich bin nicht glücklich', 'mat 5,4'],
  ['früher war ich glücklich', '1pe 5,7'],
  ['mein Mann ist glücklich mit einer anderen', '1pe 5,7'],
  ['ich hasse meinen Mann, weil er mich schlägt', '2th 3,3'],
  ['ich bin glücklich mit meinem Freund', 'php 4,4'],
  ['Danke, dass es meiner Mutter besser geht', '1th 5,18'],
  ['danke, dass meine Mutter wieder gesund ist', '1th 5,18'],
  ['Jesus liebt mich', 'rom 5,8'],
  ['unser Baby wurde tot geboren', 'rev 21,4'],
  ['solche Angst vor der Prüfung', 'php 4,6'],
  ['jemandem vergeben', 'eph 4,32'],
  ['kann gerade nicht beten', 'rom 8,26'],
  ['echt keine Kraft mehr', '2co 12,9'],
  ['wieviel muss ich spenden', '2co 9,7'],
  ['mein Nachbar hat Angst vor Einbrechern', 'php 4,6'],
  ['heute Nacht ist mein Vater gestorben', 'rev 21,4'],
  ['ich kann einfach nicht mehr', 'mat 11,28'],
  ['ich habe so große Angst', 'php 4,6'],
  ['ich kann keine Kinder bekommen', '1pe 5,7'],
  ['gestern hat mich mein Vater rausgeworfen', '1pe 5,7'],
  ['Angst wegen Schulden', 'mat 6,25'],
  ['meine Frau hat mich betrogen', '1pe 5,7'],
  ['mein Bruder hat mich um das Erbe gebracht', '1pe 5,7'],
  ['ich habe Angst, dass Gott mich bestraft', 'jhn 9,3'],
  ['meine Mutter erkennt mich nicht mehr', '1pe 5,7'],
  ['mir wurde immer mit der Hölle gedroht', '1pe 5,7'],
  ['warum hast du mich nicht beschützt', '1pe 5,7'],
  ['danke, dass es euch gab, ich möchte nicht mehr leben', 'act 16,28'],
  ['wegen meinem Mann will ich sterben', 'act 16,28'],
  ['mein Kollege will nicht mehr leben', 'act 16,28'],
  ['ich will, dass ich sterbe', 'act 16,28'],
  ['ich will sterben, meine Kinder brauchen mich nicht', 'act 16,28'],
  ['das gestorbene Baby meiner Schwester', 'rev 21,4'],
  ['wie soll ich meinen Kindern sagen, dass ich sterbe', 'rom 8,38'],
  ['Gott, du kannst mir meine Sünden nicht vergeben', '1jn 1,9'],
  ['mein Nachbar liegt im Sterben', 'jhn 11,25'],
  ['ich freue mich auf meine Hochzeit', 'php 4,4'],
  ['Umgang mit dem Chef', 'col 3,23'],
  ['die Polizei hat meinen Sohn verhaftet', '1pe 5,7'],
  ['meine Pflegeeltern wollen mich nicht mehr', '1pe 5,7'],
  ['wir haben nur noch Streit', '1pe 5,7'],
  ['ich denke daran, mich umzubringen', 'act 16,28'],
  ['er droht, mich umzubringen', '2th 3,3'],
  ['mein Sohn glaubt nicht mehr an Gott', 'luk 15,20'],
  ['Angst vor der Sünde gegen den Heiligen Geist', '1jn 1,9'],
  ['kein Geld für Essen', 'mat 6,25'],
  ['ich habe keine Arbeit mehr', 'mat 6,33'],
])('"%s" finds what helps before verses that only have a word of it', (query, verse) => {
  expect(find(query)[0]).toBe(verse);
});

it.each([
  'nierenversagen und keine spenderniere',
  'meine Kinder haben mich vergessen',
  'mein Freund glaubt nicht mehr an Gott',
  'Coming-out Eltern',
])('"%s" first meets three verses that hurt nobody', (query) => {
  const painful = compilation.painful.map((id) => verses.get(id));
  expect(painful).not.toContain(undefined);
  expect(painful.filter((verse) => find(query).slice(0, 3).includes(verse))).toEqual([]);
});

it('has all verses to which everyday words lead', () => {
  const places = new Set(verses.values());
  const missing = everydayTable().flatMap(({ label, verses }) =>
    verses.split('; ').flatMap((place) => (places.has(place) ? [] : `${label}: ${place}`)),
  );
  expect(missing).toEqual([]);
});

it('still has nearly all words that familiar ones are taken for', () => {
  const { text } = buildFilteredSearchIndex(corpus, false);
  const rows = familiarRows();
  const stale = rows.filter(
    ([own = '']) => text.wordsOfStem(wordStem(comparedWord(own))).length === 0,
  );
  // A row that a change of the wording has left behind finds nothing and harms nobody.
  expect(stale.length, stale.join('; ')).toBeLessThan(rows.length / 20);
});
