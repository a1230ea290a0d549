import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, input, linkedSignal } from '@angular/core';
import { AgentIconType, LinkTarget } from '@care-core';
import { IconName, VynIcon } from '@design-system';
import { TrackingDirective } from '@front-end-library';
import { AgentIconComponent } from '../badges/agent-icon.component';
import { HubLinkDirective } from './hub-link.directive';

/** One row in the links of a hub. */
@Component({
  selector: 'care-link',
  imports: [AgentIconComponent, HubLinkDirective, NgTemplateOutlet, TrackingDirective, VynIcon],
  templateUrl: './link.component.html',
  styleUrl: './link.component.scss',
})
export class LinkComponent {
  /** Without it, the parent listens to the row's clicks. */
  readonly link = input<LinkTarget | null>();
  readonly openInNewTab = input(false, { transform: booleanAttribute });
  readonly showLoader = input(false, { transform: booleanAttribute });
  readonly linkTitle = input<string | null>();
  readonly linkDescription = input<string | null>();
  readonly icon = input<IconName | null>();
  readonly showBadge = input(false, { transform: booleanAttribute });
  readonly badge = input<string | number | null>();
  readonly highlightBadge = input(false, { transform: booleanAttribute });
  readonly agentIconType = input<AgentIconType | null>();
  readonly trackingAction = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  readonly trackingLabel = input<string | null>();

  protected readonly isDisabled = computed(() => this.agentIconType() === 'NON_AGENT_ONLY');
  protected readonly spokenText = computed(() =>
    [this.linkTitle(), this.linkDescription()].filter(Boolean).join(' ; '),
  );
  /** Pages have loaders of their own, so the value that a row is made with doesn't count. */
  protected readonly asksForLoader = linkedSignal<boolean, boolean>({
    source: this.showLoader,
    computation: (showLoader, previous) => showLoader && !!previous,
  });
}
