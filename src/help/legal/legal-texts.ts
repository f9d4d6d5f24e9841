import type { AppConfig } from '../../core/config.ts';

export interface LegalSection {
  title: string;
  paragraphs: string[];
}

/**
 * The legal texts as the operator's settings allow them. What a setting is missing for is left out,
 * down to the half of a sentence: half a statement would be a false one.
 */
export function buildLegalSections(config: AppConfig): LegalSection[] {
  return [
    { title: 'Impressum', paragraphs: imprint(config) },
    {
      title: 'Datenschutzerklärung',
      paragraphs: privacy(config).map((text, index) => `${index + 1}. ${text}`),
    },
    { title: 'Nutzungsbedingungen', paragraphs: terms(config) },
  ];
}

function imprint({ operator }: AppConfig): string[] {
  const { name, displayName, project, email, country } = operator;
  const { addressLines, mediaAuthority, mediaAuthorityUrl } = operator;
  if (!displayName) return ['In dieser Fassung der App ist kein Anbieter eingetragen.'];
  return existing([
    'Angaben gemäß § 5 DDG sowie § 18 MStV.',
    `Anbieter und Betreiber: ${displayName}.`,
    project &&
      `Projekt: ${project}. Privates, derzeit nicht kommerzielles Angebot; es besteht aktuell kein Unternehmen und kein Gewerbe für dieses Projekt.`,
    email && `Kontakt: E-Mail ${email}.`,
    name &&
      `Inhaltlich verantwortlich gemäß § 18 Abs. 2 MStV: ${joined([name, addressLines.length > 0 && 'Anschrift wie oben'])}.`,
    country && `Sitzland des Angebots: ${country}.`,
    mediaAuthority &&
      `Zuständige Landesmedienanstalt / Medienaufsicht: ${joined([mediaAuthority, mediaAuthorityUrl])}`,
  ]);
}

function privacy({ operator, updateChannel }: AppConfig): string[] {
  const { name, email, addressLines, hostingProvider, supervisoryAuthority } = operator;
  return existing([
    name &&
      sentences([
        `Verantwortlich für die Verarbeitung personenbezogener Daten: ${joined([name, email && `E-Mail ${email}`])}.`,
        addressLines.length > 0 && 'Die vollständige Postanschrift steht im Impressum.',
      ]),
    sentences([
      hostingProvider && `Die öffentliche Website liegt bei ${hostingProvider}.`,
      'Wer Brevanto NT im Browser aufruft, überträgt dabei technische Daten an den Server: IP-Adresse, Datum und Uhrzeit, angeforderte Datei, Datenmenge, zuvor besuchte Seite, Browser und Betriebssystem.',
      'Ohne sie lässt sich keine Seite ausliefern und kein Angriff abwehren; Rechtsgrundlage ist Art. 6 Abs. 1 Buchst. f DSGVO.',
      'Sie werden gelöscht, sobald sie dafür nicht mehr gebraucht werden.',
    ]),
    'Die Website setzt keine Cookies für Auswertung, Werbung oder Marketing. Sie lädt von sich aus keine fremden Schriften und keine Inhalte fremder Dienste. Deshalb fragt auch kein Banner nach einer Einwilligung.',
    email &&
      'Schreibst du eine E-Mail, werden deine Adresse und deine Nachricht verarbeitet, um dir zu antworten. Rechtsgrundlage ist Art. 6 Abs. 1 Buchst. f DSGVO, bei Anfragen zu einem Vertrag Buchst. b. Gelöscht wird beides, sobald die Sache erledigt ist und das Gesetz keine längere Aufbewahrung verlangt.',
    'Links zu anderen Websites, etwa zu einem Vergleich von Handschriften, öffnen sich nur, wenn du sie antippst. Ab dann ist der Anbieter der anderen Website verantwortlich. Eingebettete Inhalte sozialer Netzwerke und fremde Videoplayer gibt es nicht.',
    'Leseposition, Einstellungen, Notizen, Markierungen und Lesezeichen stehen nur auf deinem Gerät. Es gibt keine Benutzerkonten, keinen Abgleich über das Internet, keine Werbung, keine Auswertung deines Verhaltens, keinen Newsletter und keine Push-Nachrichten. Deine Daten bleiben, bis du sie in der App löschst, die Daten der App oder der Website entfernst oder die App deinstallierst.',
    'Eine Sicherung wird nur geschrieben, wenn du es ausdrücklich willst. Beim Teilen geht nur das weiter, was du ausgewählt hast, eine eigene Notiz nur, wenn du sie eigens auswählst. Eine Fehlermeldung sendet die App nie von selbst.',
    updateChannel.enabled
      ? `Neue Texte sucht die App nur, wenn du es erlaubst. Dann fragt sie bei ${new URL(updateChannel.manifestUrl).host} nach und überträgt, was dafür technisch nötig ist, nie aber Notizen, Lesezeichen oder deine Leseposition.`
      : 'Diese Fassung der App fragt nirgends nach neuen Texten. Bevor sich das ändert, wird diese Erklärung ergänzt.',
    sentences([
      'Du hast das Recht auf Auskunft, Berichtigung, Löschung, Einschränkung der Verarbeitung und Datenübertragbarkeit, und du kannst der Verarbeitung widersprechen.',
      email && `Eine Nachricht an ${email} genügt.`,
    ]),
    sentences([
      'Du kannst dich außerdem bei einer Aufsichtsbehörde für den Datenschutz beschweren.',
      supervisoryAuthority && `Zuständig ist: ${supervisoryAuthority}.`,
    ]),
    'Das Angebot richtet sich nicht eigens an Kinder. Bevor Benutzerkonten, ein Abgleich, Auswertungen, Werbung, Spenden, ein Newsletter, Push-Nachrichten, Formulare oder andere Dienste im Internet dazukommen, wird diese Erklärung überarbeitet.',
  ]);
}

