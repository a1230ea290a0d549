import { HttpErrorResponse } from '@angular/common/http';
import {
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  linkedSignal,
  Signal,
  signal,
  untracked,
  WritableSignal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  defer,
  filter,
  first,
  last,
  merge,
  NEVER,
  Observable,
  Subject,
  Subscription,
  takeUntil,
  tap,
  throwIfEmpty,
} from 'rxjs';
import { CUSTOMER_BACK, keepSame } from '../access/freshness';
import { isRefusal } from '../access/refusal';
import { CardState, getProcessErrorState } from './card-state';
import { CardSubjects, OrderUnderWay } from './card-subjects';

export interface CardWalkOptions<Content> {
  /** An id or a number. The card waits while it is undefined; with another one it starts anew. */
  subject: () => string | undefined;
  /**
   * With `again` an earlier load has failed, or the customer has asked for a new one. A load that has ended is repeated
   * behind the card when the customer is back and after an order; a store's stream goes on and brings its news itself.
   */
  load?: (subject: string, again: boolean) => Observable<Content>;
  /** Where the card stands while nothing is under way; DEFAULT unless given. May read signals. */
  rest?: (content: Content) => CardState;
}

/** `update`, `done` and `failed` are called only while the card lives and shows the same subject. */
interface CardRequest<Content, Answer> {
  /** Not called for a refused press. Its first value is the answer. */
  send: () => Observable<Answer>;
  spinner?: boolean;
  /** Gets the newest content. */
  update?: (content: Content, answer: Answer) => Content;
  done?: (answer: Answer) => void;
  failed?: (error: HttpErrorResponse) => void;
}

interface CardOrder<Content, Answer> extends CardRequest<Content, Answer> {
  /** What the customer has asked for, as other pages tell him if it fails: "Unblock SIM", never "Confirm". */
  title: string;
  /** Nobody can foresee all that it changes. */
  isChangeFlow?: boolean;
}

interface CardQuestion<Content, Answer> extends CardRequest<Content, Answer> {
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
  /** An order or a question is under way, be it an order of before this card was opened. */
  readonly isBusy = computed(() => !!this.visit().running() || this.visit().load().isHeldBack());
  /** The customer came back to rest by a close or a reload; for `focusFirstParagraph`. */
  readonly hasReturned = computed(() => this.visit().hasReturned());
  /** The customer is in the midst of something, or has yet to close its outcome. */
  readonly isTouched = computed(() => {
    const { step, running } = this.visit();
    return !!step() || !!running() || this.ownSteps.some((isInside) => isInside());
  });

  private readonly subjects = inject(CardSubjects);
  private readonly destroyRef = inject(DestroyRef);
  private readonly host = inject<ElementRef<Element>>(ElementRef, { optional: true })?.nativeElement;
  private readonly element = this.host?.localName;
  private readonly subject = computed(() => this.options.subject());
  private readonly visit = computed(() => {
    const subject = this.subject();
    return new Visit(subject, this.createLoad(subject, false));
  });
  /** Whether the customer is inside each of them. */
  private readonly ownSteps: Signal<boolean>[] = [];

  private readonly isLoaded = computed(() => {
    const { subject, load } = this.visit();
    return this.options.load ? !!load().answer() : subject !== undefined && !load().isHeldBack();
  });

  /** New content would disturb nobody, and no order is about to make it old. */
  private readonly isAtRest = computed(() => {
    const { subject } = this.visit();
    return !this.isTouched() && !this.subjects.isTouched(subject) && !this.subjects.ordersOf(subject).length;
  });

  /** The customer learns first how his order has ended. */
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
    if (options.load) {
      const orderEnds = this.subjects.orderEnds.pipe(filter((subject) => subject === this.visit().subject));
      merge(inject(CUSTOMER_BACK), orderEnds)
        .pipe(takeUntilDestroyed())
        .subscribe(() => this.visit().load().growOld());
    } else {
      const touched = computed(() => (this.isTouched() ? this.visit().subject : undefined));
      // Not before the card has its inputs: others may read the signal at once.
      effect((onCleanup) => onCleanup(untracked(() => this.subjects.watch(touched))));
    }

