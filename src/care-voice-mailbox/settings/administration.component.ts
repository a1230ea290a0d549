/*
 * Leads the customer from a start step over a confirmation to the removal of the mailbox. `walk`
 * holds the step and the order, and `flip` turns the card along with it. The order covers both the
 * removal and the reload of the mailbox list, so `updateStickyNavigation` emits only when the
 * number of remaining mailboxes is known.
 */
import { Component, inject, input, output } from '@angular/core';
import { CarePhoneNumberFormattedPipe, injectWithVcn, ProductStoreService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardFlip, CardState, cardWalk, injectTracker } from '@front-end-library';
import { map, Observable, switchMap } from 'rxjs';
import { VoxiloNavigationService } from '../mailboxes/voxilo-navigation.service';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { VoxiloSettingErrorComponent } from './setting-error.component';

/** Takes the mailbox out of the customer's account. */
@Component({
  selector: 'care-voxilo-administration',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, VoxiloSettingErrorComponent],
  templateUrl: './administration.component.html',
})
export class VoxiloAdministrationComponent {
  readonly msisdn = input.required<string>();
  /** How many mailboxes are left after the removal. */
  readonly updateStickyNavigation = output<number>();

  private readonly voxiloService = inject(VoxiloService);
  private readonly voxiloStoreService = inject(VoxiloStoreService);
  private readonly productStoreService = inject(ProductStoreService);
  private readonly voxiloNavigationService = inject(VoxiloNavigationService);
  private readonly withVcn = injectWithVcn();

  protected readonly t = injectTexts('VOXILO.SETTINGS.ADMINISTRATION');
  protected readonly tracker = injectTracker('tile-voxilo-administration', 'voxilo-settings');
  /**
   * Nothing has to be loaded, so the card rests at the start step.
   */
  protected readonly walk = cardWalk({ subject: this.msisdn, rest: () => CardState.PROCESS_START });
  protected readonly flip = cardFlip(this.walk);

  protected goToConfirmation(): void {
    this.flip.over();
    this.walk.goTo(CardState.PROCESS_CHECK);
  }

  /**
   * Mirrors `goToConfirmation`: step and side of the card have to change together.
   */
  protected goBackToStart(): void {
    this.walk.close();
    this.flip.back();
  }

  protected revokeVoxilo(): void {
    // Read once, so that the mailbox that is removed and the one that is forgotten are the same
    // even if the input changes meanwhile.
    const msisdn = this.msisdn();
    this.walk.order({
      title: this.t('ORDER'),
      send: () =>
        this.withVcn((vcn) => this.voxiloService.revokeVoxilo(msisdn, vcn)).pipe(
          switchMap(() => this.reloadVoxiloes(msisdn)),
        ),
      // `left` is the result of `reloadVoxiloes`: 2 if one of three mailboxes was removed, 0 if it
      // was the only one.
      done: (left) => this.updateStickyNavigation.emit(left),
    });
  }

  protected toVoxiloOverview(): void {
    this.voxiloNavigationService.returnToOverview();
  }

  /** Gives the number of mailboxes left, once list and tile are new. The removal holds even when they fail or lag behind. */
  private reloadVoxiloes(removed: string): Observable<number> {
    // Comes before the reload, so that the removed mailbox is out of the store whatever the new
    // list brings.
    this.voxiloStoreService.forgetVoxilo(removed);
    this.productStoreService.updateVoxiloProducts();
    this.voxiloStoreService.loadVoxilo();
    return this.voxiloStoreService.waitForVoxiloes().pipe(map(({ length }) => length));
  }
}
