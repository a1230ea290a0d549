/** Builds the widgets' script, and the demo's plain pages: one for each file of demo-widgets, and one with them all. */
import { globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { build } from 'esbuild';

const root = join(import.meta.dirname, '..');
const folder = join(root, 'generated/widgets');

rmSync(folder, { recursive: true, force: true });
await build({
  entryPoints: [join(root, 'src/design-system/vyn.ts')],
  outdir: folder,
  bundle: true,
  minify: true,
  keepNames: true,
  target: 'es2022',
});

const examples = globSync(join(root, 'demo-widgets/*.html')).sort();
for (const example of examples) writeFileSync(join(folder, basename(example)), pageOf([example]));
writeFileSync(join(folder, 'index.html'), pageOf(examples));

function pageOf(files: string[]): string {
  const frame = readFileSync(join(root, 'demo-widgets/frame/page.html'), 'utf8');
  return frame.replace('<!-- examples -->', () => files.map((file) => readFileSync(file, 'utf8')).join('\n'));
}
