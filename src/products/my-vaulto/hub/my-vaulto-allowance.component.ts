/*
 * Presents the storage of a subscription that is not yet paired. The view is tracked for the hub
 * as a whole, while the template gets a tracker for the tile, the link service and the texts.
 */
import { Component, inject, input, OnInit } from '@angular/core';
import { injectTracker, TrackerDirective, TrackingDirective } from '@front-end-library';
import { MyVaultoAllowance } from '../my-vaulto.service';
import { injectTexts } from '../texts/texts';
import { MyVaultoLinkService } from './my-vaulto-link.service';

/** A subscription brings storage with it, which waits for an account. */
@Component({
  selector: 'care-my-vaulto-allowance',
  imports: [TrackerDirective, TrackingDirective],
  templateUrl: './my-vaulto-allowance.component.html',
  styleUrl: './invitation.scss',
  host: { class: 'statement' },
})
export class MyVaultoAllowanceComponent implements OnInit {
  readonly myVaultoAllowance = input.required<MyVaultoAllowance>();

  private readonly hubTracker = injectTracker('myvaulto-hub', 'myvaulto');

  protected readonly tracker = injectTracker('tile-unpaired-allowance', 'myvaulto');
  protected readonly links = inject(MyVaultoLinkService);
  protected readonly t = injectTexts('MY_VAULTO_HUB');

  /**
   * The required input has its value by now. The subscription's name is part of the label, so a
   * subscription X is tracked as `allowance-X`.
   */
  ngOnInit(): void {
    this.hubTracker.track('view', `allowance-${this.myVaultoAllowance().unpairedSubscriptionName}`);
  }
}
