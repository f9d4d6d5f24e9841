import { ArrowRight, BookOpen, NotebookPen, Play, Search } from 'lucide-react';
import { useId, useRef, useState } from 'react';
import { Dialog, DialogContent } from '../../ui/Dialog.tsx';
import { IntroGuide } from './IntroGuide.tsx';
import { clockTime, type IntroVideoSource, isVideoAvailable } from './intro-video.ts';
import './intro.css';

interface IntroCardProps {
  media: IntroVideoSource | null;
  /** Only title and buttons, for those who have begun to read. */
  small?: boolean;
}

/** Invites new readers to a short tour, in writing and, where there is a film, in pictures. */
export function IntroCard({ media, small = false }: IntroCardProps) {
  const video = isVideoAvailable(media) ? media : null;
  const [open, setOpen] = useState<'guide' | 'video' | null>(null);
  const openedBy = useRef<HTMLButtonElement>(null);
  const title = useRef<HTMLHeadingElement>(null);
  const heading = useId();

  function show(mode: 'guide' | 'video', button: HTMLButtonElement) {
    openedBy.current = button;
    setOpen(mode);
  }

  return (
    <section className="intro-card" aria-labelledby={heading}>
      {!small && (
        <IntroIllustration
          duration={
            video?.durationSeconds
              ? `${clockTime(video.durationSeconds)} Minuten · Erklärvideo`
              : '3 Minuten · 6 Schritte'
          }
        />
      )}
      <div className="intro-text">
        <p className="intro-eyebrow">Neu hier?</p>
        <h2 id={heading}>Brevanto NT entdecken</h2>
        {!small && (
          <p>Lesen, suchen, verstehen. Ein kurzer Rundgang durch die wichtigsten Funktionen.</p>
        )}
        <div className="intro-actions">
          <button
            type="button"
            className="button button-primary"
            aria-haspopup="dialog"
            onClick={(event) => show('guide', event.currentTarget)}
          >
            <BookOpen aria-hidden size={18} /> Kurzanleitung öffnen{' '}
            <ArrowRight aria-hidden size={18} />
          </button>
          {video && (
            <button
              type="button"
              className="button"
              aria-haspopup="dialog"
              onClick={(event) => show('video', event.currentTarget)}
            >
              <Play aria-hidden size={18} /> Video öffnen
            </button>
          )}
        </div>
        {!small && <p className="intro-availability">{describeAvailability(video)}</p>}
      </div>
      <Dialog open={open !== null} onOpenChange={(wanted) => !wanted && setOpen(null)}>
        <DialogContent
          className="intro-dialog"
          showCloseButton={false}
          initialFocus={title}
          finalFocus={openedBy}
        >
          <IntroGuide media={media} video={open === 'video' ? video : null} title={title} />
        </DialogContent>
      </Dialog>
    </section>
  );
}

function describeAvailability(video: IntroVideoSource | null): string {
  if (!video) return 'Video noch nicht online · Kurzanleitung bereits verfügbar';
  return video.offline
    ? 'In der installierten App offline verfügbar · Wiedergabe nur auf Wunsch'
    : 'Kurzanleitung offline · Video wird erst auf Wunsch geladen';
}

/** A small reader page with its signs, between searching and discovering. */
function IntroIllustration({ duration }: { duration: string }) {
  return (
    <div className="intro-illustration" aria-hidden>
      <span className="intro-page">
        <BookOpen size={18} />
        <i />
        <i />
        <i />
        <span>
          <b className="note-sn1">SN1</b> <b className="note-q1">Q1</b> <b>LXX</b>
        </span>
      </span>
      <span className="intro-search">
        <Search size={16} /> Suchen
      </span>
      <span className="intro-play">
        <Play size={18} fill="currentColor" />
      </span>
      <span className="intro-discover">
        <NotebookPen size={16} /> Entdecken
      </span>
      <small>{duration}</small>
    </div>
  );
}
