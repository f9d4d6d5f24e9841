import type { Box, Size } from '../geometry.ts';

/** A word that looks for its place on the map. */
export interface Label {
  name: string;
  /** All places where it may stand. */
  spots: Spot[];
  /** How much it minds a coast below it. */
  coast: number;
}

export interface Spot {
  /** How unwelcome the spot is by itself; 0 is the best. */
  cost: number;
  boxes: Box[];
  /** Pixels to keep from the edge of the picture. */
  margin: number;
  draw(halo: string): string;
}

/** Something that words should keep off. */
export interface Obstacle {
  box: Box;
  weight: number;
  /** Pixels of free ground round it. */
  distance?: number;
  /** The word that may stand beside it: the name of the mark. */
  owner?: string;
}

export interface Ground {
  size: Size;
  obstacles: Obstacle[];
  /** How much coast runs through a box. */
  coastIn(box: Box): number;
}

export interface Settled {
  spots: Spot[];
  /** Words that found no good place, in words for the author of the map. */
  warnings: string[];
}

const rounds = 30;
const spotsTried = 60;

/**
 * Finds places for all words so that none covers another: many starts by chance, from each of which
 * every word in turn takes the spot that costs least, until none moves any more.
 */
export function settleLabels(labels: readonly Label[], ground: Ground): Settled {
  const choices = labels.map((label) =>
    label.spots
      .map((spot) => ({ ...spot, cost: spot.cost + groundCost(label, spot, ground) }))
      .sort((a, b) => a.cost - b.cost)
      .slice(0, spotsTried),
  );
  const random = randomNumbers();
  let best: Spot[] = [];
  let lowest = Number.POSITIVE_INFINITY;
  for (let start = 0; start < rounds; start++) {
    const picked = choices.map(
      (spots) => spots[start ? Math.floor(random() ** 2 * spots.length) : 0] as Spot,
    );
    settle(picked, choices);
    const cost = picked.reduce(
      (sum, spot, index) => sum + spot.cost + crowding(spot, picked.slice(index + 1)),
      0,
    );
    if (cost < lowest) [best, lowest] = [picked, cost];
  }

  const warnings = best.flatMap((spot, index) => {
    const name = labels[index]?.name.replace('\n', ' ');
    if (crowding(spot, best.toSpliced(index, 1)) > 20) return [`"${name}" touches another word.`];
    return spot.cost > 60 ? [`"${name}" has no good place (cost ${Math.round(spot.cost)}).`] : [];
  });
  return { spots: best, warnings };
}

function settle(picked: Spot[], choices: readonly Spot[][]) {
  for (let round = 0; round < rounds; round++) {
    let hasMoved = false;
    for (const [index, spots] of choices.entries()) {
      const others = picked.toSpliced(index, 1);
      let cheapest = picked[index];
      let lowest = cheapest ? cheapest.cost + crowding(cheapest, others) : 0;
      for (const spot of spots) {
        // They stand in the order of their own cost, so none of the rest can be cheaper.
        if (spot.cost >= lowest) break;
        const cost = spot.cost + crowding(spot, others);
        if (cost < lowest) [cheapest, lowest] = [spot, cost];
      }
      if (cheapest && cheapest !== picked[index]) {
        picked[index] = cheapest;
        hasMoved = true;
      }
    }
    if (!hasMoved) return;
  }
}

function groundCost({ name, coast }: Label, { boxes, margin }: Spot, ground: Ground): number {
  const [width, height] = ground.size;
  return boxes.reduce((sum, box) => {
    const [left, top, right, bottom] = box;
    const outside = [margin - left, margin - top, right - width + margin, bottom - height + margin]
      .map((pixels) => Math.max(0, pixels))
      .reduce((all, pixels) => all + pixels);
    const covered = ground.obstacles
      .filter(({ owner }) => owner !== name)
      .reduce((all, it) => all + overlap(box, it.box, it.distance ?? 4) * it.weight, 0);
    return sum + 30 * outside + covered + ground.coastIn(box) * 0.35 * coast;
  }, 0);
}

function crowding(spot: Spot, others: readonly Spot[]): number {
  let sum = 0;
  for (const other of others)
    for (const a of spot.boxes) for (const b of other.boxes) sum += overlap(a, b, 10);
  return sum * 0.3;
}

/** Square pixels that two boxes share, each kept a little apart from the other. */
function overlap(a: Box, b: Box, apart: number): number {
  const width = Math.min(a[2], b[2]) - Math.max(a[0], b[0]) + apart;
  const height = Math.min(a[3], b[3]) - Math.max(a[1], b[1]) + apart;
  return width > 0 && height > 0 ? width * height : 0;
}

/** The same in every run: a picture changes only when its plan does. */
function randomNumbers(): () => number {
  let last = 7;
  return () => {
    last = (last * 16807) % 2147483647;
    return last / 2147483647;
  };
}
