/*
 * Checks the password rules on a bare form control, and the change and show cards on a whole WLAN
 * page. The page tests press and type as a customer would, then answer the pending requests by a
 * part of their address. The order of these answers matters, as a card moves on only after its own
 * request is answered.
 */
import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { By } from '@angular/platform-browser';
import { refreshed } from '@care-core';
import { answer } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { guests, home, homeRouter, openWlanPage } from '../testing';
import { WlanPasswordValidators } from './wlan-password-validators';

/**
 * Exactly ten characters, the shortest length allowed, with the blank as its special character.
 */
const GOOD = 'Abcdefgh 1';

describe('WlanPasswordValidators', () => {
  // The bounds are tried from both sides: 63 characters pass and 64 fail, 10 pass and 9 fail. An
  // empty password lacks neither length nor valid characters here, because minLength skips empty
  // values and the pattern for valid characters matches an empty text.
  it.each([
    [GOOD, []],
    [String.raw`Aa1 @=+-*/\()[]{}#%&?!.:,;_$`, []],
    [GOOD.padEnd(63, 'x'), []],
    [GOOD.padEnd(64, 'x'), ['maxlength']],
    ['Abcdefg 1', ['minlength']],
    ['Abcdefghi1', ['noSpecialChar']],
    ['', ['required', 'noNumber', 'noUpperCase', 'noLowerCase', 'noSpecialChar']],
    ...[...'"\'`<>^|~ä\t\n'].map((sign): [string, string[]] => [GOOD + sign, ['invalidChar']]),
  ])('finds in %j %j', (password, errors) => {
    // A valid control has null for errors. The keys come in the order of the validator list, so
    // moving a validator changes the expected order.
    expect(Object.keys(new FormControl(password, WlanPasswordValidators).errors ?? {})).toEqual(errors);
  });
});

describe('care-wlan-password', () => {
  // Goes through the permission request, without which the form doesn't open, and then waits
  // because the form sits in a deferred block.
  async function openForm(wlan = home) {
    const page = openWlanPage({ wlans: [wlan] });
    page.press('Change password');
    answer('checkPermissionOnly=true', {});
    await vi.waitUntil(() => page.find('care-wlan-password-edit'));
    return {
      ...page,
      canSave: () => !page.find<HTMLButtonElement>('[type=submit]')?.disabled,
      // Fires the output of the menu directly, which also allows null for a cleared choice.
      choose: (type: string | null) =>
        page.fixture.debugElement.query(By.css('care-dropdown-menu')).triggerEventHandler('onItemSelect', type),
      fill(password: string, confirmation = password) {
        page.type('New password*', password);
        page.type('Confirm new password*', confirmation);
      },
    };
  }

  // Also runs after a failed test, so that a faked clock doesn't reach the next one.
  afterEach(() => vi.useRealTimers());

  it('tells the unmet rules while typing, and a difference after a pause', async () => {
    const form = await openForm();
    vi.useFakeTimers();
    const unmet = () => form.find('.rules')?.querySelectorAll('.unmet').length;
    expect(unmet()).toBe(5);
    // Has a capital, small letters, a blank and a digit but just six characters, so the length is
    // the one rule left. The ~ is told at the field and not counted among the rules.
    form.type('New password*', 'Abc 1~');
    expect(unmet()).toBe(1);
    expect(form.text('.input-field__hint')).toBe('Invalid character');

    form.fill(GOOD, 'Abc');
    // Saving is blocked at once, while the hint waits for the full 500 ms.
    vi.advanceTimersByTime(499);
    expect([form.canSave(), form.text('.input-field__hint')]).toEqual([false, '']);
    vi.advanceTimersByTime(1);
    expect(form.text('.input-field__hint')).toBe('The passwords do not match');

    // No time is advanced here: the hint must go as soon as both fields agree.
    form.fill(GOOD);
    expect([form.canSave(), form.text('.input-field__hint')]).toEqual([true, '']);
  });

  it.each([
    ['the router lacks', 'WEP'],
    ['only the router knows', 'WPA4'],
  ])('needs another type for a WLAN with one that %s, and takes a cleared choice for none', async (_, type) => {
    const form = await openForm({ ...home, encryptionType: type });
    expect(form.text('care-dropdown-menu')).not.toContain('UNKNOWN');
    form.fill(GOOD);
    expect(form.canSave()).toBe(false);
    form.choose('WPA3');
    expect(form.canSave()).toBe(true);
    form.choose(null);
    expect(form.canSave()).toBe(false);
  });

  it('warns of an open WLAN, which needs no password', async () => {
    const form = await openForm();
    // An empty password fails the validators, yet with NONE chosen it must be possible to save it.
    form.fill('');
    form.choose('NONE');
    expect(form.text('.info-box')).toContain('No encryption chosen');
    form.press('Save');

    expect(answer('/keys', {}).body).toEqual({ encryptionType: 'NONE', wlanKey: '', wlanProfileIds: [1, 2] });
    // The order counts: the warning is seen first, then the save is tracked, and success follows
    // the answer.
    expect(form.events().slice(-3)).toEqual([
      'view tile-wlan-password-change:accordion-wlan-1 wlan-router view-hint-no-encryption',
      'save-button tile-wlan-password-change:accordion-wlan-1 wlan-router new-wpa:y,new-pw:y,conf-new-pw:y',
      'view tile-wlan-password-change:accordion-wlan-1 wlan-router success',
    ]);
  });

  it('hides a shown password when a change is saved', async () => {
    const form = await openForm();
    form.press('Display Password');
    // This answers the request for the password; the later one to the same address answers the
    // save.
    answer('/keys', { wlanKeys: [{ ssid: 'Home', wlanKey: 'Old key' }] });
    form.fill(GOOD);
    form.press('Save');
    answer('/keys', {});

    expect(form.text('care-wlan-password-show')).not.toContain('Old key');
  });
});

