/*
 * Walks depth first through what each TypeScript file imports or re-exports, and carries the chain
 * of importers along. A file that turns up in its own chain closes a circle: the chain is printed
 * and the process ends with code 1. The options from tsconfig.json decide which file a name leads
 * to.
 */
import { globSync, readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import ts from 'typescript';

/** Fails at the first circle of imports, be it only for a type. What `import()` loads later closes none. */
const { config } = ts.readConfigFile('tsconfig.json', ts.sys.readFile);
const { options } = ts.convertCompilerOptionsFromJson(config.compilerOptions, process.cwd());
const files = globSync('{src,demo-back-end,e2e,bench,scripts}/**/*.{ts,tsx}').map((file) => resolve(file));
const unvisited = new Set(files);

for (const file of files) visit(file, []);

function visit(file: string, importers: string[]): void {
  // Must stand before the check of `unvisited`: a file in the chain is already deleted there, so
  // the circle would pass unnoticed.
  if (importers.includes(file)) {
    // Leaves out the way to the circle: importers a, b, c and file b give b → c → b.
    const circle = [...importers.slice(importers.indexOf(file)), file];
    console.error(`These files import each other:\n  ${circle.map((member) => relative('.', member)).join('\n  → ')}`);
    process.exit(1);
  }
  // `delete` is false for a file already walked and for one outside the globs, so packages aren't
  // entered.
  if (!unvisited.delete(file)) return;
  for (const imported of importsOf(file)) visit(imported, [...importers, file]);
}

function importsOf(file: string): string[] {
  const { statements } = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
  return statements
    .filter((statement) => ts.isImportDeclaration(statement) || ts.isExportDeclaration(statement))
    .flatMap(({ moduleSpecifier: name }) => (name && ts.isStringLiteral(name) ? name.text : []))
    .flatMap((name) => ts.resolveModuleName(name, file, options, ts.sys).resolvedModule?.resolvedFileName ?? [])
    .map((imported) => resolve(imported));
}
