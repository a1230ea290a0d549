/*
 * Checks which portal pages the fax page offers, by clicking the card buttons in the grid and
 * comparing the opened addresses. The rows vary mailbox type, business customer and loaded
 * products, because the four fax cards and the delay card depend on different ones of these.
 */
import { createSimpleItemModel, ProductType } from '@care-core';
import { homeWith, loadProducts } from '@care-core/testing';
import { openCard } from '@front-end-library/testing';
import { basicVoxilo, proVoxilo, providePageOf, setUpVoiceMailbox } from '../testing';
import { VoxiloFaxComponent } from './fax.component';

/**
 * In the order of the cards on the page, since the comparison minds the order too.
 */
const faxes = [
  'VoxiloFaxService?mode=showFaxes',
  'VoxiloFaxService?mode=showSentFaxes',
  'VoxiloFaxService?mode=showCreateFax',
  'VoxiloConfigurationService?mode=changeFaxNumber',
];
const delay = 'VoxiloConfigurationService?mode=changeGreeting';
const telephony = {
  accessIndependentTelephonySubscriptions: [createSimpleItemModel(ProductType.PLEXO_BUNDLE_BASE, '')],
};
const machines = { bundleSubscriptions: [homeWith(ProductType.PLEXO_M2M)] };

describe('care-voxilo-fax', () => {
  it.each([
    ['a pro mailbox at home', proVoxilo, false, telephony, faxes],
    ['a business whose products failed to load', proVoxilo, true, undefined, faxes],
    ['a business with machines', proVoxilo, true, machines, [...faxes, delay]],
    ['a basic mailbox of a business', basicVoxilo, true, telephony, [delay]],
  ])('leads to the portal for %s', (_, voxilo, isSme, products, pages) => {
    const { answerList, openedUrls } = setUpVoiceMailbox({ isSme, providers: providePageOf(voxilo) });
    // Comes before the component is opened, which takes just the first answer of the product
    // store.
    loadProducts(products);
    const page = openCard(VoxiloFaxComponent);
    answerList([voxilo]);

    page
      .find('.card-grid')
      ?.querySelectorAll<HTMLElement>('qox-card-button :is(a, button)')
      .forEach((button) => button.click());

    // Keeps what stands between `app/` and the first `&`:
    // `app/VoxiloFaxService?mode=showFaxes&a=1` becomes `VoxiloFaxService?mode=showFaxes`.
    expect(openedUrls.map((url) => /app\/([^&]+)/.exec(url)?.[1])).toEqual(pages);
  });
});
