import { computed, effect, OutputEmitterRef, untracked } from '@angular/core';
import { CardState, CardWalk } from '@front-end-library';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';

/** Undefined while the widget asks. */
type Verdict = WidgetDisplayableEvent['isDisplayable'] | undefined;

/** Reports once for each line, and again only when the verdict changes. */
export function reportToHub(
  output: OutputEmitterRef<WidgetDisplayableEvent>,
  widget: { name: MobileHubWidget; line: () => string; verdict: () => Verdict },
): void {
  const line = computed(widget.line);
  const verdict = computed(widget.verdict);

  effect(() => {
    line();
    const isDisplayable = verdict();
    if (isDisplayable === undefined) return;
    untracked(() => output.emit({ name: widget.name, isDisplayable }));
  });
}

/** What was loaded decides. A failed load is shown, so that the customer learns of it. */
export function verdictOn<Content>(walk: CardWalk<Content>, isWorthShowing: (content: Content) => boolean): Verdict {
  if (walk.state() === CardState.INITIAL_ERROR) return true;
  const content = walk.content();
  if (content === undefined) return walk.isBusy() ? null : undefined;
  return isWorthShowing(content);
}
