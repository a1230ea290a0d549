import { inject, Injectable } from '@angular/core';
import { IsPermittedService, QOXLoginEnablerService, SessionContextFunctions, UserProfile } from '@front-end-library';
import { combineLatest, map, Observable, tap } from 'rxjs';
import { UserModel } from './user.model';

@Injectable({ providedIn: 'root' })
export class UserService {
  private readonly loginEnabler = inject(QOXLoginEnablerService);
  private readonly isPermittedService = inject(IsPermittedService);

  getUser(exchangeId?: string): Observable<UserModel> {
    return combineLatest([
      this.loginEnabler.getUserProfile(exchangeId).pipe(tap((profile) => assertSession(profile))),
      this.isPermittedService.getRegLevelAbove24Permission().pipe(tap((answer) => assertPermission(answer))),
    ]).pipe(
      map(([profile, { permit }]) => ({
        bavn: profile.permittedObjects?.find(({ type }) => type === 'BSAType')?.id,
        email: profile.email,
        userSalutation: profile.userSalutation,
        locale: profile.locale,
        lastName: profile.familyName,
        firstName: profile.givenName,
        username: profile.username,
        sessionChannel: profile.sessionChannel,
        representsOwnerVcn: profile.representsOwnerVcn,
        permittedObjects: profile.permittedObjects,
        isRegLevelAbove24: permit,
        customerSegment: profile.customerSegment,
        sessionFlavor: profile.sessionFlavor,
        actor: profile.actor,
        address: profile.address,
        subjectId: profile.subjectId,
      })),
    );
  }

  /** Has no caller: the native app logs out. */
  logout(argument?: unknown): void {
    this.loginEnabler.logout(argument);
  }
}

/** Without the session no further request can be sent. */
function assertSession(profile: UserProfile | null): void {
  if (!SessionContextFunctions.mapToSessionContext(profile?.sessionChannel)) {
    throw new Error('The profile names no known session');
  }
}

/** Taken for a "no", a gap would hide most of the products. */
function assertPermission(permission: { permit?: unknown } | null): void {
  if (typeof permission?.permit !== 'boolean') throw new Error('The answer names no registration level');
}
