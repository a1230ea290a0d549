/*
 * Shows one recommendation of the back end in a box that can be closed, with a button and a
 * further link where it brings actions for them. Closing takes one of two ways: hint.close leaves
 * a mark on this device, while HintService.dismiss tells the back end. Either way the signal
 * hidden takes the box away at once, without waiting for an answer.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { InfoBoxComponent } from '@care-ui';
import { escapeMarkup, SessionChannel } from '@front-end-library';
import { Outage } from '../../line/outage';
import { HintHideKey, injectHint } from './hint-hide.service';
import { HintService } from './hint.service';

const ACTION = 'action';
const MORE_INFO = 'moreInfo';

/** What the back end recommends for the line, in its own words. */
@Component({
  selector: 'care-internet-recommendation',
  imports: [InfoBoxComponent],
  template: `
    @if (!hint.hidden() && recommendationText()) {
      <care-info-box
        closeable
        isFixedWidth
        [trackingCategory]="recommendation()?.subType"
        [trackingLocation]="trackingLocation()"
        infoType="INTERNET_RECOMMENDATION"
        [infoBoxMessage]="recommendationText()"
        [showMainButton]="!!recommendationAction()"
        [buttonText]="recommendationAction()?.label"
        [buttonUrl]="recommendationAction()?.value"
        [moreInformationLink]="recommendationMoreInfo()?.value"
        (onClose)="onInternetRecommendationClosed($event)"
      />
    }
  `,
})
export class InternetRecommendationComponent {
  readonly accountNumber = input.required<string>();
  readonly vcn = input.required<string>();
  readonly recommendation = input<Outage>();
  readonly hintHideKey = input.required<HintHideKey>();
  readonly trackingLocation = input<string>();

  private readonly hints = inject(HintService);
  private readonly channel = toSignal(inject(UserStoreService).selectUserChannel());

  protected readonly hint = injectHint(this.hintHideKey, this.accountNumber);
  protected readonly recommendationAction = computed(() => this.findAction(ACTION));
  protected readonly recommendationMoreInfo = computed(() => this.findAction(MORE_INFO));

  /** Only a workaround is written as markup. */
  protected readonly recommendationText = computed(() => {
    const { workaround, title, description } = this.recommendation() ?? {};
    // The joined string is rendered as markup, so plain text must be escaped first, and the check
    // on text keeps a missing one away from escapeMarkup. Missing parts are dropped before
    // joining: a title alone gets no trailing break, and with neither part the text is empty and
    // no box is drawn.
    const lines = workaround
      ? [workaround.title, workaround.description]
      : [title, description].map((text) => text && escapeMarkup(text));
    return lines.filter(Boolean).join('<br />');
  });

  /** Only the customer can dismiss a recommendation for good; for an agent it is "later". */
  protected onInternetRecommendationClosed(permanently: boolean): void {
    const id = this.recommendation()?.id;
    // As long as the channel is unknown, closing counts as "later". The same goes for a
    // recommendation without an id, since it couldn't be named to the back end.
    if (!permanently || this.channel() !== SessionChannel.SELFCARE || !id) return this.hint.close(false);

    // hint.close would hide the box too, but it also sets the session mark, which would keep back
    // all other hints of the line.
    this.hint.hidden.set(true);
    this.hints.dismiss(this.accountNumber(), this.vcn(), id);
  }

  /**
   * The first action of the wanted type counts. Without one the result is undefined, and for the
   * main action this hides the button.
   */
  private findAction(wanted: string) {
    return this.recommendation()?.actions.find(({ type }) => type === wanted);
  }
}
