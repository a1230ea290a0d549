import { Routes } from '@angular/router';
import { provideProductStore } from '@care-core';
import { DeeplinkComponent } from './deeplink.component';

export default [{ path: '', providers: [provideProductStore()], component: DeeplinkComponent }] satisfies Routes;
