/*
 * Picks the agent's id out of the logged-in user and asks the back end whether that id is listed.
 * It uses the first user that the store emits, so a later change of user starts no second request.
 * A failed request is passed on as an error, which the whitelist store turns into a no.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress, UserFunctions } from '@front-end-library';
import { map, Observable, of, switchMap, take } from 'rxjs';
import { UserStoreService } from '../user/user-store.service';
import { UserModel } from '../user/user.model';

/** The back end's list of the agents who may work in this app for customers. */
@Injectable({ providedIn: 'root' })
export class VaVavezir4AgentsWhitelistService {
  private readonly http = inject(HttpClient);
  private readonly userStoreService = inject(UserStoreService);

  /** False for a customer, without a request. */
  isAgentOnVaVavezir4AgentsWhitelist(): Observable<boolean> {
    return this.userStoreService.selectUser().pipe(
      take(1),
      map(getAgentId),
      switchMap((subjectId) => (subjectId ? this.isAgentWhitelisted(subjectId) : of(false))),
    );
  }

  isAgentWhitelisted(subjectId: string): Observable<boolean> {
    return this.http
      .get<{ status?: boolean }>(backEndAddress`/qox/dax/v1/qox_dax_common/whitelists/vavavezir4agents/${subjectId}`)
      .pipe(map(({ status }) => !!status));
  }
}

/**
 * An actor's id goes first. If such a user has no actor id, the answer is undefined, with no
 * fallback to the user's own id.
 */
function getAgentId(user: UserModel): string | undefined {
  if (UserFunctions.isVeko4User(user)) return user.actor?.subjectId;
  return UserFunctions.isVeko(user) ? user.subjectId : undefined;
}
