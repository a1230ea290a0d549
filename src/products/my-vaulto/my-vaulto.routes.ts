import { Routes } from '@angular/router';
import { MyVaultoHubPageComponent } from './my-vaulto-hub-page.component';

export default [{ path: '', component: MyVaultoHubPageComponent }] satisfies Routes;
