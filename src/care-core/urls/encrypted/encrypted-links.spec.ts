import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { LocationRef, SessionContext } from '@front-end-library';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { InternetUrlFactoryService } from '../portals/internet-url-factory.service';
import { OutgoingDeepLinkUseCase } from './outgoing-deep-link-use-case';
import { ParameterExchangeService } from './parameter-exchange.service';
import { ParametersEncrypterService } from './parameters-encrypter.service';

const site = 'https://www.test.example';
const back = `returnUrl=https://www.test.example&cancelUrl=https://www.test.example`;

beforeEach(() => {
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideHttpClientTesting(),
      provideTranslateService(),
      { provide: LocationRef, useValue: { nativeLocation: { href: site, hostname: site } } },
    ],
  });
  TestBed.inject(TranslateService).use('it');
});

afterEach(() => TestBed.inject(HttpTestingController).verify());

describe('ParametersEncrypterService', () => {
  it('gets the address whose parameters only the portal can read', () => {
    const encrypter = TestBed.inject(ParametersEncrypterService);
    const opened = vi.fn();
    encrypter
      .encryptParameters(
        OutgoingDeepLinkUseCase.HELMDECK_TOPUP_BALANCE,
        encrypter.buildHelmdeckHttpParams('+41 79 000 00 01'),
      )
      .subscribe(opened);

    TestBed.inject(HttpTestingController)
      .expectOne('/qox/dax/outgoing-deeplinks/v1/helmdeck/top-up-balance/encrypt?msisdn=41790000001&lang=it')
      .flush('https://helmdeck.example/?e=x');
    expect(opened).toHaveBeenCalledExactlyOnceWith('https://helmdeck.example/?e=x');
  });

  it('names device and prepaid only where there are such', () => {
    const encrypter = TestBed.inject(ParametersEncrypterService);
    const line = 'subscriptionId=S1&msisdn=41790000001&accountNumber=100&lang=it';
    expect(`${encrypter.buildPadrelHttpParams('S1', '41790000001', '100')}`).toBe(`${line}&${back}`);
    expect(`${encrypter.buildPadrelHttpParams('S1', '41790000001', '100', '89', true)}`).toBe(
      `${line}&${back}&iccid=89&mode=ngprepaid`,
    );
  });
});

describe('ParameterExchangeService', () => {
  it.each([
    [0, '', '', ''],
    [120, 'START', '1', '?ttl=120&contractName=START&version=1'],
  ])('sends what limits the deposit: %s %s %s', (ttl, contractName, version, query) => {
    TestBed.inject(ParameterExchangeService)
      .generateExchangeId({ a: null }, '1/2', ttl, contractName, version)
      .subscribe();
    const request = TestBed.inject(HttpTestingController).expectOne(
      `/qox/dax/parameterexchange/v1/secure/vcn/1%2F2${query}`,
    );
    expect(request.request.serializeBody()).toBe('{"a":null}');
  });

  it.each([
    [true, { number: '91' }],
    [false, { bundle: '91' }],
  ])('keeps the account out of the address of the internet portal', (isNumber, deposit) => {
    const opened = vi.fn();
    TestBed.inject(InternetUrlFactoryService)
      .createInternetSettingsUrl('91', isNumber, SessionContext.ONLINE, '100')
      .subscribe(opened);

    const request = TestBed.inject(HttpTestingController).expectOne('/qox/dax/parameterexchange/v1/secure/vcn/100');
    expect(request.request.body).toEqual(deposit);
    request.flush({ exchangeId: 'ex-1' });
    expect(opened).toHaveBeenCalledExactlyOnceWith(
      `${site}/internet/online/app/InternetService?lang=it&exchangeId=ex-1`,
    );
  });
});
