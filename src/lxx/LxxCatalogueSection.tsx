import { BookOpen } from 'lucide-react';
import { useDeferredValue, useEffect, useId, useMemo, useState } from 'react';
import { showsLxxBookNames } from '../core/native-reader.ts';
import { inSlices } from '../core/slices.ts';
import { StepNavigation } from '../ui/StepNavigation.tsx';
import { findLxxBook } from './book-names.ts';
import { lxxSourceCatalogue } from './catalogue.ts';
import {
  type LxxCatalogueBook,
  lxxCatalogueBookGroups,
  searchLxxCatalogue,
  searchText,
} from './catalogue-search.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { LxxRecordSource, LxxRecordText } from './LxxRecordText.tsx';
import { germanLxxReference } from './reference-summary.ts';
import { lxxVersionName } from './vocabulary.ts';
import './lxx-catalogue.css';

/** Addresses on a page of a book. */
const pageSize = 20;

interface LxxCatalogueSectionProps {
  /** Below a heading of its own, among other writings. */
  embedded?: boolean;
  /** What is looked up at first. */
  initialQuery?: string;
}

/** All Septuagint texts that the app holds, by book. */
export default function LxxCatalogueSection(props: LxxCatalogueSectionProps) {
  const { embedded = false, initialQuery = '' } = props;
  const fieldId = useId();
  const titleId = useId();
  const [query, setQuery] = useState(initialQuery);
  const wanted = useDeferredValue(query.trim());
  const records = useMemo(() => searchLxxCatalogue(lxxSourceCatalogue, wanted), [wanted]);
  const books = useMemo(() => lxxCatalogueBookGroups(records), [records]);
  useEffect(() => {
    // Before anybody has typed a word.
    inSlices(lxxSourceCatalogue, searchText);
  }, []);
  return (
    <section
      aria-label={embedded ? undefined : 'LXX-Bücher und Stellen'}
      aria-labelledby={embedded ? titleId : undefined}
      className="lxx-catalogue"
    >
      {embedded && <h3 id={titleId}>LXX-Quelltextkatalog</h3>}
      <p>
        {embedded &&
          `${lxxSourceCatalogue.length.toLocaleString('de')} griechisch-deutsche Texte und Fassungen, nach biblischen Büchern geordnet. `}
        Öffne ein Buch und wähle die gewünschte Stelle. Enthalten sind die vorhandenen Auszüge,
        keine vollständige Septuaginta.
        {embedded && ' Die Texte werden hier ohne neue NT-Zuordnung gezeigt.'}
      </p>
      <label htmlFor={fieldId}>Stelle oder Wort suchen</label>
      <input
        id={fieldId}
        type="search"
        className="field"
        value={query}
        placeholder="z. B. Jes 9:2 oder Tob 13:16"
        onChange={(event) => setQuery(event.target.value)}
      />
      <p role="status" className="lxx-caption">
        {count(books.length, 'Buch', 'Bücher')} ·{' '}
        {count(records.length, 'Text', 'Texte und Fassungen')}
      </p>
      {books.map((book) => (
        // Another search closes all books.
        <CatalogueBook key={`${wanted} ${book.id}`} book={book} />
      ))}
      {books.length === 0 && (
        <p>Keine Stelle gefunden. Prüfe die Schreibweise oder suche nach einem kürzeren Begriff.</p>
      )}
    </section>
  );
}

function CatalogueBook({ book }: { book: LxxCatalogueBook }) {
  const [open, setOpen] = useState(false);
  const [page, setPage] = useState(0);
  const names = showsLxxBookNames() ? findLxxBook(book.id) : null;
  const name = names?.german || names?.lxx || germanLxxReference(book.id);
  const pages = Math.ceil(book.verses.length / pageSize);
  const arrow = (word: string, end: string) => ({ word, end, label: `${end} in ${name}` });
  return (
    <details open={open} onToggle={(event) => setOpen(event.currentTarget.open)}>
      <summary>
        <BookOpen aria-hidden size={18} /> <LxxBookTitle reference={book.id} fallback={name} />
        <small>{count(book.verses.length, 'Stelle', 'Stellen')}</small>
      </summary>
      {open && (
        <>
          <p className="lxx-caption">
            Griechischer Text mit deutscher Übersetzung je Vers. Unterschiedliche Textfassungen
            bleiben getrennt.
          </p>
          {pages > 1 && (
            <StepNavigation
              className="lxx-pages"
              label={`Seiten in ${name}`}
              previous={arrow('Zurück', 'Vorherige Stellen')}
              next={arrow('Weiter', 'Weitere Stellen')}
              placeAt={(step) => (page + step >= 0 && page + step < pages ? page + step : null)}
              onStep={(_, there) => setPage(there)}
            >
              <span role="status">
                {page + 1} / {pages}
              </span>
            </StepNavigation>
          )}
          {book.verses.slice(page * pageSize, (page + 1) * pageSize).map((verse) => (
            <CatalogueVerse key={verse.reference} verse={verse} />
          ))}
        </>
      )}
    </details>
  );
}

function CatalogueVerse({ verse }: { verse: LxxCatalogueBook['verses'][number] }) {
  const [open, setOpen] = useState(false);
  const { reference, records } = verse;
  return (
    <details open={open} onToggle={(event) => setOpen(event.currentTarget.open)}>
      <summary>
        <LxxBookTitle reference={reference} />
        {records.length > 1 && <small>{records.length} Fassungen</small>}
      </summary>
      {open &&
        records.map((record) => (
          <section key={lxxVersionName(record)} className="lxx-record">
            {record.version && <h3>{record.version}</h3>}
            <LxxRecordText record={record} />
            <LxxRecordSource record={record} />
          </section>
        ))}
    </details>
  );
}

function count(number: number, one: string, several: string): string {
  return `${number.toLocaleString('de')} ${number === 1 ? one : several}`;
}
