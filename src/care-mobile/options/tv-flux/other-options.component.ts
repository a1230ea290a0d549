/*
 * Sorts the contract's other options into what can be done with TV Flux and works out the state of
 * the cards for it. `offer` says which cards have data, `modifyState` whether the customer may
 * change anything, and `statusWithoutList` what to tell when there is no card. The permission is
 * asked for separately from the contract, so either may arrive first.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { ComponentStatus, injectWithVcn, sideAnswer } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { CardState, IsPermittedService, keepCard, LibTvFluxOrderingCancellingComponent } from '@front-end-library';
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
  /**
   * Left unbound, it counts as loaded, and a missing list then reads as empty and not as loading.
   */
  readonly contractStatus = input<ComponentStatus>('SUCCESS');
  readonly mobilePhoneNumberE164 = input<string>();
  readonly vcn = input<string>();
  readonly bundleAssetIntegrationId = input<string>();
  readonly whenOrdered = input<(order: { title?: string; active: boolean }) => void>();
  readonly loadAgain = output();

  private readonly withVcn = injectWithVcn();
  private readonly isPermittedService = inject(IsPermittedService);
  /**
   * A failed request counts as a refusal, so `modifyState` ends at DISABLED and doesn't stay in
   * its loading state.
   */
  private readonly permission = sideAnswer(
    () => 'MODIFY_TV_FLUX_MOBILE' as const,
    (widget) => this.withVcn((vcn) => this.isPermittedService.isPermitted(vcn, widget)),
    { ifFailed: () => ({ permit: false }) },
  );

  protected readonly modifyState = computed((): CardState => {
    const permission = this.permission();
    // No answer yet is not a refusal: the card shows as loading until the permission is known.
    if (!permission) return CardState.INITIAL_LOADING;
    return permission.permit ? CardState.DEFAULT : CardState.DISABLED;
  });

  /**
   * Folds the list into one object. The ids TVFLUX_MANAGE and TVFLUX_CANCEL together give
   * `configureTvFlux`, `showTvFluxLib: true` and `hasTvFlux: true`. Should ORDER and CANCEL both
   * occur, the later one sets `hasTvFlux`. A missing or empty list gives an empty object.
   */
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
