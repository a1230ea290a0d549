import { computed, Directive, inject, input, TemplateRef, ViewContainerRef } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { catchError, map, of, startWith, switchMap } from 'rxjs';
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
    const question = computed(() => ({ vcn: this.vcn(), widget: this.widgetType() }));

    toObservable(question)
      .pipe(
        switchMap(({ vcn, widget }) =>
          vcn
            ? isPermittedService.isPermitted(vcn, widget).pipe(
                map(({ permit }) => permit),
                catchError(() => of(false)),
                startWith(false),
              )
            : of(false),
        ),
        takeUntilDestroyed(),
      )
      .subscribe((permitted) => {
        place.clear();
        if (permitted) place.createEmbeddedView(template);
      });
  }
}
