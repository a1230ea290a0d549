export interface Script {
  bytes: number;
  /** The source file whose loading brings the script. */
  entryPoint?: string;
  imports: { path: string; kind: string }[];
  /** By source file. */
  inputs: Record<string, unknown>;
}

/** What a build has put where, by file name. */
export type Scripts = Record<string, Script>;

/** Beside the built app, so that it doesn't travel with it. */
export const scriptListOf = (builtApp: string) => `${builtApp}-scripts.json`;

/** The scripts that have to be there before a source file runs, its own first. */
export function scriptsOf(scripts: Scripts, source: string): string[] {
  const own = Object.keys(scripts).find((name) => scripts[name].entryPoint === source);
  if (!own) throw new Error(`${source} has no script of its own`);
  return withImports(scripts, own);
}

export function withImports(scripts: Scripts, script: string): string[] {
  const names = new Set([script]);
  for (const name of names) {
    for (const { path, kind } of scripts[name].imports) if (kind === 'import-statement') names.add(path);
  }
  return [...names];
}

export const sourcesOf = (scripts: Scripts, names: string[]) =>
  names.flatMap((name) => Object.keys(scripts[name].inputs));
