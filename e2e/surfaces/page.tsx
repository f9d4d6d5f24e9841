import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { type ReaderFontSize, standardFontSize } from '../../src/core/reader-settings.ts';
import '../../src/ui/theme.css';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogTitle,
  DialogTrigger,
} from '../../src/ui/Dialog.tsx';
import { observeReaderViewport } from '../../src/ui/dock/viewport.ts';
import { useEscapeToClose } from '../../src/ui/escape-layers.ts';
import { stepReaderFontSize } from '../../src/ui/gestures/reader-pinch.ts';
import { MarkerPopup } from '../../src/ui/MarkerPopup.tsx';
import { type ReadingMode, useModeSwitchAnchor } from '../../src/ui/place/mode-switch.ts';
import { readingPlace } from '../../src/ui/place/reading-place.ts';
import { AppInfoPopover } from '../../src/ui/reader/AppInfoPopover.tsx';
import { NativeModeTabs } from '../../src/ui/reader/NativeModeTabs.tsx';
import { ReaderSplitLayout } from '../../src/ui/reader/ReaderSplitLayout.tsx';
import { ReadingAidPopup } from '../../src/ui/reader/ReadingAidPopup.tsx';
import { SearchComposer } from '../../src/ui/reader/SearchComposer.tsx';
import './page.css';

const words =
  'Im Anfang war das Wort, und das Wort war bei Gott, und das Wort war Gott. Dieses war im Anfang bei Gott.';
const modes: ReadingMode[] = ['lesen', 'studium', 'interlinear'];

/** The markup of the reader screen, with one of each surface. */
function Page() {
  const [mode, setMode] = useState<ReadingMode>('lesen');
  const [size, setSize] = useState<ReaderFontSize>(standardFontSize);
  const [panelOpen, setPanelOpen] = useState(false);
  const prepareMode = useModeSwitchAnchor(true, mode, '');
  useEffect(observeReaderViewport, []);
  useEffect(() => {
    document.documentElement.style.setProperty('--reader-size', `${size / 16}rem`);
  }, [size]);
  useEscapeToClose(panelOpen, () => setPanelOpen(false));

  return (
    <div className="app-body">
      <header className="reader-search-sticky">
        <ReadingAidPopup
          size={size}
          disabled={false}
          onChange={(action) => setSize(stepReaderFontSize(size, action))}
          onPinchChange={async (next) => setSize(next)}
        />
        <EditorDialog />
        <AppInfoPopover version="1.0.0" platform="Android" privateTest={false} />
        <button
          type="button"
          className="button"
          aria-pressed={panelOpen}
          onClick={() => {
            readingPlace.capture();
            setPanelOpen(!panelOpen);
          }}
        >
          Übersicht
        </button>
      </header>
      <ReaderSplitLayout className="reading-layout" resetKey="" beside={<p>Notizen</p>}>
        <div className="reader-card" id="reader-main-pane">
          {panelOpen && <div className="panel">Übersicht des Kapitels</div>}
          <NativeModeTabs native>
            {modes.map((name) => (
              <button
                key={name}
                type="button"
                aria-pressed={name === mode}
                onClick={() => {
                  prepareMode(name);
                  setMode(name);
                }}
              >
                {name}
              </button>
            ))}
          </NativeModeTabs>
          <ComparisonDialog />
          {mode !== 'interlinear' && <Chapter study={mode === 'studium'} />}
        </div>
      </ReaderSplitLayout>
      <SearchField />
      <nav className="bottom-nav" />
    </div>
  );
}

/** Draws its first verses before the others, as long chapters do. */
function Chapter({ study }: { study: boolean }) {
  const [length, setLength] = useState(10);
  useEffect(() => setLength(60), []);
  return (
    <div className="scripture">
      <section>
        <p>
          {Array.from({ length }, (_, index) => index + 1).map((number) => (
            <span className="verse-unit" key={number}>
              <span className="verse" id={`v${number}`}>
                <sup>{number}</sup>
                {study && <StudyNote number={number} />}{' '}
                <span className="reading-verse-text">
                  {number}. {words}
                </span>
                <MarkerPopup className="marker" marker="[1]" label={`Alternative zu ${number}`}>
                  od. der Logos
                </MarkerPopup>
              </span>{' '}
            </span>
          ))}
        </p>
      </section>
    </div>
  );
}

function StudyNote({ number }: { number: number }) {
  return (
    <MarkerPopup
      className="marker"
      marker="SN1"
      label={`SN1: Studiennotiz zu Vers ${number}`}
      study
      title="Studiennotiz"
      closeLabel="Studiennotiz schließen"
      popup={{ 'data-study-kind': 'SN1' }}
    >
      <div className="note-page-body">
        {Array.from({ length: number }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: later verses have longer notes
          <p key={index} data-study-piece>
            {words}
          </p>
        ))}
      </div>
    </MarkerPopup>
  );
}

function EditorDialog() {
  return (
    <Dialog>
      <DialogTrigger className="button">Notiz</DialogTrigger>
      <DialogContent>
        <DialogTitle>Notiz bearbeiten</DialogTitle>
        <DialogDescription>Johannes 1,5</DialogDescription>
        <textarea className="field" aria-label="Notiztext" />
        <MarkerPopup className="button" marker="Hilfe" label="Hilfe zur Notiz">
          Notizen bleiben auf diesem Gerät.
        </MarkerPopup>
      </DialogContent>
    </Dialog>
  );
}

function ComparisonDialog() {
  return (
    <Dialog studyDock>
      <DialogTrigger className="button">Vergleich</DialogTrigger>
      <DialogContent resizableStudy>
        <DialogTitle>Verse vergleichen</DialogTitle>
        <div className="verse-comparison-scroll">
          <p>{words}</p>
          <p>{words}</p>
        </div>
      </DialogContent>
    </Dialog>
  );
}

function SearchField() {
  const [query, setQuery] = useState('');
  return (
    <SearchComposer
      id="search"
      label="Suche"
      searchLabel="Bibel durchsuchen"
      value={query}
      onChange={setQuery}
      onSubmit={setQuery}
      findTarget={() => null}
    />
  );
}

createRoot(document.getElementById('root') as HTMLElement).render(<Page />);
