import comparisons from 'virtual:edition/comparison-texts';
import { findVerseInLibrary } from './catalogue.ts';
import { useOpenWriting } from './open-writing.ts';
import './comparison.css';
import '../ui/text/note-text.css';

/** What an early writing says, why it stands beside the verse, and the way into the whole writing. */
export default function ComparisonDocument(props: { marker: string }) {
  const openWriting = useOpenWriting();
  const comparison = comparisons.find(({ marker }) => marker === props.marker);
  const [first] = comparison?.quotation ?? [];
  if (!comparison || !first) return null;
  const { writing, name, quotation, isExcerpt, why, relationship, about, openLabel } = comparison;
  const found = findVerseInLibrary(writing, first.place);
  return (
    <section className="web-study-document barnabas-comparison" data-study-text>
      {why ? (
        <div className="barnabas-introduction">
          <h3>Warum dieser Brief herangezogen wird:</h3>
          <p>{why}</p>
        </div>
      ) : (
        <p className="note-reference">Historische Vergleichsschrift</p>
      )}
      <p className="barnabas-quote-label">
        <strong>
          Zitat · {name}
          {isExcerpt && ' · Auszug'}
        </strong>
      </p>
      <blockquote aria-label={`Zitat aus ${name}`}>
        {quotation.map(({ place, text }) => (
          <p key={place}>
            {quotation.length > 1 && <strong>{place.split(',')[1]}.</strong>} {text}
          </p>
        ))}
      </blockquote>
      {relationship && <p>{relationship}</p>}
      {about.length > 0 && (
        <details>
          <summary>Entstehungszeit & Einordnung</summary>
          {about.map((paragraph) => (
            <p key={paragraph}>{paragraph}</p>
          ))}
        </details>
      )}
      {found && (
        <>
          <p className="lxx-source">{found.document.source}</p>
          <div className="cntr-link" data-export-omit>
            <button
              type="button"
              className="button"
              onClick={() => openWriting({ writing, place: first.place })}
            >
              {openLabel ?? `Ausgabe auf Seite ${found.page} öffnen`}
            </button>
            <small>Offline in der Studienbibliothek lesbar.</small>
          </div>
        </>
      )}
    </section>
  );
}
