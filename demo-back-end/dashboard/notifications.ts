/*
 * Serves the notifications and hints shown to a customer, in the language of the request's lang
 * header. Notifications can be asked for by customer number or by account number, and both ways
 * meet in notificationsOf; hints come from a table of functions. All texts are put together anew
 * for each request, since language and dates depend on it. Customers without an entry get an empty
 * list.
 */
import { Hono } from 'hono';
import { pair } from '../answers.ts';
import { customerOf, customerOfAccount } from '../customers.ts';
import { shownDay } from '../day.ts';
import { wordsIn, type Say } from '../mobile/words.ts';

export const notifications = new Hono()
  .basePath('/qox/rir/interactions')
  .get('/v1/notifications/prioritize', (c) =>
    c.json(notificationsOf(customerOf(c.req.query('vcn')).number, wordsIn(c.req.header('lang')))),
  )
  .get('/v1/notifications/prioritize/bavn/:bavn', (c) =>
    c.json(notificationsOf(customerOfAccount(c.req.param('bavn')).number, wordsIn(c.req.header('lang')))),
  )
  .get('/v2/notifications/proactive-hints', (c) => {
    // The table stands further down as a constant; that works because it is read only when a
    // request comes in, after the whole module has loaded.
    const hints = hintsOf[customerOf(c.req.query('vcn')).number];
    return c.json(hints?.(wordsIn(c.req.header('lang'))) ?? []);
  });

/** A notification that leads to the activities tells of one that is listed there. */
function notificationsOf(customer: string, say: Say) {
  // The words go in the order German, English, French, Italian, here and in the hints below.
  // Swapping two would show the wrong language without any error.
  const fixedNetwork = say('Festnetz', 'Fixed network', 'Réseau fixe', 'Rete fissa');
  const inWork = say('Wir arbeiten daran', 'We are working on it', 'Nous y travaillons', 'Ci stiamo lavorando');
  // Entries for both customers are built on every call, and one is picked at the end. Subjects
  // given as plain text, such as "Two bills", stay the same in every language.
  const all: Partial<Record<string, object[]>> = {
    '100': [
      notification('ORDER', fixedNetwork, 'OPEN_REVISABLE', { days: 9 }),
      notification('INCIDENT', 'Internet', 'IN_PROGRESS', { days: 1, text: inWork }),
    ],
    '101': [
      notification('ORDER', 'On its way', 'IN_PROGRESS', { days: 2 }),
      notification('INVOICE_AND_PAYMENT', 'Two bills', 'NEEDS_ATTENTION', { link: '/vavavezir/preworld/bills' }),
      notification('SPECIAL_OFFER', 'Opens in the browser', 'WAITING', { link: 'https://portal.example/offer' }),
      notification('NOTE', 'The fourth is not shown', 'CLOSED', {}),
    ],
  };
  return { notifications: all[customer] ?? [] };
}

interface Details {
  /** Days from today until it is done. */
  days?: number;
  /** In place of the words for the status. */
  text?: string;
  /**
   * Where a tap leads, as a path or a full address. Left out, it leads to the activities, so the
   * notification should then match something listed there.
   */
  link?: string;
}

/**
 * The title appears twice, by itself and as the label of the subject. Without a text the bare
 * status, such as OPEN_REVISABLE, stands in the description. A days value of 0 counts as none and
 * leaves out the expected date.
 */
function notification(title: string, subject: string, status: string, { days, text, link }: Details) {
  return {
    title,
    status,
    subTitle: pair(title, subject),
    descriptionOne: pair('STATUS', text ?? status),
    descriptionTwo: days ? pair('EXPECTED_COMPLETION_DATE', shownDay(days)) : undefined,
    detailsLink: link ?? '/vavavezir/activities',
  };
}

/**
 * Each entry is a function, because the language is known only at the request. Texts carry HTML
 * and titles may carry {name}, which nothing in this table fills in, so every translation must
 * keep it unchanged. The endpointUrl pairs the words of the link with its target. The e-mail hint
 * for customer 102 fits the record in customers.ts, which has no e-mail address; the two should
 * change together.
 */
const hintsOf: Partial<Record<string, (say: Say) => object[]>> = {
  '102': (say) => [
    {
      proactiveHintType: 'WLAN',
      id: 'H102-1',
      title: say(
        '{name}, ist Ihr WLAN langsam?',
        '{name}, is your WLAN slow?',
        '{name}, votre WLAN est-il lent?',
        '{name}, la sua WLAN è lenta?',
      ),
      text: say(
        '<p>Ihr Router <b>kann mehr</b>.</p>',
        '<p>Your router <b>can do more</b>.</p>',
        '<p>Votre routeur <b>peut faire mieux</b>.</p>',
        '<p>Il suo router <b>può fare di più</b>.</p>',
      ),
      endpointUrl: pair(
        say('Tipps anzeigen', 'Show tips', 'Voir les conseils', 'Mostrare i consigli'),
        '/de/privatkunden/hilfe.html',
      ),
    },
    {
      proactiveHintType: 'EMAIL',
      id: 'H102-2',
      title: say(
        'Wie erreichen wir Sie?',
        'How can we reach you?',
        'Comment vous joindre?',
        'Come possiamo contattarla?',
      ),
      text: say(
        '<p>Wir haben keine E-Mail-Adresse von Ihnen.</p>',
        '<p>We have no e-mail address of yours.</p>',
        '<p>Nous n’avons pas votre adresse e-mail.</p>',
        '<p>Non abbiamo il suo indirizzo e-mail.</p>',
      ),
      endpointUrl: pair(
        say('Adresse angeben', 'Add an address', 'Indiquer une adresse', 'Indicare un indirizzo'),
        'https://portal.example/contact',
      ),
    },
  ],
  '150': (say) => [
    {
      proactiveHintType: 'ADDRESS',
      id: 'H150-1',
      title: say(
        '{name}, stimmt Ihre Adresse noch?',
        '{name}, is your address up to date?',
        '{name}, votre adresse est-elle à jour?',
        '{name}, il suo indirizzo è aggiornato?',
      ),
      text: say(
        '<p>So kommen Ihre Rechnungen sicher an.</p>',
        '<p>Then your bills are sure to arrive.</p>',
        '<p>Vos factures vous parviendront ainsi à coup sûr.</p>',
        '<p>Così riceverà di sicuro le sue fatture.</p>',
      ),
      endpointUrl: pair(
        say('Adresse prüfen', 'Check the address', 'Vérifier l’adresse', 'Verificare l’indirizzo'),
        'https://portal.example/address?RAL=3',
      ),
    },
  ],
};
