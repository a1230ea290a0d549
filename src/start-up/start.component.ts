import { Component, inject } from '@angular/core';
import { AppBootStrapService } from './app-boot-strap.service';

/** The address "/" leads to the start page: the app starts again. */
@Component({ selector: 'kiv-start', template: '' })
export class StartComponent {
  constructor() {
    inject(AppBootStrapService).start();
  }
}
