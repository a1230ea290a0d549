import { inject } from '@angular/core';
import { ViewTransitionInfo } from '@angular/router';
import { PageHistoryService } from '@app-shell';

/** Tells the style sheet where the next page comes from. */
export function slidePage({ transition }: ViewTransitionInfo): void {
  const direction = inject(PageHistoryService).getDirection();
  if (direction === 0) return;

  const { dataset } = document.documentElement;
  dataset['pageChange'] = direction > 0 ? 'forward' : 'back';
  void transition.finished.finally(() => delete dataset['pageChange']);
}
