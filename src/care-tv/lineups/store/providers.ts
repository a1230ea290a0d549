import { provideEffects } from '@ngrx/effects';
import { provideState } from '@ngrx/store';
import { defaultChannelsSlice } from './default-channels.store';
import { lineupInteractionEffects } from './lineup-interaction.effects';
import { lineupEffects } from './lineup.effects';
import { lineupsFeature } from './lineup.store';

export const provideLineupStore = () => [
  defaultChannelsSlice.provide(),
  provideState(lineupsFeature),
  provideEffects(lineupEffects, lineupInteractionEffects),
];
