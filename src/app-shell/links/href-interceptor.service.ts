import { DestroyRef, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { HubNavigationService } from '@care-core';
import { onOrigin } from '@front-end-library';
import { fromEvent } from 'rxjs';
import { environment } from '../environment/environment';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { watchForDoubleTaps } from './double-tap';

/** The web view shows this app's own pages only. Every other address opens through the native app. */
@Injectable({ providedIn: 'root' })
export class HrefInterceptorService extends HubNavigationService {
  private readonly destroyRef = inject(DestroyRef);
  private readonly router = inject(Router);
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly isDoubleTap = watchForDoubleTaps();

  init(): void {
    fromEvent<MouseEvent>(document, 'click')
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe((event) => this.interceptHref(event));
    window.open = (url = '') => {
      this.requestNativeOpenExternalUrl(url.toString());
      return null;
    };
  }

  /** Opens a page of this app ("dashboard/…") here and everything else through the native app. */
  async navigateByUrl(url: string): Promise<boolean> {
    const isExternal = /^(http|\/(?!dashboard))/.test(url);
    try {
      if (!isExternal) return await this.router.navigateByUrl(url);
    } catch {
      // No page of this app has the address.
    }
    this.requestNativeOpenExternalUrl(url);
    return true;
  }

  openInNewTab(url: string): void {
    this.requestNativeOpenExternalUrl(url);
  }

  /** Opens in the native app's own browser, or outside the app when `external` is set. */
  requestNativeOpenExternalUrl(url: string, external = false): void {
    if (this.isDoubleTap(url)) return;

    const level = getStepUpLevel(url);
    if (level !== undefined) {
      this.nativeBridge.call(NativeAction.START_STEP_UP, [level]);
      return;
    }
    const target = getTarget(url);
    if (!target) return;

    const action =
      external || !/^https:/i.test(target)
        ? NativeAction.OPEN_URL_EXTERNAL_BROWSER
        : NativeAction.OPEN_URL_INTERNAL_BROWSER;
    this.nativeBridge.call(action, [target]).subscribe({
      next: (answer) => {
        if (answer === 'true') return;
        const original = withoutQuery(url);
        console.warn(`[Native] Open ${withoutQuery(target)} in the ${action.functionName}. Original url: ${original}`);
      },
      error: (error: unknown) => {
        console.error(`A problem occurred trying to open ${withoutQuery(url)} in internal browser.`);
        console.error(error);
      },
    });
  }

  private interceptHref(event: MouseEvent): void {
    const link = event.composedPath().find(isLink);
    // The router, for one, has already followed its own links.
    if (!link || event.defaultPrevented || opensNothing(link)) return;

    const address = link.pathname + link.search + link.hash;
    const dashboardPage = /\/dashboard\/.*/.exec(address)?.[0];
    if (!isOfThisServer(link)) {
      this.requestNativeOpenExternalUrl(link.href);
    } else if (!link.pathname.includes(environment.absoluteProjectDirLocation)) {
      // A relative link outside this app's folder means the web site.
      this.requestNativeOpenExternalUrl(address);
    } else if (dashboardPage) {
      void this.navigateByUrl(dashboardPage);
    } else {
      return;
    }
    event.preventDefault();
  }
}

const isLink = (target: EventTarget): target is HTMLAnchorElement =>
  target instanceof HTMLAnchorElement && !!target.getAttribute('href');

const opensNothing = ({ href }: HTMLAnchorElement) => href === 'javascript:void(0)' || href.startsWith('blob:');

const isOfThisServer = ({ protocol, host }: HTMLAnchorElement) =>
  protocol === location.protocol && host === location.host;

/** The web site asks for a higher level of authentication by an address like "…?RAL=3". */
function getStepUpLevel(url: string): number | undefined {
  const level = /(?:^|[?&])RAL=(\d+)(?=[&#]|$)/.exec(url)?.[1];
  return level === undefined ? undefined : Number(level);
}

/** The whole address; none when it isn't one to open. */
function getTarget(url: string): string | undefined {
  if (/^(https?:|www\.|mailto:|tel:|sms:)/i.test(url)) return url;
  if (/^[a-z][a-z\d+.-]*:/i.test(url)) return undefined;

  return onOrigin(environment.careFrontend, url);
}

const withoutQuery = (url: string) => url.replace(/[?#].*/, '');
