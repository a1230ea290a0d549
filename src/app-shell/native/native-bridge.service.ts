import { Injectable } from '@angular/core';
import { Observable, Subject } from 'rxjs';
import { environment } from '../environment/environment';
import { MockNativeBridgeService } from './mock-native-bridge.service';
import { NativeAction } from './native-action';

/** The one way to the native app. */
@Injectable({
  providedIn: 'root',
  useFactory: (): NativeBridgeService =>
    ngDevMode && !environment.production ? new MockNativeBridgeService() : new NativeBridgeService(),
})
export class NativeBridgeService {
  /** The action is sent at once, even when nobody wants the answer. To get the answer, subscribe right away. */
  call(action: NativeAction, args?: unknown[]): Observable<string | null> {
    const answers = new Subject<string | null>();
    window.nativeBridge.exec(
      (answer) => {
        answers.next(answer);
        answers.complete();
      },
      (error) => answers.error(error),
      action.pluginName,
      action.functionName,
      args,
    );
    return answers.asObservable();
  }

  syncLiveUpdate(): void {
    window.nativeBridge.syncLiveUpdate?.();
  }
}
