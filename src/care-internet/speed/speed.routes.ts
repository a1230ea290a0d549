import { Routes } from '@angular/router';
import { provideInternetStore } from '../internet.store';
import { InternetSpeedSubpageComponent } from './internet-speed-subpage.component';

export default [
  { path: ':accountNumber', component: InternetSpeedSubpageComponent, providers: [provideInternetStore()] },
] satisfies Routes;
