/*
 * Explains the offline topic search below a typed question and offers sample questions to try. The
 * topics come straight from scoring the query while rendering, so the component keeps no state and
 * its status line follows the text as it changes. A clicked sample goes to the caller through
 * onExample, and the caller has to pass it back as the query before its topics appear.
 */
import { sampleQuestions, scoreTopics } from '../engine/topics.ts';

interface MeaningSearchHelpProps {
  query: string;
  onExample: (question: string) => void;
}

/** Says which topics a question touches, and what this kind of search can't do. */
export function MeaningSearchHelp({ query, onExample }: MeaningSearchHelpProps) {
  // Just the labels are kept from the scored topics, in the order of the scores' list. An empty
  // list leads to the sentence that no topic was recognised, while a blank query hides the status
  // line altogether.
  const topics = scoreTopics(query).map(({ topic }) => topic.label);
  return (
    <section className="meaning-search-help" aria-label="Suche nach Bedeutung" data-export-omit>
      <p>
        <strong>Nach Bedeutung · Offline-Themensuche</strong>
        <br />
        Ausgewählte Bibelstellen zu bekannten Themen. Deine Eingabe bleibt auf diesem Gerät.
      </p>
      {query.trim() && (
        <p role="status">
          {topics.length > 0
            ? `Erkannte Themen: ${topics.join(' · ')}`
            : 'Noch kein Thema erkannt. Formuliere einfacher oder nutze die Wortsuche; das bedeutet nicht, dass es dazu keine Bibelstelle gibt.'}
        </p>
      )}
      <details>
        <summary>Hinweise und Beispiele</summary>
        <p className="search-note">
          Die Vorschläge müssen deine Suchwörter nicht enthalten. Nicht jedes Thema und nicht jede
          Frage wird erkannt. Nur Bibeltext; Buchfilter gelten weiterhin. Studiennotizen und eigene
          Notizen werden in dieser Suchart nicht durchsucht.
        </p>
        <fieldset className="search-suggestions" aria-label="Beispiele für die Bedeutungssuche">
          {sampleQuestions.map((question) => (
            <button
              key={question}
              type="button"
              className="button"
              onClick={() => onExample(question)}
            >
              {question}
            </button>
          ))}
        </fieldset>
      </details>
    </section>
  );
}
