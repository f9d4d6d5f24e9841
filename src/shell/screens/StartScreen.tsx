import { ArrowRight, BookOpen } from 'lucide-react';
import { useCallback } from 'react';
import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import { firstShownVerse } from '../../display/omitted-verses.ts';
import { IntroCard } from '../../help/guide/IntroCard.tsx';
import { makeIntroVideoSource } from '../../help/guide/intro-video.ts';
import { findReferenceTarget } from '../../search/query-target.ts';
import { notedVerse } from '../../store/noted-words.ts';
import type { PersonalNote } from '../../store/personal-data.ts';
import { SearchComposer } from '../../ui/reader/SearchComposer.tsx';
import { splitVerseCitations } from '../../xref/verse-citations.ts';
import { findVerse } from '../navigation/open-chapter.ts';
import { useReader } from '../reader-context.ts';
import { HomeButton } from './header-buttons.tsx';
import './start-screen.css';

const introVideo = makeIntroVideoSource();

export function StartScreen() {
  const { store, place, show, navigation } = useReader();
  return (
    <main className="screen start-screen">
      <header className="screen-header">
        <HomeButton onNavigate={() => navigation.goToScreen('Start')} />
      </header>
      <StartSearch />
      <div className="screen-aside">
        <IntroCard media={introVideo} small={place.position !== undefined} />
      </div>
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
  const verse = findVerse(pack, position?.verseId) ?? firstShownVerse(chapter);
  const progress = pack.chapters.length
    ? Math.round(((index + 1) / pack.chapters.length) * 100)
    : 0;
  return (
    <section className="continue-reading">
      <h1>{position ? 'Weiterlesen' : 'Lesen beginnen'}</h1>
      <button type="button" disabled={!store.ready} onClick={navigation.continueReading}>
        <strong>{verse ? formatVerseReference(verse) : formatChapterReference(chapter)}</strong>
        {verse && <q>{splitVerseCitations(verse).text}</q>}
        <ArrowRight aria-hidden size={22} />
      </button>
      {store.ready && position && (
        <label className="reading-progress">
          <progress max={100} value={progress} /> {progress} % · Kapitel {index + 1} von{' '}
          {pack.chapters.length}
        </label>
      )}
    </section>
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
            onClick={() => (verse ? navigation.goToVerse(verse) : editor.openNoteEditor(note))}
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
