import { booleanAttribute, Component, input, output } from '@angular/core';
import {
  AriaCardLocation,
  CardAgentView,
  CardButtonComponent,
  CardComponent,
  CardState,
  CardTitleComponent,
  TrackingDirective,
} from '@front-end-library';

/**
 * A card that says something and has one button, which leads elsewhere. It has neither steps nor errors.
 * Place and category of the button's event are those of the nearest `qoxTracker`, unless given.
 */
@Component({
  selector: 'care-button-card',
  imports: [CardButtonComponent, CardComponent, CardTitleComponent, TrackingDirective],
  template: `
    <qox-card [currentState]="currentState()" [agentView]="agentView()">
      <qox-card-title card-title [title]="cardTitle()" [cardLocation]="cardLocation()" />
      <ng-content ngProjectAs="[card-content]" />
      <qox-card-button
        button-section
        qoxTracking
        [trackingLocation]="trackingLocation()"
        [trackingProductCategory]="trackingCategory()"
        [trackingLabel]="trackingLabel()"
        [isLink]="isLink()"
        [buttonText]="buttonText()"
        (onButtonClick)="buttonClicked.emit()"
      />
      <ng-content select="care-agent-info" />
    </qox-card>
  `,
  styles: ':host { display: grid; }',
})
export class ButtonCardComponent {
  readonly cardTitle = input.required<string>();
  readonly buttonText = input.required<string>();
  readonly isLink = input(false, { transform: booleanAttribute });
  readonly cardLocation = input<AriaCardLocation>('SUBPAGE');
  readonly currentState = input<CardState>();
  readonly agentView = input<CardAgentView>();
  readonly trackingLabel = input.required<string>();
  readonly trackingLocation = input<string>();
  readonly trackingCategory = input<string>();
  readonly buttonClicked = output<void>();
}
