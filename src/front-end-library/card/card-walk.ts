import { HttpErrorResponse } from '@angular/common/http';
import {
  computed,
  DestroyRef,
  effect,
  inject,
  Injectable,
  linkedSignal,
  signal,
  untracked,
  WritableSignal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { BehaviorSubject, defer, finalize, first, Observable, Subject, switchMap, takeUntil, throwIfEmpty } from 'rxjs';
import { SESSION_END } from '../access/session-end';
import { CardState, getProcessErrorState } from './card-state';

export interface CardWalkOptions<Content> {
  /** An id or a number. The card waits while it is undefined; with another one it starts anew. */
  subject: () => string | undefined;
  /** One answer, or a store's stream. With `again` the customer has asked for a new load. */
  load?: (subject: string, again: boolean) => Observable<Content>;
  /** Where the card stands while nothing is under way; DEFAULT unless given. May read signals. */
  rest?: (content: Content) => CardState;
}

/** `done` and `failed` are called only while the card lives and shows the same subject. */
interface CardRequest<Answer> {
  /** Not called for a refused press. Its first value is the answer. */
  send: () => Observable<Answer>;
  spinner?: boolean;
  done?: (answer: Answer) => void;
  failed?: (error: HttpErrorResponse) => void;
}

interface CardOrder<Content, Answer> extends CardRequest<Answer> {
  update?: (content: Content, answer: Answer) => Content;
}

interface CardQuestion<Answer> extends CardRequest<Answer> {
  errorState?: CardState;
}

/** The walk that cards share: load, show, go through steps, order, and after an error load again. */
export function cardWalk<Content = undefined>(options: CardWalkOptions<Content>): CardWalk<Content> {
  return new CardWalk(options);
}

/** What was loaded and where the customer stands are two things: neither ever overwrites the other. */
export class CardWalk<Content> {
  readonly state = computed(() => this.place().state);
  /** Of the load, order or question whose failure the card shows. */
  readonly error = computed(() => this.place().error);
  /** Missing while the card loads and after a failed load. */
  readonly content = computed(() => (this.shownLoadFailure() ? undefined : this.visit().load().answer()?.content));
  /** An order or a question is under way. */
  readonly isBusy = computed(() => !!this.visit().running());
  /** The customer came back to rest by a close or a reload; for `focusFirstParagraph`. */
  readonly hasReturned = computed(() => this.visit().round() > 0);

  private readonly orders = inject(OrdersUnderWay);
  private readonly destroyRef = inject(DestroyRef);
  private readonly subject = computed(() => this.options.subject());
  private readonly visit = computed(() => new Visit<Content>(this.subject()));

  private readonly isLoaded = computed(() => {
    const { subject, load } = this.visit();
    return this.options.load ? !!load().answer() : subject !== undefined;
  });

  /** A stream that fails late lets the customer learn first how his order ended. */
  private readonly shownLoadFailure = computed(() => {
    const { load, step } = this.visit();
    return this.isBusy() || isOutcome(step()) ? undefined : load().failure();
  });

  private readonly place = computed((): Place => {
    const step = this.visit().step();
    const failure = this.shownLoadFailure();
    if (failure) return failure;
    if (!this.isLoaded() && !isOutcome(step)) return { state: CardState.INITIAL_LOADING };
    return step ?? { state: this.options.rest?.(this.content() as Content) ?? CardState.DEFAULT };
  });

  constructor(private readonly options: CardWalkOptions<Content>) {
    effect((onCleanup) => {
      const { subject, load } = this.visit();
      const current = load();
      const loading = untracked(() => this.startLoad(subject, current));
      onCleanup(() => loading?.unsubscribe());
    });
    effect((onCleanup) => {
      const visit = this.visit();
      onCleanup(() => visit.endQuestion());
    });
  }

  /** Shows a step of the kit. */
  goTo(state: CardState): void {
    this.visit().endQuestion();
    this.visit().step.set({ state });
  }

  /** For steps that the kit doesn't have. It is `start` again after a close, a reload and with another subject. */
  ownStep<Step>(start: Step): WritableSignal<Step> {
    return linkedSignal({ source: () => this.visit().round(), computation: () => start });
  }

  /** Changes something. It runs on when the customer leaves, and whoever loads its subject waits for it. */
  order<Answer>(order: CardOrder<Content, Answer>): void {
    const visit = this.visit();
    const { subject } = visit;
    if (subject === undefined || !this.maySend()) return;

    visit.begin('order', order);
    this.orders.add(subject, defer(order.send).pipe(first())).subscribe({
      next: (answer) => {
        if (!this.end(visit, { state: CardState.PROCESS_SUCCESS })) return;
        const { update } = order;
        if (update) visit.load().answer.update((loaded) => loaded && { content: update(loaded.content, answer) });
        order.done?.(answer);
      },
      error: (error: HttpErrorResponse) => {
        if (this.end(visit, { state: getProcessErrorState(error), error })) order.failed?.(error);
      },
    });
  }

  /** Asks something on the way. It changes nothing, so it ends when the customer goes elsewhere. */
  ask<Answer>(question: CardQuestion<Answer>): void {
    const visit = this.visit();
    if (!this.maySend()) return;

    const stepBefore = visit.begin('question', question);
    defer(question.send)
      .pipe(first(), takeUntil(visit.questionEnded))
      .subscribe({
        next: (answer) => {
          if (this.end(visit, stepBefore)) question.done?.(answer);
        },
        error: (error: HttpErrorResponse) => {
          const state = question.errorState ?? getProcessErrorState(error);
          if (this.end(visit, { state, error })) question.failed?.(error);
        },
      });
  }

  /** Back to rest; after a failed load it loads again. */
  close(): void {
    if (this.shownLoadFailure()) this.reload();
    else this.visit().backToRest();
  }

  reload(): void {
    this.visit().backToRest();
    this.visit().load.set(new Load(true));
  }

  private startLoad(subject: string | undefined, { again, answer, failure }: Load<Content>) {
    const { load } = this.options;
    if (subject === undefined || !load) return undefined;

    return this.orders
      .waitForEnd(subject)
      .pipe(
        switchMap(() => load(subject, again)),
        throwIfEmpty(),
      )
      .subscribe({
        next: (content) => answer.set({ content }),
        error: (error: HttpErrorResponse) => failure.set({ state: CardState.INITIAL_ERROR, error }),
      });
  }

  private maySend(): boolean {
    return this.isLoaded() && !this.visit().load().failure() && !this.isBusy();
  }

  /** Says whether anybody still looks at this visit. */
  private end(visit: Visit<Content>, step: Place | undefined): boolean {
    visit.running.set(undefined);
    visit.step.set(step);
    return !this.destroyRef.destroyed && visit === this.visit();
  }
}

interface Place {
  state: CardState;
  error?: HttpErrorResponse;
}

const OUTCOMES = [CardState.PROCESS_SUCCESS, CardState.PROCESS_WARNING, CardState.PROCESS_ERROR];
const isOutcome = (step: Place | undefined) => !!step && OUTCOMES.includes(step.state);

/** The time that a card spends with one subject. A late answer changes a visit that nobody sees any more. */
class Visit<Content> {
  readonly load = signal(new Load<Content>(false));
  /** Undefined at rest. */
  readonly step = signal<Place | undefined>(undefined);
  readonly running = signal<'order' | 'question' | undefined>(undefined);
  /** Counts the returns to rest. */
  readonly round = signal(0);
  readonly questionEnded = new Subject<void>();

  constructor(readonly subject: string | undefined) {}

  /** Gives the step that the request starts from; an earlier request's error is gone. */
  begin(kind: 'order' | 'question', { spinner = true }: { spinner?: boolean }): Place | undefined {
    const step = this.step()?.error ? undefined : this.step();
    this.running.set(kind);
    this.step.set(spinner ? { state: CardState.SPINNER } : step);
    return step;
  }

  backToRest(): void {
    this.endQuestion();
    this.step.set(undefined);
    this.round.update((round) => round + 1);
  }

  endQuestion(): void {
    this.questionEnded.next();
    this.running.update((kind) => (kind === 'order' ? kind : undefined));
  }
}

class Load<Content> {
  readonly answer = signal<{ content: Content } | undefined>(undefined);
  readonly failure = signal<Place | undefined>(undefined);

  constructor(readonly again: boolean) {}
}

interface Order {
  subject: string;
}

/** Knows the orders of all cards, also of those that are gone: who comes back waits for the new state. */
@Injectable({ providedIn: 'root' })
class OrdersUnderWay {
  private readonly sessionEnd = inject(SESSION_END);
  private orders = new BehaviorSubject<Order[]>([]);

  constructor() {
    // Loads that still wait are left behind: the end of the orders must not start them for a customer who has left.
    this.sessionEnd.pipe(takeUntilDestroyed()).subscribe(() => (this.orders = new BehaviorSubject<Order[]>([])));
  }

  /** An order ends with the session: its further steps must not go out in the name of the next customer. */
  add<T>(subject: string, answer: Observable<T>): Observable<T> {
    const order = { subject };
    this.orders.next([...this.orders.value, order]);
    return answer.pipe(
      takeUntil(this.sessionEnd),
      finalize(() => this.orders.next(this.orders.value.filter((other) => other !== order))),
    );
  }

  waitForEnd(subject: string): Observable<unknown> {
    return this.orders.pipe(first((orders) => orders.every((order) => order.subject !== subject)));
  }
}
