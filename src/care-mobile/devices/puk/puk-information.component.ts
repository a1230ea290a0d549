/*
 * Shows the PUK of the selected SIM behind a button that toggles it. The card's walk loads the
 * permission for the current iccid, and the code itself is requested on a click while none is
 * held. Both requests go through one helper, which adds the vcn and passes failures on to the
 * error output.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { injectWithVcn, toApiNumber } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { Observable, tap } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { MobileDevice } from '../sims/device-config';
import { PukInformationDetails, PukInfoService } from './puk-info.service';

type SimQuery = Parameters<PukInfoService['getPukInformationDetails']>;

/** The code that unlocks a SIM. It is fetched only when the customer asks for it, and stays in this card. */
@Component({
  selector: 'care-puk-information',
  imports: [CARD_KIT, TranslatePipe],
  templateUrl: './puk-information.component.html',
})
export class PukInformationComponent {
  readonly selectedDevice = input.required<MobileDevice>();
  readonly msisdn = input.required<string>();
  readonly assetIntegrationId = input.required<string>();
  /** No page listens to it. */
  // eslint-disable-next-line @angular-eslint/no-output-native -- nothing in the card fires the browser's event of that name
  readonly error = output<HttpErrorResponse>();

  private readonly pukInfoService = inject(PukInfoService);
  private readonly withVcn = injectWithVcn();
  private readonly iccid = computed(() => this.selectedDevice().iccid);

  protected readonly t = injectTexts('MAIN_DEVICE.PUK_INFORMATION');
  protected readonly tracker = injectTracker('tile-puk-information', 'devices');
  protected readonly hiddenPuk = '••••••••';

  protected readonly walk = cardWalk({
    subject: this.iccid,
    load: () => this.request((query) => this.pukInfoService.getPukInformationDetailsPermission(...query)),
  });

  /**
   * Both signals have the iccid as their source, so another SIM hides the code and drops the one
   * fetched for the SIM before.
   */
  protected readonly showPuk = linkedSignal({ source: this.iccid, computation: () => false });
  protected readonly pukInformationDetails = linkedSignal<string, PukInformationDetails | undefined>({
    source: this.iccid,
    computation: () => undefined,
  });

  protected getDeviceName(): string {
    const { deviceBrand, deviceModel } = this.selectedDevice();
    // Both parts are needed: "Phone" and "A" give "Phone A:", while a model without a brand gives
    // an empty string.
    return deviceBrand && deviceModel ? `${deviceBrand} ${deviceModel}:` : '';
  }

  protected getPuk(): void {
    // The toggle comes before the request, so showPuk is already true while the code is on its
    // way. A failure sets it back to false, and the next click shows and asks again.
    this.showPuk.update((isShown) => !isShown);
    this.tracker.track('button', this.showPuk() ? 'show-puk' : 'hide-puk');
    if (this.pukInformationDetails()) return;

    this.walk.ask({
      send: () => this.request((query) => this.pukInfoService.getPukInformationDetails(...query)),
      spinner: false,
      done: (details) => this.pukInformationDetails.set(details),
      failed: () => this.showPuk.set(false),
    });
  }

  /**
   * The array is spread into the service methods, so its order must match their parameters. All
   * four are strings, and the compiler would not notice a swap.
   */
  private request<Answer>(send: (query: SimQuery) => Observable<Answer>): Observable<Answer> {
    return this.withVcn((vcn) => send([this.iccid(), toApiNumber(this.msisdn()), vcn, this.assetIntegrationId()])).pipe(
      tap({ error: (error: HttpErrorResponse) => this.error.emit(error) }),
    );
  }
}
