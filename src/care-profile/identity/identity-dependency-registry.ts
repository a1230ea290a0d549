import * as common from '@angular/common';
import * as http from '@angular/common/http';
import * as core from '@angular/core';
import * as browser from '@angular/platform-browser';
import * as qoxSharedFrontend from '@front-end-library';
import * as effects from '@ngrx/effects';
import * as store from '@ngrx/store';
import * as storeDevtools from '@ngrx/store-devtools';
import * as translate from '@ngx-translate/core';
import * as dates from 'date-fns';
import * as phoneNumbers from 'libphonenumber-js/max';
import * as rxjs from 'rxjs';
import * as operators from 'rxjs/operators';

export type IdentityDependencyRegistry = ReturnType<typeof createIdentityDependencyRegistry>;

/**
 * What the identity module runs on, in place of copies of its own. Custom elements and animations are the browser's.
 * Whole libraries cannot be trimmed: a route that reaches this file makes the app much heavier.
 */
export const createIdentityDependencyRegistry = (platform: core.PlatformRef) => ({
  core,
  common,
  http,
  platformBrowser: { ...browser, platformBrowser: () => platform },
  customElements: window.customElements,
  animations: { Animation: window.Animation, KeyframeEffect: window.KeyframeEffect },
  store,
  effects,
  storeDevtools,
  translate,
  rxjs,
  operators,
  elementChangeDetection: core.ChangeDetectionStrategy.OnPush,
  phoneNumbers,
  dates,
  qoxSharedFrontend,
});
