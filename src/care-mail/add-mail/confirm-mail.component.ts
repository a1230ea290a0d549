import { afterNextRender, Component, inject, input, output } from '@angular/core';
import {
  AdobeTargetService,
  AriaSetFocusOnInitDirective,
  TrackerDirective,
  TrackingDirective,
} from '@front-end-library';
import { MailInOrderComponent } from '../mail-in-order.component';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-confirm-mail',
  imports: [AriaSetFocusOnInitDirective, MailInOrderComponent, TrackingDirective],
  template: `
    <div class="stack">
      <p qoxAriaSetFocusOnInit>{{ t('INTRO') }}</p>
      <care-mail-in-order [mail]="mail()">{{ t('CREATE_NEW_MAIL') }}</care-mail-in-order>
      <button type="button" class="button" qoxTracking trackingLabel="confirm" (click)="onConfirm.emit()">
        {{ t('CONFIRM_ORDER') }}
      </button>
      <button
        type="button"
        class="button button--secondary"
        qoxTracking
        trackingLabel="cancel"
        (click)="onCancel.emit()"
      >
        {{ t('CANCEL') }}
      </button>
    </div>
  `,
})
export class ConfirmMailComponent {
  readonly mail = input.required<string>();
  readonly onConfirm = output<void>();
  readonly onCancel = output<void>();

  protected readonly t = injectTexts('MAIL.ADD_MAIL.CONFIRM');

  constructor() {
    const adobeTargetService = inject(AdobeTargetService);
    const tracker = inject(TrackerDirective).qoxTracker;
    afterNextRender(() => adobeTargetService.triggerViewChange(`${tracker().category()}/add-mail-confirm`));
  }
}
