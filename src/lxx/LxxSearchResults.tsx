import { useMemo, useState } from 'react';
import { formatVerseReference } from '../core/references.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { copyToClipboard } from '../ui/native-bridge.ts';
import { useTransientValue } from '../ui/use-transient-value.ts';
import { filterLxxRecordsByAddress, type LxxAddress } from './address.ts';
import { type LxxCatalogueRecord, lxxSourceCatalogue } from './catalogue.ts';
import { useCitingVerses } from './citing-verses.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import LxxLibrary from './LxxLibrary.tsx';
import { LxxRecordSource, LxxRecordText } from './LxxRecordText.tsx';
import { LxxRecordTitle } from './LxxRecordTitle.tsx';
import { compressLxxAddressList } from './lxx-references.ts';
import { displayLxxGerman, lxxVersionName } from './vocabulary.ts';
import './lxx-search-results.css';

/** How many texts are shown at first, and how many more each time. */
const page = 20;

interface LxxSearchResultsProps {
  address: LxxAddress;
  pack: TextPack;
  openVerse: (verse: Verse) => void;
}

/** The Septuagint texts of an address, and the New Testament verses that take them up. */
export default function LxxSearchResults({ address, pack, openVerse }: LxxSearchResultsProps) {
  const { records, missing } = useMemo(
    () => filterLxxRecordsByAddress(lxxSourceCatalogue, address),
    [address],
  );
  const citing = useCitingVerses(pack);
  const [limit, setLimit] = useState(page);
  // These verses stand above the texts, which would move when they come.
  const shown = citing ? records.slice(0, limit) : [];
  const [status, setStatus] = useTransientValue('', (text) => text.endsWith(' kopiert.'));

  async function copy(record: LxxCatalogueRecord) {
    try {
      await copyToClipboard(recordAsText(record));
      setStatus(`${compressLxxAddressList(record.reference)} kopiert.`);
    } catch {
      setStatus('Kopieren nicht möglich. Bitte den Text markieren und kopieren.');
    }
  }

  const name = describeAddress(address);
  return (
    <section className="lxx-search-results" aria-label="LXX-Suchergebnisse">
      <h2>
        LXX · <LxxBookTitle reference={name} fallback={name} />
      </h2>
      <p className="lxx-caption">
        Vorhandene LXX-Auszüge, keine vollständige Septuaginta. Es gilt die LXX-Zählung; keine
        Umrechnung aus der hebräischen Zählung.
      </p>
      <p className="lxx-caption" role="status">
        {[`${records.length} ${records.length === 1 ? 'Text' : 'Texte / Fassungen'}`, status]
          .filter(Boolean)
          .join(' · ')}
      </p>
      {missing.length > 0 && (
        <p>
          {records.length > 0 && 'Bereich nicht vollständig. '}Nicht vollständig enthalten:{' '}
          {missing.map(compressLxxAddressList).join('; ')}.
        </p>
      )}
      {records.length === 0 && missing.length === 0 && (
        <p>Für diese Stelle sind keine LXX-Auszüge im Katalog enthalten.</p>
      )}
      {records.length === 0 && <WayToLibrary book={address.book} />}
      {shown.map((record) => {
        const verses = citing?.get(record.reference) ?? [];
        return (
          <article key={`${record.reference} ${record.version}`} className="lxx-record">
            <header>
              <LxxRecordTitle {...{ record, verses, openVerse }} />
              <button
                type="button"
                className="text-button lxx-record-link"
                aria-label={`${compressLxxAddressList(record.reference)} ${lxxVersionName(record)} kopieren`}
                onClick={() => copy(record)}
              >
                Kopieren
              </button>
            </header>
            <LxxRecordText record={record}>
              <LxxRecordSource record={record} />
              <CitingVerses {...{ verses, openVerse }} />
            </LxxRecordText>
          </article>
        );
      })}
      {citing && records.length > limit && (
        <button type="button" className="button search-more" onClick={() => setLimit(limit + page)}>
          Weitere Texte anzeigen
        </button>
      )}
    </section>
  );
}

/** An excerpt can lack a whole passage, and some books have none. */
function WayToLibrary({ book }: { book: string }) {
  const [open, setOpen] = useState(false);
  const { records } = filterLxxRecordsByAddress(lxxSourceCatalogue, { book });
  if (records.length === 0) return null;
  return (
    <div data-export-omit>
      <p>Was es aus dem Buch gibt, steht in der Bibliothek.</p>
      <button type="button" className="button" onClick={() => setOpen(true)}>
        LXX-Bibliothek öffnen
      </button>
      <LxxLibrary open={open} onOpenChange={setOpen} initialQuery={book} />
    </div>
  );
}

function CitingVerses(props: { verses: readonly Verse[]; openVerse: (verse: Verse) => void }) {
  const { verses, openVerse } = props;
  if (verses.length === 0) {
    return <p className="lxx-caption">Keine zugeordnete NT-Lesestelle im aktuellen Textbestand.</p>;
  }
  return (
    <>
      <p className="lxx-citing-verses" data-export-omit>
        LXX-Hinweis im NT öffnen:{' '}
        {verses.map((verse) => (
          <button
            key={verse.id}
            type="button"
            className="text-button lxx-record-link"
            aria-label={`${formatVerseReference(verse)} öffnen`}
            onClick={() => openVerse(verse)}
          >
            {formatVerseReference(verse)} ↗
          </button>
        ))}
      </p>
      <p hidden data-export-keep>
        Im Neuen Testament: {verses.map(formatVerseReference).join('; ')}
      </p>
    </>
  );
}

function recordAsText(record: LxxCatalogueRecord): string {
  const { reference, greek, german } = record;
  const address = compressLxxAddressList(reference);
  const heading = `${address} · LXX · ${lxxVersionName(record)}`;
  return [heading, address, greek, displayLxxGerman(reference, german)].join('\n');
}

/** "Weish 2,18–20" */
function describeAddress({ book, chapter, verse, endVerse, suffix = '' }: LxxAddress): string {
  if (chapter === undefined) return book;
  if (verse === undefined) return `${book} ${chapter}`;
  const end = endVerse === undefined || endVerse === verse ? '' : `–${endVerse}`;
  return `${book} ${chapter},${verse}${suffix}${end}`;
}
