/*
 * Runs the service against a mocked back end and a logged-in test customer. A test subscribes
 * first, which sends the request at once, then answers it through `respond` and awaits the result.
 * The answers differ in their number of mailboxes, lack the list, or still hold a mailbox that was
 * forgotten.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { SessionContext } from '@front-end-library';
import { firstValueFrom } from 'rxjs';
import { logIn, provideCustomerAndBackEnd } from '../testing';
import { VoxiloTileService } from './voxilo-tile.service';

/**
 * The encoded plus makes this id decode to +41790000001, from which the service derives
 * 41790000001, the form that the detail shows and hashes.
 */
const pro = { phoneNumber: '079 000 00 01', isPro: true, id: '%2B41790000001' };
const basic = { phoneNumber: '079 000 00 02', isPro: false, id: '%2B41790000002' };

describe('VoxiloTileService', () => {
  let service: VoxiloTileService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd()] });
    logIn({ vcn: '100', bavn: '9100000001' });
    service = TestBed.inject(VoxiloTileService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => http.verify());

  it.each([
    [[pro], { productType: 'Voxilo', name: '079 000 00 01', description: 'VOXILO.TYPE.PRO' }],
    [[pro, basic], { productType: 'Voxilo Stacked', name: 'VOXILO.TRADEMARK_NAME', description: '(2)' }],
  ])('makes one tile for all mailboxes', async (voxiloes, tile) => {
    const answer = firstValueFrom(service.getVoxiloTile(SessionContext.ONLINE));
    respond({ data: [{ voxiloes }] });
    expect(await answer).toMatchObject({ ...tile, id: 'stackedVoxilo', iconClass: 'icon-video-tape-2' });
  });

  it('names each mailbox by the hash of its number', async () => {
    const answer = firstValueFrom(service.getVoxiloDetail(SessionContext.ONLINE));
    respond({ data: [{ voxiloes: [pro, basic] }] });
    expect(await answer).toMatchObject([
      {
        msisdn: {
          number: '41790000001',
          hash: '7f8df35bbc4af11878234656f90b7db98b78a2abd6be3a9069c85c8ef9fa39f4',
        },
        type: 'VOXILO.TYPE.PRO',
        cost: 5,
        category: 'Voxilo',
      },
      { type: 'VOXILO.TYPE.BASIC', cost: 0 },
    ]);
  });

  // The service exists before this second login, so it has to read the customer anew on each call.
  // That no request goes out is checked by `verify` in `afterEach`.
  it('asks for nothing without an account number', async () => {
    logIn({ vcn: '100' });
    expect(await firstValueFrom(service.getVoxiloTile(SessionContext.ONLINE))).toBeUndefined();
    expect(await firstValueFrom(service.getVoxiloDetail(SessionContext.ONLINE))).toEqual([]);
  });

  // An entry without `voxiloes` makes reading throw. The tile hands that error on, while the
  // detail turns it into null, which differs from the empty array of a customer without mailboxes.
  it('tells a failure from a customer without mailboxes', async () => {
    const tile = firstValueFrom(service.getVoxiloTile(SessionContext.ONLINE));
    respond({ data: [{}] });
    await expect(tile).rejects.toThrow();

    const detail = firstValueFrom(service.getVoxiloDetail(SessionContext.ONLINE));
    respond({ data: [{}] });
    expect(await detail).toBeNull();
  });

  it('leaves out a forgotten mailbox until the list has lacked it, for a quarter of an hour at most', async () => {
    // Only the date is faked, so promises and the lazy import still settle by themselves.
    vi.useFakeTimers({ toFake: ['Date'] });
    // Sends the request when called and returns a function that answers it with the given list and
    // counts what is left.
    const count = () => {
      const detail = firstValueFrom(service.getVoxiloDetail(SessionContext.ONLINE));
      return (voxiloes: object[]) => {
        respond({ data: [{ voxiloes }] });
        return detail.then((items) => items?.length);
      };
    };
    service.forgetVoxilo('41790000002');
    const tile = firstValueFrom(service.getVoxiloTile(SessionContext.ONLINE));
    respond({ data: [{ voxiloes: [pro, basic] }] });
    expect(await tile).toMatchObject({ name: '079 000 00 01' });
    expect(await count()([pro])).toBe(1);
    // The answer before lacked the mailbox, which ended the forgetting, so a mailbox listed again
    // now counts.
    expect(await count()([pro, basic])).toBe(2);

    service.forgetVoxilo('41790000002');
    expect(await count()([pro, basic])).toBe(1);
    vi.advanceTimersByTime(15 * 60_000);
    expect(await count()([pro, basic])).toBe(2);
    vi.useRealTimers();
  });

  // Fails unless exactly one such request is open, so a request has to be answered before the next
  // one is sent.
  const respond = (answer: object) =>
    http
      .expectOne('/voxilo/online/app/rest/customers/s_id/users/*/services/voxiloes?experienceFilter=enduser')
      .flush(answer);
});
