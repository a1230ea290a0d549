import { TestBed } from '@angular/core/testing';
import { openCard } from '@front-end-library/testing';
import { NativeAction } from '../native/native-action';
import { phone, provideShell } from '../testing';
import { DevMenuComponent } from './dev-menu.component';
import { DevMenuService } from './dev-menu.service';
import { UserVcnComponent } from './user-vcn.component';

describe('developer menu', () => {
  beforeEach(() => {
    sessionStorage.clear();
    TestBed.configureTestingModule({ providers: [provideShell()] });
  });
  afterEach(() => sessionStorage.clear());

  it.each([
    ['{"isMockVcnOn":true,"mockVcnValue":150}', true, '150'],
    ['{"isMockVcnOn":false,"mockVcnValue":150}', false, null],
    ['{"isMockVcnOn":true}', true, null],
    ['{', false, null],
    ['', false, null],
  ])('starts with the record %j', (stored, isOn, vcn) => {
    phone().settings.set('DEV_MENU_DATA_KEY', stored);
    const devMenuService = TestBed.inject(DevMenuService);
    devMenuService.init();
    expect([devMenuService.isMockedUserOn(), sessionStorage.getItem('selectedMockVcn')]).toEqual([isOn, vcn]);
  });

  it('stores what was chosen only with the restart', () => {
    const { press, find } = openCard(DevMenuComponent);
    expect(find('[title="Use VCN"]')).toBeNull();
    press('Use care-mock');
    expect(find('[title="Use VCN"]')).not.toBeNull();
    press('Mock auth');
    openCard(UserVcnComponent).press('150');
    expect(sessionStorage.getItem('selectedMockVcn')).toBe('150');
    expect(phone().settings.size).toBe(0);

    press('[title="RESTART APP"]');
    expect(JSON.parse(phone().settings.get('DEV_MENU_DATA_KEY') ?? '')).toMatchObject({
      isMockVcnOn: true,
      mockVcnValue: 150,
      mockedAuthData: { status: 0, representsOwnerVcn: '100', customerSegment: 'res' },
    });
    expect(phone().asked(NativeAction.RESET_BROWSER)).toHaveLength(1);
  });
});
