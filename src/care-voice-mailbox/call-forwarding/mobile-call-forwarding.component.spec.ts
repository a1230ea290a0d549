import { TestBed } from '@angular/core/testing';
import { ErrorService, WhitelistStoreService } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CardState, CustomerSegment, ORDER_WATCH } from '@front-end-library';
import { backEnd, failure, openCard, provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
import { MobileCallForwardingComponent } from './mobile-call-forwarding.component';

const names = ['unconditional', 'busy', 'noReply', 'notReachable'];
const mailbox = '41860790000001';
const other = '41791112233';

const record = (name: string, state?: string, preferredState?: string, ...targets: string[]) => ({
  name,
  state,
  preferredState,
  serviceCharacteristics: targets.map((value) => ({ value })),
});
const on = (name: string, ...targets: string[]) => record(name, 'activated', 'deactivated', ...targets);
const remembered = (name: string, target: string) => record(name, 'terminated', 'activated', target);
const fourCases = (...records: { name: string }[]) =>
  names.map((name) => records.find((record) => record.name === name) ?? record(name));

const quickAction = () => backEnd().expectOne(({ url }) => url.includes('/quick-actions/v1/callforwarding?'));
const visible = { isVisible: 'visible', links: ['show', 'hide'].map((rel) => ({ rel, href: `/${rel}` })) };

/** The mobile table has the texts, so the card shows their keys here. */
function start({ phoneNumber = '41790000001', isSme = false } = {}) {
  const setWarning = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(),
      { provide: WhitelistStoreService, useValue: { isVavavezirWhitelistedAgent: () => of(false) } },
      { provide: ErrorService, useValue: { setWarning } },
    ],
  });
  logIn({ vcn: '100' }, {}, { segment: isSme ? CustomerSegment.SME : CustomerSegment.RES });
  const card = openCard(MobileCallForwardingComponent, { phoneNumber });
  const request = (method: string, suffix = '') =>
    backEnd().expectOne({ method, url: `/qox/rir/voxilo/v1/${phoneNumber}/callforwarding-service${suffix}` });
  const all = (selector: string) => [...(card.find('qox-card')?.querySelectorAll<HTMLElement>(selector) ?? [])];
  const textsOf = (selector: string) => all(selector).map(({ textContent }) => textContent.trim());

  return {
    ...card,
    setWarning,
    request,
    textsOf,
    configure(): void {
      card.press('VOXILO.BUTTON.CONFIGURE');
      request('PUT', '?checkPermissionOnly=true').flush({});
    },
    save: () => card.press('VOXILO.BUTTON.SAVE_AND_ACTIVATE'),
    switchMode: () => card.press('.text-link'),
    choose: (index: number) => all('[role="option"]')[index].click(),
    ticked: () => all('[role="group"] input:checked').map(({ id }) => id.split('-').at(-1)),
    /** The open save, as "name:target" of the cases that it switches on. */
    sent: () =>
      (request('PUT').request.body as ReturnType<typeof record>[])
        .filter(({ state }) => state === 'activated')
        .map(({ name, serviceCharacteristics }) => `${name}:${serviceCharacteristics[0].value}`),
  };
}

function open(cases: object[], phoneNumber?: string, action: object = visible) {
  const card = start({ phoneNumber });
  card.request('GET').flush(cases);
  quickAction().flush(action);
  return card;
}

