import { BookOpen } from 'lucide-react';
import { useRef, useState } from 'react';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogTitle,
} from '../../ui/Dialog.tsx';
import { InfoCard } from '../InfoCard.tsx';
import { LxxBackgroundSection } from './LxxBackgroundSection.tsx';
import './about.css';

/** What this edition is, why it carries its name and how its text was established. */
export default function AboutTranslation() {
  const [open, setOpen] = useState(false);
  const title = useRef<HTMLHeadingElement>(null);
  return (
    <InfoCard
      title="Über Brevanto NT"
      line="Was zeichnet Brevanto NT aus und warum trägt diese Studienübersetzung ihren Namen?"
    >
      <button type="button" className="button" onClick={() => setOpen(true)}>
        <BookOpen aria-hidden size={18} /> Ansatz & Hintergrund öffnen
      </button>
      <Dialog open={open} onOpenChange={setOpen}>
        <DialogContent className="about-dialog" initialFocus={title}>
          <DialogTitle ref={title} tabIndex={-1}>
            Über Brevanto NT
          </DialogTitle>
          <article className="dialog-scroll">
            <DialogDescription>
              Name, Übersetzungsansatz und textkritischer Hintergrund der Studienausgabe.
            </DialogDescription>
            <Edition />
            <LxxBackgroundSection />
            <TextHistory />
            <Comparing />
          </article>
          <div className="dialog-actions">
            <DialogClose className="button button-primary">Schließen</DialogClose>
          </div>
        </DialogContent>
      </Dialog>
    </InfoCard>
  );
}

function Edition() {
  return (
    <>
      <h3>Brevanto NT · Studienplattform</h3>
      <p>
        Neben dem Bibeltext findest du hier Erklärungen zu Handschriften und Sprache, verwandte
        Stellen, die Bezüge zum Alten Testament und Platz für deine eigenen Notizen.
      </p>
      <p>
        In der installierten App ist alles auch ohne Internet da. Deshalb braucht sie mehr
        Speicherplatz als eine App, die nur den Bibeltext enthält.
      </p>
      <h3>Warum „Brevanto NT“?</h3>
      <p className="about-lead">
        Der Name steht für eine deutsche, textkritische Studienübersetzung. Sie gibt den
        überlieferten griechischen Text genau und verständlich wieder. Vertraute kirchliche Begriffe
        übernimmt sie nicht ungeprüft, sondern erklärt sie vom Griechischen her.
      </p>
      <p>
        Wo der griechische Text unsicher ist oder eine Stelle sich anders übersetzen lässt, steht
        das dabei. Du siehst also nicht nur das Ergebnis, sondern auch, was zur Wahl stand.
      </p>
      <p>
        Der Haupttext soll sich gut lesen lassen, die Notizen sind zum Nachprüfen da. Die Ausgabe
        wird weiter durchgesehen und ist keine endgültige Fassung.
      </p>
    </>
  );
}

