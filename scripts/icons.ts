/** Builds the icon font and its glyph classes from the icon package, the same bytes on each run. */
import { createReadStream, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import ttf2woff2 from 'ttf2woff2';
import { glyphs } from '../src/design-system/glyphs.ts';

const root = join(import.meta.dirname, '..');
const drawings = join(root, 'node_modules/@phosphor-icons/core/assets');
const folder = join(root, 'generated/icons');
const numbers = Object.fromEntries(glyphs.flatMap(([number, , names]) => names.map((name) => [name, number])));

mkdirSync(folder, { recursive: true });
writeFileSync(join(folder, 'vyn-icons.woff2'), ttf2woff2(Buffer.from(svg2ttf(await svgFont(), { ts: 0 }).buffer)));
writeFileSync(join(folder, 'glyphs.json'), JSON.stringify(numbers));
writeFileSync(join(folder, '_glyphs.scss'), glyphClasses());

function svgFont(): Promise<string> {
  // An eighth below the base line: in the middle of the capitals beside it, on whole pixels in each size.
  const font = new SVGIcons2SVGFontStream({ fontName: 'vyn-icons', fontHeight: 1024, descent: 128, normalize: true });
  for (const [number, drawing, names] of glyphs) {
    const metadata = { name: names[0], unicode: [String.fromCodePoint(0xe000 + number)] };
    font.write(Object.assign(createReadStream(drawingFile(drawing)), { metadata }));
  }
  font.end();
  return text(font);
}

/** "fill/play" is the filled drawing of "play". */
function drawingFile(drawing: string): string {
  const [name, style] = drawing.split('/').reverse();
  return join(drawings, style ? `${style}/${name}-${style}.svg` : `regular/${name}.svg`);
}

/** For pages without the app's script, which makes the same classes of the names. */
function glyphClasses(): string {
  const rules = Object.entries(numbers).map(
    ([name, number]) => `.icon-${name} { --glyph: '\\${(0xe000 + number).toString(16)}'; }\n`,
  );
  return rules.join('');
}
