/*
 * Places the mail hub on a page, with nothing added.
 */
import { Component } from '@angular/core';
import { MailHubComponent } from '@care-mail';

@Component({ selector: 'kiv-mail-hub', imports: [MailHubComponent], template: '<care-mail-hub />' })
export class MailHubPageComponent {}
