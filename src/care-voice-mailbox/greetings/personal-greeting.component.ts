import { Component, computed, inject, input } from '@angular/core';
import { TrackerDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { VoxiloEditPersonalGreetingComponent } from './edit-personal-greeting.component';
import { GreetingCard } from './greeting-card';
import { VoxiloGreetingCardComponent } from './greeting-card.component';
import { PersonalGreetingModel, PersonalGreetingType, PersonalGreetingUpdateModel } from './greeting.model';
import { VoxiloRecordGreetingInstructionsComponent } from './record-greeting-instructions.component';

const FIELDS = {
  PRIMARY: 'primaryGreeting',
  SECONDARY: 'secondaryGreeting',
  INTERNATIONAL: 'internationalGreeting',
} as const;

/** A greeting that the customer records by phone. */
@Component({
  selector: 'care-voxilo-personal-greeting',
  imports: [
    TrackerDirective,
    VoxiloEditPersonalGreetingComponent,
    VoxiloGreetingCardComponent,
    VoxiloRecordGreetingInstructionsComponent,
  ],
  templateUrl: './personal-greeting.component.html',
  styleUrl: './greeting.scss',
})
export class VoxiloPersonalGreetingComponent {
  readonly greetingType = input.required<PersonalGreetingType>();
  readonly msisdn = input.required<string>();
  readonly isVoxiloBasic = input.required<boolean>();

  private readonly voxiloService = inject(VoxiloService);

  protected readonly t = injectTexts('VOXILO.GREETINGS');
  protected readonly card = new GreetingCard(this.msisdn, this.greetingType);
  protected readonly greeting = computed(() => this.card.settings()?.[FIELDS[this.greetingType()]]);

  protected readonly greetingState = computed(() => {
    const greeting = this.greeting();
    if (!greeting?.recorded) return 'NOT_RECORDED';
    return greeting.active ? 'ACTIVATED' : 'DEACTIVATED';
  });

  protected readonly buttonAction = computed(() => {
    if (this.greetingState() === 'NOT_RECORDED') return undefined;
    if (this.greetingState() === 'DEACTIVATED') return 'ACTIVATE';
    return this.isVoxiloBasic() ? 'LISTEN' : 'EDIT';
  });

  protected save(greeting: PersonalGreetingModel, update: PersonalGreetingUpdateModel): void {
    this.card.save(greeting, update, (msisdn) => this.voxiloService.updatePersonalGreeting(msisdn, update));
  }
}
