/*
 * Shows the forwarding at rest: an introduction, the configured lines and a button towards the
 * form. It keeps no state of its own; the inputs go on to the lines component and a press of the
 * button goes out as an event, so the parent decides what follows.
 */
import { afterNextRender, Component, ElementRef, input, output, viewChild } from '@angular/core';
import { CallForwardingCaseModel } from '@care-core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { MobileCallForwardingOverviewLinesComponent } from './mobile-call-forwarding-overview-lines.component';

@Component({
  selector: 'care-call-forwarding-overview',
  imports: [CardButtonComponent, MobileCallForwardingOverviewLinesComponent, TrackingDirective, TranslatePipe],
  template: `
    <p #firstParagraph tabindex="-1">{{ 'VOXILO.OVERVIEW.CONFIGURATION' | translate }}</p>
    <care-call-forwarding-overview-lines
      [phoneNumber]="phoneNumber()"
      [callForwardingCases]="callForwardingCases()"
      [quickActionChecked]="quickActionChecked()"
    />
    <qox-card-button
      qoxTracking
      trackingLabel="forward-calls"
      [buttonText]="'VOXILO.BUTTON.CONFIGURE' | translate"
      (onButtonClick)="onButtonConfigureClicked.emit()"
    />
  `,
  host: { class: 'stack' },
})
export class MobileCallForwardingOverviewComponent {
  readonly phoneNumber = input.required<string>();
  readonly callForwardingCases = input.required<CallForwardingCaseModel[]>();
  /**
   * False shows a line of its own in the list, null and undefined show none. An unknown state must
   * therefore not be turned into false on the way.
   */
  readonly quickActionChecked = input<boolean | null>();
  /** When it takes the place of the form, which had the focus. */
  readonly focusFirstParagraph = input(false);
  readonly onButtonConfigureClicked = output<void>();

  private readonly firstParagraph = viewChild.required<ElementRef<HTMLElement>>('firstParagraph');

  constructor() {
    // The paragraph exists only after rendering, and reading the required query in the constructor
    // itself would throw. The callback runs once, so a later change of the input moves no focus.
    // The paragraph's `tabindex="-1"` lets code focus it without making it a tab stop.
    afterNextRender(() => this.focusFirstParagraph() && this.firstParagraph().nativeElement.focus());
  }
}
