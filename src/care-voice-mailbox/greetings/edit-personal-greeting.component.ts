import { Component, computed, input, linkedSignal, output, signal } from '@angular/core';
import { AudioPlayerComponent } from '@care-ui';
import { VynInputItem } from '@design-system';
import { TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { getGreetingAudioUrl } from '../voxilo.service';
import { PersonalGreetingModel, PersonalGreetingUpdateModel } from './greeting.model';
import { VoxiloRecordGreetingInstructionsComponent } from './record-greeting-instructions.component';

@Component({
  selector: 'care-voxilo-edit-personal-greeting',
  imports: [AudioPlayerComponent, TrackingDirective, VoxiloRecordGreetingInstructionsComponent, VynInputItem],
  templateUrl: './edit-personal-greeting.component.html',
  styleUrl: './greeting.scss',
})
export class VoxiloEditPersonalGreetingComponent {
  readonly greeting = input.required<PersonalGreetingModel>();
  readonly msisdn = input.required<string>();
  readonly isVoxiloBasic = input.required<boolean>();
  readonly onSave = output<PersonalGreetingUpdateModel>();

  protected readonly t = injectTexts('VOXILO.GREETINGS');
  protected readonly activate = signal(true);
  /** The customer's choice outlasts a new load that brings the same value. */
  protected readonly allowVoxiloMessage = linkedSignal(computed(() => this.greeting().allowVoxiloMessage));
  protected readonly audioUrl = computed(() => getGreetingAudioUrl(this.msisdn(), this.greeting().greetingType));

  /** An active main greeting cannot be switched off: it ends when another one is activated. */
  protected readonly deactivationHint = computed(() => {
    const { active, greetingType } = this.greeting();
    if (!active || greetingType === 'INTERNATIONAL') return undefined;
    return this.t(`${this.isVoxiloBasic() ? 'BASIC' : greetingType}.EDIT.DEACTIVATE_DESCRIPTION`);
  });

  protected readonly actionName = computed(() => {
    if (this.activate() === this.greeting().active) return 'SAVE';
    return this.activate() ? 'SAVE_AND_ACTIVATE' : 'SAVE_AND_DEACTIVATE';
  });
  protected readonly trackingLabel = computed(() => `${this.actionName().toLowerCase().replaceAll('_', '-')}-greeting`);

  protected readonly toggleActivate = (checked: boolean) => this.activate.set(checked);
  protected readonly toggleAllowVoxiloMessage = (checked: boolean) => this.allowVoxiloMessage.set(checked);

  protected save(): void {
    const { greetingType } = this.greeting();
    this.onSave.emit({ greetingType, active: this.activate(), allowVoxiloMessage: this.allowVoxiloMessage() });
  }
}
