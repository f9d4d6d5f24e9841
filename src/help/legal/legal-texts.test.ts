import { expect, test } from 'vitest';
import { type AppConfig, config } from '../../core/config.ts';
import { buildLegalSections } from './legal-texts.ts';

const filled: AppConfig = {
  ...config,
  operator: {
    name: 'Erika Muster',
    displayName: 'Verlag Test · Erika Muster',
    project: 'Brevanto NT',
    email: 'post@example.org',
    country: 'Deutschland',
    mediaAuthority: 'Medienaufsicht Test',
    mediaAuthorityUrl: 'https://aufsicht.example.org',
    secondContactUrl: 'https://kontakt.example.org',
    addressLines: ['Verlag Test', 'Musterweg 1', '12345 Musterstadt'],
    hostingProvider: 'Hosting Test, Serverweg 2, 12345 Musterstadt',
    supervisoryAuthority: 'Datenschutzaufsicht Test',
  },
  productSiteAddress: 'https://brevanto.example.org/',
};

test('with all settings made, each of them stands in the legal texts', () => {
  const [imprint, privacy, terms] = buildLegalSections(filled).map((part) => part.paragraphs);
  expect([imprint?.length, privacy?.length, terms?.length]).toEqual([7, 11, 8]);
  expect(privacy?.at(-1)).toMatch(/^11\. /);
  const { secondContactUrl, addressLines, ...inTheTexts } = filled.operator;
  const whole = JSON.stringify([imprint, privacy, terms]);
  for (const setting of Object.values(inTheTexts)) expect(whole).toContain(setting);
});

test('settings that nobody has made leave no trace', () => {
  const { operator } = filled;
  const none = Object.keys(operator).map((key) => [key, key === 'addressLines' ? [] : '']);
  const texts = buildLegalSections({
    ...filled,
    operator: { ...Object.fromEntries(none), project: operator.project },
    productSiteAddress: '',
  }).flatMap((part) => part.paragraphs);
  expect(texts[0]).toBe('In dieser Fassung der App ist kein Anbieter eingetragen.');
  expect(texts[1]).toMatch(/^1\. /);
  for (const text of texts) {
    expect(text).toMatch(/^\S.*[.]$/);
    expect(text).not.toMatch(/ {2}|undefined|false|: \.|Support-Seite/);
  }
});
