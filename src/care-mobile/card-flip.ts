import { computed } from '@angular/core';
import { CardWalk } from '@front-end-library';

/** A card whose back asks for a confirmation. After a close it shows its front, without turning. */
export function cardFlip<Content>(walk: CardWalk<Content>) {
  const turn = walk.ownStep<'over' | 'back' | undefined>(undefined);
  return {
    isFlippedOver: computed(() => turn() === 'over'),
    isFlippedBack: computed(() => turn() === 'back'),
    /** For `care-fade-and-height`. The first display is not held up by it. */
    animationActivator: computed(() => (turn() || walk.hasReturned() ? `${turn()} ${walk.state()}` : undefined)),
    over: () => turn.set('over'),
    back: () => turn.set('back'),
  };
}
