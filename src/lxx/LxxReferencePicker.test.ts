import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { type PassageKind, provideEditionRows } from '../review/edition-rows.ts';
import { LxxReferencePicker } from './LxxReferencePicker.tsx';

test.each<[PassageKind, string]>([
  ['citation', 'AT/LXX-Stelle Genesis 6,2 AT-Zitat öffnen'],
  ['possible-parallel', 'AT/LXX-Stelle Genesis 6,2 öffnen'],
])('a marker is named after what it shows: %s', (kind, name) => {
  provideEditionRows({ passages: [['jud-1-6 Gen 6:2', { kind }]] });
  const entries = [{ reference: 'Gen 6:2', verseId: 'jud-1-6' }];
  const markup = renderToStaticMarkup(createElement(LxxReferencePicker, { entries }));
  expect(markup).toContain(`aria-label="${name}"`);
});
