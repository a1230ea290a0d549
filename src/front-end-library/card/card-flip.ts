import { computed } from '@angular/core';
import { CardWalk } from './card-walk';

/** A card that turns, mostly to ask for a confirmation on its back. After a close it is at rest, without turning. */
export function cardFlip<Content>(walk: CardWalk<Content>) {
  const turn = walk.ownStep<'card-flip-over' | 'card-flip-back' | undefined>(
    undefined,
    (turn) => turn === 'card-flip-over',
  );

  return {
    /** For the card's `class`. */
    turn: turn.asReadonly(),
    cardIsFlippedOver: computed(() => turn() === 'card-flip-over'),
    /** For `care-fade-and-height`. */
    animationActivator: computed(() => `${turn()} ${walk.state()}`),
    over: () => turn.set('card-flip-over'),
    back: () => turn.set('card-flip-back'),
  };
}
