import { globSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Tells the web view that nearly all of a built app's main script runs at once. It then compiles the script while
 * loading it, beside the main thread, and not function by function. The build has no setting for a first line.
 */
const hint = '//# allFunctionsCalledOnLoad\n';

for (const builtApp of process.argv.slice(2)) {
  const [main] = globSync(`${builtApp}/main-*.js`);
  if (!main) throw new Error(`No main script in ${builtApp}`);
  writeFileSync(main, hint + readFileSync(main, 'utf8').replace(hint, ''));
}
