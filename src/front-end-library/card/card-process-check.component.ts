import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CARD_PART, CardPartDirective } from './card-part.directive';

/** Shows the order once more before it is sent. */
@Component({
  selector: 'qox-card-process-check',
  imports: [TranslatePipe],
  template: `
    @if (showOrderText()) {
      <p>{{ 'SHARED_FRONTEND.CARD.PROCESS_CHECK.ORDER' | translate }}</p>
    }
    <ng-content />
    <button type="button" class="button" (click)="confirm()">
      {{ optionalConfirmButtonText() || ('SHARED_FRONTEND.CARD.PROCESS_CHECK.CONFIRM_BUTTON' | translate) }}
    </button>
    <button type="button" class="button button--secondary" (click)="back()">
      {{ optionalBackButtonText() || ('SHARED_FRONTEND.CARD.PROCESS_CHECK.BACK_BUTTON' | translate) }}
    </button>
  `,
  styleUrl: './card-step.scss',
  hostDirectives: [CARD_PART],
})
export class CardProcessCheckComponent {
  readonly showOrderText = input(true, { transform: booleanAttribute });
  readonly optionalConfirmButtonText = input<string | null>();
  readonly optionalBackButtonText = input<string | null>();
  readonly confirmButtonClicked = output<void>();
  readonly backButtonClicked = output<void>();

  private readonly part = inject(CardPartDirective);

  protected confirm(): void {
    this.part.track('button', 'confirm');
    this.confirmButtonClicked.emit();
  }

  protected back(): void {
    this.part.track('button', 'back');
    this.backButtonClicked.emit();
  }
}
