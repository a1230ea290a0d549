import { appendFileSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { type OutputChunk, rolldown } from 'rolldown';
import { type Script, scriptListOf, type Scripts, scriptsOf, sourcesOf, withImports } from './built-scripts.ts';

/*
 * Speeds up the start of a built app in the ways for which Angular has no setting. Angular writes a script for each set
 * of pages that share some code: sixty for the two root pages, most of them tiny, and fetching one keeps the web view
 * busier than running it. Here they are joined, with shorter names for what had to be known between them.
 */
const rootPages = ['src/home/home.routes.ts', 'src/products/products.routes.ts'];
const hubPage = (name: string) => `src/products/${name}-hub/${name}-hub.routes.ts`;
const hubPages = ['internet', 'mobile', 'telephony', 'tv', 'voxilo'].map(hubPage);
/** The heaviest pages: they have no room for what only others share. */
const mailPage = hubPage('mail');
const mailboxPages = ['settings', 'call-forwarding'].map((name) => `src/care-voice-mailbox/${name}/${name}.routes.ts`);
const elements = 'generated/web-components/loader/index.js';
/** What reaches the app through files that other steps generate, unseen by Angular, which collects the licences. */
const furtherPackages = [
  '@stencil/core',
  '@phosphor-icons/core',
  '@fontsource-variable/hanken-grotesk',
  '@zxcvbn-ts/language-common',
];

/** Has the web view compile a script while loading it, beside the main thread, and not function by function. */
const compileHint = '//# allFunctionsCalledOnLoad';

for (const builtApp of process.argv.slice(2)) await finish(builtApp);

async function finish(builtApp: string): Promise<void> {
  const scripts = takeScriptList(builtApp);
  const [main] = scriptsOf(scripts, 'src/main.ts');
  const chunks = await bundle(join(builtApp, main), findGroups(scripts, main));

  for (const name in scripts) rmSync(join(builtApp, name));
  for (const { fileName, code } of chunks) writeFileSync(join(builtApp, fileName), code);
  updatePage(builtApp, main, chunks[0].fileName);
  appendFileSync(join(builtApp, '3rdpartylicenses.txt'), furtherPackages.map(licenceOf).join(''));

  const list: Scripts = Object.fromEntries(chunks.map((chunk) => [chunk.fileName, describe(chunk, scripts)]));
  writeFileSync(scriptListOf(builtApp), JSON.stringify(list));
}

function takeScriptList(builtApp: string): Scripts {
  const file = join(builtApp, 'browser-stats.json');
  const { outputs } = JSON.parse(readFileSync(file, 'utf8')) as { outputs: Scripts };
  rmSync(file);
  return Object.fromEntries(Object.entries(outputs).filter(([name]) => name.endsWith('.js')));
}

function findGroups(scripts: Scripts, main: string): Record<string, string[]> {
  const isLazy = (name: string) => name !== main;
  const shared = rootPages.flatMap((page) => scriptsOf(scripts, page).slice(1)).filter(isLazy);
  const needsPhoneNumbers = (name: string) =>
    sourcesOf(scripts, withImports(scripts, name)).some((source) => source.includes('libphonenumber'));

  const ofHubs = hubPages.flatMap((page) => scriptsOf(scripts, page)).filter((name) => !shared.includes(name));
  const ofMail = scriptsOf(scripts, mailPage).filter(isLazy);
  const ofMobile = scriptsOf(scripts, hubPage('mobile'));
  const ofOtherPages = Object.values(scripts)
    .flatMap(({ entryPoint }) => entryPoint ?? [])
    .filter((source) => source !== 'src/main.ts' && !source.includes('mobile'))
    .flatMap((source) => scriptsOf(scripts, source));
  const ofHeavyPages = [mailPage, ...mailboxPages].flatMap((page) => scriptsOf(scripts, page));
  const ofSeveralHubs = ofHubs
    .filter((name, index) => ofHubs.indexOf(name) < index)
    .filter((name) => !ofHeavyPages.includes(name));

  return {
    common: shared.filter((name) => !needsPhoneNumbers(name)),
    // Heavy, and not every page needs it.
    phoneNumbers: shared.filter(needsPhoneNumbers),
    // Their loader and what each of them needs.
    elements: scriptsOf(scripts, elements).filter(isLazy),
    hubs: ofMail.filter((name) => ofHubs.includes(name)),
    lines: ofSeveralHubs.filter((name) => ofMobile.includes(name)),
    fixedLines: ofSeveralHubs.filter((name) => !ofMobile.includes(name)),
    // This hub has by far the most parts. What others need too stays out, or they would load all of them.
    mobile: ofMobile.slice(1).filter((name) => !ofOtherPages.includes(name)),
  };
}

/** Each group becomes one script. */
async function bundle(main: string, groups: Record<string, string[]>): Promise<OutputChunk[]> {
  await using build = await rolldown({ input: main, preserveEntrySignatures: 'allow-extension', treeshake: false });
  const { output } = await build.generate({
    entryFileNames: 'main-[hash].js',
    chunkFileNames: 'chunk-[hash].js',
    codeSplitting: {
      includeDependenciesRecursively: false,
      groups: Object.entries(groups).map(([name, members]) => ({ name, test: (id) => members.includes(basename(id)) })),
    },
    minify: { compress: false, mangle: true },
    postBanner: compileHint,
  });
  return output.filter((file) => file.type === 'chunk');
}

/** The page asks for its fonts at once: one that comes late has it laid out a second time. */
function updatePage(builtApp: string, formerMain: string, main: string): void {
  const fonts = readdirSync(join(builtApp, 'media')).filter((name) => name.endsWith('.woff2'));
  const links = fonts.map((name) => `<link rel="preload" as="font" href="media/${name}" crossorigin>`).join('');
  const file = join(builtApp, 'index.html');
  writeFileSync(file, readFileSync(file, 'utf8').replace(formerMain, main).replace('</head>', `${links}</head>`));
}

/** In the form of the licences that are there. */
function licenceOf(name: string): string {
  const folder = join(import.meta.dirname, '../node_modules', name);
  const { license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')) as { license: string };
  const file = readdirSync(folder).find((file) => file.startsWith('LICENSE'));
  if (!file) throw new Error(`${name} has no licence`);
  return `Package: ${name}\nLicense: "${license}"\n\n${readFileSync(join(folder, file), 'utf8')}\n${'-'.repeat(80)}\n`;
}

function describe({ code, facadeModuleId, moduleIds, imports, dynamicImports }: OutputChunk, parts: Scripts): Script {
  return {
    bytes: Buffer.byteLength(code),
    entryPoint: parts[basename(facadeModuleId ?? '')]?.entryPoint,
    imports: [
      ...imports.map((path) => ({ path, kind: 'import-statement' })),
      ...dynamicImports.map((path) => ({ path, kind: 'dynamic-import' })),
    ],
    inputs: Object.assign({}, ...moduleIds.map((id) => parts[basename(id)]?.inputs)),
  };
}
