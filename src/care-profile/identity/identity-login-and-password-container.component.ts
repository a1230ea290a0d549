import { Component, Directive } from '@angular/core';
import { IdentityComponentWrapperComponent } from './identity-component-wrapper.component';

@Directive({ selector: 'care-identity-login-and-password-accordion-content' })
class IdentityLoginAndPasswordElement {}

/** Places the element that the identity module defines. Until then it takes no room. No page places it. */
@Component({
  selector: 'care-identity-login-and-password-accordion-content-container',
  imports: [IdentityComponentWrapperComponent, IdentityLoginAndPasswordElement],
  template: `
    <care-identity-component-wrapper>
      <care-identity-login-and-password-accordion-content />
    </care-identity-component-wrapper>
  `,
  styles: 'care-identity-login-and-password-accordion-content:not(:defined) { display: none; }',
})
export class IdentityLoginAndPasswordContainerComponent {}
