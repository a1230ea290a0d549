import { Component, computed, inject, input } from '@angular/core';
import { CareDatePipe, injectAgentView, injectIsSme, PortalUrlFactoryService } from '@care-core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { cardWalk, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { RetentionService } from './retention.service';

/** Leads to the shop when the line is due for a new phone, and otherwise says when it will be. */
@Component({
  selector: 'care-retention',
  imports: [CARD_KIT, CareDatePipe, CollapsibleComponent, TranslatePipe],
  templateUrl: './retention.component.html',
})
export class RetentionComponent {
  readonly bundleIntegrationId = input.required<string>();

  private readonly retentionService = inject(RetentionService);
  private readonly urls = inject(PortalUrlFactoryService);
  private readonly windowRef = inject(WindowRef);
  private readonly isSmeCustomer = injectIsSme();

  protected readonly t = injectTexts('SUBSCRIPTION.RETENTION');
  protected readonly tracker = injectTracker('tile-new-mobile-phone', 'subscription');
  protected readonly agentView = injectAgentView();

  protected readonly walk = cardWalk({
    subject: () => this.bundleIntegrationId() || undefined,
    load: (id) => this.retentionService.getRetentionDetails(id),
  });

  protected readonly isPossibleNow = computed(() => this.walk.content()?.retentionTrafficLight === 'GREEN');

  protected goToSubscriptionRetention(): void {
    const isSme = this.isSmeCustomer();
    if (isSme !== undefined) this.windowRef.secureOpen(this.urls.getSubscriptionRetentionDeviceUrl(isSme), '_self');
  }
}
