/*
 * Asks the customer to agree to each consequence of deleting an address. The uses come in through
 * checksToShow, are sorted by importance and become boxes, and each tick is collected in
 * confirmed. Confirming compares the two lists: a gap shows the error, otherwise the parent gets
 * the most important use. Nothing is deleted here.
 */
import { Component, computed, ElementRef, inject, input, output, signal, viewChildren } from '@angular/core';
import { FieldHintComponent } from '@care-ui';
import { VynInputItem } from '@design-system';
import { CardProcessCheckComponent, TrackerDirective } from '@front-end-library';
import { MailInOrderComponent } from '../../mail-in-order.component';
import { injectTexts } from '../../texts/texts';
import { FollowUpUsage, MailboxUsage, usages } from './mailbox-usage';

/** One box for each use of the address. All must be ticked, and a tick cannot be taken back. */
@Component({
  selector: 'care-delete-mailbox-check',
  imports: [CardProcessCheckComponent, FieldHintComponent, MailInOrderComponent, VynInputItem],
  templateUrl: './delete-mailbox-check.component.html',
})
export class DeleteMailboxCheckComponent {
  readonly selectedMailbox = input.required<string>();
  readonly checksToShow = input.required<MailboxUsage[]>();
  /** With the most important use. */
  readonly onNext = output<FollowUpUsage | undefined>();
  readonly onBack = output<void>();

  private readonly tracker = inject(TrackerDirective).qoxTracker;
  private readonly checkboxes = viewChildren<ElementRef<{ checked: boolean }>>('checkbox');
  /**
   * The enum numbers are the ranking, so NONE (0) comes first. The copy is needed because sort
   * works in place and would reorder the parent's array.
   */
  private readonly orderedUsages = computed(() => [...this.checksToShow()].sort((a, b) => a - b));

  protected readonly t = injectTexts('SETTINGS_SUBPAGE.DELETE_MAILBOX');
  protected readonly confirmed = signal<MailboxUsage[]>([]);
  protected readonly showErrorMessage = signal(false);
  protected readonly boxes = computed(() =>
    this.orderedUsages().map((usage, index) => ({
      usage,
      name: usages[usage].name,
      // The index has to fit the order of the checkbox elements, so the template must render the
      // boxes in just this order.
      tick: () => this.tick(usage, index),
    })),
  );

  protected confirm(): void {
    this.showErrorMessage.set(this.checksToShow().some((usage) => !this.confirmed().includes(usage)));
    // With [NONE, EMAIL_FOR_BILLING, EMAIL_AS_USERNAME] the billing use is emitted, as 3 comes
    // before 4. With NONE alone it is undefined, and no follow-up is offered.
    if (this.showErrorMessage()) this.tracker().track('view', 'form-not-complete');
    else this.onNext.emit(this.orderedUsages().find((usage) => usage !== MailboxUsage.NONE));
  }

  private tick(usage: MailboxUsage, index: number): void {
    // Using a ticked box again adds its use a second time, which does no harm, as confirm() merely
    // asks whether the use is included.
    this.confirmed.update((confirmed) => [...confirmed, usage]);
    // The binding sees no change when the element has unticked itself.
    this.checkboxes()[index].nativeElement.checked = true;
    this.tracker().track('input', `agree-${usages[usage].suffix}`);
  }
}
