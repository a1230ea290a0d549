import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, Router } from '@angular/router';
import { HubNavigationService, PresentationStyle, ResponsiveService } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { Environment, SYSTEM_ENVIRONMENT, WindowRef } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
import { MyVaultoHubPageComponent } from './my-vaulto-hub-page.component';
import { MyVaultoUtilService } from './my-vaulto-util.service';
import { MyVaultoOverview, MyVaultoProduct } from './my-vaulto.service';
import texts from './texts/en.json';

const GB = 1024 ** 3;
const account: MyVaultoProduct = {
  myVaultoIdentifier: 'MV1',
  editionName: 'myVaulto Standard',
  usedSpaceInBytes: '1536',
  maxSpaceInBytes: 10 * GB,
  userName: 'anna',
};
const allowance = { allowanceSubscriptionId: 'AL9', unpairedSubscriptionName: 'Quadra home L' };
const only = (changes: Partial<MyVaultoProduct> = {}) => ({ myVaultoProducts: [{ ...account, ...changes }] });

function open(
  overview: MyVaultoOverview | null,
  { query = {}, style = PresentationStyle.DESKTOP, environment = Environment.PRE_PROD } = {},
) {
  const secureOpen = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts),
      { provide: HubNavigationService, useValue: {} },
      { provide: SYSTEM_ENVIRONMENT, useValue: environment },
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: ActivatedRoute, useValue: { queryParamMap: of(convertToParamMap(query)) } },
      { provide: ResponsiveService, useValue: { onPresentationStyleChange: () => of(style) } },
    ],
  });
  logIn({ vcn: '100' });
  const navigateByUrl = vi.spyOn(TestBed.inject(Router), 'navigateByUrl').mockResolvedValue(true);
  const page = openCard(MyVaultoHubPageComponent);
  TestBed.inject(HttpTestingController).expectOne('/qox/rir/myvaulto/v1/overview?vcn=100&language=en').flush(overview);
  return { ...page, secureOpen, navigateByUrl };
}

describe('cloud storage', () => {
  it.each([
    [undefined, '0 Bytes'],
    ['0', '0 Bytes'],
    [1023, '1023 Bytes'],
    [1280, '1.3 KB'],
    [1024 ** 2 - 1, '1024 KB'],
    [String(GB), '1 GB'],
    [1024 ** 5, '1024 TB'],
  ])('writes %s as %s', (bytes, text) => {
    expect(new MyVaultoUtilService().formatBytes(bytes)).toBe(text);
  });

  it.each([
    [{}, {}, 'onboarding'],
    [{ myVaultoAllowances: [allowance] }, {}, 'allowance-Quadra home L'],
    [only(), {}, 'edition-myVaulto Standard'],
    [{ ...only(), myVaultoAllowances: [allowance] }, { productId: 'MV1' }, 'edition-myVaulto Standard'],
    [{ ...only(), myVaultoAllowances: [allowance] }, { allowanceId: 'AL9' }, 'allowance-Quadra home L'],
    [null, {}, 'error'],
    [only({ editionName: undefined }), {}, 'error'],
  ])('shows one view for %j and %j: %s', (overview, query, view) => {
    expect(open(overview, { query }).events()).toEqual([`view myvaulto-hub myvaulto ${view}`]);
  });

  it.each([
    [{ productId: 'X' }, only(), '/my-vaulto-hub'],
    [{ allowanceId: 'X' }, only(), '/my-vaulto-hub'],
    [{ allowanceId: 'AL9' }, only({ allowanceSubscriptionId: 'AL9' }), '/my-vaulto-hub?productId=MV1'],
  ])('goes once from %o, which is gone, to what took its place', (query, overview, address) => {
    const { find, navigateByUrl } = open(overview, { query });
    expect(find('care-hub')).toBeNull();
    expect(navigateByUrl.mock.calls.map(([url]) => String(url))).toEqual([address]);
  });

  it.each([
    [
      PresentationStyle.TABLET,
      '<i>ben</i>|myVaulto Standard|M|anna|myVaulto Standard|–|–|–|Quadra home L|–|–|Quadra home M',
    ],
    [PresentationStyle.PHONE, '<i>ben</i>|myVaulto Standard|anna|myVaulto Standard|–|Quadra home L|–|Quadra home M'],
  ])('lists paired accounts, the others, then allowances, with their names as text: %s', (style, texts) => {
    const paired = { ...account, userName: '<i>ben</i>', allowanceSubscriptionId: 'AL1', pairedSubscriptionName: 'M' };
    const allowances = [allowance, { allowanceSubscriptionId: 'AL8', unpairedSubscriptionName: 'Quadra home M' }];
    const { find, text } = open({ myVaultoProducts: [account, paired], myVaultoAllowances: allowances }, { style });
    const cells = find('care-stacked-drawer')?.querySelectorAll('care-stacked-drawer-item .cell-truncate-text') ?? [];
    expect([...cells].map((cell) => cell.textContent).join('|')).toBe(texts);
    expect(text('care-stacked-drawer-item:last-child .sr-only')).toBe('Non-connected myVaulto account: Quadra home M');
  });

  it.each([
    [{ editionName: 'LIGHT' }, 'free of charge', 'Files, photos and videos 1.5 KB used of 10 GB', /restrictions$/],
    [{ pairedSubscriptionName: 'M' }, 'Included with your M', 'Photos Videos', /Tandra subscription$/],
    [{ editionName: 'Professional' }, '', 'Photos Videos', /10 GB for files and documents$/],
  ])('describes the edition %o', (changes, line, storage, subscription) => {
    const { text } = open(only(changes));
    expect(text('.hub-header p')).toBe(line);
    expect(text().endsWith(storage)).toBe(true);
    expect(text('.usage__text span')).toBe('1.5 KB used');
    expect(text('care-my-vaulto-subscription-info ul')).toMatch(subscription);
    expect(text('care-my-vaulto-linkage-info ul')).toBe('Username: anna');
  });

  it.each([
    [0, '0%'],
    [1, '2%'],
    [5 * GB, '50%'],
    [9.9 * GB, '98%'],
    [String(10 * GB), '100%'],
    [11 * GB, '98%'],
  ])('fills the bar for %s bytes to %s', (usedSpaceInBytes, width) => {
    expect(open(only({ usedSpaceInBytes })).find('.usage__bar > span')?.style.width).toBe(width);
  });

  const onPhone = { style: PresentationStyle.PHONE };
  const onTest = { environment: Environment.LUNOR };
  it.each([
    ['Storage space', only(), onPhone, 'link tile-storage-space-info', /www\.myvaulto.*\?cid=.*#home$/],
    ['Adjust settings', only(), onPhone, 'link tile-linkage-info', /www\.myvaulto.*#settings\?cid=/],
    ['Adjust subscription', only(), {}, 'button tile-subscription-info', /login\/\?redirect_uri=.*%23%2Fsubscribe$/],
    ['Adjust subscription', only(), onTest, 'button tile-subscription-info', /plans\.test.*#\/subscribe\?cid=/],
    [
      'Log in to myVaulto',
      { myVaultoAllowances: [allowance] },
      onTest,
      'button tile-unpaired-allowance',
      /login\.html/,
    ],
    ['Register for myVaulto', {}, {}, 'button myvaulto-hub', /\/logout\?redirect_uri=https%3A/],
  ])('leads out by "%s" (%#)', (control, overview, surroundings, event, address) => {
    const { press, events, secureOpen } = open(overview, surroundings);
    press(control);
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(address), '_blank');
    expect(events().slice(1)).toEqual([expect.stringContaining(`${event} myvaulto `)]);
  });
});
