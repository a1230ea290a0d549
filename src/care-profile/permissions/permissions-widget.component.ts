/*
 * Shows a card that links to the permission portal. The link's address is built from the session
 * context as soon as there is one, and is then kept for as long as the component lives. Texts and
 * the agent view come from shared helpers and go straight to the template.
 */
import { Component, inject, input, linkedSignal } from '@angular/core';
import { PexaUrlFactoryService } from '@care-core';
import { AgentInfoComponent, LinkCardComponent } from '@care-ui';
import { SessionContext } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { injectWhitelistedAgentView } from '../whitelisted-agent-view';

/** Leads to the portal in which the customer grants and revokes access for others. */
@Component({
  selector: 'care-permissions-widget',
  imports: [AgentInfoComponent, LinkCardComponent],
  template: `
    <care-link-card
      trackingLocation="tile-manage-permissions"
      trackingCategory="my-data"
      trackingLabel="manage-permissions"
      [agentView]="agentView()"
      cardLocation="ACCORDION"
      [cardTitle]="t('TITLE')"
      [linkText]="t('BUTTON')"
      [address]="permissionUrl()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-agent-info [heading]="t('AGENT_INFO_TITLE')" [message]="t('AGENT_INFO')" />
    </care-link-card>
  `,
})
export class PermissionsWidgetComponent {
  /** Its first value counts. */
  readonly sessionContext = input<SessionContext>();

  private readonly pexaUrlFactoryService = inject(PexaUrlFactoryService);

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.AUTHORISATIONS');
  protected readonly agentView = injectWhitelistedAgentView();
  protected readonly permissionUrl = linkedSignal<SessionContext | undefined, string | undefined>({
    source: this.sessionContext,
    // The previous address wins, so later contexts change nothing. While the context is undefined
    // the result is undefined as well, and the computation runs again once a context arrives.
    computation: (context, previous) =>
      previous?.value ?? (context && this.pexaUrlFactoryService.createPermissionUrl(context)),
  });
}
