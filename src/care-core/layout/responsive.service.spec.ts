import { MediaMatcher } from '@angular/cdk/layout';
import { TestBed } from '@angular/core/testing';
import { PresentationStyle } from './presentation-style';
import { ResponsiveService } from './responsive.service';

describe('ResponsiveService', () => {
  let width: number;
  let notify: (() => void)[];

  const matchMedia = (query: string) => ({
    get matches() {
      return width >= parseInt(query.replace(/\D+/, ''));
    },
    addListener(listener: (media: unknown) => void) {
      notify.push(() => listener(this));
    },
    removeListener: vi.fn(),
  });

  async function resizeTo(pixels: number) {
    width = pixels;
    notify.forEach((tell) => tell());
    await vi.advanceTimersByTimeAsync(1);
  }

  beforeEach(() => {
    vi.useFakeTimers();
    notify = [];
    TestBed.configureTestingModule({ providers: [{ provide: MediaMatcher, useValue: { matchMedia } }] });
  });

  afterEach(() => vi.useRealTimers());

  it('follows the window', async () => {
    width = 767;
    const responsive = TestBed.inject(ResponsiveService);
    const breakpoints: string[] = [];
    const styles: PresentationStyle[] = [];
    responsive.onBreakpointChange().subscribe(({ breakpoint }) => breakpoints.push(breakpoint));
    responsive.onPresentationStyleChange().subscribe((style) => styles.push(style));
    expect(breakpoints).toEqual(['sm']);

    for (const pixels of [479, 768, 1023, 1024, 1280, 1440]) await resizeTo(pixels);
    expect(breakpoints).toEqual(['sm', 'xs', 'md', 'lg', 'xl', 'ul']);
    expect(styles).toEqual([PresentationStyle.PHONE, PresentationStyle.TABLET, PresentationStyle.DESKTOP]);

    const late = vi.fn();
    responsive.onBreakpointChange().subscribe(late);
    expect(late).toHaveBeenCalledExactlyOnceWith({ breakpoint: 'ul' });
  });
});
