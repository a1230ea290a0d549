/*
 * Lists the offers of the links service as menu rows and opens the address of the one pressed
 * through the app's navigation.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { MenuRowComponent, NavigationService } from '@app-shell';
import { LoaderComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { AddProductLinksService } from './add-product-links.service';

/**
 * Descriptions are optional: without one the subtitle stays undefined and the translate pipe is
 * not run, as it rejects an undefined key.
 */
@Component({
  selector: 'kiv-add-product-page',
  imports: [LoaderComponent, MenuRowComponent, TranslatePipe],
  template: `
    <div class="sheets column">
      @if (entries(); as entries) {
        <div class="sheet">
          @for (entry of entries; track entry.label) {
            <button
              type="button"
              kivMenuRow
              [label]="entry.label | translate"
              [subtitle]="entry.description && (entry.description | translate)"
              (click)="openLink(entry.url)"
            ></button>
          }
        </div>
      } @else {
        <care-loader class="page" />
      }
    </div>
  `,
})
export class AddProductPageComponent {
  private readonly navigationService = inject(NavigationService);

  /**
   * Undefined until the first list arrives, which keeps the loader on screen. Later lists replace
   * the rows in place, without the loader.
   */
  protected readonly entries = toSignal(inject(AddProductLinksService).getAddProductLinks());

  protected openLink(url: string): void {
    this.navigationService.openUrl(url);
  }
}
