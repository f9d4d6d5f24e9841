import { expect, test } from 'vitest';
import { canonicalJson } from './canonical-json.ts';

test('writes equal values alike, whatever the order of their members', () => {
  const value = { references: [], referenceText: undefined, b: 1, a: [true, null, 'x\n„ä“'] };
  expect(canonicalJson(value)).toBe('{"a":[true,null,"x\\n„ä“"],"b":1,"references":[]}');
});

test('sorts by code units, as signed texts need it', () => {
  expect(canonicalJson({ references: 1, referenceText: 2, Z: 3 })).toBe(
    '{"Z":3,"referenceText":2,"references":1}',
  );
});
