/*
 * Checks whole addresses of the portal factories against literal text, one row for each call. The
 * set-up fixes what the addresses depend on beyond their arguments: the current location, the
 * session context in the user store and the language. Each row then takes its factory from the
 * injector, builds one address and compares it with the site plus the expected path. A changed
 * order of parameters therefore fails a row just as a changed value does.
 */
import { TestBed } from '@angular/core/testing';
import { LocationRef, SessionContext } from '@front-end-library';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { UserStoreService } from '../../stores/user/user-store.service';
import { ContactformUrlFactoryService } from './contactform-url-factory.service';
import { CustomerUrlFactoryService } from './customer-url-factory.service';
import { HomescreenUrlFactoryService } from './homescreen-url-factory.service';
import { KelmUrlFactoryService } from './kelm-url-factory.service';
import { MailUrlFactoryService } from './mail-url-factory.service';
import { MobileUrlFactoryService } from './mobile-url-factory.service';
import { RiloUrlFactoryService } from './rilo-url-factory.service';
import { TelephonyUrlFactoryService } from './telephony-url-factory.service';
import { TvUrlFactoryService } from './tv-url-factory.service';
import { VoxiloUrlFactoryService } from './voxilo-url-factory.service';

/**
 * The values of these two become path segments, `online` and `pold`. For the same customer number
 * "12" the homescreen rows differ by them: the `online` address leaves out `accountNumber`, the
 * `pold` one ends with it.
 */
const { ONLINE, POLD } = SessionContext;
/**
 * Serves as both `href` and `hostname` below, so the host name here includes the scheme. It has no
 * "/vavavezir" in it, which is why the fax row expects no `backlink` although the factory asks for
 * a relative one.
 */
const site = 'https://www.test.example';
/**
 * What a return address looks like inside a query: the current `href`, encoded once, as in the
 * `backlink` of the call forwarding row.
 */
const encodedSite = encodeURIComponent(site);

describe('portal addresses', () => {
  beforeEach(() => {
    // The mail row passes no context to its method and still expects `/internet/pold/`, the
    // context that this user store emits.
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: LocationRef, useValue: { nativeLocation: { href: site, hostname: site } } },
        { provide: UserStoreService, useValue: { selectLegacySessionContext: () => of(POLD) } },
      ],
    });
    // Must come before a row builds its address, since the rows expect `lang=fr` and the French
    // path of the contact form.
    TestBed.inject(TranslateService).use('fr');
  });

  // The second entry is a function because the table is read while the tests are being collected,
  // before `beforeEach` has set up the injector. The first entry doubles as the name of the test.
  it.each<[string, () => string]>([
    [
      '/fr/business/pme/aide/contact-forms/formulaire-de-contact.html',
      () => TestBed.inject(ContactformUrlFactoryService).getContactformUrl(true),
    ],
    [
      '/customer/online/app/ContractOverview?mode=details&lang=fr&key=a%26b',
      () => TestBed.inject(CustomerUrlFactoryService).createPbxUrl('a&b', ONLINE),
    ],
    [
      '/homescreen/online/homeScreen.html?lang=fr&subpage=quadra-benefit&openedByVaVavezir=true',
      () => TestBed.inject(HomescreenUrlFactoryService).createManageQuadraUrl(ONLINE, '12'),
    ],
    [
      '/homescreen/pold/homeScreen.html?lang=fr&subpage=quadra-benefit&openedByVaVavezir=true&accountNumber=12',
      () => TestBed.inject(HomescreenUrlFactoryService).createManageQuadraUrl(POLD, '12'),
    ],
    [
      '/homescreen/pold/homeScreen.html?accountNumber=12&openUi=true&lang=fr#/?selectedWireless=%2B41790000001',
      () => TestBed.inject(HomescreenUrlFactoryService).createPoldOpenUiUrl('12', '+41790000001'),
    ],
    [
      '/kelm/online/app/Halvorn?lang=fr&mode=selfcare',
      () => TestBed.inject(KelmUrlFactoryService).createKelmHalvornSelfcareUrl(ONLINE),
    ],
    [
      '/internet/pold/app/Mail?mode=settings&lang=fr',
      () => TestBed.inject(MailUrlFactoryService).createMailSettingsUrl(),
    ],
    [
      '/mobile/online/app/MobileEntertainment?mode=showSubscriptionOverview&lang=fr&number=%2B41790000001',
      () => TestBed.inject(MobileUrlFactoryService).getMobilePaymentUrl('+41790000001', ONLINE),
    ],
    [
      '/rilo/online/prebill?lang=fr&objectKey=100-5000&subscriptionId=S1&tabtype=COLLECTIVEBILL_SUBSCRIPTION',
      () => TestBed.inject(RiloUrlFactoryService).createAskForCostUrl('100', 'S1', '5000', ONLINE),
    ],
    [
      '/rilo/online/billOverview?lang=fr&objectKey=100-5000&invoiceId=42#42',
      () => TestBed.inject(RiloUrlFactoryService).createBillOverviewInvoiceUrl(ONLINE, '100', '5000', '42'),
    ],
    [
      `/telephony/online/app/SchedulingService?lang=fr&backlink=${encodedSite}&bundle=VN-1#/?selectedNumber=%2B41443334455`,
      () => TestBed.inject(TelephonyUrlFactoryService).createCallForwardingUrl('VN-1', '+41443334455', ONLINE),
    ],
    [
      '/telephony/online/app/VoipPersonalizeCall?mode=overview&accordion=busyLine&lang=fr&phoneNumber=41443334455',
      () =>
        TestBed.inject(TelephonyUrlFactoryService).createVoipPhoneNumberSettingsUrl('41443334455', ONLINE, 'busyLine'),
    ],
    [
      '/tv/online/app/TV?mode=overview&lang=fr&type=tvFlux2&bundle=TN-1&backlink=%2Fvavavezir',
      () => TestBed.inject(TvUrlFactoryService).createTvFluxModifyUrl('TN-1', ONLINE),
    ],
    [
      `/map/online/qualifyOrder.html?mode=catalogSME&selectedAccessId=ACC-77&returnUrl=${encodedSite}`,
      () => TestBed.inject(TvUrlFactoryService).createCustomizeBundleProductUrl('ACC-77', true, ONLINE),
    ],
    [
      '/voxilo/online/app/VoxiloFaxService?mode=showFaxes&lang=fr&phoneNumber=%2B41790000001',
      () => TestBed.inject(VoxiloUrlFactoryService).getVoxiloFaxServiceUrl(ONLINE, '41790000001', 'showFaxes'),
    ],
  ])('%s', (url, createUrl) => {
    // Exact equality also covers the encoding: "a&b" has to arrive as `a%26b`, and "+" as `%2B`.
    expect(createUrl()).toBe(site + url);
  });
});
