import { globSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Tells the web view that most of each script of a built app runs as soon as it is loaded. It then compiles the script
 * while loading it, beside the main thread, and not function by function. The build has no setting for a first line.
 */
const hint = '//# allFunctionsCalledOnLoad\n';

for (const builtApp of process.argv.slice(2)) {
  const scripts = globSync(`${builtApp}/{main,chunk}-*.js`);
  if (!scripts.length) throw new Error(`No scripts in ${builtApp}`);
  for (const script of scripts) writeFileSync(script, hint + readFileSync(script, 'utf8').replace(hint, ''));
}
