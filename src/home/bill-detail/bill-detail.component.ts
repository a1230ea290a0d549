import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { HrefInterceptorService, LinkService, MenuRowComponent } from '@app-shell';
import { injectLanguage, PriceDotdashPipe, toDate } from '@care-core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { followBills } from '../bills-data/follow-bills';
import { Invoice, isPaid } from '../bills-data/invoice.service';
import { MissingBillsComponent } from '../bills/missing-bills.component';

const dateLocales = { de: 'de-CH', fr: 'fr-CH', it: 'it-CH', en: 'en-GB' };

/** One of the bills that the store holds. */
@Component({
  selector: 'kiv-bill-detail',
  imports: [MenuRowComponent, MissingBillsComponent, PriceDotdashPipe, TranslatePipe, VynIcon],
  templateUrl: './bill-detail.component.html',
  styleUrl: './bill-detail.component.scss',
})
export class BillDetailComponent {
  private readonly hrefInterceptorService = inject(HrefInterceptorService);
  private readonly language = injectLanguage();
  private readonly parameters = toSignal(inject(ActivatedRoute).paramMap);

  protected readonly links = inject(LinkService);
  protected readonly isPaid = isPaid;
  protected readonly bills = followBills();
  protected readonly invoice = computed(() => {
    const id = this.parameters()?.get('invoiceId');
    return this.bills.invoices().find(({ invoiceId }) => invoiceId === id);
  });

  protected formattedDueDate({ dueDate }: Invoice): string {
    return toDate(dueDate)?.toLocaleDateString(dateLocales[this.language()], { dateStyle: 'long' }) ?? '';
  }

  protected billDetails({ riloLinkUrl }: Invoice): string | undefined {
    return riloLinkUrl?.replace('billOverview', 'bill');
  }

  protected openLinkExternally(url: string): void {
    this.hrefInterceptorService.requestNativeOpenExternalUrl(url);
  }
}
