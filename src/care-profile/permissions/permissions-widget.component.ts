import { Component, inject, input, linkedSignal } from '@angular/core';
import { PexaUrlFactoryService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker, SessionContext } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { injectWhitelistedAgentView } from '../whitelisted-agent-view';

/** Leads to the portal in which the customer grants and revokes access for others. */
@Component({
  selector: 'care-permissions-widget',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.ACCORDION" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <a
        button-section
        class="button"
        qoxTracking
        trackingAction="button"
        trackingLabel="manage-permissions"
        [attr.href]="permissionUrl()"
      >
        {{ t('BUTTON') }}
      </a>
      <qox-card-agent-info [title]="t('AGENT_INFO_TITLE')">{{ t('AGENT_INFO') }}</qox-card-agent-info>
    </qox-card>
  `,
})
export class PermissionsWidgetComponent {
  /** Its first value counts. */
  readonly sessionContext = input<SessionContext>();

  private readonly pexaUrlFactoryService = inject(PexaUrlFactoryService);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('PROFILE.PERMISSIONS.AUTHORISATIONS');
  protected readonly tracker = injectTracker('tile-manage-permissions', 'my-data');
  protected readonly agentView = injectWhitelistedAgentView();
  protected readonly permissionUrl = linkedSignal<SessionContext | undefined, string | undefined>({
    source: this.sessionContext,
    computation: (context, previous) =>
      previous?.value ?? (context && this.pexaUrlFactoryService.createPermissionUrl(context)),
  });
}
