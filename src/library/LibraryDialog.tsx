import { BookOpen, FileText, type LucideIcon } from 'lucide-react';
import { type ToggleEvent, useEffect, useRef, useState } from 'react';
import type { ReaderStore } from '../store/reader-store.ts';
import { isOnPage } from '../ui/app-page.ts';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
} from '../ui/Dialog.tsx';
import { laterView } from '../ui/later-view.tsx';
import { AncientWritingsHelp } from './AncientWritingsHelp.tsx';
import { BundledDocumentLoader } from './BundledDocumentLoader.tsx';
import { bundledDocuments, bundledHistoricalDocuments, historicalWritings } from './catalogue.ts';
import { DocumentReader } from './DocumentReader.tsx';
import {
  type BundledDocument,
  countPages,
  type DocumentMeta,
  questionTopicCategories,
  studyTopicCategories,
} from './document-meta.ts';
import { listLocalDocuments } from './document-vault.ts';
import type { LibraryRoom } from './StudyLibrary.tsx';
import './library.css';

/** Its list is longer than a window: what follows has its place below from the start. */
const LxxCatalogueSection = laterView(
  () => import('../lxx/LxxCatalogueSection.tsx'),
  <div className="library-catalogue-room" />,
);

interface LibraryDialogProps {
  room: LibraryRoom;
  reader: ReaderStore;
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

/** A document to be opened above the library. */
type Choice = { shipped: BundledDocument } | { local: DocumentMeta };

/** What the shelves of both forms need. */
interface Shelf {
  local: readonly DocumentMeta[];
  ready: boolean;
  choose: (choice: Choice) => void;
}

export default function LibraryDialog(props: LibraryDialogProps) {
  const { room, reader, open, onOpenChange } = props;
  const title = useRef<HTMLHeadingElement>(null);
  const { local, failure } = useLocalDocuments(open);
  const [choice, setChoice] = useState<Choice | null>(null);
  const shelf: Shelf = { local, ready: reader.ready, choose: setChoice };
  const ours = room === 'papers';
  const close = () => setChoice(null);
  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent className="app-dialog study-library-dialog" initialFocus={title}>
        <DialogTitle ref={title} tabIndex={-1}>
          {ours ? 'Dokumente & Ausarbeitungen' : 'Weitere Schriften\u00a0– Bibliothek'}
        </DialogTitle>
        <div className="dialog-scroll library-shelves">
          <DialogDescription>
            {ours
              ? 'Dokumentenbibliothek für Studien, Prüfunterlagen und begleitende PDFs.'
              : 'Zusätzliche Quellenschriften zum Vergleichen und eigenständigen Prüfen, getrennt vom NT-Bibeltext.'}
          </DialogDescription>
          {ours && (
            <p className="library-motto">
              <strong>„Prüft alles und behaltet das Gute.“</strong> 1.&nbsp;Thessalonicher 5,21
            </p>
          )}
          <p className="library-tip">
            Lesetipp: Für breite Seiten das Smartphone ins Querformat drehen; das Vollbildsymbol im
            Dokument öffnet mehr Lesefläche. Falls das Drehen gesperrt ist, aktiviere die
            automatische Bildschirmdrehung am Gerät.
          </p>
          {failure && <p role="alert">{failure}</p>}
          {!ours && isOnPage('workspace') && <LxxCatalogueSection embedded />}
          {ours ? <Papers {...shelf} /> : <Writings {...shelf} />}
          {!ours && <AncientWritingsHelp />}
          <details className="library-details">
            <summary>Details & Quelle</summary>
            <p>
              {ours
                ? 'Heilsplan und Handbuch sind direkt enthalten und offline lesbar. Eigene Dokumente bleiben ausschließlich lokal auf deinem Gerät.'
                : 'Für historische Schriften werden die konkrete Ausgabe, Übersetzer und Nutzungsrechte angegeben. Nicht freigegebene Dateien sind hier nicht lesbar.'}{' '}
              Quellen und Nutzungsrechte der konkreten Ausgaben sind vor einer öffentlichen Freigabe
              zu prüfen.
            </p>
          </details>
        </div>
        <div className="dialog-actions">
          <DialogClose className="button button-primary">Schließen</DialogClose>
        </div>
        {choice && 'shipped' in choice && (
          <BundledDocumentLoader document={choice.shipped} reader={reader} onClose={close} />
        )}
        {choice && 'local' in choice && (
          <DocumentReader meta={choice.local} reader={reader} onClose={close} />
        )}
      </DialogContent>
    </Dialog>
  );
}

