import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { AuthService } from '../auth/auth.service';
import { LanguageService } from '../language/language.service';
import { NavigationService } from '../navigation/navigation.service';
import { PageTitle } from '../navigation/page-history.service';
import texts from '../texts/de.json';
import { NavComponent } from './nav.component';

describe('NavComponent', () => {
  const navigation = {
    titles: signal<PageTitle[]>([]),
    isRoot: signal(false),
    isPreWorld: signal(false),
    isError: signal(false),
    isAndroid: false,
    isIOS: true,
    goBack: vi.fn(),
  };
  const isLoggedIn = signal(true);

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService({ lang: 'de' }),
        { provide: NavigationService, useValue: navigation },
        { provide: AuthService, useValue: { isLoggedIn } },
        { provide: LanguageService, useValue: { currentLanguage: signal('de') } },
      ],
    });
    TestBed.inject(TranslateService).setTranslation('de', texts);
  });

  afterEach(() => {
    vi.restoreAllMocks();
    navigation.isAndroid = false;
  });

  async function open(route: string, ...titles: string[]) {
    navigation.isRoot.set(['preworld', 'products'].includes(route));
    navigation.isPreWorld.set(route === 'preworld');
    navigation.isError.set(route === 'error');
    navigation.titles.set(titles.map((key, index) => ({ key, state: titles.length - index })));
    const fixture = TestBed.createComponent(NavComponent);
    await fixture.whenStable();
    return { fixture, header: fixture.nativeElement as HTMLElement };
  }

  const textsOf = (header: HTMLElement, selector: string) =>
    [...header.querySelectorAll(selector)].map((element) => element.textContent?.trim());

  it.each([
    { route: 'preworld', loggedIn: true, buttons: ['Aktivitäten', 'Mein Profil'], icon: 'icon-account' },
    { route: 'products', loggedIn: true, buttons: ['Mein Profil'], icon: 'icon-account' },
    { route: 'products', loggedIn: false, buttons: ['Einstellungen'], icon: 'icon-settings' },
    { route: 'app-settings', loggedIn: true, buttons: ['Zurück'], icon: 'icon-chevron-small-left' },
    { route: 'error', loggedIn: true, buttons: [], icon: undefined },
  ])('offers $buttons on "$route" when logged in is $loggedIn', async ({ route, loggedIn, buttons, icon }) => {
    isLoggedIn.set(loggedIn);
    const { header } = await open(route, 'TITLES.HOME');
    expect(textsOf(header, 'button')).toEqual(buttons);
    expect(header.querySelector<HTMLElement & { iconName: string }>('button:last-of-type vyn-icon')?.iconName).toBe(
      icon,
    );
  });

  describe('beside the chevron', () => {
    beforeEach(() => {
      vi.spyOn(window, 'innerWidth', 'get').mockReturnValue(375);
      vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(function (this: HTMLElement) {
        return new DOMRect(0, 0, 9 * (this.textContent?.trim().length ?? 0), 24);
      });
    });

    it.each([
      { title: 'TITLES.LANGUAGE', titleBefore: 'TITLES.PROFILE', shown: ['Mein Profil'] },
      { title: 'TITLES.LANGUAGE', titleBefore: 'TITLES.MAIN_NUMBER', shown: ['Zurück'] },
      { title: 'TITLES.MAIN_NUMBER', titleBefore: 'TITLES.PROFILE', shown: [] },
      { title: 'TITLES.LANGUAGE', titleBefore: 'TITLES.PROFILE', isAndroid: true, shown: [] },
    ])('stands $shown', async ({ title, titleBefore, isAndroid = false, shown }) => {
      navigation.isAndroid = isAndroid;
      const { header } = await open('app-settings/language', title, titleBefore, 'TITLES.HOME');
      expect(textsOf(header, '.header > .title--back')).toEqual(shown);
      expect(textsOf(header, 'h1:not([aria-hidden])')).toEqual([texts.TITLES[title.slice(7) as 'LANGUAGE']]);
    });
  });

  it('shows a key that names no single text as it stands', async () => {
    const { header } = await open('app-settings', 'TITLES');
    expect(textsOf(header, 'h1')).toEqual(['TITLES']);
  });

  it('has no heading on a page without a title', async () => {
    const { header } = await open('notsupportedcustomertype', 'TITLES.NOT_SUPPORTED_CUSTOMER_TYPE');
    expect(textsOf(header, 'h1:not([aria-hidden])')).toEqual([]);
  });

  it('follows a change of language', async () => {
    const { fixture, header } = await open('products', 'TITLES.PRODUCTS');
    const translate = TestBed.inject(TranslateService);
    translate.setTranslation('fr', { TITLES: { PRODUCTS: 'Produits' } });
    translate.use('fr');
    await fixture.whenStable();
    expect(textsOf(header, 'h1')).toEqual(['Produits']);
  });

  it('says that it waits for the network, and shows the title again afterwards', async () => {
    const { fixture, header } = await open('products', 'TITLES.PRODUCTS');
    document.dispatchEvent(new Event('offline'));
    await fixture.whenStable();
    expect(textsOf(header, 'h1, [role=status]')).toEqual(['Warte auf Netzwerk']);
    document.dispatchEvent(new Event('online'));
    await fixture.whenStable();
    expect(textsOf(header, 'h1, [role=status]')).toEqual(['Produkte']);
  });
});
