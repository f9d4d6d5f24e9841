import type { ReactNode } from 'react';
import type { LxxCatalogueRecord } from './catalogue.ts';
import { LxxText } from './LxxText.tsx';
import { lxxNumberingOf } from './vocabulary.ts';

interface LxxRecordTextProps {
  record: LxxCatalogueRecord;
  /** What is to be said before the text. */
  children?: ReactNode;
}

/** A verse of the catalogue in Greek and German. */
export function LxxRecordText({ record, children }: LxxRecordTextProps) {
  const { reference, greek, german, version } = record;
  return (
    <>
      <p className="lxx-source">Verszählung: {lxxNumberingOf(reference)}</p>
      {children}
      <LxxText
        {...{ reference, greek, german }}
        label={version}
        showCaption={false}
        showAddresses={false}
      />
    </>
  );
}

export function LxxRecordSource({ record }: { record: LxxCatalogueRecord }) {
  // No line ends inside "1909–1930".
  return <p className="lxx-source">{record.source.replaceAll('–', '–\u2060')}</p>;
}
