/*
 * Opens the mobile hub page with the stores of its panel provided on the route.
 */
import { Routes } from '@angular/router';
import { provideMobilePanelStores } from '@care-mobile';
import { MobileHubPageComponent } from './mobile-hub-page.component';

export default [
  { path: '', providers: [provideMobilePanelStores()], component: MobileHubPageComponent },
] satisfies Routes;
