import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Environment, LocationRef, SessionChannel, SessionContext, SYSTEM_ENVIRONMENT } from '@front-end-library';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { logIn, provideCustomerAndBackEnd } from '../testing';
import { EXTERNAL_SITES, ExternalSites } from './external-sites';
import { BoreaUrlFactoryService } from './portals/borea-url-factory.service';
import { CustomerUrlFactoryService } from './portals/customer-url-factory.service';
import { EbillFactoryService } from './portals/ebill-factory.service';
import { HelmdeckUrlFactoryService } from './portals/helmdeck-url-factory.service';
import { HomescreenUrlFactoryService } from './portals/homescreen-url-factory.service';
import { IdentityUrlFactoryService } from './portals/identity-url-factory.service';
import { InternetUrlFactoryService } from './portals/internet-url-factory.service';
import { KelmUrlFactoryService } from './portals/kelm-url-factory.service';
import { LoginUrlFactoryService } from './portals/login-url-factory.service';
import { MailUrlFactoryService } from './portals/mail-url-factory.service';
import { MobileUrlFactoryService } from './portals/mobile-url-factory.service';
import { NuxteraUrlFactoryService } from './portals/nuxtera-url-factory.service';
import { OtherLegacyUrlFactoryService } from './portals/other-legacy-url-factory.service';
import { PaymentUrlFactoryService } from './portals/payment-url-factory.service';
import { PexaUrlFactoryService } from './portals/pexa-url-factory.service';
import { RiloUrlFactoryService } from './portals/rilo-url-factory.service';
import { TechSupportUrlFactoryService } from './portals/tech-support-url-factory.service';
import { TelephonyUrlFactoryService } from './portals/telephony-url-factory.service';
import { TvUrlFactoryService } from './portals/tv-url-factory.service';
import { VoxiloUrlFactoryService } from './portals/voxilo-url-factory.service';
import { ReglevelStepupUrlBuilderService } from './reglevel-stepup-url-builder.service';
import { CancellationFormUrlFactoryService } from './web-site/cancellation-form-url-factory.service';
import { ContactformUrlFactoryService } from './web-site/contactform-url-factory.service';
import { PortalUrlFactoryService } from './web-site/portal-url-factory.service';
import { ShopFinderFactoryService } from './web-site/shop-finder-factory.service';

const { ONLINE, POLD } = SessionContext;
const site = 'https://www.test.example';
const here = encodeURIComponent(`${site}/vavavezir`);
const sites: Partial<ExternalSites> = {
  helmdeck: 'https://helmdeck.example',
  ebill: 'https://ebill.example',
  shopFinder: 'https://shops.example',
  hostingLogin: 'https://hosting.example/login',
  marketplace: 'https://marketplace.example',
  findora: 'https://findora.example',
  helpora: 'https://helpora.example',
  channelImages: 'https://images.example',
  tvFlux: 'https://tvflux.example',
  signio: 'https://signio.example',
};

beforeEach(() => {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideTranslateService({ lang: 'fr' }),
      { provide: LocationRef, useValue: { nativeLocation: { href: `${site}/vavavezir`, hostname: site } } },
      { provide: EXTERNAL_SITES, useValue: sites },
    ],
  });
});

