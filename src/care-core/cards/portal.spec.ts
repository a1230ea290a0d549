import { createEnvironmentInjector, EnvironmentInjector, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SessionChannel, WindowRef } from '@front-end-library';
import { logIn, provideCustomerAndBackEnd } from '../testing';
import { injectPortal } from './portal';

it('opens a portal once the session context is known, and not after the customer has left', () => {
  const secureOpen = vi.fn();
  TestBed.configureTestingModule({
    providers: [provideCustomerAndBackEnd(), { provide: WindowRef, useValue: { secureOpen } }],
  });
  const openPage = () => createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  const [page, leftPage] = [openPage(), openPage()];
  const [press, pressBeforeLeaving] = [page, leftPage].map((injector) => {
    const openPortal = runInInjectionContext(injector, injectPortal);
    return (name: string) => openPortal((context) => `/${name}/${context}`);
  });

  press('light');
  press('light');
  pressBeforeLeaving('dark');
  leftPage.destroy();
  logIn({ vcn: '100' });
  logIn({ vcn: '100' }, { sessionChannel: SessionChannel.VEKO });

  expect(secureOpen).toHaveBeenCalledExactlyOnceWith('/light/online', '_self');
});
