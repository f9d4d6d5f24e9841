import { useId } from 'react';
import { lxxPreferenceIntro } from '../../lxx/vocabulary.ts';
import { ComparisonTable } from './ComparisonTable.tsx';
import { lxxEvidenceComparisons } from './comparisons.ts';

/** Why the Greek Old Testament comes first here, with the places that show it. */
export function LxxBackgroundSection() {
  const heading = useId();
  const count = lxxEvidenceComparisons.length;
  return (
    <section aria-labelledby={heading}>
      <h3 id={heading}>Warum die Septuaginta in Brevanto NT die erste Wahl ist</h3>
      <p>{lxxPreferenceIntro}</p>
      <p>
        Ausgangspunkt ist das Neue Testament selbst. Viele seiner Zitate haben den Wortlaut der
        Septuaginta (LXX), und oft lautet er anders als im masoretischen Text (MT), der
        überlieferten hebräischen Bibel.
      </p>
      <p>
        Die meisten deutschen Bibeln übersetzen das Alte Testament aus dem Hebräischen. Wer dort
        nachschlägt, findet manches, was das Neue Testament anführt, nicht in derselben Form wieder.
      </p>

      <h4>Wie die Septuaginta entstand und wie alt sie ist</h4>
      <p>
        Im 3. Jahrhundert vor Christus lebten in Ägypten viele Juden, deren Alltagssprache
        Griechisch war. Für sie wurden zuerst die fünf Bücher Mose übersetzt, wahrscheinlich in
        Alexandria.
      </p>
      <p>
        Der Aristeasbrief, eine jüdische Schrift wohl aus dem 2. Jahrhundert vor Christus, erzählt
        von 72 Übersetzern. Daher kommt der Name: „Septuaginta“ heißt siebzig. Als Bericht über
        wirkliche Ereignisse gilt die Erzählung heute nicht.
      </p>
      <p>
        Die übrigen Bücher folgten nach und nach, die meisten bis zur Zeit des Neuen Testaments.
        Manche wurden gleich auf Griechisch geschrieben.
      </p>
      <p>
        Die ältesten erhaltenen Papyrusstücke stammen aus dem 2. Jahrhundert vor Christus, die
        großen Handschriften mit fast der ganzen Bibel aus dem 4. und 5. Jahrhundert nach Christus.
      </p>
      <p>
        Der MT erhielt seine Vokalzeichen erst im frühen Mittelalter; seine älteste vollständige
        Handschrift ist gut tausend Jahre alt. Sein Konsonantentext ist viel älter. Die Funde vom
        Toten Meer zeigen beides nebeneinander: hebräische Rollen, die dem MT gleichen, und andere,
        die mit der LXX übereinstimmen.
      </p>

      <h4>Warum der Unterschied für das Neue Testament wichtig ist</h4>
      <p>
        In den Evangelien und bei Paulus stehen Schriftworte oft so, wie die LXX sie hat. Manchmal
        hängt ein Gedanke gerade an dem Wort, das im MT anders lautet.
      </p>
      <p>
        Die folgenden {count} Vergleiche zeigen solche Stellen: was die LXX sagt, was der MT sagt
        und was das Neue Testament daraus macht.
      </p>
      <details className="help-legend">
        <summary>{count} Textvergleiche ansehen: Neues Testament · LXX · MT</summary>
        <p>
          Verglichen werden ausgewählte Wortlaute, keine ganzen Verse. Wo das Neue Testament in dem
          genannten Punkt übereinstimmt, muss nicht das ganze Zitat Wort für Wort gleich sein.
        </p>
        <ComparisonTable />
      </details>

      <h4>Unterschiede sichtbar machen — nicht verdecken</h4>
      <p>
        Die Beispiele zeigen nicht, dass ein Text recht hat und der andere nicht. Sie zeigen,
        welchen Text die Schreiber des Neuen Testaments vor Augen hatten.
      </p>
      <p>
        In Apostelgeschichte 15 sagt Jakobus mit Amos 9, dass die übrigen Menschen den Herrn suchen
        sollen. Im MT steht an dieser Stelle, dass Israel den Rest Edoms in Besitz nimmt. Wer nur
        den MT kennt, versteht kaum, wie der Vers auf die Frage der Versammlung antwortet.
      </p>
      <p>
        Die Wortpaare der Tabelle sind also nicht austauschbar. Schlag sie ruhig nach und prüfe
        selbst.
      </p>

      <h4>Unsere Entscheidung für Brevanto NT</h4>
      <p className="about-lead">
        Bei Bezügen zum Alten Testament zeigt Brevanto NT zuerst die LXX. Der MT bleibt wichtig und
        wird genannt, wo der Unterschied für das Verständnis zählt.
      </p>
      <p>
        Der griechische Text der LXX und seine deutsche Wiedergabe stehen direkt neben der Stelle
        des Neuen Testaments.
      </p>
      <p>
        Dahinter steht ein einfacher Grundsatz: Ein Zitat versteht man am besten mit dem Text, aus
        dem es stammt.
      </p>
      <p>
        <small>
          Griechische Textgrundlage: Septuaginta nach H. B. Swete (1909–1930), bei Jesaja nach R. R.
          Ottley (1904); Verszählung nach Rahlfs 1935.
        </small>
      </p>
    </section>
  );
}
