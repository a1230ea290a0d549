/*
 * Composes pictures as SVG text and renders nearly all of them to bitmaps in Chromium. Small
 * helpers return path data or elements, `router` and `scene` join these into a `Picture`, and
 * `bitmaps` pairs each picture with its file and width. The loop at the end puts them one after
 * another into the same browser page and saves a screenshot. Only the shield is written as SVG,
 * without the browser.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { getBrowser } from '../e2e/browser.ts';

/*
 * Draws the pictures of the internet pages: `node scripts/internet-pictures.ts`. They are checked in, so run it only
 * after a change here. As in all our pictures, one line comes in at the left, draws the thing and leaves at the right.
 */

const folder = join(import.meta.dirname, '../src/assets/care-internet');
const [NAVY, BLUE, TINT, ORANGE] = ['#015', '#1781e3', '#d1e6f9', '#ff8b2e'];
/**
 * The height of the ground in drawing units, where y grows downwards: a thing of height 64 has its
 * top at 112.
 */
const GROUND = 176;

interface Picture {
  viewBox: [x: number, y: number, width: number, height: number];
  content: string;
}

const stroke = (path: string, color = BLUE) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`;
const fill = (path: string, color: string) => `<path d="${path}" fill="${color}"/>`;
/**
 * Shifted to the right and up against the outline. It has to come before the stroke in the markup,
 * or it would cover the line.
 */
const tint = (path: string) => `<g transform="translate(12 -8)">${fill(path, TINT)}</g>`;
const point = (x: number, y: number, radius = 8) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${ORANGE}"/>`;

/** Things stand at `x`; an outline leads from their left foot to their right one. */
function standing(...things: [x: number, outline: string][]): string {
  // Each outline has to end at the height where it began, and the things must be given from left
  // to right, because `H` runs on level from the last foot to the next `x`. A thing `v-10h20v10`
  // at 8 becomes `M-60 176H8v-10h20v10H300`. The shadow instead closes the outline with `z`.
  const shadows = things.map(([x, outline]) => tint(`M${x} ${GROUND}${outline}z`));
  return (
    shadows.join('') + stroke(`M-60 ${GROUND}${things.map(([x, outline]) => `H${x}${outline}`).join('')}H300`, NAVY)
  );
}

/**
 * Relative path data, so it fits at any starting point: box(52, 64, 8) goes up 56, round the
 * corner, 36 across, round again and 56 down. It ends `width` further right on the same level. The
 * radius may be at most half the width, or the top would run backwards.
 */
const box = (width: number, height: number, r: number) =>
  `v${r - height}a${r} ${r} 0 0 1 ${r} ${-r}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - r}`;

/** Quarter circles above a point. */
const waves = (x: number, y: number, ...radii: number[]) =>
  stroke(radii.map((r) => `M${x - r * 0.7} ${y - r * 0.7}a${r} ${r} 0 0 1 ${r * 1.4} 0`).join(''));

/**
 * Sizes are in drawing units. The keys also name the image files, so renaming one renames its
 * pictures.
 */
const routers: Record<string, [width: number, height: number, radius: number]> = {
  RZlight: [52, 64, 8],
  RZstandard: [60, 78, 8],
  RZplus: [68, 90, 8],
  RZ2: [48, 92, 12],
  RZ3: [64, 98, 14],
  KVB1: [92, 44, 4],
  KVB2: [96, 56, 12],
  KVG: [100, 36, 10],
};

function router(id: string, addOn?: 'Toolkit' | 'BackupStick'): Picture {
  const [width, height, radius] = routers[id];
  // Centres the router together with its add-on, then moves both 4 to the left. The 44 are the gap
  // of 18 and the booster's width of 26. RZlight with the Toolkit starts at (160 - 52 - 44) / 2 -
  // 4 = 28, alone at 50.
  const left = (160 - width - { Toolkit: 44, BackupStick: 20, none: 0 }[addOn ?? 'none']) / 2 - 4;
  const [middle, right, top] = [left + width / 2, left + width, GROUND - height];
  // Low routers have the lamp at half their height: KVG, 36 high, at 140 + 18 = 158, but RZlight
  // at 112 + 30 = 142.
  const lampY = top + Math.min(30, height / 2);
  // Upright ones get the lamp in the middle and a dash near the foot, wide ones the lamp on the
  // left and dashes beside it.
  const isUpright = height > width;

  const booster: [number, string][] = addOn === 'Toolkit' ? [[right + 18, box(26, 50, 6)]] : [];
  const content = [
    standing([left, box(width, height, radius)], ...booster),
    waves(middle, top - 4, 16, 29),
    stroke(isUpright ? `M${middle - 10} 158h20` : `M${middle - 4} ${lampY}h10m9 0h10`),
    point(isUpright ? middle : left + 24, lampY, 6),
    addOn === 'Toolkit' ? stroke(`M${right + 27} 164v-10m8 10v-22`) : '',
    addOn === 'BackupStick' ? stroke(`M${right + 4} 148h16a6 6 0 0 1 0 12h-16`) : '',
  ];
  // The ground line runs from -60 to 300, so this window cuts it at both edges and it seems to
  // pass through.
  return { viewBox: [0, 32, 160, 160], content: content.join('') };
}

