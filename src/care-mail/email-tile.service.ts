import { inject, Injectable } from '@angular/core';
import { createSimpleItemModel, ItemModel, MailUrlFactoryService, ProductType } from '@care-core';
import { map, Observable } from 'rxjs';
import { MailStoreService } from './messaging-service/mail-store.service';
import { MailStateItem } from './messaging-service/messaging-service.model';

/** The tile of the e-mail service; null when the account has none or it could not be loaded. */
@Injectable({ providedIn: 'root' })
export class EmailTileService {
  private readonly mailStoreService = inject(MailStoreService);
  private readonly mailUrlFactoryService = inject(MailUrlFactoryService);

  getEmailTile(accountNumber: string): Observable<ItemModel | null> {
    return this.mailStoreService
      .getMessagingService(accountNumber)
      .pipe(map((mailStateItem) => this.createEmailItem(mailStateItem)));
  }

  createEmailItem({ messagingService }: MailStateItem): ItemModel | null {
    if (!messagingService?.msgCfsId) return null;
    return createSimpleItemModel(ProductType.MAIL, 'E-Mail', {
      id: messagingService.msgCfsId,
      link: this.mailUrlFactoryService.createMailOverviewUrl(),
    });
  }
}
