import { expect, test } from 'vitest';
import { config } from '../core/config.ts';
import { buildImprint } from './imprint.ts';

test('the imprint says nothing about settings that nobody has made', () => {
  const operator = {
    ...config.operator,
    displayName: 'Verlag Test',
    name: 'Erika Muster',
    email: '',
    country: 'Deutschland',
    mediaAuthority: 'Aufsicht',
    mediaAuthorityUrl: '',
  };
  expect(buildImprint(operator).map((line) => line.split(':')[0])).toEqual([
    'Angaben gemäß § 5 DDG sowie § 18 MStV.',
    'Anbieter und Betreiber',
    'Projekt',
    'Inhaltlich verantwortlich gemäß § 18 Abs. 2 MStV',
    'Sitzland des Angebots',
  ]);
});
