/*
 * Shows the network's greeting either as a summary or, while the card's mode is `EDIT`, as a form.
 * The settings live in the `GreetingCard`, and the signals here are derived from them, so summary
 * and form wait until a default greeting is there. A save runs from the form through the card,
 * which is given the service call to make.
 */
import { Component, computed, inject, input } from '@angular/core';
import { TrackerDirective } from '@front-end-library';
import { MsisdnModel } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { VoxiloEditDefaultGreetingComponent } from './edit-default-greeting.component';
import { GreetingCard } from './greeting-card';
import { VoxiloGreetingCardComponent } from './greeting-card.component';
import { DefaultGreetingModel, DefaultGreetingUpdateModel } from './greeting.model';

/** The greeting that the network speaks. */
@Component({
  selector: 'care-voxilo-default-greeting',
  imports: [TrackerDirective, VoxiloEditDefaultGreetingComponent, VoxiloGreetingCardComponent],
  template: `
    <care-voxilo-greeting-card
      [card]="card"
      [qoxTracker]="card.tracker"
      [isActivated]="isActivated()"
      [description]="t(isActivated() ? 'DESCRIPTION.ACTIVATED' : 'DESCRIPTION.DEACTIVATED')"
      [buttonAction]="isActivated() ? 'EDIT' : 'ACTIVATE'"
    >
      @if (defaultGreeting(); as greeting) {
        @if (card.mode() === 'EDIT') {
          <care-voxilo-edit-default-greeting
            [defaultGreeting]="greeting"
            [msisdn]="msisdn()"
            (onSave)="save(greeting, $event)"
          />
        } @else {
          <ul class="bullet-list">
            <li>{{ t(greeting.withPhoneNumber ? 'WITH_PHONE_NUMBER.YES' : 'WITH_PHONE_NUMBER.NO') }}</li>
            @if (languageName(); as name) {
              <li>{{ name }}</li>
            }
          </ul>
        }
      }
    </care-voxilo-greeting-card>
  `,
  styleUrl: './greeting.scss',
})
export class VoxiloDefaultGreetingComponent {
  readonly msisdn = input.required<MsisdnModel>();

  private readonly voxiloService = inject(VoxiloService);

  protected readonly t = injectTexts('VOXILO.GREETINGS.DEFAULT');
  /**
   * Takes functions because a required input cannot be read yet while the fields are being
   * initialised. The phone number is looked up when the card asks for it.
   */
  protected readonly card = new GreetingCard(
    () => this.msisdn().phoneNumber,
    () => 'DEFAULT',
  );
  protected readonly defaultGreeting = computed(() => this.card.settings()?.defaultGreeting);
  /**
   * Also false while there are no settings, so the card is given the deactivated description and
   * the `ACTIVATE` action until they arrive.
   */
  protected readonly isActivated = computed(() => !!this.defaultGreeting()?.active);
  protected readonly languageName = computed(() => {
    const language = this.defaultGreeting()?.language;
    // A missing language is passed on as it is, without a lookup, and the template then drops the
    // list item.
    return language && this.t(`LANGUAGE.${language}`);
  });

  protected save(greeting: DefaultGreetingModel, update: DefaultGreetingUpdateModel): void {
    // The card gets the greeting as it was as well as the update. The service call uses the
    // `msisdn` that the card hands over, not the input, which may have moved on to another
    // mailbox.
    this.card.save(greeting, update, (msisdn) => this.voxiloService.updateDefaultGreeting(msisdn, update));
  }
}
