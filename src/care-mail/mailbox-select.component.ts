/*
 * Lets the customer pick one of several mailboxes by address. The pick goes into a two-way model,
 * which in turn marks the matching option, and an error message turns the field invalid.
 */
import { Component, input, model } from '@angular/core';
import { VynSelect, VynSelectOption } from '@design-system';
import { MailboxModel } from './messaging-service/messaging-service.model';

@Component({
  selector: 'care-mailbox-select',
  imports: [VynSelect, VynSelectOption],
  template: `
    <vyn-select
      [placeholder]="placeholder()"
      [srHint]="label()"
      [valid]="errorMessage() ? false : undefined"
      [validationMessage]="errorMessage()"
      [changeCallback]="pick"
    >
      @for (mailbox of mailboxes(); track mailbox.mailboxId) {
        <vyn-select-option [value]="mailbox.mailboxId" [selected]="mailbox.mailboxId === selected()">
          {{ mailbox.mailboxId }}
        </vyn-select-option>
      }
    </vyn-select>
  `,
  styles: ':host { display: block; min-width: 0; }',
})
export class MailboxSelectComponent {
  readonly mailboxes = input.required<MailboxModel[]>();
  /** The spoken name. */
  readonly label = input.required<string>();
  readonly placeholder = input.required<string>();
  readonly errorMessage = input<string>();
  readonly selected = model<string>();

  /**
   * The select reports an array, of which the first value counts; an empty array sets undefined.
   * As an arrow function it keeps its `this` when the select calls it.
   */
  protected readonly pick = ([address]: string[]) => this.selected.set(address);
}
