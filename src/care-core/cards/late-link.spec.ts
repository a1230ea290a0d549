import { TestBed } from '@angular/core/testing';
import { of, Subject, throwError } from 'rxjs';
import { HubNavigationService } from '../urls/hub-navigation.service';
import { injectLateLink, LinkTaps } from './late-link';

describe('injectLateLink', () => {
  const navigateByUrl = vi.fn();
  let open: ReturnType<typeof injectLateLink>;

  beforeEach(() => {
    navigateByUrl.mockReset();
    TestBed.configureTestingModule({ providers: [{ provide: HubNavigationService, useValue: { navigateByUrl } }] });
    open = TestBed.runInInjectionContext(injectLateLink);
  });

  it('asks once for the address of a link, goes on after a failure, and ends with its owner', () => {
    const address = new Subject<string>();

    open(throwError(() => new Error('failed')));
    open(address);
    open(of('/second-tap'));
    address.next('/first-tap');
    open(address);
    TestBed.resetTestingModule();
    address.next('/too-late');

    expect(navigateByUrl.mock.calls).toEqual([['/first-tap']]);
  });

  it.each([
    ['another link of the same owner', () => open(of('/newest'), 'newest'), [['/newest']]],
    ["another owner's link", () => TestBed.runInInjectionContext(injectLateLink)(of('/newest')), [['/newest']]],
    ['a link whose address was there', () => TestBed.inject(LinkTaps).next(), []],
  ])('forgets the link for %s', (_, tap, opened) => {
    const address = new Subject<string>();
    open(address, 'first');
    tap();
    address.next('/first');

    expect(navigateByUrl.mock.calls).toEqual(opened);
  });
});
