import { verseKey } from '../core/references.ts';
import type { VerseReference } from '../core/text-pack.ts';

/** Pictures that help to understand a verse, as markers and lists name them. */
export interface StudyImage extends VerseReference {
  id: string;
  /** The passage that they belong to. */
  reference: string;
  title: string;
  /** What the marker promises: "Zugnetz ansehen". */
  trigger: string;
  /** The first picture's file below `/study-images/`, without its ending: "bilder/zugnetz". */
  file: string;
}

/** All that is read and seen once the pictures are opened. */
export interface StudyImageContent {
  id: string;
  /** The pictures, one at a time; there is at least one. */
  views: StudyImageView[];
  explanations: string[];
  terms: ImageGlossaryTerm[];
}

export interface StudyImageView {
  id: string;
  title: string;
  file: string;
  width: number;
  height: number;
  /** What can be seen, for those who can't see it and as a text to read. */
  alt: string;
  /** What a diagram says, in words. */
  text?: string;
  caption: string;
  /** What the picture doesn't claim. */
  limit?: string;
  annotations: StudyImageAnnotation[];
}

/** A numbered pin, placed in percent of the picture's width and height. */
export interface StudyImageAnnotation {
  number: number;
  label: string;
  x: number;
  y: number;
}

/** A thing in the picture, explained below it. */
export interface ImageGlossaryTerm {
  id: string;
  term: string;
  definition: string;
  function: string;
  relevance: string;
  /** What isn't known about it. */
  uncertainty?: string;
  /** Ancient texts that speak of it: "Herodot, Historien 2,5". */
  sources: readonly string[];
}

/** Where the app has the drawing `file`. */
export const studyImageAsset = (file: string) => `/study-images/${file}.svg`;

let imagesByVerse = new Map<string, StudyImage[]>();

/** The start-up provides them before anything is drawn. */
export function provideStudyImages(images: readonly StudyImage[]): void {
  imagesByVerse = new Map();
  for (const image of images) {
    const others = imagesByVerse.get(verseKey(image)) ?? [];
    imagesByVerse.set(verseKey(image), [...others, image]);
  }
}

/** In the order shown. */
export function studyImagesForVerse(bookId: string, chapter: number, verse: number): StudyImage[] {
  return imagesByVerse.get(verseKey({ bookId, chapter, verse })) ?? [];
}
