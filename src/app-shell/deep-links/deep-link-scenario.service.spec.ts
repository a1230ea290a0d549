import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { buildEmptyItemModel, BundleModel, ProductType, VoxiloTileService } from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { firstValueFrom, of } from 'rxjs';
import { DeepLinkScenarioService } from './deep-link-scenario.service';

const { INTERNET, TV, VOIP, MOBILE_VOICE, MOBILE_DATA, MOBILE_PREPAID, MOBILE_PREPAID_PPB } = ProductType;

describe('scenario of a deep link', () => {
  /** Products and mailboxes are numbered from 0. The scenario is told by its values. */
  async function scenario(link: string[], types: ProductType[], mailboxes: string[] | null = []): Promise<string> {
    const items = types.map((productType, index) => ({
      ...buildEmptyItemModel(),
      productType,
      id: `I${index}`,
      bundleIntegrationId: `B${index}`,
    }));
    const isWireline = ({ productType }: (typeof items)[number]) => [INTERNET, TV, VOIP].includes(productType);
    const voxiloes = mailboxes?.map((type, index) => ({ type: `VOXILO.TYPE.${type}`, msisdn: { hash: `H${index}` } }));
    TestBed.configureTestingModule({
      providers: [
        provideRouter([]),
        provideCustomerAndBackEnd(),
        { provide: VoxiloTileService, useValue: { getVoxiloDetail: () => of(voxiloes ?? null) } },
      ],
    });
    logIn({ vcn: '100' });
    loadProducts({
      bundleSubscriptions: [{ items: items.filter(isWireline) } as BundleModel],
      mobileSubscriptions: items.filter((item) => !isWireline(item)),
    });
    const found = await firstValueFrom(TestBed.inject(DeepLinkScenarioService).getDeeplinkScenario(...link));
    return Object.values(found).filter(Boolean).join(' ').replace('route-to-', '');
  }

  it.each([
    [['takeover'], [], 'profile-use-case takeover'],
    [['Takeover'], [MOBILE_VOICE], 'dashboard Takeover'],
    [[], [MOBILE_VOICE], 'dashboard'],
    [['addMailAddress'], [], 'mail-use-case addMailAddress'],
    [['routerPassword'], [TV], 'dashboard'],
    [['routerPassword'], [TV, INTERNET], 'internet-use-case routerPassword'],
    [['routerPassword'], [INTERNET, INTERNET], 'internet-subscription-selector routerPassword'],
    [['viewTvHub'], [INTERNET], 'dashboard'],
    [['viewTvHub'], [TV, INTERNET], 'tv-for-use-case viewTvHub'],
    [['manageTvBoxes'], [TV, TV], 'tv-subscription-selector manageTvBoxes'],
    [['voipCallforwarding'], [TV, VOIP], 'voip-use-case voipCallforwarding I1'],
    [['voipCallforwarding'], [VOIP, VOIP], 'dashboard voipCallforwarding'],
    [['mobileRetention', 'B1', 'SKU'], [MOBILE_VOICE, MOBILE_PREPAID], 'mobile-use-case mobileRetention B1 SKU'],
    [['mobileRetention', 'B7'], [MOBILE_VOICE], 'dashboard'],
    [['mobileRetention', '', 'SKU'], [MOBILE_PREPAID, MOBILE_DATA], 'mobile-use-case mobileRetention B1 SKU'],
    [['aboChange', '', 'SKU'], [MOBILE_PREPAID, MOBILE_DATA], 'mobile-subscription-selector aboChange SKU'],
    [['aboChange'], [MOBILE_PREPAID_PPB], 'dashboard aboChange'],
    [['viewPuk'], [MOBILE_PREPAID_PPB], 'mobile-use-case viewPuk B0'],
  ])('%j with the products %j is "%s"', async (link, types, expected) => {
    expect(await scenario(link, types)).toBe(expected);
  });

  it.each([
    ['viewVoxiloFax', 'H2', ['BASIC', 'PRO', 'BASIC'], 'voxilo-use-case viewVoxiloFax H2'],
    ['viewVoxiloFax', 'h2', ['BASIC', 'PRO', 'BASIC'], 'voxilo-use-case viewVoxiloFax H1'],
    ['setVoxiloPin', '', ['BASIC', 'PRO', 'BASIC'], 'voxilo-stacked-hub setVoxiloPin'],
    ['viewVoxiloFax', '', ['PRO', 'PRO'], 'voxilo-stacked-hub viewVoxiloFax'],
    ['setVoxiloPin', 'H7', ['BASIC'], 'voxilo-use-case setVoxiloPin H0'],
    ['setVoxiloPin', '', [], 'dashboard setVoxiloPin'],
    ['setVoxiloPin', '', null, 'dashboard setVoxiloPin'],
  ])('%s for "%s" with the mailboxes %j is "%s"', async (useCase, voxiloId, mailboxes, expected) => {
    expect(await scenario([useCase, '', '', voxiloId], [], mailboxes)).toBe(expected);
  });
});
