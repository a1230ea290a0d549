/*
 * Arranges a title, projected content and a tracked anchor in a card of the library. Its inputs go
 * straight to the template, without state or logic of its own.
 */
import { Component, input } from '@angular/core';
import {
  AriaCardLocation,
  CardAgentView,
  CardComponent,
  CardTitleComponent,
  TrackingDirective,
} from '@front-end-library';

/** A card that says something and has one link in the look of a button. It leads nowhere until its address is known. */
@Component({
  selector: 'care-link-card',
  imports: [CardComponent, CardTitleComponent, TrackingDirective],
  template: `
    <qox-card [agentView]="agentView()">
      <qox-card-title card-title [title]="cardTitle()" [cardLocation]="cardLocation()" />
      <ng-content ngProjectAs="[card-content]" />
      <a
        button-section
        class="button"
        qoxTracking
        trackingAction="button"
        [trackingLocation]="trackingLocation()"
        [trackingProductCategory]="trackingCategory()"
        [trackingLabel]="trackingLabel()"
        [attr.href]="address()"
      >
        {{ linkText() }}
      </a>
      <ng-content select="care-agent-info" />
    </qox-card>
  `,
  styles: ':host { display: grid; }',
})
export class LinkCardComponent {
  readonly cardTitle = input.required<string>();
  readonly linkText = input.required<string>();
  /**
   * The parent must bind it even while the address is unknown. For undefined the framework removes
   * the href attribute, and an anchor without one can be neither followed nor reached with the tab
   * key.
   */
  readonly address = input.required<string | undefined>();
  readonly cardLocation = input<AriaCardLocation>('SUBPAGE');
  readonly agentView = input<CardAgentView>();
  readonly trackingLabel = input.required<string>();
  /**
   * Location and category are required here, while the button card leaves both optional.
   */
  readonly trackingLocation = input.required<string>();
  readonly trackingCategory = input.required<string>();
}
