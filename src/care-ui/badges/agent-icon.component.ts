/*
 * Shows a call-centre icon with projected text beside it, and a small cancel mark over the icon
 * for NON_AGENT_ONLY. The host's parent element decides, once at the start, whether the text is
 * left out.
 */
import { Component, ElementRef, inject, input, OnInit } from '@angular/core';
import { AgentIconType } from '@care-core';
import { VynIcon } from '@design-system';

/** Marks what only agents may use, or, crossed, what they may not. Inside a button it stands alone. */
@Component({
  selector: 'care-agent-icon',
  imports: [VynIcon],
  template: `
    <span class="badge">
      <vyn-icon iconName="icon-call-centre" size="3" />
      @if (agentIconType() === 'NON_AGENT_ONLY') {
        <span class="marker"><i class="icon icon-cancel" aria-hidden="true"></i></span>
      }
    </span>
    @if (!isButton) {
      <span class="label"><ng-content /></span>
    }
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: var(--space-4);
    }

    .badge {
      position: relative;
      display: flex;
    }

    .marker {
      position: absolute;
      top: -5px;
      right: -8px;
      display: grid;
      place-items: center;
      width: 18px;
      height: 18px;
      border-radius: var(--radius-round);
      background: var(--highlight);
      color: var(--ink);
      font-size: 12px;
    }

    .label {
      flex: 1;
      min-width: 0;
    }
  `,
})
export class AgentIconComponent implements OnInit {
  /**
   * Any other value, null included, leaves the icon unmarked.
   */
  readonly agentIconType = input<AgentIconType | null>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected isButton = false;

  ngOnInit(): void {
    // Checks the direct parent only, and only once: with a wrapper in between, or a class added
    // later, the label stays. Without a parent the result is false.
    this.isButton = !!this.element.parentElement?.classList.contains('button');
  }
}
