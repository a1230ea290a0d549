import { Component, computed, inject, input, output } from '@angular/core';
import { CustomerModel, ProactiveHintModel, UrlBuilderService } from '@care-core';
import { VynIcon } from '@design-system';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { HintConsentService } from './hint-consent.service';

@Component({
  selector: 'kiv-proactive-hint',
  imports: [VynIcon],
  template: `
    @if (proactiveHint(); as hint) {
      <div class="hint">
        <div class="words">
          <h2 [hidden]="!title()">{{ title() }}</h2>
          <div [innerHTML]="hint.text"></div>
        </div>
        @if (hint.endpointUrl; as link) {
          <button class="button" type="button" (click)="onSubmit(link.value)">{{ link.label }}</button>
        }
        <button class="icon-button" type="button" [attr.aria-label]="t('CLOSE')" (click)="onClose()">
          <vyn-icon size="2" iconName="icon-close" />
        </button>
      </div>
    }
  `,
  styleUrl: './proactive-hint.component.scss',
})
export class ProactiveHintComponent {
  readonly customer = input<CustomerModel | null>();
  readonly proactiveHint = input<ProactiveHintModel>();
  readonly closed = output<void>();

  private readonly windowRef = inject(WindowRef);
  private readonly consent = inject(HintConsentService);
  private readonly urlBuilderService = inject(UrlBuilderService);

  protected readonly t = injectTexts('PROACTIVE_HINT');
  protected readonly title = computed(() => {
    const customer = this.customer();
    // By a function, so that a "$" in the name stays what it is.
    return customer && this.proactiveHint()?.title?.replace('{name}', () => customer.fullName ?? '');
  });

  protected onSubmit(address: string): void {
    this.windowRef.secureOpen(this.urlBuilderService.urlBuilder().withBaseUrl(address).buildUrl());
  }

  protected onClose(): void {
    this.consent.withdraw();
    this.closed.emit();
  }
}
