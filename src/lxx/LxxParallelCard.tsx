import type { LxxParallel } from '../core/text-pack.ts';
import { displayNoteText } from '../display/notes.ts';
import { classes } from '../ui/classes.ts';
import { type LxxEntry, passageOf } from './entries.ts';
import { LxxText } from './LxxText.tsx';
import { compressLxxAddressList, expandLxxReference } from './lxx-references.ts';
import { entryLxxRelationship, isTelling, lxxRelationshipRows } from './relationships.ts';
import { TheodotionHelp } from './TheodotionHelp.tsx';
import { splitVerseName } from './verse-pairs.ts';
import { greekEditionOf, mentionsTheodotion } from './vocabulary.ts';
import './lxx-parallel-card.css';

/** What a verse takes from the Septuagint: how it does so, the texts, and what is to be said of them. */
export function LxxParallelCard({ entry }: { entry: LxxEntry }) {
  const { scope, quoted, members } = entry;
  return (
    <article className="lxx-card">
      <RelationshipSummary entry={entry} />
      {scope && <p className="lxx-scope">Bezug: {scope}</p>}
      {quoted && (
        <p>
          Psalmkontext zum Zitat in {quoted.at}. {quoted.continuedAt} führt das Argument weiter; die
          übrigen Psalmverse werden nicht zusätzlich zitiert.
        </p>
      )}
      {members ? (
        members.map((member, index) => (
          <Passage key={member.reference} entry={member} isMember showCaption={index === 0} />
        ))
      ) : (
        <Passage entry={entry} />
      )}
    </article>
  );
}

/** Nothing where no more can be said than that there is a connection. */
function RelationshipSummary({ entry }: { entry: LxxEntry }) {
  const rows = lxxRelationshipRows(entry);
  if (!rows.some(isTelling)) return null;
  return (
    <ul className="lxx-relationships" aria-label="Einordnung des LXX-Bezugs">
      {rows.map(({ kind, label, references }) => (
        <li key={label} data-kind={kind}>
          <strong className={`lxx-kind lxx-kind-${kind}`}>{label}</strong>
          {rows.length > 1 && <span> {compressLxxAddressList(references.join('; '))}</span>}
        </li>
      ))}
    </ul>
  );
}

interface PassageProps {
  entry: LxxEntry;
  isMember?: boolean;
  showCaption?: boolean;
}

function Passage({ entry, isMember = false, showCaption = true }: PassageProps) {
  const { reference, parallel } = entry;
  const { hint, heading, sideBySide } = passageOf(entry) ?? {};
  const place = isMember ? ` · ${compressLxxAddressList(reference)}` : '';
  const annotation = parallel?.annotation && (
    <section className="lxx-annotation">
      <h4>
        {heading ?? 'Anmerkung'}
        {place}
      </h4>
      {[...new Set(displayNoteText(parallel.annotation).split(/\n+/))].map((paragraph) => (
        <AnnotationParagraph key={paragraph} text={paragraph} />
      ))}
    </section>
  );
  // With a heading of its own it tells what one is about to read.
  const isIntroduction = heading && !sideBySide;
  return (
    <>
      {hint && (
        <section className="lxx-annotation" data-kind={entryLxxRelationship(entry).kind}>
          <h4>Hinweis zur Zuordnung{place}</h4>
          <p>{hint}</p>
        </section>
      )}
      {isIntroduction && annotation}
      {parallel?.textVariants ? (
        <Versions entry={entry} versions={parallel.textVariants} />
      ) : (
        <LxxText
          {...{ reference, showCaption }}
          greek={parallel?.greek}
          german={parallel?.german}
          label={greekEditionOf(parallel?.source)}
        />
      )}
      {!isIntroduction && annotation}
      {!expandLxxReference(reference) && (
        <p className="lxx-caption">
          Der angegebene Bereich ist nicht eindeutig aufgelöst. Die Vollständigkeit dieses Auszugs
          ist noch zu prüfen.
        </p>
      )}
      {!parallel?.german && !parallel?.textVariants && (
        <p>
          <em>Für diesen Verweis ist noch kein deutscher LXX-Auszug hinterlegt.</em>
        </p>
      )}
    </>
  );
}

/** Greek versions are never mixed: each stands with its own German. */
function Versions(props: { entry: LxxEntry; versions: NonNullable<LxxParallel['textVariants']> }) {
  const { entry, versions } = props;
  const { heading, sideBySide, lacking = [] } = passageOf(entry) ?? {};
  const edition = greekEditionOf(entry.parallel?.source);
  const textOf = (version: (typeof versions)[number]) => (
    <LxxText {...version} reference={entry.reference} showCaption={false} />
  );
  const explainsTheodotion = versions.some(({ label }) => mentionsTheodotion(label));
  return (
    <section aria-label="Getrennte LXX-Textfassungen">
      {versions.length > 1 && !heading && (
        <p className="lxx-caption">
          Die folgenden Textfassungen werden getrennt wiedergegeben.{' '}
          {explainsTheodotion && (
            <>
              TH = Theodotion{' '}
              <span data-export-omit>
                <TheodotionHelp />
              </span>
            </>
          )}
        </p>
      )}
      <div className={classes('lxx-versions', sideBySide && 'lxx-version-columns')}>
        {versions.map((version, index) =>
          sideBySide ? (
            <section key={version.label} aria-label={version.label}>
              <h3>{version.label}</h3>
              {textOf(version)}
            </section>
          ) : (
            // An introduction compares them, so all are open.
            <details key={version.label} open={index === 0 || heading !== undefined}>
              <summary>{version.label}</summary>
              {textOf(version)}
            </details>
          ),
        )}
      </div>
      {edition && <p className="lxx-caption">Griechischer Text: {edition}</p>}
      {lacking.length > 0 && (
        <p className="lxx-caption">
          In unserer Textgrundlage nicht enthalten: {lacking.join('; ')}.
        </p>
      )}
    </section>
  );
}

/** A note on one verse of several begins with its address. */
function AnnotationParagraph({ text }: { text: string }) {
  const { name, rest } = splitVerseName(text);
  return (
    <p>
      {name && <b>{compressLxxAddressList(name)}: </b>}
      {rest}
    </p>
  );
}
