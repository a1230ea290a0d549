import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable, Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { Observable, Subject, takeUntil, tap } from 'rxjs';
import { ORDER_WATCH } from '../access/freshness';
import { SESSION_END } from '../access/session-end';

export interface OrderUnderWay {
  readonly subject: string;
  readonly hasEnded: Signal<boolean>;
}

/** A card on the screen, which can tell that an order from before it was opened has failed. */
interface ShownCard {
  element: string | undefined;
  subject: string | undefined;
  isTouched: Signal<boolean>;
  /** Says whether the customer can see it. */
  tellFailure: (error: HttpErrorResponse) => boolean;
}

interface OrderOptions {
  /** What the customer has asked for. Nobody is told that something has failed which he hasn't. */
  title: string | undefined;
  isChangeFlow?: boolean;
  /** Tells of the failure where the customer is, if it can; else the top of the page names the order. */
  tell?: (error: HttpErrorResponse) => boolean;
}

/** What the cards of one subject know of each other. */
@Injectable({ providedIn: 'root' })
export class CardSubjects {
  /** Names the subject of each order that ends, well or badly, before those who wait for it start to load. */
  readonly orderEnds = new Subject<string>();

  private readonly sessionEnd = inject(SESSION_END);
  private readonly orderWatch = inject(ORDER_WATCH);
  private readonly router = inject(Router);
  /** Also those of cards that are gone. */
  private readonly orders = signal<readonly OrderUnderWay[]>([]);
  private readonly touched = signal<readonly Signal<string | undefined>[]>([]);
  private readonly cards = new Set<ShownCard>();

  constructor() {
    // To those who wait for them they never end: nothing may load for a customer who has left.
    this.sessionEnd.pipe(takeUntilDestroyed()).subscribe(() => this.orders.set([]));
  }

  ordersOf(subject: string | undefined): OrderUnderWay[] {
    return this.orders().filter((order) => order.subject === subject);
  }

  /** An order ends with the session: its further steps must not go out in the name of the next customer. */
  order<T>(subject: string, answer: Observable<T>, options: OrderOptions): Observable<T> {
    const { title, isChangeFlow = false, tell = () => false } = options;
    const name = title && this.orderWatch.nameOrder(title);
    const hasEnded = signal(false);
    const order = { subject, hasEnded };
    const end = (isSuccess: boolean) => {
      this.orderEnds.next(subject);
      hasEnded.set(true);
      this.orders.update((orders) => orders.filter((other) => other !== order));
      this.orderWatch.ended({ isChangeFlow: isChangeFlow && isSuccess });
    };

    const fail = (error: HttpErrorResponse) => {
      // What is stored goes on showing: the next answer may fail, too.
      end(false);
      // Nobody looks for long at a page that is being left.
      const isTold = tell(error) && !this.router.currentNavigation();
      if (!isTold && name) this.orderWatch.failedUnseen(name);
    };

    if (name) this.orderWatch.begun(name);
    this.orders.update((orders) => [...orders, order]);
    return answer.pipe(tap({ complete: () => end(true), error: fail }), takeUntil(this.sessionEnd));
  }

  enter(card: ShownCard): () => void {
    this.cards.add(card);
    return () => this.cards.delete(card);
  }

  /** For an order whose card is gone: the customer may have come back to the same one. */
  tellFailure(element: string | undefined, subject: string, error: HttpErrorResponse): boolean {
    const same = [...this.cards].filter((card) => card.element === element && card.subject === subject);
    const [card, another] = same.length > 1 ? same.filter(({ isTouched }) => isTouched()) : same;
    return !!card && !another && card.tellFailure(error);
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
