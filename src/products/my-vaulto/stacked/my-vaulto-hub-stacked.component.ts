import { Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { PresentationStyle, ResponsiveService } from '@care-core';
import { injectTracker, TrackerDirective } from '@front-end-library';
import { ProductTableComponent } from '../../hub-page/product-table.component';
import { MyVaultoUtilService } from '../my-vaulto-util.service';
import { MyVaultoEntry, MyVaultoOverview } from '../my-vaulto.service';
import { MyVaultoStackedConfigFactoryService } from './my-vaulto-stacked-config-factory.service';

@Component({
  selector: 'care-my-vaulto-hub-stacked',
  imports: [ProductTableComponent, TrackerDirective],
  template: `
    <kiv-product-table
      [qoxTracker]="tracker"
      [tableConfig]="tableConfig()"
      [rows]="rows()"
      (selected)="myVaultoItemSelected.emit($event)"
    />
  `,
})
export class MyVaultoHubStackedComponent {
  readonly myVaultoOverview = input.required<MyVaultoOverview>();
  readonly myVaultoItemSelected = output<MyVaultoEntry>();

  private readonly factory = inject(MyVaultoStackedConfigFactoryService);
  private readonly util = inject(MyVaultoUtilService);
  private readonly style = toSignal(inject(ResponsiveService).onPresentationStyleChange());

  protected readonly tracker = injectTracker('myvaulto-hub', 'myvaulto');
  protected readonly tableConfig = computed(() => this.factory.createTableConfig(this.rows().length));

  protected readonly rows = computed(() => {
    const products = this.myVaultoOverview().myVaultoProducts ?? [];
    const allowances = this.myVaultoOverview().myVaultoAllowances ?? [];
    const paired = products.filter((product) => this.util.isPairedProduct(product));
    const unpaired = products.filter((product) => !paired.includes(product));
    const isPhone = this.style() === PresentationStyle.PHONE;
    return [
      ...[...paired, ...unpaired].map((product) => this.factory.createProductItemConfig(product)),
      ...allowances.map((allowance) => this.factory.createAllowanceItemConfig(allowance, isPhone)),
    ];
  });
}
