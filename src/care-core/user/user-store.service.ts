import { inject, Injectable } from '@angular/core';
import {
  PermittedObject,
  ReferencedObjectType,
  SessionChannel,
  SessionContext,
  SessionContextFunctions,
  UserFunctions,
  UserProfileFunctions,
} from '@front-end-library';
import { Store } from '@ngrx/store';
import { distinctUntilChanged, map, Observable } from 'rxjs';
import { LoadError } from '../store/load-error';
import { skipEmpty } from '../store/skip-empty';
import { UserModel } from './user.model';
import { loadUser, removeUser, userFeature } from './user.store';

const businessObjectTypes = [
  ReferencedObjectType.CMN_SERVICE_TYPE,
  ReferencedObjectType.BUSINESS_MOBILE_SERVICE_TYPE,
  ReferencedObjectType.WORKPLACE_ACCOUNT_TYPE,
];

/** The logged-in user. Every stream waits for the user and then follows each change. Some have no caller. */
@Injectable({ providedIn: 'root' })
export class UserStoreService {
  private readonly store = inject(Store);

  loadUser(exchangeId?: string): void {
    this.store.dispatch(loadUser({ exchangeId }));
  }

  removeUser(): void {
    this.store.dispatch(removeUser());
  }

  selectUser(): Observable<UserModel> {
    return this.store.select(userFeature.selectUser).pipe(skipEmpty());
  }

  selectUserError(): Observable<LoadError> {
    return this.store.select(userFeature.selectError).pipe(skipEmpty());
  }

  selectUserChannel(): Observable<SessionChannel> {
    return this.select((user) => user.sessionChannel).pipe(skipEmpty());
  }

  /** The session context stands in the addresses of the operator's portals. */
  selectLegacySessionContext(): Observable<SessionContext> {
    return this.select((user) =>
      SessionContextFunctions.mapToSessionContext(user.sessionChannel, user.sessionFlavor),
    ).pipe(skipEmpty());
  }

  selectUserBavn(): Observable<string> {
    return this.select((user) => user.bavn).pipe(skipEmpty());
  }

  selectUserRepresentsOwnerVcn(): Observable<string> {
    return this.select((user) => user.representsOwnerVcn).pipe(skipEmpty());
  }

  selectUserCMAType(): Observable<string> {
    return this.select((user) => user.permittedObjects?.find(({ type }) => type === 'CMAType')?.id).pipe(skipEmpty());
  }

  selectPermittedObjects(): Observable<PermittedObject[]> {
    return this.select((user) => user.permittedObjects).pipe(skipEmpty());
  }

  selectIsRegLevelAbove24(): Observable<boolean> {
    return this.select((user) => user.isRegLevelAbove24);
  }

  hasBusinessProductObject(): Observable<boolean> {
    return this.select((user) => UserProfileFunctions.containsOneOfPermittedObjectTypes(user, businessObjectTypes));
  }

  /** Whether an agent of the call centre works in the customer's session. */
  isAgent(): Observable<boolean> {
    return this.select((user) => UserFunctions.isVeko(user) || UserFunctions.isVeko4User(user));
  }

  private select<T>(read: (user: UserModel) => T): Observable<T> {
    return this.selectUser().pipe(map(read), distinctUntilChanged());
  }
}
