import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { refreshed } from '@care-core';
import { answer, openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { guests, openWlanPage } from '../testing';
import { WlanSubpageComponent } from '../wlan-subpage.component';
import { ssidValidator } from './ssid-validator';

const NAME = 'WLAN name (SSID):';
const CHANGE = '/wlan/v1/A$$$B$$$SN1';

describe('ssidValidator', () => {
  it.each(['a', ' a', 'a!#; b', '[\\é', 'x'.repeat(32)])('takes %j', (name) => {
    expect(ssidValidator(new FormControl(name))).toBeNull();
  });

  it.each([
    ...[null, '', ' ', 'a ', 'x'.repeat(33), `${'x'.repeat(31)}😀`],
    ...[...'!#;'].flatMap((sign) => [`${sign}a`, `a${sign}`]),
    ...[...'+]/"\t'].map((sign) => `a${sign}b`),
  ])('refuses %j', (name) => {
    expect(ssidValidator(new FormControl(name))).toEqual({ invalid_ssid: true });
  });
});

describe('care-wlan-config', () => {
  it('saves name and both switches of the guest WLAN, and shows them before the router confirms', () => {
    const page = openWlanPage({ wlans: [guests] });
    page.press('Manage settings');
    page.type(NAME, 'Friends ');
    expect(page.find('.invalid')).not.toBeNull();
    expect(page.find('[type=submit]')).toHaveProperty('disabled', true);

    page.type(NAME, 'Friends');
    page.press('input[name=wlan-visibility]');
    page.press('input[name=wlan-enabled]');
    page.press('Save');
    expect(page.text('care-loader')).toContain('up to one minute');
    const { body } = answer(CHANGE, {});

    expect(body).toEqual({ ssid: 'Friends', broadcastEnabled: false, enabled: true, wlanProfileIds: [3] });
    expect(page.text('#wlan-guest')).toContain('Guest WLAN: Friends');
    expect(page.text('care-wlan-status')).toBe('Activated');
    expect(page.events().slice(-3)).toEqual([
      'save-button tile-wlan-name:accordion-guest-wlan wlan-router new-name:y,view-for-all:off,activate:on',
      'view tile-wlan-name:accordion-guest-wlan wlan-router success',
      'view accordion-guest-wlan wlan-router on',
    ]);

    answer('loadLiveData=true', 500);
    page.press('Close confirmation');
    page.press('Manage settings');
    expect(page.find('input[name=wlan-visibility]')).toHaveProperty('checked', false);
  });

  it('keeps the old values when the change fails, also for a phone that has left the home network', () => {
    const page = openWlanPage();
    page.press('Manage settings');
    expect(page.find('[name=wlan-enabled]')).toBeNull();
    page.type(NAME, 'Other');
    page.press('Save');
    TestBed.inject(Store).dispatch(refreshed());
    answer('/metadata/', { userInHomeNetwork: 'false' });
    answer(CHANGE, 403);
    expect(page.text('care-wlan-config')).toContain('could not be saved');
    expect(page.events().at(-1)).toMatch(/no-success$/);

    page.press('Close error message');

    expect(page.text('care-wlan-config')).toContain('(SSID): Home');
  });

  it('shows what was saved to a customer who left before the answer', () => {
    const page = openWlanPage();
    page.press('Manage settings');
    page.type(NAME, 'Other');
    page.press('Save');
    page.leave();
    expect(answer(CHANGE, {}).body).toMatchObject({ ssid: 'Other', enabled: true });

    expect(openCard(WlanSubpageComponent).text('#wlan-1')).toBe('WLAN 1: Other Activated');
  });
});
