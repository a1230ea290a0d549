import { TestBed } from '@angular/core/testing';
import { of, Subject, throwError } from 'rxjs';
import { HubNavigationService } from '../urls/hub-navigation.service';
import { injectLateLink } from './late-link';

it('injectLateLink opens one address at a time, goes on after a failure, and ends with its owner', () => {
  const navigateByUrl = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: HubNavigationService, useValue: { navigateByUrl } }] });
  const open = TestBed.runInInjectionContext(injectLateLink);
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
