/*
 * Offers editing, renaming and deleting as radio buttons and passes the choice on when the
 * customer confirms. The form control holds the choice and, with its required validator, decides
 * whether the hint about a missing choice appears. Nothing is carried out here: the surrounding
 * card acts on the emitted type.
 */
import { Component, input, output } from '@angular/core';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { FieldHintComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { AriaSetFocusOnInitDirective, CardButtonComponent, injectTracker, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { Lineup } from './store/lineup.service';

/**
 * The members are numbers from 0, so EDIT_LINEUP is falsy. Compare a choice with null and don't
 * test whether it is truthy.
 */
export enum LineUpManageType {
  EDIT_LINEUP,
  RENAME_LINEUP,
  DELETE_LINEUP,
}

const MANAGETYPE_TRACKINGLABEL_MAP = {
  [LineUpManageType.EDIT_LINEUP]: 'next:modify',
  [LineUpManageType.RENAME_LINEUP]: 'next:rename',
  [LineUpManageType.DELETE_LINEUP]: 'next:delete',
};

/** Asks what shall happen to a line-up. */
@Component({
  selector: 'care-lineup-card-manage',
  imports: [
    AriaSetFocusOnInitDirective,
    CardButtonComponent,
    FieldHintComponent,
    ReactiveFormsModule,
    TrackingDirective,
    TranslatePipe,
    VynIcon,
  ],
  template: `
    <p qoxAriaSetFocusOnInit qoxTracking trackingMode="view" trackingLabel="show-selection">
      {{ t('LINEUP_CARD.MANAGE_INFO') }}
    </p>
    <div class="input-field" [class.invalid]="isMarked()">
      <div class="segments" role="radiogroup" [attr.aria-label]="t('LINEUP_CARD.MANAGE_INFO')">
        @for (choice of choices; track choice.type) {
          <label>
            <input type="radio" [name]="'manage-' + lineup().id" [value]="choice.type" [formControl]="manageType" />
            <vyn-icon size="2" [iconName]="choice.icon" />
            {{ t(choice.text) }}
          </label>
        }
      </div>
      @if (isMarked()) {
        <care-field-hint role="alert">{{ t('VALIDATION.ERROR_SELECTION_REQUIRED') }}</care-field-hint>
      }
    </div>
    <qox-card-button
      [buttonText]="'PROFILE.CONTACT_DETAILS.USE_CASE.BUTTON.NEXT' | translate"
      (onButtonClick)="confirmSelection()"
    />
  `,
  styleUrl: './lineup-card-manage.component.scss',
  host: { class: 'stack' },
})
export class LineupCardManageComponent {
  readonly lineup = input.required<Lineup>();
  readonly submitButtonClicked = output<LineUpManageType | null>();

  private readonly tracker = injectTracker('tile-tv-lineup', 'lineups');

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS');
  /**
   * Null stands for no choice yet. The required validator rejects null but accepts 0, so
   * EDIT_LINEUP is a valid choice.
   */
  protected readonly manageType = new FormControl<LineUpManageType | null>(null, Validators.required);
  protected readonly choices = [
    { type: LineUpManageType.EDIT_LINEUP, icon: 'icon-edit', text: 'LINEUP_CARD.EDIT_LINEUP' },
    { type: LineUpManageType.RENAME_LINEUP, icon: 'icon-rename', text: 'LINEUP_CARD.RENAME_LINEUP' },
    { type: LineUpManageType.DELETE_LINEUP, icon: 'icon-bin', text: 'LINEUP_CARD.DELETE_LINEUP' },
  ] as const;

  /**
   * Invalid alone is not enough: the control is so from the start, and the hint would greet the
   * customer before any choice could be made.
   */
  protected isMarked(): boolean {
    return this.manageType.invalid && this.manageType.touched;
  }

  protected confirmSelection(): void {
    const type = this.manageType.value;
    // Without this, a click on the button with nothing chosen could leave the control untouched
    // and the hint hidden.
    this.manageType.markAsTouched();
    this.tracker.track('button', type === null ? undefined : MANAGETYPE_TRACKINGLABEL_MAP[type]);
    // Null is emitted as well. The line-up card has no branch for it, so the customer stays at
    // this step and sees the hint.
    this.submitButtonClicked.emit(type);
  }
}
