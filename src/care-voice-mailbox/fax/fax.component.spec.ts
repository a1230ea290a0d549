import { ProductType } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { of } from 'rxjs';
import { basicVoxilo, proVoxilo, providePageOf, setUpVoiceMailbox } from '../testing';
import { VoxiloFaxComponent } from './fax.component';

const faxes = [
  'VoxiloFaxService?mode=showFaxes',
  'VoxiloFaxService?mode=showSentFaxes',
  'VoxiloFaxService?mode=showCreateFax',
  'VoxiloConfigurationService?mode=changeFaxNumber',
];
const delay = 'VoxiloConfigurationService?mode=changeGreeting';
const base = [{ productType: ProductType.PLEXO_BUNDLE_BASE }];
const machines = [{ productType: ProductType.PLEXO_M2M }];

describe('care-voxilo-fax', () => {
  it.each([
    ['a pro mailbox at home', proVoxilo, false, base, machines, faxes],
    ['a business without business telephony', proVoxilo, true, undefined, [], faxes],
    ['a business with machines', proVoxilo, true, [], machines, [...faxes, delay]],
    ['a basic mailbox of a business', basicVoxilo, true, base, [], [delay]],
  ])('leads to the portal for %s', (_, voxilo, isSme, subscriptions, bundleItems, pages) => {
    const products = {
      selectAccessIndependentTelephonySubscriptions: () => of(subscriptions),
      selectBundleItemsModel: () => of(bundleItems),
    };
    const { answerList, openedUrls } = setUpVoiceMailbox({
      providers: providePageOf(voxilo, { products, customer: { isSmeCustomer: () => of(isSme) } }),
    });
    const page = openCard(VoxiloFaxComponent);
    answerList([voxilo]);

    page
      .find('.card-grid')
      ?.querySelectorAll<HTMLElement>('qox-card-button :is(a, button)')
      .forEach((button) => button.click());

    expect(openedUrls.map((url) => /app\/([^&]+)/.exec(url)?.[1])).toEqual(pages);
  });
});
