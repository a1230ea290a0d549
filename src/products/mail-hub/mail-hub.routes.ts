/*
 * Opens the mail hub page with its store provided on the route.
 */
import { Routes } from '@angular/router';
import { provideMailStore } from '@care-mail';
import { MailHubPageComponent } from './mail-hub-page.component';

export default [{ path: '', providers: [provideMailStore()], component: MailHubPageComponent }] satisfies Routes;
