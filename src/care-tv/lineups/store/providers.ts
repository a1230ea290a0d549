import { provideEffects } from '@ngrx/effects';
import { defaultChannelsSlice } from './default-channels.store';
import { lineupInteractionEffects } from './lineup-interaction.effects';
import { lineupEffects } from './lineup.effects';
import { lineupsReducer, lineupsSlice } from './lineup.store';

export const provideLineupStore = () => [
  defaultChannelsSlice.provide(),
  lineupsSlice.provide(lineupsReducer),
  provideEffects(lineupEffects, lineupInteractionEffects),
];
