/*
 * Stacks up to three parts in one hub: the product, the allowance and the invitation to register.
 * Each has its own input and shows independently of the others, so product and allowance can stand
 * together, and with no input set the hub stays empty. Which parts apply is decided by whoever
 * sets the inputs.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { HubComponent } from '@care-ui';
import { MyVaultoAllowance, MyVaultoProduct } from '../my-vaulto.service';
import { MyVaultoAllowanceComponent } from './my-vaulto-allowance.component';
import { MyVaultoOnboardingComponent } from './my-vaulto-onboarding.component';
import { MyVaultoProductComponent } from './my-vaulto-product.component';

@Component({
  selector: 'care-my-vaulto-hub',
  imports: [HubComponent, MyVaultoAllowanceComponent, MyVaultoOnboardingComponent, MyVaultoProductComponent],
  template: `
    <care-hub adobeTargetLabel="my-vaulto-hub">
      <div hub-content class="stack">
        @if (myVaultoProduct(); as product) {
          <care-my-vaulto-product [myVaultoProduct]="product" />
        }
        @if (myVaultoAllowance(); as allowance) {
          <care-my-vaulto-allowance [myVaultoAllowance]="allowance" />
        }
        @if (isOnboarding()) {
          <care-my-vaulto-onboarding />
        }
      </div>
    </care-hub>
  `,
})
export class MyVaultoHubComponent {
  readonly myVaultoProduct = input<MyVaultoProduct>();
  readonly myVaultoAllowance = input<MyVaultoAllowance>();
  /**
   * The bare attribute counts as true, the string 'false' as false.
   */
  readonly isOnboarding = input(false, { transform: booleanAttribute });
}
