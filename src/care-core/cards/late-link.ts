import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, exhaustMap, groupBy, mergeMap, Observable, Subject, take, takeUntil } from 'rxjs';
import { HubNavigationService } from '../urls/hub-navigation.service';

/** Tells that a link is followed, wherever it stands. What an earlier tap still waits for is not wanted any more. */
@Injectable({ providedIn: 'root' })
export class LinkTaps extends Subject<void> {}

/**
 * Opens an address that is asked for only after the tap. A component with several such links names them: until the
 * address is there, another tap on the same link does nothing, and a tap on another link counts instead. Nothing opens
 * when the address fails or the component is gone by then.
 */
export function injectLateLink(): (address: Observable<string>, link?: string) => void {
  const hubNavigationService = inject(HubNavigationService);
  const linkTaps = inject(LinkTaps);
  const taps = new Subject<{ address: Observable<string>; link: string }>();

  function ask(address: Observable<string>): Observable<string> {
    linkTaps.next();
    return address.pipe(
      take(1),
      takeUntil(linkTaps),
      catchError(() => EMPTY),
    );
  }

  taps
    .pipe(
      groupBy(({ link }) => link),
      mergeMap((tapsOnLink) => tapsOnLink.pipe(exhaustMap(({ address }) => ask(address)))),
      takeUntilDestroyed(),
    )
    .subscribe((address) => void hubNavigationService.navigateByUrl(address));

  return (address, link = '') => taps.next({ address, link });
}
