import { Component, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { SwitchComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { MenuRowComponent } from '../menu/menu-row.component';
import { SettingsService } from '../settings/settings.service';
import { DevMenuService } from './dev-menu.service';

/** For testers, and so in English only. */
@Component({
  selector: 'kiv-dev-menu',
  imports: [MenuRowComponent, RouterLink, SwitchComponent, VynIcon],
  templateUrl: './dev-menu.component.html',
  styles: 'care-switch { margin-block: calc(-1 * var(--space-2)); }',
  host: { lang: 'en' },
})
export class DevMenuComponent {
  protected readonly devMenuService = inject(DevMenuService);
  protected readonly settingsService = inject(SettingsService);
}