describeAddresses(PortalUrlFactoryService, [
  [
    'getSubscriptionRetentionDeviceUrl',
    [false],
    '/fr/clients-prives/mobile/devices_new.html?category=mobilePhones_RES&useCase=RETENTION',
  ],
  [
    'getSubscriptionRetentionDeviceUrl',
    [true],
    '/fr/business/pme/mobile/devices_new.html?category=mobilePhones&useCase=RETENTION',
  ],
  [
    'createPrepaidNewDeviceUrl',
    [],
    '/fr/clients-prives/mobile/devices_new.html/products/deviceFirst?category=mobilePhones_RES&sortCriteria=popularity',
  ],
  ['createAddProductQuadraMobileUrl', [], '/fr/clients-prives/mobile/subscription-tariffs_new.html?useCase=ACTIVATION'],
  [
    'createAddProductSmeQuadraMobileUrl',
    [],
    '/fr/business/pme/mobile/subscription-tariffs_new.html?useCase=ACTIVATION',
  ],
  ['createPreToPostpaidUrl', [], '/fr/clients-prives/mobile/subscription-tariffs_new.html'],
  ['createAddProductQuadraHomeUrl', [ONLINE], '/map/online/qualifyOrder.html?mode=catalogRES&keepLogin=true&lang=fr'],
  [
    'createAddProductSmeQuadraHomeUrl',
    [ONLINE],
    `/map/online/qualifyOrder.html?mode=catalogSME&lang=fr&returnUrl=${here}`,
  ],
  ['createAddProductQuadraMobilePrepaid', [], '/fr/clients-prives/pilot/prepaid.html'],
  [
    'createPrepaidTarifDetailsUrl',
    [],
    '/fr/clients-prives/mobile/tarifs-abonnements/quadra-mobile-prepaid.html#tab-tarifdetails',
  ],
  ['createBuyAccessoriesUrlForResCustomer', [], '/fr/clients-prives/accessoires.html'],
  ['createHelpDeviceUrl', [], '/fr/privatkunden/hilfe/geraet.html'],
  [
    'createHostingOrderUrl',
    [],
    '/fr/business/pme/it-cloud/software/website-hosting/webhosting/order.html#webhosting=kuce',
  ],
  ['createHostingLoginUrl', [], 'https://hosting.example/login'],
]);

describeAddresses(CancellationFormUrlFactoryService, [
  ['getCancellationFormUrl', [false], '/fr/clients-prives/aide/contact.html#kuendigen'],
  ['getCancellationFormUrl', [true], '/fr/business/pme/aide/possibilites-de-contact.html#kuendigen'],
]);

describeAddresses(ContactformUrlFactoryService, [
  ['getContactformUrl', [false], '/fr/clients-prives/aide/kontakt01/formular/contactform14.html'],
  ['getContactformUrl', [true], '/fr/business/pme/aide/contact-forms/formulaire-de-contact.html'],
]);

describeAddresses(ShopFinderFactoryService, [
  ['createShopFinderUrl', [], 'https://shops.example/fr/clients-prives/aide/shops.html'],
]);

describeAddresses(BoreaUrlFactoryService, [
  [
    'createChangeAddressUrl',
    [ONLINE, '{account}'],
    `/address/online/moveMain?lang=fr&returnUrl=${here}&cancelUrl=${here}`,
  ],
  [
    'createAddressOverviewUrl',
    [POLD, '{account}'],
    `/address/pold/overview?lang=fr&returnUrl=${here}&cancelUrl=${here}&accountNumber={account}`,
  ],
]);

describeAddresses(CustomerUrlFactoryService, [
  ['createRoleHintUrl', [ONLINE], '/customer/online/app/EmployeeManagement?lang=fr'],
  ['createExportContractUrl', ['{vcn}', ONLINE], '/customer/online/app/MyDataSme?mode=overview&lang=fr&cust={vcn}'],
  ['createMyDataResUrl', [ONLINE], '/customer/online/app/MyData?mode=overview&lang=fr'],
  ['createMyEnterpriseUrl', ['{vcn}', ONLINE], '/customer/online/app/MyDataSme?mode=enterprise&lang=fr&cust={vcn}'],
  ['createPbxUrl', ['{key}', ONLINE], '/customer/online/app/ContractOverview?mode=details&lang=fr&key={key}'],
]);

describeAddresses(EbillFactoryService, [['createEbillUrl', [], 'https://ebill.example/fr/home.html']]);

describeAddresses(HelmdeckUrlFactoryService, [
  ['buildHelmdeckUrl', ['https://helmdeck.example/?e=x'], `https://helmdeck.example/?e=x&returnUrl=${here}`],
  ['returnHelmdeckBaseUrl', [], 'https://helmdeck.example'],
]);

