import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join, resolve } from 'node:path';

const project = join(import.meta.dirname, '..');

/** Starts, on a free port, a demo back end that also serves a built app. */
export async function startServer(builtApp = 'dist/demo') {
  const server = spawn(process.execPath, [join(project, 'demo-back-end/server.ts')], {
    env: { ...process.env, DEMO_PORT: '0', APP_DIR: resolve(project, builtApp) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [greeting] = await once(server.stdout, 'data');
  return {
    url: `${greeting}`.slice(`${greeting}`.indexOf('http')).trim(),
    stop: async () => {
      server.kill('SIGTERM');
      await once(server, 'exit');
    },
  };
}
