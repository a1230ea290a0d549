/*
 * Takes the directive through several customers in turn, with a simulated back end and a subject
 * that plays the customer's return. The steps build on each other: what one customer leaves on the
 * screen is where the next one starts.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { failure } from '../testing';
import { CUSTOMER_BACK } from './freshness';
import { IsPermittedDirective } from './is-permitted.directive';

@Component({
  imports: [IsPermittedDirective],
  template: `<ng-template qoxIsPermitted [vcn]="vcn()" [widgetType]="widget">card</ng-template>`,
})
class HostComponent {
  readonly vcn = signal<string | undefined>(undefined);
  readonly widget = 'CANCEL_SUBSCRIPTION';
}

describe('qoxIsPermitted', () => {
  it('creates its content only for customers who may use it', async () => {
    const customerBack = new Subject<void>();
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), { provide: CUSTOMER_BACK, useValue: customerBack }],
    });
    const backEnd = TestBed.inject(HttpTestingController);
    const fixture = TestBed.createComponent(HostComponent);
    const expectText = async (text: string) => {
      await fixture.whenStable();
      expect(fixture.nativeElement.textContent).toBe(text);
    };
    // `expectOne` fails unless exactly one such request is open, so after a return it also proves
    // that the question was asked again.
    const requestFor = (vcn: string) =>
      backEnd.expectOne(`/qox/dax/v1/permissions/usecase/CANCEL_SUBSCRIPTION?vcn=${vcn}`);
    const ask = async (vcn: string) => {
      fixture.componentInstance.vcn.set(vcn);
      await fixture.whenStable();
      return requestFor(vcn);
    };

    await expectText('');
    // Without a customer number no request may go out.
    backEnd.verify();

    (await ask('100')).flush({ permit: true });
    await expectText('card');

    const second = await ask('200');
    // The card of customer 100 must vanish while the answer for 200 is still awaited.
    await expectText('');
    second.flush({ permit: false });
    await expectText('');

    (await ask('300')).flush(...failure());
    customerBack.next();
    // This answer arrives well but holds no verdict. The service turns it into an error, so it
    // counts as a failure and the next return asks once more.
    requestFor('300').flush({ message: 'maintenance' });
    await expectText('');

    customerBack.next();
    requestFor('300').flush({ permit: true });
    await expectText('card');
    // Now the card stands, so the return is passed over and `verify` finds no open request.
    customerBack.next();
    backEnd.verify();
  });
});
