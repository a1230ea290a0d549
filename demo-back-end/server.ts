import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { activities } from './activities/activities.ts';
import { changeFlows } from './change-flows.ts';
import { control } from './control.ts';
import { dashboard } from './dashboard.ts';
import { internet } from './internet.ts';
import { mail } from './mail.ts';
import { mobileSettings } from './mobile-settings.ts';
import { mobile } from './mobile.ts';
import { payment } from './payment.ts';
import { profile } from './profile.ts';
import { start } from './start.ts';
import { telephony } from './telephony.ts';
import { tv } from './tv.ts';
import { voiceMailbox } from './voice-mailbox.ts';

/**
 * Stands in for the operator's back end, so that the whole app runs on one machine. Serves the built app as well.
 * DEMO_PORT chooses the port (0: any free one), APP_DIR the folder of the built app; control.ts lets requests fail.
 */
export const server = new Hono();

server.route('/', control);
server.route('/', start);
server.route('/', dashboard);
server.route('/', mobile);
server.route('/', mobileSettings);
server.route('/', changeFlows);
server.route('/', internet);
server.route('/', telephony);
server.route('/', tv);
server.route('/', voiceMailbox);
server.route('/', mail);
server.route('/', profile);
server.route('/', payment);
server.route('/', activities);

const builtApp = process.env['APP_DIR'] ?? join(import.meta.dirname, '../dist/demo');
if (existsSync(builtApp)) {
  // As on the phone, the app lives below /www/; every other address belongs to the operator.
  server.get('/', (c) => c.redirect('/www/'));
  server.get('/www/*', serveStatic({ root: builtApp, rewriteRequestPath: (path) => path.slice('/www'.length) }));
  // Any other address without a dot is a page of the app, unless it lies among the assets.
  server.get('/www/:page{(?!assets/)[^.]*}', serveStatic({ root: builtApp, path: 'index.html' }));
}

server.notFound((c) => {
  const { pathname, search } = new URL(c.req.url);
  console.log(`No demo answer for ${c.req.method} ${pathname}${search}`);
  return c.json({ message: 'Not found' }, 404);
});

server.onError((error, c) => {
  if (error instanceof HTTPException) return c.json({ message: error.message }, error.status);
  console.error(error);
  return c.json({ message: error.message }, 500);
});

if (import.meta.main) {
  const port = Number(process.env['DEMO_PORT'] ?? 4300);
  // An idle connection stays open: one that is closed just as the next request sets out would fail that request.
  const serverOptions = { keepAliveTimeout: 0 };
  // Anybody who reaches it controls it, so only this machine can reach it.
  const listener = serve({ fetch: server.fetch, hostname: '127.0.0.1', port, serverOptions }, ({ address, port }) =>
    console.log(`Demo back end: http://${address}:${port}`),
  );
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => {
      listener.close(() => process.exit(0));
      if ('closeAllConnections' in listener) listener.closeAllConnections();
    });
  }
}
