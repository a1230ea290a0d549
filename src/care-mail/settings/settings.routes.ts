/*
 * Shows the mail settings under a service id, with the mail store provided for this route.
 */
import { Routes } from '@angular/router';
import { provideMailStore } from '../messaging-service/mail.store';
import { MailSettingsSubpageComponent } from './mail-settings-subpage.component';

export default [
  { path: ':messagingServiceId', providers: [provideMailStore()], component: MailSettingsSubpageComponent },
] satisfies Routes;
