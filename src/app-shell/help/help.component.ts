import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IconName } from '@design-system';
import { ANALYTICS, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { LinkService } from '../links/link.service';
import { MenuRowComponent } from '../menu/menu-row.component';
import { NavigationService } from '../navigation/navigation.service';
import { expertContacts, mainSubjects } from './subjects';

interface HelpMenuItem {
  readonly icon?: IconName;
  /** Stands in the place of the icon. */
  readonly picture?: string;
  /** An address on the web, or a page below this one. */
  readonly link: string;
  readonly title: string;
  readonly subtitle?: string;
  readonly openExternalBrowser?: boolean;
}

@Component({
  selector: 'kiv-help',
  imports: [MenuRowComponent, TrackingDirective, TranslatePipe],
  templateUrl: './help.component.html',
})
export class HelpComponent {
  private readonly linkService = inject(LinkService);
  private readonly navigationService = inject(NavigationService);
  private readonly route = inject(ActivatedRoute);
  protected readonly analytics = ANALYTICS;

  protected readonly findAnswerItems = computed((): HelpMenuItem[] => [
    ...mainSubjects.map(({ icon, key }) => ({
      icon,
      link: this.linkService.getLink('HELP', key),
      title: `HELP.SUBJECTS.${key}`,
    })),
    { icon: 'icon-more', link: 'all-subjects', title: 'HELP.SUBJECTS.ALL_SUBJECTS' },
  ]);

  protected readonly askExpertItems = computed((): HelpMenuItem[] =>
    expertContacts.map(({ key, ...contact }) => ({
      ...contact,
      link: this.linkService.getLink('HELP', key),
      title: `HELP.EXPERT_CONTACTS.${key}.TITLE`,
      subtitle: `HELP.EXPERT_CONTACTS.${key}.SUBTITLE`,
    })),
  );

  protected openUrl({ link, openExternalBrowser }: HelpMenuItem): void {
    if (link.startsWith('http')) this.navigationService.openUrlInNativeBrowser(link, openExternalBrowser);
    else void this.navigationService.goTo(link, { relativeTo: this.route });
  }
}
