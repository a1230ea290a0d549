import { Routes } from '@angular/router';

/** The phone build has no such pages; the demo build puts `demo-routes.demo.ts` in the place of this file. */
export const demoRoutes: Routes = [];
