import { Component, input } from '@angular/core';
import { IconName, VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/** Says that the devices are being loaded, or could not be. Its own content is the way on. */
@Component({
  selector: 'care-device-status',
  imports: [TranslatePipe, VynIcon],
  template: `
    <vyn-icon size="5" [iconName]="iconClass()" />
    <p>{{ descriptionKey() | translate }}</p>
    <ng-content />
  `,
  host: { class: 'status-box', role: 'status' },
})
export class DeviceStatusComponent {
  readonly iconClass = input.required<IconName>();
  readonly descriptionKey = input.required<string>();
}
