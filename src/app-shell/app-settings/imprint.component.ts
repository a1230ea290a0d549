/*
 * Supplies the imprint page's template with the app version, the build date and the link to the
 * privacy policy.
 */
import { Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { LinkService } from '../links/link.service';
import { MenuRowComponent } from '../menu/menu-row.component';
import { SettingsService } from '../settings/settings.service';

@Component({
  selector: 'kiv-imprint',
  imports: [MenuRowComponent, RouterLink, TranslatePipe],
  templateUrl: './imprint.component.html',
  styles: `
    /* With large letters the value stands below its label. */
    div.row {
      flex-wrap: wrap;
    }
  `,
})
export class ImprintComponent {
  private readonly linkService = inject(LinkService);

  protected readonly appVersion = inject(SettingsService).appVersion;
  protected readonly buildDate = '04/05/2020 14:35';
  /**
   * All values are strings: 'false' would count as true in a plain condition.
   */
  protected readonly onlyToRead = { onboardingButton: 'hide', button: 'hide', changeBackground: 'false' };
  /**
   * Looked up when first read, and again only if a signal read inside `getLink` changes.
   */
  protected readonly privacyPolicy = computed(() => this.linkService.getLink('IMPRINT', 'PRIVACY_POLICY'));
}
