import { TestBed } from '@angular/core/testing';
import { PresentationStyle, ProductType, ResponsiveService } from '@care-core';
import { failure, requestTo } from '@front-end-library/testing';
import { BehaviorSubject } from 'rxjs';
import { openSubpage } from '../subpage.testing';
import { aSim } from '../testing';
import { OptionsComponent } from './options.component';

const { PHONE, TABLET } = PresentationStyle;

function answerContract(contract: object): void {
  requestTo('/MB1/bundle-details?vcn=0100').flush(contract);
  TestBed.tick();
}

/** Nothing there waits for the list of the options, which is closed. */
const openOtherSections = (line = {}) =>
  openSubpage(OptionsComponent, { line, path: { openAccordion: 'otherOptionsOpen' } });

describe('care-options', () => {
  it.each([
    [PHONE, {}, {}, []],
    [TABLET, {}, {}, ['Additional packages']],
    [PHONE, { openAccordion: 'additionalOptionsOpen' }, {}, ['Additional packages']],
    [TABLET, { openAccordion: 'none' }, {}, []],
    [TABLET, {}, { useCase: 'changeMobileOption' }, []],
    [TABLET, {}, { useCase: 'addAdditionalDevice' }, ['Multi Device option']],
    [
      PHONE,
      { openAccordion: 'otherOptionsOpen' },
      { useCase: 'orderMultiDevice' },
      ['Multi Device option', 'Other options'],
    ],
  ])('on a %s, %o with %o opens %j, also when the device is turned', (style, path, query, titles) => {
    const styles = new BehaviorSubject(style);
    const providers = [{ provide: ResponsiveService, useValue: { onPresentationStyleChange: () => styles } }];
    const page = openSubpage(OptionsComponent, { path, query, providers });
    styles.next(style === PHONE ? TABLET : PHONE);

    const open = page.find('.container')?.querySelectorAll('.header-button[aria-expanded=true] .title') ?? [];
    expect([...open].map(({ textContent }) => textContent)).toEqual(titles);
  });

  it.each([
    [ProductType.MOBILE_DATA, false],
    [ProductType.MOBILE_PREPAID, false],
    [ProductType.MOBILE_PREPAID_PPB, true],
  ])('offers further devices to a line of the type %s: %s', (productType, isOffered) => {
    expect(!!openOtherSections({ productType }).find('care-add-device')).toBe(isOffered);
  });

  it('describes a booked option in the words of the catalogue', () => {
    const page = openSubpage(OptionsComponent);
    answerContract({ options: [{ elasticPathId: 'A' }, { elasticPathId: 'B' }] });
    const lookup = requestTo('/products/v1');
    expect(lookup.request.body).toEqual({ codes: ['A', 'B'] });
    const features = [
      { title: 'Details', description: 'unread', link: 'https://portal.example/first' },
      { title: 'Volume', description: '1 GB' },
      { title: 'Empty' },
      { title: 'Details', link: 'https://portal.example/second' },
      { title: 'Détails', description: 'Europe' },
    ];
    lookup.flush([{ title: 'Travel Data', productInformation: 'Surf abroad.', features }, { title: 'Guard' }]);
    page.press('Further information');

    expect(page.text('care-option-bundle .body-section')).toBe('Surf abroad. Further information 1 GB Europe Details');
    expect(page.find('care-option-bundle a')?.getAttribute('href')).toBe('https://portal.example/first');
    expect(page.text('care-option-bundle + care-option-bundle .body-section')).toBe('');
    expect(page.events()).toContain('view tile-option-travel-data options option-travel-data');
  });

  it('says that nothing is on offer only when the contract does', () => {
    const page = openOtherSections();
    expect(page.text('care-other-options')).toContain('being loaded');
    answerContract({ otherOptions: [] });
    requestTo('/products/v1').flush(...failure());

    expect(page.text('care-other-options')).toBe('Currently, no options can be added.');
    expect(page.text('care-additional-packages > :last-child')).toContain('The contents could not be loaded.');
  });

  it('loads again what has failed', () => {
    const page = openSubpage(OptionsComponent);
    requestTo('/MB1/bundle-details').flush(...failure());
    page.press('care-other-options button');
    answerContract({ options: [{ elasticPathId: 'A' }], otherOptions: [] });
    requestTo('/products/v1').flush(...failure());
    page.press('care-additional-packages > care-component-status-visualizer button');
    requestTo('/products/v1').flush([{ title: 'Travel Data' }]);

    expect(page.text('care-additional-packages > :last-child')).toContain('Travel Data');
  });

  it('says that it can load neither list, and offers no second try, after a refusal', () => {
    const page = openSubpage(OptionsComponent);
    requestTo('/MB1/bundle-details').flush(...failure(403));

    const boxes = ['care-other-options', 'care-additional-packages > :last-child'];
    expect(boxes.map(page.text)).toEqual(Array(2).fill('The contents could not be loaded.'));
  });

  it('keeps a crafted id in its segment, and orders nothing without a line', () => {
    const page = openSubpage(OptionsComponent, { path: { bundleIntegrationId: '../x?' } });
    requestTo('/wireless-subscriptions/..%2Fx%3F/bundle-details').flush(...failure(404));
    page.press('Add additional device');

    expect(page.text('care-other-options')).toContain('The contents could not be loaded.');
    expect(page.find('care-add-device qox-card')?.dataset['state']).toBe('PROCESS_ERROR');
    expect(page.waiting().filter((address) => /encrypt|change-flows/.test(address))).toEqual([]);
  });

  it.each([
    [['OTHER'], []],
    [['TVFLUX_ADD_OPTIONS'], []],
    [['TVFLUX_MANAGE'], ['care-modify-tv-flux']],
    [
      ['TVFLUX_ADD_OPTIONS', 'TVFLUX_MANAGE', 'TVFLUX_CANCEL'],
      ['lib-tv-flux-ordering-cancelling', 'care-modify-tv-flux', 'care-configure-tv-flux'],
    ],
  ])('makes of the other options %j the cards %j', (ids, cards) => {
    const page = openOtherSections();
    answerContract({ otherOptions: ids.map((id) => ({ id })) });
    const grid = page.find('care-other-options > .card-grid');
    expect(grid && [...grid.children].map(({ localName }) => localName)).toEqual(cards);
  });

  it('takes the cards of a cancelled TV Flux away, the one with the outcome when that is closed', () => {
    const page = openOtherSections();
    answerContract({ otherOptions: [{ id: 'TVFLUX_MANAGE' }, { id: 'TVFLUX_CANCEL' }] });
    requestTo('/tv-flux/MB1?vcn=0100').flush({ choices: [{ code: 'X', title: 'TV Flux', active: true }] });
    page.press('Cancel TV Flux');
    page.press('Confirm order');
    requestTo('/tv-flux/MB1?vcn=0100').flush({});
    answerContract({ otherOptions: [] });

    expect(page.find('care-modify-tv-flux')).toBeNull();
    page.press('Close confirmation');
    expect(page.text('care-other-options')).toBe('Currently, no options can be added.');
  });

  it('orders TV Flux with the whole customer number, and locks its cards when the permission is not known', () => {
    const page = openOtherSections();
    const suboptions = [
      { title: 'Sport', price: 12 },
      { title: 'Films', price: '12.5' },
    ];
    answerContract({
      otherOptions: [{ id: 'TVFLUX_MANAGE', suboptions }, { id: 'TVFLUX_ADD_OPTIONS' }, { id: 'TVFLUX_ORDER' }],
    });
    requestTo('/tv-flux/MB1?vcn=0100');
    requestTo('/MODIFY_TV_FLUX_MOBILE').flush(...failure());

    expect(page.text('care-modify-tv-flux .body-section')).toBe('Sport (12.–/month) Films (12.50/month)');
    expect(page.text('care-configure-tv-flux .body-section')).toBe('You do not have permission to use this function.');
  });

  it('leads to the removal of a further device, not of a waiting SIM, even after a failed try', () => {
    const page = openOtherSections();
    const watch = aSim('2', {
      device: {},
      serviceFlavour: 'Wearable',
      simCard: { serialNumber: '2', simCardType: 'eSIM' },
    });
    const replacement = aSim('3', { main: false, connectivityStatus: 'pending' });
    requestTo('/serviceconfiguration/').flush({ connectivities: [aSim('1', { main: true }), replacement, watch] });
    expect(page.text('care-remove-device')).toMatch(
      /^SIM \(eSIM\) No device connected Watches & Wearables eSIM no.: 2 Set up your eSIM profile/,
    );

    page.press('Remove additional device');
    requestTo('/device-unpairing/encrypt').flush(...failure());
    page.press('Close error message');
    page.press('Remove additional device');
    const link = requestTo('/device-unpairing/encrypt?subscriptionId=MB1&msisdn=41790000001&accountNumber=0100');
    expect(link.request.urlWithParams).toMatch(/&iccid=2$/);
    link.flush('https://portal.example/remove');

    expect(page.secureOpen.mock.calls).toEqual([['https://portal.example/remove', '_self']]);
    expect(page.events()).toContain('button tile-option-multi-device-SIM (eSIM) options unpair-sim');
  });
});
