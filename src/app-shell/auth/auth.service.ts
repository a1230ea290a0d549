import { inject, Injectable, signal } from '@angular/core';
import { map, Observable, Subject, takeUntil, tap } from 'rxjs';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { NativeTokenResponse, parseNativeTokenResponse } from '../native/native-token-response';
import { NavigationService } from '../navigation/navigation.service';

/** The native app logs in and out and keeps the tokens; each use asks for them anew. */
@Injectable({ providedIn: 'root' })
export class AuthService {
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly navigation = inject(NavigationService);
  private readonly loggedIn = signal(false);
  private readonly logIns = new Subject<void>();
  private readonly logOuts = new Subject<void>();

  readonly isLoggedIn = this.loggedIn.asReadonly();
  readonly onLogIn = this.logIns.asObservable();
  readonly onLogOut = this.logOuts.asObservable();

  getAuthTokens(): Observable<NativeTokenResponse> {
    return this.nativeBridge.call(NativeAction.GET_AUTH_TOKENS).pipe(
      // A late answer must not log in again.
      takeUntil(this.logOuts),
      map((answer) => parseNativeTokenResponse(answer ?? '')),
      tap((tokens) => this.loggedIn.set(tokens.isLoggedIn)),
    );
  }

  /** Has no caller: the log-in box asks the native app itself. Nor does anybody listen to `onLogIn`. */
  login(): void {
    this.logIns.next();
    this.nativeBridge.call(NativeAction.LOGIN);
  }

  /** The previous page opens; its guards see that nobody is logged in any more. */
  logout(): void {
    this.loggedIn.set(false);
    if (!this.navigation.isRoot()) this.navigation.goBack();
    this.logOuts.next();
    this.nativeBridge.call(NativeAction.LOGOUT);
  }
}
