/*
 * Checks what the service sends and which answers it accepts, without any component. `send` runs
 * one call and hands back its request, which the test either inspects or answers. The numbers are
 * given as people write them, so the expected addresses and bodies also show how they are
 * converted.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import { CallForwardingType } from './telephony.model';
import { TelephonyService } from './telephony.service';

type Call = (service: TelephonyService) => Observable<unknown>;

const own = '044 000 00 11';
/**
 * In the order of the parameters of `updateCallForwarding`; the permission check takes the same
 * ones and must send the same body.
 */
const forwarding = ['91', 'V1', own, CallForwardingType.NoAnswer, true, '+41 79 000 00 01', 5] as const;
const forwardingBody = {
  bavn: '91',
  assetId: 'V1',
  selectedPhoneNumber: '41440000011',
  callForwardingType: 'NO_ANSWER',
  active: true,
  forwardToPhoneNumber: '41790000001',
  numberOfRings: 5,
};

describe('TelephonyService', () => {
  // Subscribes at once, as the request isn't sent before that, and expects exactly one, whatever
  // its address.
  function send(call: Call) {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    const error = vi.fn();
    call(TestBed.inject(TelephonyService)).subscribe({ error });
    return { error, sent: TestBed.inject(HttpTestingController).expectOne(() => true) };
  }

  // '9&1' has to arrive as `9%261`, or the account number would break off at the ampersand.
  // '0791112233' gets the country code 41, while '0049301234' is sent as it stands.
  it.each<[string, Call, object | null]>([
    ['callhistory/v1?bavn=9%261&phoneNumber=41440000011', (service) => service.getCallHistory('9&1', own), null],
    ['callforwardings/v1/ownnumber', (service) => service.updateCallForwarding(...forwarding), forwardingBody],
    [
      'callforwardings/v1/ownnumber?checkPermissionOnly=true',
      (service) => service.checkCallForwardingUpdatePermission(...forwarding),
      forwardingBody,
    ],
    [
      'revirevidi/block/v1',
      (service) => service.blockNumber('V1', own, '0791112233'),
      { selectedNumber: '41440000011', numberToBlock: '41791112233', assetId: 'V1' },
    ],
    [
      'revirevidi/allow/v1',
      (service) => service.allowNumber('V1', own, '0049301234'),
      { selectedNumber: '41440000011', numberToAllow: '0049301234', assetId: 'V1' },
    ],
  ])('asks %s', (address, call, body) => {
    const { request } = send(call).sent;

    expect([request.url, request.body]).toEqual([`/qox/rir/telephony/${address}`, body]);
  });

  // The first answer shows the saved target, 0790000001, in the back end's notation, which settles
  // the own change. The second names another target and must come through as it is; a change kept
  // for longer would hide it.
  it('believes a forwarding that was changed elsewhere once the own change has been seen', () => {
    send((service) => service.updateCallForwarding('91', 'V1', own, 'BUSY', true, '0790000001', 3)).sent.flush({});
    const seen: unknown[] = [];
    for (const targetPhoneNumber of ['41790000001', '41790000002']) {
      TestBed.inject(TelephonyService)
        .getCallForwardings('91', own)
        .subscribe((forwardings) => seen.push(forwardings[0].targetPhoneNumber));
      TestBed.inject(HttpTestingController)
        .expectOne(({ method }) => method === 'GET')
        .flush([{ type: 'BUSY', active: true, targetPhoneNumber }]);
    }
    expect(seen).toEqual(['41790000001', '41790000002']);
  });

  // In turn: a switch is missing, the level is unknown, there is no answer at all, and the list of
  // calls is missing. The requests themselves succeed, so the error has to come from the service.
  it.each<[object | null, Call]>([
    [{ globalSpam: true, anonymousCallRejection: false }, (service) => service.getRevirevidiState('91', own)],
    [{ userBarring: 'SP9' }, (service) => service.getCallBarrings(own)],
    [null, (service) => service.getCallBarrings(own)],
    [{}, (service) => service.getCallHistory('91', own)],
  ])('takes the answer %j for a failure', (answer, call) => {
    const { sent, error } = send(call);
    sent.flush(answer);

    expect(error).toHaveBeenCalledOnce();
  });
});