function terms({ operator: { name }, productSiteAddress }: AppConfig): string[] {
  return [
    'Brevanto NT ist eine App zum Lesen und zum textkritischen Studium des Neuen Testaments. Ihre Inhalte sind für deine persönliche Information und dein eigenes Studium da.',
    '„Grundtextnah“ nennt den Ansatz dieser Ausgabe, der in der App beschrieben ist. Nicht jede Frage des griechischen Textes ist damit entschieden. Hinweise, andere Übersetzungen und Studiennotizen sind als solche gekennzeichnet.',
    `Fehler und Lücken sind möglich. Melde sie gern über „Fehler melden“${productSiteAddress && ' oder über die Support-Seite'}. Einen Anspruch darauf, dass die App jederzeit verfügbar, fehlerfrei oder vollständig ist, gibt es nicht.`,
    'Was du selbst einträgst, steht nur auf deinem Gerät. Sichere es regelmäßig: Wenn die Daten der App gelöscht werden oder du sie deinstallierst, kann es verloren gehen.',
    sentences([
      name &&
        `${name} erklärt, die Veröffentlichungsrechte an den eigenen Texten des Neuen Testaments, den redaktionellen Notizen, den deutschen Wiedergaben der LXX und den Studienbildern zu besitzen.`,
      `${name ? 'Diese Inhalte' : 'Die eigenen Texte, Notizen und Bilder dieser Ausgabe'} dürfen ohne Erlaubnis weder als vollständige Ausgabe weitergegeben noch gewerblich genutzt werden. Was das Gesetz immer erlaubt, vor allem das Zitieren, bleibt unberührt.`,
    ]),
    'Fremde Inhalte, Quellen und frei lizenzierte Daten darfst du zu den Bedingungen nutzen, die bei ihnen genannt sind. Dass sie genannt sind, heißt nicht, dass ihre Anbieter für diese App verantwortlich sind oder sie empfehlen.',
    'Links zu anderen Websites sind ein zusätzliches Mittel zum Nachprüfen. Für deren Inhalt, Erreichbarkeit und Datenschutz sind die jeweiligen Betreiber verantwortlich.',
    'Es gilt deutsches Recht, soweit nicht zwingende Regeln zum Schutz von Verbrauchern vorgehen. Ist eine Bestimmung unwirksam, gelten die übrigen weiter.',
  ];
}

type Text = string | false;

function existing(texts: Text[]): string[] {
  return texts.filter((text) => text !== false && text !== '') as string[];
}

const sentences = (texts: Text[]) => existing(texts).join(' ');
const joined = (texts: Text[]) => existing(texts).join(', ');
