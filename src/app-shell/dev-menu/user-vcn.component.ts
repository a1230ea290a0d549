import { Component, inject } from '@angular/core';
import { ChoiceRowComponent } from '../menu/choice-row.component';
import { DevMenuService } from './dev-menu.service';

@Component({
  selector: 'kiv-user-vcn',
  imports: [ChoiceRowComponent],
  template: `
    <div class="sheets column">
      <div class="sheet">
        @for (vcn of availableVcn; track vcn) {
          <button kivChoiceRow [checked]="vcn === devMenuService.currentVcn()" (click)="devMenuService.setMockVcn(vcn)">
            {{ vcn }}
          </button>
        }
      </div>
    </div>
  `,
})
export class UserVcnComponent {
  protected readonly devMenuService = inject(DevMenuService);
  protected readonly availableVcn = [100, 101, 102, 103, 104, 105, 106, 107, 111, 150, 200, 202];
}
