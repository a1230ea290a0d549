import { Component, computed, inject } from '@angular/core';
import { HomescreenUrlFactoryService, injectSessionContext, injectVcn } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

/** Leads to the portal's page on the discount for having several products. */
@Component({
  selector: 'care-quadra-package',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <a
        button-section
        class="button"
        role="button"
        qoxTracking
        trackingAction="button"
        trackingLabel="quadra-benefit"
        [class.disabled]="!manageQuadraUrl()"
        [attr.aria-disabled]="!manageQuadraUrl()"
        [attr.href]="manageQuadraUrl()"
      >
        {{ t('MANAGE_QUADRA') }}
      </a>
    </qox-card>
  `,
})
export class QuadraPackageComponent {
  private readonly urls = inject(HomescreenUrlFactoryService);
  private readonly context = injectSessionContext();
  private readonly vcn = injectVcn();

  protected readonly t = injectTexts('SUBSCRIPTION.QUADRA');
  protected readonly tracker = injectTracker('tile-quadra-benefit', 'subscription');
  protected readonly manageQuadraUrl = computed(() => {
    const [context, vcn] = [this.context(), this.vcn()];
    return context && vcn ? this.urls.createManageQuadraUrl(context, vcn) : undefined;
  });
}
