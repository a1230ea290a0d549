import { provideHttpClient, withInterceptors, withXhr } from '@angular/common/http';
import { ApplicationConfig, inject, provideAppInitializer, provideEnvironmentInitializer } from '@angular/core';
import { REMOVE_STYLES_ON_COMPONENT_DESTROY } from '@angular/platform-browser';
import { provideRouter, withDisabledInitialNavigation, withRouterConfig, withViewTransitions } from '@angular/router';
import {
  authInterceptor,
  environment,
  HrefInterceptorService,
  KivLocationRef,
  KivWindowRef,
  NativeTrackingLoaderService,
  NativeTrackingService,
} from '@app-shell';
import {
  EXTERNAL_SITES,
  forgetOnLogOut,
  headerInterceptor,
  HubNavigationService,
  mockInterceptor,
  provideCustomerStore,
  provideErrorStore,
  provideFreshness,
  provideSessionEnd,
  provideUserStore,
  provideViewStateStore,
  provideWhitelistStore,
} from '@care-core';
import { LocationRef, SYSTEM_ENVIRONMENT, TrackingService, WindowRef } from '@front-end-library';
import { provideRouterStore } from '@ngrx/router-store';
import { provideStore } from '@ngrx/store';
import { provideStoreDevtools } from '@ngrx/store-devtools';
import { AppBootStrapService } from './app-boot-strap.service';
import { demoRoutes } from './demo-routes';
import { slidePage } from './page-change';
import { routes } from './routes';
import { provideTexts } from './texts/texts';

export const appConfig: ApplicationConfig = {
  providers: [
    provideRouter(
      [...demoRoutes, ...routes],
      withDisabledInitialNavigation(),
      withRouterConfig({ onSameUrlNavigation: 'reload' }),
      withViewTransitions({ skipInitialTransition: true, onViewTransitionCreated: slidePage }),
    ),
    // XHR brings an answer in one task. "fetch" takes several, and each waits for the page that is being drawn.
    provideHttpClient(withXhr(), withInterceptors([authInterceptor, mockInterceptor, headerInterceptor])),
    provideTexts(),
    // A component's styles are read once, not with every visit of its page.
    { provide: REMOVE_STYLES_ON_COMPONENT_DESTROY, useValue: false },

    provideStore({}, { metaReducers: [forgetOnLogOut] }),
    provideSessionEnd(),
    provideFreshness(),
    provideUserStore(),
    provideCustomerStore(),
    provideViewStateStore(),
    provideErrorStore(),
    provideWhitelistStore(),
    provideRouterStore(),
    ngDevMode ? provideStoreDevtools({ name: 'My Tarvelo App', maxAge: 25 }) : [],

    { provide: SYSTEM_ENVIRONMENT, useValue: environment.systemEnvironment },
    { provide: EXTERNAL_SITES, useValue: environment.sites },

    // Whatever a feature opens or tracks goes through the native app.
    { provide: WindowRef, useExisting: KivWindowRef },
    { provide: LocationRef, useExisting: KivLocationRef },
    { provide: HubNavigationService, useExisting: HrefInterceptorService },
    { provide: TrackingService, useExisting: NativeTrackingService },
    provideEnvironmentInitializer(() => inject(NativeTrackingLoaderService)),

    provideAppInitializer(() => inject(AppBootStrapService).init()),
  ],
};
