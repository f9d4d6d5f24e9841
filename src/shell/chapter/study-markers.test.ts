import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { studyKindRows } from '../../core/study-kinds.ts';

const theme = readFileSync(join(import.meta.dirname, '../../ui/theme.css'), 'utf8');

test.each(studyKindRows.flatMap(([, { className }]) => className ?? []))(
  'markers of the class %s have a colour by day and by night',
  (className) => {
    const rule = new RegExp(`\\.${className} {\\s*--kind: var\\((--kind-\\w+)\\)`);
    const [, colour] = rule.exec(theme) ?? [];
    expect(colour).toBeDefined();
    expect(theme.split(`${colour}: `)).toHaveLength(3);
  },
);
