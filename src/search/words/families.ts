import { foldForSearch } from './folds.ts';

/** Nouns that change too much for the suffix rules. The first form names the family. */
const nounWordGroups = [
  'mensch menschen',
  'sohn sohnes söhne söhnen',
  'tochter töchter töchtern',
  'vater vaters väter vätern',
  'mutter mütter müttern',
  'bruder bruders brüder brüdern',
  'schwester schwestern',
  'kind kindes kinder kindern',
  'mann mannes männer männern',
  'frau frauen',
  'haus hauses häuser häusern',
  'hand hände händen',
  'fuß fußes füße füßen',
  'wort wortes worte worten wörter wörtern',
  'werk werkes werke werken',
  'geist geistes geister geistern',
  'engel engels engeln',
  'knecht knechtes knechte knechten',
  'herr herrn herren',
  'gott gottes götter göttern',
  'herz herzens herzen',
  'gebet gebetes gebete gebeten',
  'gebot gebotes gebote geboten',
  'sünde sünden',
  'glaube glaubens glauben',
  'frucht früchte früchten',
  'baum baumes bäume bäumen',
  'buch buches bücher büchern',
  'volk volkes völker völkern',
  'land landes länder ländern',
  'stadt städte städten',
  'tag tages tage tagen',
  'nacht nächte nächten',
  'könig königs könige königen',
  'priester priesters priestern',
  'prophet propheten',
  'apostel apostels aposteln',
  'jünger jüngers jüngern',
  'freund freundes freunde freunden',
  'feind feindes feinde feinden',
  'schaf schafes schafe schafen',
  'wolf wolfes wölfe wölfen',
];

const nounFamilies = new Map(
  nounWordGroups.flatMap((group) => {
    const forms = foldForSearch(group).split(' ');
    return forms.map((form) => [form, forms[0] ?? form] as const);
  }),
);

/** Endings that a plural or a case may lengthen: "hoffnungen" belongs to "hoffnung". */
const suffixRules = [
  /^(.{3,}ling)(?:e|en|s)?$/u,
  /^(.{3,}(?:ung|heit|keit|schaft))(?:en)?$/u,
  /^(.{3,}nis)(?:se|sen|ses)?$/u,
];

/** The first form of a noun in the groups above, for any of its forms. */
export function nounFamilyKey(folded: string): string | undefined {
  return nounFamilies.get(folded);
}

/** The name that all forms of one word share; a word without known forms is its own family. */
export function wordFamilyKey(word: string): string {
  const folded = foldForSearch(word);
  const noun = nounFamilies.get(folded);
  if (noun) return noun;
  for (const rule of suffixRules) {
    const stem = rule.exec(folded)?.[1];
    if (stem) return stem;
  }
  return folded;
}
