import { Component, inject, ViewEncapsulation } from '@angular/core';
import { ChildrenOutletContexts, PRIMARY_OUTLET, RouterOutlet } from '@angular/router';
import { AuthService, NavComponent, NavigationService, SwipeBackDirective } from '@app-shell';
import { FullscreenLoaderComponent } from '@care-ui';
import { fromEvent, takeUntil } from 'rxjs';

@Component({
  selector: 'kiv-root',
  imports: [FullscreenLoaderComponent, NavComponent, RouterOutlet, SwipeBackDirective],
  template: `
    @if (navigation.showNav()) {
      <kiv-nav
        [animate.enter]="navigation.isTermsAndConditions() ? 'header-enters' : ''"
        animate.leave="header-leaves"
      />
    }
    <main #main class="outlet" [class]="navigation.getMainClass()" kivSwipeBack>
      <router-outlet (activate)="focusPage(main.lastElementChild)" />
    </main>
    <care-fullscreen-loader />
  `,
  styleUrl: './app.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class AppComponent {
  protected readonly navigation = inject(NavigationService);
  private readonly outlets = inject(ChildrenOutletContexts);

  constructor() {
    fromEvent(document, 'refresh')
      .pipe(takeUntil(inject(AuthService).onLogOut))
      .subscribe(() => this.buildPageAnew());
  }

  /** What led there is gone: who moves by keyboard or listens to the page goes on in the new one. */
  protected focusPage(page: Element | null): void {
    if (!(page instanceof HTMLElement) || !document.hasFocus()) return;

    page.tabIndex = -1;
    page.focus({ preventScroll: true });
  }

  /** So it loads its data again. History and address stay as they are. */
  private buildPageAnew(): void {
    const page = this.outlets.getContext(PRIMARY_OUTLET);
    if (!page?.outlet?.isActivated || !page.route) return;

    page.outlet.deactivate();
    page.outlet.activateWith(page.route, page.injector);
  }
}
