import { booleanAttribute, computed, Directive, inject, input } from '@angular/core';
import { HubNavigationService, LinkTaps, LinkTarget, ViewStateStoreService } from '@care-core';

/** Opens an address through the app's navigation, or calls a function. The browser never follows the anchor. */
@Directive({ selector: 'a[careHubLink]', host: { '[attr.href]': 'address()', '(click)': 'handleClick($event)' } })
export class HubLinkDirective {
  readonly careHubLink = input<LinkTarget | null>();
  readonly openInNewTab = input(false, { transform: booleanAttribute });
  readonly showLoader = input(false, { transform: booleanAttribute });

  private readonly navigation = inject(HubNavigationService);
  private readonly viewState = inject(ViewStateStoreService);
  private readonly linkTaps = inject(LinkTaps);

  /** An empty one still lets the keyboard reach the anchor. */
  protected readonly address = computed(() => {
    const target = this.careHubLink();
    return typeof target === 'string' ? target : '';
  });

  protected handleClick(event: Event): void {
    event.stopPropagation();
    event.preventDefault();
    if (this.showLoader()) this.viewState.showFullscreenLoader();

    const target = this.careHubLink();
    if (typeof target === 'function') target();
    else if (typeof target === 'string') this.open(target);
  }

  private open(address: string): void {
    this.linkTaps.next();
    if (this.openInNewTab()) this.navigation.openInNewTab(address);
    else void this.navigation.navigateByUrl(address);
  }
}
