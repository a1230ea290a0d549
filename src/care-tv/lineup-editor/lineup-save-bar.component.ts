/*
 * Turns one state into what the bar shows: a spinner, a result, or the bar with or without a time.
 * The parent supplies the state, but the bar works on a copy of its own, so that closing a message
 * needs no answer from the parent. Saving itself is left to the parent, which is merely told of
 * the click.
 */
import { Component, computed, ElementRef, inject, input, linkedSignal, output } from '@angular/core';
import { CareDatePipe } from '@care-core';
import { VynIcon, VynLoadingSpinner } from '@design-system';
import { TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { LineupEditState } from './lineup-saver';

/** At the foot of the editor: whether a save runs, how it ended, and when the last one succeeded. */
@Component({
  selector: 'care-lineup-save-bar',
  imports: [CareDatePipe, TrackingDirective, TranslatePipe, VynIcon, VynLoadingSpinner],
  templateUrl: './lineup-save-bar.component.html',
  styleUrl: './lineup-save-bar.component.scss',
  host: { tabindex: '-1', '[attr.data-state]': 'state()' },
})
export class LineupSaveBarComponent {
  readonly disabled = input(false);
  readonly detailsState = input.required<LineupEditState>();
  readonly lastEditedTimestamp = input<Date>();
  readonly saveButtonClicked = output<void>();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS');
  /**
   * Closing a message overwrites the copy with INITIALIZED while the input may still say
   * SAVE_ERROR. The next change of the input, such as to AUTOSAVING, takes over again.
   */
  protected readonly state = linkedSignal(this.detailsState);

  protected readonly showSpinner = this.isOneOf(LineupEditState.SAVING, LineupEditState.AUTOSAVING);
  protected readonly showSaveResult = this.isOneOf(LineupEditState.SAVE_SUCCESS, LineupEditState.SAVE_ERROR);
  protected readonly showTimestamp = this.isOneOf(LineupEditState.SAVED, LineupEditState.AUTOSAVE_SUCCESS);
  /**
   * True for INITIALIZED, SAVED and AUTOSAVE_SUCCESS. While the line-up is INITIALIZING none of
   * these four signals is true.
   */
  protected readonly showSaveBar = computed(() => this.showTimestamp() || this.state() === LineupEditState.INITIALIZED);

  protected onSaveButtonClicked(): void {
    // Comes before the event, while the button is still there to hand over the focus.
    this.catchFocus();
    this.saveButtonClicked.emit();
  }

  protected closeSaveMessage(): void {
    this.catchFocus();
    this.state.set(LineupEditState.INITIALIZED);
  }

  private isOneOf(...states: LineupEditState[]) {
    return computed(() => states.includes(this.state()));
  }

  /** The button that had the focus is gone once the bar has changed. */
  private catchFocus(): void {
    this.host.focus({ preventScroll: true });
  }
}
