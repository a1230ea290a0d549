import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { injectSessionContext, InternetUrlFactoryService, UserStoreService } from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { SessionChannel } from '@front-end-library';
import { RouterDeviceType } from '../../device/router';
import { injectTexts } from '../../texts/texts';
import { injectWlanTracker } from '../wlan-tracker';

/** Help for this router, and its backups. */
@Component({
  selector: 'care-router-related-topics',
  imports: [RelatedTopicsComponent],
  template: `
    @if (linkList().length) {
      <care-related-topics [linkList]="linkList()" cardLocation="ACCORDION" />
    }
  `,
  styles: ':host:empty { display: none; }',
})
export class RouterRelatedTopicsComponent {
  readonly isUserInHomeNetwork = input<boolean>();
  readonly deviceType = input<RouterDeviceType>();
  readonly parentTrackingLocation = input<string>();

  private readonly urls = inject(InternetUrlFactoryService);
  private readonly channel = toSignal(inject(UserStoreService).selectUserChannel());
  private readonly context = injectSessionContext();
  private readonly t = injectTexts('WLAN_SUBPAGE.RELATED_TOPICS.LINKS.ROUTER_HELP');
  private readonly tracker = injectWlanTracker('tile-link-list', this.parentTrackingLocation);

  protected readonly linkList = computed(() => {
    const [isAtHome, deviceType, context] = [this.isUserInHomeNetwork(), this.deviceType(), this.context()];
    if (isAtHome === undefined || !deviceType) return [];

    const topic = topicsOf('WLAN_SUBPAGE.RELATED_TOPICS.LINKS', 'wlan-router', this.tracker.location() ?? '');
    const help = topic('ROUTER_HELP.TEXT', 'router-help', this.t('BASE_URL') + this.helpPage(deviceType));
    return context && (isAtHome || this.channel() === SessionChannel.VEKO)
      ? [help, topic('ROUTER_BACKUP.TEXT', 'router-backup', this.urls.createRouterBackupUrl(context))]
      : [help];
  });

  private helpPage(deviceType: RouterDeviceType): string {
    const businessHelp = this.t('DUNMIRA_BUSINESS_HELP_URL');
    const pages: Record<RouterDeviceType, string> = {
      ROUTELIA_PLUS: 'internet-router/routelia.html',
      ROUTELIA_LIGHT: 'internet-router/routelia-light.html',
      ROUTELIA_STANDARD: 'internet-router/routelia-standard.html',
      ROUTELIA_2: 'internet-router/routelia2.html',
      ROUTELIA_3: 'internet-router/routelia3.html',
      DUNMIRA_GRANDE: 'internet-router/dunmira-grande.html',
      DUNMIRA_BUSINESS_1: `${businessHelp}#tab=0`,
      DUNMIRA_BUSINESS_2: `${businessHelp}#tab=1`,
      OTHER: 'internet-router.html',
    };
    return pages[deviceType] ?? pages.OTHER;
  }
}
