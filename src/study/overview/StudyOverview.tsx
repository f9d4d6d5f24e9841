import { ArrowLeft } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import { formatVerseReference } from '../../core/references.ts';
import type { StudyKind } from '../../core/study-kinds.ts';
import type { Chapter, TextPack, Verse } from '../../core/text-pack.ts';
import { useSwipe } from '../../ui/gestures/swipe.ts';
import { ReadingPanel, useReadingPanel } from '../../ui/reading-panel.tsx';
import { StepNavigation } from '../../ui/StepNavigation.tsx';
import { StudyResizeHandle } from '../../ui/StudySheet.tsx';
import { chooseSheetHeight } from '../../ui/sheet/layout.ts';
import type { StudyOverviewEntry } from './entries.ts';
import { OverviewChoices } from './OverviewChoices.tsx';
import { OverviewList } from './OverviewList.tsx';
import { studyMaterial } from './study-material.tsx';
import { type OverviewListState, useOverviewList } from './use-overview-list.ts';
import './study-overview.css';

interface StudyOverviewProps<Kind extends StudyKind> {
  kind: Kind;
  pack: TextPack;
  isLoading: boolean;
  /** The chapter being read. */
  chapter: Chapter;
  onClose: () => void;
  /** Opens a verse in the main text. */
  onGo: (verse: Verse) => void;
}

/**
 * Every place with study material of one kind, as a list beside the chapter. A place opens in the
 * panel; the chapter stays where it is until the reader asks for another one.
 */
export default function StudyOverview<Kind extends StudyKind>(props: StudyOverviewProps<Kind>) {
  const { kind, pack, isLoading, chapter, onClose } = props;
  const { title, Detail, isLarge } = studyMaterial[kind];
  const reading = useReadingPanel({ label: 'Stellenübersicht', onClose });
  const { panel, maximised, setMaximised } = reading;
  const list = useOverviewList(kind, pack.chapters, isLoading, chapter, () =>
    panel.current?.querySelector(':scope > .study-sheet-content'),
  );
  const { place } = list;
  const { open } = place;
  /** The place that the reader has looked up in the chapter, which therefore has to be in sight. */
  const [followed, setFollowed] = useState(open);
  const body = useRef<HTMLElement>(null);
  const swipe = useSwipe(place.step, !list.found, { allowSelector: '.study-row-button' });

  /** The keyboard goes on where there is something new to read. */
  const focusBody = () => body.current?.focus({ preventScroll: true });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another kind is another list
  useEffect(focusBody, [kind]);

  function show(entry: StudyOverviewEntry<Kind>) {
    flushSync(() => place.show(entry));
    focusBody();
  }

  function go(verse: Verse) {
    // The chapter has to be back beside the panel before the reader moves in it.
    if (maximised) flushSync(() => setMaximised(false));
    if (panel.current) chooseSheetHeight(panel.current, null);
    setFollowed(open);
    props.onGo(verse);
  }

  const fillsWindow = isLarge && open !== null && open !== followed;
  const steps = <PlaceNavigation list={list} />;
  const heading = kind === 'LXX' && open ? 'LXX-Vergleich' : 'Stellenübersicht';
  /** On Android an opened place has all ways out in its heading, so that its text begins higher up. */
  const isCompact = open !== null && isAndroidEdgeStudySheets();
  return (
    <ReadingPanel
      {...{ ...swipe, reading }}
      className="study-overview"
      data-study-resizable="overview"
      data-study-kind={kind}
      data-study-initial-size={fillsWindow ? 'full' : undefined}
      aria-label={heading}
      handle={<StudyResizeHandle label="Stellenübersicht" onDismiss={onClose} />}
      headingClassName="overview-header"
      headingStays={!open}
      heading={
        isCompact ? (
          <PlaceHeading {...{ kind }} verse={open.verse} onBack={place.showList} onGo={go} />
        ) : (
          <div>
            <small>
              {kind} · {title}
            </small>
            <h2>{heading}</h2>
          </div>
        )
      }
    >
      {open ? steps : <OverviewChoices list={list} />}
      <section
        ref={body}
        className="overview-body"
        tabIndex={-1}
        aria-label="Stellen und Erklärungen lesen"
      >
        {open ? (
          <>
            {!isCompact && (
              <button type="button" className="button button-quiet" onClick={place.showList}>
                <ArrowLeft aria-hidden size={18} /> Zur Stellenliste
              </button>
            )}
            <Detail
              key={kind === 'B1' ? kind : open.verse.id}
              {...{ pack, ...open }}
              onGo={go}
              places={{ navigation: steps, onStep: place.step }}
            />
            {!isCompact && (
              <button type="button" className="button" onClick={() => go(open.verse)}>
                Zur Bibelstelle im Haupttext
              </button>
            )}
          </>
        ) : (
          <OverviewList list={list} onOpen={show} />
        )}
      </section>
      {!isCompact && (
        <p className="overview-hint">
          Ansehen lässt deinen Leseplatz stehen. Nur „Zur Bibelstelle“ wechselt den Haupttext.
        </p>
      )}
    </ReadingPanel>
  );
}

function PlaceHeading(props: {
  kind: StudyKind;
  verse: Verse;
  onBack: () => void;
  onGo: (verse: Verse) => void;
}) {
  const { kind, verse, onBack, onGo } = props;
  const titles: Partial<Record<StudyKind, string>> = {
    Textfrage: '◆ Textfrage',
    LXX: 'LXX-Vergleich',
  };
  const reference = formatVerseReference(verse);
  return (
    <div className="overview-place-heading">
      <button type="button" className="icon-button" aria-label="Zur Stellenliste" onClick={onBack}>
        <ArrowLeft aria-hidden size={20} />
      </button>
      <h2>{titles[kind] ?? kind}</h2>
      <button
        type="button"
        className="button button-quiet"
        aria-label={`${reference} im Haupttext öffnen`}
        onClick={() => onGo(verse)}
      >
        {reference}
      </button>
    </div>
  );
}

function PlaceNavigation<Kind extends StudyKind>({ list }: { list: OverviewListState<Kind> }) {
  const { entries, place } = list;
  const { index, step } = place;
  return (
    <StepNavigation
      className="overview-steps"
      label="Zwischen Stellen wechseln"
      previous={{ label: 'Vorherige Stelle', end: 'Erste Stelle' }}
      next={{ label: 'Nächste Stelle', end: 'Letzte Stelle' }}
      placeAt={(by) => entries[index + by]}
      nameOf={({ verse }) => formatVerseReference(verse)}
      onStep={step}
    >
      <p role="status">
        <strong>{entries[index] && formatVerseReference(entries[index].verse)}</strong>{' '}
        <small>
          {index + 1} von {entries.length}
        </small>
      </p>
    </StepNavigation>
  );
}
