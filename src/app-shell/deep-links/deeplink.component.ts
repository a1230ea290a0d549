import { afterNextRender, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { LoaderComponent } from '@care-ui';
import { switchMap, take } from 'rxjs';
import { AuthService } from '../auth/auth.service';
import { DeepLinkScenario, DeepLinkScenarioType } from './deep-link-scenario';
import { DeepLinkScenarioService } from './deep-link-scenario.service';
import { ProfileDeepLinkRoutingService } from './profile-deep-link-routing.service';

/** Where a deep link enters the app. Only the profile has pages to lead to; all else ends on the start page. */
@Component({
  selector: 'kiv-deeplink',
  imports: [LoaderComponent],
  template: '<care-loader [isFullscreen]="true" />',
})
export class DeeplinkComponent {
  private readonly scenarioService = inject(DeepLinkScenarioService);
  private readonly routingService = inject(ProfileDeepLinkRoutingService);
  private readonly authService = inject(AuthService);
  private readonly destroyRef = inject(DestroyRef);

  constructor() {
    // The navigation to this page ends first: it is the one that stands in the history.
    afterNextRender(() => {
      if (this.authService.isLoggedIn()) this.followLink();
      else void this.routingService.routeToDashboard();
    });
  }

  private followLink(): void {
    this.scenarioService
      .getDeepLinkParams()
      .pipe(
        take(1),
        switchMap((parameters) => this.scenarioService.getDeeplinkScenario(...parameters)),
        take(1),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((scenario) => void this.route(scenario));
  }

  private route({ scenarioType, useCase }: DeepLinkScenario): Promise<unknown> {
    return scenarioType === DeepLinkScenarioType.ROUTE_TO_PROFILE_FOR_USE_CASE
      ? this.routingService.routeForUseCase(useCase)
      : this.routingService.routeToDashboard();
  }
}
