import type { LxxCatalogueRecord } from './catalogue.ts';
import { LxxText } from './LxxText.tsx';
import { lxxNumberingOf } from './vocabulary.ts';

/** A verse of the catalogue in Greek and German, with where it comes from. */
export function LxxRecordText({ record }: { record: LxxCatalogueRecord }) {
  const { reference, greek, german, version, source } = record;
  return (
    <>
      <LxxText
        {...{ reference, greek, german }}
        label={version}
        showCaption={false}
        showAddresses={false}
      />
      <p className="lxx-source">
        {/* No line ends inside "1909–1930". */}
        Verszählung: {lxxNumberingOf(reference)} · {source.replaceAll('–', '–\u2060')}
      </p>
    </>
  );
}
