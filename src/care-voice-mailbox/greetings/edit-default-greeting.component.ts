import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { AudioPlayerComponent, HubLinkDirective } from '@care-ui';
import { VynInputItem } from '@design-system';
import { TrackingDirective } from '@front-end-library';
import { MsisdnModel } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';
import { getGreetingAudioUrl } from '../voxilo.service';
import { DefaultGreetingModel, DefaultGreetingUpdateModel } from './greeting.model';

@Component({
  selector: 'care-voxilo-edit-default-greeting',
  imports: [AudioPlayerComponent, HubLinkDirective, TrackingDirective, VynInputItem],
  templateUrl: './edit-default-greeting.component.html',
  styleUrl: './greeting.scss',
})
export class VoxiloEditDefaultGreetingComponent {
  readonly defaultGreeting = input.required<DefaultGreetingModel>();
  readonly msisdn = input.required<MsisdnModel>();
  readonly onSave = output<DefaultGreetingUpdateModel>();

  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts('VOXILO.GREETINGS');
  protected readonly activate = signal(true);
  /** The customer's choice outlasts a new load that brings the same value. */
  protected readonly withPhoneNumber = linkedSignal(computed(() => this.defaultGreeting().withPhoneNumber));
  protected readonly audioUrl = computed(() => getGreetingAudioUrl(this.msisdn().phoneNumber, 'DEFAULT'));
  protected readonly settingsUrl = computed(() => this.urls.getVoxiloSettingsSubpageUrl(this.msisdn().phoneNumberHash));
  protected readonly playerLabel = computed(() => {
    const { language } = this.defaultGreeting();
    return this.t('PLAY.LABEL') + (language ? ` (${this.t(`DEFAULT.LANGUAGE.${language}`)})` : '');
  });

  protected readonly toggleActivate = (checked: boolean) => this.activate.set(checked);
  protected readonly toggleWithPhoneNumber = (checked: boolean) => this.withPhoneNumber.set(checked);

  protected save(): void {
    this.onSave.emit({ active: this.activate(), withPhoneNumber: this.withPhoneNumber() });
  }
}