const scene = (...content: string[]): Picture => ({ viewBox: [-48, 0, 336, 200], content: content.join('') });
/**
 * house(60, 44) goes up 44, over a gable 27 high and down again, ending 60 further right on the
 * ground as `standing` needs.
 */
const house = (width: number, wall: number) =>
  `v${-wall}l${width / 2} ${-width * 0.45} ${width / 2} ${width * 0.45}v${wall}`;

/**
 * Each key becomes the file name of a PNG.
 */
const scenes = {
  /** The booster in a window, and the mast that it listens to. */
  Toolkit_Recommendation: scene(
    standing([8, box(124, 144, 6)], [196, 'l16 -92 16 92']),
    stroke('M70 32v144M8 84h124', NAVY),
    stroke(`M86 158${box(30, 54, 6)}z`),
    waves(212, 76, 18, 34),
    point(101, 122, 7),
  ),
  /** The fibre on its way to a house. */
  Network_Expansion: scene(
    standing([4, house(60, 44)], [124, house(104, 80)]),
    stroke('M-20 192h84m14 0h10m14 0h10m14 0h10m14 0h10a16 16 0 0 0 16 -16v-10m0 -14v-10'),
    point(176, 116, 9),
  ),
  /** A dial, far to the right. */
  Subscription_Upgrade: scene(
    standing([24, 'a96 96 0 0 1 192 0']),
    stroke('M48 156l12 3M72 118l9 9M120 98v13'),
    stroke('M120 158l52 -36'),
    point(120, 158, 9),
  ),
  /** A dial, far to the left. */
  Speed_Problem: scene(
    standing([24, 'a96 96 0 0 1 192 0']),
    stroke('M192 156l-12 3M168 118l-9 9M120 98v13'),
    stroke('M120 158l-60 -16'),
    point(120, 158, 9),
  ),
  /** A house with light in the line. */
  Sidegrade: scene(
    standing([72, house(116, 80)]),
    stroke('M-8 118h56M8 136h40M24 154h24'),
    waves(130, 142, 26, 44),
    point(130, 138, 9),
  ),
};

const homeApp: Picture = {
  viewBox: [0, 0, 64, 64],
  content: `<rect width="64" height="64" rx="14" fill="${NAVY}"/>${stroke('M0 50h14V30l18-16 18 16v20h14', '#fff')}${point(32, 37, 5)}`,
};

const shield = 'M32 5l22 8v17c0 14-9 24-22 29c-13-5-22-15-22-29v-17z';
const security: Picture = {
  viewBox: [0, 0, 64, 64],
  content: fill(shield, TINT) + stroke(shield, NAVY) + stroke('M22 31l7 7 13-14'),
};

/** File, picture, width in pixels. */
const bitmaps: [string, Picture, number][] = [
  ...Object.keys(routers).map((id): [string, Picture, number] => [`images/router/${id}.jpg`, router(id), 300]),
  ...(['Toolkit', 'BackupStick'] as const).flatMap((addOn) =>
    Object.keys(routers)
      .filter((id) => id !== 'KVG')
      .map((id): [string, Picture, number] => [`images/router/${addOn}_${id}.jpg`, router(id, addOn), 300]),
  ),
  ...Object.entries(scenes).map(([name, picture]): [string, Picture, number] => [`images/${name}.png`, picture, 672]),
  ['icons/internet-speed/home_app_icon.png', homeApp, 96],
];

/**
 * Has no width or height, so in the page the drawing takes the body's width and the view box gives
 * the height: 672 wide makes a scene 400 high. The namespace is needed where the text stands alone
 * as a file.
 */
const toSvg = ({ viewBox, content }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox.join(' ')}">${content}</svg>\n`;

function write(file: string, data: string | Buffer): void {
  mkdirSync(dirname(join(folder, file)), { recursive: true });
  writeFileSync(join(folder, file), data);
}

write('icons/internet-security/Internet Security Icon@1x.svg', toSvg(security));

const browser = await chromium.launch(await getBrowser());
const page = await browser.newPage();
for (const [file, picture, width] of bitmaps) {
  await page.setContent(`<body style="margin: 0; width: ${width}px">${toSvg(picture)}</body>`);
  // JPEG knows no transparency and keeps the white page behind the drawing; PNG leaves it out.
  const format = file.endsWith('.jpg') ? ({ type: 'jpeg', quality: 88 } as const) : { omitBackground: true };
  write(file, await page.locator('svg').screenshot(format));
}
await browser.close();
