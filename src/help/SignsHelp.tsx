import type { KeyTermEntry } from '../display/key-terms.ts';
import { LxxLegendDialog } from '../lxx/LxxLegendDialog.tsx';
import { neutralizeWording } from '../review/wording.ts';
import { Legend } from './Legend.tsx';
import {
  hintsLegend,
  lxxLegend,
  manuscriptsLegend,
  notesLegend,
  signsLegend,
  sourcesLegend,
  termsLegend,
} from './signs-legend.ts';

interface SignsHelpProps {
  /** Word help of the chapter being read. */
  chapterTerms: readonly KeyTermEntry[];
  chapterTitle: string;
}

/** Every sign of the reader, and the word help of the open chapter. */
export function SignsHelp({ chapterTerms, chapterTitle }: SignsHelpProps) {
  return (
    <>
      <p>
        <b>Lesen:</b> Hier steht der Bibeltext im Mittelpunkt. Die nummerierten Hinweise „od.“ und
        „w.“ kannst du trotzdem öffnen.
      </p>
      <p>
        <b>Studium:</b> Zusätzlich erscheinen SN1, SN2, Q1, B1, die Bezüge zu AT und LXX, „◆
        Textfrage“ und die roten Begriffshinweise [!]. In „Lesen“ sind sie ausgeblendet.
      </p>
      {signsLegend
        .filter(({ title }) => title !== termsLegend)
        .map((legend) => (
          <Legend key={legend.title} legend={legend} open={legend.title === notesLegend}>
            {legend.title === hintsLegend && chapterTerms.length > 0 && (
              <ChapterTerms terms={chapterTerms} chapterTitle={chapterTitle} />
            )}
            {legend.title === lxxLegend && <LxxLegendDialog />}
            {legend.title === sourcesLegend && <Legend legend={manuscriptsLegend} />}
          </Legend>
        ))}
    </>
  );
}

function ChapterTerms(props: { terms: readonly KeyTermEntry[]; chapterTitle: string }) {
  return (
    <details className="help-legend">
      <summary>Begriffshinweise · {props.chapterTitle}</summary>
      <p>
        Hier findest du jede Erklärung dieses Kapitels. Das rote [!] erscheint nur in „Studium“ und
        steht in jedem Buch nur dort, wo eine Erklärung zum ersten Mal vorkommt.
      </p>
      <dl>
        {props.terms.map(({ id, term, labels, verseNumbers }) => (
          <div key={id}>
            <dt>
              {labels.join(' / ')} <small>· Vers {verseNumbers.join(', ')}</small>
            </dt>
            <dd>
              {(term.lemma || term.greek) && (
                <>
                  <span lang="grc">{term.lemma || term.greek}</span> ·{' '}
                </>
              )}
              {neutralizeWording(term.explanation)}
            </dd>
          </div>
        ))}
      </dl>
    </details>
  );
}
