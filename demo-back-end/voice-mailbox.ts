import { Hono } from 'hono';
import { callForwarding } from './voice-mailbox/call-forwarding.ts';
import { greetings } from './voice-mailbox/greetings.ts';
import { mailboxes } from './voice-mailbox/mailboxes.ts';
import { messages } from './voice-mailbox/messages.ts';
import { settings } from './voice-mailbox/settings.ts';

/** Mailboxes with their messages, greetings and settings, and the forwarding to them. */
export const voiceMailbox = new Hono()
  .route('/', mailboxes)
  .route('/', messages)
  .route('/', greetings)
  .route('/', settings)
  .route('/', callForwarding);
