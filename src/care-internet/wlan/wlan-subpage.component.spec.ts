import { TestBed } from '@angular/core/testing';
import { PresentationStyle, refreshed } from '@care-core';
import { answer, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { openSubpage } from '../subpage.testing';
import { guests, home, homeRouter, openWlanPage } from './testing';
import { WlanSubpageComponent } from './wlan-subpage.component';

type Page = ReturnType<typeof openSubpage>;

const headers = (page: Page, state = '') => {
  const buttons = page.find('.container')?.querySelectorAll(`.header-button${state}`) ?? [];
  return [...buttons].map(({ id }) => `${id} ${page.text(`#${id}`)}`);
};

describe('care-wlan-subpage', () => {
  it('shows the records until the router answers, and keeps places and open forms then', () => {
    const page = openSubpage(WlanSubpageComponent);
    const third = { ...home, title: 'Attic', wlanProfiles: [{ id: 4 }] };
    answer('/metadata/', { userInHomeNetwork: 'true' });
    answer('loadLiveData=false', { wlans: [{ ...home, wlanStatus: undefined }, guests, third] });
    expect(headers(page)[0]).toBe('wlan-1 WLAN 1: Home Status is being loaded...');
    page.press('Manage settings');
    page.type('WLAN name (SSID):', 'Typed');

    answer('loadLiveData=true', { wlans: [third, { ...guests, title: 'Friends' }, home] });

    expect(headers(page)).toEqual([
      'wlan-1 WLAN 1: Home Activated',
      'wlan-guest Guest WLAN: Friends Deactivated',
      'wlan-3 WLAN 3: Attic Activated',
      'router Router',
    ]);
    expect(page.find<HTMLInputElement>('[name=wlan-ssid]')?.value).toBe('Typed');
    expect(page.events().filter((event) => event.startsWith('view accordion'))).toEqual([
      'view accordion-guest-wlan wlan-router off',
      'view accordion-wlan-3 wlan-router on',
      'view accordion-wlan-1 wlan-router on',
    ]);
  });

  it('keeps two WLANs of one name apart', () => {
    const page = openWlanPage({
      wlans: [home, guests].flatMap((wlan) => [wlan, { ...wlan, wlanProfiles: [{ id: `5 GHz ${wlan.ssid}` }] }]),
    });
    const inSecond = (selector: string) => `care-wlan-accordion-item:nth-of-type(2) ${selector}`;
    expect(headers(page).map((header) => header.split(' ')[0])).toEqual([
      'wlan-1',
      'wlan-2',
      'wlan-guest',
      'wlan-4',
      'router',
    ]);

    page.press('care-wlan-config button');
    page.press(inSecond('care-wlan-config button'));
    page.press(inSecond('.setting label'));
    page.press(inSecond('care-wlan-password-show button'));
    answer('/keys', { wlanKeys: ['first', 'second'].map((wlanKey) => ({ ssid: 'Home', title: 'Home', wlanKey })) });

    expect(page.find('input[name=wlan-visibility]')).toHaveProperty('checked', true);
    expect(page.find(inSecond('input[name=wlan-visibility]'))).toHaveProperty('checked', false);
    expect(page.text('.key')).toBe('second');
  });

  it('takes no late records over what the router said', () => {
    const page = openWlanPage();
    answer('loadLiveData=false', { wlans: [{ ...home, title: 'Old' }, guests] });

    expect(headers(page)).toEqual(['wlan-1 WLAN 1: Home Activated', 'router Router']);
  });

  it('shows an error when neither load brings the WLANs, and loads again when it is closed', () => {
    const page = openSubpage(WlanSubpageComponent);
    answer('loadLiveData=false', 500);
    expect(page.text('.container')).not.toContain('unavailable at the moment');
    answer('loadLiveData=true', 500);
    expect(page.text('.container')).toContain('unavailable at the moment');

    page.press('Close error message');
    expect(page.text('.container')).not.toContain('unavailable at the moment');
    answer('loadLiveData=false', 500);
    answer('loadLiveData=true', { wlans: [home] });

    expect(headers(page)).toEqual(['wlan-1 WLAN 1: Home Activated', 'router Router']);
    expect(page.find('.container > qox-card')).toBeFalsy();
  });

  it('does not wait for a status that the router has failed to give', () => {
    const page = openSubpage(WlanSubpageComponent);
    answer('loadLiveData=false', { wlans: [{ ...home, wlanStatus: undefined }] });
    answer('loadLiveData=true', 500);

    expect(headers(page)[0]).toBe('wlan-1 WLAN 1: Home');
  });

  it.each([
    [{}, ['wlan-1']],
    [{ path: { openAccordion: 'wlanOpen' }, style: PresentationStyle.PHONE }, []],
    [{ path: { openAccordion: 'routerOpen' } }, ['router']],
    [{ query: { useCase: 'routerPassword' }, style: PresentationStyle.PHONE }, ['router']],
  ])('with %j opens %j', (options, open) => {
    const page = openWlanPage({ ...options, wlans: [home, guests] });

    expect(headers(page, '[aria-expanded=true]').map((header) => header.split(' ')[0])).toEqual(open);
  });

  it.each([
    ['a business router', { ...homeRouter, deviceFamily: 'DUNMIRA_BUSINESS_FAMILY' }],
    ['a line without a router', 404],
  ])('opens the portal once for %s', (_, router) => {
    const page = openWlanPage({ router });
    expect(answer('/secure/vcn/100', { exchangeId: 'X1' }).body).toEqual({ bundle: '9001' });

    page.setQuery({ openAccordion: 'wlan-9' });

    expect(page.opened).toEqual([expect.stringMatching(/InternetService.*exchangeId=X1/)]);
    expect(requestsTo('/secure/vcn/')).toEqual([]);
  });

  it.each([
    ['Manage settings', 'care-wlan-config', 'tile-wlan-name:accordion-wlan-1'],
    ['Change password', 'care-wlan-password', 'tile-wlan-password-change:accordion-wlan-1'],
    ['Reset password', 'care-router-login', 'tile-router-login:accordion-router'],
    ['To the router', 'care-router-settings', 'tile-router-settings:accordion-router'],
  ])('refuses "%s" until the phone is known to be at home', (button, card, location) => {
    const page = openWlanPage({ atHome: null });
    page.press(button);
    expect(page.text(card)).toContain('only be used when you are connected to your home network');
    expect(page.events()).toContain(`view ${location} wlan-router not-in-home-wlan`);
    expect([...page.opened, ...requestsTo('/keys')]).toEqual([]);

    answer('/metadata/', { userInHomeNetwork: 'false' });
    expect(page.text(card)).toContain('home network');
    TestBed.inject(Store).dispatch(refreshed());
    answer('/metadata/', { userInHomeNetwork: 'true' });

    expect(page.text(card)).toContain(button);
    expect(page.find('[role=alert]')).toBeNull();
  });

  it.each([
    [['Change password'], 'unavailable at the moment'],
    [['Manage settings', 'Save'], 'could not be saved'],
  ])('after %j asks anew for a router that could not be read, and opens no portal', (buttons, message) => {
    const page = openWlanPage({ router: 503 });
    buttons.forEach(page.press);
    answer('/router/v1/9001', 503);
    expect(page.text('[role=alert]')).toContain(message);
    expect([...requestsTo('$$$'), ...requestsTo('/secure/vcn/')]).toEqual([]);

    page.press('Close error message');
    buttons.forEach(page.press);
    answer('/router/v1/9001', homeRouter);
    expect(requestsTo('$$$')).toHaveLength(1);
  });
});
