import { Routes } from '@angular/router';
import { DataProtectionWidgetComponent } from './data-protection-widget.component';

export default [{ path: '', component: DataProtectionWidgetComponent }] satisfies Routes;
