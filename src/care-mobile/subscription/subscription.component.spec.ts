/*
 * Opens the whole subscription page for a test line and checks what its sections show for given
 * back-end answers. The line's own data goes in through openSubpage. Answers to requests are
 * flushed by a part of their address, and the text, tracking events or opened address are read
 * afterwards.
 */
import { failure, requestTo } from '@front-end-library/testing';
import { openSubpage } from '../subpage.testing';
import { SubscriptionComponent } from './subscription.component';

describe('care-subscription', () => {
  // The second row shows what becomes of bad input: a start date that can't be parsed and an
  // absent end date leave their places empty, and without a duration the brackets go too.
  it.each([
    [
      { startDate: '2021-03-01', endDate: '2023-03-01', contractDuration: '24' },
      'Closing date: 01.03.2021 Minimum contract term until 01.03.2023 (24 Months)',
    ],
    [{ startDate: 'soon' }, 'Closing date: Minimum contract term until'],
  ])('tells the terms %o', (line, text) => {
    expect(openSubpage(SubscriptionComponent, { line }).text('care-subscription-detail dl')).toBe(text);
  });

  // Benefits come before promotions in the text, although the answer lists promotions first. A
  // price of '5' reads "5.–", '12.5' reads "12.50", and a benefit without a price shows its title
  // alone.
  it.each([
    [{ benefits: [] }, ''],
    [
      {
        promotions: [{ title: 'Promo', price: '12.5', validUntil: '2025-12-31' }],
        benefits: [{ title: 'SIM only', price: '5' }, { title: 'Free' }],
      },
      'Subscription benefits SIM only : 5.–/month Free Promo : 12.50/month - until 31.12.2025',
    ],
  ])('lists the benefits of %j', (contract, text) => {
    const page = openSubpage(SubscriptionComponent);
    requestTo('/MI1/bundle-details').flush({ price: 65, ...contract });
    expect(page.text('care-promotion')).toBe(text);
  });

  // The comparison is case-sensitive: 'green' in small letters ends in the refusal. With
  // daysTooEarly at 0 the text stops at "Further information", so no date is shown. The last row
  // has no reasonCode and ends in the error state.
  it.each([
    [{ retentionTrafficLight: 'GREEN', reasonCode: [] }, /Discover mobile phones$/, 'new-mobile-phone'],
    [
      { authorisedRetentionDate: '2024-05-01', daysTooEarly: 12, reasonCode: [{ message: 'Too early.' }] },
      /information Possible from: 01.05.2024 \(another 12 days\) Too early.$/,
      'no-new-mobile-phone',
    ],
    [
      { retentionTrafficLight: 'green', authorisedRetentionDate: '2024-05-01', daysTooEarly: 0, reasonCode: [] },
      /^You cannot obtain .* Further information$/,
      'no-new-mobile-phone',
    ],
    [{ retentionTrafficLight: 'GREEN' }, /unavailable/, 'initial-error'],
  ])('says whether a new phone can be had with %j', (retentionDetails, text, label) => {
    const page = openSubpage(SubscriptionComponent);
    const question = requestTo('/retentionDetails');
    expect(question.request.body).toEqual({ bundleAssetIntegrationId: 'MB1' });
    question.flush({ retentionDetails });
    // The optional call lets the rows whose card has no collapsible part pass through the same
    // steps.
    page.find('care-collapsible button')?.click();

    expect(page.text('care-retention .body-section')).toMatch(text);
    expect(page.events()).toEqual([`view tile-new-mobile-phone subscription ${label}`]);
  });

  // A failed toggle request counts as "not deactivated", so the in-place change stays available.
  it('changes the subscription in place when the toggle cannot be read', () => {
    const page = openSubpage(SubscriptionComponent);
    requestTo('/InPlaceChangeMobileSubscriptionDeactivated').flush(...failure());
    expect(page.find('lib-abo-change')).not.toBeNull();
  });

  // With the toggle on, pressing the button asks for an encrypted address, and the answer is
  // opened in the same tab.
  it('leads to the order portal while the change in place is switched off', () => {
    const page = openSubpage(SubscriptionComponent);
    requestTo('/InPlaceChangeMobileSubscriptionDeactivated').flush({ status: true });
    page.press('Active subscription');
    requestTo('/change-mobile-subscription/encrypt?assetIntegrationId=MB1&accountNumber=0100').flush(
      'https://p.example',
    );

    expect(page.secureOpen.mock.calls).toEqual([['https://p.example', '_self']]);
    expect(page.find('lib-abo-change')).toBeNull();
  });
});
