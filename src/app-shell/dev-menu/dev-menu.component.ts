import { Component, CUSTOM_ELEMENTS_SCHEMA, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { SwitchComponent } from '@care-ui';
import { MenuRowComponent } from '../menu/menu-row.component';
import { SettingsService } from '../settings/settings.service';
import { DevMenuService } from './dev-menu.service';

/** For testers, and so in English only. */
@Component({
  selector: 'kiv-dev-menu',
  imports: [MenuRowComponent, RouterLink, SwitchComponent],
  templateUrl: './dev-menu.component.html',
  styles: 'care-switch { margin-block: calc(-1 * var(--space-2)); }',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { lang: 'en' },
})
export class DevMenuComponent {
  protected readonly devMenuService = inject(DevMenuService);
  protected readonly settingsService = inject(SettingsService);
}
