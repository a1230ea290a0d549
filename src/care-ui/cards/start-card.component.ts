/*
 * Holds a library card at PROCESS_START and fills its start section with a message, a button and
 * any projected content. A click only comes out as an event, and what follows is up to the parent.
 */
import { Component, input, output } from '@angular/core';
import { AriaCardLocation, CARD_ELEMENTS, CardAgentView } from '@front-end-library';

/** A card that never leaves its start: a sentence, and a button that leads elsewhere. */
@Component({
  selector: 'care-start-card',
  imports: [CARD_ELEMENTS],
  template: `
    <qox-card currentState="PROCESS_START" [agentView]="agentView()">
      <qox-card-title card-title [title]="cardTitle()" [cardLocation]="cardLocation()" />
      <qox-card-process-start
        card-process-start
        [messageText]="messageText()"
        [buttonText]="buttonText()"
        [optionalTrackingLocation]="trackingLocation()"
        [optionalTrackingCategory]="trackingCategory()"
        (buttonClicked)="buttonClicked.emit()"
      >
        <ng-content />
      </qox-card-process-start>
      <ng-content select="care-agent-info" />
    </qox-card>
  `,
  styles: ':host { display: grid; }',
})
export class StartCardComponent {
  readonly cardTitle = input.required<string>();
  readonly messageText = input.required<string>();
  readonly buttonText = input.required<string>();
  readonly cardLocation = input<AriaCardLocation>('SUBPAGE');
  readonly agentView = input<CardAgentView>();
  /**
   * Handed to the start section as it is, so undefined arrives there if the parent gives none.
   */
  readonly trackingLocation = input<string>();
  readonly trackingCategory = input<string>();
  /**
   * Carries no value. The card's state stays the same after it, so any progress has to be shown by
   * the parent.
   */
  readonly buttonClicked = output<void>();
}
