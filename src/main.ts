import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './start-up/app.component';
import { appConfig } from './start-up/app.config';

document.addEventListener(
  'deviceready',
  () => {
    console.log('deviceready');
    bootstrapApplication(AppComponent, appConfig).catch((error: unknown) => console.error(error));
  },
  { once: true },
);
