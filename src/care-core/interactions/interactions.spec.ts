import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import { CustomerModel } from '../customer/customer.model';
import { logIn, now, provideCustomerAndBackEnd } from '../testing';
import { ActivitiesTamsaInteractionService } from './activities-tamsa-interaction.service';
import { BillingTamsaInteractionService } from './billing-tamsa-interaction.service';
import { InteractionsService } from './interactions.service';
import { InteractionConstants, UserInteraction } from './user-interaction';

const customer = { vcn: '100', integrationId: 'CI-100' } as CustomerModel;
const user = { isRegLevelAbove24: true };
const interactionId = expect.stringMatching(/^QOX:[\da-f-]{36}$/) as string;

describe('user interactions', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd()] }));
  afterEach(() => TestBed.inject(HttpTestingController).verify());

  function send(post: Observable<unknown>) {
    post.subscribe();
    const { request } = TestBed.inject(HttpTestingController).expectOne('/qox/rir/interactions/v1/userinteractions');
    return {
      body: JSON.parse(request.serializeBody() as string) as UserInteraction,
      requestId: request.headers.get('ZYB-Request-ID'),
    };
  }

  it('are about the profile unless told otherwise, and hold no empty field', () => {
    const timestamp = expect.stringMatching(/\.\d{3}Z$/) as string;
    const { body, requestId } = send(TestBed.inject(InteractionsService).postInteraction(user, customer));
    expect(body).toStrictEqual({
      commonAttributes: {
        partyIdentification: { system: 'QOX' },
        interactionIdentification: { interactionId },
        application: 'QOX',
        originApplication: 'QOX',
        interactionContext: { type: 'Profile', subtype: 'Overview' },
        language: 'de',
        touchPoint: 'selfcare',
        creationTimestamp: timestamp,
        statusTimestamp: timestamp,
        status: 'completed',
        outcome: 'OK',
      },
      interactionItems: { customerId: '100', actingOnlineUser: { contactId: 'CI-100', subjectId: null } },
    });
    expect(requestId).toHaveLength(36);
    expect(body.commonAttributes.interactionIdentification.interactionId).not.toContain(requestId);
  });

  it('are not posted without a customer number', () => {
    expect(now(TestBed.inject(InteractionsService).postInteraction(user, { ...customer, vcn: '' }))).toBeNull();
  });

  it.each([
    [InteractionConstants.ACTIVITIES_DETAILS, 'Details', { interactionId, referencedInteractionId: 'A' }],
    [undefined, 'Overview', { interactionId }],
  ])('refer to an activity only for its details (%s)', (kind, subtype, identification) => {
    logIn({ vcn: '100', bavn: '91' });
    const { body, requestId } = send(
      TestBed.inject(ActivitiesTamsaInteractionService).postActivitiesTamsaInteraction('A', kind),
    );
    expect(body.commonAttributes.interactionContext).toEqual({ type: 'Check activities', subtype });
    expect(body.commonAttributes.interactionIdentification).toStrictEqual(identification);
    expect([body.interactionItems.actingOnlineUser.subjectId, body.commonAttributes.outcome, requestId]).toEqual([
      '91',
      undefined,
      null,
    ]);
  });

  it('share one id when they are about bills', () => {
    logIn({ vcn: '100' });
    const service = TestBed.inject(BillingTamsaInteractionService);
    const [first, second] = [1, 2].map(() => send(service.postBillingTamsaInteractionDetails()));
    expect(second.requestId).toBe(first.requestId);
    expect(second.body.commonAttributes.interactionIdentification.interactionId).toBe(`QOX:${first.requestId}`);
  });
});
