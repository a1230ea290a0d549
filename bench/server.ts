import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { startServer } from '../e2e/server.ts';

/** One back end for several built apps, at one address, so that nothing but the app differs. */
export async function startServerOf(builtApp: string) {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const link = join(folder, 'app');
  const show = (builtApp: string) => {
    rmSync(link, { force: true });
    symlinkSync(resolve(builtApp), link, 'junction');
  };
  show(builtApp);
  const { url, stop } = await startServer(link);
  return { url, show, stop: () => stop().finally(() => rmSync(folder, { recursive: true })) };
}
