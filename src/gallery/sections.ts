/*
 * Maps the name of each gallery section to a function that imports its component. The gallery
 * walks through the entries in order, so their order here is the order on the page, and each key
 * serves both as heading and as the last part of the link. The imports stand inside functions so
 * that a module is fetched only when its section is to be shown. Each module must export its
 * component as default.
 */
import { Type } from '@angular/core';

/** Each section by the end of its address. */
export const sections: Record<string, () => Promise<{ default: Type<unknown> }>> = {
  buttons: () => import('./sections/buttons.section'),
  fields: () => import('./sections/fields.section'),
  choices: () => import('./sections/choices.section'),
  elements: () => import('./sections/elements.section'),
  tabs: () => import('./sections/tabs.section'),
  prices: () => import('./sections/prices.section'),
  'info-boxes': () => import('./sections/info-boxes.section'),
  cards: () => import('./sections/cards.section'),
  hub: () => import('./sections/hub.section'),
  drawer: () => import('./sections/drawer.section'),
  disclosure: () => import('./sections/disclosure.section'),
  selects: () => import('./sections/selects.section'),
  flyouts: () => import('./sections/flyouts.section'),
  season: () => import('./sections/season.section'),
  progress: () => import('./sections/progress.section'),
  waiting: () => import('./sections/waiting.section'),
  'phone-number': () => import('./sections/phone-number.section'),
  listings: () => import('./sections/listings.section'),
  welcome: () => import('./sections/welcome.section'),
  'audio-player': () => import('./sections/audio-player.section'),
  'qr-code': () => import('./sections/qr-code.section'),
  'change-flows': () => import('./sections/change-flows.section'),
};
