import { inject, Injectable } from '@angular/core';
import { combineLatest, mergeMap, Observable } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { UserStoreService } from '../user/user-store.service';
import { injectInteractionJournal } from './interaction-journal';
import { InteractionConstants } from './user-interaction';

@Injectable({ providedIn: 'root' })
export class ActivitiesTamsaInteractionService {
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly post = injectInteractionJournal();

  /** Notes a look at the overview, or at one activity. While somebody listens, a new user or customer is noted too. */
  postActivitiesTamsaInteraction(interactionId?: string, kind?: InteractionConstants): Observable<unknown> {
    const { ACTIVITIES_TYPE: type, ACTIVITIES_SUBTYPE_DETAILS, ACTIVITIES_SUBTYPE_OVERVIEW } = InteractionConstants;
    const view =
      kind === InteractionConstants.ACTIVITIES_DETAILS
        ? { context: { type, subtype: ACTIVITIES_SUBTYPE_DETAILS }, referencedInteractionId: interactionId }
        : { context: { type, subtype: ACTIVITIES_SUBTYPE_OVERVIEW } };
    return combineLatest([this.userStoreService.selectUser(), this.customerStoreService.selectCustomer()]).pipe(
      mergeMap(([user, customer]) => this.post({ customer, subjectId: user.bavn ?? null, ...view })),
    );
  }
}
