import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComponentStatus, CustomerStoreService } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { CardState, IsPermittedService, keepCard, LibTvFluxOrderingCancellingComponent } from '@front-end-library';
import { catchError, map, of, switchMap } from 'rxjs';
import { WirelessOtherOption } from '../../contract/wireless-contract';
import { ConfigureTvFluxComponent } from './configure-tv-flux.component';
import { ModifyTvFluxComponent } from './modify-tv-flux.component';
import { mapOptionToTvFluxOption, TvFluxOffer } from './tv-flux-offer';

/** What the line can do with TV Flux. */
@Component({
  selector: 'care-other-options',
  imports: [
    ComponentStatusVisualizerComponent,
    ConfigureTvFluxComponent,
    LibTvFluxOrderingCancellingComponent,
    ModifyTvFluxComponent,
  ],
  templateUrl: './other-options.component.html',
  styles: ':host { display: block; }',
})
export class OtherOptionsComponent {
  readonly otherOptions = input<WirelessOtherOption[]>();
  readonly contractStatus = input<ComponentStatus>('SUCCESS');
  readonly mobilePhoneNumberE164 = input<string>();
  readonly vcn = input<string>();
  readonly bundleAssetIntegrationId = input<string>();

  private readonly isPermittedService = inject(IsPermittedService);

  protected readonly modifyState = toSignal(
    inject(CustomerStoreService)
      .requireCustomerVcn()
      .pipe(
        switchMap((vcn) => this.isPermittedService.isPermitted(vcn, 'MODIFY_TV_FLUX_MOBILE')),
        map(({ permit }): CardState => (permit ? CardState.DEFAULT : CardState.DISABLED)),
        catchError(() => of(CardState.DISABLED)),
      ),
    { initialValue: CardState.INITIAL_LOADING },
  );

  protected readonly offer = computed(() =>
    (this.otherOptions() ?? []).reduce<TvFluxOffer>(mapOptionToTvFluxOption, {}),
  );
  /** What was cancelled need not be on offer again. */
  protected readonly showsOrder = keepCard(
    () => !!this.offer().showTvFluxLib,
    () => this.bundleAssetIntegrationId(),
  );

  /** Only a contract that has come can say that nothing is on offer. */
  protected readonly statusWithoutList = computed(() =>
    this.contractStatus() === ComponentStatus.SUCCESS ? ComponentStatus.EMPTY : this.contractStatus(),
  );
}
