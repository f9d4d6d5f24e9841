import { BookOpen } from 'lucide-react';
import { useState } from 'react';
import { config } from '../core/config.ts';
import { showsLxxBookNames } from '../core/native-reader.ts';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogTitle,
  DialogTrigger,
} from '../ui/Dialog.tsx';
import { filterLxxBookNameRows, filterLxxBooks } from './book-names.ts';
import { TheodotionHelp } from './TheodotionHelp.tsx';
import { lxxNumberingNote, lxxPreferenceIntro, lxxRelationshipKinds } from './vocabulary.ts';
import './lxx-legend.css';

/** A link that opens what there is to know about the Septuagint in this edition. */
export function LxxLegendDialog() {
  return (
    <Dialog>
      <DialogTrigger className="button button-quiet lxx-legend-link">
        <BookOpen aria-hidden size={16} /> LXX: Herkunft & Legende
      </DialogTrigger>
      <DialogContent className="lxx-legend-dialog">
        <DialogTitle>LXX · Herkunft, Bücher & Verweise</DialogTitle>
        <div className="dialog-scroll">
          <DialogDescription>
            Textgrundlage und deutsche Wiedergabe verstehen, Abkürzungen nachschlagen und die Art
            eines Bezugs prüfen. Beim Schließen kehrst du zur vorherigen Ansicht zurück.
          </DialogDescription>
          <LxxLegendContent />
        </div>
      </DialogContent>
    </Dialog>
  );
}

function LxxLegendContent() {
  const { displayName } = config.operator;
  return (
    <div className="lxx-legend-content">
      <p>
        <b>LXX = Septuaginta.</b> So heißt die griechische Überlieferung des Alten Testaments. Die
        Vergleichsansicht zeigt LXX-Auszüge; nicht jeder Verweis ist ein Zitat.
      </p>
      <details>
        <summary>Warum bevorzugt Brevanto NT die LXX gegenüber dem MT?</summary>
        <p>{lxxPreferenceIntro}</p>
        <p>
          Die ausführliche Begründung mit 20 konkreten NT/LXX/MT-Vergleichen findest du unter Mehr →
          Über Brevanto NT → Ansatz & Hintergrund. Dort wird sichtbar, welche für das NT
          entscheidenden Formulierungen die LXX bietet und wie der MT davon abweicht.
        </p>
      </details>
      <p>
        Im Lesetext kennzeichnet <b>AT-Zitat</b> ein geprüftes AT-Zitat, <b>LXX · Anspielung</b>{' '}
        eine geprüfte indirekte Aufnahme von Sprache oder Motiven und <b>LXX · Parallele</b> eine
        geprüfte Parallele. <b>LXX</b> ohne Zusatz bleibt bei ungeprüften, möglichen, ungeklärten
        oder gemischten Bezügen neutral. Die genauere Einordnung steht bei jeder Stelle im Fenster
        „LXX-Vergleich“. Der dort gezeigte LXX-Wortlaut kann vom NT-Zitat abweichen.
      </p>
      <p>
        <b>Daniel: OG und TH.</b> OG ist die ältere griechische Daniel-Fassung; TH bezeichnet die
        traditionell Theodotion zugeschriebene Fassung. <TheodotionHelp />
      </p>
      <details>
        <summary>Wie entstanden die LXX-Auszüge?</summary>
        <p>
          Die deutschen LXX-Auszüge gehören zur Brevanto-NT-Studienausgabe
          {displayName && ` von ${displayName}`}. Sie übersetzen ausgewählte Stellen der
          griechischen Septuaginta für den Vergleich mit dem Neuen Testament. Die griechische
          Textgrundlage ist die Ausgabe von H. B. Swete (1909–1930), bei Jesaja die von R. R. Ottley
          (1904). Enthält diese Ausgabe mehrere Fassungen, werden sie getrennt bezeichnet, etwa bei
          Daniel als OG und Theodotion (TH).
        </p>
        <p>
          Unterschiedliche griechische Textfassungen werden getrennt wiedergegeben. Abweichungen
          gegenüber anderen Übersetzungen können auf dem griechischen Wortlaut, der Verszählung, dem
          Satzbezug oder der deutschen Wortwahl beruhen. Maßgeblich für den Vergleich sind die bei
          der jeweiligen Stelle angegebene Textfassung und Verszählung. Offene Deutungsfragen werden
          als solche erklärt.
        </p>
      </details>
      <details>
        <summary>Textausgaben, Übersetzungen und Hilfsmittel</summary>
        <p>
          Die genannten Ausgaben enthalten den griechischen Text, keine deutsche Übersetzung. In
          Brevanto NT steht unter jedem griechischen Vers die deutsche Wiedergabe. Die Hinweise
          erklären mehrdeutige Wörter und Unterschiede zwischen den Textfassungen.
        </p>
        <p>
          Ein Wörterbuch hilft, Wörter zu verstehen. Welche Form der griechische Text hat,
          entscheidet es nicht.
        </p>
        <p>
          Unterschiedlicher griechischer Wortlaut wird als Textfassung unterschieden. Verschiedene
          mögliche deutsche Wiedergaben desselben Wortlauts sind Übersetzungsalternativen. Die
          deutschen Namen derselben Person oder desselben Ortes werden möglichst einheitlich
          geschrieben; wirkliche Unterschiede und ungeklärte Namen bleiben erhalten.
        </p>
      </details>
      <details>
        <summary>Zitate, Anspielungen und Parallelen unterscheiden</summary>
        <dl className="lxx-kind-legend">
          {lxxRelationshipKinds.map(([label, explanation]) => (
            <div key={label}>
              <dt>{label}</dt>
              <dd>{explanation}</dd>
            </div>
          ))}
        </dl>
      </details>
      <p className="lxx-numbering-note">{lxxNumberingNote}</p>
      <BookLegend />
    </div>
  );
}

function BookLegend() {
  const [query, setQuery] = useState('');
  const rows = showsLxxBookNames() ? filterLxxBookNameRows(query) : filterLxxBooks(query);
  return (
    <>
      <label>
        Buch oder Abkürzung suchen
        <input
          type="search"
          className="field"
          value={query}
          placeholder="Zum Beispiel 1Kgt, Par oder Mose"
          onChange={(event) => setQuery(event.target.value)}
        />
      </label>
      <dl className="lxx-book-legend">
        {rows.map(([abbreviation, name]) => (
          <div key={abbreviation}>
            <dt>{abbreviation}</dt>
            <dd>{name}</dd>
          </div>
        ))}
      </dl>
      {rows.length === 0 && <p role="status">Keine passende Abkürzung gefunden.</p>}
    </>
  );
}