describe('care-wlan-password-show', () => {
  // Each key contains the name it belongs to, so the text on the page tells which entry was
  // picked.
  const keysOf = (names: string[]) => ({ wlanKeys: names.map((ssid) => ({ ssid, wlanKey: `key of ${ssid}` })) });
  const comeBack = () => TestBed.inject(Store).dispatch(refreshed());

  it('shows the newest password after a return and at each press', () => {
    const page = openWlanPage();
    // A text is answered as the key of Home, a number as a failure with that status.
    const answerKey = (wlanKey: string | number) =>
      answer('/keys', typeof wlanKey === 'number' ? wlanKey : { wlanKeys: [{ ssid: 'Home', wlanKey }] });
    page.press('Display Password');
    answerKey('first');
    comeBack();
    answerKey('second');
    expect(page.text('.password')).toContain('second');
    comeBack();
    // A failed refresh must leave the password that is already shown.
    answerKey(500);
    expect(page.text('.password')).toContain('second');

    page.press('Hide Password');
    page.press('Display Password');
    expect(page.text('care-wlan-password-show')).not.toContain('second');
    // An empty key is an answer too: it reads as no password, and there is nothing to copy.
    answerKey('');
    expect(page.text('.password')).toBe('Password: no password');
    expect(page.find('vyn-button')).toBeNull();
  });

  // HOME serves for Home only while no exact match is listed. An outdated name is still found
  // beside that of the guests, but the guests' key alone is never taken for Home.
  it.each([
    [['Old name', 'Visitors'], 'key of Old name'],
    [['Visitors', 'HOME'], 'key of HOME'],
    [['HOME', 'Home'], 'key of Home'],
    [['Visitors'], 'unavailable at the moment'],
  ])('finds among the passwords of %j "%s"', (names, text) => {
    const page = openWlanPage({ wlans: [home, guests] });
    page.press('Display Password');
    answer('/keys', keysOf(names));

    expect(page.text('care-wlan-password-show')).toContain(text);
  });

  // With equal names the place in the list decides: two WLANs called Home and the keys Home and
  // Visitors give the second WLAN key 2. If there is one entry for both, they share key 1.
  it.each([
    [['Home', 'Home'], ['Home', 'Visitors'], 'key 2'],
    [['Home', 'Visitors'], ['Home', 'Home'], 'key 2'],
    [['New', 'Home'], ['Home', 'Home'], 'key 2'],
    [['Home', 'Home'], ['Home'], 'key 1'],
  ])('finds that of the second WLAN of %j among those of %j', ([ssid, second], names, key) => {
    const page = openWlanPage({
      wlans: [
        { ...home, ssid },
        { ...guests, ssid: second },
      ],
    });
    page.press('[data-test-selector=accordion-wlan-guest] care-wlan-password-show .button');
    answer('/keys', { wlanKeys: names.map((ssid, index) => ({ ssid, wlanKey: `key ${index + 1}` })) });

    expect(page.text('.password')).toContain(key);
  });

  it('waits for the router, and asks for it anew once it has failed', () => {
    // The router is still unanswered, which must not look like a failure.
    const page = openWlanPage({ router: null });
    page.press('Display Password');
    expect(page.find('care-wlan-password-show [role=alert]')).toBeNull();
    answer('/router/v1/9001', 503);
    expect(page.text('care-wlan-password-show')).toContain('unavailable at the moment');

    comeBack();
    answer('/router/v1/9001', homeRouter);
    answer('/keys', keysOf(['Home']));
    expect(page.text('.password')).toContain('key of Home');
  });

  it('leaves no copy of the password in the page when copying fails', () => {
    const page = openWlanPage();
    page.press('Display Password');
    answer('/keys', keysOf(['Home']));
    vi.spyOn(console, 'error').mockReturnValue();
    const execCommand = () => {
      throw new Error('Refused');
    };
    // Set on the document itself, so deleting them afterwards brings back whatever it had before.
    Object.assign(document, { queryCommandSupported: () => true, execCommand });
    onTestFinished(() =>
      ['queryCommandSupported', 'execCommand'].forEach((name) => Reflect.deleteProperty(document, name)),
    );

    page.press('vyn-button');

    expect(page.events().at(-1)).toMatch(/copy-to-clipboard-failed$/);
    expect(document.querySelector('textarea')).toBeNull();
  });
});
