/*
 * Tests the main number and the build info with a fake bridge that gives prepared answers. `setUp`
 * has to come before a service is injected, since `SettingsService` asks for the app info as soon
 * as it is created.
 */
import { TestBed } from '@angular/core/testing';
import { buildEmptyItemModel } from '@care-core';
import { loadProducts, provideCustomerAndBackEnd } from '@care-core/testing';
import { firstValueFrom, of } from 'rxjs';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { MainNumberService } from './main-number.service';
import { SettingsService } from './settings.service';

describe('settings', () => {
  const setUp = (answers: [NativeAction, string | null][], lines: string[] = []) => {
    // Looks at the action alone and ignores the setting's key; an action without a prepared answer
    // yields null.
    const call = (action: NativeAction) => of(new Map(answers).get(action) ?? null);
    TestBed.configureTestingModule({
      providers: [provideCustomerAndBackEnd(), { provide: NativeBridgeService, useValue: { call } }],
    });
    loadProducts({ mobileSubscriptions: lines.map((name) => ({ ...buildEmptyItemModel(), name })) });
  };

  // Only the stored name counts, the rest comes from the loaded lines. With `gone` stored and two
  // lines there is no match and so null, whereas a single line is taken without any choice.
  it.each([
    ['{"name":"b","description":"old plan"}', ['a', 'b'], { name: 'b' }],
    ['{"name":"gone"}', ['a', 'b'], null],
    ['', ['a'], { name: 'a' }],
    [null, ['a', 'b'], null],
    [null, [], null],
  ])('with %s stored and the lines %j, the main number is %j', async (stored, lines, expected) => {
    setUp([[NativeAction.GET_SETTING, stored]], lines);
    expect(await firstValueFrom(TestBed.inject(MainNumberService).getMainNumber())).toEqual(
      expected && expect.objectContaining(expected),
    );
  });

  // Titles are compared whole and in lower case: `BuildTime` is found as `buildtime`, and `Time`
  // isn't mistaken for it. Text that can't be parsed ends as an empty list, so both values are
  // undefined.
  it.each([
    ['[{"title":"Version","value":"1"},{"title":"BuildTime","value":"2"},{"title":"Time","value":"3"}]', '1', '2'],
    ['not readable', undefined, undefined],
  ])('reads the build from %s', (answer, version, time) => {
    setUp([[NativeAction.GET_APP_INFO, answer]]);
    // The fake bridge answers at once, so the signals already have their values here.
    const { appVersion, appBuildTime } = TestBed.inject(SettingsService);
    expect([appVersion(), appBuildTime()]).toEqual([version, time]);
  });
});
