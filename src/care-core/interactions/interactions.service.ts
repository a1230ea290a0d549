import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { createUuid } from '../http/uuid';
import { CustomerModel } from '../models/customer.model';
import { UserModel } from '../models/user.model';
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
