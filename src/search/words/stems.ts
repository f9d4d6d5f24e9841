import { onceNeeded } from '../../core/remember.ts';
import { nounFamilyKey } from './families.ts';
import { foldForSearch } from './folds.ts';
import { comparedForms } from './tokens.ts';

/** Verbs that change within: the first form names all the others. */
const strongVerbs = `
  backen bäckt gebacken, befehlen befiehlt befahl befohlen, beginnen begann begonnen, beißen biss
  gebissen, betrügen betrog betrogen, biegen bog gebogen, binden band gebunden, bitten bat,
  bleiben blieb geblieben, brechen bricht brach gebrochen, brennen brannte gebrannt, bringen
  brachte gebracht, denken dachte gedacht, dringen drang gedrungen, essen isst aß gegessen, fahren
  fährt fuhr gefahren, fallen fällt fiel gefallen, fangen fängt fing gefangen, finden fand
  gefunden, flechten flocht geflochten, fliegen flog geflogen, fliehen floh geflohen, fließen
  floss geflossen, fressen frisst fraß gefressen, frieren fror gefroren, gebären gebar geboren
  Geburt, geben gibt gab gegeben, gehen ging gegangen, gelten gilt galt gegolten, genießen genoss
  genossen, geschehen geschieht geschah, gewinnen gewann gewonnen, gießen goss gegossen, graben
  gräbt grub gegraben, greifen griff gegriffen, halten hält hielt gehalten, hängen hing gehangen,
  heben hob gehoben, heißen hieß geheißen, helfen hilft half geholfen, kennen kannte gekannt,
  kommen kam gekommen, kriechen kroch gekrochen, laden lädt lud geladen, lassen lässt ließ
  gelassen, laufen läuft lief gelaufen, leiden litt gelitten, leihen lieh geliehen, lesen liest
  las gelesen, liegen lag gelegen, lügen log gelogen, messen misst maß gemessen, nehmen nimmt nahm
  genommen, nennen nannte genannt, raten rät riet geraten, reißen riss gerissen, reiten ritt
  geritten, rennen rannte gerannt, riechen roch gerochen, rufen rief gerufen, säen sät säte gesät,
  schaffen schuf geschaffen, scheiden schied geschieden, scheinen schien geschienen, schlafen
  schläft schlief, schlagen schlägt schlug geschlagen, schließen schloss geschlossen, schneiden
  schnitt geschnitten, schreiben schrieb geschrieben, schreien schrie geschrien, schweigen schwieg
  geschwiegen, schwören schwor geschworen, sehen sieht sah gesehen, senden sandte gesandt, singen
  sang gesungen, sinken sank gesunken, sitzen saß gesessen, sprechen spricht sprach gesprochen,
  springen sprang gesprungen, stechen sticht stach gestochen, stehen stand gestanden, stehlen
  stiehlt stahl gestohlen, steigen stieg gestiegen, sterben stirbt starb gestorben, stoßen stößt
  stieß gestoßen, streiten stritt gestritten, tragen trägt trug getragen, treffen trifft traf
  getroffen, treiben trieb getrieben, treten tritt trat getreten, trinken trank getrunken, tun tut
  tue tust tat getan, verderben verdirbt verdarb verdorben, vergessen vergisst vergaß, verlieren verlor
  verloren, verzeihen verzieh verziehen, wachsen wuchs gewachsen, waschen wäscht wusch gewaschen,
  weichen wich gewichen, werben wirbt warb geworben, werfen wirft warf geworfen, wiegen wog
  gewogen, wissen weiß wusste gewusst, ziehen zog gezogen, zwingen zwang gezwungen, können kann
  konnte, mögen mag mochte, müssen muss, sündigen Sünder gesündigt
`;

