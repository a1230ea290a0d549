import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { failure } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { loggedOut } from '../store/log-out';
import { now, provideStoreAndBackEnd } from '../testing';
import { UserStoreService } from './user-store.service';
import { provideUserStore } from './user.store';

const profile = {
  givenName: 'Anna',
  familyName: 'Muster',
  sessionChannel: 'selfcare',
  sessionFlavor: 'online',
  representsOwnerVcn: '100',
  permittedObjects: [
    { type: 'BSAType', id: '9100000001' },
    { type: 'CMAType', id: 'CMA-100' },
  ],
};

describe('UserStoreService', () => {
  let userStoreService: UserStoreService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideStoreAndBackEnd(), provideUserStore()],
    });
    userStoreService = TestBed.inject(UserStoreService);
    http = TestBed.inject(HttpTestingController);
  });

  const answerProfile = (answer: object) => http.expectOne('/qox/dax/v1/user/profile').flush(answer);
  const answerPermission = (permit?: boolean) =>
    http.expectOne('/qox/dax/v1/permittedObjects/reglevel-above-24').flush({ permit });

  it('knows the user once profile and permission are there', () => {
    userStoreService.loadUser();
    answerProfile(profile);
    expect(now(userStoreService.selectUser())).toBeUndefined();

    answerPermission(false);
    expect(now(userStoreService.selectUser())).toMatchObject({ firstName: 'Anna', lastName: 'Muster' });
    expect(now(userStoreService.selectIsRegLevelAbove24())).toBe(false);
    expect(now(userStoreService.selectUserBavn())).toBe('9100000001');
    expect(now(userStoreService.selectUserCMAType())).toBe('CMA-100');
    expect(now(userStoreService.selectLegacySessionContext())).toBe('online');
  });

  it('keeps the user when a later load fails, and the error until the next one', () => {
    userStoreService.loadUser();
    answerProfile(profile);
    answerPermission(true);

    userStoreService.loadUser();
    http.expectOne('/qox/dax/v1/user/profile').flush(...failure());
    expect(now(userStoreService.selectUser())?.firstName).toBe('Anna');
    expect(now(userStoreService.selectUserError())?.status).toBe(500);

    userStoreService.loadUser();
    expect(now(userStoreService.selectUserError())).toBeUndefined();
  });

  it.each([
    ['profile', () => answerProfile({})],
    ['permission', () => answerPermission()],
  ])('fails when the %s says nothing', (_what, answer) => {
    userStoreService.loadUser();
    answer();
    expect(now(userStoreService.selectUserError())).toBeDefined();
  });

  it('forgets the user at the log-out, with the request under way', () => {
    userStoreService.loadUser();
    answerProfile(profile);
    answerPermission(true);
    userStoreService.loadUser();
    const request = http.expectOne('/qox/dax/v1/user/profile');

    TestBed.inject(Store).dispatch(loggedOut());
    expect(request.cancelled).toBe(true);
    expect(now(userStoreService.selectUser())).toBeUndefined();
  });
});
