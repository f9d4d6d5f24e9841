import { useRef, useState } from 'react';
import { config } from '../../core/config.ts';
import { demoTextPack } from '../../core/demo-pack.ts';
import { allVerses } from '../../core/references.ts';
import { serializeTextPack } from '../../core/serialize.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { compareTextPackUpdate, type UpdateComparison } from '../../core/update-comparison.ts';
import { parseTextPack } from '../../core/validate.ts';
import { classes } from '../../ui/classes.ts';
import { builtInEdition } from '../built-in-edition.ts';
import type { ReaderStore } from '../reader-store.ts';
import { verifyPackSignature } from '../updates/pack-signature.ts';
import { rewriteLegacyProductName } from '../updates/product-name.ts';
import { ConfirmDialog } from './ConfirmDialog.tsx';
import { FileChoice } from './FileChoice.tsx';
import { ImportDialog } from './ImportDialog.tsx';
import { saveFile } from './save-file.ts';
import { type FileTask, FileTaskStatus } from './use-file-task.tsx';

interface TextPackCardProps {
  reader: ReaderStore;
  notify(message: string): void;
  task: FileTask;
  disabled: boolean;
  /** Only packs that the publisher has signed come in, and none goes out. */
  readerOnly: boolean;
}

/** What waits for the reader's confirmation. */
type Question =
  | { kind: 'import'; pack: TextPack; comparison: UpdateComparison }
  | { kind: 'switch-back'; title: string }
  | { kind: 'remove' };

interface Action {
  name: string;
  destructive?: boolean;
  /** Changes nothing and so need not wait for anything. */
  always?: boolean;
  run(): void;
}

