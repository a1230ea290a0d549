import { Component, computed, ElementRef, input, output, viewChild } from '@angular/core';
import { PriceDotdashPipe } from '@care-core';
import { IconName, VynIcon } from '@design-system';
import { Invoice, isOverdue, isPaid } from '../bills-data/invoice.service';

@Component({
  selector: 'kiv-bill-card',
  imports: [PriceDotdashPipe, VynIcon],
  template: `
    <vyn-icon size="2" [iconName]="icon().name" [colorClass]="icon().color" />
    <button #button class="row__text" type="button" (click)="select.emit(invoice())">
      <span class="row__title">
        {{ invoice().periodText }}
        <span class="figures">{{ invoice().totalAmount | priceDotdash }}</span>
      </span>
      <span class="row__second">{{ billProfileLabel() }}</span>
    </button>
    <vyn-icon class="chevron" size="2" iconName="icon-chevron-small-right" colorClass="int-gray--active" />
  `,
  host: { class: 'row' },
  styles: `
    /* The whole row is the button */
    button {
      min-height: 44px;
      outline: none;

      &::after {
        content: '';
        position: absolute;
        z-index: 1;
        inset: 0;
      }

      &:focus-visible::after {
        outline: var(--focus-ring);
        outline-offset: -3px;
      }
    }

    .row__title {
      display: flex;
      flex-wrap: wrap; /* large letters */
      justify-content: space-between;
      column-gap: var(--space-2);
    }

    .figures {
      margin-inline-start: auto;
    }
  `,
})
export class BillCardComponent {
  readonly invoice = input.required<Invoice>();
  readonly billProfileLabel = input<string>();
  // eslint-disable-next-line @angular-eslint/no-output-native -- no text field in here sends the native event
  readonly select = output<Invoice>();

  private readonly button = viewChild.required<ElementRef<HTMLElement>>('button');

  protected readonly icon = computed((): { name: IconName; color: string } => {
    if (isPaid(this.invoice())) return { name: 'icon-check-mark-2-circle', color: 'int-green--active' };
    if (isOverdue(this.invoice())) return { name: 'icon-exclamation-mark-circle', color: 'int-red' };
    return { name: 'icon-bill', color: 'navy' };
  });

  focus(): void {
    this.button().nativeElement.focus();
  }
}
