import { Component, inject, ViewEncapsulation } from '@angular/core';
import { RouterOutlet } from '@angular/router';
import { NavComponent, NavigationService, SwipeBackDirective } from '@app-shell';
import { FullscreenLoaderComponent, NotificationHeaderComponent } from '@care-ui';

@Component({
  selector: 'kiv-root',
  imports: [FullscreenLoaderComponent, NavComponent, NotificationHeaderComponent, RouterOutlet, SwipeBackDirective],
  template: `
    @if (navigation.showNav()) {
      <kiv-nav
        [animate.enter]="navigation.isTermsAndConditions() ? 'header-enters' : ''"
        animate.leave="header-leaves"
      />
    }
    <care-notification-header />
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

  /** What led there is gone: who moves by keyboard or listens to the page goes on in the new one. */
  protected focusPage(page: Element | null): void {
    if (!(page instanceof HTMLElement) || !document.hasFocus()) return;

    page.tabIndex = -1;
    page.focus({ preventScroll: true });
  }
}