export function TextPackCard({ reader, notify, task, disabled, readerOnly }: TextPackCardProps) {
  const [question, setQuestion] = useState<Question | null>(null);
  const heading = useRef<HTMLHeadingElement>(null);
  const { current, previous } = reader.library;

  const offerPack = (pack: TextPack) =>
    setQuestion({ kind: 'import', pack, comparison: compareTextPackUpdate(current, pack) });

  const choosePack = (file: File) =>
    task.read(file, (text) => {
      const pack = parseTextPack(text);
      if (readerOnly && !verifyPackSignature(pack)) {
        throw new Error(
          'Dieses Inhaltsupdate wurde nicht mit Ebrins Herausgeberschlüssel signiert.',
        );
      }
      offerPack(pack);
    });

  const savePack = async (pack: TextPack, fileName: string) =>
    notify(await saveFile('textPack', fileName, () => serializeTextPack(pack)));

  // Without a publisher no pack can be signed, and the choice would refuse them all.
  const mayChoose = !readerOnly || config.publisher.keyId !== '';
  const lacksEdition =
    current.id !== builtInEdition.id || current.revision < builtInEdition.revision;
  const hasOwnPacks = current.id !== demoTextPack.id || previous !== null;
  const actions: Action[] = [
    !readerOnly && {
      name: 'Beispieldatei für den späteren Textimport',
      always: true,
      run: () => savePack(demoTextPack, 'vessil-textpaket-beispiel.json'),
    },
    previous && {
      name: 'Zur vorigen Fassung wechseln',
      run: () => setQuestion({ kind: 'switch-back', title: previous.title }),
    },
    !readerOnly &&
      lacksEdition && {
        name: 'Bereitgestellte Brevanto-NT-Ausgabe laden',
        run: () => task.run(async () => offerPack(await builtInEdition.load())),
      },
    !readerOnly &&
      hasOwnPacks && {
        name: 'Eigene Textpakete von diesem Gerät entfernen',
        destructive: true,
        run: () => setQuestion({ kind: 'remove' }),
      },
  ].filter((action) => !!action);

  const close = () => setQuestion(null);
  const dialog = { reader, onClose: close, focusWhenDone: heading };
  const done = (notice: string) => () => {
    close();
    notify(notice);
  };

  return (
    <section className="store-card" aria-labelledby="text-pack-heading">
      <h2 id="text-pack-heading" ref={heading} tabIndex={-1}>
        Dein Textbestand
      </h2>
      <PackFacts pack={current} />
      {mayChoose && (
        <>
          <div className="store-actions">
            <FileChoice
              label={readerOnly ? 'Verifiziertes Inhaltsupdate auswählen' : 'Textpaket auswählen'}
              disabled={disabled}
              onChoose={choosePack}
            />
            {!readerOnly && (
              <button
                type="button"
                className="button"
                disabled={!reader.ready}
                onClick={() => savePack(current, `${current.id}-r${current.revision}.json`)}
              >
                Textpaket exportieren
              </button>
            )}
          </div>
          <p className="store-note">
            {readerOnly
              ? 'Nur Pakete mit einer gültigen Herausgebersignatur und höherer Revision können übernommen werden. Vorher erscheint eine Zusammenfassung.'
              : 'JSON-Datei, maximal 20 MB. Zuerst siehst du eine Zusammenfassung; erst deine Bestätigung übernimmt den Text. Dateien bleiben auf deinem Gerät.'}
          </p>
        </>
      )}
      <div className="store-more">
        {actions.map(({ name, destructive, always, run }) => (
          <button
            key={name}
            type="button"
            className={classes('button button-quiet', destructive && 'destructive')}
            disabled={disabled && !always}
            onClick={run}
          >
            {name}
          </button>
        ))}
      </div>
      <FileTaskStatus task={task} />

      {question?.kind === 'import' && (
        <ImportDialog
          {...dialog}
          pack={question.pack}
          comparison={question.comparison}
          onDone={done(
            'Textpaket auf diesem Gerät gespeichert. Persönliche Einträge wurden beibehalten.',
          )}
        />
      )}
      {question?.kind === 'switch-back' && (
        <ConfirmDialog
          {...dialog}
          title="Vorige Textfassung wiederherstellen?"
          description={`${question.title} wird wieder aktiv. Deine Notizen bleiben erhalten. Die beiden Textfassungen werden getauscht.`}
          action="Zurückwechseln"
          change={({ library }) => {
            if (!library.previous) throw new Error('Keine vorige Fassung vorhanden.');
            return { library: { current: library.previous, previous: library.current } };
          }}
          onDone={done('Vorige Textfassung wieder aktiv.')}
        />
      )}
      {question?.kind === 'remove' && (
        <ConfirmDialog
          {...dialog}
          title="Eigene Textpakete entfernen?"
          description="Aktuelles und vorheriges Textpaket werden auf diesem Gerät durch die Demo ersetzt. Persönliche Notizen samt gespeicherten Zitaten bleiben erhalten. Exporte und andere Geräte werden nicht verändert. Die mitgelieferte Johannes-Ausgabe bleibt Bestandteil dieser privaten App-Version und kann unter Mehr erneut geladen werden."
          action="Textpakete entfernen"
          destructive
          change={() => ({ library: { current: demoTextPack, previous: null } })}
          onDone={done('Eigene Textpakete entfernt. Die Demo ist wieder aktiv.')}
        />
      )}
    </section>
  );
}

function PackFacts({ pack }: { pack: TextPack }) {
  const books = new Set(pack.chapters.map((chapter) => chapter.bookId)).size;
  const facts = [
    ['Bücher', `${books} / 27`],
    ['Kapitel', pack.chapters.length],
    ['Verse', allVerses(pack).length.toLocaleString('de')],
    ['Revision', pack.revision],
  ] as const;
  return (
    <>
      <p className="store-pack-title">{rewriteLegacyProductName(pack.title)}</p>
      <dl className="store-facts">
        {facts.map(([name, value]) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <p className="store-note">
        {pack.status === 'demo'
          ? 'Funktionsmuster – keine freigegebene Bibelübersetzung.'
          : 'Eigenes Textpaket. Quellen- und Rechteangaben stammen aus der importierten Datei und sind nicht automatisch geprüft.'}
      </p>
    </>
  );
}
