/*
 * Gathers the router cards in one accordion and supplies what they share. The account, the router
 * and the home network state come from the page, and the login capability is worked out once here.
 * The fixed tracking location marks events as coming from this accordion.
 */
import { Component, computed, input } from '@angular/core';
import { AccordionComponent } from '@care-ui';
import { CardSpotLightDirective } from '@front-end-library';
import { Router, RouterFeature } from '../../device/router';
import { injectTexts } from '../../texts/texts';
import { RouterInformationComponent } from './router-information.component';
import { RouterLoginComponent } from './router-login.component';
import { RouterRelatedTopicsComponent } from './router-related-topics.component';
import { RouterSettingsComponent } from './router-settings.component';

/** What the router is, and the ways to its own pages. */
@Component({
  selector: 'care-router-accordion-item',
  imports: [
    AccordionComponent,
    CardSpotLightDirective,
    RouterInformationComponent,
    RouterLoginComponent,
    RouterRelatedTopicsComponent,
    RouterSettingsComponent,
  ],
  templateUrl: './router-accordion-item.component.html',
  styles: `
    care-router-information {
      --height-to-come: 370px;
    }
  `,
})
export class RouterAccordionItemComponent {
  readonly accountNumber = input.required<string>();
  readonly vcn = input<string>();
  /**
   * Undefined until the page has a router to pass on.
   */
  readonly router = input<Router>();
  readonly isUserInHomeNetwork = input<boolean>();
  readonly routerInformationOpen = input(false);

  protected readonly t = injectTexts('WLAN_SUBPAGE');
  protected readonly trackingLocation = 'accordion-router';
  /**
   * Without a router the whole chain gives undefined, which the double negation turns into false,
   * so the plain address is used until the feature is known.
   */
  protected readonly isSsoLoginCapable = computed(
    () => !!this.router()?.features.includes(RouterFeature.SSO_LOGIN_CAPABLE),
  );
}