    effect((onCleanup) => {
      const load = this.visit().load();
      if (load.isHeldBack()) return;
      const loading = untracked(() => load.start());
      onCleanup(() => loading.unsubscribe());
    });
    effect((onCleanup) => {
      const load = this.visit().load();
      if (!load.missedOccasions()) return;
      if (!load.answer()) return untracked(() => this.startAnew());
      if (!this.isAtRest()) return;
      const renewal = untracked(() => load.renew(this.isAtRest));
      onCleanup(() => renewal.unsubscribe());
    });
    effect((onCleanup) => {
      const visit = this.visit();
      const { element, isTouched } = this;
      const tellFailure = (error: HttpErrorResponse) => {
        visit.fail(error);
        return this.isInSight();
      };
      const leave = this.subjects.enter({ element, subject: visit.subject, isTouched, tellFailure });
      onCleanup(() => {
        visit.endQuestion();
        leave();
      });
    });
  }

  /** Shows a step of the kit. */
  goTo(state: CardState): void {
    this.visit().endQuestion();
    this.visit().step.set({ state });
  }

  /**
   * For steps that the kit doesn't have. It is `start` again after a close, a reload and with another subject. The card
   * shows no newer content while the customer `isInside` such a step.
   */
  ownStep<Step>(start: Step, isInside = (step: Step) => step !== start): WritableSignal<Step> {
    const step = linkedSignal({ source: () => this.visit().round(), computation: () => start });
    this.ownSteps.push(computed(() => isInside(step())));
    return step;
  }

  /** For the page's own content, after a card that it feeds has changed some of it. */
  update(change: (content: Content) => Content): void {
    this.visit()
      .load()
      .answer.update((before) => before && { content: change(before.content) });
  }

  /** Changes something. It runs on when the customer leaves, and whoever loads its subject waits for it. */
  order<Answer>(order: CardOrder<Content, Answer>): void {
    const visit = this.visit();
    const { subject } = visit;
    if (subject === undefined || !this.maySend()) return;

    const { title, isChangeFlow, failed } = order;
    const tell = (error: HttpErrorResponse) => {
      visit.fail(error);
      if (!this.isShown(visit)) return this.subjects.tellFailure(this.element, subject, error);
      failed?.(error);
      return this.isInSight();
    };

    visit.begin('order', order);
    this.subjects.order(subject, defer(order.send).pipe(first()), { title, isChangeFlow, tell }).subscribe({
      next: (answer) => {
        if (this.end(visit, { state: CardState.PROCESS_SUCCESS })) this.takeOver(answer, order);
      },
      error: () => undefined,
    });
  }

  /** Asks something on the way. It changes nothing at the back end, so it ends when the customer goes elsewhere. */
  ask<Answer>(question: CardQuestion<Content, Answer>): void {
    const visit = this.visit();
    if (!this.maySend()) return;

    const stepBefore = visit.begin('question', question);
    defer(question.send)
      .pipe(first(), takeUntil(visit.questionEnded))
      .subscribe({
        next: (answer) => {
          if (this.end(visit, stepBefore)) this.takeOver(answer, question);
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

  /** What the card still tells is no longer true. The customer has seen to that elsewhere, and keeps the focus there. */
  withdraw(): void {
    this.close();
    this.visit().hasReturned.set(false);
  }

  reload(): void {
    this.visit().backToRest();
    this.loadAgain();
  }

  /** Nobody has asked for it here: the card neither takes the focus nor leaves the step that the customer was in. */
  private startAnew(): void {
    const { load, hasReturned } = this.visit();
    const failure = load().failure();
    hasReturned.set(false);
    this.loadAgain();
    if (isRefusal(failure?.error)) load().failure.set(failure);
  }

  private loadAgain(): void {
    const { subject, load } = this.visit();
    load.set(this.createLoad(subject, true));
  }

  private createLoad(subject: string | undefined, again: boolean): Load<Content> {
    const { load } = this.options;
    const send = (again: boolean) => (load && subject !== undefined ? load(subject, again) : NEVER);
    const earlierOrders = untracked(() => this.subjects.ordersOf(subject));
    return new Load(send, again, earlierOrders);
  }

  private maySend(): boolean {
    return this.isLoaded() && !this.visit().load().failure() && !this.isBusy();
  }

  private takeOver<Answer>(answer: Answer, { update, done }: CardRequest<Content, Answer>): void {
    if (update) this.update((content) => update(content, answer));
    done?.(answer);
  }

  /** Says whether anybody still looks at this visit. */
  private end(visit: Visit<Content>, step: Place | undefined): boolean {
    visit.end(step);
    return this.isShown(visit);
  }

  private isShown(visit: Visit<Content>): boolean {
    return !this.destroyRef.destroyed && visit === this.visit();
  }

  /** Nobody looks into a closed section. */
  private isInSight(): boolean {
    return !this.host?.closest('[inert]');
  }
}

interface Place {
  state: CardState;
  error?: HttpErrorResponse;
}

const OUTCOMES: CardState[] = [CardState.PROCESS_SUCCESS, CardState.PROCESS_WARNING, CardState.PROCESS_ERROR];
const isOutcome = (step: Place | undefined) => !!step && OUTCOMES.includes(step.state);

/** The time that a card spends with one subject. A late answer changes a visit that nobody sees any more. */
class Visit<Content> {
  readonly load: WritableSignal<Load<Content>>;
  /** Undefined at rest. */
  readonly step = signal<Place | undefined>(undefined);
  readonly running = signal<'order' | 'question' | undefined>(undefined);
  /** Counts the returns to rest. */
  readonly round = signal(0);
  readonly hasReturned = signal(false);
  readonly questionEnded = new Subject<void>();

  constructor(
    readonly subject: string | undefined,
    load: Load<Content>,
  ) {
    this.load = signal(load);
  }

  /** Gives the step that the request starts from; an earlier request's error is gone. */
  begin(kind: 'order' | 'question', { spinner = true }: { spinner?: boolean }): Place | undefined {
    const step = this.step()?.error ? undefined : this.step();
    this.running.set(kind);
    this.step.set(spinner ? { state: CardState.SPINNER } : step);
    return step;
  }

  end(step: Place | undefined): void {
    this.running.set(undefined);
    this.step.set(step);
  }

  readonly fail = (error: HttpErrorResponse): void => this.end({ state: getProcessErrorState(error), error });

  backToRest(): void {
    this.endQuestion();
    this.step.set(undefined);
    this.round.update((round) => round + 1);
    this.hasReturned.set(true);
  }

  endQuestion(): void {
    this.questionEnded.next();
    this.running.update((kind) => (kind === 'order' ? kind : undefined));
  }
}

class Load<Content> {
  readonly answer = signal<{ content: Content } | undefined>(undefined);
  /** A plain no stays while it is asked anew behind it, and until there is an answer. */
  readonly failure = signal<Place | undefined>(undefined);
  /** It waits for the orders that were under way before it. */
  readonly isHeldBack = computed(() => !this.earlierOrders.every(({ hasEnded }) => hasEnded()));
  /** What may have made it old since it was asked for. Each occasion asks anew, also while a renewal is under way. */
  readonly missedOccasions = signal(0);
  private hasEnded = false;

  constructor(
    private readonly send: (again: boolean) => Observable<Content>,
    private readonly again: boolean,
    private readonly earlierOrders: OrderUnderWay[],
  ) {}

  start(): Subscription {
    return defer(() => this.send(this.again))
      .pipe(throwIfEmpty(), tap({ finalize: () => (this.hasEnded = true) }))
      .subscribe({
        next: (content) => this.show(content),
        error: (error: HttpErrorResponse) => {
          if (!this.answer()) this.failure.update((no) => no ?? { state: CardState.INITIAL_ERROR, error });
        },
      });
  }

  private show(content: Content): void {
    const before = this.answer();
    const next = before ? keepSame(before.content, content) : content;
    if (!before || next !== before.content) this.answer.set({ content: next });
    this.failure.set(undefined);
  }

  /** Runs once more, for its last word. A failure leaves what is there, and so does an answer that comes too late. */
  renew(isWelcome: () => boolean): Subscription {
    return defer(() => this.send(false))
      .pipe(last())
      .subscribe({
        next: (content) => {
          if (!isWelcome()) return;
          this.show(content);
          this.missedOccasions.set(0);
        },
        error: () => this.missedOccasions.set(0),
      });
  }

  /**
   * Phones cut off the requests of an app that sleeps, and an order overtakes one that is under way. A stream that has
   * answered and goes on brings its news itself.
   */
  growOld(): void {
    if (this.isHeldBack()) return;
    if (this.hasEnded || !this.answer()) this.missedOccasions.update((count) => count + 1);
  }
}
