import { booleanAttribute, Component, inject, input } from '@angular/core';
import { PortalUrlFactoryService } from '@care-core';
import { HubLinkDirective } from '@care-ui';
import { VynAccordion, VynAccordionItem, VynAccordionItemBody, VynAccordionItemHeader } from '@design-system';
import { injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { trackingLocationOf } from './greeting-card';
import { PersonalGreetingType } from './greeting.model';

/** Greetings are recorded by phone; this says how. */
@Component({
  selector: 'care-voxilo-record-greeting-instructions',
  imports: [HubLinkDirective, VynAccordion, VynAccordionItem, VynAccordionItemBody, VynAccordionItemHeader],
  template: `
    <vyn-accordion arrowPosition="left">
      <vyn-accordion-item>
        <vyn-accordion-item-header role="heading" aria-level="3">
          {{ t('RECORDING.TUTORIAL_TEASER') }}
        </vyn-accordion-item-header>
        <vyn-accordion-item-body>
          <div aria-live="polite">
            <ul class="bullet-list">
              <li [innerHTML]="t('RECORDING.TUTORIAL_LINE_1', { keyNumber: '<strong>1</strong>' })"></li>
              <li>{{ t('RECORDING.TUTORIAL_LINE_2') }}</li>
            </ul>
            <a class="text-link text-link--between" [careHubLink]="openTutorialInNewWindow">{{
              t('RECORDING.TUTORIAL_LINK_TEXT')
            }}</a>
            @if (showRefreshHint()) {
              <h4 class="paragraph">{{ t('RECORDED.TITLE') }}</h4>
              <p>{{ t('RECORDED.DESCRIPTION') }}</p>
            }
          </div>
        </vyn-accordion-item-body>
      </vyn-accordion-item>
    </vyn-accordion>
  `,
  styleUrl: './greeting.scss',
})
export class VoxiloRecordGreetingInstructionsComponent {
  readonly greetingType = input.required<PersonalGreetingType>();
  readonly showRefreshHint = input(false, { transform: booleanAttribute });

  private readonly urls = inject(PortalUrlFactoryService);
  private readonly windowRef = inject(WindowRef);
  private readonly tracker = injectTracker(() => trackingLocationOf(this.greetingType()), 'greetings');

  protected readonly t = injectTexts('VOXILO.GREETINGS');

  protected readonly openTutorialInNewWindow = () => {
    this.tracker.track('link', 'voxilo-help-page');
    this.windowRef.secureOpen(this.urls.createVoxiloActivationHelpUrl(), '_blank');
  };
}
