import { existsSync, mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const packageFolder = join(import.meta.dirname, '../node_modules/@sparticuz/chromium');
const cache = join(import.meta.dirname, '../node_modules/.cache');
const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

interface Browser {
  executablePath?: string;
  channel?: 'chrome';
  env?: Record<string, string | undefined>;
}

/** The browser named by CHROMIUM_PATH, else one on the PATH, else the packaged one, which is for Linux x64, else Chrome. */
export async function getBrowser(): Promise<Browser> {
  const executablePath = process.env['CHROMIUM_PATH'] || findInstalledBrowser();
  if (executablePath) return { executablePath };
  return process.platform === 'linux' && process.arch === 'x64' ? getPackagedBrowser() : { channel: 'chrome' };
}

function findInstalledBrowser(): string | undefined {
  const folders = (process.env['PATH'] ?? '').split(delimiter);
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find((file) => existsSync(file));
}

/** Brings the libraries along that a bare system lacks. */
async function getPackagedBrowser(): Promise<Browser> {
  const { version } = JSON.parse(readFileSync(join(packageFolder, 'package.json'), 'utf8')) as { version: string };
  const folder = join(cache, `chromium-${version}`);
  if (!existsSync(folder)) await unpackTo(folder);
  const libraries = [process.env['LD_LIBRARY_PATH'], join(folder, 'al2023/lib')].filter(Boolean).join(delimiter);
  return { executablePath: join(folder, 'chromium'), env: { ...process.env, LD_LIBRARY_PATH: libraries } };
}

/** The package unpacks to the system's temporary folder and trusts what lies there; so it gets a folder of its own. */
async function unpackTo(folder: string): Promise<void> {
  mkdirSync(cache, { recursive: true });
  const partial = mkdtempSync(join(cache, 'chromium-partial-'));
  const temporaryFolder = process.env['TMPDIR'];
  process.env['TMPDIR'] = partial;
  try {
    const { default: chromium, inflate } = await import('@sparticuz/chromium');
    await Promise.all([chromium.executablePath(), inflate(join(packageFolder, 'bin/al2023.tar.br'))]);
  } finally {
    if (temporaryFolder === undefined) delete process.env['TMPDIR'];
    else process.env['TMPDIR'] = temporaryFolder;
  }
  try {
    renameSync(partial, folder);
  } catch (error) {
    rmSync(partial, { recursive: true, force: true });
    if (!existsSync(folder)) throw error;
  }
}
