/*
 * Offers a link for the document and one for each attachment, and sends both kinds through
 * `openDocument`. The main link needs an address and a text key, so a media type that
 * `buildDocumentModel` does not know gets none. The controls are buttons with the role of a link,
 * because a service opens the address and not the browser's own navigation.
 */
import { Component, inject, input } from '@angular/core';
import { DocumentService } from '@app-shell';
import { VynIcon } from '@design-system';
import { injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { ActivityDocument } from './activity-document';

/** Opens a letter or an e-mail, and its attachments, as PDF. */
@Component({
  selector: 'care-activities-box-communication',
  imports: [TranslatePipe, VynIcon],
  template: `
    @let sent = orderDocument();
    @if (sent.url && sent.urlText) {
      <button type="button" role="link" class="text-link" (click)="openDocument(sent.url, sent.mediaType)">
        {{ sent.urlText | translate }}
      </button>
    }
    @if (sent.attachments?.length) {
      <hr aria-hidden="true" />
    }
    @for (attachment of sent.attachments; track $index) {
      <button
        type="button"
        role="link"
        class="text-link"
        [attr.aria-label]="attachment.subject + ' ' + t('DOWNLOAD_DOCUMENT')"
        (click)="openDocument(attachment.url, 'attachment')"
      >
        <vyn-icon size="2" [iconName]="attachment.icon" />
        {{ attachment.subject }}
      </button>
    }
  `,
})
export class ActivitiesBoxCommunicationComponent {
  readonly orderDocument = input.required<ActivityDocument>();

  private readonly documentService = inject(DocumentService);
  private readonly tracker = injectTracker('activities', 'activities-documents');
  protected readonly t = injectTexts('ACTIVITIES.ARIA_LABEL');

  /**
   * The label is the media type for the document itself, such as `letter`, and the word
   * `attachment` for whatever hangs on it.
   */
  protected openDocument(url: string, trackingLabel: string): void {
    this.tracker.track('link', trackingLabel);
    this.documentService.openDocument(url, true);
  }
}
