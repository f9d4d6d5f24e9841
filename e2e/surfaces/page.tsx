import { useEffect, useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import '../../src/shell/theme.css';
import './page.css';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogTitle,
  DialogTrigger,
} from '../../src/ui/Dialog.tsx';
import { StudyDockProvider } from '../../src/ui/dock/study-dock.tsx';
import { observeReaderViewport } from '../../src/ui/dock/viewport.ts';
import { MarkerPopup } from '../../src/ui/MarkerPopup.tsx';

const words =
  'Im Anfang war das Wort, und das Wort war bei Gott, und das Wort war Gott. Dieses war im Anfang bei Gott.';

/** The markup of the reader screen, with one of each surface. */
function Page() {
  const layout = useRef<HTMLDivElement>(null);
  const [theme, setTheme] = useState('paper');
  useEffect(() => observeReaderViewport(document.documentElement), []);
  useEffect(() => {
    document.documentElement.dataset.readerTheme = theme;
  }, [theme]);

  return (
    <div className="app-body">
      <div className="reader-search-sticky">
        {['paper', 'light', 'night'].map((name) => (
          <button key={name} type="button" className="button" onClick={() => setTheme(name)}>
            {name}
          </button>
        ))}
        <Dialog>
          <DialogTrigger className="button button-primary">Dialog</DialogTrigger>
          <DialogContent>
            <DialogTitle>Notiz bearbeiten</DialogTitle>
            <DialogDescription>Johannes 1,5</DialogDescription>
            <textarea className="field" aria-label="Notiz" />
          </DialogContent>
        </Dialog>
      </div>
      <StudyDockProvider root={layout} resetKey="">
        <div ref={layout} className="reading-layout">
          <div className="reader-card" id="reader-main-pane">
            <div className="scripture">
              <section>
                <p>
                  {Array.from({ length: 40 }, (_, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: verses have no other name here
                    <span className="verse-unit" key={index}>
                      <span className="verse" id={`v${index + 1}`}>
                        <MarkerPopup
                          marker="SN1"
                          label={`Studiennotiz zu Vers ${index + 1}`}
                          study
                          title="Studiennotiz"
                          closeLabel="Studiennotiz schließen"
                        >
                          <div className="note-page-body">
                            <p>{words}</p>
                            <p>{words}</p>
                          </div>
                        </MarkerPopup>{' '}
                        <span className="reading-verse-text">{words}</span>
                        <MarkerPopup marker="[1]" label={`Alternative ${index + 1}`}>
                          od. der Logos
                        </MarkerPopup>
                      </span>{' '}
                    </span>
                  ))}
                </p>
              </section>
            </div>
          </div>
        </div>
      </StudyDockProvider>
      <nav className="bottom-nav" />
    </div>
  );
}

createRoot(document.getElementById('root') as HTMLElement).render(<Page />);
