import { ChevronLeft, ChevronRight } from 'lucide-react';
import { bookName, bookShortLabel } from '../../core/books.ts';
import { formatChapterReference } from '../../core/references.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { chapterNavigation } from './chapter-navigation.ts';
import './chapter-controls.css';

interface ChapterControlsProps {
  pack: TextPack;
  index: number;
  disabled: boolean;
  goChapter: (index: number) => void;
  openPicker: () => void;
}

export function ChapterControls(props: ChapterControlsProps) {
  const { pack, disabled, openPicker } = props;
  const navigation = chapterNavigation(pack, props.index);
  if (!navigation) return null;
  const { current } = navigation;
  const name = bookName(current.bookId);

  function neighbour(index: number | null, word: 'vorheriges' | 'nächstes') {
    const chapter = index === null ? undefined : pack.chapters[index];
    const Icon = word === 'nächstes' ? ChevronRight : ChevronLeft;
    const title = `${word[0]?.toUpperCase()}${word.slice(1)} Kapitel`;
    return (
      <button
        type="button"
        className="icon-button"
        disabled={disabled || !chapter}
        aria-label={
          chapter ? `${title}: ${formatChapterReference(chapter)}` : `Kein ${word} Kapitel`
        }
        onClick={() => index !== null && props.goChapter(index)}
      >
        <Icon aria-hidden />
      </button>
    );
  }

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for forms
    <div className="chapter-controls" role="group" aria-label="Kapitel wechseln">
      {neighbour(navigation.previous, 'vorheriges')}
      <button
        type="button"
        className="chapter-button"
        data-long={name.length > 13 ? 'phone' : name.length > 10 ? 'small-phone' : undefined}
        disabled={disabled}
        aria-label={`Kapitel auswählen; aktuell ${formatChapterReference(current)}`}
        aria-haspopup="dialog"
        title="Kapitel auswählen"
        onClick={openPicker}
      >
        <span className="chapter-button-book">{name}</span>
        <span className="chapter-button-short">{bookShortLabel(current.bookId)}</span>{' '}
        <span>{current.number}</span>
      </button>
      {neighbour(navigation.next, 'nächstes')}
    </div>
  );
}
