/*
 * Keeps one signal for the open section and ties it to the `accordion` query parameter in both
 * directions. On arrival the parameter selects the section, and the page scrolls there after the
 * first render. On a tap the signal changes first, so the section opens without waiting for the
 * router; then come the delayed scroll and the new address. Customer and user data are read from
 * the stores as signals for the template, and load errors of the customer go to the error service.
 */
import { afterNextRender, Component, DOCUMENT, inject, linkedSignal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import {
  CareTrackingService,
  CustomerProfileAccordion,
  CustomerStoreService,
  DashboardTitleService,
  DeepLinkQueryParameter,
  ErrorService,
  ScrollService,
  ScrollSpeed,
  UserStoreService,
} from '@care-core';
import { StepUpBoxComponent } from '@care-ui';
import { SubpageSpotLightOverlayComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest } from 'rxjs';
import { AddressesWidgetComponent } from '../addresses/addresses-widget.component';
import { ContactDetailsComponent } from '../contact-details/contact-details.component';
import {
  AddressesAccordionComponent,
  DataProtectionAccordionComponent,
  LoginAndPasswordAccordionComponent,
  PaymentAccordionComponent,
  PermissionsAccordionComponent,
  PersonalDataAccordionComponent,
} from './sections';

/** The section before has closed by then. */
const SCROLL_DELAY = 500;

/** The whole profile on one page. The open section stands in the address. No page places it. */
@Component({
  selector: 'care-customer-profile',
  imports: [
    AddressesAccordionComponent,
    AddressesWidgetComponent,
    ContactDetailsComponent,
    DataProtectionAccordionComponent,
    LoginAndPasswordAccordionComponent,
    PaymentAccordionComponent,
    PermissionsAccordionComponent,
    PersonalDataAccordionComponent,
    StepUpBoxComponent,
    SubpageSpotLightOverlayComponent,
    TranslatePipe,
  ],
  templateUrl: './customer-profile.component.html',
})
export class CustomerProfileComponent {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly scrollService = inject(ScrollService);
  private readonly document = inject(DOCUMENT);
  private readonly router = inject(Router);
  private readonly route = inject(ActivatedRoute);
  /**
   * `requireSync` holds because the route emits its current parameters on subscription, so the
   * signal has a value from the start.
   */
  private readonly query = toSignal(this.route.queryParamMap, { requireSync: true });
  /**
   * Can be set by a tap, but each change of the query parameters resets it to what the address
   * says. Without the parameter it is null and no section is selected.
   */
  private readonly selectedAccordion = linkedSignal(() => this.query().get('accordion'));

  protected readonly customer = toSignal(this.customerStoreService.selectCustomer());
  /**
   * Undefined until all three sources have emitted once.
   */
  protected readonly user = toSignal(
    combineLatest({
      channel: this.userStoreService.selectUserChannel(),
      sessionContext: this.userStoreService.selectLegacySessionContext(),
      regLevelAbove24: this.userStoreService.selectIsRegLevelAbove24(),
    }),
  );

  constructor() {
    const errorService = inject(ErrorService);

    inject(DashboardTitleService).setTitle('PROFILE.TITLE').pipe(takeUntilDestroyed()).subscribe();
    inject(CareTrackingService).trackPage('profile', '');
    // A change of contact that shows late is no failure: its card says so.
    this.customerStoreService
      .selectCustomerLoadError()
      .pipe(takeUntilDestroyed())
      .subscribe((error) => errorService.setError(error));

    // The anchors are looked up in the document, so the sections must have been rendered.
    afterNextRender(() => {
      const section = this.selectedAccordion();
      if (section) this.scrollToAccordion(section);
    });
  }

  protected isSelected(section: CustomerProfileAccordion): boolean {
    return this.selectedAccordion() === section;
  }

  protected onAccordionExpanded(section: CustomerProfileAccordion): void {
    // Set before the navigation; once that is done, the address yields the same section again.
    this.selectedAccordion.set(section);
    this.scrollToAccordion(section);
    // The accordion is about to write its own parameter. Of two navigations the later counts, so this one has both.
    const queryParams = { accordion: section, [DeepLinkQueryParameter.OPEN_ACCORDION]: section };
    // The parameters replace all earlier ones: a tap on the addresses leaves
    // `?accordion=addresses&openAccordion=addresses`. With `replaceUrl` taps add no history
    // entries, so one step back leaves the page.
    queueMicrotask(() => void this.router.navigate(['./'], { relativeTo: this.route, queryParams, replaceUrl: true }));
  }

  private scrollToAccordion(id: string): void {
    // The section can come straight from the address, so an unknown name finds no element and
    // nothing scrolls.
    const anchor = this.document.getElementById(id);
    if (!anchor) return;

    const options = { speed: ScrollSpeed.Speed_400, offset: 50, updateURL: false } as const;
    setTimeout(() => this.scrollService.animate({ anchor, options }), SCROLL_DELAY);
  }
}
