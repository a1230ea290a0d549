import { TestBed } from '@angular/core/testing';
import { createSimpleItemModel, ProductType } from '@care-core';
import { homeWith, loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CustomerSegment } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { provideState } from '@ngrx/store';
import { ReindeerFlyoutComponent } from './reindeer-flyout.component';
import { ReindeerTeaserComponent } from './reindeer-teaser.component';
import { SeasonEventType } from './season-event-type';
import { SnowflakesComponent } from './snowflakes.component';

const { FINDING_TOBBO, LET_IT_SNOW } = SeasonEventType;
const { INTERNET, TV, MOBILE_VOICE, MOBILE_DATA } = ProductType;
const everything = { loading: false, events: [FINDING_TOBBO, LET_IT_SNOW] };

function setUp({ slice = everything as object | null, isSme = false, products = [] as ProductType[] | null }) {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(),
      slice ? provideState('season-events', () => slice) : [],
    ],
  });
  logIn({ vcn: '100' }, {}, { segment: isSme ? CustomerSegment.SME : CustomerSegment.RES });
  if (products) {
    const mobileSubscriptions = products.map((type) => createSimpleItemModel(type, ''));
    loadProducts({ bundleSubscriptions: [homeWith(...products)], mobileSubscriptions });
  }
}

describe('season events', () => {
  afterEach(() => vi.restoreAllMocks());

  const shown = () =>
    Object.entries({ flyout: ReindeerFlyoutComponent, teaser: ReindeerTeaserComponent, snow: SnowflakesComponent })
      .filter(([, component]) => openCard(component).find('div'))
      .map(([name]) => name);

  it.each([
    [{ slice: null }, []],
    [{ slice: { ...everything, loading: true } }, []],
    [{ slice: { loading: false, events: [LET_IT_SNOW] } }, ['snow']],
    [{ slice: { loading: false, events: [FINDING_TOBBO] } }, ['flyout', 'teaser']],
    [{ isSme: true }, ['flyout']],
  ])('with %j show %j', (situation, parts) => {
    setUp(situation);
    expect(shown()).toEqual(parts);
  });

  it('show nothing in a browser that cannot draw them', () => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Mozilla/5.0 (Trident/7.0)');
    setUp({});
    expect(shown()).toEqual([]);
  });

  it.each([
    [[INTERNET, MOBILE_DATA], 0, 'internet', 'TEASER_CALL_INTERNET'],
    [[TV, MOBILE_VOICE], 0.9, 'mobile', 'TEASER_CALL_MOBILE_PAYMENT'],
    [[INTERNET, MOBILE_VOICE], 0.45, 'mobile', 'TEASER_CALL_MOBILE_PAYMENT'],
    [[INTERNET, MOBILE_VOICE], 0.46, 'internet', 'TEASER_CALL_INTERNET'],
    [[TV], 0.99, 'generic', 'JOKE_4'],
  ])('tease a customer with %j by a draw of %d as %s', (products, draw, type, text) => {
    vi.spyOn(Math, 'random').mockReturnValue(draw);
    setUp({ products });
    const teaser = openCard(ReindeerTeaserComponent);
    expect(teaser.text('vyn-menu-flyout-content')).toContain(text);
    expect(!!teaser.find('.bubble')).toBe(type !== 'generic');
    expect(teaser.events()).toEqual([`view dashboard reindeer_xmas_2019 catch-me-${type}`]);
  });

  it('tease with nothing until the products are there', () => {
    setUp({ products: null });
    expect(openCard(ReindeerTeaserComponent).text('vyn-menu-flyout-content')).toBe('Artwork by Tarvelo Design');
  });

  it('track the tap on the reindeer and each time the panel has opened', () => {
    setUp({});
    const flyout = openCard(ReindeerFlyoutComponent, { trackingLocation: 'hub', trackingLabel: 'catch-me' });
    const menu = flyout.find<HTMLElement & { displayChangeCallback(display: string): void }>('vyn-menu-flyout');
    flyout.press('vyn-menu-flyout-toggle');
    ['opening', 'open', 'closing', 'closed', 'open'].forEach((display) => menu?.displayChangeCallback(display));
    expect(flyout.events().slice(1)).toEqual([
      'click hub reindeer_xmas_2019 catch-me',
      'view hub reindeer_xmas_2019 get-info',
      'view hub reindeer_xmas_2019 get-info',
    ]);
  });
});
