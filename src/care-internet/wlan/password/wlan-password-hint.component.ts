/*
 * Turns the state of a form control into one line with an icon. The value and errors are captured
 * together each time the control emits, and the icon, the host class and the hiding from screen
 * readers are derived from that capture.
 */
import { Component, computed, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { FormControl } from '@angular/forms';
import { VynIcon } from '@design-system';
import { map, startWith, switchMap } from 'rxjs';

/** One rule of the password, met or not. Screen readers hear only what is still missing. */
@Component({
  selector: 'care-wlan-password-hint',
  imports: [VynIcon],
  template: `
    <vyn-icon size="2" [iconName]="isError() ? 'icon-close' : 'icon-check-mark'" />
    <span [attr.aria-hidden]="ariaHide() ?? (!!field()?.value && !isError())">{{ hintText() }}</span>
  `,
  styles: `
    :host {
      display: flex;
      align-items: start;
      gap: var(--space-2);
    }

    :host(.met) {
      color: var(--ok);
    }

    :host(.unmet) {
      color: var(--text-quiet);
    }
  `,
  host: { '[class]': "isError() ? 'unmet' : 'met'" },
})
export class WlanPasswordHintComponent {
  readonly hintText = input.required<string>();
  readonly control = input.required<FormControl<string>>();
  readonly validationError = input('');
  readonly forceShowError = input(false);
  readonly ariaHide = input<boolean>();

  /**
   * The errors of a control are no signal, so they are read along with each value. startWith gives
   * the state before any typing, and switchMap leaves the old control when another is bound.
   */
  protected readonly field = toSignal(
    toObservable(this.control).pipe(
      switchMap((control) =>
        control.valueChanges.pipe(
          startWith(control.value),
          map((value) => ({ value, errors: control.errors })),
        ),
      ),
    ),
  );
  /**
   * Before the first capture a rule counts as met unless forceShowError is set.
   */
  protected readonly isError = computed(
    () => this.forceShowError() || !!this.field()?.errors?.[this.validationError()],
  );
}
