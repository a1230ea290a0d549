import { DestroyRef, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, map, Observable, of, share, startWith, Subject, switchMap, tap, timer } from 'rxjs';
import { hasId, Lineup, LineupDraft } from '../lineups/store/lineup.service';

export const LineupEditState = {
  INITIALIZING: 'INITIALIZING',
  INITIALIZED: 'INITIALIZED',
  SAVING: 'SAVING',
  SAVED: 'SAVED',
  AUTOSAVING: 'AUTOSAVING',
  AUTOSAVE_SUCCESS: 'AUTOSAVE_SUCCESS',
  SAVE_SUCCESS: 'SAVE_SUCCESS',
  SAVE_ERROR: 'SAVE_ERROR',
} as const;
export type LineupEditState = (typeof LineupEditState)[keyof typeof LineupEditState];

const SHOW_SAVE_SUCCESS_DURATION_MS = 5000;

/** Saves the drafts of one line-up, and tells how the newest save stands. */
export class LineupSaver {
  /** Undefined until the first save. */
  readonly state = signal<LineupEditState | undefined>(undefined);
  /** When the last save succeeded. */
  readonly editTimestamp = signal<Date | undefined>(undefined);

  private readonly saves = new Subject<Observable<LineupEditState>>();
  /** Of a line-up that began without an id: the first save, which brings it. */
  private creation?: Observable<Lineup>;

  constructor(
    private readonly createOrUpdate: (draft: LineupDraft) => Observable<Lineup>,
    destroyRef: DestroyRef,
  ) {
    this.saves
      .pipe(
        switchMap((states) => states.pipe(catchError(() => of(LineupEditState.SAVE_ERROR)))),
        takeUntilDestroyed(destroyRef),
      )
      .subscribe((state) => this.state.set(state));
  }

  /** A draft without channels is not sent. */
  autoSaveDraft(draft: LineupDraft): void {
    if (draft.channelIds.length) this.save(draft, LineupEditState.AUTOSAVING, of(LineupEditState.AUTOSAVE_SUCCESS));
  }

  manualSaveDraft(draft: LineupDraft): void {
    const success = timer(SHOW_SAVE_SUCCESS_DURATION_MS).pipe(
      map(() => LineupEditState.SAVED),
      startWith(LineupEditState.SAVE_SUCCESS),
    );
    this.save(draft, LineupEditState.SAVING, success);
  }

  private save(draft: LineupDraft, running: LineupEditState, success: Observable<LineupEditState>): void {
    const outcome = hasId(draft) ? this.createOrUpdate(draft) : this.saveNewLineUp(draft);
    this.saves.next(
      outcome.pipe(
        tap(() => this.editTimestamp.set(new Date())),
        switchMap(() => success),
        startWith(running),
      ),
    );
  }

  /** It is created once. Later drafts wait for its id, and are sent even when the customer has left by then. */
  private saveNewLineUp(draft: LineupDraft): Observable<Lineup> {
    if (this.creation) {
      const { channelIds } = draft;
      return runOn(this.creation.pipe(switchMap((created) => this.createOrUpdate({ ...created, channelIds }))));
    }
    const creation = this.createOrUpdate(draft).pipe(
      tap({ next: (created) => (this.creation = of(created)), error: () => (this.creation = undefined) }),
    );
    return (this.creation = runOn(creation));
  }
}

/** Goes on when its listeners have gone. */
function runOn<Answer>(request: Observable<Answer>): Observable<Answer> {
  return request.pipe(share({ resetOnRefCountZero: false }));
}
