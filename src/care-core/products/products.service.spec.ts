/*
 * Feeds ProductsService with back-end answers through a fake HTTP layer and checks the tiles that
 * come out. The builders at the top make raw entries, and the load helper subscribes, answers both
 * requests and returns the first result, so most tests are one call and a comparison. Tests that
 * need an error, a missing number or a late language subscribe on their own. The real listing and
 * prepaid services run underneath, so their sorting, grouping and tolerance of broken entries are
 * covered here too.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SessionContext } from '@front-end-library';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { withSimLock } from './inventory-changes';
import { ItemModel } from './item.model';
import { ProductsResponse } from './products-response';
import { ProductsService } from './products.service';

/**
 * A line or an Internet asset counts as blocked in these tests through a characteristic of this
 * form.
 */
const barring = (value: string) => ({ name: 'Barring', value });

/**
 * The prefixes B-, A- and I- keep the ids of entry and asset apart, so an expectation shows which
 * one a tile took. Overrides are spread last and win: entry replaces fields of the entry, asset
 * those of its single asset.
 */
const mobile = (id: string, uiCategory: string, entry: object = {}, asset: object = {}) => ({
  id,
  integrationId: `B-${id}`,
  uiCategory,
  name: 'Plan',
  status: 'Active ',
  assets: [{ id: `A-${id}`, integrationId: `I-${id}`, uiCategory: 'Mobile-N', assetNumber: id, ...asset }],
  ...entry,
});

/**
 * The city also goes into mainAccessIntId, so entries built with the same city share one access,
 * and different cities never do.
 */
const usageAddress = (city: string, address: object) => ({
  type: 'Usage Address',
  address: { city, ...address },
  mainAccessIntId: `ACC-${city}`,
});

/** A private customer with a bit of everything, as the back end writes it. */
const inventory = [
  mobile('41790000004', 'Mobile Prepaid'),
  mobile('41790000003', 'Mobile Data', { status: 'Suspended' }),
  mobile(
    '41790000001',
    'Mobile Voice',
    { startDate: '2025-11-02', contractDuration: '24', billingProfile: '510000001', elasticPathId: 'QM_M' },
    {
      reference: 'Anna',
      startDate: '2020-01-01',
      characteristics: [
        { name: 'MultiDevice', value: '2' },
        { name: 'Wearable', value: '1' },
      ],
    },
  ),
  mobile('41790000002', 'Mobile Voice', {}, { characteristics: [barring('BARRING.MOBILE.SIM.LOCKED')] }),
  { id: 'M5', uiCategory: 'Mobile Voice' },
  {
    id: 'B1',
    integrationId: 'BI1',
    uiCategory: 'Bundle',
    name: 'Quadra home L',
    elasticPathId: 'KUBO_Home',
    place: {
      ...usageAddress('Musterstadt', { street: 'Musterweg', houseNumber: '1', zorinId: 'Z1' }),
      mainAccessTechnology: 'VDSL',
      mainLineSpeed: { maxDownloadSpeed: 80, maxUploadSpeed: 15 },
    },
    assets: [
      { id: 'S1', uiCategory: 'VAS-N', name: 'Nameless' },
      { id: 'S2', uiCategory: 'VAS-N', characteristics: [{ name: 'Flavour', value: 'Backup' }] },
      {
        id: 'V1',
        uiCategory: 'VoIP-N',
        name: 'Fixed line',
        characteristics: [
          { id: 'N1', name: 'Number', value: '41440000011' },
          { id: 'N2', name: 'Number', value: '41440000012' },
        ],
      },
      { id: 'T1', uiCategory: 'TV-N', name: 'Tarvelo TV M' },
      { id: 'I1', uiCategory: 'Internet-N', name: 'Velmaro M', assetNumber: '9100000001' },
    ],
  },
  {
    id: 'B2',
    uiCategory: 'Bundle',
    place: usageAddress('Bergdorf', { residenceDescription: 'Holiday home' }),
    assets: [{ id: 'I2', uiCategory: 'Internet-N', characteristics: [barring('BARRING.INTERNET.BLOCKED')] }],
  },
  { id: 'B3', uiCategory: 'Bundle', assets: [{ id: 'V3', uiCategory: 'VoIP-N' }] },
  { uiCategory: 'AdditionalPhoneNumber', assets: [{ integrationId: 'APAI1' }] },
  { id: 'IN1', integrationId: 'INS1', uiCategory: 'Installment' },
  { id: 'IN2', integrationId: 'INS2', uiCategory: 'Installment' },
  { uiCategory: 'Platform' },
  { id: 'L1', uiCategory: 'legacy' },
  { id: 'VC1', integrationId: 'VCI1', uiCategory: 'Vistacast_OTT' },
  { id: 'OS1', uiCategory: 'Mail', name: 'Orbivia Standalone', assetNumber: '9100000001' },
];

