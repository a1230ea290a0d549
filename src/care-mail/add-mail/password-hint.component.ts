import { Component, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { AbstractControl } from '@angular/forms';
import { VynIcon } from '@design-system';
import { switchMap } from 'rxjs';
import { injectTexts } from '../texts/texts';

/** One criterion for a password, and whether it is met. */
@Component({
  selector: 'care-password-hint',
  imports: [VynIcon],
  template: `
    <vyn-icon size="2" [iconName]="hasError() ? 'icon-close' : 'icon-check-mark'" />
    <span [attr.aria-hidden]="ariaHide() || null">{{ hintText() }}</span>
    <span class="sr-only" lang="de">{{ t(hasError() ? 'UNMET' : 'MET') }}</span>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
      margin-top: var(--space-1);
    }

    :host(.met) {
      color: var(--ok);
    }
  `,
  host: { '[class.met]': '!hasError()' },
})
export class PasswordHintComponent {
  readonly control = input.required<AbstractControl>();
  /** The control's error that means "not met". */
  readonly validationError = input.required<string>();
  readonly hintText = input.required<string>();
  /** When given, it decides alone. */
  readonly errorCriterion = input<boolean>();
  readonly ariaHide = input(false);

  private readonly lastEvent = toSignal(toObservable(this.control).pipe(switchMap(({ events }) => events)));

  protected readonly t = injectTexts('PASSWORD_CRITERIA');

  protected hasError(): boolean {
    this.lastEvent();
    return this.errorCriterion() ?? this.control().hasError(this.validationError());
  }
}
