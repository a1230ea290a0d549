import { Hono } from 'hono';
import { callForwarding } from './voice-mailbox/call-forwarding.ts';
import { greetings } from './voice-mailbox/greetings.ts';
import { mailboxes } from './voice-mailbox/mailboxes.ts';
import { messages } from './voice-mailbox/messages.ts';
import { settings } from './voice-mailbox/settings.ts';

export const voiceMailbox = new Hono();

voiceMailbox.route('/', mailboxes);
voiceMailbox.route('/', messages);
voiceMailbox.route('/', greetings);
voiceMailbox.route('/', settings);
voiceMailbox.route('/', callForwarding);
