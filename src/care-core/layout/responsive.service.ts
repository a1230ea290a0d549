import { BreakpointObserver } from '@angular/cdk/layout';
import { inject, Injectable } from '@angular/core';
import { distinctUntilChanged, map, Observable, shareReplay } from 'rxjs';
import { PresentationStyle } from './presentation-style';

export type Breakpoint = keyof typeof breakpoints;

interface BreakpointChange {
  breakpoint: Breakpoint;
}

/** The breakpoint of the page's grid. It follows the window, even when the customer turns the device. */
@Injectable({ providedIn: 'root' })
export class ResponsiveService {
  private readonly breakpoint$: Observable<Breakpoint> = inject(BreakpointObserver)
    .observe(widestFirst.map(minWidth))
    .pipe(
      map(({ breakpoints: matches }) => widestFirst.find((name) => matches[minWidth(name)]) ?? 'xs'),
      distinctUntilChanged(),
      shareReplay(1),
    );

  onBreakpointChange(): Observable<BreakpointChange> {
    return this.breakpoint$.pipe(map((breakpoint) => ({ breakpoint })));
  }

  onPresentationStyleChange(): Observable<PresentationStyle> {
    return this.breakpoint$.pipe(
      map((breakpoint) => breakpoints[breakpoint].style),
      distinctUntilChanged(),
    );
  }

  /** How many tiles stand side by side; as on a wide screen while the breakpoint isn't known. */
  getItemsPerRow(breakpoint?: Breakpoint | null): number {
    return breakpoint ? breakpoints[breakpoint].itemsPerRow : 4;
  }
}

const breakpoints = {
  xs: { from: 0, style: PresentationStyle.PHONE, itemsPerRow: 1 },
  sm: { from: 480, style: PresentationStyle.PHONE, itemsPerRow: 1 },
  md: { from: 768, style: PresentationStyle.TABLET, itemsPerRow: 2 },
  lg: { from: 1024, style: PresentationStyle.DESKTOP, itemsPerRow: 3 },
  xl: { from: 1280, style: PresentationStyle.DESKTOP, itemsPerRow: 4 },
  ul: { from: 1440, style: PresentationStyle.DESKTOP, itemsPerRow: 4 },
};

const widestFirst = (Object.keys(breakpoints) as Breakpoint[]).reverse();
const minWidth = (breakpoint: Breakpoint) => `(min-width: ${breakpoints[breakpoint].from}px)`;
