import { resolveAssetPath } from '../../core/asset-path.ts';
import { type GuideChapter, guideChapters } from './guide-chapters.ts';
import { introVideoChapters, type VideoChapter } from './video-chapters.ts';

/** The film that introduces the app, as the card on the start screen gets it. */
export interface IntroVideoSource {
  src: string;
  captions: string;
  poster: string;
  /** Film and guide are there without a network in the installed app. */
  offline: boolean;
  durationSeconds?: number;
  chapters?: readonly VideoChapter[];
}

/** Common name of the film, its captions and its poster in `public/app-introduction/`. */
const assetBase = 'rundgang';

export function makeIntroVideoSource(): IntroVideoSource {
  const address = (ending: string) => resolveAssetPath(`/app-introduction/${assetBase}.${ending}`);
  return {
    src: address('mp4'),
    captions: address('vtt'),
    poster: address('jpg'),
    offline: true,
    ...introVideoChapters,
  };
}

/** Without captions a film would say nothing to many. */
export function isVideoAvailable(media: IntroVideoSource | null): media is IntroVideoSource {
  return Boolean(media?.src.trim() && media.captions.trim());
}

/** 247 seconds are "4:07". */
export function clockTime(seconds: number): string {
  return `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
}

/** The chapters that the dialog shows: the film's own, or the guide's where it has none. */
export function shownChapters(video: IntroVideoSource | null): readonly GuideChapter[] {
  if (!video?.chapters?.length) return guideChapters;
  return video.chapters.map((chapter, index) => ({
    ...chapter,
    id: `video-${index}`,
    summary: '',
    steps: chapter.steps.length
      ? chapter.steps
      : ['Wähle ein Kapitel dieser Anleitung oder starte die Wiedergabe.'],
  }));
}

/** The index, or 0 where there is no such chapter. */
export function clampChapterIndex(index: number, count: number): number {
  return Number.isInteger(index) && index >= 0 && index < count ? index : 0;
}

/** Which chapter is running at a time of the film. */
export function chapterAtTime(
  seconds: number,
  chapters: readonly { startSeconds: number }[],
): number {
  if (!Number.isFinite(seconds)) return 0;
  return Math.max(
    chapters.findLastIndex(({ startSeconds }) => startSeconds <= seconds),
    0,
  );
}
