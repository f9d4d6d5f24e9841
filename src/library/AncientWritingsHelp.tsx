import { config } from '../core/config.ts';

const { enochManuscript, letterOfBarnabas, letterOfClement, councils } = config.outsideLinks;

const sources = [
  { label: 'Israel Museum: Henoch-Handschrift aus Qumran', url: enochManuscript },
  { label: 'American Bible Society: Barnabasbrief', url: letterOfBarnabas },
  {
    label: 'Eusebius, Kirchengeschichte III,16 und III,38: Clemensbrief',
    url: letterOfClement,
  },
  { label: 'Datierung der Konzile: Nicäa und Konstantinopel', url: councils },
].filter(({ url }) => url);

/** Why the app brings writings that are no part of the New Testament. */
export function AncientWritingsHelp() {
  return (
    <details className="ancient-writings-help">
      <summary>Warum lesen wir Henoch, Barnabas und Clemens?</summary>
      <p>
        Diese alten Schriften zeigen, was man im Judentum und in der frühen Kirche dachte, wie man
        die Schrift auslegte und wie Gemeinden lebten. Sie entstanden vor den Konzilen von Nicäa
        (325) und Konstantinopel (381). So lässt sich die frühere Überlieferung mit dem vergleichen,
        was später daraus wurde.
      </p>
      <ul>
        <li>
          <strong>1. Henoch:</strong> eine Sammlung jüdischer Schriften, deren Hauptteile älter sind
          als das Neue Testament. Aramäische Handschriften aus Qumran belegen ihr Alter. Judas 14–15
          greift 1. Henoch 1,9 auf; andere Aussagen des Buches bestätigt das nicht.
        </li>
        <li>
          <strong>Barnabasbrief:</strong> ein frühes Zeugnis der Kirche, meist zwischen dem Jahr 70
          und dem frühen zweiten Jahrhundert angesetzt. Er deutet die Schrift stark bildlich. Ob er
          von Barnabas stammt, dem Begleiter des Paulus, ist unsicher.
        </li>
        <li>
          <strong>Erster Clemensbrief:</strong> ein Brief der Gemeinde in Rom an die in Korinth,
          meist gegen Ende des ersten Jahrhunderts angesetzt und nach der Überlieferung von Clemens
          von Rom. Er wurde früh viel gelesen. Es geht um Streit in der Gemeinde, um Ordnung und
          darum, füreinander einzustehen.
        </li>
      </ul>
      <p>
        <strong>Was begründet Vertrauen?</strong> Alte Handschriften, frühe Erwähnungen und der
        Vergleich unabhängiger Quellen machen diese Texte zu wertvollen historischen Zeugen. Ihr
        Alter verbürgt weder, dass sie fehlerlos sind, noch, dass sie von Aposteln stammen.
        Überlieferung, Datierung und Aussage sind jeweils für sich zu beurteilen. Die App bietet sie
        als ergänzende Quellen an; sie ersetzen keines der 27 Bücher des Neuen Testaments. Ob sie
        zur Bibel gehören, sehen die Überlieferungen verschieden.
      </p>
      {sources.length > 0 && (
        <details>
          <summary>Quellen und Einordnung nachlesen</summary>
          {sources.map(({ label, url }) => (
            <a key={url} href={url} target="_blank" rel="noopener noreferrer">
              {label}
            </a>
          ))}
        </details>
      )}
    </details>
  );
}
