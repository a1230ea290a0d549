import { Routes } from '@angular/router';
import { provideMailStore } from '../messaging-service/mail.store';
import { MailHelpSubpageComponent } from './mail-help-subpage.component';

export default [
  { path: ':messagingServiceId', providers: [provideMailStore()], component: MailHelpSubpageComponent },
] satisfies Routes;
