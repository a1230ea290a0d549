import { TestBed } from '@angular/core/testing';
import { InfoBoxType } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { SessionContext } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { InfoBoxComponent } from './info-box.component';

const { ONLINE, POLD } = SessionContext;

describe('info box', () => {
  function create(infoType: InfoBoxType, inputs: Record<string, unknown> = {}) {
    TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd(), provideCardSurroundings()] });
    logIn({ vcn: '100' });
    const card = openCard(InfoBoxComponent, { infoType, ...inputs });
    const box: HTMLElement = card.fixture.nativeElement;
    box.addEventListener('click', (event) => event.preventDefault());
    return { ...card, box, address: () => card.find('a.button')?.getAttribute('href') };
  }

  it.each([
    [InfoBoxType.BARRING_INTERNET_BLOCKED, {}, `/rilo/${ONLINE}/billOverview`],
    [InfoBoxType.BARRING_VOIP_IN_OUT_BLOCKED, { sessionContext: POLD }, `/rilo/${POLD}/billOverview`],
    [InfoBoxType.SUSPENDED, {}, '/residential/'],
    [InfoBoxType.SUSPENDED, { isSme: true }, '/business/'],
    [InfoBoxType.BOOSTER_TEASER, {}, `/homescreen/${ONLINE}/`],
    [InfoBoxType.SUSPENDED, { buttonUrl: '/own' }, '/own'],
    [InfoBoxType.SUSPENDED, { buttonUrl: 'javascript:alert(1)' }, 'unsafe:'],
  ])('of the kind %s with %o leads to %s', (type, inputs, expected) => {
    expect(create(type, inputs).address()).toContain(expected);
  });

  it('keeps the last device of a locked SIM', () => {
    const { setInputs, address } = create(InfoBoxType.BARRING_MOBILE_SIM_LOCKED, {
      integrationId: 'A1',
      deviceId: 'D7',
    });
    setInputs({ deviceId: '' });
    expect(address()).toBe('dashboard/mobile/devices/A1/device/D7?useCase=blockSim');
  });

  it.each([
    [InfoBoxType.BARRING_INTERNET_BLOCKED, 'own', 'internet-hub-blocked-banner internet-hub'],
    [InfoBoxType.ROUTER_END_OF_LIFE, 'own', 'own internet-hub'],
    [InfoBoxType.INTERNET_RECOMMENDATION, 'own', 'own recomm-own'],
    [InfoBoxType.LEGACY, undefined, 'info-box-undefined-type info-box-undefined-type'],
  ])('of the kind %s tracks that it is shown', (type, own, place) => {
    const { events } = create(type, { trackingLocation: own, trackingCategory: own });
    expect(events()).toEqual([`view ${place} display-banner`]);
  });

  it.each([
    [InfoBoxType.BOOSTER_TEASER, {}, ['button l c main-action', 'button l c remember-later']],
    [InfoBoxType.TEMP_SPEEDUP_CORONA_HINT, { showMainButton: false }, ['button l c remember-later']],
    [InfoBoxType.LEGACY, { moreInformationLink: '/more' }, ['link l c more-information']],
  ])('of the kind %s offers and tracks its controls', (type, inputs, tracked) => {
    const { box, events } = create(type, { closeable: true, trackingLocation: 'l', trackingCategory: 'c', ...inputs });
    box.querySelectorAll<HTMLElement>('a, button').forEach((control) => control.click());
    expect(events().slice(1)).toEqual([...tracked, 'close l c close']);
  });

  it('shows harmless markup only, and another text to screen readers', () => {
    const { box } = create(InfoBoxType.LEGACY, {
      infoBoxMessage: 'a<br/>b<img src="x" onerror="alert(1)"><script>alert(1)</script>',
      infoBoxMessageScreenReader: 'spoken',
    });
    expect(box.querySelector('[aria-hidden=true]')?.innerHTML).toBe('a<br>b<img src="x">');
    expect(box.querySelector('.sr-only')?.textContent).toBe('spoken');
  });
});
