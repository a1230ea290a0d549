import { HttpClient } from '@angular/common/http';
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { Observable, of } from 'rxjs';
import { CustomerModel } from '../customer/customer.model';
import { HeaderParameter } from '../http/header-interceptor';
import { createUuid } from '../http/uuid';
import {
  InteractionConstants,
  InteractionContext,
  InteractionSpecificAttributes,
  UserInteraction,
} from './user-interaction';

/** What differs from one entry to the next. */
interface JournalEntry {
  customer: CustomerModel;
  subjectId: string | null | undefined;
  context: InteractionContext;
  uuid?: string;
  requestId?: string;
  referencedInteractionId?: string;
  outcome?: string;
  specificAttributes?: InteractionSpecificAttributes;
}

const baseUrl = '/qox/rir/interactions/v1/userinteractions';

/** Gives the function that posts an entry. For a customer without a number it sends nothing and answers null. */
export function injectInteractionJournal(): (entry: JournalEntry) => Observable<unknown> {
  const http = inject(HttpClient);
  const translate = inject(TranslateService);
  return (entry) => {
    const { vcn } = entry.customer;
    if (!vcn) return of(null);

    const headers = {
      ...(entry.requestId && { [HeaderParameter.ZYB_REQUEST_ID]: entry.requestId }),
      'ZYB-External-ID': '',
      version: '1.0',
      'Content-Type': 'application/json',
    };
    return http.post(baseUrl, createUserInteraction(entry, vcn, translate.getCurrentLang()), { headers });
  };
}

function createUserInteraction(entry: JournalEntry, customerId: string, language: string | null): UserInteraction {
  const { APPLICATION, TOUCHPOINT, STATUS } = InteractionConstants;
  const { customer, subjectId, uuid = createUuid(), referencedInteractionId } = entry;
  const now = new Date().toISOString();
  return {
    commonAttributes: {
      partyIdentification: { system: APPLICATION },
      interactionIdentification: { interactionId: `${APPLICATION}:${uuid}`, referencedInteractionId },
      application: APPLICATION,
      originApplication: APPLICATION,
      interactionContext: entry.context,
      language,
      touchPoint: TOUCHPOINT,
      creationTimestamp: now,
      statusTimestamp: now,
      status: STATUS,
      outcome: entry.outcome,
    },
    interactionItems: { customerId, actingOnlineUser: { contactId: customer.integrationId, subjectId } },
    specificAttributes: entry.specificAttributes,
  };
}
