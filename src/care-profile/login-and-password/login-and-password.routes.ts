/*
 * One empty-path route, exported as default so that loadChildren can import it directly.
 */
import { Routes } from '@angular/router';
import { LoginAndPasswordPageComponent } from './login-and-password-page.component';

export default [{ path: '', component: LoginAndPasswordPageComponent }] satisfies Routes;
