import { Component, inject, input } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { ButtonCardComponent, CollapsibleComponent } from '@care-ui';
import { injectTracker, TrackerDirective, TrackingDirective, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { WebmailUrlFactoryService } from '../webmail-url-factory.service';

@Component({
  selector: 'care-mail-client-setup-assistant',
  imports: [ButtonCardComponent, CollapsibleComponent, TrackerDirective, TrackingDirective, TranslatePipe],
  templateUrl: './mail-client-setup-assistant.component.html',
})
export class MailClientSetupAssistantComponent {
  readonly migrated = input(false);

  private readonly windowRef = inject(WindowRef);
  private readonly portalUrls = inject(MailUrlFactoryService);
  private readonly webmailUrls = inject(WebmailUrlFactoryService);

  protected readonly t = injectTexts('HELP_SUBPAGE.CLIENT_SETUP');
  protected readonly tracker = injectTracker('tile-e-mail-setup', 'e-mail-setup');

  protected goToGuide(): void {
    this.windowRef.secureOpen(this.webmailUrls.getSetupGuideUrl(), '_blank');
  }

  protected resetPassword(): void {
    const url = this.migrated()
      ? this.webmailUrls.getWebmailPasswordResetUrl()
      : this.portalUrls.createMailPasswordResetUrl();
    this.windowRef.secureOpen(url, '_blank');
  }
}
