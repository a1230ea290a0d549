import { HttpErrorResponse } from '@angular/common/http';
import { computed, inject, Injectable, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { BehaviorSubject, catchError, finalize, first, map, Observable, of, switchMap, tap } from 'rxjs';
import { CardState, getProcessErrorState } from './card-state';

interface CardView<Content> {
  currentState: CardState;
  /** What was loaded. Missing while the card loads or shows an error. */
  content?: Content;
  error?: HttpErrorResponse;
  isChanging?: boolean;
}

/**
 * The walk that cards share: load, show, change, and after an error load again.
 * The subject is what the card is about, say a phone number. With another one the card starts anew.
 */
export function cardWalk<Content>(subject: () => string, load: (subject: string) => Observable<Content>) {
  const orders = inject(OrdersUnderWay);
  const currentSubject = computed(subject);
  const latest = linkedSignal(() => start<Content>(currentSubject()));

  toObservable(latest)
    .pipe(
      switchMap(({ subject, view }) =>
        orders.waitForEnd(subject).pipe(
          switchMap(() => load(subject)),
          map((content) => ({ currentState: CardState.DEFAULT, content })),
          catchError((error: HttpErrorResponse) => of({ currentState: CardState.INITIAL_ERROR, error })),
          tap((next) => view.set(next)),
        ),
      ),
      takeUntilDestroyed(),
    )
    .subscribe();

  return {
    view: computed(() => latest().view()),

    reload(): void {
      latest.update(({ subject }) => start(subject));
    },

    /** Sends one order at a time and shows what it changed when it is done. It runs on when the customer leaves. */
    change(order: Observable<unknown>, update: (content: Content) => Content): void {
      const { subject, view } = latest();
      const { currentState, content, isChanging } = view();
      if (content === undefined || isChanging) return;

      view.set({ currentState, content, isChanging: true });
      orders.send(subject, order).subscribe({
        next: () => view.set({ currentState, content: update(content) }),
        error: (error: HttpErrorResponse) => view.set({ currentState: getProcessErrorState(error), error }),
      });
    },
  };
}

/** Each start has a view of its own, so a late answer changes one that nobody sees any more. */
const start = <Content>(subject: string) => ({
  subject,
  view: signal<CardView<Content>>({ currentState: CardState.INITIAL_LOADING }),
});

/** Knows the orders of all cards, also of those that are gone: who comes back waits for the new state. */
@Injectable({ providedIn: 'root' })
class OrdersUnderWay {
  private readonly orders = new BehaviorSubject<{ subject: string }[]>([]);

  send<T>(subject: string, answer: Observable<T>): Observable<T> {
    const order = { subject };
    this.orders.next([...this.orders.value, order]);
    return answer.pipe(finalize(() => this.orders.next(this.orders.value.filter((other) => other !== order))));
  }

  waitForEnd(subject: string): Observable<unknown> {
    return this.orders.pipe(first((orders) => orders.every((order) => order.subject !== subject)));
  }
}
