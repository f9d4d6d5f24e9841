import { useState } from 'react';
import { showsLxxBookNames } from '../core/native-reader.ts';
import { formatVerseReference } from '../core/references.ts';
import type { Verse } from '../core/text-pack.ts';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogTitle,
  DialogTrigger,
} from '../ui/Dialog.tsx';
import type { LxxCatalogueRecord } from './catalogue.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { compressLxxAddressList } from './lxx-references.ts';
import { lxxVersionName } from './vocabulary.ts';

const leadsOn = <span data-export-omit> ↗</span>;

interface LxxRecordTitleProps {
  record: LxxCatalogueRecord;
  /** The New Testament verses that take the text up. */
  verses: readonly Verse[];
  openVerse: (verse: Verse) => void;
}

/** Leads to the verse that takes the text up; of several the reader chooses one. */
export function LxxRecordTitle({ record, verses, openVerse }: LxxRecordTitleProps) {
  const [open, setOpen] = useState(false);
  const { reference, version } = record;
  const name = `${compressLxxAddressList(reference)} ${lxxVersionName(record)}`;
  const title = (
    <>
      <LxxBookTitle reference={reference} />
      {/* Two names of the book fill a line. */}
      {version && showsLxxBookNames() && <br />}
      {version && (showsLxxBookNames() ? <small>{version}</small> : ` · ${version}`)}
    </>
  );
  const [verse, ...others] = verses;
  if (!verse) return <h3>{title}</h3>;
  if (others.length === 0) {
    return (
      <h3>
        <button
          type="button"
          className="text-button"
          aria-label={`${name}: ${formatVerseReference(verse)} im Haupttext öffnen`}
          onClick={() => openVerse(verse)}
        >
          {title}
          {leadsOn}
        </button>
      </h3>
    );
  }
  return (
    <Dialog open={open} onOpenChange={setOpen}>
      <h3>
        <DialogTrigger className="text-button" aria-label={`${name}: NT-Stelle auswählen`}>
          {title}
          {leadsOn}
        </DialogTrigger>
      </h3>
      <DialogContent className="lxx-origin-dialog">
        <DialogTitle>
          <LxxBookTitle reference={reference} /> · NT-Stelle auswählen
        </DialogTitle>
        <DialogDescription>
          Diese LXX-Stelle ist bei mehreren NT-Versen angeführt. Welche Lesestelle möchtest du
          öffnen?
        </DialogDescription>
        {verses.map((target) => (
          <button
            key={target.id}
            type="button"
            className="button"
            onClick={() => {
              setOpen(false);
              openVerse(target);
            }}
          >
            {formatVerseReference(target)}
          </button>
        ))}
      </DialogContent>
    </Dialog>
  );
}