function TextHistory() {
  return (
    <>
      <h3>Hintergrund: Wie entsteht der Text unserer Bibel?</h3>
      <p className="about-lead">
        Die Originale der biblischen Schriften sind verloren. Geblieben sind Tausende Abschriften,
        und keine gleicht der anderen ganz.
      </p>
      <p>
        Eine jüngere Handschrift kann den besseren Text haben als ein älterer Papyrus, wenn sie auf
        eine gute Vorlage zurückgeht. Deshalb wählen heutige kritische Ausgaben an jeder Stelle neu.
        Darin unterscheiden sie sich vom Textus Receptus, dem gedruckten Text des 16. Jahrhunderts,
        der auf wenigen späten Handschriften beruht.
      </p>
      <h3>1. Das Prinzip der „Kopier-Kette“ (Genealogie)</h3>
      <p>
        Jede Handschrift ist von einer anderen abgeschrieben. Fehler wandern dabei mit. Zwei
        gedachte Beispiele zeigen, warum das Alter allein nicht genügt:
      </p>
      <ul>
        <li>
          <b>Der frühe, aber ungenaue Zeuge:</b> Jemand schreibt um das Jahr 200 in Eile ab und
          lässt Wörter aus. Seine Abschrift ist alt, aber fehlerhaft.
        </li>
        <li>
          <b>Der spätere, aber sorgfältige Zeuge:</b> Jemand schreibt um das Jahr 900 genau ab, und
          zwar von einer sehr alten, guten Vorlage. Seine Abschrift ist jung, ihr Text aber alt.
        </li>
      </ul>
      <p>
        💡 Kurz gesagt: Es zählt nicht nur, wie alt eine Handschrift ist, sondern auch, wie gut die
        Kette war, an deren Ende sie steht.
      </p>
      <h3>2. Unterschiedliche Formen der Textüberlieferung</h3>
      <p>
        Handschriften, die oft denselben Wortlaut haben, fasst man zu Gruppen zusammen. Zwei davon
        begegnen dir in den Notizen besonders häufig.
      </p>
      <h4>Die sogenannte alexandrinische Überlieferung</h4>
      <p>
        Zu ihr zählt man den Papyrus 75 und die großen Bibelhandschriften 01 (Sinaiticus) und 03
        (Vaticanus) aus dem 4. Jahrhundert.
      </p>
      <ul>
        <li>
          <b>Bedeutung:</b> Ihr Text ist meist knapp und wirkt wenig geglättet.
        </li>
        <li>
          <b>Status in der Forschung:</b> Sie hat in den meisten kritischen Ausgaben großes Gewicht,
          wird aber nicht an jeder Stelle bevorzugt.
        </li>
      </ul>
      <h4>Die sogenannte westliche Überlieferung</h4>
      <p>
        Ihr bekanntester Zeuge ist die Handschrift 05 (Bezae) mit griechischem und lateinischem
        Text. Auch viele altlateinische Übersetzungen gehören hierher.
      </p>
      <ul>
        <li>
          <b>Bedeutung:</b> Ihr Text umschreibt und ergänzt gern, vor allem in der
          Apostelgeschichte.
        </li>
        <li>
          <b>Status in der Forschung:</b> Sie ist sehr alt. Ob sie einen einheitlichen Ursprung hat,
          ist umstritten; ihre Lesarten werden einzeln geprüft.
        </li>
      </ul>
      <h3>Warum der Textus Receptus nicht die Grundlage heutiger kritischer Ausgaben ist</h3>
      <p>
        1516 erschien in Basel das griechische Neue Testament des Erasmus. Er hatte dafür nur
        wenige, meist späte Handschriften zur Hand. Für die letzten Verse der Offenbarung fehlte ihm
        die Vorlage ganz; er übersetzte sie aus dem Lateinischen zurück.
      </p>
      <p>
        Spätere Drucke folgten ihm weitgehend. „Textus Receptus“, der allgemein angenommene Text,
        heißt diese Form seit einem Druck von 1633.
      </p>
      <ul>
        <li>
          <b>Breitere Vergleichsgrundlage:</b> Seitdem sind viele ältere Handschriften gefunden und
          erschlossen worden.
        </li>
        <li>
          <b>Einzelstellen statt pauschaler Vorrang:</b> Keine Handschrift und keine Gruppe hat
          immer recht.
        </li>
        <li>
          <b>Nachvollziehbare Textentscheidungen:</b> Wer einen Wortlaut wählt, nennt die Zeugen und
          die Gründe.
        </li>
      </ul>
      <p>
        Das macht den Textus Receptus nicht wertlos. An den allermeisten Stellen sagt er dasselbe
        wie die heutigen Ausgaben.
      </p>
    </>
  );
}

function Comparing() {
  return (
    <>
      <h3>3. Hilfen beim Vergleich unterschiedlicher Wortlaute</h3>
      <p>
        Wo Handschriften auseinandergehen, fragt man, welcher Wortlaut die anderen am besten
        erklärt. Zwei Fragen helfen oft weiter. Regeln, die immer gelten, sind sie nicht.
      </p>
      <h4>A: Könnte der längere Wortlaut durch eine Ergänzung entstanden sein?</h4>
      <p>
        Wer abschreibt, ergänzt leicht etwas Vertrautes, etwa aus einem anderen Evangelium. Es kann
        aber auch eine Zeile übersprungen worden sein; dann ist der kürzere Text der fehlerhafte.
      </p>
      <h4>B: Könnte der leichtere Wortlaut eine sprachliche Glättung sein?</h4>
      <p>
        Ein sperriger Ausdruck wird eher geglättet als ein glatter sperrig gemacht. Ergibt der
        schwierigere Wortlaut aber gar keinen Sinn, ist er vielleicht nur ein Schreibfehler.
      </p>
      <h3>Wie unsere Bibel-App damit umgeht</h3>
      <p>
        Der Haupttext wägt die überlieferten Wortlaute Stelle für Stelle ab. Das Alter einer
        Handschrift allein entscheidet nichts.
      </p>
      <p>
        Die Notizen mit dem Zeichen SN1 nennen abweichende Lesarten und die Gründe der Entscheidung.
        So kannst du selbst urteilen.
      </p>
    </>
  );
}
