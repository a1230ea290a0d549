/*
 * Joins the login's profile and one permission into a single user model, and hands the log-out to
 * the same login service. It keeps no user itself: each `getUser` calls both services again.
 */
import { inject, Injectable } from '@angular/core';
import { IsPermittedService, QOXLoginEnablerService } from '@front-end-library';
import { combineLatest, map, Observable } from 'rxjs';
import { UserModel } from '../../models/user.model';

@Injectable({ providedIn: 'root' })
export class UserService {
  private readonly loginEnabler = inject(QOXLoginEnablerService);
  private readonly isPermittedService = inject(IsPermittedService);

  getUser(exchangeId?: string): Observable<UserModel> {
    // Nothing comes before both sources have spoken; after that, a new value of either gives a new
    // model. An error of one ends the whole stream.
    return combineLatest([
      this.loginEnabler.getUserProfile(exchangeId),
      this.isPermittedService.getRegLevelAbove24Permission(),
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

  logout(argument?: unknown): void {
    this.loginEnabler.logout(argument);
  }
}
