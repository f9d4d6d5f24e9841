import { chapterView } from '../chapter/chapter-view.ts';
import { findVerseElement } from '../navigation/arrival.ts';
import { useReader } from '../reader-context.ts';

/** Fills the free column of wide windows with what the chapter is about. */
export function ChapterOutline() {
  const { place } = useReader();
  const { sections } = chapterView(place.chapter, place.pack.chapters);
  return (
    <nav className="chapter-outline" aria-label="Abschnitte des Kapitels">
      <h2>In diesem Kapitel</h2>
      <ol>
        {sections.map(({ section, verses }) => {
          const first = verses[0]?.verse;
          const last = verses.at(-1)?.verse;
          if (!first || !last || !section.title) return null;
          return (
            <li key={section.id}>
              <button
                type="button"
                onClick={() =>
                  findVerseElement(first.id)?.scrollIntoView({
                    block: 'center',
                    behavior: 'smooth',
                  })
                }
              >
                <span>{section.title}</span>{' '}
                <small>
                  {first.number}
                  {last !== first && `–${last.number}`}
                </small>
              </button>
            </li>
          );
        })}
      </ol>
    </nav>
  );
}
