import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { ActivatedRoute, convertToParamMap, Router } from '@angular/router';
import { CareTrackingService, loggedOut, ProductStoreService } from '@care-core';
import { now } from '@care-core/testing';
import { StickyNavigationComponent } from '@care-ui';
import { CustomerSegment } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { of } from 'rxjs';
import { VoxiloAddNewVoxiloComponent } from '../add-mailbox/add-new-voxilo.component';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { VoxiloModel } from '../mailboxes/voxilo.model';
import { basicVoxilo, proVoxilo, setUpVoiceMailbox } from '../testing';
import { subpageVoxilo, VoxiloSubpage } from './subpage-voxilo';
import { VoxiloGenericCardComponent } from './voxilo-generic-card.component';
import { VoxiloStickyNavigationComponent } from './voxilo-sticky-navigation.component';

describe('subpageVoxilo', () => {
  function open(once = false) {
    const trackPage = vi.fn();
    const surroundings = setUpVoiceMailbox({
      providers: [
        { provide: ActivatedRoute, useValue: { paramMap: of(convertToParamMap({ hash: 'b2' })) } },
        { provide: CareTrackingService, useValue: { trackPage } },
      ],
    });
    const voxilo = TestBed.runInInjectionContext(() => subpageVoxilo(VoxiloSubpage.SETTINGS, { once }));
    const reload = (voxiloes: VoxiloModel[]) => {
      TestBed.inject(VoxiloStoreService).loadVoxilo();
      surroundings.answerList(voxiloes);
    };
    const selectedId = () => now(TestBed.inject(ProductStoreService).selectSelectedItemId());
    return { ...surroundings, trackPage, selectedId, voxilo, reload };
  }

  it.each([
    { once: false, afterwards: null },
    { once: true, afterwards: basicVoxilo },
  ])('finds, selects and tracks its mailbox, and is $afterwards when that is gone ($once)', ({ once, afterwards }) => {
    const { answerList, openedUrls, trackPage, selectedId, voxilo, reload } = open(once);
    answerList([proVoxilo, basicVoxilo]);
    TestBed.tick();
    expect(voxilo()).toEqual(basicVoxilo);
    expect(selectedId()).toBe('b2');
    expect(trackPage).toHaveBeenCalledWith('dashboard', 'voxilo/basic/settings');

    reload([proVoxilo]);
    expect(voxilo()).toEqual(afterwards);
    expect(openedUrls).toEqual([]);
  });

  it('opens the portal for a mailbox that is unknown from the start, and finds it once it is linked', () => {
    const { answerList, openedUrls, voxilo, reload } = open();
    answerList([proVoxilo]);
    expect([voxilo(), openedUrls]).toEqual([null, [expect.not.stringContaining('backlink')]]);

    reload([basicVoxilo]);
    expect(voxilo()).toEqual(basicVoxilo);
  });
});

describe('care-voxilo-generic-card', () => {
  const configuration = {
    cardName: 'tile-fax-sent',
    titleKey: 'VOXILO.FAX.SENT.TITLE',
    descriptionKey: 'VOXILO.FAX.SENT.DESCRIPTION',
    buttonKey: 'VOXILO.FAX.SENT.BUTTON',
    agentInfoKey: 'VOXILO.FAX.SENT.AGENT_INFO',
    trackingLabel: 'sent',
    url: '/portal',
  };

  it.each([
    { isAgent: false, isWhitelisted: false },
    { isAgent: true, isWhitelisted: false },
    { isAgent: true, isWhitelisted: true },
  ])('opens the portal for customers only, and tells whitelisted agents why: %j', (user) => {
    const { openedUrls } = setUpVoiceMailbox(user);
    const card = openCard(VoxiloGenericCardComponent, { configuration, productCategory: 'voxilo-fax' });

    card.press('Display faxes');

    expect(openedUrls).toEqual(user.isAgent ? [] : ['/portal']);
    expect(card.events()).toEqual(user.isAgent ? [] : ['button tile-fax-sent voxilo-fax sent']);
    expect(card.text().includes('Selfcare channel')).toBe(user.isWhitelisted);
  });
});

describe('the way back', () => {
  const { RES, SME } = CustomerSegment;

  function goBack(component: Type<unknown>, inputs = {}, segment?: CustomerSegment, queryParams = {}) {
    const { openedUrls } = setUpVoiceMailbox({
      isSme: segment === SME,
      providers: [
        { provide: ActivatedRoute, useValue: { snapshot: { queryParams } } },
        { provide: CareTrackingService, useValue: { trackPage: vi.fn() } },
      ],
    });
    if (!segment) TestBed.inject(Store).dispatch(loggedOut());
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    const { debugElement } = openCard(component, inputs).fixture;
    const bar = debugElement.query(By.directive(StickyNavigationComponent)).injector.get(StickyNavigationComponent);
    bar.onBackClicked.emit();
    return { bar, target: openedUrls.length ? 'portal' : navigate.mock.calls[0][0].join('/') };
  }

  it.each([
    [RES, undefined, 'VOXILO.TYPE.PRO', '/products/voxilo-listing/voxilo-hub/a1'],
    [RES, 2, null, '/products/voxilo-listing'],
    [RES, 0, null, '/products'],
    [SME, 0, null, 'portal'],
    [undefined, 0, null, '/error'],
  ])('from a mailbox, for %s with %s remaining, is called %s and leads to %s', (segment, remaining, key, expected) => {
    const inputs = { voxilo: proVoxilo, voxiloSubpage: 'FAX', navigateToNumberOfVoxiloesWithoutSelection: remaining };
    const { bar, target } = goBack(VoxiloStickyNavigationComponent, inputs, segment);

    expect([bar.titleKey(), bar.backToNavigationKey(), target]).toEqual(['079 000 00 01 > Fax', key, expected]);
  });

  it.each([
    [{ returnTo: 'mobile', bundleIntegrationId: 'm1' }, '/dashboard/mobile/voxilo/m1'],
    [{ returnTo: 'telephony', telephonyId: 't7' }, '/dashboard/telephony/callforwarding/t7'],
    [{ returnTo: 'addProduct' }, '/products/add-product'],
    [{ telephonyId: 't7' }, '/products/voxilo-listing'],
  ])('from adding a mailbox with %j leads to %s', (query, expected) => {
    expect(goBack(VoxiloAddNewVoxiloComponent, {}, RES, query).target).toBe(expected);
  });
});
