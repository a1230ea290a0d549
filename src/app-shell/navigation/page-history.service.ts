import { Location } from '@angular/common';
import { afterNextRender, computed, inject, Injectable, Injector, signal } from '@angular/core';
import { Navigation, NavigationCancel, NavigationEnd, NavigationStart, Router } from '@angular/router';
import { ScrollPlace, ScrollService } from '@care-core';
import { getRouteKeyTitle } from './route-title';

/** A title of the header. */
export interface PageTitle {
  /** Translation key. */
  readonly key: string;
  /** The depth of its page. */
  readonly state: number;
}

interface Page {
  /** Without query. */
  readonly path: string;
  readonly title: string | undefined;
  /** Where the customer was when the next page opened. */
  place?: ScrollPlace | null;
}

/** Marks a navigation to a page that has none behind it. */
export const asFirstPage = Symbol('as first page');

/** The present page and those behind it, each with its title and scroll position. */
@Injectable({ providedIn: 'root' })
export class PageHistoryService {
  private readonly router = inject(Router);
  private readonly location = inject(Location);
  private readonly injector = inject(Injector);
  private readonly scrollService = inject(ScrollService);
  /** Newest first. */
  private readonly pages = signal<readonly Page[]>([]);
  /** The same for every entry of the browser's history, by the navigation that opened it. */
  private readonly entries = new Map<number, readonly Page[]>();

  /** Where the present page stands in the history, counted from 1. */
  readonly depth = signal(0);
  readonly titles = computed(() =>
    this.pages().flatMap(({ title }, index, pages): PageTitle[] =>
      title === undefined ? [] : [{ key: title, state: pages.length - index }],
    ),
  );

  init(): void {
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart) this.leavePage(event);
      if (event instanceof NavigationEnd || (event instanceof NavigationCancel && this.isInHistory(event))) {
        this.openPage();
      }
    });
  }

  /** Above 0 the page about to open lies deeper than the present one, below 0 the customer goes back. */
  getDirection(): number {
    const navigation = this.router.currentNavigation();
    return navigation ? this.getPagesBehind(navigation).length + 1 - this.depth() : 0;
  }

  /** Leaves a page whose subject is gone for `path`: back in the history, if the customer came through it. */
  returnTo(path: string): void {
    const steps = this.pages().findIndex((page) => page.path === path);
    if (steps > 0) this.location.historyGo(-steps);
    else void this.router.navigateByUrl(path, { replaceUrl: true });
  }

  /** Addresses, titles and positions tell of the customer who has left. */
  forgetPagesBehind(): void {
    this.entries.clear();
    this.pages.update((pages) => pages.slice(0, 1));
  }

  private leavePage({ navigationTrigger, restoredState }: NavigationStart): void {
    const [page] = this.pages();
    if (page) page.place = this.scrollService.getPlace();
    if (restoredState) this.pages.set(this.entries.get(restoredState.navigationId) ?? []);
    // An entry that the router doesn't know is new, as that of a link within the page: the present page lies behind it.
    else if (navigationTrigger === 'popstate') {
      this.pages.update((pages) => [{ path: '', title: undefined }, ...pages]);
    }
  }

  /** A page that leads on by itself while it opens calls off its own navigation, but its address is in the history. */
  private isInHistory({ id }: NavigationCancel): boolean {
    return (this.location.getState() as { navigationId?: number } | null)?.navigationId === id;
  }

  private openPage(): void {
    const navigation = this.router.currentNavigation();
    if (!navigation) return;

    const place = navigation.trigger === 'popstate' ? this.pages()[0]?.place : undefined;
    const [path] = this.router.url.split(/[?#]/);
    const pagesBehind = this.getPagesBehind(navigation);
    const pages = [{ path, title: getRouteKeyTitle(this.router.routerState.snapshot) }, ...pagesBehind];
    this.pages.set(pages);
    this.entries.set(navigation.id, pages);
    this.depth.set(pages.length);
    if (place) afterNextRender(() => this.scrollService.returnTo(place), { injector: this.injector });
  }

  private getPagesBehind({ trigger, extras, finalUrl, previousNavigation }: Navigation): readonly Page[] {
    if (extras.info === asFirstPage) return [];
    const isSamePage = finalUrl?.toString() === previousNavigation?.finalUrl?.toString();
    const makesHistoryEntry =
      trigger === 'imperative' && !extras.replaceUrl && !extras.skipLocationChange && !isSamePage;
    return makesHistoryEntry ? this.pages() : this.pages().slice(1);
  }
}
