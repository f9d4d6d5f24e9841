import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { minifySync, parseSync } from 'vite';
import { digestHex } from '../../src/core/digest.ts';
import type { Origin } from './picture.ts';

/**
 * Tells whether a drawn picture still is what its source would draw, without drawing it: a digest of
 * the picture and of each declaration that takes part in drawing it. Comments and the names of local
 * variables don't count, nor does what only other pictures need of the same files.
 */
export function digestOfPicture({ code, data }: Origin, svg: string): string {
  const found = new Set<Declaration>();
  const follow = (address: string) => {
    const declaration = declarationAt(address);
    if (!declaration || found.has(declaration)) return;
    found.add(declaration);
    declaration.uses.forEach(follow);
  };
  code.forEach(follow);
  const texts = [...found].map(({ text }) => text).sort();
  return digestHex(JSON.stringify([texts, data, svg])).slice(0, 16);
}

type Statement = ReturnType<typeof parseSync>['program']['body'][number];
type Span = Pick<Statement, 'start' | 'end'>;

/** A function, constant or class at the top of a file. */
interface Declaration {
  text: string;
  /** Addresses of the declarations it names, such as "ink/solids.ts box". */
  uses: string[];
}

const modules = new Map<string, Map<string, Declaration>>();

function declarationAt(address: string): Declaration | undefined {
  const [file = '', name = ''] = address.split(' ');
  const known = modules.get(file) ?? readModule(file);
  modules.set(file, known);
  return known.get(name);
}

function readModule(file: string): Map<string, Declaration> {
  const path = join(import.meta.dirname, file);
  const source = readFileSync(path, 'utf8');
  const { program, comments } = parseSync(path, source);
  const textOf = ({ start, end }: Span) => {
    const inside = comments.filter((comment) => comment.start >= start && comment.end <= end);
    const ends = [start, ...inside.map((comment) => comment.end)];
    return ends.map((from, index) => source.slice(from, inside[index]?.start ?? end)).join('');
  };

  const addresses = new Map<string, string>();
  const declared: { name: string; text: string }[] = [];
  for (const statement of program.body) {
    if (statement.type === 'ImportDeclaration') {
      for (const specifier of statement.specifiers) {
        const from = statement.source.value;
        const name = 'imported' in specifier ? textOf(specifier.imported) : 'default';
        if (from.startsWith('.')) {
          addresses.set(specifier.local.name, `${join(file, '..', from)} ${name}`);
        }
      }
    }
    for (const name of namesOf(statement, textOf)) {
      addresses.set(name, `${file} ${name}`);
      declared.push({ name, text: textOf(statement) });
    }
  }
  return new Map(
    declared.map(({ name, text }) => {
      const uses = [...new Set(text.match(word))].flatMap((used) => addresses.get(used) ?? []);
      const files = [...text.matchAll(/'([\w-]+\.png)'/g)].map(([, beside = '']) =>
        digestHex(readFileSync(join(path, '..', beside))),
      );
      return [name, { text: [shortest(text), ...files].join(' '), uses }];
    }),
  );
}

/** The same for all that differ in layout and in the names of local variables only. */
function shortest(statement: string): string {
  const { code, errors } = minifySync('statement.ts', statement, {
    compress: false,
    mangle: { toplevel: false },
  });
  if (errors.length > 0) throw new Error(`${errors[0]?.message}: ${statement.slice(0, 80)}`);
  return code;
}

const word = /[\p{L}_$][\p{L}\d_$]*/gu;

/** What a statement declares; types draw nothing. */
function namesOf(statement: Statement, textOf: (node: Span) => string): string[] {
  if (statement.type === 'ExportDefaultDeclaration') return ['default'];
  const declaration =
    statement.type === 'ExportNamedDeclaration' ? statement.declaration : statement;
  switch (declaration?.type) {
    case 'VariableDeclaration':
      return declaration.declarations.flatMap(({ id }) => textOf(id).match(word) ?? []);
    case 'FunctionDeclaration':
    case 'ClassDeclaration':
      return declaration.id ? [declaration.id.name] : [];
    default:
      return [];
  }
}
