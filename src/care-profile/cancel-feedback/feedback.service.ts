import { inject, Injectable } from '@angular/core';
import { TrackingEvent, TrackingService } from '@front-end-library';

/** In the order in which an event names them. */
const REASONS = ['lost', 'complicated', 'later', 'others'] as const;
type CancelReason = (typeof REASONS)[number];

/** Which reasons are ticked, and in which step of which card the customer gave up. */
interface CancelFeedback extends Record<CancelReason, boolean> {
  step: string;
  action: string;
  location: string;
  productCategory: string;
  /** The survey was closed without an answer. */
  feedbackAborted: boolean;
}

/** The answer to a survey is stored nowhere: it becomes one event of the analytics. */
@Injectable({ providedIn: 'root' })
export class FeedbackService {
  private readonly trackingService = inject(TrackingService);

  getReasonsInRandomOrder(): CancelReason[] {
    return [...shuffleArray<CancelReason>(['lost', 'complicated', 'later']), 'others'];
  }

  submitCancelFeedback(feedback: CancelFeedback): void {
    const { label, action } = createLabelAndAction(feedback);
    this.trackingService.trackEvent(new TrackingEvent(action, feedback.location, feedback.productCategory, label));
  }
}

/** In place, and so that no item stays where it was. */
function shuffleArray<Item>(list: Item[]): Item[] {
  for (let i = list.length - 1; i > 0; i--) {
    const j = Math.floor(Math.random() * i);
    [list[i], list[j]] = [list[j], list[i]];
  }
  return list;
}

function createLabelAndAction(feedback: CancelFeedback): { label: string; action: string } {
  const step = `step:${feedback.step.toLowerCase()}`;
  if (feedback.feedbackAborted) return { label: `close,${step}`, action: 'close-survey' };

  const toLabel = (reason: CancelReason) => `${reason}:${boolToLabel(feedback[reason])}`;
  return { label: [...REASONS.map(toLabel), step].join(','), action: feedback.action };
}

const boolToLabel = (flag: boolean) => (flag ? 'y' : 'n');
