import type { ReactNode } from 'react';
import { config } from '../../core/config.ts';
import { editionInfo, editionYear } from '../../core/edition-info.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { rewriteLegacyProductName } from '../../store/updates/product-name.ts';
import { Libraries } from './Libraries.tsx';

/** Where all that the app shows comes from, and under which terms. */
export function SourcesAndLicenses({ pack }: { pack: TextPack }) {
  const { name, attribution, license } = pack.source;
  const shownName = rewriteLegacyProductName(name);
  return (
    <dl className="sources">
      <Source label="NT-Text und Studiennotizen">
        {neutralStatements.get(shownName) ?? shownName}.{' '}
        {neutralStatements.get(attribution) ?? attribution}
      </Source>
      <Source label="Nutzungshinweis">{license}</Source>
      <Source label="So zitierst du diese Ausgabe">{describeEdition(pack)}</Source>
      <Source label="Griechisches Neues Testament">
        Beim Übersetzen verglichen: Eberhard Nestle, Novum Testamentum Graece (1904), gemeinfrei.
      </Source>
      <Source label="LXX">
        Griechische Textgrundlage: H. B. Swete (1909–1930), bei Jesaja R. R. Ottley (1904), einzelne
        Verse und Wörter L. C. L. Brenton (1851), alle gemeinfrei; OG und Theodotion, wo angegeben.
        Verszählung nach Rahlfs 1935. Deutsche Wiedergaben: Brevanto NT.
      </Source>
      <Source label="Abschrift der LXX">
        Der Text von Swete folgt der Abschrift des Projekts Open Greek and Latin, Lizenz{' '}
        <OutsideLink href="https://creativecommons.org/licenses/by-sa/4.0/deed.de">
          CC BY-SA 4.0
        </OutsideLink>
        . Schreibfehler der Abschrift sind berichtigt; der griechische Wortlaut steht unter
        derselben Lizenz.
      </Source>
      <Source label="Historische Schriften">
        Henoch, Barnabas und 1. Clemens: Ausgabe, Herkunft und Nutzungshinweise stehen bei der
        jeweiligen Schrift unter „Studium“.
      </Source>
      <Source label="Schrift der Dokumente">
        Gentium Book Plus von SIL International, SIL Open Font License 1.1.
      </Source>
      <Source label="Bilder und Grafiken">
        Eigene Zeichnungen und Schaubilder von Brevanto NT. Sie machen anschaulich, wovon der Text
        spricht, und zeigen keine nachgewiesenen Gegenstände der Antike.
      </Source>
      <Source label="Kartendaten">
        Auswahl, Beschriftung und Darstellung der Karten: Brevanto NT. Wo ein Ort lag, ist nicht
        immer sicher; das steht dann bei der Karte. Küsten: Natural Earth. Höhen: SRTM30 der NASA.
        Beide Datensätze sind gemeinfrei. Kleine Täler sind frei ergänzt.
      </Source>
      {config.outsideLinks.manuscriptCollation && (
        <Source label="CNTR">
          Externe Vergleichslinks zu SN1. CNTR unterstützt oder verantwortet diese App nicht.
        </Source>
      )}
      <Source label="Software">
        <Libraries />
      </Source>
    </dl>
  );
}

/** Name, revision and year; of other people's editions we don't know the year. */
function describeEdition({ id, revision, title }: TextPack): string {
  const isOurs = id === editionInfo.id && revision === editionInfo.revision;
  const edition = [rewriteLegacyProductName(title), `Revision ${revision}`, isOurs && editionYear];
  return `${edition.filter(Boolean).join(', ')}.`;
}

/** Text packs from the time before the edition had its name speak of persons. */
const neutralStatements = new Map([
  ['Ebrins vollständige Brevanto-NT-Studienausgabe', 'Brevanto NT – Studienausgabe'],
  [
    'Von Ebrin bereitgestellte und zur Verwendung in seiner App freigegebene deutsche NT-Texte und Studiennotizen.',
    'Deutsche Übersetzung des Neuen Testaments mit redaktionellen Studiennotizen.',
  ],
]);

function Source({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div>
      <dt>{label}</dt>
      <dd>{children}</dd>
    </div>
  );
}

/** Opens beside the app and doesn't say where the reader comes from. */
export function OutsideLink({ href, children }: { href: string; children: ReactNode }) {
  return (
    <a href={href} target="_blank" rel="noopener noreferrer">
      {children}
    </a>
  );
}
