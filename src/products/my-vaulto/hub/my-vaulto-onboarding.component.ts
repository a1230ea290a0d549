/*
 * Invites the customer to register for the cloud storage. It tracks one view when it starts and
 * one event per press of the button, which then opens the registration page through the link
 * service. Screen readers skip the headline and the visible text and get a text of their own.
 */
import { Component, inject, OnInit } from '@angular/core';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { MyVaultoLinkService } from './my-vaulto-link.service';

/** For a customer who has neither an account nor an allowance. */
@Component({
  selector: 'care-my-vaulto-onboarding',
  template: `
    <span class="statement__icon"><i class="icon icon-myvaulto" aria-hidden="true"></i></span>
    <p class="headline" aria-hidden="true">{{ t('LINK_WITH_CUSTOMER_CENTER') }}</p>
    <p aria-hidden="true">{{ t('ONBOARDING_INFO') }}</p>
    <p class="sr-only">{{ t('ONBOARDING_INFO_SCREEN_READER') }}</p>
    <button type="button" class="button" (click)="register()">{{ t('REGISTER_BUTTON') }}</button>
  `,
  styleUrl: './invitation.scss',
  host: { class: 'statement' },
})
export class MyVaultoOnboardingComponent implements OnInit {
  private readonly links = inject(MyVaultoLinkService);
  private readonly tracker = injectTracker('myvaulto-hub', 'myvaulto');

  protected readonly t = injectTexts('MY_VAULTO_HUB');

  ngOnInit(): void {
    this.tracker.track('view', 'onboarding');
  }

  /**
   * Tracks and opens directly in the click, since browsers tend to block a new window that does
   * not come from a user's action.
   */
  protected register(): void {
    this.tracker.track('button', 'register-for-myvaulto');
    this.links.openMyVaultoSubscribeUrl();
  }
}
