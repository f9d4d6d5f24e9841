import { ArrowRight, BookOpen } from 'lucide-react';
import { type CSSProperties, useCallback } from 'react';
import { bookShortLabel } from '../../core/books.ts';
import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import type { Chapter } from '../../core/text-pack.ts';
import { IntroCard } from '../../help/guide/IntroCard.tsx';
import { makeIntroVideoSource } from '../../help/guide/intro-video.ts';
import { findReferenceTarget } from '../../search/query-target.ts';
import { notedVerse } from '../../store/noted-words.ts';
import type { PersonalNote } from '../../store/personal-data.ts';
import { SearchComposer } from '../../ui/reader/SearchComposer.tsx';
import { splitVerseCitations } from '../../xref/verse-citations.ts';
import { findVerse, verseToReadOn } from '../navigation/open-chapter.ts';
import { useReader } from '../reader-context.ts';
import { HomeButton } from './header-buttons.tsx';
import './start-screen.css';

const introVideo = makeIntroVideoSource();

export function StartScreen() {
  const { store, place, show, navigation } = useReader();
  const hasBegun = place.position !== undefined;
  // Who is new here learns first what there is; all others want to read on.
  const introduction = (
    <div className="screen-aside">
      <IntroCard media={introVideo} small={hasBegun} />
    </div>
  );
  return (
    <main className="screen start-screen">
      <header className="screen-header">
        <HomeButton onNavigate={() => navigation.goToScreen('Start')} />
      </header>
      <StartSearch />
      {!hasBegun && introduction}
      <ContinueReading />
      <button
        type="button"
        className="button start-picker"
        disabled={!store.ready}
        onClick={() => show({ pickerOpen: true })}
      >
        <BookOpen aria-hidden size={20} /> Buch und Kapitel auswählen
      </button>
      <LatestNotes notes={latestNotes(Object.values(store.state.notes))} />
      {hasBegun && introduction}
    </main>
  );
}

function StartSearch() {
  const { store, place, view, show, search } = useReader();
  const { pack } = place;
  const findTarget = useCallback((query: string) => findReferenceTarget(pack, query), [pack]);
  return (
    <SearchComposer
      id="start-search"
      label="Stelle oder Wort"
      searchLabel="Bibel durchsuchen"
      value={view.searchInput}
      onChange={(searchInput) => show({ searchInput })}
      onSubmit={search.submitSearch}
      findTarget={findTarget}
      disabled={!store.ready}
    />
  );
}

function ContinueReading() {
  const { store, place, navigation } = useReader();
  const { pack, chapter, index, position } = place;
  const verse = verseToReadOn(place);
  return (
    <section className="continue-reading">
      <h1>{position ? 'Weiterlesen' : 'Lesen beginnen'}</h1>
      <button type="button" disabled={!store.ready} onClick={navigation.continueReading}>
        <strong>{verse ? formatVerseReference(verse) : formatChapterReference(chapter)}</strong>
        {verse && <q>{splitVerseCitations(verse).text}</q>}
        <ArrowRight aria-hidden size={22} />
      </button>
      {store.ready && position && <PlaceInText chapters={pack.chapters} index={index} />}
    </section>
  );
}

/** Where the chapter stands between the first and the last book, not how much has been read. */
function PlaceInText({ chapters, index }: { chapters: readonly Chapter[]; index: number }) {
  const [first, last] = [chapters[0], chapters.at(-1)];
  if (!first || !last) return null;
  const share = Math.round(((index + 1) / chapters.length) * 100);
  return (
    <div
      className="place-in-text"
      role="img"
      aria-label={`Kapitel ${index + 1} von ${chapters.length}`}
    >
      {bookShortLabel(first.bookId)}
      <span style={{ '--share': `${share}%` } as CSSProperties} />
      {bookShortLabel(last.bookId)}
    </div>
  );
}

function LatestNotes({ notes }: { notes: PersonalNote[] }) {
  const { place, navigation, notes: editor } = useReader();
  if (notes.length === 0) return null;
  return (
    <section className="latest-notes">
      <h2>Zuletzt notiert</h2>
      {notes.map((note) => {
        const verse =
          note.packId === place.pack.id ? findVerse(place.pack, note.verseId) : undefined;
        return (
          <button
            key={`${note.packId} ${note.verseId}`}
            type="button"
            data-note-color={note.color}
            onClick={() => (verse ? navigation.goToVerse(verse) : editor.openListedNote(note))}
          >
            <strong>{note.reference}</strong>
            <span>{note.text || notedVerse(note, verse)}</span>
          </button>
        );
      })}
      <button
        type="button"
        className="button button-quiet"
        onClick={() => navigation.goToScreen('Notizen')}
      >
        Alle Notizen und Lesezeichen
      </button>
    </section>
  );
}

function latestNotes(notes: PersonalNote[]): PersonalNote[] {
  return notes.sort((a, b) => b.updated.localeCompare(a.updated)).slice(0, 2);
}