/** The reader's own documents, listed anew each time the library opens. */
function useLocalDocuments(open: boolean) {
  const [listed, setListed] = useState<{ local: DocumentMeta[]; failure: string }>({
    local: [],
    failure: '',
  });
  useEffect(() => {
    if (!open) return;
    let closed = false;
    listLocalDocuments().then(
      (entries) => {
        const shown = entries.filter(
          ({ hidden, current }) => !hidden && current.status === 'ready',
        );
        if (!closed) setListed({ local: shown.map(({ current }) => current), failure: '' });
      },
      () => {
        const failure =
          'Lokale Dokumente konnten nicht geladen werden. Bitte Sicherungen aufbewahren.';
        if (!closed) setListed({ local: [], failure });
      },
    );
    return () => {
      closed = true;
    };
  }, [open]);
  return listed;
}

function Papers({ local, ready, choose }: Shelf) {
  const topics = [...studyTopicCategories, ...questionTopicCategories].map(({ id }) => id);
  const own = local.filter(({ category }) => category === 'general' || topics.includes(category));
  return (
    <>
      {bundledDocuments.map((shipped) => {
        const { category, title, pages } = shipped;
        const isHandbook = category === 'handbuch-lxx-nt';
        return (
          <section key={category} className="library-shelf library-shelf-highlight">
            <h3>{isHandbook ? 'Handbuch' : title}</h3>
            {isHandbook && <p>Das Handbuch für die LXX & das Neue Testament</p>}
            <DocumentButton
              title={isHandbook ? title : 'Dokument öffnen'}
              about={
                isHandbook
                  ? `${pages} PDF-Seiten · offline lesbar`
                  : `${countPages(pages)} · PDF · offline lesbar`
              }
              disabled={!ready}
              onClick={() => choose({ shipped })}
            />
            {isHandbook && (
              <LocalDocuments
                documents={local.filter((document) => document.category === category)}
                choose={choose}
              />
            )}
          </section>
        );
      })}
      {own.length > 0 && (
        <section className="library-shelf">
          <h3>Meine Dokumente</h3>
          <LocalDocuments documents={own} choose={choose} />
        </section>
      )}
    </>
  );
}

function Writings({ local, ready, choose }: Shelf) {
  return (
    <section className="library-shelf">
      <h3>Historische Schriften zum Studium</h3>
      <p>
        Zusätzliche Texte zum Vergleichen und Prüfen. Sie sind nicht Bestandteil der
        Brevanto-NT-Übersetzung des Neuen Testaments.
      </p>
      {historicalWritings.map(({ id, title, collection, source }) => (
        <details key={id} className="library-writing" onToggle={showUnfolded}>
          <summary>
            <BookOpen aria-hidden size={20} />
            <span>
              {title}
              <small>{collection}</small>
              <small>Leseausgabe verfügbar</small>
            </span>
          </summary>
          {bundledHistoricalDocuments
            .filter(({ category }) => category === id)
            .map((shipped) => (
              <DocumentButton
                key={shipped.id}
                Icon={BookOpen}
                title={shipped.title}
                about={`${shipped.pages} PDF-Seiten · Leseausgabe öffnen`}
                disabled={!ready}
                onClick={() => choose({ shipped })}
              />
            ))}
          <LocalDocuments
            documents={local.filter(({ category }) => category === id)}
            choose={choose}
          />
          <p>
            <strong>Ausgabe:</strong> {source}
          </p>
        </details>
      ))}
    </section>
  );
}

/** On small phones the button to open a writing would lie below what is seen. */
function showUnfolded({ currentTarget }: ToggleEvent<HTMLDetailsElement>) {
  if (currentTarget.open) currentTarget.scrollIntoView({ block: 'nearest' });
}

function LocalDocuments(props: { documents: readonly DocumentMeta[]; choose: Shelf['choose'] }) {
  return props.documents.map((local) => (
    <DocumentButton
      key={local.id}
      title={local.title}
      about={`${countPages(local.pages)} · Lokales PDF öffnen`}
      onClick={() => props.choose({ local })}
    />
  ));
}

function DocumentButton(props: {
  Icon?: LucideIcon;
  title: string;
  about: string;
  disabled?: boolean;
  onClick: () => void;
}) {
  const { Icon = FileText, title, about, disabled, onClick } = props;
  return (
    <button type="button" className="entry" disabled={disabled} onClick={onClick}>
      <Icon aria-hidden size={20} />
      <span>
        <strong>{title}</strong>
        <small>{about}</small>
      </span>
    </button>
  );
}