describeAddresses(HomescreenUrlFactoryService, [
  ['createHomePageUrl', [ONLINE], '/homescreen/online/homeScreen.html?disableDashboard=true&lang=fr'],
  ['createBusinessProductUrl', [ONLINE], '/homescreen/online/homeScreen.html?lang=fr&subpage=business-products'],
  [
    'createManageQuadraUrl',
    [ONLINE, '{account}'],
    '/homescreen/online/homeScreen.html?lang=fr&subpage=quadra-benefit&openedByVaVavezir=true',
  ],
  [
    'createManageQuadraUrl',
    [POLD, '{account}'],
    '/homescreen/pold/homeScreen.html?lang=fr&subpage=quadra-benefit&openedByVaVavezir=true&accountNumber={account}',
  ],
  [
    'createHomePageUrlWithSelectedWireless',
    ['{account}', '{line}', ONLINE],
    '/homescreen/online/homeScreen.html?accountNumber={account}&lang=fr#/?selectedWireless={line}',
  ],
  [
    'createPoldOpenUiUrl',
    ['{account}', '{line}'],
    '/homescreen/pold/homeScreen.html?accountNumber={account}&openUi=true&lang=fr#/?selectedWireless={line}',
  ],
]);

describeAddresses(IdentityUrlFactoryService, [
  ['createIdentityCaptureUrl', [ONLINE], `/idcap/online?returnUrl=${here}&cancelUrl=${here}&lang=fr`],
]);

describeAddresses(InternetUrlFactoryService, [
  [
    'createRouterBackupUrl',
    [ONLINE],
    `/internet/online/app/RouterBackupRestore?mode=showBackups&lang=fr&backlink=${here}`,
  ],
  [
    'createAboUrl',
    ['{access}', false, ONLINE],
    `/map/online/qualifyOrder.html?mode=catalogRES&selectedAccessId={access}&returnUrl=${here}`,
  ],
]);

describeAddresses(KelmUrlFactoryService, [
  [
    'createKelmContractOverviewUrl',
    ['{key}', '{vcn}', ONLINE],
    '/kelm/online/app/Halvorn?lang=fr&cust={vcn}&contractKey={key}',
  ],
  ['createKelmHelmdeckSelectedNumbersUrl', [ONLINE], '/kelm/online/app/Helmdeck?lang=fr&selected=numbers'],
  ['createKelmHalvornSelfcareUrl', [ONLINE], '/kelm/online/app/Halvorn?lang=fr&mode=selfcare'],
]);

describeAddresses(LoginUrlFactoryService, [
  ['createLoginUrl', [ONLINE], '/identity/online/app/MyPasswords?mode=passwords&lang=fr'],
]);

describeAddresses(MailUrlFactoryService, [
  ['createMailOverviewUrl', [], '/internet/pold/app/Mail?mode=overview&lang=fr'],
  ['createMailSettingsUrl', [], '/internet/pold/app/Mail?mode=settings&lang=fr&backlink=%2Fvavavezir'],
  ['createMailPasswordResetUrl', [], '/internet/pold/app/Password?mode=mail_change&lang=fr'],
]);

describeAddresses(MobileUrlFactoryService, [
  [
    'getMobileOverviewUrl',
    [41790000001 as never, ONLINE],
    '/mobile/online/app/MobileOverview?lang=fr&number=41790000001',
  ],
  [
    'getMobilePaymentUrl',
    ['{line}', ONLINE],
    '/mobile/online/app/MobileEntertainment?mode=showSubscriptionOverview&lang=fr&number={line}',
  ],
  ['getMobileRegistrationUrl', [ONLINE], '/mobile/online/app/MobileRegistration?mode=addMobile&lang=fr'],
]);

describeAddresses(NuxteraUrlFactoryService, [['createNxrShopUrl', [], '/nxrshop?lang=fr']]);

describeAddresses(OtherLegacyUrlFactoryService, [
  [
    'createCustomizeBundleProductUrl',
    ['{access}', true, ONLINE],
    `/map/online/qualifyOrder.html?mode=catalogSME&lang=fr&selectedAccessId={access}&returnUrl=${here}#/catalog`,
  ],
  ['createSelectMultiDeviceOptionUrl', [], '/store_full/?lang=fr&usecase=HARDWAREONLY&accessories=11030170'],
]);

