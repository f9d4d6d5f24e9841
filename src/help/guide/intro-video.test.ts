import { readFileSync } from 'node:fs';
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
  const media = makeIntroVideoSource();
  expect(isVideoAvailable(media)).toBe(true);
  expect(isVideoAvailable({ ...media, captions: ' ' })).toBe(false);
  expect(shownChapters(media)[0]?.steps).toHaveLength(1);
  expect(shownChapters({ ...media, chapters: [] })).toHaveLength(6);
});

test('the film is as long as its chapters say, and comes with captions and poster', () => {
  const { src, captions, poster, durationSeconds } = makeIntroVideoSource();
  const file = (address: string) => readFileSync(`public${address}`);
  const film = file(src);
  // Time scale and duration in the film's header.
  const header = film.indexOf('mvhd');
  const seconds = film.readUInt32BE(header + 20) / film.readUInt32BE(header + 16);
  expect(seconds).toBeCloseTo(durationSeconds ?? 0, 1);
  expect(file(captions).toString()).toMatch(/^WEBVTT\n/);
  expect(file(poster).subarray(0, 2)).toEqual(Buffer.of(0xff, 0xd8));
});
