import { Component, computed, inject, input } from '@angular/core';
import { injectSessionContext, RiloUrlFactoryService } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

/** In the place of the bars, where only the bill portal can tell what is left. */
@Component({
  selector: 'care-bill-portal-pointer',
  imports: [TranslatePipe],
  template: `
    <p>{{ text() }}</p>
    <a class="text-link" [attr.href]="freeUnitRiloUrl()">{{ 'SHOW_DETAILS' | translate }}</a>
  `,
})
export class BillPortalPointerComponent {
  readonly text = input.required<string>();

  private readonly urls = inject(RiloUrlFactoryService);
  private readonly context = injectSessionContext();

  protected readonly freeUnitRiloUrl = computed(() => {
    const context = this.context();
    return context && this.urls.createFreeunitUrl(context);
  });
}
