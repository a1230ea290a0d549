import { Injectable } from '@angular/core';
import { onLogOut } from '@care-core';

interface CallOutcome {
  phoneNumber: string;
}

const NEWS_MS = 600_000;

/** The calls to come, by question: for who folds the order too early, but not for who asks days later. */
@Injectable({ providedIn: 'root' })
export class CallOutcomes {
  private readonly outcomes = new Map<string, CallOutcome & { time: number }>();

  constructor() {
    onLogOut(() => this.outcomes.clear());
  }

  keep(question: string, outcome: CallOutcome): void {
    this.outcomes.set(question, { ...outcome, time: Date.now() });
  }

  find(question: string): CallOutcome | undefined {
    const outcome = this.outcomes.get(question);
    return outcome && Date.now() - outcome.time < NEWS_MS ? outcome : undefined;
  }

  forget(question: string): void {
    this.outcomes.delete(question);
  }
}
