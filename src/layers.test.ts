import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { expect, test } from 'vitest';

/** A folder imports only from those before it; what it needs from a later one is passed in. */
const layers = [
  'core',
  'ui',
  'review',
  'display',
  'lxx',
  'xref',
  'images',
  'store',
  'search',
  'library',
  'study',
  'workspace',
  'help',
  'shell',
];

const root = import.meta.dirname;

test('no folder imports from a later one', () => {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const modules = files.filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file));
  const wrong = modules.flatMap((file) => {
    const own = layers.indexOf(folderOf(file));
    if (own < 0) return [];
    const imports = readFileSync(join(root, file), 'utf8').matchAll(
      /(?:from |import\()'(\.[^']+)'/g,
    );
    return [...imports]
      .map(([, path = '']) => relative(root, join(root, dirname(file), path)))
      .filter((imported) => layers.indexOf(folderOf(imported)) > own)
      .map((imported) => `${file} imports ${imported}`);
  });
  expect(modules.length).toBeGreaterThan(20);
  expect(wrong).toEqual([]);
});

/** Where the stored words themselves are meant, not what a reader sees of them. */
const readsStoredWords = new Map([
  ['store/personal-data.ts', 'marked words are counted in them'],
  ['store/data-manager/plausibility-report.ts', 'they are what it checks'],
  ['shell/chapter/chapter-view.ts', 'marked words are counted in them'],
]);

test('what shows or exports a verse takes its words from display', () => {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const reading = files.filter(
    (file) =>
      layers.indexOf(folderOf(file)) > layers.indexOf('display') &&
      /\.tsx?$/.test(file) &&
      !/\.test\./.test(file) &&
      readFileSync(join(root, file), 'utf8').includes('plainVerseText'),
  );
  expect(reading.sort()).toEqual([...readsStoredWords.keys()].sort());
});

/** Finds rules for a class by itself; what it looks like inside another one is that one's business. */
const ownRule = /(?:^|[},/])\s*\.([\w-]+)(?:::?[\w-]+(?:\([^)]*\))?|\[[^\]]*\])*\s*(?=[,{])/g;

test('what a component is styled with stands in its own folder or in an earlier one', () => {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const read = (file: string) => readFileSync(join(root, file), 'utf8');
  const firstLayer = new Map<string, number>();
  for (const file of files.filter((file) => file.endsWith('.css'))) {
    const layer = layers.indexOf(folderOf(file));
    for (const [, name = ''] of read(file).matchAll(ownRule)) {
      firstLayer.set(name, Math.min(firstLayer.get(name) ?? layer, layer));
    }
  }
  const wrong = files
    .filter((file) => file.endsWith('.tsx') && layers.includes(folderOf(file)))
    .flatMap((file) =>
      [...read(file).matchAll(/className(?:=|: )\{?(?:classes\()?["']([\w\s-]+)["']/g)]
        .flatMap(([, names = '']) => names.split(' '))
        .filter((name) => (firstLayer.get(name) ?? 0) > layers.indexOf(folderOf(file)))
        .map((name) => `${file}: .${name}`),
    );
  expect(firstLayer.size).toBeGreaterThan(100);
  expect(wrong).toEqual([]);
});

/** The reader's page, which `ui` finds its way around; everybody keeps these names. */
const pageContract = new Set([
  'app-body',
  'bottom-nav',
  'reading-layout',
  'reader-card',
  'reader-search-sticky',
  'scripture',
  'verse-lines',
  'verse-unit',
  'verse',
  'verse-number',
  'reading-verse-text',
  'study-verse-actions',
]);

test('ui names no class that only later folders know', () => {
  const read = (file: string) => withoutComments(readFileSync(join(root, file), 'utf8'));
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter(
    (file) => folderOf(file) === 'ui' && /\.(tsx?|css)$/.test(file) && !/\.test\./.test(file),
  );
  const styles = files.filter((file) => file.endsWith('.css'));
  const code = files.filter((file) => !file.endsWith('.css'));
  const texts = (file: string) =>
    (read(file).match(/'[^'\n]*'|"[^"\n]*"|`[^`]*`/g) ?? []).join(' ');

  // Its own are those that it gives a look, and those that its markup carries.
  const styled = styles.flatMap((file) =>
    [
      ...read(file)
        .replace(/:where\(([^()]*)\)/g, '$1')
        .matchAll(ownRule),
    ].map(([, name]) => name),
  );
  const carried = code.flatMap((file) => texts(file).match(/(?<![\w.-])[a-z][\w-]*/g) ?? []);
  const own = new Set([...pageContract, ...styled, ...carried]);

  const paths = /[^\s'"`]*\/[^\s'"`]*|\$\{[^}]*\}/g;
  const named = [
    ...styles.map((file) => [file, read(file).replace(/\{[^{}]*\}/g, '{}')] as const),
    ...code.map((file) => [file, texts(file).replace(paths, '')] as const),
  ].flatMap(([file, text]) =>
    [...text.matchAll(/\.([a-z][\w-]*)/g)].map(([, name = '']) => ({ file, name })),
  );
  const foreign = named.filter(({ name }) => !own.has(name));
  expect(named.length).toBeGreaterThan(100);
  expect(foreign.map(({ file, name }) => `${file}: .${name}`)).toEqual([]);
});

function withoutComments(source: string): string {
  return source.replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm, '');
}

function folderOf(file: string): string {
  return file.split('/')[0] ?? '';
}
