import { NgTemplateOutlet } from '@angular/common';
import { Component, contentChild, input, model, TemplateRef } from '@angular/core';
import { OrderStepHeader } from './order-detail.model';
import { SubgroupHeaderComponent } from './subgroup-header.component';

/** A step of an order that opens below its header. Its body is a template: what that loads waits until it is seen. */
@Component({
  selector: 'care-order-step',
  imports: [NgTemplateOutlet, SubgroupHeaderComponent],
  template: `
    <care-activities-common-subgroup-header [orderHeader]="header()" [(expanded)]="expanded" />

    @if (expanded()) {
      <div animate.enter="step-opens" animate.leave="step-closes">
        <div class="detail-body"><ng-container [ngTemplateOutlet]="body()" /></div>
      </div>
    }
  `,
  styles: ':host { display: block; }',
})
export class OrderStepComponent {
  readonly header = input.required<OrderStepHeader>();
  readonly expanded = model(false);

  protected readonly body = contentChild.required(TemplateRef);
}
