import { expect, it } from 'vitest';
import { packOf } from './fixtures.ts';
import { asReference } from './typed-places.ts';

const pack = packOf({
  'Mt 5,3': 'Selig die Armen',
  'Mt 5,4': 'Selig die Trauernden',
  'Mt 5,5': 'Selig die Sanftmütigen',
});

it.each([
  ['mt5,3f', 'Matthäus 5,3-4'],
  ['Mt 5,3 ff.', 'Matthäus 5,3-5'],
  ['Mt 5,3.5', 'Matthäus 5,3-5'],
  ['Mt 5,4-6,2', 'Matthäus 5,4-5'],
  ['Mt 5-7', 'Matthäus 5'],
  ['Mt 5,3a', 'Matthäus 5,3'],
  ['mathäus 5,9', 'Matthäus 5,9'],
  ['Mth. 5', 'Matthäus 5'],
  ['matthäus kapitel 6', 'Matthäus 6'],
  ['Kapitel 6 Matthäus', 'Matthäus 6'],
  ['lukas 15 vers 11 bis 32', 'Lukas 15,11-32'],
  ['Joh 3 V. 16', 'Johannes 3,16'],
  ['Mt 5 ab 4', 'Matthäus 5,4-5'],
  ['Mt 5 ab Vers 3 bis 4', 'Matthäus 5,3-4'],
  ['Das Johannes-Evangelium 3', 'Johannes 3'],
  ['Römerbrief 8', 'Römer 8'],
  ['erster korinther 15,55', '1. Korinther 15,55'],
  ['1. Brief des Paulus an die Korinther, Kap. 13', '1. Korinther 13'],
  ['Korintherbrief 13', '1. Korinther 13'],
  ['IPetr 5,7', '1. Petrus 5,7'],
  ['offenbarung des johannes 3,20', 'Offenbarung 3,20'],
  ['Judasbrief 3', 'Judas 1,3'],
  ['Joh 3,16 Luther 2017', 'Johannes 3,16'],
])('"%s" is %s', (query, reference) => {
  expect(asReference(pack, query)).toBe(reference);
});

it.each([
  ...['Petrus 3 mal verleugnet', 'die 12 Apostel', 'Judas 30 Silberlinge', 'sieben Briefe'],
  ...[
    'Paulus 2 Jahre in Rom',
    'Psalm 23',
    'Johannes 1000',
    'Kapitel 3',
    'am dritten Tag',
    'Joh 3,18-16',
  ],
])('"%s" names no place in the New Testament', (query) => {
  expect(asReference(pack, query)).toBe(query);
});
