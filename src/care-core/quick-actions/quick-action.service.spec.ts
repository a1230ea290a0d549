/*
 * Checks how the service reads, toggles, shows and hides the call forwarding of a line, with a
 * mocked back end and a mocked error handler. Most tests go through `list`, which subscribes,
 * answers the reading and returns the promised options. Failed requests have to reach the caller,
 * while a list that cannot be mapped is reported and becomes empty.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { CallForwardingQuickAction } from './quick-action';
import { QuickActionService } from './quick-action.service';

const { ALL_ON, ALL_ON_VOXILO, EXTENDED_CALLFORWARDING } = CallForwardingQuickAction;
/**
 * The order of the links matters: the list takes the toggle address from the second one.
 */
const forwarding = {
  name: 'callforwarding',
  toggleState: 'activated',
  configuration: { type: 'basic', value: '41443334455' },
  links: [
    { rel: 'self', href: '/self' },
    { rel: 'toggle', href: '/toggle' },
  ],
};

describe('QuickActionService', () => {
  const handleError = vi.fn();
  let service: QuickActionService;
  let http: HttpTestingController;

  beforeEach(() => {
    // The mock is shared by all tests, so its calls are cleared for the exact count further down.
    handleError.mockClear();
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: ErrorHandler, useValue: { handleError } },
      ],
    });
    service = TestBed.inject(QuickActionService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => http.verify());

  // The default for `asked` is evaluated on each call, when `service` is already set. Another
  // observable can be passed if it begins with the same reading, as toggling does. The number with
  // plus and spaces must arrive as 41790000001.
  function list(answer: object, status = 200, asked = service.getQuickActions('+41 79 000 00 01')) {
    const options = firstValueFrom(asked);
    http.expectOne('/qox/rir/quick-actions/v1?msisdn=41790000001').flush(answer, { status, statusText: '-' });
    return options;
  }

  it.each([
    ['advanced', '41443334455', EXTENDED_CALLFORWARDING, ''],
    ['basic', '41860790000001', ALL_ON_VOXILO, ''],
    ['basic', '41443334455', ALL_ON, '41443334455'],
  ])(
    'describes a forwarding of type %s to %s, and no other action',
    async (type, value, description, subDescription) => {
      // The roaming entry has nothing but a name, yet it must not make the mapping throw.
      const answer = [{ name: 'roaming' }, { ...forwarding, configuration: { type, value } }];
      const options = await list(answer);
      expect(options).toMatchObject([{ description, subDescription, checked: true, href: '/toggle' }]);
      expect(await list(answer), 'draws nothing anew').toEqual(options);
    },
  );

  it('toggles only what a reading right before shows otherwise than wished, and answers with the new state', async () => {
    // Wishes the forwarding off and answers only the reading; a PUT that follows stays open for
    // the test to find.
    const switchOff = (read: object, status?: number) =>
      list(read, status, service.putQuickActions('/toggle', '41790000001', false));
    const off = [{ ...forwarding, toggleState: 'deactivated' }];
    expect(await switchOff(off)).toMatchObject([{ checked: false }]);
    await expect(switchOff({}, 500)).rejects.toMatchObject({ status: 500 });
    await expect(switchOff([{ ...forwarding, links: [] }]), 'a list that makes no sense').rejects.toThrow();
    // None of the three readings may have led to a PUT: the first was already off, the second
    // failed, and the third gave an empty list.
    http.verify();

    // The reading says on and the wish is off, so the PUT goes out, and the result waits for its
    // answer.
    const options = switchOff([forwarding]);
    const put = http.expectOne({ method: 'PUT', url: '/toggle' });
    put.flush(off);
    expect([put.request.body, await options]).toMatchObject([{}, [{ checked: false }]]);
  });

  it('hands a failed request on, and reports an answer that makes no sense', async () => {
    await expect(list({}, 500)).rejects.toMatchObject({ status: 500 });
    expect(await list([{ ...forwarding, links: [] }])).toEqual([]);
    // The failed request before must not have been reported, or the count would be two.
    expect(handleError).toHaveBeenCalledExactlyOnceWith(
      expect.stringContaining('Failed to map quickActions correctly - '),
    );
    expect(await list([{ ...forwarding, toggleState: undefined }])).toEqual([]);
  });

  // The error comes from the missing `isVisible`. Unlike the list, the detail does not replace it
  // with an empty result.
  it('takes no answer for a hidden quick action that does not say so', async () => {
    const detail = firstValueFrom(service.getQuickActionsDetail('41790000001', 'callforwarding'));
    http.expectOne(({ url }) => url.includes('/callforwarding')).flush({});
    await expect(detail).rejects.toThrow('does not say');
  });

  it('shows or hides by the link of that name, and sends nothing without one', async () => {
    const detail = firstValueFrom(service.getQuickActionsDetail('41790000001', 'callforwarding'));
    http
      .expectOne('/qox/rir/quick-actions/v1/callforwarding?msisdn=41790000001')
      .flush({ name: 'callforwarding', isVisible: 'visible', links: [{ rel: 'hide', href: '/hide' }] });
    const model = await detail;
    expect(model).toMatchObject({ isVisible: true, configuration: { type: ' ', value: ' ' } });

    // The model has only a "hide" link, so showing finds no address and completes without a
    // request.
    service.putCallForwardingQuickAction(true, model, '41790000001').subscribe();
    http.verify();
    service.putCallForwardingQuickAction(false, model, '41790000001').subscribe();
    http.expectOne({ method: 'PUT', url: '/hide' });
  });
});
