import { inject, linkedSignal, Signal } from '@angular/core';
import { CardSubjects } from './card-subjects';

/**
 * For a page whose new state would take a card away. The card stays while the customer is in the midst of something
 * there, above all while it tells how an order has ended.
 */
export function keepCard(isWanted: () => boolean, subject: () => string | undefined): Signal<boolean> {
  const subjects = inject(CardSubjects);
  return linkedSignal<{ isWanted: boolean; isTouched: boolean }, boolean>({
    source: () => ({ isWanted: isWanted(), isTouched: subjects.isTouched(subject()) }),
    computation: ({ isWanted, isTouched }, before) => isWanted || (isTouched && !!before?.value),
  }).asReadonly();
}
