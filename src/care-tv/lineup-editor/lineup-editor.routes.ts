/*
 * Provides the line-up store at the route itself and shows the editor there.
 */
import { Routes } from '@angular/router';
import { provideLineupStore } from '../lineups/store/providers';
import { LineupDetailComponent } from './lineup-detail.component';

export default [{ path: '', providers: [provideLineupStore()], component: LineupDetailComponent }] satisfies Routes;
