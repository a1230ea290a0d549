import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { CardCloseComponent } from './card-close.component';

const OUTCOMES = {
  success: { role: 'status', icon: 'icon-check-mark-2-circle', closeText: 'SUCCESS' },
  warning: { role: 'status', icon: 'icon-exclamation-mark-circle', closeText: 'WARNING' },
  error: { role: 'alert', icon: 'icon-exclamation-mark-circle', closeText: 'ERROR' },
  unavailable: { role: 'alert', icon: 'icon-exclamation-mark-circle', closeText: 'ERROR' },
  forbidden: { role: 'alert', icon: 'icon-lock', closeText: 'ERROR' },
} as const;

/** How a change or a load ended: icon, message and close icon. */
@Component({
  selector: 'qox-card-outcome',
  imports: [CardCloseComponent, TranslatePipe, VynIcon],
  template: `
    <div class="message" [attr.role]="outcome().role">
      <vyn-icon [iconName]="outcome().icon" size="3" aria-hidden="true" />
      <div class="text"><ng-content /></div>
    </div>
    @if (closable()) {
      <qox-card-close
        [label]="'SCREEN_READER.VALIDATION_STATUS.' + outcome().closeText + '.CLOSE' | translate"
        (closed)="closed.emit()"
      />
    }
  `,
  styleUrl: './card-outcome.component.scss',
  host: { '[attr.data-kind]': 'kind()' },
})
export class CardOutcomeComponent {
  readonly kind = input.required<keyof typeof OUTCOMES>();
  readonly closable = input(true, { transform: booleanAttribute });
  readonly closed = output<void>();

  protected readonly outcome = computed(() => OUTCOMES[this.kind()]);
}
