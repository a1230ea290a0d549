import { booleanAttribute, Component, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { onShown } from '../attention/on-shown';
import { CARD_PART, CardPartDirective } from './card-part.directive';

/** Says what can be changed here and offers to begin. */
@Component({
  selector: 'qox-card-process-start',
  template: `
    <p #message tabindex="-1">{{ messageText() }}</p>
    <ng-content />
    <button type="button" class="button" (click)="start()">{{ buttonText() }}</button>
  `,
  styleUrl: './card-step.scss',
  hostDirectives: [CARD_PART],
})
export class CardProcessStartComponent {
  readonly messageText = input<string | null>();
  readonly buttonText = input<string | null>();
  readonly focusFirstParagraph = input(false, { transform: booleanAttribute });
  readonly buttonClicked = output<void>();

  private readonly part = inject(CardPartDirective);
  private readonly message = viewChild.required<ElementRef<HTMLElement>>('message');

  constructor() {
    onShown(() => {
      if (this.focusFirstParagraph()) this.message().nativeElement.focus();
    });
  }

  protected start(): void {
    this.part.track('button', 'start');
    this.buttonClicked.emit();
  }
}
