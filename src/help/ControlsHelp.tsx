import { isNativeReader } from '../core/native-reader.ts';

/** What fingers, mouse and keyboard can do; the phone app has more gestures than the page. */
export function ControlsHelp() {
  const native = isNativeReader();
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
        {native
          ? 'Wische nach links zum nächsten und nach rechts zum vorigen Eintrag. Ist „Nur SN1“, „Nur SN2“, „Nur Q1“, „Nur B1“, „Nur LXX“ oder „Nur Textfrage“ gewählt, blätterst du innerhalb dieser Sammlung, auch im großen Bildfenster. Sonst bleibst du in der geöffneten Ansicht oder wechselst das Kapitel. Die Pfeile bleiben nutzbar, und lange Notizen haben eigene Seitenpfeile.'
          : 'Wische nach links, um in der geöffneten Ansicht weiterzublättern, und nach rechts zurück: im Kapitel, in einer Stellenliste, einer Notiz, einem Vergleich, einem Bild oder einer PDF-Seite. Die Pfeile bleiben nutzbar.'}
      </dd>
      {native && (
        <>
          <dt>LXX-Bezüge auswählen</dt>
          <dd>
            Unter „Nur LXX“ wählst du „Alle“, „AT-Zitat“, „Anspielung“ oder „Parallele“ und begrenzt
            die Sammlung auf ein Kapitel, ein Buch oder alle Bücher. Mögliche Parallelen bleiben als
            solche gekennzeichnet. Noch nicht zugeordnete Bezüge findest du unter „Alle“.
          </dd>
        </>
      )}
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
      </dd>
    </dl>
  );
}
