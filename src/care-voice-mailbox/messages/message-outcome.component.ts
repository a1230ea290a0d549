import { Component, input, output } from '@angular/core';
import { CloseIconComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { AriaSetFocusOnInitDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** How a change of messages ended, in white on green or red. */
@Component({
  selector: 'care-voxilo-message-outcome',
  imports: [CloseIconComponent, TranslatePipe, VynIcon],
  template: `
    @let isError = outcome() === 'ERROR';

    <vyn-icon size="3" [iconName]="isError ? 'icon-exclamation-mark-circle' : 'icon-check-mark-2-circle'" />
    <p [attr.role]="isError ? 'alert' : 'status'">{{ text() }}</p>
    <care-close-icon
      [screenReaderText]="'SCREEN_READER.VALIDATION_STATUS.' + outcome() + '.CLOSE' | translate"
      (onCloseButtonPressed)="closed.emit()"
    />
  `,
  styles: `
    :host {
      position: relative;
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--space-2) var(--space-3);
      padding: 14px 3.5rem var(--space-4) var(--space-4);
      border-radius: inherit;
      outline: 0;
      background: var(--ok);
      color: #fff;
      font: var(--type-strong);
    }

    :host(.error) {
      background: var(--error-strong);
    }

    /* On a phone it stands below the icon. */
    p:not(:empty) {
      flex: 1 1 16rem;
    }
  `,
  hostDirectives: [AriaSetFocusOnInitDirective],
  host: { '[class.error]': "outcome() === 'ERROR'" },
})
export class VoxiloMessageOutcomeComponent {
  readonly outcome = input.required<'SUCCESS' | 'ERROR'>();
  readonly text = input.required<string>();
  readonly closed = output<void>();
}
