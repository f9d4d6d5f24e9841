/** Beyond this, a rarer word says no more: what is quoted from memory has odd words in it. */
const mostRarity = 6;

/** A small word says so many times less. */
const smallDivisor = 2.5;

/** How much a word says that so many of all docs have. */
export function rarityOf(found: number, all: number, isSmall: boolean): number {
  const others = Math.max(0, all - found + 0.5);
  const rarity = Math.min(mostRarity, Math.log(1 + others / (found + 0.5)));
  return isSmall ? rarity / smallDivisor : rarity;
}
