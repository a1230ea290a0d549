/*
 * Runs the instalment wrapper against a fake back end, from the store to the text on the page and
 * the tracked events. `open` logs a customer in, loads one product item with the asset ids, opens
 * the wrapper and answers its requests; the cases then compare what was asked, shown and tracked.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { createSimpleItemModel, ProductType } from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { failure, openCard, provideCardSurroundings } from '@front-end-library/testing';
import { InstallmentHubWrapperComponent } from './installment-hub-wrapper.component';
import texts from './texts/en.json';

/**
 * `changes` is spread last and so wins, even with undefined: `{ devicePrice: undefined }` gives a
 * contract without a price.
 */
const contract = (id: string, changes = {}) => ({
  externalReferenceNumber: id,
  deviceName: `Phone ${id}`,
  devicePrice: 1499,
  startDate: '2020-11-02',
  durationMonths: 24,
  endDate: '2022-11-01',
  ...changes,
});

/** Answers last the contract that was asked for first; one that is not given fails. */
function open(assetIds: string[], answers: Record<string, object>, selectedIntegrationId?: string) {
  TestBed.configureTestingModule({
    providers: [provideCustomerAndBackEnd(), provideCardSurroundings(texts)],
  });
  logIn({ vcn: '100' });
  loadProducts({ otherSubscriptions: [createSimpleItemModel(ProductType.SIMPLE_PAY, 'Instalments', { assetIds })] });
  const hub = openCard(InstallmentHubWrapperComponent, { selectedIntegrationId });
  // All requests are open by now, since `forkJoin` subscribes to them together before the first is
  // answered.
  const requests = TestBed.inject(HttpTestingController).match(({ url }) => url.endsWith('installment-subscriptions'));
  const asked = requests.map(({ request }) => request.params.get('assetIntegrationId') ?? '');
  // The copy keeps `requests` in the order of `asked`, as `reverse` works in place and the answer
  // is found by index. A request may only fail as the last one, so its id has to come first: a
  // failure makes `forkJoin` cancel what is still open, and flushing a cancelled request throws.
  for (const request of [...requests].reverse()) {
    const answer = answers[asked[requests.indexOf(request)]];
    if (answer) request.flush(answer);
    else request.flush(...failure());
  }
  return { ...hub, asked };
}

describe('instalments', () => {
  it('asks for the selected contract alone and shows it', () => {
    const { asked, text, events } = open(['A', 'B'], { B: contract('B') }, 'B');
    expect(asked).toEqual(['B']);
    expect(text('.hub-header')).toBe('Phone B Device costs: 1499');
    expect(text('.bullet-list')).toBe(
      'Date of purchase: 02.11.2020 Term: 24 months End of payment in instalments: 01.11.2022',
    );
    expect(events()).toContain('view installment-hub installment Phone B');
  });

  it('writes a price with cents in full', () => {
    const { text } = open(['A'], { A: contract('A', { devicePrice: 899.9 }) });
    expect(text('.hub-header')).toBe('Phone A Device costs: 899.90');
  });

  it('lists the contracts that match in their order, with their names as text', () => {
    // B's answer bears another id and gives no row; C's null name becomes empty, for which the
    // cell shows a dash.
    const { find, fixture, text, press, events } = open(['A', 'B', 'C'], {
      A: contract('A', { deviceName: '<b>Phone</b>' }),
      B: contract('other'),
      C: contract('C', { deviceName: null }),
    });
    const rows = find('care-stacked-drawer')?.querySelectorAll('care-stacked-drawer-item .cell-truncate-text') ?? [];
    expect([...rows].map((row) => row.textContent)).toEqual(['<b>Phone</b>', '–']);
    expect(text('care-stacked-drawer-item + care-stacked-drawer-item .sr-only')).toBe('PRODUCTLISTING.SIMPLEPAY.TILE');

    const selected = vi.fn();
    (fixture.componentInstance as InstallmentHubWrapperComponent).installmentItemSelected.subscribe(selected);
    press('care-stacked-drawer-item');
    expect(selected).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ assetIntegrationId: 'A' }));
    expect(events()).toEqual(['open installment-hub installment open-stacked-item']);
  });

  // X has an answer ready but is not among the asset ids, so it is never asked for; with no ids at
  // all no request goes out.
  it.each<[string, ...Parameters<typeof open>]>([
    ['there is no contract', [], {}],
    ['the selected one is unknown', ['A'], { A: contract('A'), X: contract('X') }, 'X'],
    ['one of two requests fails', ['A', 'B'], { B: contract('B') }],
    ['the answer is about another contract', ['A'], { A: contract('other') }],
    ['the price is missing', ['A'], { A: contract('A', { devicePrice: undefined }) }],
  ])('shows the error when %s', (_why, ...situation) => {
    const { text, events } = open(...situation);
    expect(text('care-hub-loader')).toContain('COMPONENT_STATUS_VISUALIZER.ERROR');
    expect(events()).toEqual(['view installment-hub installment error']);
  });
});
