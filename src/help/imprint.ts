import { config, type OperatorInfo } from '../core/config.ts';

/** The paragraphs of the imprint that the law asks for. */
export const imprintLines = buildImprint(config.operator);

/** A line whose settings are empty is left out, since half a statement would be a false one. */
export function buildImprint(operator: OperatorInfo): string[] {
  const { name, displayName, project, email, country, mediaAuthority, mediaAuthorityUrl } =
    operator;
  const lines: [text: string, ...settings: string[]][] = [
    ['Angaben gemäß § 5 DDG sowie § 18 MStV.'],
    [`Anbieter und Betreiber: ${displayName}.`, displayName],
    [
      `Projekt: ${project}. Privates, derzeit nicht kommerzielles Angebot; es besteht aktuell kein Unternehmen und kein Gewerbe für dieses Projekt.`,
      project,
    ],
    [`Kontakt: E-Mail ${email}.`, email],
    [`Inhaltlich verantwortlich gemäß § 18 Abs. 2 MStV: ${name}, Anschrift wie oben.`, name],
    [`Sitzland des Angebots: ${country}.`, country],
    [
      `Zuständige Landesmedienanstalt / Medienaufsicht: ${mediaAuthority}, ${mediaAuthorityUrl}`,
      mediaAuthority,
      mediaAuthorityUrl,
    ],
  ];
  return lines.filter(([, ...settings]) => settings.every(Boolean)).map(([text]) => text);
}
