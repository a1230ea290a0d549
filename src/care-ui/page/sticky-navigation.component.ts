import { Component, input, output } from '@angular/core';
import { BreadcrumbLinkModel } from './breadcrumb-link.model';

/** Draws nothing and never emits: in this app the header shows a page's title and the way back. */
@Component({ selector: 'care-sticky-navigation', template: '' })
export class StickyNavigationComponent {
  readonly titleKey = input<string | null>();
  readonly backToNavigationKey = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly navigateToDashboardOnBack = input(true);
  readonly isCompanyMultiUser = input<boolean | null>();
  readonly breadcrumbLinks = input<readonly BreadcrumbLinkModel[] | null>();
  readonly onBackClicked = output<void>();
}
