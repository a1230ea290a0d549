import { TestBed } from '@angular/core/testing';
import { HubNavigationService, UrlService, ViewStateStoreService } from '@care-core';
import { TrackingService, WindowRef } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { EMPTY, of, throwError } from 'rxjs';
import { LinkListComponent } from './link-list.component';
import { LinkComponent } from './link.component';

describe('links', () => {
  let happened: string[];
  const note = (what: string) => (address?: unknown) =>
    happened.push(typeof address === 'string' ? `${what} ${address}` : what);

  beforeEach(() => {
    happened = [];
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: HubNavigationService, useValue: { navigateByUrl: note('route'), openInNewTab: note('tab') } },
        { provide: UrlService, useValue: { navigateToUrl: note('open') } },
        { provide: WindowRef, useValue: { nativeWindow: { open: note('window') } } },
        { provide: ViewStateStoreService, useValue: { showFullscreenLoader: note('loader') } },
        { provide: TrackingService, useValue: { trackEvent: note('tracked') } },
      ],
    });
  });

  it.each([
    ['an address', { link: 'a', showLoader: true }, ['route a', 'tracked']],
    ['a new tab', { link: 'a', openInNewTab: true }, ['tab a', 'tracked']],
    ['a function', { link: note('called'), agentIconType: 'AGENT_ONLY' }, ['called', 'tracked']],
    ['a stream', { link: of('a') }, ['tracked']],
    ['no target', { link: '' }, ['heard outside']],
    ['no way for agents', { link: 'a', agentIconType: 'NON_AGENT_ONLY' }, []],
  ])('of a hub with %s', (_what, inputs, expected) => {
    const { fixture, press } = openCard(LinkComponent, inputs);
    fixture.nativeElement.addEventListener('click', note('heard outside'));
    press('.row');
    expect(happened.sort()).toEqual(expected);
  });

  it.each([
    ['an address', { url: 'a' }, 'open a'],
    ['a stream and a new tab', { url: of('a', 'b'), openInNewTab: true }, 'window a'],
    ['a function', { url: note('called') }, 'called'],
  ])('of a list with %s', (_what, entry, expected) => {
    const { press } = openCard(LinkListComponent, { linkList: [{ labelKey: 'A', ...entry }] });
    press('#link-A');
    expect(happened.sort()).toEqual([expected, 'tracked'].sort());
  });

  it.each([EMPTY, throwError(() => new Error())])('of a list fade when their address does not come', (url) => {
    const { find, press } = openCard(LinkListComponent, { linkList: [{ labelKey: 'A', url }] });
    press('a');
    expect(find('a')).toBeNull();
    expect(find('.link-list-element-error')?.textContent).toBe('A');
  });
});
