/*
 * Maps the addresses below the app settings to their pages. The menu itself stands at the empty
 * path and has its title resolved, while the other pages name theirs as fixed data.
 */
import { inject } from '@angular/core';
import { ResolveFn, Routes } from '@angular/router';
import { provideProductState } from '@care-core';
import { AuthService } from '../auth/auth.service';
import { loggedInGuard } from '../auth/guards';
import { ImprintComponent } from './imprint.component';
import { LanguageSettingsComponent } from './language-settings.component';
import { SettingsMenuComponent } from './settings-menu.component';
import { TarveloAppsComponent } from './tarvelo-apps.component';

/**
 * Reads the login state at the time of the navigation. The menu's route runs its resolvers on
 * every navigation, so the title can change after a log-out though the address stays the same.
 */
const settingsResolver: ResolveFn<string> = () => (inject(AuthService).isLoggedIn() ? 'PROFILE' : 'SETTINGS');

export default [
  {
    path: '',
    resolve: { title: settingsResolver },
    runGuardsAndResolvers: 'always',
    providers: [provideProductState()],
    component: SettingsMenuComponent,
  },
  { path: 'language', data: { title: 'LANGUAGE' }, component: LanguageSettingsComponent },
  { path: 'tarvelo-apps', data: { title: 'TARVELO_APPS' }, component: TarveloAppsComponent },
  { path: 'imprint', data: { title: 'IMPRINT' }, component: ImprintComponent },
  { path: 'devmenu', loadChildren: () => import('../dev-menu/dev-menu.routes') },
  {
    path: 'main-number',
    data: { title: 'MAIN_NUMBER' },
    canActivate: [loggedInGuard],
    runGuardsAndResolvers: 'always',
    // The router fetches these routes while it matches the address, before `loggedInGuard` runs.
    loadChildren: () => import('./main-number.routes'),
  },
] satisfies Routes;
