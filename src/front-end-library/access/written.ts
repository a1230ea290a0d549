import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { MonoTypeOperatorFunction, tap } from 'rxjs';
import { isSame } from './freshness';
import { SESSION_END } from './session-end';

/** Sets what was changed, and nothing else. It may run again on an answer that has the change already. */
export type Change<Answer> = (answer: Answer) => Answer;

/** Only the compiler knows of it. */
declare const ANSWER: unique symbol;

/** Names whatever is asked for as one answer, and knows its type. A card may have it for its subject. */
export type AnswerKey<Answer> = string & { readonly [ANSWER]: Change<Answer> };

export const answerKey = <Answer>(...parts: string[]) => parts.join(' ') as AnswerKey<Answer>;

interface WrittenChange {
  change: Change<unknown>;
  endsAt: number;
}

/**
 * In milliseconds: barrings take up to a quarter of an hour, as their cards say. Whoever still gets the old answer by
 * then may believe it: somebody has changed it elsewhere.
 */
const LONGEST_DELAY = 15 * 60_000;

/**
 * What the back end has taken and may show only later. Such changes lie over its answers until one has them all, so that
 * every screen, and the next change, starts from what the customer has saved.
 */
@Injectable({ providedIn: 'root' })
export class Written {
  private readonly changes = new Map<string, WrittenChange[]>();

  constructor() {
    inject(SESSION_END)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.changes.clear());
  }

  /** The back end has taken a change. It names the type of its parameter: only then can't it go to another answer. */
  add<Answer>(key: AnswerKey<Answer>, change: Change<NoInfer<Answer>>): void {
    const written = { change: change as Change<unknown>, endsAt: Date.now() + LONGEST_DELAY };
    this.changes.set(key, [...this.changesOf(key), written]);
  }

  /** The same at the end of the request that saves. */
  onceSaved<Answer, Reply>(key: AnswerKey<Answer>, change: Change<NoInfer<Answer>>): MonoTypeOperatorFunction<Reply> {
    return tap(() => this.add(key, change));
  }

  /** For each answer, before anybody sees it. */
  over<Answer>(key: AnswerKey<Answer>, answer: NoInfer<Answer>): Answer {
    const changes = this.changesOf(key);
    if (!changes.length) return answer;

    const changed = changes.reduce((before, { change }) => change(before) as Answer, answer);
    // They end together: without the second of two changes the first one would come back.
    if (isSame(answer, changed)) this.changes.delete(key);
    return changed;
  }

  private changesOf(key: string): WrittenChange[] {
    return (this.changes.get(key) ?? []).filter(({ endsAt }) => endsAt > Date.now());
  }
}
