import { afterNextRender, Component, computed, input, signal } from '@angular/core';
import { VoxiloMessageBoxComponent } from './message-box.component';
import { VoxiloMessageModel, VoxiloMessageState } from './message.model';

@Component({
  selector: 'care-voxilo-message-list',
  imports: [VoxiloMessageBoxComponent],
  template: `
    <ul [class.archived]="isArchivedMessages()">
      @for (message of messages(); track message.id) {
        <li [animate.enter]="isComplete() ? 'arrives' : ''">
          <care-voxilo-message-box
            [msisdn]="msisdn()"
            [message]="message"
            [canPlay]="canPlay()"
            [canArchive]="canArchive()"
            [canDelete]="canDelete()"
          />
        </li>
      }
    </ul>
  `,
  styles: `
    li {
      border-radius: var(--radius-sheet);
      background: var(--sheet);
    }

    li + li {
      margin-top: var(--space-2);
    }

    ul:not(.archived) > .arrives {
      overflow: clip;
      interpolate-size: allow-keywords;
      animation: arrive var(--move);
    }

    @keyframes arrive {
      from {
        height: 0;
        margin-bottom: calc(-1 * var(--space-2));
      }
    }

    .archived > li + li {
      margin-top: 0;
      border-top: 1px solid var(--line);
      border-start-start-radius: 0;
      border-start-end-radius: 0;
    }

    .archived > li:not(:last-child) {
      border-end-start-radius: 0;
      border-end-end-radius: 0;
    }
  `,
})
export class VoxiloMessageListComponent {
  readonly messages = input.required<VoxiloMessageModel[]>();
  readonly msisdn = input.required<string>();
  readonly canPlay = input.required<boolean>();
  readonly canArchive = input.required<boolean>();
  readonly canDelete = input.required<boolean>();

  protected readonly isArchivedMessages = computed(() => this.messages().at(0)?.state === VoxiloMessageState.ARCHIVED);
  /** What comes later pushes the other rows down, gently: one of them may be under the customer's finger. */
  protected readonly isComplete = signal(false);

  constructor() {
    afterNextRender(() => this.isComplete.set(true));
  }
}
