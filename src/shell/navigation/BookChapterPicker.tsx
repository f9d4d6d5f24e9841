import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { bookName, ntBooks } from '../../core/books.ts';
import { formatChapterReference } from '../../core/references.ts';
import type { Chapter, TextPack } from '../../core/text-pack.ts';
import { findBookStart, findReferenceTarget } from '../../search/query-target.ts';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { typeInto } from '../../ui/focus-field.ts';
import './book-chapter-picker.css';

interface BookChapterPickerProps {
  pack: TextPack;
  open: boolean;
  onClose: () => void;
  goChapter: (index: number) => void;
  /** Id of the chapter being read. */
  currentId: string;
  /** Starts with the chapters of this book. */
  initialBookId?: string | null;
  disabled: boolean;
}

export function BookChapterPicker(props: BookChapterPickerProps) {
  const title = useRef<HTMLHeadingElement>(null);
  return (
    <Dialog open={props.open} onOpenChange={(open) => !open && props.onClose()}>
      <DialogContent
        className="book-chapter-picker"
        initialFocus={title}
        onKeyDown={typeInto('input[type="search"]')}
      >
        <PickerSteps {...props} title={title} />
      </DialogContent>
    </Dialog>
  );
}

/** Lives as long as the dialog is open, so that each opening starts anew. */
function PickerSteps(
  props: BookChapterPickerProps & { title: React.RefObject<HTMLHeadingElement | null> },
) {
  const [bookId, setBookId] = useState(props.initialBookId ?? null);
  const chapters = useMemo(() => chaptersByBook(props.pack), [props.pack]);

  function choose(next: string | null) {
    setBookId(next);
    props.title.current?.focus();
  }

  return (
    <>
      <DialogTitle ref={props.title} tabIndex={-1}>
        {bookId ? 'Kapitel auswählen' : 'Buch auswählen'}
      </DialogTitle>
      <DialogDescription>
        {bookId
          ? // The number of a letter stays with its name.
            `Wähle ein Kapitel aus ${bookName(bookId).replace(' ', '\u00a0')}.`
          : 'Wähle zuerst ein Buch, anschließend das Kapitel.'}
      </DialogDescription>
      {bookId ? (
        <ChapterStep
          {...props}
          bookId={bookId}
          chapters={chapters.get(bookId) ?? []}
          back={() => choose(null)}
        />
      ) : (
        <BookStep
          {...props}
          chapters={chapters}
          currentId={props.pack.chapters.find(({ id }) => id === props.currentId)?.bookId}
          choose={choose}
        />
      )}
    </>
  );
}

interface PlacedChapter {
  chapter: Chapter;
  /** Its place in the pack. */
  index: number;
}

function BookStep(props: {
  pack: TextPack;
  chapters: ReadonlyMap<string, PlacedChapter[]>;
  /** The book being read. */
  currentId: string | undefined;
  choose: (bookId: string) => void;
  goChapter: (index: number) => void;
  disabled: boolean;
}) {
  const { pack, chapters } = props;
  const [filter, setFilter] = useState('');
  const list = useRef<HTMLUListElement>(null);
  useLayoutEffect(() => {
    list.current?.querySelector('[aria-current]')?.scrollIntoView({ block: 'center' });
  }, []);
  const wanted = filter.trim().normalize('NFC').toLocaleLowerCase('de');
  const chapter = findReferenceTarget(pack, filter);
  const named = chapter ?? findBookStart(pack, filter);
  const books = ntBooks.filter(
    ([id, name]) => id === named?.bookId || name.toLocaleLowerCase('de').includes(wanted),
  );

  /** "Lk 15" leads to the chapter, "Lk" or the only book with such a name to its chapters. */
  function takeMatch() {
    const place = chapters
      .get(chapter?.bookId ?? '')
      ?.find((known) => known.chapter.number === chapter?.chapter);
    const bookId = named?.bookId ?? (books.length === 1 ? books[0]?.[0] : undefined);
    if (place && !props.disabled) props.goChapter(place.index);
    else if (bookId && chapters.has(bookId)) props.choose(bookId);
  }
  return (
    <>
      <input
        type="search"
        className="field"
        aria-label="Buch suchen"
        placeholder="Buch suchen"
        enterKeyHint="go"
        autoCorrect="off"
        spellCheck={false}
        value={filter}
        onChange={(event) => setFilter(event.target.value)}
        onKeyDown={({ key, nativeEvent }) => {
          if (key === 'Enter' && !nativeEvent.isComposing) takeMatch();
        }}
      />
      {books.length === 0 && <p className="book-list-empty">Kein Buch heißt so.</p>}
      <ul className="book-list" ref={list}>
        {books.map(([id, name]) => {
          const count = chapters.get(id)?.length ?? 0;
          return (
            <li key={id}>
              <button
                type="button"
                aria-current={id === props.currentId || undefined}
                disabled={count === 0}
                onClick={() => props.choose(id)}
              >
                <span>{name}</span> <small>{count ? `${count} Kapitel` : 'Noch kein Text'}</small>
              </button>
            </li>
          );
        })}
      </ul>
    </>
  );
}

function ChapterStep(
  props: BookChapterPickerProps & { bookId: string; chapters: PlacedChapter[]; back: () => void },
) {
  return (
    <>
      <button type="button" className="button button-quiet" onClick={props.back}>
        ← Alle Bücher
      </button>
      <h3>{bookName(props.bookId)}</h3>
      <div className="chapter-grid">
        {props.chapters.map(({ chapter, index }) => (
          <button
            key={chapter.id}
            type="button"
            className="button"
            aria-label={formatChapterReference(chapter)}
            aria-current={chapter.id === props.currentId || undefined}
            disabled={props.disabled}
            onClick={() => props.goChapter(index)}
          >
            {chapter.number}
          </button>
        ))}
      </div>
    </>
  );
}

function chaptersByBook(pack: TextPack): Map<string, PlacedChapter[]> {
  const books = new Map<string, PlacedChapter[]>();
  pack.chapters.forEach((chapter, index) => {
    const known = books.get(chapter.bookId);
    if (known) known.push({ chapter, index });
    else books.set(chapter.bookId, [{ chapter, index }]);
  });
  return books;
}
