import { Component } from '@angular/core';
import { RouterOutlet } from '@angular/router';

@Component({
  selector: 'kiv-root',
  imports: [RouterOutlet],
  template: `<main class="outlet"><router-outlet /></main>`,
})
export class AppComponent {}
