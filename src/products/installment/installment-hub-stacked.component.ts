/*
 * Lists several instalment contracts as a table and passes on the one that is picked. The factory
 * turns the products into a header and rows; each row carries its product as the entity, and the
 * shared table hands that entity back on selection. Header and rows are computed from the same
 * input, so they follow a new list together.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { injectTracker, TrackerDirective } from '@front-end-library';
import { ProductTableComponent } from '../hub-page/product-table.component';
import { InstallmentStackedConfigFactoryService } from './installment-stacked-config-factory.service';
import { InstallmentProduct } from './installment.service';

@Component({
  selector: 'care-installment-hub-stacked',
  imports: [ProductTableComponent, TrackerDirective],
  template: `
    <kiv-product-table
      [qoxTracker]="tracker"
      [tableConfig]="tableConfig()"
      [rows]="rows()"
      (selected)="installmentItemSelected.emit($event)"
    />
  `,
})
export class InstallmentHubStackedComponent {
  readonly installmentProducts = input.required<InstallmentProduct[]>();
  readonly installmentItemSelected = output<InstallmentProduct>();

  private readonly factory = inject(InstallmentStackedConfigFactoryService);

  protected readonly tracker = injectTracker('installment-hub', 'installment');
  protected readonly tableConfig = computed(() => this.factory.createTableConfig(this.installmentProducts().length));
  protected readonly rows = computed(() =>
    this.installmentProducts().map((product) => this.factory.createInstallmentItemConfig(product)),
  );
}
