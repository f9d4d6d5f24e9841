import { foldForSearch, normalizeSearchWord } from './folds.ts';

/** Words that say little about what a text is about, in the form without marks. */
export const functionWords: ReadonlySet<string> = new Set(
  foldForSearch(
    `aber alle alles als also am an auch auf aus bei bis da das dass dem den denn der des die doch
    du durch ein eine einem einen einer eines er es euch euer für gegen hat haben hatte hier ich ihr
    ihm ihn ihnen im in ist ja kein keine mit nach nicht noch nun ob oder ohne sein seine sich sie
    sind so über um und uns unter vom von vor war waren was weil welche wenn wer wie wird wir wo zu
    zum zur`,
  ).split(/\s+/),
);

/** In a quotation as it is remembered, these say no more. */
const furtherWords = `
  bin bist seid sei dir mir mich dich ihren ihrer ihrem ihre unser unsere unseren unserem unserer
  unseres mein meine meinen meinem meiner meines dein deine deinen deinem deiner deines seinen
  seinem seiner seines eure euren eurem eurer eures dieser diese diesen diesem dieses jener jene
  jenen jenem jenes jeder jede jeden jedem jedes man jemand niemand selbst selber nichts etwas
  wurde wurden werden werdet worden wäre wären sondern damit daran darin davon dazu daher darum
  kann kannst könnt können konnte soll sollst sollt sollen sollte sollten muss musst müsst müssen
  musste will willst wollt wollen darf dürfen dürft mag mögen möge lass lasst lasset lassen lässt
  hin her da dort dann mehr sehr nur schon ganz immer wieder viel viele vielen nie denen dessen
  deren welcher welches welchen wen wem allen aller allem keiner keinen keinem habt hast hatten
  hattet wart werde wirst würde worden vor gar also sollt einander zwischen wegen seit siehe
  allzumal allesamt vermag vermögen vermochte andere anderen anderer anderes anderem jeglicher
  jegliche jeglichen jeglichem jegliches wann warum weshalb wieso wieviel wiederum abermals dieweil
  sintemal alsdann sagt sagte steht bibel dies
  gewesen sein seien hab habe gehabt hätte hätten geworden wollte wollten könnte könnten möchte möchten
  müsste durfte dürfte weder sowohl zwar jedoch dennoch deshalb deswegen nämlich obwohl während
  indem sobald bevor ans ins beim aufs ihres womit wodurch woher wohin wofür woran worauf
  gegenseitig egal wirklich eigentlich einfach überhaupt unbedingt sowieso trotzdem sonst genauso
  dafür dagegen dabei darauf darüber darunter drauf dran drin drum drüber irgendwie irgendwas
  irgendwo irgendwann jemandem jemanden niemandem niemanden nochmal unsre sowas
  echt gerade total je jemals völlig
  untereinander miteinander füreinander aneinander voneinander zueinander
`;

const smallWords = new Set(
  [...functionWords, ...foldForSearch(furtherWords).trim().split(/\s+/)].flatMap((word) => [
    word,
    normalizeSearchWord(word),
  ]),
);

/** Whether a word, in its compared form, tells hardly anything about a verse that holds it. */
export function isSmallWord(word: string): boolean {
  return smallWords.has(word);
}
