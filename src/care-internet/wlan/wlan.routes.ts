import { Routes } from '@angular/router';
import { provideInternetStore } from '../internet.store';
import { WlanSubpageComponent } from './wlan-subpage.component';

export default [
  { path: ':accountNumber/:openAccordion', component: WlanSubpageComponent, providers: [provideInternetStore()] },
  { path: ':accountNumber', component: WlanSubpageComponent, providers: [provideInternetStore()] },
] satisfies Routes;
