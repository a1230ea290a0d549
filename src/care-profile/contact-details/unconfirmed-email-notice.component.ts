import { Component, input, output } from '@angular/core';
import { VynIcon } from '@design-system';
import { TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Says that the e-mail address is not confirmed yet. All of it is the way to confirm it. */
@Component({
  selector: 'care-unconfirmed-email-notice',
  imports: [TrackingDirective, VynIcon],
  template: `
    <button
      class="light-box verbatim"
      type="button"
      qoxTracking
      trackingAction="link"
      trackingLabel="validate-email"
      (click)="validate.emit()"
    >
      <vyn-icon iconName="icon-information-circle" size="2" />
      <span>
        <span class="sr-only">{{ t('ARIA_HINT') }}</span>
        {{ t('EMAIL_NOT_VALIDATED_YET_1') }} {{ email() }} {{ t('EMAIL_NOT_VALIDATED_YET_2') }}
        <span class="link">{{ t('VALIDATE_EMAIL') }}</span>
      </span>
    </button>
  `,
  styles: `
    button {
      display: flex;
      gap: var(--space-2);
      width: 100%;
      margin-bottom: var(--space-4);
      color: var(--ink);
      font: var(--type-small);
      overflow-wrap: anywhere;
    }

    .link {
      display: block;
      margin-top: var(--space-1);
      font-weight: 600;
      text-decoration: underline;
    }

    :enabled .link {
      color: var(--text-link);
    }
  `,
})
export class UnconfirmedEmailNoticeComponent {
  readonly email = input<string>();
  readonly validate = output<void>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.VALIDATION');
}
