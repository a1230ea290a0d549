/*
 * Shows in which language the mailbox speaks and what it plays after a message, and lets the
 * customer change both. The walk loads the record; beginning a change puts it into a second
 * signal, in which each edit replaces it by a changed copy, so the loaded record stays as it was
 * for comparison. A save sends the whole edited record, or nothing if it equals the loaded one.
 * Once the back end has accepted it, the language is written to the greeting store as well.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { injectWithVcn } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { VynInputItem, VynSelect, VynSelectOption } from '@design-system';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { Observable, of, tap } from 'rxjs';
import { GreetingStoreService } from '../greetings/greeting-store.service';
import { VoxiloLanguage } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { VoxiloSettingErrorComponent } from './setting-error.component';
import { VoxiloMenuSettings } from './settings.model';

/** How the mailbox speaks to its owner: in which language, and what it says after each message. */
@Component({
  selector: 'care-voxilo-menu',
  imports: [CARD_KIT, VoxiloSettingErrorComponent, VynInputItem, VynSelect, VynSelectOption],
  templateUrl: './menu.component.html',
})
export class VoxiloMenuComponent {
  readonly msisdn = input.required<string>();
  readonly isVoxiloPro = input.required<boolean>();

  private readonly voxiloService = inject(VoxiloService);
  private readonly greetingStoreService = inject(GreetingStoreService);
  private readonly withVcn = injectWithVcn();

  protected readonly t = injectTexts('VOXILO.SETTINGS.ANNOUNCE_MENU');
  protected readonly tracker = injectTracker('tile-voxilo-menu-settings', 'voxilo-settings');
  protected readonly voxiloLanguages = Object.values(VoxiloLanguage);

  protected readonly walk = cardWalk({
    subject: this.msisdn,
    load: (msisdn) => this.voxiloService.getVoxiloMenuSettings(msisdn),
    rest: () => CardState.PROCESS_START,
  });
  protected readonly initialMenuSettings = this.walk.content;
  protected readonly editMenuSettings = signal<VoxiloMenuSettings | undefined>(undefined);
  /**
   * The date and time are named for a Pro mailbox alone, even if the record has them switched on.
   * Whatever is off drops out, so with both off the result is an empty string.
   */
  protected readonly selectedAnnouncementsList = computed(() => {
    const settings = this.initialMenuSettings();
    const names = [
      settings?.playEnvelope && this.isVoxiloPro() && this.t('START.DATE_AND_TIME'),
      settings?.playMenuOptions && this.t('START.MENU_OPTIONS'),
    ];
    return names.filter(Boolean).join(', ');
  });

  /**
   * The selection arrives as an array; an empty one leaves the language as it is.
   */
  protected readonly selectLanguage = ([language]: VoxiloLanguage[]) =>
    language && this.edit({ voxiloLanguage: language });
  protected readonly updatePlayEnvelope = (playEnvelope: boolean) => this.edit({ playEnvelope });
  protected readonly updatePlayMenuOptions = (playMenuOptions: boolean) => this.edit({ playMenuOptions });

  protected goToChangeSettings(): void {
    // Starts from the loaded record each time, which drops the edits of an attempt that failed or
    // was given up.
    this.editMenuSettings.set(this.initialMenuSettings());
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  protected saveSettings(): void {
    const settings = this.editMenuSettings();
    if (!settings) return;

    // The comparison depends on the order of the keys. Overwriting an existing key by a spread
    // keeps its place, so going from FR to IT and back to FR counts as unchanged.
    const menuSettingsChanged = JSON.stringify(settings) !== JSON.stringify(this.initialMenuSettings());
    this.walk.order({
      title: this.t('ORDER'),
      send: () => (menuSettingsChanged ? this.send(settings) : of({})),
      update: () => settings,
    });
  }

  private edit(change: Partial<VoxiloMenuSettings>): void {
    // Does nothing before a change has begun, since there is no record to copy yet.
    this.editMenuSettings.update((settings) => settings && { ...settings, ...change });
  }

  private send(settings: VoxiloMenuSettings): Observable<unknown> {
    // Read once, so that the request and the later write to the greeting store concern the same
    // mailbox even if the input changes in between. A failed request skips the write.
    const msisdn = this.msisdn();
    return this.withVcn((vcn) => this.voxiloService.saveVoxiloMenuSettings(msisdn, vcn, settings)).pipe(
      tap(() =>
        this.greetingStoreService.write(msisdn, (greetings) => greetings.withLanguage(settings.voxiloLanguage)),
      ),
    );
  }
}
