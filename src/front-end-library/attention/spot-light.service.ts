/*
 * Holds the single highlighted element of the app and the timer that ends its highlight. A caller
 * asks isWanted first and then calls highlight, which marks the current navigation as served, so
 * that a second element or a later check gets no for it. A new navigation makes a highlight
 * possible again.
 */
import { inject, Injectable, signal } from '@angular/core';
import { Router } from '@angular/router';
import { DeepLinkParameters } from '../access/deep-link-parameters';

const DURATION = 5000;

/** Highlights the one element that the page's address asks for. */
@Injectable({ providedIn: 'root' })
export class SpotLightService {
  private readonly router = inject(Router, { optional: true });
  private readonly element = signal<HTMLElement | null>(null);
  /** The navigation that has had its highlight. */
  private servedNavigation?: number;
  private timer?: ReturnType<typeof setTimeout>;

  readonly highlighted = this.element.asReadonly();

  isWanted(useCase: string | null | undefined): boolean {
    return (
      !!useCase &&
      !!this.router &&
      this.servedNavigation !== this.navigation() &&
      this.router.routerState.snapshot.root.queryParamMap.get(DeepLinkParameters.USE_CASE) === useCase
    );
  }

  highlight(element: HTMLElement): void {
    // Stops the timer of an earlier highlight. One begun 3000 ms ago would otherwise cut the new
    // one off after 2000 ms.
    this.end();
    this.servedNavigation = this.navigation();
    this.element.set(element);
    element.scrollIntoView({ block: 'center' });
    this.timer = setTimeout(() => this.end(), DURATION);
  }

  end(): void {
    // Harmless when no timer is running, so this may be called at any time and more than once.
    clearTimeout(this.timer);
    this.element.set(null);
  }

  private navigation(): number | undefined {
    return this.router?.lastSuccessfulNavigation()?.id;
  }
}
