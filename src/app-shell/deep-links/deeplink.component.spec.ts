import { Location } from '@angular/common';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router, Routes } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { loadProducts } from '@care-core/testing';
import { AuthService } from '../auth/auth.service';
import { PageHistoryService } from '../navigation/page-history.service';
import { provideShell } from '../testing';
import { DeeplinkComponent } from './deeplink.component';

@Component({ template: '' })
class PageComponent {}

describe('deep link', () => {
  /** Follows the link from the help page. */
  async function follow(link: string, { isLoggedIn = true, mayOpenProfile = (): boolean => true } = {}) {
    const routes: Routes = [
      { path: '', component: PageComponent },
      { path: 'd', component: DeeplinkComponent },
      { path: 'help', data: { title: 'HELP' }, component: PageComponent },
      { path: 'myprofile', data: { title: 'MY_PROFILE' }, canActivate: [mayOpenProfile], component: PageComponent },
    ];
    TestBed.configureTestingModule({
      providers: [provideShell(routes), { provide: AuthService, useValue: { isLoggedIn: signal(isLoggedIn) } }],
    });
    TestBed.inject(PageHistoryService).init();
    const harness = await RouterTestingHarness.create('/help');
    await TestBed.inject(Router).navigateByUrl(link);
    await harness.fixture.whenStable();
    return harness;
  }

  const expectPage = (url: string) => vi.waitFor(() => expect(TestBed.inject(Router).url).toBe(url));

  it.each([
    ['changeContactDetails', 'personal-data'],
    ['changeCustomerInformation', 'personal-data'],
    ['manageBillingProfile', 'payment'],
    ['takeover', 'permissions'],
    ['changeLoginUsername', 'login-and-password'],
  ])('%s opens the profile at %s, with its own address and the way back', async (useCase, section) => {
    await follow(`/d?useCase=${useCase}&from=mail`);
    await expectPage(`/myprofile?useCase=${useCase}&from=mail&accordion=${section}`);
    expect(TestBed.inject(Location).path()).toBe(`/d?useCase=${useCase}&from=mail`);
    expect(
      TestBed.inject(PageHistoryService)
        .titles()
        .map(({ key }) => key),
    ).toEqual(['TITLES.MY_PROFILE', 'TITLES.HELP']);
  });

  it.each([
    ['to the e-mail', 'viewMailHub', {}],
    ['while nobody is logged in', 'viewPuk', { isLoggedIn: false }],
    ['to a profile that is refused', 'takeover', { mayOpenProfile: () => false }],
    ['to a profile that fails', 'takeover', { mayOpenProfile: () => JSON.parse('') }],
  ])('%s leads to the start without waiting', async (_what, useCase, situation) => {
    await follow(`/d?useCase=${useCase}`, situation);
    await expectPage('/');
  });

  it('waits for the products', async () => {
    await follow('/d');
    await expectPage('/d');
    loadProducts({});
    await expectPage('/');
  });

  it('leads nowhere after the customer has left', async () => {
    const harness = await follow('/d');
    await harness.navigateByUrl('/help');
    loadProducts({});
    await harness.fixture.whenStable();
    await expectPage('/help');
  });
});