describe('ProductsService', () => {
  // Shared by all tests, hence the reset in afterEach; otherwise the report counts of one test
  // would leak into the next.
  const handleError = vi.fn();
  let http: HttpTestingController;

  // The error handler is replaced so that reports can be counted. A language has to be in use
  // before load is called, since products are held back until there are texts and load reads its
  // result synchronously.
  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        { provide: ErrorHandler, useValue: { handleError } },
      ],
    });
    http = TestBed.inject(HttpTestingController);
    const translate = TestBed.inject(TranslateService);
    translate.setTranslation('en', { PRODUCTLISTING: { UNKNOWN_ACCESS_ADDRESS: 'Other address' } });
    translate.use('en');
  });

  // verify fails a test that leaves a request unanswered, which is also how a test proves that
  // nothing was asked for.
  afterEach(() => {
    http.verify();
    handleError.mockReset();
  });

  // The raw order is prepaid, data, voice, voice; the tiles come as voice, data, prepaid, with the
  // separately loaded prepaid line last. The entry M5 has no assets and makes no tile, so five are
  // left.
  it('makes tiles of the mobile lines, by kind and with their state', () => {
    const { mobileSubscriptions } = load(inventory, [
      { assetNumber: '41790000005', integrationId: 'PP1', name: 'Prepaid basic' },
    ]);

    // For the first line the start date of the entry, 2025-11-02, wins over the 2020-01-01 of its
    // asset. Its subDescription is '4' with MultiDevice 2 and Wearable 1, and '' for the line that
    // has neither. The barred line shows Blocked in place of its own status, and its reason has
    // underscores for dots. The prepaid link carries the number in national form: 41790000005
    // becomes 0790000005.
    expect(mobileSubscriptions).toMatchObject([
      {
        id: 'A-41790000001',
        integrationId: 'I-41790000001',
        bundleIntegrationId: 'B-41790000001',
        bundleElasticPathId: 'QM_M',
        name: '41790000001',
        description: 'Plan',
        subDescription: '4',
        reference: 'Anna',
        billingProfile: '510000001',
        startDate: '2025-11-02',
        contractDuration: '24',
        status: 'Active ',
        statusIcon: '',
      },
      {
        name: '41790000002',
        subDescription: '',
        status: 'Blocked',
        statusIcon: 'icon-lock',
        barringStatus: 'Barring_blocked',
        blockedReason: ['BARRING_MOBILE_SIM_LOCKED'],
      },
      { name: '41790000003', iconClass: 'icon-tablet', status: 'Suspended', statusIcon: 'icon-calendar' },
      { name: '41790000004', productType: 'Mobile Prepaid' },
      {
        name: '41790000005',
        description: 'Prepaid basic',
        productType: 'Mobile prepaid PPB',
        link: expect.stringContaining('/mobile/online/app/MobileOverview?lang=en&number=0790000005'),
      },
    ]);
  });

  // The first item of a bundle is the bundle itself; its assets follow as Internet, TV, telephone
  // and VAS, whatever their raw order. V1 has two numbers and splits into two items, with ids
  // joined by -_-. The VAS asset without a Flavour is dropped, the other one takes its Flavour as
  // name. V3 has no number but still makes an item, which describeItem turns into an empty string.
  it('sorts the bundles by place and their items by kind', () => {
    const { bundleSubscriptions } = load(inventory);

    expect(
      bundleSubscriptions.map(({ city, location, items }) => [city, location, ...items.map(describeItem)]),
    ).toEqual([
      ['Bergdorf', 'Holiday home', 'B2', 'I2 Blocked'],
      [
        'Musterstadt',
        'Musterweg 1',
        'B1 Quadra home L',
        'I1 Velmaro M',
        'T1 Tarvelo TV M',
        'V1-_-N1 Fixed line 41440000011',
        'V1-_-N2 Fixed line 41440000012',
        'S2 Backup',
      ],
      ['Other address', '', 'B3', ''],
    ]);
    // The APAI1 id comes from a separate AdditionalPhoneNumber entry, not from the bundle. The
    // place has no bonding speed, which gives null rather than a missing field.
    expect(bundleSubscriptions[1]).toMatchObject({
      additionalPhoneNumberSubscriptionIds: ['APAI1'],
      bundleAdditionalParameters: {
        mainAccessTechnology: 'VDSL',
        zorinId: 'Z1',
        mainLineSpeed: { downloadSpeed: 80, uploadSpeed: 15 },
        mainBondingSpeed: null,
        assetNumber: '9100000001',
        skuCode: 'KUBO_Home',
      },
    });
    // B3 came without a place, so it has no such parameters and stands under the translated
    // fallback city.
    expect(bundleSubscriptions[2].bundleAdditionalParameters).toBeUndefined();
  });

  // The two Installment entries do not lead to two tiles. Names such as PRODUCTLISTING.LEGACY.TILE
  // are bare keys: the setup defines a single text, and ngx-translate returns the key when a text
  // is missing.
  it('makes one tile for each kind of other products', () => {
    expect(load(inventory).otherSubscriptions.map(describeItem)).toEqual([
      'myVaulto myVaulto',
      'simplePay PRODUCTLISTING.SIMPLEPAY.TILE',
      'FixoraId Fixora',
      'L1 PRODUCTLISTING.LEGACY.TILE',
      'VC1 Vistacast',
      'OS1 Orbivia Standalone',
    ]);
  });

  // Four lines stay single, five get a stacked tile. Its state is shown when lines are only
  // blocked or only suspended; with one of each it stays blank, though both counts are still
  // filled in.
  it.each([
    { lines: 4, blocked: 0, suspended: 0, tile: undefined },
    { lines: 5, blocked: 0, suspended: 0, tile: { status: '', statusIcon: '' } },
    { lines: 5, blocked: 1, suspended: 0, tile: { status: 'Blocked', statusIcon: 'icon-lock' } },
    { lines: 5, blocked: 0, suspended: 1, tile: { status: 'Suspended', statusIcon: 'icon-calendar' } },
    { lines: 5, blocked: 1, suspended: 1, tile: { status: '', statusIcon: '' } },
  ])('stacks $lines lines, $blocked blocked and $suspended suspended', ({ lines, blocked, suspended, tile }) => {
    // Suspended lines are taken from the front and blocked ones from the back so that they do not
    // overlap: with 5 lines and one of each, index 0 is suspended and index 4 (5 - 1) is blocked.
    const { stackedMobileVoiceItem } = load(
      Array.from({ length: lines }, (_, index) =>
        mobile(
          `4179000000${index}`,
          'Mobile Voice',
          { status: index < suspended ? 'Suspended' : 'Active ' },
          { characteristics: index >= lines - blocked ? [barring('BLOCKED_ABUSE')] : [] },
        ),
      ),
    );

    if (!tile) expect(stackedMobileVoiceItem).toBeUndefined();
    else {
      expect(stackedMobileVoiceItem).toMatchObject({
        ...tile,
        id: 'stackedMobileVoice',
        name: 'STACKED.TILE.TITLE.MOBILE.VOICE',
        description: '(5)',
        productType: 'Mobile Voice stacked',
        numBlocked: blocked,
        numSuspended: suspended,
      });
    }
  });

  // withSimLock has to predict, without a request, exactly what a fresh load would bring, in both
  // directions. The Suspended case checks that unlocking brings back the status that the block had
  // covered.
  it.each(['Active ', 'Suspended'])('knows what it will say once a SIM of a line is blocked: %s', (status) => {
    // One line under test plus four more make five, so the stacked tile exists and its state and
    // counts must change along with the line.
    const [free, locked] = [[], [barring('BARRING.MOBILE.SIM.LOCKED')]].map((characteristics) =>
      load([
        mobile('41790000001', 'Mobile Voice', { status }, { characteristics }),
        ...['2', '3', '4', '5'].map((number) => mobile(number, 'Mobile Voice')),
      ]),
    );

    expect(withSimLock('41790000001', true)(free)).toEqual(locked);
    expect(withSimLock('41790000001', false)(locked)).toEqual(free);
  });

  // The raw entries arrive as M2M, B, P and must come out as P, B, M2M, although they share one
  // address.
  it('puts the business bundles of an address around the ordinary one', () => {
    const place = usageAddress('Musterstadt', { street: 'Werkstrasse', houseNumber: '4' });
    const products = load([
      { id: 'M2M', uiCategory: 'PlexoM2M', place },
      { id: 'B', uiCategory: 'Bundle', place, assets: [{ uiCategory: 'Internet-N' }] },
      {
        id: 'P',
        integrationId: 'PI',
        uiCategory: 'PlexoBundleBase',
        place,
        assets: [
          { uiCategory: 'PlexoTrunk', name: 'Trunk' },
          { uiCategory: 'TV-public' },
          { uiCategory: 'Internet-N', assetNumber: '9200000001' },
        ],
      },
      { uiCategory: 'PlexoBundleTrunkVirtual' },
      { uiCategory: 'Marketplace-N' },
      { uiCategory: 'Marketplace-N' },
    ]);

    expect(products.bundleSubscriptions.map(({ bundleItemId }) => bundleItemId)).toEqual(['P', 'B', 'M2M']);
    // In the link, cust is the customer number that load passes and contractKey is the
    // integrationId of the entry. The assets are reordered as well, and TV-public ends up with the
    // product type TV-N.
    expect(products.bundleSubscriptions[0].items).toMatchObject([
      {
        productType: 'PlexoBundleBase',
        link: expect.stringMatching('/kelm/online/app/Halvorn.*cust=100&contractKey=PI'),
      },
      { productType: 'Internet-N' },
      { productType: 'TV-N' },
      { productType: 'PlexoTrunk', name: 'Trunk' },
    ]);
    // The PlexoBundleTrunkVirtual entry has no place and lands here instead of among the bundles,
    // with PlexoBundleBase as its type. The two Marketplace-N entries below merge into one item
    // that carries their count.
    expect(products.accessIndependentTelephonySubscriptions).toMatchObject([{ productType: 'PlexoBundleBase' }]);
    expect(products.accessIndependentITCloudSubscriptions).toMatchObject([{ description: '(2)' }]);
  });

  // The spy reports no language once, as if the texts were still on their way. The answer is
  // flushed in that state, so it must be held back and not lost.
  it('puts products into words only when there are texts', () => {
    const translate = TestBed.inject(TranslateService);
    vi.spyOn(translate, 'getCurrentLang').mockReturnValueOnce(null);
    const next = vi.fn();
    TestBed.inject(ProductsService).getProducts('100', undefined, SessionContext.ONLINE).subscribe(next);
    http
      .expectOne(({ url }) => url.includes('assetsBundle'))
      .flush([{ uiCategory: 'Bundle', assets: [{ uiCategory: 'Internet-N' }] }]);
    expect(next).not.toHaveBeenCalled();

    translate.setTranslation('de', { PRODUCTLISTING: { UNKNOWN_ACCESS_ADDRESS: 'Andere Adresse' } });
    translate.use('de');
    // Exactly one call: switching to German releases the waiting answer with German texts and does
    // not emit it twice.
    expect(next).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ bundleSubscriptions: [expect.objectContaining({ city: 'Andere Adresse' })] }),
    );
  });

  // Each broken entry may cost only itself: null, an unknown category, assets that are no array, a
  // null id. B1 survives a null address and a null asset, and the mobile line keeps its block
  // beside a null characteristic.
  it('shows the good products beside broken ones', () => {
    const { mobileSubscriptions, bundleSubscriptions } = load(
      [
        null,
        { uiCategory: 'Hologram' },
        { uiCategory: 'Bundle', assets: {} },
        { uiCategory: 'AdditionalPhoneNumber', assets: [{ integrationId: null }] },
        { id: 'B1', uiCategory: 'Bundle', place: { address: null }, assets: [null, { uiCategory: 'Internet-N' }] },
        mobile('41790000001', 'Mobile Voice', { name: null }, { characteristics: [null, barring('BLOCKED_ABUSE')] }),
      ],
      [null, { assetNumber: '41790000005', name: null }],
    );

    expect(mobileSubscriptions).toMatchObject([
      { name: '41790000001', description: '', status: 'Blocked' },
      { name: '41790000005', description: '' },
    ]);
    expect(bundleSubscriptions).toMatchObject([{ bundleItemId: 'B1', additionalPhoneNumberSubscriptionIds: [] }]);
  });

  // Four is the number of mobile lines in the inventory alone. After one good answer has added a
  // fifth, an unreadable one no longer removes it, because the same service instance remembers the
  // lines it read before.
  it('shows the other products when the prepaid lines cannot be read', () => {
    expect(load(inventory, null).mobileSubscriptions).toHaveLength(4);
    expect(load(inventory, {}).mobileSubscriptions).toHaveLength(4);

    expect(load(inventory, [{ assetNumber: '41790000005' }]).mobileSubscriptions).toHaveLength(5);
    expect(load(inventory, {}).mobileSubscriptions, 'those that are known stay').toHaveLength(5);
  });

  // Both sources are replaced by ready values, so the result is there synchronously, and verify in
  // afterEach confirms that no request went out.
  it('asks for nothing without customer and account number', () => {
    const next = vi.fn();
    TestBed.inject(ProductsService).getProducts(undefined, undefined, SessionContext.ONLINE).subscribe(next);
    expect(next).toHaveBeenCalledWith(expect.objectContaining({ mobileSubscriptions: [], otherSubscriptions: [] }));
  });

  // An HTTP failure is passed on without a report to the ErrorHandler. A successful answer that is
  // an object instead of a list fails with the mapping message and is reported once.
  it.each([
    { answer: null, options: { status: 500, statusText: 'Server error' }, message: /500/, reports: 0 },
    { answer: { message: 'Please log in' }, options: {}, message: /^Failed to map products correctly - /, reports: 1 },
  ])('fails when the answer is no inventory: $answer', ({ answer, options, message, reports }) => {
    const error = vi.fn();
    TestBed.inject(ProductsService).getProducts('100', undefined, SessionContext.ONLINE).subscribe({ error });
    http.expectOne(({ url }) => url.includes('assetsBundle')).flush(answer, options);

    expect(error).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(message) }));
    expect(handleError).toHaveBeenCalledTimes(reports);
  });

  // Both requests must be answered before the service emits, so each is flushed here, also when a
  // test cares about only one. expectOne throws unless exactly one request matches, which pins the
  // addresses and paging parameters. Pass null or an object as prepaidNumbers to imitate an
  // unreadable prepaid answer.
  function load(entries: (object | null)[], prepaidNumbers: object | null = []): ProductsResponse {
    const products: ProductsResponse[] = [];
    TestBed.inject(ProductsService)
      .getProducts('100', '9100000001', SessionContext.ONLINE)
      .subscribe((response) => products.push(response));
    http
      .expectOne(({ url }) => url.startsWith('/qox/gorv/v1/assetsBundle?vcn=100&page=0&numbRec=1000&fields='))
      .flush(entries);
    http.expectOne('/qox/rir/prepaidproductlisting/v1/prepaidnumberassets?bavn=9100000001').flush(prepaidNumbers);
    return products[0];
  }
});

/**
 * Empty and missing parts are left out, so an item with just an id and a state reads 'I2 Blocked'.
 */
const describeItem = ({ id, name, description, status }: ItemModel) =>
  [id, name, description, status].filter(Boolean).join(' ');
