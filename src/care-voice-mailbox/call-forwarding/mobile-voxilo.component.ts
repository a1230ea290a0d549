/*
 * Lays out the page of one mobile line, with the forwarding card and the additional settings side
 * by side in a grid, both fed with the line's name. When the forwarding card reports a refusal,
 * its output writes false into a signal here; the card is then removed and a heading for screen
 * readers takes its place. The settings stay in either case.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { CareTrackingService, injectIsSme } from '@care-core';
import { SubpageComponent, subpageMobileLine } from '@care-ui';
import { CardSpotLightDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { VoxiloAdditionalSettingsComponent } from '../additional-settings/additional-settings.component';
import { MobileCallForwardingComponent } from './mobile-call-forwarding.component';

/** Where the calls of a mobile line go, and the way to its mailbox. */
@Component({
  selector: 'care-voxilo',
  imports: [
    CardSpotLightDirective,
    MobileCallForwardingComponent,
    SubpageComponent,
    TranslatePipe,
    VoxiloAdditionalSettingsComponent,
  ],
  template: `
    <care-subpage [item]="mobile()">
      @if (mobile(); as mobile) {
        <div class="card-grid card-grid--own-heights">
          @if (isSmePermitted()) {
            <care-call-forwarding
              qoxCardSpotLight
              useCase="configurationCallForwarding"
              [class.list-to-come]="isSme()"
              [phoneNumber]="mobile.name"
              (onPermissionDenied)="isSmePermitted.set($event)"
            />
          } @else {
            <h2 class="sr-only">{{ 'VOXILO.NAVIGATION_TITLE' | translate }}</h2>
          }
          <care-voxilo-additional-settings trackingCategory="voxilo" [phoneNumber]="mobile.name" />
        </div>
      }
    </care-subpage>
  `,
})
export class MobileVoxiloComponent {
  /**
   * While this has no value the subpage stays without cards, so neither of them has to cope with a
   * missing number.
   */
  protected readonly mobile = subpageMobileLine('VOXILO.NAVIGATION_TITLE');
  /** Only their lines may have no right to forward, and the card goes then. */
  protected readonly isSme = injectIsSme();
  /** A refusal holds for its own line only. */
  protected readonly isSmePermitted = linkedSignal({
    source: computed(() => this.mobile()?.id),
    // Ignores the id and answers true, so a change of id is enough to undo a refusal: false for
    // line A becomes true on the way to line B. A new model with the same id leaves the refusal
    // standing.
    computation: () => true,
  });

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/voxilo');
  }
}
