import { Component, computed } from '@angular/core';
import { VoxiloType } from '../mailboxes/voxilo.model';
import { subpageVoxilo, VoxiloSubpage } from '../subpage/subpage-voxilo';
import { VoxiloSubpageComponent } from '../subpage/voxilo-subpage.component';
import { VoxiloDefaultGreetingComponent } from './default-greeting.component';
import { PersonalGreetingType } from './greeting.model';
import { VoxiloPersonalGreetingComponent } from './personal-greeting.component';

/** What callers hear when they reach the mailbox. */
@Component({
  selector: 'care-voxilo-greetings',
  imports: [VoxiloDefaultGreetingComponent, VoxiloPersonalGreetingComponent, VoxiloSubpageComponent],
  template: `
    <care-voxilo-subpage [voxilo]="selectedVoxilo()">
      @if (selectedVoxilo(); as voxilo) {
        <div class="card-grid">
          <care-voxilo-default-greeting [msisdn]="voxilo.msisdn" />
          @for (type of personalTypes(); track type) {
            <care-voxilo-personal-greeting
              [greetingType]="type"
              [msisdn]="voxilo.msisdn.phoneNumber"
              [isVoxiloBasic]="isBasic()"
            />
          }
        </div>
      }
    </care-voxilo-subpage>
  `,
})
export class VoxiloGreetingsComponent {
  protected readonly selectedVoxilo = subpageVoxilo(VoxiloSubpage.GREETINGS);
  protected readonly isBasic = computed(() => this.selectedVoxilo()?.type === VoxiloType.BASIC);
  protected readonly personalTypes = computed((): PersonalGreetingType[] =>
    this.isBasic() ? ['PRIMARY'] : ['PRIMARY', 'SECONDARY', 'INTERNATIONAL'],
  );
}
