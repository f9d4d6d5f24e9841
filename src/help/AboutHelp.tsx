import { isAndroidEdgeStudySheets } from '../core/native-reader.ts';
import { keyTermExamples } from './key-term-examples.ts';
import { Legend } from './Legend.tsx';
import { signsLegend, termsLegend } from './signs-legend.ts';

/** What is particular to the edition, with examples of its words. */
export function AboutHelp() {
  return isAndroidEdgeStudySheets() ? <FeaturesAndExamples /> : <GeneralAbout />;
}

const aboutFeaturePoints = [
  [
    'Wortwahl nachvollziehen',
    'Zahlen wie [1] öffnen andere mögliche Übersetzungen („od.“). Mit „w.“ siehst du, wie es wörtlicher heißt.',
  ],
  [
    'Lesen und genauer hinsehen',
    'In „Lesen“ steht der Bibeltext allein. „Studium“ zeigt dazu Erklärungen und Verweise.',
  ],
  [
    'Bibelstellen verbinden',
    'Q1 nennt verwandte Stellen. Mit der Lupe oben links liest du eine andere Stelle neben deinem Kapitel.',
  ],
  [
    'Das Alte Testament vergleichen',
    'Zu Bezügen auf das Alte Testament gibt es den griechischen Text der Septuaginta. Darunter steht die deutsche Übersetzung.',
  ],
  [
    'Hintergründe anschaulich machen',
    `B1 öffnet Bilder und Karten. Henoch, Barnabas und Clemens stehen zum Vergleich bereit, getrennt von den biblischen Texten.`,
  ],
] as const;

function FeaturesAndExamples() {
  return (
    <>
      <dl>
        {aboutFeaturePoints.map(([title, text]) => (
          <div key={title}>
            <dt>{title}</dt>
            <dd>{text}</dd>
          </div>
        ))}
      </dl>
      <details className="help-legend" open>
        <summary>{termsLegend}</summary>
        <p>
          Die Beispiele zeigen den Wortlaut dieser Ausgabe. Andere mögliche Übersetzungen sind mit
          „od.“ gekennzeichnet.
        </p>
        <dl>
          {keyTermExamples.map(({ title, greek, explanation, examples }) => (
            <div key={title}>
              <dt>
                {title} <span lang="grc">{greek}</span>
              </dt>
              <dd>
                {explanation}
                {examples.map(({ reference, verseId, quote, alternative }) => (
                  <span key={verseId} className="term-example">
                    {reference} · „{quote}“ {alternative && <small>od. {alternative}</small>}
                  </span>
                ))}
              </dd>
            </div>
          ))}
        </dl>
      </details>
    </>
  );
}

function GeneralAbout() {
  const terms = signsLegend.find(({ title }) => title === termsLegend);
  return (
    <>
      <p>
        Brevanto NT ist eine deutsche Ausgabe des Neuen Testaments, deren Übersetzung du bis zum
        griechischen Wort nachvollziehen kannst.
      </p>
      <ul>
        <li>Die Wortwahl richtet sich nach dem griechischen Text und seinem Zusammenhang.</li>
        <li>
          Zu den Versen gibt es Erklärungen zu Handschriften und Sprache, Querverweise, Bilder und
          Karten.
        </li>
        <li>
          Bezüge zum Alten Testament stehen mit dem griechischen Text der Septuaginta und einer
          deutschen Übersetzung, soweit vorhanden.
        </li>
      </ul>
      <p>
        Jedes wichtige Wort wird am griechischen Text und am Zusammenhang abgewogen. Die folgenden
        Beispiele zeigen, was das bedeutet.
      </p>
      {terms && <Legend legend={terms} open />}
    </>
  );
}
