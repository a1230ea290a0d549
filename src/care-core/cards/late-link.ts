import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, exhaustMap, Observable, Subject, take } from 'rxjs';
import { HubNavigationService } from '../urls/hub-navigation.service';

/**
 * Opens an address that is asked for only after the tap. Further taps do nothing meanwhile, and nothing opens when it
 * fails or the component is gone by then.
 */
export function injectLateLink(): (address: Observable<string>) => void {
  const hubNavigationService = inject(HubNavigationService);
  const taps = new Subject<Observable<string>>();

  taps
    .pipe(
      exhaustMap((address) =>
        address.pipe(
          take(1),
          catchError(() => EMPTY),
        ),
      ),
      takeUntilDestroyed(),
    )
    .subscribe((address) => void hubNavigationService.navigateByUrl(address));

  return (address) => taps.next(address);
}
