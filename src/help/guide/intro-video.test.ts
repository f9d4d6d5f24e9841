import { expect, test } from 'vitest';
import {
  chapterAtTime,
  isVideoAvailable,
  makeIntroVideoSource,
  shownChapters,
} from './intro-video.ts';
import { introVideoChapters } from './video-chapters.ts';

test.each([
  [91.9, 'Suche & Vergleich'],
  [92, 'Studienhilfen'],
  [300, 'In deinem Tempo weiterentdecken'],
  [-1, 'Willkommen'],
  [Number.NaN, 'Willkommen'],
])('at %s seconds the film shows "%s"', (seconds, title) => {
  const { chapters } = introVideoChapters;
  expect(chapters[chapterAtTime(seconds, chapters)]?.title).toBe(title);
});

test('a film is offered with its captions only; without chapters it has those of the guide', () => {
  const media = makeIntroVideoSource('film');
  expect(isVideoAvailable(media)).toBe(true);
  expect(isVideoAvailable(media && { ...media, captions: ' ' })).toBe(false);
  expect(shownChapters(media)[0]?.steps).toHaveLength(1);
  expect(shownChapters(media && { ...media, chapters: [] })).toHaveLength(6);
});
