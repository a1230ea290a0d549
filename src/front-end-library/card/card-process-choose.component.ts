import { Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CardCloseComponent } from './card-close.component';
import { CARD_PART, CardPartDirective } from './card-part.directive';

/** The step in which the customer says what he wants; its fields are the part's own content. */
@Component({
  selector: 'qox-card-process-choose',
  imports: [CardCloseComponent, TranslatePipe],
  template: `
    <qox-card-close [label]="'SHARED_FRONTEND.CARD.SCREEN_READER.CANCEL' | translate" (closed)="close()" />
    @if (firstParagraphText()) {
      <p>{{ firstParagraphText() }}</p>
    }
    <ng-content />
    <button type="button" class="button" (click)="next()">
      {{ optionalNextButtonText() || ('SHARED_FRONTEND.CARD.PROCESS_CHOOSE.NEXT_BUTTON' | translate) }}
    </button>
  `,
  styleUrl: './card-step.scss',
  hostDirectives: [CARD_PART],
})
export class CardProcessChooseComponent {
  readonly firstParagraphText = input<string | null>();
  readonly optionalNextButtonText = input<string | null>();
  readonly nextButtonClicked = output<void>();
  readonly closeButtonClicked = output<void>();

  private readonly part = inject(CardPartDirective);

  protected next(): void {
    this.part.track('button', 'next');
    this.nextButtonClicked.emit();
  }

  protected close(): void {
    this.part.track('button', 'close');
    this.closeButtonClicked.emit();
  }
}
