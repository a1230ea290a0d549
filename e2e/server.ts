import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

const project = join(import.meta.dirname, '..');

/** Starts a demo back end that also serves a built app. */
export async function startServer(port: number, builtApp = 'dist/demo') {
  const server = spawn(process.execPath, [join(project, 'demo-back-end/server.ts')], {
    env: { ...process.env, DEMO_PORT: `${port}`, APP_DIR: join(project, builtApp) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await once(server.stdout, 'data');
  return {
    url: `http://127.0.0.1:${port}`,
    stop: async () => {
      server.kill('SIGTERM');
      await once(server, 'exit');
    },
  };
}
