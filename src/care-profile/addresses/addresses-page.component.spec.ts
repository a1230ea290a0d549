/*
 * Checks the addresses page with its real cards: what it shows, which portal pages its buttons
 * open and what is tracked, for a customer and for an agent.
 */
import { logIn } from '@care-core/testing';
import { openCard } from '@front-end-library/testing';
import { anna, setUpProfile } from '../testing';
import { AddressesPageComponent } from './addresses-page.component';

describe('the addresses page', () => {
  it('shows the main address and leads to the portal', () => {
    const { secureOpen } = setUpProfile();
    const page = openCard(AddressesPageComponent);
    expect(page.text()).toBe('Anna Muster Musterweg 1 3000 Bern Report move');

    ['Report move', 'Manage additional addresses'].forEach(page.press);

    // The pattern cuts each URL down to its path, from `/address` up to the query, so session
    // values don't matter here.
    expect(secureOpen.mock.calls.map(([url]) => /\/address[^?]*/.exec(url)?.[0])).toEqual([
      '/address/online/moveMain',
      '/address/online/overview',
    ]);
    expect(page.events()).toEqual([
      'button tile-change-address my-data change-address',
      'button tile-address-overview my-data address-overview',
    ]);
  });

  it('shows the new address once the customer has moved', () => {
    setUpProfile();
    const page = openCard(AddressesPageComponent);
    // The page is already open at this point, so the new street must arrive through the store
    // without a reload.
    logIn({ ...anna, address: { ...anna.address, street: 'Neugasse' } });
    expect(page.text()).toContain('Neugasse 1');
  });

  it('gives an agent the checklists in place of the move, and the overview of this customer', () => {
    const { secureOpen } = setUpProfile({ isAgent: true, isWhitelisted: true });
    const page = openCard(AddressesPageComponent);

    ['Report move', 'Manage additional addresses'].forEach(page.press);

    // Two presses but a single call: the move opens nothing for an agent, and only the overview
    // leads on, with the account number last in its URL.
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/overview.*accountNumber=100$/), '_self');
    expect(page.find('qox-card-agent-info')?.querySelectorAll('a[target="_blank"]')).toHaveLength(2);
  });
});
