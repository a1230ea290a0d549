import { inject, Injectable } from '@angular/core';
import { combineLatest, Observable, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { createUuid } from '../http/uuid';
import { onLogOut } from '../store/log-out';
import { UserStoreService } from '../user/user-store.service';
import { injectInteractionJournal } from './interaction-journal';
import { InteractionConstants } from './user-interaction';

/** Notes that a customer looks at the bills. No page uses it. */
@Injectable({ providedIn: 'root' })
export class BillingTamsaInteractionService {
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly post = injectInteractionJournal();

  /** All looks of a customer at the bills in one run of the app are one interaction. */
  private uuid = createUuid();

  constructor() {
    onLogOut(() => (this.uuid = createUuid()));
  }

  postBillingTamsaInteractionDetails(): Observable<unknown> {
    const context = { type: InteractionConstants.BILLING_TYPE, subtype: InteractionConstants.BILLING_SUBTYPE };
    return combineLatest([this.userStoreService.selectUser(), this.customerStoreService.selectCustomer()]).pipe(
      take(1),
      switchMap(([user, customer]) =>
        this.post({ customer, subjectId: user.bavn, context, uuid: this.uuid, requestId: this.uuid }),
      ),
    );
  }
}
