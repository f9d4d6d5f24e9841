import { Fragment } from 'react';
import { displayNoteText } from '../display/notes.ts';
import { compressLxxAddressList } from './lxx-references.ts';
import { lxxTranslationOf } from './translations.ts';
import { type LxxVersePair, missingLxxVerses, pairLxxVerses } from './verse-pairs.ts';
import { displayLxxGerman, psalm118v105Heading } from './vocabulary.ts';
import './lxx-text.css';

interface LxxTextProps {
  reference: string;
  greek?: string;
  german?: string;
  /** Which Greek text this is: an edition or one of several versions. */
  label?: string;
  showCaption?: boolean;
  /** Each verse begins with its address. */
  showAddresses?: boolean;
}

/** A Septuagint passage verse by verse, the German below the Greek, and what both leave open. */
export function LxxText(props: LxxTextProps) {
  const { reference, greek = '', german = '', label, showCaption = true } = props;
  const verses = pairLxxVerses(reference, greek, german);
  const pairs = verses ?? [{ reference, greek, german }];
  return (
    <>
      <div className="lxx-verse-pairs" data-pairing={verses ? 'verses' : 'unresolved'}>
        {showCaption && (
          <p className="lxx-caption">
            {['Griechischer LXX-Text', label].filter(Boolean).join(' – ')}
            <br />
            Je Vers darunter die deutsche Übersetzung.
          </p>
        )}
        {!verses && (
          <p className="lxx-caption">
            Die Versgrenzen dieses Auszugs sind nicht eindeutig zugeordnet. Beide Sprachtexte
            bleiben deshalb als vollständiger Abschnitt erhalten.
          </p>
        )}
        {pairs.map((pair) => (
          <VersePair key={pair.reference} {...props} pair={pair} />
        ))}
      </div>
      <MissingVerses language="Griechische" verses={missingLxxVerses(reference, greek)} />
      <MissingVerses language="Deutsche" verses={missingLxxVerses(reference, german)} />
      <TranslationNotes pairs={pairs} />
    </>
  );
}

function VersePair({ pair, label, showAddresses = true }: LxxTextProps & { pair: LxxVersePair }) {
  const { reference, german } = pair;
  const address = compressLxxAddressList(reference);
  const { heading, greek } = psalm118v105Heading(reference, pair.greek);
  const secondGerman = lxxTranslationOf(reference, pair.greek)?.secondGerman;
  return (
    <section className="lxx-verse-pair" aria-label={[address, label].filter(Boolean).join(' · ')}>
      {showAddresses && <h4>{address}</h4>}
      {heading && <p className="lxx-caption">{heading}</p>}
      {greek ? (
        <blockquote lang="grc" data-study-piece>
          <span className="sr-only" lang="de">
            Griechischer LXX-Text
          </span>
          {greek}
        </blockquote>
      ) : (
        <p className="lxx-caption">Griechischer Text nicht enthalten.</p>
      )}
      {german ? (
        [german, secondGerman].map(
          (text, index) =>
            text && (
              <Fragment key={text}>
                {secondGerman && <small>Deutsche Wiedergabe {index + 1}</small>}
                <blockquote data-study-piece>
                  <span className="sr-only">Deutscher LXX-Auszug</span>
                  {displayLxxGerman(reference, text)}
                </blockquote>
              </Fragment>
            ),
        )
      ) : (
        <p className="lxx-caption">Deutscher Text nicht enthalten.</p>
      )}
    </section>
  );
}

function MissingVerses({ language, verses }: { language: string; verses: readonly string[] }) {
  if (verses.length === 0) return null;
  return (
    <p className="lxx-caption">
      {language} Teilverse fehlen noch: {compressLxxAddressList(verses.join('; '))}.
    </p>
  );
}

function TranslationNotes({ pairs }: { pairs: readonly LxxVersePair[] }) {
  const notes = pairs.flatMap(({ reference, greek }) => {
    const translation = lxxTranslationOf(reference, greek);
    // "OG" of "Alte griechische Fassung (OG)"
    const version = translation?.version?.replace(/^.*\((.+)\)$/, '$1');
    const place = [compressLxxAddressList(reference), version];
    return (translation?.notes ?? []).map(({ label, text }) => ({
      heading: `${place.filter(Boolean).join(' · ')}: ${label}`,
      text: displayNoteText(text),
    }));
  });
  if (notes.length === 0) return null;
  return (
    <section aria-label="Hinweise zur LXX-Übersetzung">
      {notes.map(({ heading, text }) => (
        <details key={text} className="lxx-annotation">
          <summary>{heading}</summary>
          <p>{text}</p>
        </details>
      ))}
    </section>
  );
}
