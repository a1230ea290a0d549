/*
 * Follows the guided support address from the call through the deposit request to the finished
 * text. `askFor` sets up a customer and starts the call, `deposit` catches the request that
 * results, and the test answers it. Until that answer the promise stays open, so awaiting it
 * earlier would hang the test.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CustomerSegment, LocationRef } from '@front-end-library';
import { provideTranslateService } from '@ngx-translate/core';
import { lastValueFrom } from 'rxjs';
import { logIn, provideCustomerAndBackEnd } from '../../testing';
import { TechSupportUrlFactoryService } from './tech-support-url-factory.service';

const site = 'https://www.test.example';

describe('the address of the guided support', () => {
  // Fails a test that leaves a request unaccounted for; in the last test this shows that nothing
  // was sent.
  afterEach(() => TestBed.inject(HttpTestingController).verify());

  it('carries nothing but the id of its deposit', async () => {
    const url = askFor({ vcn: '100' });
    const request = deposit();
    request.flush({ exchangeId: 'ex-1' });

    // Compares the serialized text, so the order of the fields counts too. The empty account
    // number that `askFor` passes has become null, and "mobile" has become "MOBILE".
    expect(request.request.serializeBody()).toBe(
      '{"ostrelAccountNumber":null,"vcn":"100","bundleAssetIntegrationId":"MB-1","service":"MOBILE",' +
        '"mainSegment":"SME","stack":"N","msisdn":"41790000001","language":"it"}',
    );
    expect(await url).toBe(`${site}/techsupport/online/app/Tendwise?pesId=ex-1`);
  });

  it('fails when the answer lacks that id', async () => {
    const url = askFor({ vcn: '100' });
    deposit().flush({});
    await expect(url).rejects.toThrow('exchange id');
  });

  it('fails at once without a customer number', async () => {
    await expect(askFor({})).rejects.toThrow('customer number');
  });
});

function askFor(customer: { vcn?: string }): Promise<string> {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideTranslateService({ lang: 'it' }),
      { provide: LocationRef, useValue: { nativeLocation: { hostname: site } } },
    ],
  });
  logIn(customer, {}, { segment: CustomerSegment.SME });
  const urls = TestBed.inject(TechSupportUrlFactoryService);
  // `lastValueFrom` subscribes at once, so the request is already waiting when `deposit` looks for
  // it.
  return lastValueFrom(urls.getTechnicalSupportUrlWithServiceAndIntegrationId('mobile', 'MB-1', '', '41790000001'));
}

/**
 * `expectOne` throws unless exactly one request matches. The customer number, lifetime, contract
 * name and version in this address are the arguments that the factory passes on.
 */
const deposit = () =>
  TestBed.inject(HttpTestingController).expectOne(
    '/qox/dax/parameterexchange/v1/secure/vcn/100?ttl=1&contractName=TENDWISE_START_PARAMS_AGENT&version=1',
  );