/** Words that only look like a form of another one, and names with their Latin cases. */
const lookalikes = new Map(
  `Gewissen Gewissens, Hälfte Hälften, Schulter Schultern, Macht, Sprache, Wein Weins Weines, Weise, Gericht Gerichts Gerichtes,
  Geschlecht Geschlechts, Krieg Kriegs Krieges Kriege, Gesicht Gesichts Gesichter, Wunder Wunders Wundern,
  wundern wundert wunderte wunderten wundere, Schwert Schwertes
  Schwerter Schwertern, Meister Meisters Meistern, führen führt führte führten führe führst geführt
  Führung,
  Gefahr Gefahren, Judas, Jesus Jesu Jesum, Christus Christi Christo Christum Christe,
  Petrus Petri, Paulus Pauli`
    .split(',')
    .flatMap((noun) => {
      const forms = comparedForms(noun);
      return forms.map((form) => [form, `${forms[0]}, noun`] as const);
    }),
);

/**
 * Compared forms have lost an "e" after "u". The "s" of "Preis" and "Gras" belongs to the word, that of
 * "Marias" and "Salomos" doesn't.
 */
const caseEnding =
  /(?<=...)(?:e[mnrs]?|e[nr]s|(?<=[elr])n|(?<=eu)m|(?<=[ae]u)[nrs]|(?<=..[^aiosu]|[ij]a|lomo)s)$/;
const verbEnding = /(?<=...)et$|(?<=..[^t])t$/;
const separable =
  'ab|an|auf|aus|bei|dar|durch|ein|empor|fort|her|hin|los|mit|nach|nieder|um|voll|vor|weg|wieder|zu|zusammen';
const prefixed = new RegExp(`^(${separable}|be|ent|er|unter|ver|zer|uber)(.{3,})$`);
const participle = new RegExp(`^(${separable}|)ge(?=...)(?!rech)`);

const verbs = onceNeeded(() => {
  const names = new Map<string, string>();
  for (const group of strongVerbs.split(',')) {
    const forms = comparedForms(group);
    for (const form of forms) {
      const name = `${forms[0]}, verb`;
      const stem = form.replace(caseEnding, '');
      names.set(stem, name);
      // "gibt" is also "gib", but "brachte" isn't "brach".
      if (!/^ge|te$/.test(form)) names.set(stem.replace(verbEnding, ''), name);
    }
  }
  return names;
});

/**
 * What the forms of one word have in common, nearly always: "geliebt" and "liebten", "vergab" and
 * "vergeben". Takes a word in its compared form; the stem is only good for comparing.
 */
export function wordStem(word: string): string {
  const folded = /^[a-z]*$/.test(word) ? word : foldForSearch(word);
  const unended = folded.replace(caseEnding, '');
  const noun = lookalikes.get(folded) ?? nounFamilyKey(folded) ?? nounFamilyKey(unended);
  if (noun) return noun;
  const doer = doerNoun(folded);
  if (doer) return doer;
  const stems = shortened(unended);
  let stem = stems.at(-1) ?? '';
  while (verbEnding.test(stem)) {
    // "sagst"
    stem = stem.replace(verbEnding, '').replace(/(?<=..[^aeious])s$/, '');
  }
  // "Erlösung" and "erlöse" end alike.
  stem = stem.replace(/(?<=....)ung$/, 'e').replace(caseEnding, '');
  const verb = stems.map(strongVerb).find(Boolean) ?? strongVerb(stem);
  if (verb) return verb;
  const isParticiple = /[^t]t(?:e[mnrs]?)?$/.test(folded);
  return isParticiple ? stem.replace(participle, '$1') : stem;
}

/** A word and what is left of it, ending by ending: "offenen", "offen", "off". */
function shortened(word: string): string[] {
  const rest = word.replace(caseEnding, '');
  return rest === word ? [word] : [word, ...shortened(rest)];
}

/** "Geber" is no form of "geben", which hundreds of verses have; "gebundener" is one of "binden". */
function doerNoun(word: string): string | null {
  const [, verb = ''] = /^(.{3,})er(?:[ns]|in|innen)?$/.exec(word) ?? [];
  return strongVerb(verb) && !/en$|^ge.+t$/.test(verb) ? `${verb}er` : null;
}

/** "vergab" is "ver" and "geben". */
function strongVerb(stem: string): string | undefined {
  const known = verbs().get(stem);
  if (known) return known;
  const [, prefix, rest = ''] = prefixed.exec(stem) ?? [];
  const verb = prefix && (strongVerb(rest) ?? strongVerb(rest.replace(/^(?:ge|zu)(?=...)/, '')));
  return verb ? prefix + verb : undefined;
}
