/*
 * Lists a mailbox's greetings, plays them and switches them on or off. Both PUT routes pass the
 * fields they accept to change, which finds the greeting through greetingOf and writes to the
 * record that greetingsOf keeps for the mailbox. The language of the default greeting isn't kept
 * here but read from the menu settings at each request.
 */
import { Hono } from 'hono';
import { notFound } from '../answers.ts';
import { silentSound } from '../sound.ts';
import { mailboxOf, rememberOfMailbox } from './mailboxes.ts';
import { settingsOf } from './settings.ts';

export const greetings = new Hono().basePath('/qox/rir/voxilo/v1/:number');

greetings.get('/greetings', (c) => {
  const number = c.req.param('number');
  const { DEFAULT, PRIMARY, SECONDARY, INTERNATIONAL } = greetingsOf(number);
  return c.json({
    defaultGreeting: { ...DEFAULT, language: settingsOf(number).menu.voxiloLanguage },
    primaryGreeting: PRIMARY,
    secondaryGreeting: SECONDARY,
    internationalGreeting: INTERNATIONAL,
  });
});

greetings.get('/greeting/:type/play', (c) => {
  // Called only for its 404, as the sound is the same for all greetings.
  greetingOf(c.req.param('number'), c.req.param('type'));
  return silentSound(4);
});

greetings.put('/greeting/default', async (c) => {
  // Only these two fields are taken from the body, so others can't get into the record.
  const { active, withPhoneNumber } = await c.req.json<Required<Greeting>>();
  change(c.req.param('number'), 'DEFAULT', { active, withPhoneNumber });
  return c.text('OK');
});

greetings.put('/greeting/personal', async (c) => {
  const { type, active, allowVoxiloMessage } = await c.req.json<Required<Greeting> & { type: string }>();
  change(c.req.param('number'), type, { active, allowVoxiloMessage });
  return c.text('OK');
});

interface Greeting {
  active: boolean;
  withPhoneNumber?: boolean;
  recorded?: boolean;
  allowVoxiloMessage?: boolean;
}

/** Only one of these is active at a time. The international greeting is independent of them. */
const MAIN_TYPES = ['DEFAULT', 'PRIMARY', 'SECONDARY'];

function change(number: string, type: string, changes: Greeting): void {
  // Looked up before anything changes, so an unknown or unrecorded greeting ends with 404 and the
  // active one stays.
  const greeting = greetingOf(number, type);
  if (changes.active && MAIN_TYPES.includes(type)) {
    // All main greetings are switched off, the chosen one included; the assignment below switches
    // it on again. A missing secondary greeting is null and is skipped.
    for (const other of MAIN_TYPES.map((main) => greetingsOf(number)[main])) if (other) other.active = false;
  }
  Object.assign(greeting, changes);
}

function greetingOf(number: string, type: string): Greeting {
  // The map holds only the record's own entries, so a type such as toString finds nothing.
  const greeting = new Map(Object.entries(greetingsOf(number))).get(type);
  // Compared with false because the default greeting has no recorded field and must pass.
  if (!greeting || greeting.recorded === false) notFound(`No greeting ${type}`);
  return greeting;
}

/** All have recorded their first personal greeting, and the pro mailboxes the international one. */
const greetingsOf = rememberOfMailbox((number): Record<string, Greeting | null> => {
  const { isPro } = mailboxOf(number);
  const personal = (recorded: boolean) => ({ recorded, allowVoxiloMessage: true, active: false });
  return {
    DEFAULT: { withPhoneNumber: true, active: true },
    PRIMARY: personal(true),
    SECONDARY: isPro ? personal(false) : null,
    INTERNATIONAL: isPro ? personal(true) : null,
  };
});
