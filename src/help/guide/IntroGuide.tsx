import { ArrowLeft, ArrowRight, BookOpen, Check, Info, X } from 'lucide-react';
import { type RefObject, useId, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { DialogClose, DialogDescription, DialogTitle } from '../../ui/Dialog.tsx';
import { guideChapterIcons } from './guide-chapters.ts';
import { IntroPlayer, type PlayerHandle } from './IntroPlayer.tsx';
import {
  chapterAtTime,
  clampChapterIndex,
  clockTime,
  type IntroVideoSource,
  shownChapters,
} from './intro-video.ts';

interface IntroGuideProps {
  media: IntroVideoSource | null;
  /** The film, when the reader has asked for it instead of the written guide. */
  video: IntroVideoSource | null;
  title: RefObject<HTMLHeadingElement | null>;
}

/** Inside the dialog: the film where it is wanted, the chapters, and the steps of the chosen one. */
export function IntroGuide({ media, video, title }: IntroGuideProps) {
  const chapters = shownChapters(video);
  const [chosen, setChosen] = useState(0);
  const index = clampChapterIndex(chosen, chapters.length);
  const chapter = chapters[index];
  const player = useRef<PlayerHandle>(null);
  const heading = useId();
  const Icon = (!video && guideChapterIcons[index]) || BookOpen;
  const steps = useRef<HTMLParagraphElement>(null);
  const isLast = index === chapters.length - 1;

  function jump(to: number) {
    flushSync(() => setChosen(to));
    if (player.current) player.current.jump(chapters[to]?.startSeconds ?? 0);
    // The button that turns the page stands below it.
    else steps.current?.scrollIntoView({ block: 'nearest', behavior: 'instant' });
  }

  return (
    <>
      <header>
        <p className="intro-eyebrow">Dein Einstieg in Brevanto NT</p>
        <DialogTitle ref={title} tabIndex={-1}>
          {video
            ? `Die App in ${video.durationSeconds ? clockTime(video.durationSeconds) : 'wenigen'} Minuten`
            : 'In 3 Minuten zu Hause'}
        </DialogTitle>
        <DialogClose className="icon-button" aria-label="Einführung schließen">
          <X aria-hidden size={20} />
        </DialogClose>
      </header>
      <div className="dialog-scroll">
        <DialogDescription>
          {video
            ? 'Die wichtigsten Funktionen im Video. Wähle ein Kapitel oder sieh die Anleitung der Reihe nach an.'
            : 'Sechs kurze Schritte zum Nachlesen. Wähle ein Kapitel oder gehe der Reihe nach weiter.'}
        </DialogDescription>
        {video && (
          <IntroPlayer
            media={video}
            handle={player}
            onTime={(seconds) => setChosen(chapterAtTime(seconds, chapters))}
          />
        )}
        <nav
          className="intro-chapters"
          aria-label={
            video ? 'Video und Kurzanleitung: Kapitel wählen' : 'Kurzanleitung: Kapitel wählen'
          }
        >
          {chapters.map(({ id, title, startSeconds }, position) => (
            <button
              key={id}
              type="button"
              aria-pressed={position === index}
              onClick={() => jump(position)}
            >
              <i aria-hidden>{position + 1}</i>
              <span>
                {title} {video && <small>{clockTime(startSeconds)}</small>}
              </span>
            </button>
          ))}
        </nav>
        <section className="intro-steps" aria-labelledby={heading}>
          <p ref={steps}>
            <Icon aria-hidden size={18} /> {video ? 'Kapitel' : 'Schritt'} {index + 1} von{' '}
            {chapters.length}
          </p>
          <h3 id={heading}>{chapter?.title}</h3>
          {chapter?.summary && <p>{chapter.summary}</p>}
          <ol>
            {chapter?.steps.map((step) => (
              <li key={step}>{step}</li>
            ))}
          </ol>
        </section>
        <p className="intro-note">
          <Info aria-hidden size={16} />
          {media?.offline
            ? 'Video und Kurzanleitung sind in der installierten App auch offline verfügbar.'
            : 'Diese Kurzanleitung ist in der App auch offline verfügbar.'}
        </p>
      </div>
      <footer className="dialog-actions">
        <button
          type="button"
          className="button"
          disabled={index === 0}
          onClick={() => jump(index - 1)}
        >
          <ArrowLeft aria-hidden size={18} /> Zurück
        </button>
        {isLast ? (
          <DialogClose className="button button-primary">
            <Check aria-hidden size={18} /> Fertig
          </DialogClose>
        ) : (
          <button type="button" className="button button-primary" onClick={() => jump(index + 1)}>
            Weiter <ArrowRight aria-hidden size={18} />
          </button>
        )}
      </footer>
    </>
  );
}
