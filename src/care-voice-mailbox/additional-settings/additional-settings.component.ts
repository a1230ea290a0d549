import { Component, computed, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import {
  createPhoneNumberModel,
  injectAgentView,
  UserStoreService,
  VoxiloDetailItem,
  VoxiloTileService,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardWalk, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { map, switchMap, take } from 'rxjs';
import { VoxiloNavigationService } from '../mailboxes/voxilo-navigation.service';
import { voxiloHubPage } from '../mailboxes/voxilo-pages';

/** Stands beside a line's call forwarding: leads to the line's mailbox, or to the portal where one is linked. */
@Component({
  selector: 'care-voxilo-additional-settings',
  imports: [CARD_KIT, TranslatePipe],
  templateUrl: './additional-settings.component.html',
})
export class VoxiloAdditionalSettingsComponent {
  /** With its country code; the plus may be missing. */
  readonly phoneNumber = input.required<string | null | undefined>();
  readonly trackingCategory = input.required<string>();

  private readonly router = inject(Router);
  private readonly userStoreService = inject(UserStoreService);
  private readonly voxiloTileService = inject(VoxiloTileService);
  private readonly voxiloNavigationService = inject(VoxiloNavigationService);

  protected readonly agentView = injectAgentView();
  protected readonly tracker = injectTracker('tile-more-voxilo-settings', this.trackingCategory);

  protected readonly walk: CardWalk<VoxiloDetailItem['msisdn'][] | undefined> = cardWalk({
    subject: () => this.phoneNumber() || undefined,
    load: () =>
      this.userStoreService.selectLegacySessionContext().pipe(
        switchMap((context) => this.voxiloTileService.getVoxiloDetail(context)),
        take(1),
        // A list that can't be read again leaves the known one.
        map((voxiloes) => voxiloes?.map(({ msisdn }) => msisdn) ?? this.walk.content()),
      ),
  });

  protected readonly registeredVoxiloMsisdn = computed(() => {
    const { apiFormat } = createPhoneNumberModel(this.phoneNumber());
    return this.walk.content()?.find(({ number }) => number === apiFormat);
  });

  protected navigateToSettingUrl(): void {
    const registered = this.registeredVoxiloMsisdn();
    if (registered) void this.router.navigate(voxiloHubPage(registered.hash));
    else this.voxiloNavigationService.navigateToAddVoxiloUrl();
  }
}
