import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './start-up/app.component';
import { appConfig } from './start-up/app.config';

document.addEventListener(
  'deviceready',
  () => {
    console.log('deviceready');
    bootstrapApplication(AppComponent, appConfig).catch((error: unknown) => console.error(error));
    // The first questions to the back end go before. The header's icons need the elements first.
    void import('@vyn/elements').then(({ defineCustomElements }) => defineCustomElements(window));
  },
  { once: true },
);
