import { Component, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, toApiNumberIfValid } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { MessagesStoreService } from '../messages/messages-store.service';
import { messagesSubject } from '../messages/messages.store';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-voxilo-unread-messages',
  imports: [CARD_KIT],
  template: `
    <a
      qoxTracking
      trackingLocation="tile-new-voice-messages"
      trackingProductCategory="voxilo-hub"
      trackingLabel="go-to-voice-messages"
      [careHubLink]="urls.getVoxiloMessagesSubpageUrl(msisdnHash())"
    >
      <qox-card asTile [currentState]="walk.state()">
        <qox-card-title card-title asTile [title]="t('TITLE')" cardLocation="HUB" />
        <div card-content class="card-centre">
          <span class="figure" aria-hidden="true">{{ walk.content() }}</span>
          <span class="sr-only">{{ t('SCREEN_READER', { voxiloUnreadMessages: walk.content() }) }}</span>
        </div>
        <care-card-error card-error asTile [optionalHttpErrorResponse]="walk.error()" />
      </qox-card>
    </a>
  `,
  styleUrl: './tile.scss',
})
export class VoxiloUnreadMessagesComponent {
  readonly msisdn = input.required<string>();
  readonly msisdnHash = input.required<string>();

  private readonly messagesStoreService = inject(MessagesStoreService);

  protected readonly t = injectTexts('VOXILO.HUB.MESSAGES');
  protected readonly urls = inject(DashboardUrlFactoryService);

  protected readonly walk = cardWalk({
    subject: () => (this.msisdn() ? messagesSubject(this.msisdn()) : undefined),
    load: () => this.messagesStoreService.getNumberOfNewMessages(toApiNumberIfValid(this.msisdn())),
  });
}
