/*
 * Turns the customer and the widget into a stream of yes or no, and creates or clears the content
 * to match. A new question drops the request for the one before. Failures and waiting count as no,
 * so content appears only on a clear yes.
 */
import { computed, Directive, inject, input, TemplateRef, ViewContainerRef } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { distinctUntilChanged, filter, map, of, startWith, switchMap } from 'rxjs';
import { CUSTOMER_BACK, keepFresh } from './freshness';
import { IsPermittedCheckWidgetsEnum, IsPermittedService } from './is-permitted.service';

/** Creates what stands in its template only when the customer may use it. */
@Directive({ selector: 'ng-template[qoxIsPermitted]' })
export class IsPermittedDirective {
  readonly vcn = input<string | null>();
  readonly widgetType = input.required<IsPermittedCheckWidgetsEnum>();

  constructor() {
    const isPermittedService = inject(IsPermittedService);
    const template = inject<TemplateRef<unknown>>(TemplateRef);
    const place = inject(ViewContainerRef);
    // Whoever has got it may be in the midst of something there.
    const occasions = inject(CUSTOMER_BACK).pipe(filter(() => !place.length));
    const question = computed(() => ({ vcn: this.vcn(), widget: this.widgetType() }));

    // The `startWith(false)` comes after `keepFresh`, so it is said once for each question and not
    // on every repeat. Going from a permitted customer to another gives false at once, then the
    // new verdict. An empty customer number gives false without a request.
    toObservable(question)
      .pipe(
        switchMap(({ vcn, widget }) =>
          vcn
            ? isPermittedService.isPermitted(vcn, widget).pipe(
                map(({ permit }) => permit),
                keepFresh(occasions, () => false),
                startWith(false),
              )
            : of(false),
        ),
        distinctUntilChanged(),
        takeUntilDestroyed(),
      )
      .subscribe((permitted) => {
        // Clearing destroys the view and its state. `distinctUntilChanged` above keeps a repeated
        // yes from getting here.
        place.clear();
        if (permitted) place.createEmbeddedView(template);
      });
  }
}
