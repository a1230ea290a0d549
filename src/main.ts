import { bootstrapApplication } from '@angular/platform-browser';
import { ignoreSecondTaps } from '@front-end-library';
import { defineIcon } from '@vyn/icon';
import { AppComponent } from './start-up/app.component';
import { appConfig } from './start-up/app.config';

document.addEventListener(
  'deviceready',
  () => {
    console.log('deviceready');
    defineIcon();
    ignoreSecondTaps(document);
    bootstrapApplication(AppComponent, appConfig).catch((error: unknown) => console.error(error));
    // The first page goes before the other elements: they come while it waits for the back end, or once it is drawn.
    whenIdle(() => void import('@vyn/elements').then(({ defineCustomElements }) => defineCustomElements(window)));
  },
  { once: true },
);

/** The web view of iOS has no idle time to offer: there the work begins at once. */
function whenIdle(work: () => void): void {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, { timeout: 1000 });
  else work();
}
