import { computed, effect, OutputEmitterRef, untracked } from '@angular/core';
import { CardState, CardWalk } from '@front-end-library';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';

/** Whether a widget has something to show; undefined while it asks. */
type Verdict = boolean | 'failed' | 'held back' | undefined;

/** Reports once for each line, and again only when the verdict changes. */
export function reportToHub(
  output: OutputEmitterRef<WidgetDisplayableEvent>,
  widget: { name: MobileHubWidget; line: () => string; verdict: () => Verdict },
): void {
  const line = computed(widget.line);
  const verdict = computed(widget.verdict);

  effect(() => {
    line();
    const found = verdict();
    if (found === undefined) return;
    const isDisplayable = found === 'held back' ? undefined : !!found;
    untracked(() => output.emit({ name: widget.name, isDisplayable }));
  });
}

/** What was loaded decides. A failed load is shown, so that the customer learns of it. */
export function verdictOn<Content>(walk: CardWalk<Content>, isWorthShowing: (content: Content) => boolean): Verdict {
  if (walk.state() === CardState.INITIAL_ERROR) return 'failed';
  const content = walk.content();
  if (content === undefined) return walk.isBusy() ? 'held back' : undefined;
  return isWorthShowing(content);
}
