import { afterNextRender, Component, inject, Injector, ViewEncapsulation } from '@angular/core';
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
  private readonly injector = inject(Injector);
  protected readonly navigation = inject(NavigationService);

  /** The link that led there is gone: keyboard and screen reader users carry on in the new page. */
  protected focusPage(page: Element | null): void {
    // Any earlier, the focus would have the page laid out while it is still empty.
    afterNextRender({ write: () => page instanceof HTMLElement && takeFocus(page) }, { injector: this.injector });
  }
}

function takeFocus(page: HTMLElement): void {
  if (!document.hasFocus() || page.contains(document.activeElement)) return;

  page.tabIndex = -1;
  page.focus({ preventScroll: true });
}
