import { verseKey } from '../core/references.ts';
import type { Verse } from '../core/text-pack.ts';
import { digestOfVerses } from '../review/edition-rows.ts';
import type { ReferenceRange } from '../xref/ranges.ts';

/** What lies behind a passage: who is meant, what had happened, what nobody knows. */
export interface BackgroundCard {
  id: string;
  /** The verses that show it: "rom.16.1". */
  anchors: string[];
  title: string;
  /** What the passage says. */
  summary: string;
  background: string;
  /** What the texts leave open. */
  limit: string;
  /** The passages it rests on: "rom.16.1-2". */
  refs: string[];
}

export interface BackgroundCards {
  cards: BackgroundCard[];
  /** Digests of the verses that show a card. One that reads otherwise shows none. */
  boundTo: [verse: string, digest: string][];
}

let cardsByVerse = new Map<string, { digest: string; cards: BackgroundCard[] }>();

/** Only a start-up with the cards switched on provides them. */
export function provideBackgroundCards({ cards, boundTo }: BackgroundCards): void {
  cardsByVerse = new Map(
    boundTo.map(([verse, digest]) => [
      verse,
      { digest, cards: cards.filter(({ anchors }) => anchors.includes(verse)) },
    ]),
  );
}

export function backgroundCardsForVerse(verse: Verse): readonly BackgroundCard[] {
  const bound = cardsByVerse.get(verseKey(verse));
  return bound && digestOfVerses([verse]) === bound.digest ? bound.cards : [];
}

/** The passages of a card, to read beside it. */
export function passagesOf(card: BackgroundCard): ReferenceRange[] {
  return card.refs.map((key) => {
    const [bookId = '', chapter, verses = ''] = key.split('.');
    const [startVerse = 0, endVerse = 0] = verses.split('-').map(Number);
    const range = { bookId, chapter: Number(chapter), startVerse, endVerse };
    const references = Array.from({ length: endVerse - startVerse + 1 }, (_, index) => ({
      bookId,
      chapter: range.chapter,
      verse: startVerse + index,
    }));
    return { ...range, references };
  });
}
