/*
 * Draws icon, title and date from one template, placed either inside a button or inside a plain
 * span, so both forms look alike. A click flips only the expanded model; the enclosing step reads
 * it through its two-way binding and shows or removes the body.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, input, model } from '@angular/core';
import { VynIcon } from '@design-system';
import { OrderStepHeader } from './order-detail.model';

/** How a step stands, what it is and when; it opens and closes the step if there is more to see. */
@Component({
  selector: 'care-activities-common-subgroup-header',
  imports: [NgTemplateOutlet, VynIcon],
  template: `
    @let header = orderHeader();
    <h4>
      @if (header.expandable) {
        <button type="button" class="row" [attr.aria-expanded]="expanded()" (click)="expanded.set(!expanded())">
          <ng-container [ngTemplateOutlet]="facts" />
          <vyn-icon class="turning-chevron" iconName="icon-chevron-normal-down" size="2" />
        </button>
      } @else {
        <span class="row"><ng-container [ngTemplateOutlet]="facts" /></span>
      }
    </h4>

    <ng-template #facts>
      <vyn-icon size="2" [iconName]="header.icon ?? ''" [colorClass]="header.iconColor ?? ''" />
      <span class="row__text row__title">{{ header.title }}</span>
      @if (header.expectedDate?.label) {
        <span class="date row__second figures">{{ header.expectedDate?.label }}: {{ header.expectedDate?.value }}</span>
      }
    </ng-template>
  `,
  styleUrl: './subgroup-header.component.scss',
})
export class SubgroupHeaderComponent {
  /**
   * The date appears only if it has a label; a value alone is not shown. A missing icon or colour
   * becomes an empty string.
   */
  readonly orderHeader = input.required<OrderStepHeader>();
  readonly expanded = model(false);
}
