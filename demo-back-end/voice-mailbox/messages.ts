/*
 * Serves the messages of a mailbox in three lists: new, read and archived. A request for single
 * messages first passes the middleware, which answers permission checks itself; the handlers
 * behind it then move or remove messages with takeOut. The lists of a mailbox are made once from
 * the table of calls and then changed in place.
 */
import { formatISO, subMinutes } from 'date-fns';
import { Hono } from 'hono';
import { isPermissionCheck, notFound } from '../answers.ts';
import { silentSound } from '../sound.ts';
import { rememberOfMailbox } from './mailboxes.ts';

export const messages = new Hono().basePath('/qox/rir/voxilo/v1/:number');

messages.get('/messages', (c) => {
  const lists = listsOf(c.req.param('number'));
  return c.json({ newMessages: lists.new, readMessages: lists.read, archivedMessages: lists.archived });
});

messages.get('/messages/unread/count', (c) => c.json({ numberOfMessages: listsOf(c.req.param('number')).new.length }));

/** A check uses the address of the real request, and must change nothing. */
messages.use('/message/*', async (c, next) => {
  // Rights come before the check, so a check also gets the 403. The pattern covers /message/ but
  // not /messages, so this mailbox can still list and count its messages.
  if (c.req.param('number') === WITHOUT_RIGHTS) return c.json({ message: 'No right to these messages' }, 403);
  return isPermissionCheck(c) ? c.json({}) : next();
});

messages.get('/message/:id/play', (c) => {
  const { number, id } = c.req.param();
  return silentSound(messageOf(listsOf(number), id).durationInSeconds);
});

/** Marks as read. What is archived for good stays so. */
messages.put('/message/:id/archive', (c) => {
  const { number, id } = c.req.param();
  const lists = listsOf(number);
  // messageOf gives 404 for an unknown id. A message that is already read keeps its place; a new
  // one moves to the front of the read list, so m2 goes before m4 and m5.
  if (lists.new.includes(messageOf(lists, id))) {
    const message = takeOut(lists, id);
    lists.read.unshift(message);
  }
  return c.text('OK');
});

messages.put('/message/:id/archive/unlimited', (c) => {
  const { number, id } = c.req.param();
  const message = takeOut(listsOf(number), id);
  // takeOut replaces the arrays of the record, so the archived list has to be taken from it
  // afterwards.
  listsOf(number).archived.push(message);
  return c.text('OK');
});

messages.delete('/message/:id/delete', (c) => {
  takeOut(listsOf(c.req.param('number')), c.req.param('id'));
  return c.text('OK');
});

messages.delete('/message/delete', (c) => {
  const lists = listsOf(c.req.param('number'));
  // Several states are separated by commas. Without a status nothing is deleted, and unknown words
  // have no effect.
  const asked = c.req.query('status')?.split(',') ?? [];
  for (const state of STATES) if (asked.includes(state)) lists[state] = [];
  return c.text('OK');
});

/**
 * Declared before calls, which uses it as a key while the module loads.
 */
const WITHOUT_RIGHTS = '41790010003';
const STATES = ['new', 'read', 'archived'] as const;

type State = (typeof STATES)[number];
type Lists = Record<State, Message[]>;

interface Message {
  id: string;
  durationInSeconds: number;
  datetime: string;
  caller: string;
}

/**
 * The message is found first, so an unknown id leaves the lists alone. It is compared by identity
 * and taken from whichever list holds it.
 */
function takeOut(lists: Lists, id: string): Message {
  const message = messageOf(lists, id);
  for (const state of STATES) lists[state] = lists[state].filter((other) => other !== message);
  return message;
}

function messageOf(lists: Lists, id: string): Message {
  return STATES.flatMap((state) => lists[state]).find((message) => message.id === id) ?? notFound(`No message ${id}`);
}

/**
 * A mailbox without calls gets three empty lists. Times are counted back from the first request
 * and then stay fixed.
 */
const listsOf = rememberOfMailbox((number) => {
  const lists: Lists = { new: [], read: [], archived: [] };
  calls[number]?.forEach(([state, caller, minutesAgo, durationInSeconds], index) => {
    const datetime = formatISO(subMinutes(new Date(), minutesAgo));
    // Ids count through the whole table entry, not per list, so the first read message of
    // 41790000001 is m4.
    lists[state].push({ id: `m${index + 1}`, durationInSeconds, datetime, caller });
  });
  return lists;
});

/**
 * Calls stand newest first within each state, and the lists keep this order.
 */
const calls: Record<string, [state: State, caller: string, minutesAgo: number, seconds: number][]> = {
  '41790000001': [
    ['new', '41790000002', 35, 12],
    ['new', '41315550142', 190, 65],
    ['new', '4930555014', 1510, 28],
    ['read', '41791112233', 420, 9],
    ['read', '41445550177', 1130, 41],
    ['archived', '41790000002', 61_300, 125],
  ],
  [WITHOUT_RIGHTS]: [
    ['new', '41790010001', 50, 14],
    ['new', '41445550177', 2900, 33],
  ],
  '4237900001': [['new', '4232345678', 75, 18]],
};
