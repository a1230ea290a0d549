import { TestBed } from '@angular/core/testing';
import { MailUrlFactoryService } from '@care-core';
import { of } from 'rxjs';
import { EmailTileService } from './email-tile.service';
import { MailStoreService } from './messaging-service/mail-store.service';

describe('EmailTileService', () => {
  it.each([
    [{ msgCfsId: 'MSG1' }, { id: 'MSG1', name: 'E-Mail', iconClass: 'icon-e-mail', link: 'https://portal.example' }],
    [{ msgCfsId: '' }, null],
    [null, null],
  ])('makes of the service %j the tile %j', (messagingService, tile) => {
    TestBed.configureTestingModule({
      providers: [
        { provide: MailStoreService, useValue: { getMessagingService: () => of({ messagingService }) } },
        { provide: MailUrlFactoryService, useValue: { createMailOverviewUrl: () => 'https://portal.example' } },
      ],
    });
    const shown = vi.fn();
    TestBed.inject(EmailTileService).getEmailTile('1').subscribe(shown);
    expect(shown).toHaveBeenCalledExactlyOnceWith(tile && expect.objectContaining(tile));
  });
});
