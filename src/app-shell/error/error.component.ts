import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { map, startWith, takeWhile } from 'rxjs';
import { AuthService } from '../auth/auth.service';
import { environment } from '../environment/environment';
import { NavigationService } from '../navigation/navigation.service';
import { AppErrorService } from './app-error.service';

@Component({
  selector: 'kiv-error',
  imports: [TranslatePipe],
  templateUrl: './error.component.html',
  styleUrl: './error.component.scss',
})
export class ErrorComponent {
  private readonly navigationService = inject(NavigationService);
  private readonly authService = inject(AuthService);
  private readonly appErrorService = inject(AppErrorService);
  private readonly errors = this.appErrorService.catchError().pipe(startWith(this.appErrorService.getError()));

  /** Once the back end refuses the log-in, only a new one helps. */
  protected readonly showTryAgainButton = toSignal(
    this.errors.pipe(
      map((error) => error?.status !== 401),
      takeWhile((mayHelp) => mayHelp, true),
    ),
  );

  /** What exactly went wrong is for developers. */
  protected readonly technicalError = toSignal(
    this.errors.pipe(map((error) => (environment.debug && error?.status ? error : undefined))),
  );

  protected tryAgain(): void {
    // Nobody counts as logged in until the start has succeeded: it runs again.
    if (!this.authService.isLoggedIn()) return void this.navigationService.goTo('/', { replaceUrl: true });

    this.navigationService.goToNamedPage();
  }

  protected logOut(): void {
    this.authService.logout();
  }
}
