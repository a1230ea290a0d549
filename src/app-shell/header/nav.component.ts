import { afterRenderEffect, Component, computed, effect, ElementRef, inject, signal, viewChild } from '@angular/core';
import { DocumentTitle } from '@care-core';
import { VynIcon } from '@design-system';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { AuthService } from '../auth/auth.service';
import { LanguageService } from '../language/language.service';
import { NavigationService } from '../navigation/navigation.service';

/** Where the title of the page before begins. */
const BACK_TITLE_START = 34;
/** How far it stays away from the present title. */
const BACK_TITLE_GAP = 8;

/** The bar above every page: its title, the way back and, on the root pages, the ways on. */
@Component({
  selector: 'kiv-nav',
  imports: [TranslatePipe, VynIcon],
  templateUrl: './nav.component.html',
  styleUrl: './nav.component.scss',
  host: {
    '[class.ios]': 'navigation.isIOS',
    '(document:online)': 'isOnline.set(true)',
    '(document:offline)': 'isOnline.set(false)',
    '(window:resize)': 'measure()',
  },
})
export class NavComponent {
  private readonly languageService = inject(LanguageService);
  private readonly translate = inject(TranslateService);
  protected readonly navigation = inject(NavigationService);
  protected readonly isLoggedIn = inject(AuthService).isLoggedIn;
  protected readonly isOnline = signal(navigator.onLine);

  protected readonly canGoBack = computed(() => !this.navigation.isRoot() && !this.navigation.isError());

  /** The present title, the one before, and the one that has just been pushed out. */
  protected readonly titles = computed(() =>
    this.navigation
      .titles()
      .slice(0, 3)
      .map(({ key, state }) => ({ text: this.getText(key), state })),
  );

  /** The first title of a root page doesn't slide in. */
  protected readonly slidesIn = computed(() => this.titles().length > 1 || !this.navigation.isRoot());

  private readonly samples = viewChild<ElementRef<HTMLElement>>('samples');
  private readonly widths = signal({ window: 0, title: 0, titleBefore: 0, word: 0 });

  /** Beside the chevron stands the title of the page before; where it has no room the word "Back", or nothing. */
  protected readonly backTitle = computed(() => {
    const { window, title, titleBefore, word } = this.widths();
    const room = (window - title) / 2 - BACK_TITLE_START - BACK_TITLE_GAP;
    if (!this.canGoBack() || this.navigation.isAndroid || word > room) return { kind: 'none', width: 0 };
    return titleBefore > room ? { kind: 'word', width: word } : { kind: 'title', width: titleBefore };
  });

  constructor() {
    const documentTitle = inject(DocumentTitle);
    effect(() => documentTitle.ofHeader.set(this.titles()[0]?.text ?? ''));
    document.documentElement.style.setProperty('--device-pixel-ratio', String(window.devicePixelRatio));
    afterRenderEffect(() => {
      this.titles();
      this.languageService.currentLanguage();
      this.measure();
    });
  }

  /** Measures samples, because the titles themselves have no fixed width while they move. */
  protected measure(): void {
    const samples = this.samples()?.nativeElement.children;
    if (!samples) return;

    const [title, titleBefore, word] = [...samples].map((sample) => sample.getBoundingClientRect().width);
    this.widths.set({ window: window.innerWidth, title, titleBefore, word });
  }

  /** The address may name any key, even that of a whole group of texts. */
  private getText(key: string): string {
    const text: unknown = this.translate.instant(key);
    return typeof text === 'string' ? text : key;
  }
}
