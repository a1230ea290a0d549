import { Component, input, output } from '@angular/core';
import { VynIcon } from '@design-system';

/** The close icon in a card's corner. A link or a tappable card around it does not notice the click. */
@Component({
  selector: 'qox-card-close',
  imports: [VynIcon],
  template: `
    <button type="button" [attr.aria-label]="label()" (click)="close($event)">
      <vyn-icon iconName="icon-close" size="2" aria-hidden="true" />
    </button>
  `,
  styleUrl: './card-close.component.scss',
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