describeAddresses(PaymentUrlFactoryService, [
  ['createPaymentMethodUrl', [ONLINE], '/payment/online/app/PaymentMethod?mode=overview&lang=fr&disableRedirect=true'],
]);

describeAddresses(PexaUrlFactoryService, [['createPermissionUrl', [ONLINE], '/pexa/online/overview?lang=fr']]);

describeAddresses(RiloUrlFactoryService, [
  [
    'createAskForCostUrl',
    ['{vcn}', '{line}', '{profile}', ONLINE],
    '/rilo/online/prebill?lang=fr&objectKey={vcn}-{profile}&subscriptionId={line}&tabtype=COLLECTIVEBILL_SUBSCRIPTION',
  ],
  [
    'createCurrentConnectionsUrl',
    ['{profile}', ONLINE],
    '/rilo/online/prebill?lang=fr&billprofileId={profile}&showAllAccounts=true',
  ],
  [
    'createRelatedTopicsSinglePurchaseUrl',
    ['{vcn}', '{profile}', ONLINE],
    '/rilo/online/prebill?lang=fr&objectKey={vcn}-{profile}&showAllAccounts=true',
  ],
  [
    'createBillOverviewInstalmentUrl',
    [ONLINE, '{vcn}', '{profile}'],
    '/rilo/online/billOverview?lang=fr&objectKey={vcn}-{profile}#instalmentPlan',
  ],
  [
    'createBillOverviewInvoiceUrl',
    [ONLINE, '{vcn}', '{profile}', '{bill}'],
    '/rilo/online/billOverview?lang=fr&objectKey={vcn}-{profile}&invoiceId={bill}#{bill}',
  ],
  ['createPrepaidMobileUsageUrl', ['{line}', ONLINE], '/rilo/online/prepaid?lang=fr&msisdn={line}'],
]);

describeAddresses(TechSupportUrlFactoryService, [
  [
    'getTechnicalSupportUrlWithService',
    ['{service}', ONLINE],
    '/techsupport/online/app/Assurance?lang=fr&select=symptom&service={service}',
  ],
  [
    'getTechnicalSupportUrlWithSymptomId',
    ['{service}', '{symptom}', ONLINE],
    '/techsupport/online/app/Assurance?lang=fr&select=target-system&service={service}&symptomId={symptom}',
  ],
]);

describeAddresses(TelephonyUrlFactoryService, [
  [
    'createCallForwardingUrl',
    ['{bundle}', '{line}', ONLINE],
    `/telephony/online/app/SchedulingService?lang=fr&backlink=${here}&bundle={bundle}#/?selectedNumber={line}`,
  ],
  [
    'createVoipCallListUrl',
    [ONLINE, '{bundle}', '{account}'],
    `/telephony/online/app/VoipCallList?lang=fr&backlink=${here}&bundle={bundle}&selectedAccount={account}`,
  ],
  [
    'createVoipCallBlockingUrl',
    [ONLINE, '{bundle}'],
    `/telephony/online/app/VoipCallBlocking?lang=fr&backlink=${here}&bundle={bundle}&mode=showPersonalListEdit`,
  ],
  [
    'createVoipPhoneNumberSettingsUrl',
    ['{line}', ONLINE, '{section}'],
    '/telephony/online/app/VoipPersonalizeCall?mode=overview&accordion={section}&lang=fr&phoneNumber={line}',
  ],
  [
    'createVoipPhoneNumberSettingsUrl',
    ['{line}', ONLINE, ''],
    '/telephony/online/app/VoipPersonalizeCall?mode=overview&lang=fr&phoneNumber={line}',
  ],
  [
    'createRemainAvailableUrl',
    ['{bundle}', ONLINE],
    '/telephony/online/app/VoipRemainAvailable?lang=fr&accordion=forwardingNoLine&bundle={bundle}&backlink=%2Fvavavezir',
  ],
]);

