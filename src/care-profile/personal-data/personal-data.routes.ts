import { Routes } from '@angular/router';
import { PersonalDataPageComponent } from './personal-data-page.component';

export default [{ path: '', component: PersonalDataPageComponent }] satisfies Routes;
