import { useMemo } from 'react';
import { noteAt } from '../../store/personal-entries.ts';
import { classes } from '../../ui/classes.ts';
import { useReader } from '../reader-context.ts';
import { chapterView, markedTermsOf } from './chapter-view.ts';
import { JohnPericopeMarker } from './passage-markers.tsx';
import { useChapterGrowth } from './use-chapter-growth.ts';
import { usePreparedNeighbours } from './use-prepared-neighbours.ts';
import { useVerseTaps } from './use-verse-taps.ts';
import { VerseHints } from './VerseText.tsx';
import { VerseUnit } from './VerseUnit.tsx';
import type { VerseHandlers } from './verse-handlers.ts';
import './scripture.css';

/** The chapter being read, section by section. */
export function VerseList() {
  const { store, place, view, navigation, notes, display } = useReader();
  const { pack, chapter, position } = place;
  const { state } = store;
  const shown = chapterView(chapter, pack.chapters);
  const { longerEnding, pericope } = shown;
  const readId = view.activeVerseId ?? view.arrival?.verseId ?? position?.verseId;
  const atBeginning = !view.arrival?.scrollTop && (!readId || readId === chapter.verses[0]?.id);
  const sections = useChapterGrowth(shown, atBeginning, display.size);
  usePreparedNeighbours(place);
  const study = view.mode === 'studium' && view.studyFilter !== 'none' ? view.studyFilter : null;
  const terms = view.mode === 'studium' ? markedTermsOf(chapter.bookId, pack.chapters) : null;
  const { highlight } = view;
  const isHighlighted = highlight?.packId === pack.id && highlight.chapterId === chapter.id;
  const found = isHighlighted ? highlight.ids : [];
  const { toggleVerse, showVersePopup } = navigation;
  const { editVerseNote } = notes;
  const handlers = useMemo<VerseHandlers>(
    () => ({ showVersePopup, editVerseNote }),
    [showVersePopup, editVerseNote],
  );
  useVerseTaps(chapter, toggleVerse, !store.ready);

  // It stays mounted, so that the chapter is there at its full length when the reader comes back.
  if (view.mode === 'interlinear') return null;
  return (
    <div
      className={classes('scripture', display.versePerLine && 'verse-lines')}
      style={{ lineHeight: display.lineHeight }}
    >
      {pericope?.position === 'before' && <JohnPericopeMarker section={pericope} />}
      {sections.map(({ section, verses }) => (
        <section key={section.id}>
          {section.title.trim() && <h2>{section.title}</h2>}
          <p>
            {verses.map((verseView) => {
              const { id } = verseView.verse;
              return (
                <VerseUnit
                  key={id}
                  view={verseView}
                  study={study}
                  terms={terms}
                  active={view.activeVerseId === id}
                  found={found.includes(id)}
                  running={!display.versePerLine}
                  note={noteAt(state, pack.id, id)}
                  openPopup={view.versePopup?.verseId === id ? view.versePopup.kind : null}
                  disabled={!store.ready}
                  handlers={handlers}
                  demo={pack.status === 'demo'}
                  longerEnding={longerEnding}
                />
              );
            })}
          </p>
        </section>
      ))}
      {pericope?.position === 'after' && <JohnPericopeMarker section={pericope} />}
      <VerseHints selected={chapter.verses.find(({ id }) => id === view.activeVerseId)} />
    </div>
  );
}
