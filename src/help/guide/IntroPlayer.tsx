import { Info, Pause, Play } from 'lucide-react';
import {
  type RefObject,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { isServerThere, onServerReturn } from '../../ui/app-files.ts';
import type { IntroVideoSource } from './intro-video.ts';

export interface PlayerHandle {
  /** Goes to a time of the film without starting it. */
  jump(seconds: number): void;
}

interface IntroPlayerProps {
  media: IntroVideoSource;
  handle: RefObject<PlayerHandle | null>;
  /** Hears where the film is while it runs. */
  onTime: (seconds: number) => void;
}

/** The film. Nothing of it is loaded before the reader starts it or chooses a chapter. */
export function IntroPlayer(props: IntroPlayerProps) {
  const [failed, setFailed] = useState(false);
  if (!failed) return <Film {...props} onFail={() => setFailed(true)} />;
  return (
    <div className="intro-player intro-failed" role="status">
      <p>
        <Info aria-hidden size={18} /> Das Video konnte nicht geladen werden. Die Kurzanleitung
        unten kannst du weiterhin lesen.
      </p>
      <button type="button" className="button" onClick={() => setFailed(false)}>
        Video erneut öffnen
      </button>
    </div>
  );
}

function Film({ media, handle, onTime, onFail }: IntroPlayerProps & { onFail: () => void }) {
  const [playing, setPlaying] = useState(false);
  const [withoutCaptions, setWithoutCaptions] = useState(false);
  const [isCutOff, setCutOff] = useState(false);
  const film = useRef<HTMLVideoElement>(null);
  const captions = useRef<HTMLTrackElement>(null);
  /** Where to go once the film knows its own length. */
  const waitingJump = useRef<number>(null);
  const captionsShown = useRef(false);
  /** The reader has started the film and not stopped it since. */
  const isWanted = useRef(false);

  const goOn = useCallback(() => {
    setCutOff(false);
    const [video, track] = [film.current, captions.current];
    if (track?.readyState === HTMLTrackElement.ERROR) {
      setWithoutCaptions(false);
      // Browsers don't ask for the same address again.
      track.src += '#';
    }
    if (!video || video.readyState >= HTMLMediaElement.HAVE_FUTURE_DATA) return;
    waitingJump.current ??= video.currentTime;
    video.load();
    if (isWanted.current) video.play().catch(() => {});
  }, []);

  useEffect(() => {
    const [video, track] = [film.current, captions.current];
    const miss = () => setWithoutCaptions(true);
    track?.addEventListener('error', miss);
    return () => {
      track?.removeEventListener('error', miss);
      releaseVideo(video);
    };
  }, []);

  useEffect(() => (isCutOff ? onServerReturn(goOn) : undefined), [isCutOff, goOn]);

  useImperativeHandle(handle, () => ({
    jump(seconds) {
      const video = film.current;
      if (!video) return;
      if (video.readyState >= HTMLMediaElement.HAVE_METADATA) video.currentTime = seconds;
      else {
        if (waitingJump.current === null) {
          // With "none" the browser would wait for the start.
          video.preload = 'metadata';
          video.load();
        }
        waitingJump.current = seconds;
      }
      video.scrollIntoView({ block: 'nearest', behavior: 'instant' });
    },
  }));

  /** Browsers give up on a film whose connection has broken off, some without a word. */
  async function hearBreak(isLost: boolean) {
    const isStuck = isLost || (film.current?.readyState ?? 0) < HTMLMediaElement.HAVE_FUTURE_DATA;
    if (isStuck && !(await isServerThere())) setCutOff(true);
    else if (isLost) onFail();
  }

  /** Once; whoever switches them off wants none. They are fetched only now. */
  function showCaptions() {
    const track = captions.current?.track;
    if (track && !captionsShown.current) track.mode = 'showing';
    captionsShown.current = true;
  }

  function toggle() {
    const video = film.current;
    if (!video?.paused) return video?.pause();
    video.play().catch((error: DOMException) => {
      // Paused again before it began: that is no failure.
      if (error.name !== 'AbortError') hearBreak(true);
    });
  }

  return (
    <div className="intro-player">
      <video
        ref={film}
        src={media.src}
        poster={media.poster}
        controls
        preload="none"
        playsInline
        crossOrigin="anonymous"
        aria-label="Brevanto NT – Einführungsvideo"
        onPlay={() => {
          isWanted.current = true;
          setPlaying(true);
          showCaptions();
        }}
        onPause={({ currentTarget }) => {
          // A broken connection stops it, too.
          if (!currentTarget.error) isWanted.current = false;
          setPlaying(false);
        }}
        onEnded={() => setPlaying(false)}
        onError={() => hearBreak(true)}
        onStalled={() => hearBreak(false)}
        onLoadedMetadata={({ currentTarget }) => {
          if (waitingJump.current !== null) currentTarget.currentTime = waitingJump.current;
          waitingJump.current = null;
        }}
        onTimeUpdate={({ currentTarget }) => {
          if (waitingJump.current === null) onTime(currentTarget.currentTime);
        }}
      >
        <track ref={captions} kind="captions" src={media.captions} srcLang="de" label="Deutsch" />
        Dein Browser unterstützt dieses Video nicht. Die Kurzanleitung steht darunter bereit.
      </video>
      <button type="button" className="button" onClick={toggle}>
        {playing ? (
          <>
            <Pause aria-hidden size={18} /> Video pausieren
          </>
        ) : (
          <>
            <Play aria-hidden size={18} /> Video abspielen
          </>
        )}
      </button>
      {isCutOff && (
        <p role="status">
          Die Verbindung ist unterbrochen. Sobald sie wieder da ist, läuft das Video weiter.
        </p>
      )}
      <p>
        Starte die Wiedergabe im Video. Für eine größere Ansicht nutze das Vollbildsymbol. Die
        Kapitel darunter dienen als Sprungmarken.
      </p>
      {withoutCaptions && (
        <p role="status">
          Die Untertitel konnten nicht geladen werden. Unterhalb der Kapitel kannst du die
          Erklärungen nachlesen.
        </p>
      )}
    </div>
  );
}

/** Lets go of the film, so that neither download nor decoder outlives its player. */
function releaseVideo(video: HTMLVideoElement | null): void {
  if (!video) return;
  video.pause();
  for (const track of video.querySelectorAll('track')) track.removeAttribute('src');
  video.removeAttribute('src');
  video.load();
}
