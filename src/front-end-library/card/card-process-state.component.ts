import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { onShown } from '../attention/on-shown';
import { CardOutcomeComponent } from './card-outcome.component';
import { CARD_PART, CardPartDirective } from './card-part.directive';
import { CardState } from './card-state';

/** Says that a change succeeded, or succeeded with a reservation. */
@Component({
  selector: 'qox-card-process-state',
  imports: [CardOutcomeComponent],
  template: `
    <qox-card-outcome [kind]="kind()" [closable]="!hideCloseIcon()" (closed)="close()">
      @if (processMessage(); as message) {
        <p [innerHTML]="message"></p>
      }
      <ng-content />
    </qox-card-outcome>
  `,
  hostDirectives: [CARD_PART],
})
export class CardProcessStateComponent {
  /** Markup, which the framework cleans. */
  readonly processMessage = input<string | null>();
  readonly hideCloseIcon = input(false, { transform: booleanAttribute });
  readonly onClose = output<void>();

  private readonly part = inject(CardPartDirective);
  protected readonly kind = computed(() => (this.part.state() === CardState.PROCESS_WARNING ? 'warning' : 'success'));

  constructor() {
    onShown(() => this.part.track('view', this.kind()));
  }

  protected close(): void {
    this.part.track('button', 'close');
    this.onClose.emit();
  }
}
