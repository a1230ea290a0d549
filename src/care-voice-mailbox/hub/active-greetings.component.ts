import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { greetingWalk } from '../greetings/greeting-walk';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-voxilo-active-greetings',
  imports: [CARD_KIT],
  template: `
    <a
      qoxTracking
      trackingLocation="tile-active-greeting"
      trackingProductCategory="voxilo-hub"
      trackingLabel="go-to-greetings"
      [careHubLink]="urls.getVoxiloGreetingsSubpageUrl(msisdnHash())"
    >
      <qox-card asTile [currentState]="walk.state()">
        <qox-card-title
          card-title
          asTile
          [title]="t(greetings().length > 1 ? 'TITLE_PLURAL' : 'TITLE_SINGULAR')"
          cardLocation="HUB"
        />
        <div card-content class="card-centre">
          <vyn-icon class="hidden-md-up" iconName="icon-microphone-filled" size="3" aria-hidden="true" />
          <vyn-icon class="hidden-sm-down" iconName="icon-microphone-filled" size="5" aria-hidden="true" />
          @if (greetings().length) {
            <p class="names">{{ greetings().join(', ') }}</p>
          }
        </div>
        <care-card-error card-error asTile [optionalHttpErrorResponse]="walk.content()?.error" />
      </qox-card>
    </a>
  `,
  styleUrl: './tile.scss',
})
export class VoxiloActiveGreetingsComponent {
  readonly msisdn = input.required<string>();
  readonly msisdnHash = input.required<string>();

  protected readonly t = injectTexts('VOXILO.GREETINGS');
  protected readonly urls = inject(DashboardUrlFactoryService);
  protected readonly walk = greetingWalk(this.msisdn);

  protected readonly greetings = computed(() => {
    const settings = this.walk.content()?.data;
    const international = settings?.internationalGreeting?.active ? 'INTERNATIONAL' : undefined;
    return ([settings?.getActiveGreetingType(), international] as const)
      .filter((type) => type !== undefined)
      .map((type) => this.t(`${type}.TEXT`));
  });
}