describeAddresses(TvUrlFactoryService, [
  ['createTvChannelsProgrammingUrl', ['{bundle}', ONLINE], '/tv/online/app/TVChannels?lang=fr&bundle={bundle}'],
  [
    'createTvFluxModifyUrl',
    ['{bundle}', ONLINE],
    '/tv/online/app/TV?mode=overview&lang=fr&type=tvFlux2&bundle={bundle}&backlink=%2Fvavavezir',
  ],
  [
    'createCustomizeBundleProductUrl',
    ['{access}', true, ONLINE],
    `/map/online/qualifyOrder.html?mode=catalogSME&selectedAccessId={access}&returnUrl=${here}`,
  ],
]);

describeAddresses(VoxiloUrlFactoryService, [
  ['getVoxiloAddUrl', [ONLINE, false], '/voxilo/online/app/VoxiloService?mode=startActivation&lang=fr'],
  [
    'getVoxiloAddUrl',
    [ONLINE, true],
    '/voxilo/online/app/VoxiloService?mode=startActivation&lang=fr&backlink=%2Fvavavezir',
  ],
  [
    'getVoxiloVoiceMessagesUrl',
    [ONLINE, '41790000001'],
    '/voxilo/online/app/VoxiloMessageService?mode=showVoiceMessages&lang=fr&phoneNumber=%2B41790000001',
  ],
  [
    'getVoxiloFaxServiceUrl',
    [ONLINE, '41790000001', '{mode}'],
    '/voxilo/online/app/VoxiloFaxService?mode={mode}&lang=fr&backlink=%2Fvavavezir&phoneNumber=%2B41790000001',
  ],
  [
    'getVoxiloConfigurationServiceUrl',
    [ONLINE, '41790000001', ''],
    '/voxilo/online/app/VoxiloConfigurationService?lang=fr&backlink=%2Fvavavezir&phoneNumber=%2B41790000001',
  ],
]);

describeAddresses(ReglevelStepupUrlBuilderService, [
  ['createReglevelStepupUrl', [], `/identity/online/app/RegLevelStepup?&returnurl=${here}`],
]);

it('follows a change of language', () => {
  const urls = TestBed.inject(CancellationFormUrlFactoryService);
  TestBed.inject(TranslateService).use('de');
  expect(urls.getCancellationFormUrl(false)).toBe(`${site}/de/res/hilfe/kontakt.html#kuendigen`);
});

it('offers prepaid on another page outside production', () => {
  TestBed.overrideProvider(SYSTEM_ENVIRONMENT, { useValue: Environment.PRE_PROD });
  expect(TestBed.inject(PortalUrlFactoryService).createAddProductQuadraMobilePrepaid()).toBe(
    `${site}/fr/clients-prives/mobile/subscription-tariffs_new/prepaid-pilot.html`,
  );
});

it('leaves the repair page a bare path', () => {
  expect(TestBed.inject(TechSupportUrlFactoryService).getTechnicalSupportAssuranceUrlMobile()).toBe(
    '/fr/clients-prives/aide/mobile/repair.html',
  );
});

type Row<Factory> = {
  [Method in keyof Factory]: Factory[Method] extends (...values: infer Values) => string
    ? [method: Method, values: Values, address: string]
    : never;
}[keyof Factory];

/** "{name}" stands for a value full of characters that mean something in an address: it must be encoded, once. */
function describeAddresses<Factory>(factory: Type<Factory>, rows: Row<Factory>[]): void {
  describe(factory.name, () => {
    beforeEach(() => logIn({ vcn: '100' }, { sessionChannel: SessionChannel.VEKO }));

    it.each(rows as [keyof Factory, unknown[], string][])('%s %j', (method, values, address) => {
      const create = TestBed.inject(factory)[method] as (...values: unknown[]) => string;
      const url = create(...values.map((value) => (typeof value === 'string' ? fill(value, ' &/%+#') : value)));
      expect(url).toBe(fill(address.replace(/^\//, `${site}/`), '%20%26%2F%25%2B%23'));
    });
  });
}

const fill = (text: string, ending: string) => text.replace(/\{(\w+)\}/g, `$1${ending}`);
