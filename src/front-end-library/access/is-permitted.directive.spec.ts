import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { failure } from '../testing';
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
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    const backEnd = TestBed.inject(HttpTestingController);
    const fixture = TestBed.createComponent(HostComponent);
    const expectText = async (text: string) => {
      await fixture.whenStable();
      expect(fixture.nativeElement.textContent).toBe(text);
    };
    const ask = async (vcn: string) => {
      fixture.componentInstance.vcn.set(vcn);
      await fixture.whenStable();
      return backEnd.expectOne(`/qox/dax/v1/permissions/usecase/CANCEL_SUBSCRIPTION?vcn=${vcn}`);
    };

    await expectText('');
    backEnd.verify();

    (await ask('100')).flush({ permit: true });
    await expectText('card');

    const second = await ask('200');
    await expectText('');
    second.flush({ permit: false });
    await expectText('');

    (await ask('300')).flush(...failure());
    await expectText('');

    (await ask('400')).flush({ permit: true });
    await expectText('card');
  });
});
