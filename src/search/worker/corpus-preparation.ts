import { onceNeeded, rememberFor } from '../../core/remember.ts';
import { inSlices } from '../../core/slices.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { loadPart } from '../../ui/load-part.ts';
import { searchedVerse } from '../engine/corpus.ts';
import { providePainfulVerses } from '../engine/painful-verses.ts';
import { provideRememberedWords } from '../engine/remembered-words.ts';

/**
 * Assembles the displayed texts ahead of the corpus. That takes an old phone a second, so it is
 * done in slices between which the reader can go on typing.
 */
export function prepareWebSearchCorpus(pack: TextPack): Promise<void> {
  const preparation = preparationOf(pack);
  preparation.isUrgent = true;
  return preparation.done;
}

/** The same before anybody searches, with long pauses in which the reader notices nothing. */
export function prepareWebSearchCorpusCalmly(pack: TextPack): void {
  preparationOf(pack);
}

interface Preparation {
  /** Somebody waits for it. */
  isUrgent: boolean;
  done: Promise<void>;
}

const preparationOf = rememberFor(({ chapters }: TextPack): Preparation => {
  const preparation: Preparation = { isUrgent: false, done: Promise.resolve() };
  preparation.done = loadWhatIsKnown().then(() =>
    inSlices(chapters, ({ verses }) => verses.forEach(searchedVerse), {
      pause: () => (preparation.isUrgent ? 0 : calmPause),
    }),
  );
  return preparation;
});

/** Without them the search finds less and may hurt, but it works. */
const loadWhatIsKnown = onceNeeded(() =>
  Promise.allSettled([
    loadPart(() => import('virtual:edition/remembered')).then(({ default: words }) =>
      provideRememberedWords(words),
    ),
    loadPart(() => import('virtual:edition/painful')).then(({ default: verseIds }) =>
      providePainfulVerses(verseIds),
    ),
  ]),
);

/** Milliseconds between the slices while nobody waits. */
const calmPause = 60;
