import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';
import { IdentityComponentWrapperComponent } from './identity-component-wrapper.component';

/** Places the element that the identity module defines. Until then it takes no room. No page places it. */
@Component({
  selector: 'care-identity-login-and-password-accordion-content-container',
  imports: [IdentityComponentWrapperComponent],
  template: `
    <care-identity-component-wrapper>
      <care-identity-login-and-password-accordion-content />
    </care-identity-component-wrapper>
  `,
  styles: 'care-identity-login-and-password-accordion-content:not(:defined) { display: none; }',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class IdentityLoginAndPasswordContainerComponent {}
