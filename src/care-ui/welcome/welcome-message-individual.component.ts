import { Component, inject, input, OnInit } from '@angular/core';
import { CustomerModel, WelcomeMessageService } from '@care-core';
import { CustomerSegment } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** Greets a person. The words are chosen once and stay while the page is open. */
@Component({
  selector: 'care-welcome-message-individual',
  imports: [TranslatePipe],
  template: `{{ welcomeMessage | translate }} {{ customer()?.fullName }} <br />{{ welcomeSubMessage | translate }} `,
})
export class WelcomeMessageIndividualComponent implements OnInit {
  readonly customer = input<CustomerModel | null>();
  readonly segment = input<CustomerSegment | null>();

  private readonly calendar = inject(WelcomeMessageService);

  protected readonly welcomeMessage = this.calendar.getWelcomeMessageFirstLine();
  protected welcomeSubMessage = '';

  ngOnInit(): void {
    this.welcomeSubMessage = this.getWishOfTheDay();
  }

  private getWishOfTheDay(): string {
    const isResidential = this.segment() === CustomerSegment.RES;
    if (isResidential && this.calendar.hasBirthday(this.customer()?.birthDate)) return 'WELCOME.HAPPY_BIRTHDAY';
    if (this.calendar.isChristmas()) return 'WELCOME.MERRY_CHRISTMAS';
    if (this.calendar.isNewYear()) return 'WELCOME.MERRY_NEWYEAR';
    if (this.calendar.isSwissNationalDay()) return 'WELCOME.HAPPY_SWISSINDEPENDENCE';
    return this.calendar.isEaster() ? 'WELCOME.EASTER' : 'WELCOME.TARVELO';
  }
}
