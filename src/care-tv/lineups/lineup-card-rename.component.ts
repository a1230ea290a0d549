/*
 * Provides the name form for renaming as well as for creating a line-up. It starts with the
 * current name, checks each entry against the other line-ups of the account, and emits a name once
 * it is valid. Sending it is the parent's task.
 */
import { _IdGenerator } from '@angular/cdk/a11y';
import { Component, inject, input, OnInit, output } from '@angular/core';
import { AbstractControl, FormControl, ReactiveFormsModule, ValidationErrors } from '@angular/forms';
import { getValidationClass, sideAnswer } from '@care-core';
import { VynIcon } from '@design-system';
import { AriaSetFocusOnInitDirective, CardButtonComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, map } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { LineupStoreService } from './store/lineup-store.service';

/** Asks for a name that no other line-up of the account has. */
@Component({
  selector: 'care-lineup-card-rename',
  imports: [AriaSetFocusOnInitDirective, CardButtonComponent, ReactiveFormsModule, TranslatePipe, VynIcon],
  templateUrl: './lineup-card-rename.component.html',
  host: { class: 'stack' },
})
export class LineupCardRenameComponent implements OnInit {
  readonly accountNumber = input.required<string>();
  readonly lineupCurrentName = input('');
  readonly submitButtonKey = input('SHARED_FRONTEND.SAVE');
  readonly submitButtonClicked = output<string>();

  private readonly lineUpStoreService = inject(LineupStoreService);
  /**
   * Line-ups that are still awaited count too, so their names are taken before the list shows
   * them. Both answers are needed before the joined list exists.
   */
  private readonly lineups = sideAnswer(this.accountNumber, (accountNumber) =>
    combineLatest([
      this.lineUpStoreService.getLineUpList(accountNumber),
      this.lineUpStoreService.getAwaitedLineUps(accountNumber),
    ]).pipe(map((lists) => lists.flat())),
  );

  protected readonly LINEUP_NAME_MAX_LENGTH = 25;
  protected readonly getValidationClass = getValidationClass;
  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS');
  protected readonly id = inject(_IdGenerator).getId('line-up-name-');
  /**
   * The validators run as soon as the control is built, so the input for the current name must be
   * declared above it.
   */
  protected readonly lineUpName = new FormControl('', {
    nonNullable: true,
    validators: [requireName, (control) => this.validateUniqueName(control)],
  });

  ngOnInit(): void {
    // The input has no value before this hook. Setting the value from code leaves the control
    // pristine, so a form that opens with an empty name shows no error yet.
    this.lineUpName.setValue(this.lineupCurrentName());
  }

  protected isMarked(): boolean {
    return this.lineUpName.invalid && (this.lineUpName.dirty || this.lineUpName.touched);
  }

  protected renameLineUp(): void {
    // Another card may have taken the name since it was typed.
    this.lineUpName.updateValueAndValidity();
    if (this.lineUpName.valid) this.submitButtonClicked.emit(this.lineUpName.value);
    else this.lineUpName.markAsDirty();
  }

  private validateUniqueName({ value }: AbstractControl<string>): ValidationErrors | null {
    const isSame = (name: string | undefined) => name?.toLowerCase() === value.toLowerCase();
    // Case is ignored, and the line-up's own name is free. With the current name "News" and
    // another line-up "Sport", "NEWS" passes and "sport" is refused. As long as the lists are
    // unknown, no name counts as taken.
    const isTaken = !isSame(this.lineupCurrentName()) && this.lineups()?.some(({ name }) => isSame(name));
    return isTaken ? { duplicateName: { value } } : null;
  }
}

/** Blanks alone are no name. */
const requireName = ({ value }: AbstractControl<string>): ValidationErrors | null =>
  value.trim() ? null : { required: true };
