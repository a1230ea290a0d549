/*
 * Prepares the sections of the options page for a residential customer: which of them start open,
 * and what happens to the contract after an order. Path and query parameters decide about opening,
 * together with the first known screen style. The data comes ready from the parent in
 * `lineOptions`, while `mobile` and `vcn` feed the two order callbacks.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { DeepLinkQueryParameter, ItemModel, PresentationStyle, ResponsiveService } from '@care-core';
import { AccordionComponent } from '@care-ui';
import {
  BundleOptionTileView,
  CardSpotLightDirective,
  DeepLinkParameters,
  DeepLinkUseCase,
  LibOptionChangeComponent,
  OPTION_MODIFICATION,
} from '@front-end-library';
import { take } from 'rxjs';
import { whenContractOrdered } from '../../contract/contract-order';
import { injectTexts } from '../../texts/texts';
import { MultiDeviceOptionsComponent } from '../multi-device/multi-device-options.component';
import { OptionsAccordion } from '../options-accordion';
import { AddDataPackageComponent } from '../packages/add-data-package.component';
import { AdditionalPackagesComponent } from '../packages/additional-packages.component';
import { withOption } from '../packages/option-order';
import { OtherOptionsComponent } from '../tv-flux/other-options.component';
import { withTvFlux } from '../tv-flux/tv-flux-offer';
import { isListInTime, LineOptions } from './line-options';

/** Three sections, of which the address opens those that the customer came for. */
@Component({
  selector: 'care-residential-customer-options',
  imports: [
    AccordionComponent,
    AddDataPackageComponent,
    AdditionalPackagesComponent,
    CardSpotLightDirective,
    LibOptionChangeComponent,
    MultiDeviceOptionsComponent,
    OtherOptionsComponent,
  ],
  templateUrl: './residential-customer-options.component.html',
  host: { class: 'sections' },
})
export class ResidentialCustomerOptionsComponent {
  readonly vcn = input<string>();
  readonly mobile = input<ItemModel>();
  readonly lineOptions = input.required<LineOptions>();

  private readonly route = inject(ActivatedRoute);
  private readonly path = toSignal(this.route.paramMap, { requireSync: true });
  private readonly query = toSignal(this.route.queryParamMap, { requireSync: true });
  /**
   * Null on the shorter of the two routes, which has no such segment; the use case and the screen
   * then decide.
   */
  private readonly openAccordion = computed(() => this.path().get(DeepLinkQueryParameter.OPEN_ACCORDION));
  private readonly useCase = computed(() => this.query().get(DeepLinkParameters.USE_CASE));
  /** Turning the device shall not close a section in the middle of an order. */
  private readonly firstStyle = toSignal(inject(ResponsiveService).onPresentationStyleChange().pipe(take(1)), {
    initialValue: PresentationStyle.PHONE,
  });

  /**
   * A template reaches only members of its class, so the enum is repeated here.
   */
  protected readonly DeepLinkUseCase = DeepLinkUseCase;
  protected readonly categoryCode = OPTION_MODIFICATION;
  protected readonly tileView = BundleOptionTileView.SwitchOnly;
  /**
   * The inputs go in as signals because they are not bound yet at this point. `withOption` turns
   * an order into the change of the contract, as `withTvFlux` does below for the other options.
   */
  protected readonly whenOptionOrdered = whenContractOrdered(this.mobile, this.vcn, withOption);
  protected readonly whenTvFluxOrdered = whenContractOrdered(this.mobile, this.vcn, withTvFlux);
  protected readonly t = injectTexts('MOBILE.OPTIONS');

  /**
   * Takes the signal itself: a required input throws when it is read before it is bound.
   */
  protected readonly isListInTime = isListInTime(this.lineOptions);
  /**
   * A section named in the path settles it alone. Without one, this section starts open unless the
   * first style is a phone or a use case is given: a tablet without a use case opens it, a tablet
   * with one doesn't. Until the service has emitted, the style counts as PHONE.
   */
  protected readonly additionalOptionsOpen = computed(() =>
    this.openAccordion()
      ? this.openAccordion() === OptionsAccordion.ADDITIONAL_OPTIONS
      : this.firstStyle() !== PresentationStyle.PHONE && !this.useCase(),
  );
  /**
   * Path and query are joined by "or", so this section can open beside another: a path that names
   * the additional options, with the use case ORDER_MULTI_DEVICE, opens both.
   */
  protected readonly multiDeviceOptionsOpen = computed(
    () =>
      this.openAccordion() === OptionsAccordion.MULTI_DEVICE_OPTIONS ||
      this.useCase() === DeepLinkUseCase.ADD_ADDTIONAL_DEVICE ||
      this.useCase() === DeepLinkUseCase.ORDER_MULTI_DEVICE,
  );
  /**
   * No use case opens this section; only the path does.
   */
  protected readonly otherOptionsOpen = computed(() => this.openAccordion() === OptionsAccordion.OTHER_OPTIONS);
}
