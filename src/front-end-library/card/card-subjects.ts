import { inject, Injectable, Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Observable, takeUntil, tap } from 'rxjs';
import { ORDER_ENDED } from '../access/freshness';
import { SESSION_END } from '../access/session-end';

export interface OrderUnderWay {
  readonly subject: string;
  readonly hasEnded: Signal<boolean>;
}

/** What the cards of one subject know of each other. */
@Injectable({ providedIn: 'root' })
export class CardSubjects {
  private readonly sessionEnd = inject(SESSION_END);
  private readonly reportEnd = inject(ORDER_ENDED);
  /** Also those of cards that are gone. */
  private readonly orders = signal<readonly OrderUnderWay[]>([]);
  private readonly touched = signal<readonly Signal<string | undefined>[]>([]);

  constructor() {
    // To those who wait for them they never end: nothing may load for a customer who has left.
    this.sessionEnd.pipe(takeUntilDestroyed()).subscribe(() => this.orders.set([]));
  }

  ordersOf(subject: string | undefined): OrderUnderWay[] {
    return this.orders().filter((order) => order.subject === subject);
  }

  /** An order ends with the session: its further steps must not go out in the name of the next customer. */
  order<T>(subject: string, answer: Observable<T>): Observable<T> {
    const hasEnded = signal(false);
    const order = { subject, hasEnded };
    const end = () => {
      hasEnded.set(true);
      this.orders.update((orders) => orders.filter((other) => other !== order));
      this.reportEnd();
    };

    this.orders.update((orders) => [...orders, order]);
    return answer.pipe(tap({ complete: end, error: end }), takeUntil(this.sessionEnd));
  }

  /** For a card that its page feeds. `touched` is its subject while the customer is in the midst of something there. */
  watch(touched: Signal<string | undefined>): () => void {
    this.touched.update((all) => [...all, touched]);
    return () => this.touched.update((all) => all.filter((other) => other !== touched));
  }

  isTouched(subject: string | undefined): boolean {
    return this.touched().some((touched) => touched() === subject);
  }
}
