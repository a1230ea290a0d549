import { bootstrapApplication } from '@angular/platform-browser';
import { defineCustomElements } from '@vyn/elements';
import { AppComponent } from './start-up/app.component';
import { appConfig } from './start-up/app.config';

document.addEventListener(
  'deviceready',
  () => {
    console.log('deviceready');
    defineCustomElements(window);
    bootstrapApplication(AppComponent, appConfig).catch((error: unknown) => console.error(error));
  },
  { once: true },
);
