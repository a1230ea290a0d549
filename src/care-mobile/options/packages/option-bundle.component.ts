/*
 * Shows one booked option from plain inputs and derives its tracking names from the title.
 */
import { Component, computed, input } from '@angular/core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';

/** An option that is booked. */
@Component({
  selector: 'care-option-bundle',
  imports: [CARD_KIT, CollapsibleComponent, TranslatePipe],
  templateUrl: './option-bundle.component.html',
})
export class OptionBundleComponent {
  readonly title = input<string>();
  readonly description = input<string>();
  readonly listTexts = input<(string | undefined)[] | null>();
  readonly link = input<string | null>();
  /** No page gives it. */
  readonly collapsibleDescription = input<string>();

  protected readonly t = injectTexts();
  /**
   * The title "Data Plus" gives `option-data-plus`, and from that the location
   * `tile-option-data-plus`. A missing title leaves the bare prefix `option-`.
   */
  protected readonly getTrackingLabel = computed(() => `option-${toKebabCase(this.title() ?? '')}`);
  protected readonly getTrackingLocation = computed(() => `tile-${this.getTrackingLabel()}`);
}

/**
 * Replaces spaces only: two in a row give two hyphens, and other special characters stay.
 */
const toKebabCase = (text: string) => text.toLowerCase().replaceAll(' ', '-');
