import { type KeyboardEvent, useState } from 'react';
import { useSwipe } from '../ui/gestures/swipe.ts';
import { StepNavigation } from '../ui/StepNavigation.tsx';
import { studyImageContent } from './image-contents.ts';
import { StudyImageTexts } from './StudyImageTexts.tsx';
import { StudyImageViewport, stepImageZoom } from './StudyImageViewport.tsx';
import type { ImageGlossaryTerm, StudyImage } from './study-images.ts';

interface ImageStudyProps {
  image: StudyImage;
  /** Begins with the last of its pictures. */
  fromEnd: boolean;
  /** On from the last picture, or back from the first. */
  onLeave: (step: 1 | -1) => void;
  /** Where a swipe leads, if not to the next picture. */
  onSwipe?: (step: 1 | -1) => void;
}

/** The pictures of one study image, one at a time, and what there is to read about them. */
export default function ImageStudy(props: ImageStudyProps) {
  const { image, fromEnd, onLeave, onSwipe = move } = props;
  const { views, explanations, terms } = studyImageContent(image.id);
  const [{ index, zoom }, show] = useState({ index: fromEnd ? views.length - 1 : 0, zoom: 100 });
  const setZoom = (zoom: number) => show({ index, zoom });
  const view = views[index];
  const swipe = useSwipe(onSwipe, zoom > 100);
  if (!view) return null;

  function move(step: 1 | -1) {
    if (views[index + step]) show({ index: index + step, zoom: 100 });
    else onLeave(step);
  }

  function pressKey(event: KeyboardEvent) {
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    const sideways = zoom <= 100 && { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    if (sideways) move(sideways as 1 | -1);
    else if (event.key === '+') setZoom(stepImageZoom(zoom, 1));
    else if (event.key === '-') setZoom(stepImageZoom(zoom, -1));
    else if (event.key === '0') setZoom(100);
    else return;
    event.preventDefault();
  }

  return (
    <section
      className="study-image-body"
      aria-label="Studienbild und Erläuterungen"
      onKeyDown={pressKey}
      {...swipe}
    >
      {views.length > 1 && (
        <StepNavigation
          className="study-image-gallery-nav"
          label="Ansichten dieses Studienbildes"
          previous={{ label: 'Vorherige Ansicht', end: 'Erste Ansicht' }}
          next={{ label: 'Nächste Ansicht', end: 'Letzte Ansicht' }}
          placeAt={(step) => views[index + step]}
          nameOf={({ title }) => title}
          onStep={move}
        >
          <p role="status">
            Ansicht {index + 1} von {views.length}: {view.title}
          </p>
        </StepNavigation>
      )}
      <StudyImageViewport
        {...{ view, zoom, setZoom, onSwipe }}
        label={`${image.title}, mit zwei Fingern zoombar und vergrößert scrollbar`}
        failure="Das Bild konnte nicht geladen werden. Bitte die Ansicht schließen und erneut öffnen."
      />
      <details className="study-image-text-description">
        <summary>
          {view.text ? 'Grafik als Text' : 'Bildbeschreibung'}
          <span data-export-omit> lesen</span>
        </summary>
        <p>{view.text ?? view.alt}</p>
      </details>
      <StudyImageTexts view={view} />
      {terms.map((term) => (
        <Term key={term.id} {...term} />
      ))}
      {explanations.length > 0 && (
        <details className="study-image-explanation">
          <summary>Zum Bild</summary>
          {explanations.map((text) => (
            <p key={text}>{text}</p>
          ))}
        </details>
      )}
    </section>
  );
}

function Term(props: ImageGlossaryTerm) {
  const { term, definition, function: working, relevance, uncertainty, sources } = props;
  return (
    <section className="study-image-learning" aria-label={`Begriff erklärt: ${term}`}>
      <h3>{term}</h3>
      <dl>
        <dt>Was ist das?</dt>
        <dd>{definition}</dd>
        <dt>Wie funktioniert es?</dt>
        <dd>{working}</dd>
        <dt>Warum hilft das bei diesem Vers?</dt>
        <dd>{relevance}</dd>
      </dl>
      {uncertainty && (
        <p className="study-image-learning-limit">
          <strong>Wichtig zur Einordnung:</strong> {uncertainty}
        </p>
      )}
      {sources.length > 0 && (
        <details className="study-image-sources">
          <summary>Quellen zur Begriffserklärung</summary>
          {sources.map((source) => (
            <p key={source}>{source}</p>
          ))}
        </details>
      )}
    </section>
  );
}
