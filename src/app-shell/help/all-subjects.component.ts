import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LinkService } from '../links/link.service';
import { MenuRowComponent } from '../menu/menu-row.component';
import { furtherSubjects, mainSubjects, relatedSubjectKeys } from './subjects';

@Component({
  selector: 'kiv-all-subjects',
  imports: [MenuRowComponent, TranslatePipe],
  template: `
    <div class="sheets column">
      <section class="sheet">
        <h2 class="sheet__title">{{ 'HELP.FIND_ANSWER' | translate }}</h2>
        @for (subject of subjects; track subject.title) {
          <a kivMenuRow [href]="subject.link" [icon]="subject.icon" [label]="subject.title | translate"></a>
        }
      </section>
      <section class="sheet">
        <h2 class="sheet__title">{{ 'HELP.RELATED_SUBJECTS.HEADER' | translate }}</h2>
        @for (subject of relatedSubjects; track subject.title) {
          <a kivMenuRow [href]="subject.link" [label]="subject.title | translate"></a>
        }
      </section>
    </div>
  `,
})
export class AllSubjectsComponent {
  private readonly linkService = inject(LinkService);

  protected readonly subjects = [...mainSubjects, ...furtherSubjects].map(({ icon, key }) => ({
    icon,
    link: this.linkService.getLink('HELP', key),
    title: `HELP.SUBJECTS.${key}`,
  }));

  protected readonly relatedSubjects = relatedSubjectKeys.map((key) => ({
    link: this.linkService.getLink('HELP', key),
    title: `HELP.RELATED_SUBJECTS.${key}`,
  }));
}