describe('the call forwarding of a mobile line', () => {
  const enabled = 'VOXILO.QUICKACTION.STATUS.ACTIVATED';

  it.each([
    { records: [], isOn: false, lines: [] },
    { records: [remembered('busy', other)], isOn: false, lines: ['VOXILO.OCCUPIED.LABEL: +41 79 111 22 33', enabled] },
    {
      records: [on('unconditional', mailbox), remembered('busy', other)],
      isOn: true,
      lines: ['VOXILO.SETTINGS.ALL_CALLS: VOXILO', enabled],
    },
    { records: [on('noReply', other, mailbox)], isOn: true, lines: ['VOXILO.NO_ANSWER.LABEL:', enabled] },
  ])('shows $lines', ({ records, isOn, lines }) => {
    const card = open(fourCases(...records));

    expect(card.textsOf('li')).toEqual(lines);
    expect(card.find<HTMLInputElement>('[role="switch"]')?.checked).toBe(isOn);
  });

  it.each([
    { isSme: true, status: 403, state: CardState.INITIAL_LOADING, denials: [false] },
    { isSme: true, status: 500, state: CardState.INITIAL_ERROR, denials: [] },
    { isSme: false, status: 403, state: CardState.INITIAL_ERROR, denials: [] },
  ])('meets a load that fails with $status (business: $isSme)', ({ isSme, status, state, denials }) => {
    const card = start({ isSme });
    const said: boolean[] = [];
    (card.fixture.componentInstance as MobileCallForwardingComponent).onPermissionDenied.subscribe((one) =>
      said.push(one),
    );

    card.request('GET').flush(...failure(status));

    expect([card.state(), said]).toEqual([state, denials]);
    expect(card.setWarning).toHaveBeenCalledTimes(1 - denials.length);
    expect(card.find('[role="switch"]')).toBeNull();
  });

  it('goes on without the quick action or a case, but asks for them again before it opens the form', () => {
    const card = start();
    card.request('GET').flush([on('busy', mailbox)]);
    expect(card.state()).toBe(CardState.DEFAULT);
    quickAction().flush(...failure());
    card.press('Close error message');
    expect(card.textsOf('li')).toEqual(['VOXILO.OCCUPIED.LABEL: VOXILO']);

    card.configure();
    quickAction().flush(visible);
    expect(card.find('form')).toBeNull();
    card.request('GET').flush(fourCases(on('busy', mailbox)));

    expect(card.ticked()).toEqual(['busy']);
  });

  it.each([200, 500])(
    'keeps the switch where it was, and locked, until a failed toggle is closed (reading: %s)',
    (reading) => {
      const card = open(fourCases());
      card.press('VOXILO.TITLE');
      card.request('GET').flush(fourCases(), failure(reading)[1]);
      if (reading === 200) card.request('PUT', '/toggle').flush(...failure());
      card.press('VOXILO.TITLE');
      backEnd().verify();
      card.press('Close error message');
      card.request('GET').flush(fourCases());

      card.press('VOXILO.TITLE');
      card.request('GET').flush(fourCases());
      card.request('PUT', '/toggle').flush(fourCases(on('unconditional', mailbox)));

      expect(card.text('li')).toBe('VOXILO.SETTINGS.ALL_CALLS: VOXILO');
      expect(card.events()).toContain('toggle-on tile-forward-calls voxilo forward-calls');
    },
  );

  it.each([
    ['41790000001', mailbox, '+41'],
    ['4237900001', '4237901234', '+423'],
  ])('sends all calls of %s to its mailbox unless told otherwise', (line, value, countrycode) => {
    const card = open(fourCases(record('unconditional', undefined, 'activated')), line);
    card.configure();
    card.save();

    backEnd().expectOne('/show');
    expect(card.request('PUT').request.body).toEqual(
      names.map((name, index) => ({
        name,
        state: index ? 'deactivated' : 'activated',
        preferredState: index ? 'deactivated' : 'activated',
        serviceCharacteristics: [{ name: 'fnum', value, countrycode }],
      })),
    );
  });

  it('offers each number in use once, and keeps the boxes through a change of mode', () => {
    const foreignMailbox = '41860791112233';
    const card = open([
      record('unconditional', undefined, undefined, foreignMailbox),
      remembered('busy', other),
      record('noReply', undefined, undefined, other),
      record('notReachable', undefined, undefined, mailbox),
    ]);
    card.configure();
    card.press('#checkbox-checkbox-voxilo-option-notReachable');

    card.switchMode();
    expect(card.textsOf('[role="option"]').slice(2)).toEqual(['+41 860 79 111 22 33', '+41 79 111 22 33']);
    card.switchMode();

    expect(card.ticked()).toEqual(['busy', 'notReachable']);
    expect(card.textsOf('.select__placeholder')).toEqual(['+41 79 111 22 33', '+41 79 111 22 33', 'VOXILO']);
    card.save();
    expect(card.sent()).toEqual([`busy:${other}`, `notReachable:${mailbox}`]);
  });

  it('takes only a valid typed number, and still shows it after a change of mode', () => {
    const card = open(fourCases());
    const field = () => card.find<HTMLInputElement>('input.number');
    card.configure();
    card.choose(1);
    card.switchMode();
    expect(field()?.classList).toContain('invalid');
    expect(document.activeElement).toBe(field());
    card.type('COMMON.PHONENUMBER', '79 111');
    card.save();
    backEnd().verify();

    card.type('input.country-code', '41');
    card.type('COMMON.PHONENUMBER', '0791112233');
    card.switchMode();
    expect(field()).toBeNull();
    card.switchMode();

    expect([card.find<HTMLInputElement>('input.country-code')?.value, field()?.value]).toEqual(['+41', '79 111 22 33']);
    card.save();
    expect(card.sent()).toEqual([`unconditional:${other}`]);
  });

  it('sends nothing while no case is ticked; choosing or typing a target ticks its case', () => {
    const card = open(fourCases());
    const noReply = '#phoneNumber-care-voxilo-option-noReply';
    card.configure();
    card.switchMode();
    card.save();
    expect(card.text('[role="alert"]')).toBe('VOXILO.CALL_FORWARDING.CHOOSE_CASE');

    card.choose(3);
    expect([card.ticked(), card.find('[role="alert"]')]).toEqual([['noReply'], null]);
    card.press('#checkbox-checkbox-voxilo-option-noReply');
    card.find(noReply)?.focus();
    card.find(noReply)?.blur();
    expect(card.ticked()).toEqual([]);
    card.type(noReply, '+41 79 111 22 33');
    expect([card.ticked(), card.find<HTMLInputElement>(noReply)?.value]).toEqual([['noReply'], '79 111 22 33']);

    card.save();
    expect(card.sent()).toEqual([`noReply:${other}`]);
  });

  it("takes no line's own number, and one that was saved for none", () => {
    const card = open(fourCases(on('unconditional', '41790000001'), remembered('busy', '41790000001')));
    card.configure();
    expect(card.textsOf('[role="option"]')).toEqual(['VOXILO', 'VOXILO.CALL_FORWARDING.PHONE_NUMBER']);

    card.choose(1);
    card.type('COMMON.PHONENUMBER', '079 000 00 01');
    card.save();
    expect(card.text('.input-field__hint')).toBe('VOXILO.CALL_FORWARDING.OWN_NUMBER');
    card.choose(0);
    card.save();
    expect(card.sent()).toEqual([`unconditional:${mailbox}`]);
  });

  it('says of a question that fails not that nothing was saved', () => {
    const card = open(fourCases());
    card.press('VOXILO.BUTTON.CONFIGURE');
    card.request('PUT', '?checkPermissionOnly=true').flush(...failure());

    expect(card.find('[role="alert"]')?.textContent).not.toContain('FEEDBACK.ERROR');
  });

  it.each([
    { preference: 200, cases: 200, status: 'DEACTIVATED' },
    { preference: 500, cases: 200, status: 'ACTIVATED' },
    { preference: undefined, cases: 200, status: 'ACTIVATED' },
    { preference: 200, cases: 403, status: 'ACTIVATED' },
    { preference: 500, cases: 403, status: 'ACTIVATED' },
  ])('calls the quick access $status after $preference for it and $cases for the cases', (row) => {
    const cases = fourCases(on('unconditional', mailbox));
    const card = open(cases, undefined, row.preference ? visible : { isVisible: 'visible' });
    const tellOnTop = vi.spyOn(TestBed.inject(ORDER_WATCH), 'failedUnseen');
    card.configure();
    card.press('#voxilo-quick-action');
    card.save();

    card.request('PUT').flush(cases, failure(row.cases)[1]);
    expect(card.text()).toContain(row.cases === 200 ? 'FEEDBACK.SUCCESS' : 'FEEDBACK.ERROR');
    if (row.preference)
      backEnd()
        .expectOne('/hide')
        .flush(...failure(row.preference));
    card.press('qox-card-close button');

    expect(card.textsOf('li').at(-1)).toBe(`VOXILO.QUICKACTION.STATUS.${row.status}`);
    expect(tellOnTop).toHaveBeenCalledTimes(row.preference === 500 && row.cases === 200 ? 1 : 0);
  });

  it('shows what was saved although the form was closed meanwhile', () => {
    const card = open(fourCases());
    card.configure();
    card.save();
    card.save();
    card.press('care-close-icon button');

    card.request('PUT').flush(fourCases(on('unconditional', mailbox)));
    card.press('Close confirmation');

    expect(card.text('li')).toBe('VOXILO.SETTINGS.ALL_CALLS: VOXILO');
  });
});
