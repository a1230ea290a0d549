/*
 * Opens and closes a section on a click and, if it has an id, mirrors that in a query parameter. A
 * click updates isOpen, tracks the toggle, emits on opening and then writes the address. The other
 * way round, followAddress opens the section and scrolls to it when the parameter names its id.
 * hasWrittenAddress keeps the two directions apart.
 */
import {
  afterNextRender,
  booleanAttribute,
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  linkedSignal,
  output,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { DeepLinkQueryParameter, ScrollService } from '@care-core';
import { IconName, VynIcon } from '@design-system';
import { delay, filter } from 'rxjs';
import { injectTrackToggle } from './track-toggle';

/** A section that opens and closes. With an id it stands in the address, so that other pages can lead right to it. */
@Component({
  selector: 'care-accordion',
  imports: [VynIcon],
  templateUrl: './accordion.component.html',
  styleUrl: './accordion.component.scss',
  host: { '[class.open]': 'isOpen()', '[class.compact]': 'compactDisplay()' },
})
export class AccordionComponent {
  readonly isExpanded = input(false, { transform: booleanAttribute });
  readonly accordionTitle = input<string | null>();
  readonly accordionSubtitle = input<string | null>();
  readonly iconClass = input<IconName | null>();
  readonly accordionId = input('');
  readonly compactDisplay = input(false, { transform: booleanAttribute });
  readonly trackingLabel = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  /** Only when the customer opens it. */
  readonly onAccordionExpanded = output<void>();

  private readonly router = inject(Router);
  private readonly route = inject(ActivatedRoute);
  private readonly scrollService = inject(ScrollService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly trackToggle = injectTrackToggle(
    this.trackingLocation,
    this.trackingProductCategory,
    this.trackingLabel,
  );

  /**
   * Can be set by a click, but a later change of isExpanded overrides what the customer chose.
   */
  protected readonly isOpen = linkedSignal(this.isExpanded);
  private hasWrittenAddress = false;

  constructor() {
    // By then the inputs are set and the element is rendered, so the id can be compared and the
    // scroll has a target.
    afterNextRender(() => this.followAddress());
  }

  protected onClick(): void {
    const isOpen = !this.isOpen();
    this.isOpen.set(isOpen);
    this.trackToggle(isOpen);
    if (isOpen) this.onAccordionExpanded.emit();
    // Without an id the address stays untouched.
    if (this.accordionId()) this.writeAddress(isOpen ? this.accordionId() : null);
  }

  private followAddress(): void {
    // Emits the present parameters on subscribing, and later changes too. Once the section has
    // written the address itself, it stops following; otherwise its own write would come back and
    // scroll the page after a click. takeUntilDestroyed stands behind the delay, so an opening
    // still waiting is dropped with the component.
    this.route.queryParamMap
      .pipe(
        filter(
          (query) => !!this.accordionId() && query.get(DeepLinkQueryParameter.OPEN_ACCORDION) === this.accordionId(),
        ),
        filter(() => !this.hasWrittenAddress),
        delay(0),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe(() => {
        this.isOpen.set(true);
        this.scrollService.animate({ anchor: this.element });
      });
  }

  /** The way back leads to the page before, not through every section that was open. */
  private writeAddress(id: string | null): void {
    // Set before the navigation, whose new parameters followAddress would otherwise act on.
    this.hasWrittenAddress = true;
    // Merging keeps the other parameters, and a null id removes this one. The sections share one
    // parameter, so opening another replaces the id.
    void this.router.navigate([], {
      queryParams: { [DeepLinkQueryParameter.OPEN_ACCORDION]: id },
      queryParamsHandling: 'merge',
      replaceUrl: true,
    });
  }
}
