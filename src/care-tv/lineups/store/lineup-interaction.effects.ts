import { inject } from '@angular/core';
import {
  CustomerStoreService,
  InteractionConstants,
  InteractionSpecificAttributes,
  InteractionsService,
  ProductStoreService,
  TvRoutePath,
  untilLoggedOut,
  UserStoreService,
} from '@care-core';
import { pathSegment } from '@front-end-library';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { catchError, combineLatest, EMPTY, map, switchMap, take } from 'rxjs';
import { getConnectingAddressByAssetId } from '../../tv-bundle';
import * as lineups from './lineup.actions';

enum LineupType {
  TV = 'tv.lineup.typetv',
  RADIO = 'tv.lineup.typeradio',
}

enum LineupChangeType {
  CREATED = 'tv.lineup.changetype.created',
  DELETED = 'tv.lineup.changetype.deleted',
}

const events = {
  [lineups.createLineUpSuccess.type]: {
    changeType: LineupChangeType.CREATED,
    subtype: InteractionConstants.LINEUP_CREATED,
    saved: lineups.createLineUpUserInteractionSaved,
  },
  [lineups.deleteLineUpSuccess.type]: {
    changeType: LineupChangeType.DELETED,
    subtype: InteractionConstants.LINEUP_DELETED,
    saved: lineups.deleteLineUpUserInteractionSaved,
  },
};

export const lineupInteractionEffects = {
  /** A line-up that was created or deleted shows among the customer's activities. */
  userInteraction: createEffect(
    (
      actions = inject(Actions),
      users = inject(UserStoreService),
      customers = inject(CustomerStoreService),
      products = inject(ProductStoreService),
      interactions = inject(InteractionsService),
    ) =>
      actions.pipe(
        ofType(lineups.createLineUpSuccess, lineups.deleteLineUpSuccess),
        switchMap(({ type, lineUp, itemId }) => {
          const { changeType, subtype, saved } = events[type];
          const address$ = getConnectingAddressByAssetId(products, itemId);

          return combineLatest([users.selectUser(), customers.selectCustomer(), address$]).pipe(
            take(1),
            switchMap(([user, customer, address]) => {
              const attributes = attributesOf(createLineupActivityContent(address, lineUp.name, changeType, itemId));
              return interactions.postInteraction(user, customer, InteractionConstants.LINEUP, subtype, attributes);
            }),
            map(() => saved()),
            catchError((error: unknown) => {
              console.error(error);
              return EMPTY;
            }),
            untilLoggedOut(actions),
          );
        }),
      ),
    { functional: true },
  ),
};

const attributesOf = (content: string): InteractionSpecificAttributes => ({
  productClass: 'TV',
  productInfo: '',
  activityDetail: { template: 'activity1.0', content },
});

function createLineupActivityContent(address: string, name: string, changeType: LineupChangeType, itemId: string) {
  const page = `/vavavezir/${TvRoutePath.LINEUPS}/${pathSegment(itemId)}`;
  return JSON.stringify([
    { key: 'connectionaddress', value: { label: 'tv.lineup.connectionaddress', value: address } },
    { key: 'lineuptype', value: { label: 'tv.lineup.type', value: LineupType.TV } },
    { key: 'lineupname', value: { label: 'tv.lineup.name', value: name } },
    { key: 'changetype', value: { label: 'tv.lineup.changetype', value: changeType } },
    { key: 'activitybutton', value: { label: 'tv.lineup.activity.button', value: page, type: 'button' } },
  ]);
}
