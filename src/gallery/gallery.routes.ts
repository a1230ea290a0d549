/*
 * Leads the bare address and one with a section's name to the same component.
 */
import { Routes } from '@angular/router';
import { GalleryComponent } from './gallery.component';

const data = { title: 'Gallery', keepKey: true };

export default [
  { path: '', data, component: GalleryComponent },
  { path: ':section', data, component: GalleryComponent },
] satisfies Routes;
