/*
 * Lists the operator's other apps from `otherApps` and has `NavigationService` open the tapped
 * one.
 */
import { Component, inject } from '@angular/core';
import { MenuRowComponent } from '../menu/menu-row.component';
import { NavigationService } from '../navigation/navigation.service';
import { OtherApp, otherApps } from './other-apps';

@Component({
  selector: 'kiv-tarvelo-apps',
  imports: [MenuRowComponent],
  template: `
    <div class="sheets column">
      <div class="sheet">
        @for (app of apps; track app.name) {
          <button
            kivMenuRow
            type="button"
            picture="assets/img/device-icons/{{ app.icon }}.png"
            [pictureSize]="30"
            [label]="app.name"
            (click)="openApp(app)"
          ></button>
        }
      </div>
    </div>
  `,
})
export class TarveloAppsComponent {
  private readonly navigationService = inject(NavigationService);
  protected readonly apps = otherApps;

  protected openApp({ scheme, ios, android }: OtherApp): void {
    if (this.navigationService.isIOS) this.navigationService.openApp(scheme, ios);
    else this.navigationService.openApp(android, android);
  }
}
