import { Routes } from '@angular/router';
import { VoxiloAddNewVoxiloComponent } from './add-new-voxilo.component';

export default [{ path: '', component: VoxiloAddNewVoxiloComponent }] satisfies Routes;
