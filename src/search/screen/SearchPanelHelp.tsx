/*
 * Shows the folding help text of the search panel, fitted to what the panel is searching. Whether
 * it is open is part of the panel's settings: a click toggles the element, the toggle handler
 * compares that with the settings, and just a real difference goes to panel.show. The panel state
 * also picks one of two explanations of word matching and whether copying is said to take a
 * passage or a verse.
 */
import type { SearchPanelState } from './use-search-panel.ts';

/**
 * Fixed wording that is not derived from the settings. A change to word matching, to the preview
 * of the last word or to its minimum of three characters must be carried over here by hand.
 */
const wholeWords =
  '„Schwert Mund“ findet beide vollständigen Wörter im selben Vers – Reihenfolge egal. Exakte Treffer enthalten vollständige Wörter: „lief“ findet nicht „lieferst“, „aus“ nicht „aussehen“. „Exakte Wortgruppe“ sucht die vollständigen Wörter unmittelbar hintereinander in der eingegebenen Reihenfolge. Wenn noch kein exakter Treffer vorliegt, ergänzt eine Vorschau bei mehreren Suchwörtern das letzte Wort ab drei Zeichen, zum Beispiel „Gestalt angenom“. Die übrigen Wörter und gewählten Filter bleiben maßgeblich. Eigene Notizen werden nach vollständigen Wörtern durchsucht, einschließlich der zugehörigen Versangabe und des gespeicherten Zitats.';

/**
 * Differs from the text above in letting each typed word be a mere beginning, not just the last
 * one in a preview. The exact phrase asks for whole words in both.
 */
const wordStarts =
  'Wortanfänge ab drei Zeichen genügen, etwa „Gestalt angenom“. Alle eingegebenen Wörter müssen im durchsuchten Text vorkommen; ihre Reihenfolge ist egal. Das gilt für Bibeltext, Studiennotizen und eigene Notizen. „Exakte Wortgruppe“ sucht dagegen vollständige Wörter unmittelbar hintereinander.';

export function SearchPanelHelp({ panel }: { panel: SearchPanelState }) {
  return (
    <details
      className="search-help"
      open={panel.settings.helpOpen}
      onToggle={({ currentTarget: { open } }) => {
        // It also toggles when it is drawn open, which must not end the return to the last place.
        if (open !== panel.settings.helpOpen) panel.show({ helpOpen: open });
      }}
    >
      <summary>So funktioniert die Suche</summary>
      <p>{panel.isEdgeNotesSearch ? wordStarts : wholeWords}</p>
      <p>
        Die intelligente Suche sortiert Stellen nach der Übereinstimmung vollständiger Suchwörter.
        Bei längeren Sätzen dürfen einzelne Wörter fehlen. Sie erweitert nicht auf ähnlich
        geschriebene Wörter und läuft offline.
      </p>
      <p>
        „Nach Bedeutung“ ist eine eigene Offline-Themensuche. Sie ordnet bekannte Themen aus deiner
        Eingabe ausgewählten Bibelstellen zu. Die Vorschläge müssen deine Wörter nicht enthalten.
        Das erkannte Thema wird angezeigt; lies die Stelle im Zusammenhang. Nicht jedes Thema und
        nicht jede Frage wird erkannt.
      </p>
      <p>
        „Mt 5,4“ öffnet einen Vers, „Mt 5:5–20“ einen Abschnitt, „Röm 8“ das ganze Kapitel und „Heb“
        Kapitel 1. LXX-Adressen finden die vorhandenen Auszüge.
      </p>
      <p className="search-note">
        Tippe auf die Versangabe oder den Text, um die Stelle im Kapitel zu öffnen. „Vergleichen“
        stellt den Treffer deiner aktuellen Lesestelle gegenüber. „Kopieren“ übernimmt{' '}
        {panel.passage ? 'den vollständigen Abschnitt' : 'den ganzen Vers'} mit Bibelstelle.
        Einzelne Textteile kannst du mit der Maus markieren oder am Handy länger berühren.
      </p>
    </details>
  );
}
