/*
 * Lets a test or demo bend the server's answers: an order sets rules and may reset the world, and
 * the middleware applies the first matching rule to each request it sees. The order's own route is
 * registered first and answers by itself, so no rule can block it.
 */
import { setTimeout } from 'node:timers/promises';
import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { forgetEverything } from './state.ts';

interface Rule {
  /** Any piece of "METHOD /path?query". */
  request: string;
  status?: ContentfulStatusCode;
  answer?: unknown;
  /** In milliseconds. */
  delay?: number;
  /** The rule ends after this many requests. */
  times?: number;
}

let rules: Rule[] = [];
let resets = 0;

export const control = new Hono();

/** Each call replaces all rules; {"reset": true} also starts the world anew. */
control.post('/demo/control', async (c) => {
  const order = await c.req.json<{ reset?: boolean; rules?: Rule[] }>();
  if (order.reset) {
    forgetEverything();
    resets++;
  }
  rules = order.rules ?? [];
  return c.json({});
});

control.use(async (c, next) => {
  const { pathname, search } = new URL(c.req.url);
  const request = `${c.req.method} ${pathname}${search}`;
  // A rule without times never reaches 0 and stays in force; one that has counted down is skipped,
  // and a later match may take over.
  const rule = rules.find((candidate) => candidate.times !== 0 && request.includes(candidate.request));
  if (!rule) return next();

  // Counted before the wait, so that requests arriving meanwhile see the lower number.
  if (rule.times) rule.times--;
  const resetsBefore = resets;
  await setTimeout(rule.delay);
  // Going on would write a change from the old world into the new one.
  if (resets > resetsBefore) return c.json({ message: 'The world has started anew meanwhile' }, 503);
  // A rule that only delays lets the real handler answer.
  if (rule.status === undefined && rule.answer === undefined) return next();
  return c.json(rule.answer ?? {}, rule.status ?? 200);
});
