import { Routes } from '@angular/router';
import { YouthPurchaseProtectionSubpageComponent } from './youth-purchase-protection-subpage.component';

export default [{ path: ':tvDetailsId', component: YouthPurchaseProtectionSubpageComponent }] satisfies Routes;
