import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComponentStatus, CustomerStoreService } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import {
  CardState,
  IsPermittedCheckWidgetsEnum,
  IsPermittedService,
  LibTvFluxOrderingCancellingComponent,
} from '@front-end-library';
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
  readonly contractStatus = input(ComponentStatus.SUCCESS);
  readonly mobilePhoneNumberE164 = input<string>();
  readonly vcn = input<string>();
  readonly bundleAssetIntegrationId = input<string>();

  private readonly isPermittedService = inject(IsPermittedService);

  protected readonly modifyState = toSignal(
    inject(CustomerStoreService)
      .requireCustomerVcn()
      .pipe(
        switchMap((vcn) => this.isPermittedService.isPermitted(vcn, IsPermittedCheckWidgetsEnum.MODIFY_TV_FLUX_MOBILE)),
        map(({ permit }) => (permit ? CardState.DEFAULT : CardState.DISABLED)),
        catchError(() => of(CardState.DISABLED)),
      ),
    { initialValue: CardState.INITIAL_LOADING },
  );

  /** A later list of the same line takes no card away. */
  protected readonly offer = linkedSignal<{ line?: string; options: WirelessOtherOption[] }, TvFluxOffer>({
    source: () => ({ line: this.bundleAssetIntegrationId(), options: this.otherOptions() ?? [] }),
    computation: ({ line, options }, before) =>
      options.reduce(mapOptionToTvFluxOption, before && before.source.line === line ? before.value : {}),
  });

  /** Only a contract that has come can say that nothing is on offer. */
  protected readonly statusWithoutList = computed(() =>
    this.contractStatus() === ComponentStatus.SUCCESS ? ComponentStatus.EMPTY : this.contractStatus(),
  );
}
