import { Component, CUSTOM_ELEMENTS_SCHEMA, input, output } from '@angular/core';

/** The close icon in a card's corner. A link or a tappable card around it does not notice the click. */
@Component({
  selector: 'qox-card-close',
  template: `
    <button type="button" [attr.aria-label]="label()" (click)="close($event)">
      <vyn-icon icon-name="icon-close" size="2" aria-hidden="true" />
    </button>
  `,
  styleUrl: './card-close.component.scss',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class CardCloseComponent {
  readonly label = input.required<string>();
  readonly closed = output<void>();

  protected close(event: Event): void {
    event.preventDefault();
    event.stopPropagation();
    this.closed.emit();
  }
}
