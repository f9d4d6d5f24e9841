import { isNativeApp } from '../ui/native-bridge.ts';

/** What fingers, mouse and keyboard can do. */
export function ControlsHelp() {
  return (
    <dl>
      <dt>Fenster vergrößern und schließen</dt>
      <dd>
        Ziehe den Griff am oberen Rand eines Studienfensters nach oben oder unten. Ziehst du ihn
        ganz nach unten und lässt los, schließt sich das Fenster. Das X und der Knopf für das
        Vollbild bleiben nutzbar. Auch die Maus kann ziehen, und die Pfeiltasten bewegen den
        ausgewählten Griff.
      </dd>
      <dt>Weiter- und zurückblättern</dt>
      <dd>
        Wische nach links zum nächsten und nach rechts zum vorigen Eintrag. Ist „Nur SN1“, „Nur
        SN2“, „Nur Q1“, „Nur B1“, „Nur LXX“ oder „Nur Textfrage“ gewählt, blätterst du innerhalb
        dieser Sammlung, auch im großen Bildfenster. Sonst bleibst du in der geöffneten Ansicht oder
        wechselst das Kapitel. Die Pfeile bleiben nutzbar, und lange Notizen haben eigene
        Seitenpfeile.
      </dd>
      <dt>LXX-Bezüge auswählen</dt>
      <dd>
        Unter „Nur LXX“ wählst du „Alle“, „AT-Zitat“, „Anspielung“ oder „Parallele“ und begrenzt die
        Sammlung auf ein Kapitel, ein Buch oder alle Bücher. Mögliche Parallelen bleiben als solche
        gekennzeichnet. Noch nicht zugeordnete Bezüge findest du unter „Alle“.
      </dd>
      <dt>Mit zwei Fingern zoomen</dt>
      <dd>
        Ziehe zwei Finger auseinander oder zusammen, um Bibeltext, Vergleichstexte, Bilder und
        PDF-Seiten zu vergrößern oder zu verkleinern. Auf vergrößerten Bildern und PDF-Seiten
        verschiebt ein Wischen den Ausschnitt. Die Höhe des Fensters ändert sich dabei nicht.
      </dd>
      <dt>Text lesen und auswählen</dt>
      <dd>
        Scrolle im Inhalt, ohne den Griff zu berühren. Ein Tipp auf einen Vers hebt ihn hervor, ein
        zweiter nimmt das zurück. Über die Versnummer kannst du kopieren, teilen und eigene Notizen
        schreiben.
        {!isNativeApp() &&
          ' In einem breiten Browserfenster führen „Studium“ und „Mehr“ zum „Studienplatz“. Dort stehen Suche, Notizen und Vergleiche neben dem Text, und du kannst sie als Word- oder PDF-Datei mitnehmen.'}
      </dd>
    </dl>
  );
}
