import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { CustomerModel } from '../customer/customer.model';
import { createUuid } from '../http/uuid';
import { UserModel } from '../user/user.model';
import { injectInteractionJournal } from './interaction-journal';
import { InteractionConstants, InteractionSpecificAttributes } from './user-interaction';

@Injectable({ providedIn: 'root' })
export class InteractionsService {
  private readonly post = injectInteractionJournal();

  postInteraction(
    user: UserModel,
    customer: CustomerModel,
    type: string = InteractionConstants.TYPE,
    subtype: string = InteractionConstants.SUBTYPE,
    specificAttributes?: InteractionSpecificAttributes,
  ): Observable<unknown> {
    return this.post({
      customer,
      subjectId: user.bavn ?? null,
      context: { type, subtype },
      requestId: createUuid(),
      outcome: InteractionConstants.OUTCOME,
      specificAttributes,
    });
  }
}
